/*
 * Holds the whole state of the simulated insurer in one object and offers the helpers that read
 * and change it. Signing in goes from an id to a login, then to a session under a token that later
 * requests send back. Nothing is written to disk, so a restart begins again with the sample data.
 */
import { randomBytes, randomInt } from 'node:crypto';
import type { Context } from 'hono';
import { type Customer, type Login, type LoginType, sampleCustomers } from './data/customers';
import { sampleInboxes } from './data/notifications';
import { samplePolicies } from './data/policies';
import type { Order } from './payments';

export interface Session {
  customer: Customer;
  login: Login;
}

export interface Message {
  to: string;
  pin: string;
  text: string;
  at: string;
}

export interface SeenRequest {
  method: string;
  path: string;
  query: Record<string, string>;
  body: unknown;
  signedIn: boolean;
  status: number;
}

export interface PushToken {
  subscriberId: string;
  token: string;
  deviceId: string;
}

/** Everything the insurer remembers while it runs. */
export function createWorld() {
  // Maps keyed by id need `idKey` for writing and reading alike, or " A@B " and "a@b" would be two
  // different people.
  return {
    customers: sampleCustomers() as Customer[],
    sessions: new Map<string, Session>(),
    outbox: [] as Message[],
    /** The PIN last sent to an id, and when an id last proved one (see `idKey`). */
    pins: new Map<string, string>(),
    provedAt: new Map<string, number>(),
    pushTokens: [] as PushToken[],
    requests: [] as SeenRequest[],
    policies: samplePolicies(),
    inboxes: sampleInboxes(),
    orders: [] as Order[],
  };
}

export type World = ReturnType<typeof createWorld>;

export const idKey = (id: unknown) =>
  String(id ?? '')
    .trim()
    .toLowerCase();
export const digits = (text: unknown) => String(text ?? '').replace(/\D/g, '');

export const loginType = (letter: unknown): LoginType => (letter === 'F' || letter === 'G' ? letter : 'D');

export function findLogin(world: World, id: unknown, type: LoginType): Session | undefined {
  const wanted = idKey(id);
  // The first customer with a matching login wins, so an id should occur once per type. Ids are
  // compared without regard to case or outer blanks.
  for (const customer of world.customers) {
    const login = customer.logins.find((one) => one.type === type && idKey(one.id) === wanted);
    if (login) return { customer, login };
  }
}

export function openSession(world: World, session: Session) {
  const token = randomBytes(24).toString('hex');
  world.sessions.set(token, session);
  return token;
}

export function sendPin(world: World, to: string) {
  // The upper bound is exclusive, so PINs run from 100000 to 999999 and always have six digits.
  const pin = String(randomInt(100_000, 1_000_000));
  // A new PIN replaces the one before it, while the outbox keeps both messages, newest first.
  world.pins.set(idKey(to), pin);
  world.outbox.unshift({ to: to.trim(), pin, text: `Your security PIN is ${pin}.`, at: new Date().toISOString() });
}

export const sessionOf = (world: World, c: Context) => world.sessions.get(c.req.header('Token') ?? '');

export const refuse = (message: string, more: object = {}) => ({ status: 'N', message, ...more });

/** The request's JSON object; anything else counts as an empty one. */
export async function bodyOf(c: Context): Promise<Record<string, unknown>> {
  // A body that can't be parsed becomes null instead of an exception, so handlers find missing
  // fields and answer with their own refusal.
  const body: unknown = await c.req.json().catch(() => null);
  return body && typeof body === 'object' ? (body as Record<string, unknown>) : {};
}
