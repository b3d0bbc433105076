import { hasFaults, takeFaults } from '../phone/faults';
import { readScreen } from './screen';

const LONGEST_MS = 20_000;
const LOOK_MS = 30;

/**
 * Plays one step of a walk. If it fails, or anything else has gone wrong since the last step, the error names the step
 * and what the screen shows.
 */
export async function step<T>(name: string, play: () => T | Promise<T>): Promise<T> {
  const { stack = '' } = new Error();
  const reasons: string[] = [];
  const result = await Promise.resolve()
    .then(play)
    .catch((error: Error) => void reasons.push(error.message));
  reasons.push(...takeFaults());
  if (!reasons.length) return result as T;
  const error = new Error([name, ...reasons, `On the screen: ${readScreen()}`].join('\n'));
  const places = stack.split('\n').filter((line) => line.includes('.walk.ts'));
  error.stack = [error.message, ...places].join('\n');
  throw error;
}

/**
 * Waits for something to be there. What counts is the time in which the app could work, not how long its code loads.
 */
export async function until<T>(find: () => T | undefined | false): Promise<T> {
  for (let waited = 0; waited < LONGEST_MS && !hasFaults(); waited += LOOK_MS) {
    const found = find();
    if (found) return found;
    await new Promise((next) => setTimeout(next, LOOK_MS));
  }
  throw new Error('It never came.');
}
