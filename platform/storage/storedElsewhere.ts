/** Tells when another tab of the browser changes what is stored, and where. An app on a phone is alone. */
export const onAnyStoredElsewhere = (_listener: (key: string, value: string | null) => void): (() => void) => {
  return () => {};
};

/** The same for one key. */
export const onStoredElsewhere = (_key: string, _listener: () => void): (() => void) => {
  return () => {};
};
