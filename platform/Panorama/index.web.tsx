import 'pannellum/build/pannellum.css';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { loadStyles } from '../lateCode/index.web';
import { useLatest } from '../useLatest';
import type { PanoramaProps } from './types';

export type { PanoramaProps } from './types';

type Viewer = { on: (event: 'load' | 'error', hear: () => void) => void; destroy: () => void };
type Library = { viewer: (place: HTMLElement, settings: object) => Viewer };

/** The library is no module: it leaves itself in the window. */
async function load(): Promise<Library> {
  // @ts-expect-error It has no types, and gives nothing to type.
  await Promise.all([import('pannellum'), loadStyles('pannellum')]);
  return (window as unknown as { pannellum: Library }).pannellum;
}

export function Panorama({ uri, onLoad, onError, style }: PanoramaProps) {
  const place = useRef<HTMLDivElement>(null);
  const told = useLatest({ onLoad, onError });
  useEffect(() => {
    let isGone = false;
    let viewer: Viewer | undefined;
    const show = async () => {
      const library = await load();
      if (isGone || !place.current) return;
      viewer = library.viewer(place.current, { panorama: uri, autoLoad: true, showControls: false, hfov: 95 });
      viewer.on('load', () => told.current.onLoad?.());
      viewer.on('error', () => told.current.onError?.());
    };
    show().catch(() => isGone || told.current.onError?.());
    return () => {
      isGone = true;
      viewer?.destroy();
    };
  }, [uri]);
  return (
    <View style={style}>
      <div ref={place} style={{ flex: 1, minHeight: 0 }} />
    </View>
  );
}
