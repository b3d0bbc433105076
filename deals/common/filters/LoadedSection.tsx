/*
 * Decides what a section shows around a list that loads: the children, a loader, or a failure with
 * a retry button.
 */
import type { ReactNode } from 'react';
import type { LabelText } from '../../kit/Label';
import { Loader } from '../../kit/Loader';
import { LoadFailure } from '../../kit/LoadFailure';
import { messages } from '../entities/messages';
import { FilterSection } from './FilterSection';

type Props = {
  heading?: LabelText;
  source: { fetching: boolean; error: unknown; data: readonly unknown[]; reload: () => void };
  children: ReactNode;
};

/** A section over a list of the server's, once that is there. */
export function LoadedSection({ heading, source: { fetching, error, data, reload }, children }: Props) {
  // Rows win over both flags, so a refetch or a failed reload leaves a list that is already there
  // on screen.
  if (data.length) return children;
  if (fetching)
    return (
      <FilterSection heading={heading}>
        <Loader />
      </FilterSection>
    );
  // No rows, no fetch and no error: the children render over an empty list.
  if (!error) return children;
  return (
    <FilterSection heading={heading}>
      <LoadFailure message={messages.error} onRetry={reload} />
    </FilterSection>
  );
}
