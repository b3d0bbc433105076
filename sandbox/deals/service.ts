import { createHmac } from 'node:crypto';
import { type Context, Hono } from 'hono';
import { cors } from 'hono/cors';
import { BodyKeyMap } from '../../deals/shell/bodyKeys';
import { type Bench, bodyOf, observe } from '../bench';

export type Fields = Record<string, unknown>;

/** Somebody the main service has signed in. */
export interface DealsUser {
  userId: string;
  /** Ids of the card programmes. */
  cards: string[];
}

export interface Call {
  /** With readable keys, whatever they were called on the way. */
  body: Fields;
  user?: DealsUser;
  /** The device as the notification service knows it. */
  device?: string;
  /** How often all sign-ins were ended: no token outlives it. */
  expirations: number;
  c: Context;
}

export interface Endpoint {
  /** The name by which recorded requests and switches call it. */
  name: string;
  path: string;
  /** Readable names of the body's keys where they differ from the usual ones. */
  keys?: Record<string, string>;
  /** Answers only those who are signed in, or registered. */
  needs?: 'user' | 'device';
  answer: (call: Call) => unknown;
}

// Readable names by their keys on the wire. Where the app has two names for one key, the first one counts.
const readable: Record<string, string> = {};
for (const [name, key] of Object.entries(BodyKeyMap)) readable[key] ??= name;

const sign = (text: string, expirations: number) =>
  createHmac('sha256', `sandbox${expirations || ''}`)
    .update(text)
    .digest('base64url')
    .slice(0, 16);

/** A token carries what it stands for, so that the app stays signed in when this server starts anew. */
export function tokenFor({ expirations }: Call, kind: 'user' | 'device', value: unknown) {
  const text = Buffer.from(JSON.stringify([kind, value])).toString('base64url');
  return `${text}.${sign(text, expirations)}`;
}

function readToken(header: string | undefined, expirations: number): { user?: DealsUser; device?: string } | undefined {
  if (!header) return {};
  const [text = '', signature] = header.replace(/^Bearer /, '').split('.');
  if (!header.startsWith('Bearer ') || sign(text, expirations) !== signature) return;
  const [kind, value] = JSON.parse(Buffer.from(text, 'base64url').toString());
  return { [kind]: value };
}

/** Ends a call with a refusal. */
export class Refusal extends Error {
  constructor(
    message: string,
    readonly status: 400 | 401 | 403 | 404 | 409 = 400,
  ) {
    super(message);
  }
}

/** The answer with whole addresses wherever it names a path of this server, alone or in a list of several. */
const withAddresses = (json: string, c: Context) =>
  json.replace(/(?<=[",])\/brisko\//g, `${new URL(c.req.url).origin}/brisko/`);

export const OWNER_KEY = 'sandbox-owner';

interface Options {
  base: string;
  endpoints: Endpoint[];
  /** The paths that are open to an app that doesn't know its owner key yet. */
  open?: string[];
}

/** One of the SDK's services: a table of paths. */
export function createService(bench: Bench, { base, endpoints, open = [] }: Options) {
  const app = new Hono();
  const byPath = new Map(endpoints.map((one) => [one.path, one]));
  // The app joins addresses and paths as they are.
  const pathOf = (c: Context) => c.req.path.slice(base.length).replace(/^\/+/, '');
  const find = (c: Context) => byPath.get(pathOf(c));

  async function read(c: Context): Promise<Fields> {
    const keys = find(c)?.keys ?? {};
    const body = { ...c.req.query(), ...(await bodyOf(c)) };
    return Object.fromEntries(Object.entries(body).map(([key, value]) => [keys[key] ?? readable[key] ?? key, value]));
  }

  app.use(cors());
  app.use(observe(bench, { path: (c) => c.req.path, name: (c) => find(c)?.name, body: read }));
  app.all('*', async (c) => {
    const endpoint = find(c);
    if (!endpoint) return c.json({ msg: `${c.req.path} is not served here` }, 404);
    if (!open.includes(endpoint.path) && c.req.header('ownerKey') !== OWNER_KEY) {
      return c.json({ msg: 'The owner key is missing' }, 403);
    }
    const who = readToken(c.req.header('Authorization'), bench.expirations);
    if (!who || (endpoint.needs && !who[endpoint.needs])) return c.json({ msg: 'Not authorized' }, 401);
    try {
      const answer = JSON.stringify(
        await endpoint.answer({ body: await read(c), ...who, c, expirations: bench.expirations }),
      );
      return c.body(withAddresses(answer, c), 200, { 'Content-Type': 'application/json' });
    } catch (error) {
      if (error instanceof Refusal) return c.json({ msg: error.message }, error.status);
      throw error;
    }
  });
  return app;
}

export const text = (value: unknown) => String(value ?? '').trim();

/** The page that a body asks for. */
export function pageOf<T>(rows: T[], { offset, limit }: Fields): T[] {
  const start = Number(offset) || 0;
  return rows.slice(start, start + (Number(limit) || 10));
}
