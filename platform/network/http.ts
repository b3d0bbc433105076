import { RequestFailure } from '../faults';
import { type QueryParams, queryText } from './query';

export type RequestOptions = Omit<RequestInit, 'body' | 'headers'> & {
  /** The path, beginning with "/". */
  url: string;
  method?: string;
  body?: unknown;
  headers?: Record<string, string>;
  params?: QueryParams | null;
  baseDomain?: string;
  /** "json" sends the body as JSON text; anything else hands it to the transport as it is. */
  bodyParsing?: string;
  /** Reads an error answer into the failure's `body`. */
  parseError?: boolean;
  /** Milliseconds after which the answer counts as lost, in place of the client's own limit. */
  timeoutMs?: number;
};

type Settings = {
  baseDomain: () => string;
  headers: () => Record<string, string>;
  /** Milliseconds after which an answer counts as lost. Without it Android waits for ever. */
  timeoutMs?: number | ((options: RequestOptions) => number | undefined);
  onRequest?: (method: string, url: string) => void;
  onResponse?: (method: string, url: string, status: number) => void;
  onFailure?: (failure: RequestFailure) => void;
};

const isText = (body: unknown) => typeof body === 'string';
const named = (headers: Record<string, string>, name: string) =>
  Object.keys(headers).some((one) => one.toLowerCase() === name);

/** The one road from an app to its servers. Whatever goes wrong on it is a `RequestFailure`. */
export function createHttpClient({ baseDomain, headers: shared, timeoutMs, ...heard }: Settings) {
  const { onRequest, onResponse, onFailure } = heard;
  async function send(options: RequestOptions, responseType: string, signal?: AbortSignal): Promise<unknown> {
    const { url, method = 'GET', body = {}, headers = {}, params, bodyParsing = 'json', parseError, ...rest } = options;
    const { baseDomain: domain = baseDomain(), ...transport } = rest;
    const all = { ...shared(), ...headers };
    const settings: RequestInit = { ...transport, ...(signal && { signal }), method, headers: all };
    if (method !== 'GET') {
      const json = bodyParsing === 'json';
      settings.body = json ? JSON.stringify(body) : (body as BodyInit);
      // A form names its type itself, with the boundary between its parts.
      if (!json && !isText(body) && !named(headers, 'content-type'))
        settings.headers = Object.fromEntries(
          Object.entries(all).filter(([name]) => name.toLowerCase() !== 'content-type'),
        );
    }
    onRequest?.(method, url);
    const query = params ? queryText(params) : '';
    const response = await fetch(`${domain}${url}${query && `?${query}`}`, settings).catch(() => {
      throw new RequestFailure('offline');
    });
    onResponse?.(method, url, response.status);
    const read = () => response.json() as Promise<unknown>;
    if (response.status >= 400) {
      const words = parseError ? await read().catch(() => undefined) : undefined;
      throw new RequestFailure('refused', response.status, words);
    }
    if (responseType !== 'json') return response;
    return read().catch(() => {
      throw new RequestFailure('unreadable', response.status);
    });
  }

  return async function request<T>({ timeoutMs: own, ...options }: RequestOptions, responseType = 'json'): Promise<T> {
    const time = own ?? (typeof timeoutMs === 'function' ? timeoutMs(options) : timeoutMs);
    const limit = time ? new AbortController() : undefined;
    const timer = limit && setTimeout(() => limit.abort(), time);
    try {
      return (await send(options, responseType, limit?.signal)) as T;
    } catch (error) {
      if (error instanceof RequestFailure) onFailure?.(error);
      throw error;
    } finally {
      clearTimeout(timer);
    }
  };
}
