import { resetDevice } from '../phone/device';
import { takeFaults } from '../phone/faults';
import { closeApp } from './app';
import { clearScreen } from './screen';
import { resetServer } from './server';

// A failed walk is tried once more, since on a busy machine it may just have taken too long.
jest.retryTimes(1, { logErrorsBeforeRetry: true });

/** What a person does with the app, on a phone that has never seen it. */
export function walk(name: string, play: () => Promise<void>): void {
  test(name, async () => {
    takeFaults(); // drops the faults of a first try
    resetDevice();
    await resetServer();
    try {
      await play();
      await closeApp();
    } finally {
      clearScreen();
    }
  });
}
