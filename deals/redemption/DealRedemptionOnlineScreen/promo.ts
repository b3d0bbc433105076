import { isUnanswered, RequestFailure } from '../../../platform/faults';
import { record, text } from '../../../platform/read';
import { createRecord } from '../../../platform/store';
import { getDefaultParams } from '../../shell/defaultParams';
import type { CurrentLocation } from '../../shell/location';
import { RedemptionPromoClient } from './promoClient';

type Params = {
  dealId: number | string;
  targetEntityId?: number | string;
  sourceEntityId?: number | string;
  /** The current city, with the device's position when it is known. */
  location: Partial<CurrentLocation>;
};

/** Reads why no code came. After a fault of the server itself, `mayPass` tells that another try may succeed. */
function readFailure(failure: unknown): unknown {
  const { msg } = record(failure instanceof RequestFailure && failure.body);
  return msg && isUnanswered(failure) ? { msg, mayPass: true } : failure;
}

/** A code of the customer's own for a merchant's site. An answer without one is a failure; it may say why. */
async function assignCode({ dealId, targetEntityId, sourceEntityId, location }: Params): Promise<string> {
  const answer = await RedemptionPromoClient<unknown>({
    url: '/api/code/assign',
    method: 'POST',
    body: { ...getDefaultParams(), ...location, entityId: targetEntityId, sourceEntityId, dealId },
  }).catch((failure) => {
    throw readFailure(failure);
  });
  const { data, msg } = record(answer);
  const code = text(record(data).code);
  if (code) return code;
  throw msg ? answer : new RequestFailure('unreadable');
}

const NAME = 'DealRedemptionPromo';

/** The customer's own code for this visit. Leaving the page drops the code, and an answer that is still to come. */
export const dealRedemptionPromo = createRecord<string | null, Params>({
  name: NAME,
  empty: null,
  keyOf: ({ dealId }) => String(dealId),
  endsOn: `app/${NAME}/RESET`,
  // After a failure the server may have given out a code all the same: only the customer asks for another one.
  isNeeded: ({ data, error }) => !data && !error,
  load: assignCode,
});
