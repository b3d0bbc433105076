import type { ReactElement } from 'react';
import type { LabelText } from './Label';
import { LoadingCard } from './Loader';
import { LoadFailure } from './LoadFailure';
import { NoResult } from './NoResult';

type Props = {
  entry: { fetching: boolean; error: unknown; reload: () => void };
  /** Shown while the data loads; null where something else on the page already tells of the loading. */
  loading?: ReactElement | null;
  failed?: LabelText;
  empty?: LabelText;
  /** For a page that shows nothing else. */
  isPage?: boolean;
};

/** Stands in the place of missing data: it is still loading, could not be loaded, or there is none. */
export function LoadState({ entry, loading = <LoadingCard />, failed, empty, isPage }: Props) {
  const { fetching, error, reload } = entry;
  if (fetching) return loading;
  if (error) return <LoadFailure isPage={isPage} message={failed} onRetry={reload} />;
  return <NoResult isPage={isPage} message={empty} />;
}
