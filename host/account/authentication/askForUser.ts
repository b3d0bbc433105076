import { call } from 'redux-saga/effects';
import { isUnanswered } from '../../../platform/faults';
import { onReconnect } from '../../../platform/onReconnect';
import { getUser } from './api';

const untilReconnected = () =>
  new Promise<void>((resolve) => {
    const stop = onReconnect(() => {
      stop();
      resolve();
    });
  });

/** The customer's details. Where those of a kept sign-in show already, a lost answer is no reason to end it. */
export function* askForUser(isShown: boolean): Generator {
  while (true)
    try {
      return yield call(getUser);
    } catch (error) {
      if (!isShown || !isUnanswered(error)) throw error;
      yield call(untilReconnected);
    }
}
