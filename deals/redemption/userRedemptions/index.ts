import { useEffect, useSyncExternalStore } from 'react';
import { RequestFailure } from '../../../platform/faults';
import { type Fields, number, record, texts } from '../../../platform/read';
import type { Page } from '../../../platform/store';
import { pageRows } from '../../shell/answers';
import { DEALS_OUTDATED, VERIFY_SUCCESS } from '../../shell/dealRedemptionActions';
import { getDefaultParams, type LocationParams } from '../../shell/defaultParams';
import { createCityPages } from '../../shell/domain';
import { request } from '../../shell/request';
import { sentRedemptions } from '../dealRedemption/sent';

const TEXTS = {
  title: 'title',
  targetEntityName: 'targetEntityName',
  targetEntityLogo: 'targetEntityLogo',
  image: 'image',
  redemptionDate: 'redemptionDate',
};

/** A deal that was used. Its date is the time of the place, without a zone: 2021-03-04 18:30:00. */
export type RedemptionHistoryRecord = Partial<Record<keyof typeof TEXTS, string>> & {
  /** The bill before and after the deal. */
  actualPrice?: number;
  discountedPrice?: number;
};

function readRedemption(value: unknown): RedemptionHistoryRecord | undefined {
  const row: Fields = record(value);
  if (!Object.keys(row).length) return;
  return { ...texts(row, TEXTS), actualPrice: number(row.actualPrice), discountedPrice: number(row.discountedPrice) };
}

async function fetchUserRedemptions({ place, limit, offset }: Page & { place: LocationParams }) {
  const endDoubt = await sentRedemptions.look();
  const answer = await request<unknown>({
    url: 'redemption-api/v1/redemption/history',
    method: 'POST',
    shouldTransformBody: false,
    body: { ...getDefaultParams(), ...place, limit, offset },
  });
  const { data, counts } = record(answer);
  // An answer with neither a list nor its length tells nothing of the customer's redemptions.
  if (data === undefined && number(counts) === undefined) throw new RequestFailure('unreadable');
  const rows = pageRows(data ?? [], readRedemption);
  if (!offset) endDoubt(); // only the first page shows the newest redemptions
  return { rows, total: number(counts) };
}

/** The deals that the customer has used, newest first. */
export const userRedemptions = createCityPages<object, RedemptionHistoryRecord>({
  name: 'UserRedemptions',
  limit: 10,
  keyOf: () => 'all',
  endsOn: [VERIFY_SUCCESS, DEALS_OUTDATED],
  load: fetchUserRedemptions,
});

/** Added to the wait, since timers may end a little early. */
const LATER = 100;

/**
 * Every display begins with a new list. If it came too early to settle a redemption in doubt, the list is loaded again
 * once it can. `isIncomplete` tells that a redemption may still be missing from the loaded list.
 */
export function useUserRedemptions() {
  const { renew, ...list } = userRedemptions.usePages({}, () => true);
  const isLoaded = !list.fetching && !list.error;
  useEffect(() => {
    const wait = isLoaded ? sentRedemptions.unsettledFor() : 0;
    if (!wait) return;
    const timer = setTimeout(renew, wait + LATER);
    return () => clearTimeout(timer);
  }, [isLoaded, renew]);
  const isAwaited = useSyncExternalStore(sentRedemptions.subscribe, sentRedemptions.isAwaited);
  return { ...list, isIncomplete: isLoaded && isAwaited };
}
