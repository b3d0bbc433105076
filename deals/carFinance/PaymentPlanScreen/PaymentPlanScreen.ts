/*
 * Turns PaymentPlanFlow into a screen by way of flowScreen, with a header message from this
 * module's own texts.
 */
import { messagesOf } from '../../../platform/messages';
import { flowScreen } from '../kit/flowScreen';
import { PaymentPlanFlow } from './PaymentPlanFlow';

const messages = messagesOf('carFinance.screens.PaymentPlan', { header: 'This is the Payment Plan screen!' });

export const PaymentPlanScreen = flowScreen(PaymentPlanFlow, messages.header, 'Payment Plan Screen');
