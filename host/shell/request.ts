import { config } from './config';
import { Request as LogRequest, Response as LogResponse, Warn } from './log';

type QueryValue = string | number | boolean | null | undefined | (string | number | boolean)[];

export type RequestOptions = Omit<RequestInit, 'body' | 'headers'> & {
  /** The path, beginning with "/". */
  url: string;
  method?: string;
  body?: unknown;
  headers?: Record<string, string>;
  params?: Record<string, QueryValue> | null;
  baseDomain?: string;
  /** "json" sends the body as JSON text; anything else hands it to the transport as it is. */
  bodyParsing?: string;
  /** Throws an error answer as its parsed body instead of as the response. */
  parseError?: boolean;
};

/** The insurer's answer: `status` "Y" is a success; callers judge it. */
export type ApiEnvelope<T = unknown> = {
  status?: string | number;
  message?: string;
  msg?: string;
  response?: T;
  data?: T;
};

const sharedHeaders: Record<string, string> = { 'Content-Type': 'application/json' };

export function setAuthenticationHeader(token: string) {
  sharedHeaders.Token = token;
}
export function removeAuthenticationHeader() {
  delete sharedHeaders.Token;
}

const encode = (text: unknown) =>
  encodeURIComponent(String(text)).replace(/[!'()*]/g, (c) => `%${c.charCodeAt(0).toString(16).toUpperCase()}`);

function queryText(params: Record<string, QueryValue>): string {
  const pairs: string[] = [];
  for (const name of Object.keys(params).sort()) {
    const value = params[name];
    if (value === undefined) continue;
    if (value === null) pairs.push(encode(name));
    else if (Array.isArray(value)) for (const element of value) pairs.push(`${encode(name)}[]=${encode(element)}`);
    else pairs.push(`${encode(name)}=${encode(value)}`);
  }
  return pairs.join('&');
}

/** The only road from the app to the insurer's server. */
export async function request<T = ApiEnvelope>(options: RequestOptions, responseType = 'json'): Promise<T> {
  const {
    url,
    method = 'GET',
    body = {},
    headers = {},
    params = null,
    baseDomain = config.API_DOMAIN,
    bodyParsing = 'json',
    parseError = false,
    ...transport
  } = options;
  const settings: RequestInit = { ...transport, method, headers: { ...sharedHeaders, ...headers } };
  if (method !== 'GET') settings.body = bodyParsing === 'json' ? JSON.stringify(body) : (body as BodyInit);
  const query = params ? `?${queryText(params)}` : '';

  let response: Response;
  try {
    LogRequest(method, url);
    response = await fetch(`${baseDomain}${url}${query}`, settings);
    LogResponse(method, url, response.status);
    if (response.status >= 400) throw parseError ? await response.json() : response;
  } catch (error) {
    Warn(error);
    throw error;
  }
  return (responseType === 'json' ? response.json() : response) as Promise<T>;
}
