/*
 * Sends a photo to a recognition service and keeps the predicted cars in a slice of the store. A
 * fetch action stores the photo's local address and starts recognise, whose result comes back as
 * fetchSuccess or fetchFailure for the reducer to turn into the next state. Feedback travels as a
 * separate action that leaves the state alone, and reset ends what is under way. Components reach
 * both the slice and the operations through one hook.
 */
import { createAction } from '@reduxjs/toolkit';
import { appendFile } from '../../../platform/network/formFile';
import type { FormFile } from '../../../platform/network/formFile/types';
import { list, number, record, text } from '../../../platform/read';
import { createDomain, every, fetchActions, latest, outcome, useOperations } from '../../../platform/store';
import { createServiceRequest } from '../../shell/request';
import { MERROW_DOMAINS } from '../../shell/serviceDomains';
import { typeOf } from '../domain';

export type CarPrediction = {
  /** -1 for a car that is not in the catalogue. */
  id: number;
  label: string;
  name: string;
};
type Answer = { predictions: CarPrediction[]; imageUrl?: string };
type Feedback = { imageUrl: string; userFeedback: string };

const merrowRequest = createServiceRequest('MERROW_DOMAIN', MERROW_DOMAINS, () => ({ shouldTransformBody: false }));

/**
 * A row needs an id and a name that isn't empty, or it yields undefined. The id is compared with
 * undefined because 0 and -1 are valid: { id: -1, name: 'Coupe' } gives { id: -1, name: 'Coupe',
 * label: '' }.
 */
function readPrediction(value: unknown): CarPrediction | undefined {
  const row = record(value);
  const [id, name] = [number(row.id), text(row.name)];
  return id !== undefined && name ? { id, name, label: text(row.label) ?? '' } : undefined;
}

async function recognise({ image }: { image: FormFile }): Promise<Answer> {
  const body = new FormData();
  appendFile(body, 'image', image);
  const answer = record(await merrowRequest({ url: '/image/predict', method: 'POST', body, bodyParsing: 'form' }));
  return { predictions: list(answer.predictions, readPrediction), imageUrl: text(answer.imageUrl) };
}

const sendFeedback = async (body: Feedback) => {
  await merrowRequest({ url: '/image/prediction/user/feedback/log', method: 'POST', body });
};

type CarRecognitionState = {
  fetching: boolean;
  /** The photo that is shown. */
  localImageUrl?: string;
  /**
   * Undefined until a photo has been answered; an empty list means that the answer held no usable
   * prediction.
   */
  data?: CarPrediction[];
  /** What the service calls the photo. */
  imageUrl?: string;
  error?: unknown;
};

const name = 'CarRecognition';
const { fetch, fetchSuccess, fetchFailure } = fetchActions<{ image: FormFile }, Answer>(name, typeOf);
const feedback = createAction<Feedback>(`app/${name}/feedback`);
const reset = createAction(`app/${name}/reset`);

/**
 * A newer photo makes the answer about an earlier one worthless, hence latest for fetch; one
 * feedback doesn't replace another, hence every.
 */
const domain = createDomain<CarRecognitionState>({
  key: `app/${name}`,
  initialState: { fetching: false },
  // The answer about a photo that was given up must not show for the next one.
  endsOn: reset.type,
  effects: [latest(fetch, outcome(recognise, fetchSuccess, fetchFailure)), every(feedback, sendFeedback)],
  // Each case returns a whole new state and merges nothing. That is how a new fetch drops the old
  // predictions and error, and why fetchSuccess has to carry localImageUrl over by hand. In
  // fetchFailure, "|| true" keeps error truthy even when the payload is empty, so a failure can be
  // told from no failure.
  reducer: (builder) =>
    builder
      .addCase(fetch, (_, { payload }) => ({ fetching: true, localImageUrl: payload.image.uri }))
      .addCase(fetchSuccess, ({ localImageUrl }, { payload: { predictions, imageUrl } }) => ({
        fetching: false,
        localImageUrl,
        data: predictions,
        imageUrl,
      }))
      .addCase(fetchFailure, (_, { payload }) => ({ fetching: false, error: payload || true })),
});

const operations = { fetch, feedback, reset };

/** What car a photo shows. */
export const useCarRecognition = () => ({ ...domain.useSlice(), ...useOperations(operations) });
