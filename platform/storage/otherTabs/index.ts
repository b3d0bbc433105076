/** A phone has the app open once. */
export const tellOtherTabs = (_userId: string | null): void => {};
export const hearOtherTabs = (_listener: (userId: string | null) => void): (() => void) => {
  return () => {};
};
