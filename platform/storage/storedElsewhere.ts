/** Tells when another tab of the browser changes what is stored under a key. An app on a phone is alone. */
export const onStoredElsewhere = (_key: string, _listener: () => void): (() => void) => {
  return () => {};
};
