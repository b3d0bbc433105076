/*
 * Holds customers and sessions in memory and ties requests to them. A login found by id and type
 * is stored under a new token, and later requests bring that token in their `Token` header.
 * Sessions have no end date and are gone when the process stops.
 */
import { randomBytes } from 'node:crypto';
import type { Context } from 'hono';
import { type Customer, type Login, type LoginType, sampleCustomers } from './data/customers';

export interface Session {
  customer: Customer;
  login: Login;
}

/** Who there is, and who is signed in. */
export const createPeople = () => ({
  customers: sampleCustomers() as Customer[],
  sessions: new Map<string, Session>(),
});

export type People = ReturnType<typeof createPeople>;

export const idKey = (id: unknown) =>
  String(id ?? '')
    .trim()
    .toLowerCase();
export const digits = (text: unknown) => String(text ?? '').replace(/\D/g, '');

/**
 * Only a capital F or G is kept; any other value, a missing one too, counts as D.
 */
export const loginType = (letter: unknown): LoginType => (letter === 'F' || letter === 'G' ? letter : 'D');

export function findLogin(people: People, id: unknown, type: LoginType): Session | undefined {
  const wanted = idKey(id);
  for (const customer of people.customers) {
    const login = customer.logins.find((one) => one.type === type && idKey(one.id) === wanted);
    if (login) return { customer, login };
  }
}

export function openSession(people: People, session: Session) {
  const token = randomBytes(24).toString('hex');
  people.sessions.set(token, session);
  return token;
}

export const sessionOf = (people: People, c: Context) => people.sessions.get(c.req.header('Token') ?? '');

/**
 * `more` is spread last, so it can add fields or replace the first two.
 */
export const refuse = (message: string, more: object = {}) => ({ status: 'N', message, ...more });
