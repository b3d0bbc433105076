import { useEffect, useMemo, useState } from 'react';
import { Lottie } from '../../platform/Lottie';
import type { LottieProps } from '../../platform/Lottie/types';
import { getConfigs } from '../shell/configs';
import { LocalStorage } from '../shell/localStorage';
import { type AnimationName, BundledAnimations } from './animations';
import { usePalette } from './theme';

type Props = Omit<LottieProps, 'source'> & { source: AnimationName };

const isDrawing = (data: unknown): data is object => Array.isArray((data as { layers?: unknown } | null)?.layers);

// Animations by address that the configuration puts in place of the SDK's own. All who ask for one while it loads wait
// for the same download.
const remote = new Map<string, Promise<object>>();

async function load(url: string): Promise<object> {
  const stored = await LocalStorage.getItem(url).catch(() => null);
  if (isDrawing(stored)) return stored;
  const response = await fetch(url);
  const data: unknown = response.ok ? await response.json() : null;
  if (!isDrawing(data)) throw new Error('No animation at this address');
  void LocalStorage.setItem(url, data);
  return data;
}

function loadOnce(url: string): Promise<object> {
  const known = remote.get(url);
  if (known) return known;
  const loading = load(url);
  remote.set(url, loading);
  loading.catch(() => remote.delete(url));
  return loading;
}

/** A named vector animation in the colours of the palette. A later change of `source` has no effect. */
export function Animation({ source, ...props }: Props) {
  const colors = usePalette();
  const [url] = useState(() => getConfigs('animations', {})[source]);
  const [downloaded, setDownloaded] = useState<object>();
  const [name] = useState(source);
  const bundled = useMemo(() => (url ? undefined : BundledAnimations[name](colors)), [url, name, colors]);

  useEffect(() => {
    if (typeof url !== 'string' || !url) return;
    let isGone = false;
    loadOnce(url).then(
      (data) => isGone || setDownloaded(data),
      () => {},
    );
    return () => {
      isGone = true;
    };
  }, [url]);

  const drawing = bundled ?? downloaded;
  return drawing ? <Lottie {...props} source={drawing} /> : null;
}
