import { AppState } from 'react-native';
import { call } from 'redux-saga/effects';
import { isUnanswered } from '../../../platform/faults';
import { onReconnect } from '../../../platform/network/onReconnect';
import { getUser } from './api';

/** Resolves when the connection is back, or when the customer returns to the app. */
const untilNextChance = () =>
  new Promise<void>((resolve) => {
    const goOn = () => {
      stop();
      returns.remove();
      resolve();
    };
    const stop = onReconnect(goOn);
    const returns = AppState.addEventListener('change', (state) => void (state === 'active' && goOn()));
  });

/** The customer's details. Where those of a kept sign-in show already, a lost answer is no reason to end it. */
export function* askForUser(isShown: boolean): Generator {
  while (true)
    try {
      return yield call(getUser);
    } catch (error) {
      if (!isShown || !isUnanswered(error)) throw error;
      yield call(untilNextChance);
    }
}
