import { useCallback, useEffect, useState } from 'react';
import { onReconnect } from '../network/onReconnect';

export type LatePiece<T> = {
  /** There once it has arrived. */
  value?: T;
  load: () => Promise<T>;
};

/** Something that comes late, such as code over the network. A failure is forgotten: whoever asks next gets a new try. */
export function latePiece<T>(fetchPiece: () => Promise<T>): LatePiece<T> {
  const piece: LatePiece<T> = {
    async load() {
      piece.value ??= await fetchPiece();
      return piece.value;
    },
  };
  return piece;
}

/** Asks for the piece with the first display, after a failure again with the connection, or when told to. */
export function useLatePiece<T>(piece: LatePiece<T>) {
  const [{ value, hasFailed = false }, setState] = useState<{ value?: T; hasFailed?: boolean }>({ value: piece.value });
  const isWanted = value === undefined && !hasFailed;
  useEffect(() => {
    if (!isWanted) return;
    piece.load().then(
      (loaded) => setState({ value: loaded }),
      (error) => {
        if (__DEV__) console.error(error);
        setState({ hasFailed: true });
      },
    );
  }, [isWanted, piece]);
  const retry = useCallback(() => setState({}), []);
  useEffect(() => (hasFailed ? onReconnect(retry) : undefined), [hasFailed, retry]);
  return { value, hasFailed, retry };
}
