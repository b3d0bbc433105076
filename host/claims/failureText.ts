/** What to tell of a failure: the insurer's own words, if there are any. */
export const failureText = (error: unknown, otherwise = 'Something went wrong!'): string =>
  typeof error === 'string' && error ? error : otherwise;
