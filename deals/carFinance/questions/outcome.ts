import { showAlert } from '../../../platform/dialog/alert';
import { type Message, useFormattedMessage } from '../../kit/FormattedMessage';
import type { Navigation } from '../../shell/navigation/types';
import { goToStep } from '../goToStep';
import type { budgetCreditCards, creditCards } from './messages';

/** Where the questions lead. */
export type Outcome = {
  /** Who can get a loan goes on here. */
  goOn: (navigation: Navigation) => void;
  /** Who is refused and doesn't want to calculate anew goes here. */
  giveUp: (navigation: Navigation) => void;
  creditCards: typeof creditCards | typeof budgetCreditCards;
  /** A refusal isn't final as long as the server has questions. */
  asksBeforeRefusal?: boolean;
  loansDescription?: Message;
};

/** Tells a customer that they can't get a loan, and lets them calculate anew. */
export function useRefusal(navigation: Navigation, { creditCards: messages, giveUp }: Outcome) {
  const heading = useFormattedMessage(messages.ineligibleAlertHeading);
  const message = useFormattedMessage(messages.ineligibleAlertMessage);
  const yes = useFormattedMessage(messages.yes);
  const no = useFormattedMessage(messages.no);
  return () =>
    showAlert(heading, message, [
      { text: no, onPress: () => giveUp(navigation), style: 'cancel' },
      { text: yes, onPress: () => goToStep(navigation, 'IncomeSelection') },
    ]);
}
