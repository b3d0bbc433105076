import type { Context, Hono, MiddlewareHandler } from 'hono';
import { broken, obeySwitches, riddle, type Switch } from './switches';

/** A message that a service would have sent by e-mail or SMS. */
interface Message {
  to: string;
  subject?: string;
  pin?: string;
  text: string;
  at: string;
}

export interface SeenRequest {
  method: string;
  path: string;
  /** What the path is for, where the path itself tells nothing. */
  name?: string;
  query: Record<string, string>;
  /** Names in small letters; what every browser sends is left out. */
  headers: Record<string, string>;
  body: unknown;
  status: number;
}

/** What the services of the stand-in have in common. */
export function createBench() {
  return { outbox: [] as Message[], requests: [] as SeenRequest[], switches: [] as Switch[], expirations: 0 };
}

export type Bench = ReturnType<typeof createBench>;

export interface Service {
  /** The addresses that this service answers. */
  paths: RegExp;
  app: Hono;
  reset: () => void;
  /** Ends every sign-in, as time would. */
  expire?: () => void;
  /** What the service adds to /sandbox/state. */
  state?: () => object;
  /** What the service adds to the page /sandbox. */
  panel?: () => unknown;
}

/** The request's JSON object; anything else counts as an empty one. */
export async function bodyOf(c: Context): Promise<Record<string, unknown>> {
  const body: unknown = await c.req.json().catch(() => null);
  return body && typeof body === 'object' ? (body as Record<string, unknown>) : {};
}

const usual =
  /^(accept|accept-encoding|accept-language|connection|content-length|host|origin|referer|user-agent|priority|pragma|cache-control|cookie|if-.*|sec-.*|access-control-.*)$/;

interface Reading {
  /** The path as records and switches know it. */
  path: (c: Context) => string;
  name?: (c: Context) => string | undefined;
  body?: (c: Context) => Promise<unknown>;
}

/** A form's fields in their order, files by name and type. */
const formOf = async (c: Context) =>
  [...(await c.req.formData())].map(([name, value]) => [
    name,
    value instanceof File ? `${value.name} (${value.type})` : value,
  ]);

async function sentBody(c: Context): Promise<unknown> {
  const type = c.req.header('Content-Type') ?? '';
  if (type.includes('json')) return bodyOf(c);
  return type.startsWith('multipart/') ? formOf(c).catch(() => null) : null;
}

/** Records the requests of a service and lets the switches act on them. */
export function observe(bench: Bench, reading: Reading): MiddlewareHandler {
  return async (c, next) => {
    const path = reading.path(c);
    const name = reading.name?.(c);
    const seen: SeenRequest = {
      method: c.req.method,
      path,
      name,
      query: c.req.query(),
      headers: Object.fromEntries(Object.entries(c.req.header()).filter(([key]) => !usual.test(key))),
      body: await (reading.body ?? sentBody)(c),
      status: 0,
    };
    bench.requests.push(seen);
    if (bench.requests.length > 500) bench.requests.shift();
    const answer = await obeySwitches(bench.switches, name ? [path, name] : [path], c);
    if (answer instanceof Response) {
      seen.status = answer.status;
      return answer;
    }
    await next();
    if (answer === 'lost') c.res = broken(c);
    if (answer === 'nulls') c.res = await riddle(c);
    seen.status = c.res.status;
  };
}
