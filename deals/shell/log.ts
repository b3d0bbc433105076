/** The SDK's log. It writes nothing: a customer's device shows no trace of what the SDK does. */
const silent = (..._values: unknown[]): void => {};

export const Log = silent;
export const Warn = silent;
/** @public */
// biome-ignore lint/suspicious/noShadowRestrictedNames: one of the log's five functions
export const Error = silent;
export const Request = silent;
export const Response = silent;
