import { type ReactNode, useEffect, useRef, useState } from 'react';
import type { FieldProps } from '../../kit/inputField';

/** Leaves time to press a row of the list, which takes the focus from the field. */
const BLUR_MS = 1000;

type Found<T> = {
  /** For the text field. */
  inputProps: Pick<FieldProps, 'onChangeText' | 'value' | 'onFocus' | 'onBlur' | 'autoCorrect'>;
  data: readonly T[];
  clear: () => void;
  /** The field is in use. */
  showList: boolean;
  value: string;
};

type Props<T> = {
  data: readonly T[];
  filterFunction?: (items: readonly T[], text: string) => readonly T[];
  initialValue?: string;
  focusedByDefault?: boolean;
  onChange?: (text: string) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  children: (found: Found<T>) => ReactNode;
};

/** A typed text and what it leaves of a list. */
export function SearchableInput<T>({
  data,
  filterFunction = (items) => items,
  initialValue = '',
  focusedByDefault = false,
  onChange,
  onFocus,
  onBlur,
  children,
}: Props<T>) {
  const [value, setValue] = useState(initialValue);
  const [showList, setShowList] = useState(focusedByDefault);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const change = (text: string) => {
    setValue(text);
    onChange?.(text);
  };
  return children({
    inputProps: {
      value,
      onChangeText: change,
      autoCorrect: false,
      onFocus: () => {
        clearTimeout(timer.current);
        setShowList(true);
        onFocus?.();
      },
      onBlur: () => {
        clearTimeout(timer.current);
        timer.current = setTimeout(() => {
          setShowList(false);
          onBlur?.();
        }, BLUR_MS);
      },
    },
    data: filterFunction(data, value),
    clear: () => {
      change('');
      setShowList(false);
    },
    showList,
    value,
  });
}

/** Filters a list: an item stays when one of its texts contains the typed text, in capitals or not. */
export const matching =
  <T,>(textsOf: (item: T) => (string | undefined)[]) =>
  (items: readonly T[], typed: string): readonly T[] => {
    const wanted = typed.trim().toLowerCase();
    return wanted ? items.filter((item) => textsOf(item).some((text) => text?.toLowerCase().includes(wanted))) : items;
  };
