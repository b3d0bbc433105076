import { RequestFailure } from '../../../platform/faults';
import { createHttpClient, type RequestOptions } from '../../../platform/network/http';
import { record, text } from '../../../platform/read';
import { createEntries, createRecord } from '../../../platform/store';
import { getDefaultParams } from '../../shell/defaultParams';
import { TIMEOUT_MS } from '../../shell/request';
import { PARTNER_API_DOMAIN, PARTNER_PAGES_DOMAIN } from '../../shell/serviceDomains';
import { RedemptionPromoClient } from '../DealRedemptionOnlineScreen/promoClient';

// --- A deal that is used at the partner's is first reported to the deals' own service --------------------------------

export type ExternalRedemptionLogParams = {
  city?: string;
  country?: string;
  dealId: number | string;
  dealTitle?: string;
  entityId?: number | string;
  entityName?: string;
  partnerUserId?: string;
};

async function logRedemption(details: ExternalRedemptionLogParams): Promise<true> {
  const { city, country, dealId, dealTitle, entityId, entityName, partnerUserId } = details;
  const answer = await RedemptionPromoClient<unknown>({
    url: '/api/external/log',
    method: 'POST',
    body: { ...getDefaultParams(), city, country, dealId, dealTitle, entityId, entityName, partnerUserId },
  });
  if (record(answer).success !== true) throw new RequestFailure('unreadable');
  return true;
}

/** Reports the use of a deal, once for each deal. */
export const externalLogger = createEntries<ExternalRedemptionLogParams, boolean>({
  name: 'DealRedemptionExternalLogger',
  empty: false,
  keyOf: ({ dealId }) => String(dealId),
  load: logRedemption,
});

// --- The partner's own service ----------------------------------------------------------------------------------------

/** The partner gets none of the headers that the deals' own services get. */
const request = createHttpClient({ baseDomain: () => PARTNER_API_DOMAIN, headers: () => ({}), timeoutMs: TIMEOUT_MS });
const PartnerHttpClient = <T>(options: RequestOptions, responseType?: string) =>
  request<T>({ bodyParsing: 'formData', ...options }, responseType);

type Account = { userId?: string; token?: string };

/** Gives the number by which the partner knows the customer. */
async function fetchVouchRedemption({ userId = '', token = '' }: Account): Promise<string> {
  const body = new FormData();
  body.append('token', token);
  body.append('fname', 'Brisko');
  body.append('lname', 'Brisko');
  body.append('email', userId); // the customer's id: the partner never gets a mail address
  body.append('phone', '92300000000');
  const answer = await PartnerHttpClient<unknown>({ url: '/user/pt_sdk_login', method: 'POST', body });
  const id = text(record(answer).user_ID);
  if (!id) throw new RequestFailure('unreadable');
  return id;
}

export const vouchRedemption = createRecord<string | null, Account>({
  name: 'VouchRedemption',
  empty: null,
  load: fetchVouchRedemption,
});

export const vendorListAddress = (userId: string, city = ''): string =>
  `${PARTNER_PAGES_DOMAIN}/vendorlist/1/${encodeURIComponent(userId)}/${encodeURIComponent(city.toLowerCase())}`;
