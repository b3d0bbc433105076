import { type ImageSource, Image as Loader } from 'expo-image';
import { useEffect, useState } from 'react';
import { onReconnect } from '../../platform/network/onReconnect';
import { Picture, type PictureProps } from '../../platform/Picture';
import { BundledImages, type ImageTitle } from '../images';
import { useRemoteImage } from './theme';

export type ImageProps = Omit<PictureProps, 'source'> & {
  uri?: string | null;
  /** A picture of the configuration, else one that comes with the SDK; also what stands in for a `uri` that fails. */
  title?: ImageTitle | (string & {});
};

/** The addresses that failed, until the device is connected again: then each gets another chance. */
function useFailures() {
  const [failed, setFailed] = useState<string[]>([]);
  const [round, setRound] = useState(0);
  const hasFailed = failed.length > 0;
  useEffect(() => {
    if (!hasFailed) return;
    return onReconnect(() => {
      setFailed([]);
      setRound((before) => before + 1);
    });
  }, [hasFailed]);
  return { failed, round, fail: (address: string) => setFailed((before) => [...before, address]) };
}

export function Image({ uri, title, onError, ...props }: ImageProps) {
  const name = title ?? 'logoThumb';
  const { failed, round, fail } = useFailures();
  const remote = useRemoteImage(name);
  const bundled = Object.hasOwn(BundledImages, name) ? BundledImages[name as ImageTitle] : undefined;

  // A broken address leaves its place empty, unless the caller named what to show there.
  const addresses = [uri, (!uri || title) && remote].filter((address) => typeof address === 'string' && address !== '');
  const address = (addresses as string[]).find((one) => !failed.includes(one));
  const source = address ? { uri: address } : uri && !title ? { uri } : bundled;
  if (!source) return null;

  return (
    <Picture
      key={round}
      {...props}
      source={source}
      onError={(event) => {
        fail(address ?? name);
        onError?.(event);
      }}
    />
  );
}

/** Fetches pictures ahead of their display, the more urgent ones first. */
export function preloadImages(sources: (ImageSource & { priority?: 'low' | 'normal' | 'high' })[]): void {
  const rank = { high: 0, normal: 1, low: 2 };
  const ordered = [...sources].sort((a, b) => rank[a.priority ?? 'normal'] - rank[b.priority ?? 'normal']);
  const addresses = ordered.flatMap(({ uri }) => uri ?? []);
  if (addresses.length) Loader.prefetch(addresses).catch(() => {});
}
