import { relative } from 'node:path';
import { ROOT } from './run';

type Results = {
  numPassedTests: number;
  numFailedTests: number;
  numRuntimeErrorTestSuites: number;
  testResults: { name: string; assertionResults: { fullName: string; status: string; invocations?: number }[] }[];
};

/** What a run of Jest has written: how many tests went which way, and which needed a second try. */
export function readJestResults(text: string) {
  const { numPassedTests, numFailedTests, numRuntimeErrorTestSuites, testResults } = JSON.parse(text) as Results;
  const late = testResults.flatMap(({ name, assertionResults }) =>
    assertionResults
      .filter(({ status, invocations = 1 }) => status === 'passed' && invocations > 1)
      .map(({ fullName }) => `${relative(ROOT, name)}: ${fullName}`),
  );
  return { passed: numPassedTests, failed: numFailedTests + numRuntimeErrorTestSuites, late };
}
