import type { ReactElement } from 'react';
import type { LabelText } from './Label';
import { LoadingCard } from './Loader';
import { LoadFailure } from './LoadFailure';
import { NoResult } from './NoResult';

type Props = {
  entry: { fetching: boolean; error: unknown; reload: () => void };
  /** Null where something else tells of it already. */
  loading?: ReactElement | null;
  failed?: LabelText;
  empty?: LabelText;
  /** It is all that the page has to say. */
  isPage?: boolean;
};

/** Stands in the place of what isn't there: it is on its way, it could not be loaded, or there is none. */
export function LoadState({ entry, loading = <LoadingCard />, failed, empty, isPage }: Props) {
  const { fetching, error, reload } = entry;
  if (fetching) return loading;
  if (error) return <LoadFailure isPage={isPage} message={failed} onRetry={reload} />;
  return <NoResult isPage={isPage} message={empty} />;
}
