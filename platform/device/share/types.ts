/**
 * What can be shared, each part optional, and whether it was.
 */
export type ShareContent = { title?: string; message?: string; url?: string };
export type ShareResult = { shared: boolean };
