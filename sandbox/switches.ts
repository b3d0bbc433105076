import type { Context } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';

/** A fault a test asks for, on requests whose path or name begins with or matches `path`. */
export interface Switch {
  path: string;
  /**
   * slow: answer `ms` later · fail: break the connection · lost: the same, after the work is done · no: status "N" ·
   * http400: refuse · http500 · answer: exactly `answer` · nulls: lists riddled with them
   */
  mode: 'slow' | 'fail' | 'lost' | 'no' | 'http400' | 'http500' | 'answer' | 'nulls';
  ms?: number;
  message?: string;
  answer?: unknown;
  /** The HTTP status of an `answer`; 200 unless told otherwise. */
  status?: ContentfulStatusCode;
  /** How many requests it catches; without it, all until the reset. */
  times?: number;
}

/** Marks an answer that must reach the client as a broken connection. */
export const brokenHeader = 'x-sandbox-broken';

export const broken = (c: Context) => c.json({ status: 'N' }, 503, { [brokenHeader]: '1' });

const modes = ['slow', 'fail', 'lost', 'no', 'http400', 'http500', 'answer', 'nulls'];

/** What is wrong with a switch, or nothing. */
export function switchFault(value: Switch) {
  if (typeof value?.path !== 'string' || !value.path) return 'path is missing';
  if (!modes.includes(value.mode)) return `mode is none of ${modes.join(', ')}`;
  try {
    new RegExp(value.path);
  } catch {
    return 'path is not a readable pattern';
  }
}

/** Adds to every list a null, an empty record, and for each field a record that lacks just this field. */
function riddled(value: unknown): unknown {
  if (typeof value !== 'object' || value === null) return value;
  if (!Array.isArray(value))
    return Object.fromEntries(Object.entries(value).map(([key, part]) => [key, riddled(part)]));
  const [first] = value;
  if (typeof first !== 'object' || first === null) return [null, ...value];
  const keys = Object.keys(first);
  const empty = Object.fromEntries(keys.map((key) => [key, null]));
  return [null, empty, ...keys.map((key) => ({ ...first, [key]: null })), ...value.map(riddled)];
}

export async function riddle({ res }: Context): Promise<Response> {
  if (!res.headers.get('Content-Type')?.includes('json')) return res;
  return Response.json(riddled(await res.json()), { status: res.status });
}

/** Lets the switches act on a request known by these names: gives the answer they want instead of the real one. */
export async function obeySwitches(
  switches: Switch[],
  names: string[],
  c: Context,
): Promise<Response | 'lost' | 'nulls' | undefined> {
  const take = (slow: boolean) => {
    const hit = switches.find(
      (one) =>
        (one.mode === 'slow') === slow &&
        one.times !== 0 &&
        names.some((name) => name.startsWith(one.path) || new RegExp(one.path).test(name)),
    );
    if (hit?.times) hit.times -= 1;
    return hit;
  };
  const slow = take(true);
  const fault = take(false);
  // `unref`, so that a slow answer nobody waits for any more doesn't keep a test's process alive.
  if (slow) await new Promise((done) => void setTimeout(done, slow.ms ?? 2000).unref?.());
  switch (fault?.mode) {
    case 'fail':
      return broken(c);
    case 'lost':
    case 'nulls':
      return fault.mode;
    case 'http400': {
      const text = fault.message ?? 'Refused by a switch';
      return c.json({ status: 'N', message: text, msg: text }, 400);
    }
    case 'http500':
      return c.json({ status: 'N', message: fault.message ?? 'Internal server error' }, 500);
    case 'answer':
      return c.json(fault.answer as object, fault.status);
    case 'no': {
      // Each service reads its refusal under a name of its own.
      const text = fault.message ?? 'Refused by a switch';
      return c.json({ status: 'N', message: text, msg: text, password: text });
    }
  }
}
