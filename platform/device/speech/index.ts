/*
 * Passes the events of the device's recogniser to one hearer at a time. Each listen ends the
 * hearer before it, subscribes, and starts once the permission is granted. A final result, an end,
 * an error and a refusal all lead to the same clean-up.
 */
import { ExpoSpeechRecognitionModule as recogniser } from 'expo-speech-recognition';
import { once } from './hearing';
import type { Listen } from './types';

export const canListen = (): boolean => recogniser.isRecognitionAvailable();

/** The device has one recogniser, which tells everybody: only the hearer that began last is listened for. */
let leave = () => {};

export const listen: Listen = (hearer) => {
  leave();
  const tell = once(hearer);
  const subscriptions = [
    recogniser.addListener('start', tell.start),
    recogniser.addListener('result', ({ isFinal, results }) => {
      if (!isFinal) return;
      tell.phrases(results.map((one) => one.transcript));
      end();
    }),
    recogniser.addListener('end', () => end()),
    recogniser.addListener('error', () => end()),
  ];
  const end = () => {
    for (const one of subscriptions) one.remove();
    tell.end();
  };
  // The listeners go before the abort, so this hearer gets no events that the abort brings.
  leave = () => {
    end();
    recogniser.abort();
  };
  const start = async () => {
    const { granted } = await recogniser.requestPermissionsAsync();
    if (granted) recogniser.start({ lang: 'en-US', maxAlternatives: 5 });
    else end();
  };
  start().catch(end);
  // Stopping, unlike aborting, still lets a final result come for what was heard, so the listeners
  // stay.
  return () => recogniser.stop();
};
