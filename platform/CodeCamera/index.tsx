import { CameraView, scanFromURLAsync, useCameraPermissions } from 'expo-camera';
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import type { CodeCameraProps, CodePhoto } from './types';

export type { CodeCameraHandle, CodeCameraProps, CodePhoto } from './types';

/** So long ago a code may have been in view to count as that of a photo, in which small ones are hard to find. */
const SEEN_MS = 1500;

export function CodeCamera({ onCode, isPlain = false, onReady, onUnavailable, style, ref }: CodeCameraProps) {
  const [permission, request] = useCameraPermissions();
  const camera = useRef<CameraView>(null);
  const seen = useRef({ text: '', at: 0 });
  const unavailable = useRef(onUnavailable);
  unavailable.current = onUnavailable;
  const [start] = useState(() => {
    let ready = () => {};
    const done = new Promise<void>((resolve) => {
      ready = resolve;
    });
    return { ready, done };
  });

  const isAllowed = permission?.granted;
  useEffect(() => {
    if (isAllowed !== false) return;
    request().then(
      ({ granted }) => granted || unavailable.current?.(),
      () => unavailable.current?.(),
    );
  }, [isAllowed, request]);

  useImperativeHandle(ref, () => ({
    async capture(): Promise<CodePhoto> {
      if (!isAllowed) throw new Error('The camera is not allowed');
      await start.done;
      const photo = await camera.current?.takePictureAsync({ quality: 1 });
      if (!photo) throw new Error('No photo was taken');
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

  if (!isAllowed) return <View style={style} />;
  return (
    <CameraView
      ref={camera}
      facing="back"
      mute
      barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
      onCameraReady={() => {
        start.ready();
        onReady?.();
      }}
      onBarcodeScanned={isPlain ? undefined : see}
      onMountError={onUnavailable}
      style={style}
    />
  );
}
