/*
 * Loads the campaigns of a city and redeems vouchers for them, keeping both in one store slice.
 * The hook dispatches fetch and redeem, the effects call the API, and the outcome returns as a
 * success or failure action for the reducer. A redemption changes just the campaign whose id it
 * carries, so several can run at once. RESET ends the state, after which the hook asks again.
 */
import { createAction } from '@reduxjs/toolkit';
import { useDispatch } from 'react-redux';
import { number, record, text } from '../../../platform/read';
import { createDomain, entryOutcome, every, fetchActions, latest, outcome, patch } from '../../../platform/store';
import { type CardLook, readCardLook } from '../../common/banners/cardLook';
import { rowsOf } from '../../shell/answers';
import { getDefaultParams, locationParams } from '../../shell/defaultParams';
import { type CurrentLocation, RESET, useCurrentLocation } from '../../shell/location';
import { request } from '../../shell/request';

/** A promotion for which a customer can claim a voucher. */
export type CampaignRecord = {
  campaignId: number;
  name?: string;
  metaData: CardLook;
  startDate?: string;
  endDate?: string;
  /** The voucher that the customer holds. */
  voucherCode?: string;
  redemptionId?: string;
  /** The outcome of the last attempt to redeem the voucher. It is missing while an attempt runs. */
  success?: boolean;
  status?: string;
  error?: unknown;
};

/**
 * Either field is enough, since an answer may carry only one of them.
 */
export const isRedeemed = ({ voucherCode, redemptionId }: CampaignRecord) => Boolean(voucherCode || redemptionId);

function readCampaign(value: unknown): CampaignRecord | undefined {
  const row = record(value);
  const campaignId = number(row.campaignId);
  // A row without a numeric id is given up, because redemptions find their campaign by it.
  if (campaignId === undefined) return;
  return {
    campaignId,
    name: text(row.name),
    metaData: readCardLook(record(row.metaData)),
    startDate: text(row.startDate),
    endDate: text(row.endDate),
    voucherCode: text(row.voucherCode),
    redemptionId: text(row.redemptionId),
  };
}

type Fetch = { currentLocation: CurrentLocation; userId: string };
type Redeem = Fetch & { campaignId: number; voucherCode: string; metaData?: string };
type Outcome = Pick<CampaignRecord, 'success' | 'status' | 'redemptionId' | 'voucherCode'>;

/**
 * The location is taken out of the body and sent as the parameters made from it. The caller's own
 * fields are spread last, so they win over defaults of the same name.
 */
const post = (url: string, { currentLocation, ...body }: Fetch & Record<string, unknown>) =>
  request<unknown>({
    url,
    method: 'POST',
    body: { ...locationParams(currentLocation), ...getDefaultParams(), ...body },
  });

const CampaignsApi = {
  async fetch(params: Fetch) {
    const answer = record(await post('2u5JA3CYyroFG4d3MpjvFHFY9CKcbq7', { ...params, limit: 100, offset: 0 }));
    return { campaigns: rowsOf(answer.campaigns, readCampaign), total: number(answer.total) };
  },
  /**
   * Claims a voucher. If the answer is lost, or says that there is a voucher already, the list of campaigns tells
   * whether it is the customer's.
   */
  async redeem(params: Redeem): Promise<Outcome> {
    try {
      const outcome = await claim(params);
      // The code may have been used by this customer earlier. If the list shows a voucher held for
      // the campaign, that counts as success; otherwise the refusal stands.
      return (outcome.status === 'ALREADY_CREATED' && (await findHeld(params))) || outcome;
    } catch (failure) {
      // The service may have granted the voucher before the request failed. Without a held voucher
      // the first failure is thrown on, not one from the lookup.
      const held = await findHeld(params);
      if (held) return held;
      throw failure;
    }
  },
};

/** Asks for a voucher. A refusal is no failure but an outcome without a voucher. */
async function claim({ metaData = '{}', ...params }: Redeem): Promise<Outcome> {
  const answer = record(await post('q3lYoIXQ5q3e9KAGrpmeWSCEzMbEmz7', { ...params, metaData }));
  const status = text(answer.status);
  // Anything but a literal true is a refusal, and a voucher code in such an answer is dropped.
  if (answer.success !== true) return { success: false, status: status || 'UNKNOWN_ERROR' };
  // If the answer names no code, the one that was sent is kept, so a success always has a voucher
  // code.
  return {
    success: true,
    status,
    redemptionId: text(answer.redemptionId),
    voucherCode: text(answer.voucherCode) || params.voucherCode,
  };
}

async function findHeld({ campaignId, currentLocation, userId }: Redeem): Promise<Outcome | undefined> {
  // A failed lookup counts as an empty list, so it cannot hide the refusal or failure that led
  // here.
  const { campaigns: all } = await CampaignsApi.fetch({ currentLocation, userId }).catch(() => ({ campaigns: [] }));
  const held = all.find((one) => one.campaignId === campaignId && isRedeemed(one));
  return held && { success: true, redemptionId: held.redemptionId, voucherCode: held.voucherCode };
}

type CampaignsState = {
  /** A request has ended, well or badly. */
  fetched: boolean;
  fetching: boolean;
  error: unknown;
  data: CampaignRecord[];
  total?: number;
};

const { fetch, fetchSuccess, fetchFailure } = fetchActions<Fetch, { campaigns: CampaignRecord[]; total?: number }>(
  'Campaigns',
);
type Keyed = { key: string };
/**
 * The key ties each outcome to its campaign: id 41 becomes '41', which the reducer compares with
 * the ids as text.
 */
const redeem = createAction('app/Campaigns/REDEEM', (payload: Redeem) => ({
  payload: { ...payload, key: String(payload.campaignId) },
}));
const redeemSuccess = createAction<Keyed & { data: Outcome }>('app/Campaigns/REDEEM_SUCCESS');
const redeemFailure = createAction<Keyed & { error: unknown }>('app/Campaigns/REDEEM_FAILURE');

export const campaigns = createDomain<CampaignsState>({
  key: 'campaigns',
  initialState: { fetched: false, fetching: false, error: false, data: [], total: undefined },
  endsOn: RESET,
  effects: [
    latest(fetch, outcome(CampaignsApi.fetch, fetchSuccess, fetchFailure)),
    every(redeem, entryOutcome(CampaignsApi.redeem, redeemSuccess, redeemFailure)),
  ],
  reducer: (builder) => {
    // An outcome for a campaign that is no longer in the list changes nothing.
    const change = (state: CampaignsState, key: string, fields: Partial<CampaignRecord>) => {
      const campaign = state.data.find((one) => String(one.campaignId) === key);
      if (campaign) patch(campaign, fields);
    };
    // A failed fetch also sets fetched, which keeps the hook from asking again until RESET. A new
    // redemption clears the last outcome but leaves voucherCode alone. A failed one stores true if
    // the error itself is falsy, so that error can be tested.
    builder
      .addCase(fetch, (state) => patch(state, { fetching: true, error: false }))
      .addCase(fetchSuccess, (_, { payload: { campaigns: data, total } }) => ({
        fetched: true,
        fetching: false,
        error: false,
        data,
        total,
      }))
      .addCase(fetchFailure, (state, { payload: error }) => patch(state, { fetched: true, fetching: false, error }))
      .addCase(redeem, (state, { payload: { key } }) =>
        change(state, key, { error: undefined, status: undefined, success: undefined }),
      )
      .addCase(redeemSuccess, (state, { payload: { key, data } }) => change(state, key, data))
      .addCase(redeemFailure, (state, { payload: { key, error } }) =>
        change(state, key, { status: 'OTHER', error: error || true }),
      );
  },
});

/** The campaigns of the current city for a customer, asked for once a city. */
export function useCampaigns({ userId }: Pick<Fetch, 'userId'>) {
  const currentLocation = useCurrentLocation();
  const state = campaigns.useSlice();
  const dispatch = useDispatch();
  // RESET turns this false again, and as the dependency below it makes the request run for the new
  // city.
  const isAsked = state.fetched || state.fetching;
  campaigns.useRequest(
    ({ fetched, fetching }) => {
      if (!fetched && !fetching) dispatch(fetch({ currentLocation, userId }));
    },
    [isAsked],
  );
  return {
    ...state,
    // The caller names only the campaign and voucher; place and customer are those of the current
    // render.
    redeem: (fields: Pick<Redeem, 'campaignId' | 'voucherCode' | 'metaData'>) =>
      dispatch(redeem({ ...fields, currentLocation, userId })),
  };
}
