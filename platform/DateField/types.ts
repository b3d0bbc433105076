import type { ReactNode } from 'react';

/** Calendar dates are texts of the form YYYY-MM-DD. They belong to no time zone. */
export type DateFieldProps = {
  value: string | null;
  /** Where the picker opens without a value; today by default. */
  initial?: string;
  minimum?: string;
  maximum?: string;
  /** Gets an empty text when the date was taken back. */
  onChange: (date: string) => void;
  /** Names the field for screen readers and heads the picker. */
  label: string;
  disabled?: boolean;
  testID?: string;
  /** What is seen of the field; a press on it opens the picker. */
  children?: ReactNode;
};
