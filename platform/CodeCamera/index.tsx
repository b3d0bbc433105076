import { useIsFocused } from '@react-navigation/native';
import { CameraView, scanFromURLAsync, useCameraPermissions } from 'expo-camera';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { useEffect, useImperativeHandle, useMemo, useRef } from 'react';
import { PermissionsAndroid, Platform, View } from 'react-native';
import { useLatest } from '../useLatest';
import type { CodeCameraProps, CodePhoto } from './types';

export type { CodeCameraHandle, CodeCameraProps, CodePhoto } from './types';

/**
 * A photo in which no code is found takes the one last seen live, unless that was longer ago: small codes get lost in
 * photos.
 */
const SEEN_MS = 1500;

const toFormFile = (uri: string) => ({ uri, type: 'image/jpg', name: uri.slice(uri.lastIndexOf('/') + 1) });

/** Whether `flash` does anything here. */
export const hasFlash = true;

/** What a photo waits for: the start of the camera, or its end. */
function createRun() {
  let start = () => {};
  let end = () => {};
  const started = new Promise<void>((resolve) => {
    start = resolve;
  });
  const ended = new Promise<never>((_, reject) => {
    end = () => reject(new Error('The camera has gone'));
  });
  ended.catch(() => {}); // without a photo waiting for it, the camera's end is no fault
  return { start, end, started, ended };
}

export function CodeCamera({
  onCode,
  isPlain = false,
  flash = false,
  onReady,
  onUnavailable,
  question,
  style,
  ref,
}: CodeCameraProps) {
  const [permission, request] = useCameraPermissions();
  const camera = useRef<CameraView>(null);
  const seen = useRef({ text: '', at: 0 });
  const latest = useLatest({ onUnavailable, question });

  const isAllowed = permission?.granted;
  useEffect(() => {
    if (isAllowed !== false) return;
    const ask = async () => {
      const { question: words } = latest.current;
      if (words && Platform.OS === 'android') {
        const answer = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.CAMERA, words);
        // Asked again right after a refusal, Android would take the second one as final.
        if (answer !== PermissionsAndroid.RESULTS.GRANTED) return { granted: false };
      }
      return request();
    };
    ask().then(
      ({ granted }) => granted || latest.current.onUnavailable?.(),
      () => latest.current.onUnavailable?.(),
    );
  }, [isAllowed, request]);

  // Only the page in front may hold the camera: with two open, the first one's picture stays black on Android.
  const isShown = useIsFocused() && isAllowed;
  const run = useMemo(() => (isShown ? createRun() : undefined), [isShown]);
  useEffect(() => run?.end, [run]);

  const take = async () => {
    if (!run) throw new Error('There is no camera to use');
    const shoot = async () => {
      await run.started;
      return camera.current?.takePictureAsync({ quality: 1 });
    };
    const photo = await Promise.race([shoot(), run.ended]);
    if (!photo) throw new Error('No photo was taken');
    return photo;
  };
  useImperativeHandle(ref, () => ({
    async photograph({ width, quality }) {
      const picture = ImageManipulator.manipulate((await take()).uri).resize({ width });
      const { uri } = await (await picture.renderAsync()).saveAsync({ compress: quality, format: SaveFormat.JPEG });
      return toFormFile(uri);
    },
    async capture(): Promise<CodePhoto> {
      const photo = await take();
      const { text, at } = seen.current;
      const lately = Date.now() - at < SEEN_MS ? text : undefined;
      return {
        uri: photo.uri,
        readCode: async () => (await scanFromURLAsync(photo.uri, ['qr']).catch(() => []))[0]?.data || lately,
      };
    },
  }));

  const see = ({ data }: { data: string }) => {
    if (!data) return;
    seen.current = { text: data, at: Date.now() };
    onCode?.(data);
  };

  if (!run) return <View style={style} />;
  return (
    <CameraView
      ref={camera}
      facing="back"
      flash={flash ? 'on' : 'off'}
      mute
      barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
      onCameraReady={() => {
        run.start();
        onReady?.();
      }}
      onBarcodeScanned={isPlain ? undefined : see}
      onMountError={onUnavailable}
      style={style}
    />
  );
}
