import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { useLatest } from '../useLatest';
import type { CodeCameraProps, CodePhoto } from './types';

export type { CodeCameraHandle, CodeCameraProps, CodePhoto } from './types';

const LOOK_MS = 250;
/** Pixels of the longer side: a live picture is read often, a photo well. */
const SIZE = { live: 640, photo: 1280 };

function draw(source: HTMLVideoElement | HTMLCanvasElement, width: number, height: number, longest = Infinity) {
  const scale = Math.min(1, longest / Math.max(width, height));
  const canvas = document.createElement('canvas');
  canvas.width = Math.round(width * scale);
  canvas.height = Math.round(height * scale);
  canvas.getContext('2d', { willReadFrequently: true })?.drawImage(source, 0, 0, canvas.width, canvas.height);
  return canvas;
}

async function read(canvas: HTMLCanvasElement): Promise<string | undefined> {
  const { default: jsQR } = await import('jsqr');
  const { width, height } = canvas;
  const pixels = canvas.getContext('2d')?.getImageData(0, 0, width, height);
  return (pixels && jsQR(pixels.data, width, height)?.data) || undefined;
}

export const hasFlash = false;

export function CodeCamera({ onCode, onReady, onUnavailable, style, ref }: CodeCameraProps) {
  const video = useRef<HTMLVideoElement>(null);
  const ready = useRef<Promise<void>>(undefined);
  const told = useLatest({ onCode, onReady, onUnavailable });

  useEffect(() => {
    let isGone = false;
    let stream: MediaStream | undefined;
    const stop = () => {
      for (const track of stream?.getTracks() ?? []) track.stop();
    };
    const start = async () => {
      // Browsers have no camera at all on an address that is not secure.
      if (!navigator.mediaDevices) throw new Error('There is no camera');
      const picture = { facingMode: { ideal: 'environment' }, width: { ideal: 1920 }, height: { ideal: 1080 } };
      stream = await navigator.mediaDevices.getUserMedia({ video: picture });
      if (isGone || !video.current) return stop();
      video.current.srcObject = stream;
      await video.current.play();
    };
    ready.current = start();
    ready.current.then(
      () => isGone || told.current.onReady?.(),
      () => isGone || told.current.onUnavailable?.(),
    );
    return () => {
      isGone = true;
      stop();
    };
  }, []);

  const isLive = Boolean(onCode);
  useEffect(() => {
    if (!isLive) return;
    let timer: ReturnType<typeof setTimeout>;
    let isGone = false;
    const look = async () => {
      const picture = video.current;
      const code = picture?.videoWidth
        ? await read(draw(picture, picture.videoWidth, picture.videoHeight, SIZE.live)).catch(() => undefined)
        : undefined;
      if (isGone) return;
      if (code) told.current.onCode?.(code);
      timer = setTimeout(look, LOOK_MS);
    };
    void look();
    return () => {
      isGone = true;
      clearTimeout(timer);
    };
  }, [isLive]);

  const film = async () => {
    await ready.current;
    const picture = video.current;
    if (!picture?.videoWidth) throw new Error('The camera shows nothing');
    return picture;
  };
  useImperativeHandle(ref, () => ({
    async photograph({ width, quality }) {
      const picture = await film();
      const photo = draw(picture, width, (width * picture.videoHeight) / picture.videoWidth);
      const file = await new Promise<Blob | null>((done) => photo.toBlob(done, 'image/jpeg', quality));
      if (!file) throw new Error('No photo was taken');
      const uri = URL.createObjectURL(file);
      return { uri, file, type: 'image/jpg', name: `${uri.slice(uri.lastIndexOf('/') + 1)}.jpg` };
    },
    async capture(): Promise<CodePhoto> {
      const picture = await film();
      const photo = draw(picture, picture.videoWidth, picture.videoHeight);
      return {
        uri: photo.toDataURL('image/jpeg', 0.9),
        readCode: () => read(draw(photo, photo.width, photo.height, SIZE.photo)),
      };
    },
  }));

  return (
    <View style={style}>
      <video ref={video} muted playsInline style={{ width: '100%', height: '100%', objectFit: 'cover' }} />
    </View>
  );
}
