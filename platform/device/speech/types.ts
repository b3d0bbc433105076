export type Hearer = {
  /** The recogniser listens from now on. */
  onStart?: () => void;
  /** What was said, the likeliest reading first; told at most once. */
  onPhrases: (phrases: string[]) => void;
  /** It listens no more, whatever the reason. Always comes, once. */
  onEnd: () => void;
};

/** Listens until something was said, and gives the way to stop earlier. Only this hearer is told. */
export type Listen = (hearer: Hearer) => () => void;
