import { RequestFailure } from '../../platform/faults';
import { createHttpClient, type RequestOptions } from '../../platform/network/http';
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
export const getAuthenticationHeader = () => sharedHeaders.Token;
export function removeAuthenticationHeader() {
  delete sharedHeaders.Token;
}

/** The server no longer knows the Token that a request carried. */
export const isRefusedToken = (error: unknown): boolean => error instanceof RequestFailure && error.status === 401;

let onTokenRefused = () => {};
/** Names who is told that the server refuses the Token in use. */
export function hearRefusedToken(listener: () => void) {
  onTokenRefused = listener;
}

const harmless = new RegExp(
  '/(login|logout|regeneratetoken|forgotpassword|checkregisteruserid|checkcnic' +
    '|appsetting|taxcalculator|store/payonline)\\b',
);
/** What is only read, and what a second try doesn't harm although it is posted. */
const isHarmless = ({ method = 'GET', url }: RequestOptions) => method === 'GET' || harmless.test(url);

const send = createHttpClient({
  baseDomain: () => config.API_DOMAIN,
  headers: () => sharedHeaders,
  // Android would wait for ever. What may take effect without an answer gets more time.
  timeoutMs: (options) => 60_000 * (isHarmless(options) ? 1 : 3),
  onRequest: LogRequest,
  onResponse: LogResponse,
  onFailure: Warn,
});

/** The only road from the app to the insurer's server. */
export async function request<T = ApiEnvelope>(options: RequestOptions, responseType?: string): Promise<T> {
  const token = sharedHeaders.Token;
  try {
    return await send<T>(options, responseType);
  } catch (error) {
    // A refused older Token says nothing of the session that has begun since.
    if (isRefusedToken(error) && token && token === sharedHeaders.Token) onTokenRefused();
    throw error;
  }
}
