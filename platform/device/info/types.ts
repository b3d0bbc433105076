export type Device = {
  brand: string;
  model: string;
  systemVersion: string;
  /** The model's identifier, the same for every device of the model. */
  id: string;
  /** Empty anywhere but on Android. */
  apiLevel: number | '';
};
