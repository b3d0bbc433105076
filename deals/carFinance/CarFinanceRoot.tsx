import { messagesOf } from '../../platform/messages';
import { createRoot } from '../shell/createRoot';
import { CarFinanceNavigator } from './CarFinanceNavigator';

const messages = messagesOf('carFinance.containers.CarFinanceApp', { failed: 'Car finance could not be loaded.' });

/** From a car one dreams of to the car one can pay. */
export const CarFinanceRoot = createRoot({
  Navigator: CarFinanceNavigator,
  standalone: 'carFinance',
  failed: messages.failed,
});
