/*
 * Listens through the browser's speech recognition, with a new recogniser for each call, so that
 * one hearer's events can't reach another. A result, an end and an error all end the hearer, and
 * whichever comes first counts.
 */
import { once } from './hearing';
import type { Listen } from './types';

type Said = { results: ArrayLike<ArrayLike<{ transcript: string }>> };
type Recogniser = {
  lang: string;
  maxAlternatives: number;
  onstart?: () => void;
  onresult?: (event: Said) => void;
  onend?: () => void;
  onerror?: () => void;
  start: () => void;
  stop: () => void;
};

/** Read at the time: not every browser has one, and each under its own name. */
const find = () => {
  const { SpeechRecognition, webkitSpeechRecognition } = globalThis as unknown as Record<string, new () => Recogniser>;
  return SpeechRecognition ?? webkitSpeechRecognition;
};

export const canListen = (): boolean => Boolean(find());

export const listen: Listen = (hearer) => {
  const tell = once(hearer);
  const Recognition = find();
  if (!Recognition) {
    // Here onEnd runs before listen has returned, so a hearer can't count on having the stop
    // function by then.
    tell.end();
    return () => {};
  }
  const recogniser = Object.assign(new Recognition(), {
    lang: 'en-US',
    maxAlternatives: 5,
    onstart: tell.start,
    onresult: ({ results }: Said) => {
      // The first result holds the alternative readings of one utterance, and each becomes a
      // phrase.
      tell.phrases(Array.from(results[0] ?? [], (one) => one.transcript));
      tell.end();
    },
    onend: tell.end,
    onerror: tell.end,
  });
  recogniser.start();
  return () => recogniser.stop();
};
