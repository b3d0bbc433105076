/*
 * Builds the web app, then runs the sandbox in this same process. WEB_ROOT is set before the
 * sandbox is imported, so its modules can already read it while loading.
 */
import { build } from './build';
import { endOnSignal } from './run';

async function main() {
  endOnSignal();
  console.log('Building the app (the first time takes about a minute) ...');
  const { folder } = await build('web');
  // The handlers for the build would end with 130 or 143; from here on a signal is the normal way
  // to stop.
  process.removeAllListeners('SIGINT').removeAllListeners('SIGTERM');
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.once(signal, () => process.exit(0));
  process.env.WEB_ROOT = folder;
  await import('../sandbox/main');
}

main().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
