import type { Hearer } from './types';

/** Each thing is told to a hearer once, and nothing after the end: recognisers repeat themselves. */
export function once({ onStart, onPhrases, onEnd }: Hearer) {
  let hasEnded = false;
  let hasHeard = false;
  return {
    start: () => void (hasEnded || onStart?.()),
    phrases: (said: (string | undefined)[]) => {
      const phrases = said.filter((one): one is string => Boolean(one?.trim()));
      if (hasEnded || hasHeard || !phrases.length) return;
      hasHeard = true;
      onPhrases(phrases);
    },
    end: () => {
      if (hasEnded) return;
      hasEnded = true;
      onEnd();
    },
  };
}
