import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { type SubmissionState, useOwnOutcome } from '../../../platform/store';
import { useLatest } from '../../../platform/useLatest';

type Submission<R> = SubmissionState<R> & { reset: () => void };
type Outcome<R> = Parameters<typeof useOwnOutcome<R>>[1];

/**
 * Sends for a page and tells it the outcome while it is in front: one that comes while the customer looks at another page
 * waits for the return. Leaving the page for good ends the request as well, so that no later visitor meets its answer.
 */
export function usePageOutcome<R>(submission: Submission<R>, outcome: Outcome<R>) {
  const isFocused = useIsFocused();
  const reset = useLatest(submission.reset);
  useEffect(() => () => reset.current(), []);
  return useOwnOutcome({ ...submission, submitting: submission.submitting || !isFocused }, outcome);
}
