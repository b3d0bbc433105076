/** A request that brought no usable answer. A refusal may also be thrown as the server's own words. */
export class RequestFailure extends Error {
  constructor(
    /** offline: no answer at all · refused: an HTTP status of 400 or more · unreadable: not what was agreed */
    readonly kind: 'offline' | 'refused' | 'unreadable',
    readonly status?: number,
    /** The server's parsed answer, where the caller asked for it. */
    readonly body?: unknown,
  ) {
    super(`Request failed: ${kind}${status ? ` (${status})` : ''}`);
    this.name = 'RequestFailure';
  }
}

/** Whether nobody can tell what the server made of a request: it gave no answer, or that of a fault of its own. */
export const isUnanswered = (error: unknown): boolean =>
  error instanceof RequestFailure && !(error.kind === 'refused' && Number(error.status) < 500);

/** What a domain keeps as its error: the server's own words when they were asked for. */
export const storedError = (error: unknown): unknown =>
  error instanceof RequestFailure && error.body !== undefined ? error.body : error;

let record = (_fault: Error): void => {};
/** Who keeps the faults of the program, such as a service for crash reports. */
export const hearFaults = (listener: typeof record): void => {
  record = listener;
};

/** The kind and the places in the code. What the message says may come from a customer's data. */
function withoutWords({ name, message, stack = '' }: Error): Error {
  const fault = new Error(name);
  fault.name = name;
  const places = stack.replace(message, '').split('\n');
  fault.stack = [name, ...places.filter((line) => /^\s+at |@.*:\d+$/.test(line))].join('\n');
  return fault;
}

/** For what can only be a fault of the program, such as whatever a screen throws while it is drawn. */
export function reportCrash(error: unknown): void {
  if (__DEV__) console.error(error);
  record(withoutWords(error instanceof Error ? error : new Error()));
}

const programming = [TypeError, ReferenceError, RangeError, SyntaxError];

/** For every handler that goes on after an error: those of the program are reported, the rest is part of life. */
export function reportFault(error: unknown): void {
  if (programming.some((kind) => error instanceof kind)) reportCrash(error);
}
