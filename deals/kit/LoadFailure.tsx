import { messagesOf } from '../../platform/messages';
import { NoResult } from './NoResult';

const messages = messagesOf('app.components.LoadFailure', {
  entity: 'This place could not be loaded.',
  deal: 'This offer could not be loaded.',
  deals: 'The offers could not be loaded.',
  reviews: 'The reviews could not be loaded.',
  review: 'This review could not be loaded.',
  comments: 'The comments could not be loaded.',
  tryAgain: 'Try Again',
});

type Props = {
  what: Exclude<keyof typeof messages, 'tryAgain'>;
  /** Missing where nothing can be asked for, such as a link without the place's id. */
  onRetry?: () => void;
};

/** No answer tells nothing of what was asked for: it may be there all the same. */
export const LoadFailure = ({ what, onRetry }: Props) => (
  <NoResult message={messages[what]} actionLabel={messages.tryAgain} actionPress={onRetry} />
);
