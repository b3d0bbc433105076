export type HeadingWatch = {
  /** Whether there is a compass at all. */
  isAvailable: Promise<boolean>;
  stop: () => void;
};

/** Tells where the back camera looks, in degrees clockwise from north, with each change of a degree. */
export type WatchHeading = (onHeading: (degrees: number) => void) => HeadingWatch;
