import { RequestFailure } from '../../platform/faults';
import { createHttpClient, type RequestOptions as HttpOptions } from '../../platform/network/http';
import { toWire } from './bodyKeys';
import { getConfigs } from './configs';
import { enableAuthentication } from './initialProps';
import { Request as LogRequest, Response as LogResponse } from './log';
import { withRenewal } from './renewal';
import { domainOf, type ServiceDomains } from './serviceDomains';

export type RequestOptions = HttpOptions & {
  /** Sends the keys of body and parameters under the names that the services give them. */
  shouldTransformBody?: boolean;
  /** Keeps the customer's token out. */
  noAuth?: boolean;
};

// --- What every request carries, shared by all roots of the process ----------------------------------------------------

let domain = '';
const ownHeaders = {
  medium: getConfigs('SOURCE'),
  version: getConfigs('VERSION'),
  'Content-Type': 'application/json',
};
/** The headers that belong to one start: its client, its kind and its customer. */
let startHeaders: Record<string, string> = {};

/** Empties the headers at a new start, which must not use the rights of an earlier one. */
export const resetHeaders = (): void => {
  startHeaders = {};
  renewing = createRenewal(); // requests must not wait for a new token of the earlier customer
};
/** The address of the main service, ending with "/". */
export const setDomain = (baseUrl = ''): void => {
  domain = baseUrl;
};
export const setOwnerKey = (key = ''): void => {
  Object.assign(startHeaders, { ownerKey: String(key), 'owner-key': String(key) });
};
export const setModule = (module = ''): void => {
  startHeaders.module = module;
};
export const bearer = (token: string) => ({ Authorization: `Bearer ${token}` });
export const setAuthenticationHeader = (token: string): void => {
  Object.assign(startHeaders, bearer(token));
};

let renewToken = async (): Promise<void> => {
  throw new Error('Nobody is signed in');
};
/** How the customer of the running start gets a new token when theirs has expired. */
export const setTokenRenewal = (renew: typeof renewToken): void => {
  renewToken = renew;
};
const createRenewal = () => withRenewal(() => renewToken());
let renewing = createRenewal();

// --- Requests ------------------------------------------------------------------------------------------------------------

const without = (headers: Record<string, string>, name: string) =>
  Object.fromEntries(Object.entries(headers).filter(([one]) => one.toLowerCase() !== name));

/** How long a request may take; iOS by itself waits as long. */
export const TIMEOUT_MS = 60_000;

const clientWith = (headers: () => Record<string, string>) =>
  createHttpClient({
    baseDomain: () => domain,
    headers,
    timeoutMs: TIMEOUT_MS,
    onRequest: LogRequest,
    onResponse: LogResponse,
  });
const asCustomer = clientWith(() => ({ ...ownHeaders, ...startHeaders }));
const anonymous = clientWith(() => without({ ...ownHeaders, ...startHeaders }, 'authorization'));

/** The only road from the SDK to its services. Without a `baseDomain` it leads to the main one. */
export async function request<T>(options: RequestOptions, responseType?: string): Promise<T> {
  const { shouldTransformBody = true, noAuth = false, body = {}, params, baseDomain, ...rest } = options;
  let { headers = {} } = rest;
  if (!(baseDomain || domain)) throw new Error('The service has no address');
  const isJson = (rest.bodyParsing ?? 'json') === 'json';
  if (!isJson) headers = without(headers, 'content-type');
  if (noAuth) headers = without(headers, 'authorization');
  const sent = {
    ...rest,
    headers,
    baseDomain: baseDomain || domain,
    body: shouldTransformBody && isJson ? toWire(body as Record<string, unknown>) : body,
    params: params && shouldTransformBody ? toWire(params) : params,
  };
  if (noAuth) return anonymous<T>(sent, responseType);
  const start = startHeaders;
  const send = async () => {
    // What one customer has asked for is never sent again in the name of the next.
    if (start !== startHeaders) throw new RequestFailure('refused', 401);
    return asCustomer<T>(sent, responseType);
  };
  const isForCustomer = 'Authorization' in startHeaders || enableAuthentication();
  return isForCustomer && !('Authorization' in headers) ? renewing(send) : send();
}

/** The request function of a service beside the main one. A configuration can move the service to another address. */
export const createServiceRequest =
  (configKey: string, domains: ServiceDomains, defaults: () => Partial<RequestOptions> = () => ({})) =>
  async <T>(options: RequestOptions, responseType?: string): Promise<T> => {
    const baseDomain = options.baseDomain || getConfigs<string>(configKey) || domainOf(domains);
    if (!baseDomain) throw new Error(`No address for ${configKey}`);
    return request<T>({ ...defaults(), ...options, baseDomain }, responseType);
  };
