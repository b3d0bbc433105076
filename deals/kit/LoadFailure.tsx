import { messagesOf } from '../../platform/messages';
import type { LabelText } from './Label';
import { NoResult } from './NoResult';

const messages = messagesOf('app.components.LoadFailure', {
  entity: 'This place could not be loaded.',
  deal: 'This offer could not be loaded.',
  deals: 'The offers could not be loaded.',
  reviews: 'The reviews could not be loaded.',
  review: 'This review could not be loaded.',
  comments: 'The comments could not be loaded.',
  error: 'Seems like something went wrong, please try again',
  tryAgain: 'Try Again',
});

/** What several screens say of a load that failed. */
export const failures = messages;

type Props = {
  message?: LabelText;
  tryAgain?: LabelText;
  /** Missing where nothing can be asked for, such as a link without the place's id. */
  onRetry?: () => void;
  isPage?: boolean;
};

/**
 * Tells that something could not be loaded. Without an answer nobody knows whether there is anything, so "nothing
 * found" would be wrong.
 */
export const LoadFailure = ({ message = messages.error, tryAgain = messages.tryAgain, onRetry, isPage }: Props) => (
  <NoResult message={message} actionLabel={tryAgain} actionPress={onRetry} isPage={isPage} />
);
