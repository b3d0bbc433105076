import { messagesOf } from '../../../platform/messages';
import { flowScreen } from '../kit/flowScreen';
import { BudgetCalculatorFlow } from './BudgetCalculatorFlow';

const messages = messagesOf('carFinance.screens.BudgetCalculatorScreen', {
  header: 'This is the BudgetCalculatorScreen screen!',
});

export const BudgetCalculatorScreen = flowScreen(BudgetCalculatorFlow, messages.header, 'BudgetCalculator Screen');
