/*
 * Turns LeadGenerationFlow into a screen by way of flowScreen, with a header message from this
 * module's own texts.
 */
import { messagesOf } from '../../../platform/messages';
import { flowScreen } from '../kit/flowScreen';
import { LeadGenerationFlow } from './LeadGenerationFlow';

const messages = messagesOf('carFinance.screens.LeadGenerationScreen', {
  header: 'This is the LeadGenerationScreen screen!',
});

export const LeadGenerationScreen = flowScreen(LeadGenerationFlow, messages.header);
