import { createDomain, createEntries, type DomainOptions, type EntriesOptions } from '../../platform/store';

/** The moment a customer asks to sign out. */
export const SIGN_OUT = 'app/Authentication/SIGN_OUT';

/** The moment nobody is signed in any more. */
export const SIGN_OUT_SUCCESS = 'app/Authentication/SIGN_OUT_SUCCESS';

/** The moment somebody signs in. */
export const AUTH = 'app/Authentication/AUTH';

/** The moment the server has refused the Token in use. */
export const SESSION_ENDED = 'app/Authentication/SESSION_ENDED';

/** The moment before somebody else is signed in than the last customer, whose session the server had ended. */
export const HAND_OVER = 'app/Authentication/HAND_OVER';

/**
 * What ends a customer's data: it is emptied at sign-out, and answers to earlier requests are dropped. Signing in does
 * the same: screens may ask while a sign-out is under way.
 */
export const sessionEnds = [SIGN_OUT, SESSION_ENDED, AUTH];

/** A domain that holds one customer's data. */
export const createUserDomain = <S extends object>({ endsOn = [], ...options }: DomainOptions<S>) =>
  createDomain({ ...options, endsOn: [...sessionEnds, ...[endsOn].flat()] });

/** A customer's domain with one entry per key. Nothing is asked for anew while the session ends. */
export const createUserEntries = <Params extends object, Data>(options: EntriesOptions<Params, Data>) =>
  createEntries({ refills: false, ...options, endsOn: [...sessionEnds, ...[options.endsOn ?? []].flat()] });

export const storageKey = (name: string) => `varnel/localStorage/${name}`;

/** The insurer's judgement of an answer: anything but "Y" is thrown as its message, or as the given text. */
export function expectYes<A extends { status?: unknown; message?: string; msg?: string }>(answer: A, text?: string): A {
  if (answer?.status !== 'Y') throw text ?? answer?.message ?? answer?.msg ?? '';
  return answer;
}
