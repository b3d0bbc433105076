/*
 * Sends one request by Node's http module and gathers the whole answer in memory, whatever its
 * status.
 */
import { type IncomingHttpHeaders, request } from 'node:http';

export type Answer = { status: number; statusText: string; headers: IncomingHttpHeaders; body: Buffer };
type Options = { method?: string; headers?: Record<string, string>; body?: Uint8Array | string };

/** Sends a request without the help of the app's own code. Redirects aren't followed. */
export function http(url: string, { method, headers, body }: Options = {}) {
  // Without an agent each request has a connection of its own, and none is kept for the next.
  const sent = request(url, { method, headers, agent: false });
  const answer = new Promise<Answer>((resolve, reject) => {
    sent.on('error', reject);
    sent.on('response', (response) => {
      const parts: Buffer[] = [];
      response.on('data', (part) => parts.push(part));
      response.on('error', reject);
      response.on('end', () => {
        const { statusCode: status = 0, statusMessage: statusText = '' } = response;
        resolve({ status, statusText, headers: response.headers, body: Buffer.concat(parts) });
      });
    });
  });
  sent.end(body);
  // Destroying the request with an error raises its 'error' event, so an answer still awaited is
  // rejected.
  return { answer, cancel: () => sent.destroy(new Error('cancelled')) };
}
