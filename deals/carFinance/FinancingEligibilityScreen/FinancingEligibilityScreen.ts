/*
 * Turns FinancingEligibilityFlow into a screen by way of `flowScreen`, which also gets the header
 * message and a fixed name.
 */
import { messagesOf } from '../../../platform/messages';
import { flowScreen } from '../kit/flowScreen';
import { FinancingEligibilityFlow } from './FinancingEligibilityFlow';

const messages = messagesOf('carFinance.screens.FinancingEligibilityScreen', {
  header: 'This is the FinancingEligibilityScreen screen!',
});

export const FinancingEligibilityScreen = flowScreen(
  FinancingEligibilityFlow,
  messages.header,
  'FinancingEligibility Screen',
);
