/** @jest-environment node */
import { execFileSync } from 'node:child_process';

test('the iOS project says why it asks for each permission; without the text the first question ends the app', () => {
  // What is left after all plugins had their say: one may take away what another has set.
  const config = execFileSync('node', ['node_modules/.bin/expo', 'config', '--type', 'introspect', '--json'], {
    env: { ...process.env, NODE_ENV: 'production' },
    maxBuffer: 1e8,
  });
  const { infoPlist } = JSON.parse(config.toString()).ios;
  const asked = ['Camera', 'LocationWhenInUse', 'Microphone', 'PhotoLibrary', 'SpeechRecognition', 'UserTracking'];
  expect(asked.filter((what) => !infoPlist[`NS${what}UsageDescription`])).toEqual([]);
});
