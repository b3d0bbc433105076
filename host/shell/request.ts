import { createHttpClient, type RequestOptions } from '../../platform/http';
import { config } from './config';
import { Request as LogRequest, Response as LogResponse, Warn } from './log';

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

const send = createHttpClient({
  baseDomain: () => config.API_DOMAIN,
  headers: () => sharedHeaders,
  onRequest: LogRequest,
  onResponse: LogResponse,
  onFailure: Warn,
});

/** The only road from the app to the insurer's server. */
export const request = <T = ApiEnvelope>(options: RequestOptions, responseType?: string): Promise<T> =>
  send<T>(options, responseType);
