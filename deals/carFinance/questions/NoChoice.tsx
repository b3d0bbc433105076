import type { Message } from '../../kit/FormattedMessage';
import { LoadFailure } from '../../kit/LoadFailure';
import { NoResult } from '../../kit/NoResult';

type Props = { error: unknown; failed: Message; none: Message; onRetry: () => void };

/** Stands where there is nothing to choose from: the load failed, or the bank offers nothing. */
export const NoChoice = ({ error, failed, none, onRetry }: Props) =>
  error ? <LoadFailure message={failed} onRetry={onRetry} /> : <NoResult message={none} />;
