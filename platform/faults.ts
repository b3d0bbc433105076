/** A request that brought no usable answer. Everything else that is thrown is a fault of the program. */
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

/** What a domain keeps as its error: the server's own words when they were asked for. */
export const storedError = (error: unknown): unknown =>
  error instanceof RequestFailure && error.body !== undefined ? error.body : error;

const programming = [TypeError, ReferenceError, RangeError, SyntaxError];

/** Effect handlers go on after any fault; this tells a developer about those of the program. */
export function reportFault(error: unknown): void {
  if (__DEV__ && programming.some((kind) => error instanceof kind)) console.error(error);
}
