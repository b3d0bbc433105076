/** @jest-environment node */
import { execFileSync } from 'node:child_process';

/** What is left after all plugins had their say: one may take away what another has set. */
function readConfig(env: Partial<NodeJS.ProcessEnv> = {}) {
  const config = execFileSync('node', ['node_modules/.bin/expo', 'config', '--type', 'introspect', '--json'], {
    env: { ...process.env, NODE_ENV: 'production', ...env },
    maxBuffer: 1e8,
  });
  return JSON.parse(config.toString());
}

test('the iOS project says why it asks for each permission; without the text the first question ends the app', () => {
  const { infoPlist } = readConfig().ios;
  const asked = ['Camera', 'LocationWhenInUse', 'Microphone', 'PhotoLibrary', 'SpeechRecognition', 'UserTracking'];
  expect(asked.filter((what) => !infoPlist[`NS${what}UsageDescription`])).toEqual([]);
});

test('a build with Firebase records no addresses of requests: some hold identity numbers', () => {
  const { ios, _internal } = readConfig({ GOOGLE_SERVICES_JSON: 'google-services.json' });
  expect(_internal.pluginHistory).toHaveProperty(['@react-native-firebase/crashlytics']);
  expect(_internal.pluginHistory).not.toHaveProperty(['@react-native-firebase/perf']);
  expect(ios.infoPlist.firebase_performance_instrumentation_enabled).toBe(false);
});
