import { type Ref, useEffect, useRef, useState } from 'react';
import type { TextInput as NativeInput, StyleProp, TextInputProps, TextStyle, ViewStyle } from 'react-native';
import { maskText } from '../../platform/maskText';
import type { LabelText } from './Label';
import { useLabelText } from './labelText';
import { sanitize } from './sanitize';
import { getFont } from './Text';
import { usePalette } from './theme';

export type FieldHandle = { focus: () => void };

/** What the variants of the text field share. */
export type FieldProps = Omit<TextInputProps, 'placeholder' | 'onFocus' | 'onBlur' | 'style'> & {
  label?: LabelText;
  /** Shows while the field is empty and not in use. */
  placeholder?: LabelText;
  /** Stands under the field. */
  error?: LabelText;
  onFocus?: () => void;
  onBlur?: (text?: string) => void;
  innerRef?: (field: NativeInput) => void;
  /** Something depends on the text: the field can't be changed meanwhile. */
  loading?: boolean;
  /** Formats the text by the pattern in `options`, where 9 stands for a digit. */
  mask?: boolean;
  type?: string;
  options?: { mask?: string };
  /** Cleans the typed text. */
  sanitized?: boolean;
  inputStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  ref?: Ref<FieldHandle>;
};

type Options = Pick<
  FieldProps,
  | 'label'
  | 'placeholder'
  | 'error'
  | 'value'
  | 'onChangeText'
  | 'innerRef'
  | 'loading'
  | 'mask'
  | 'options'
  | 'sanitized'
>;

/** The state of a field and the properties of the platform's own that both variants start from. */
export function useField({
  label,
  placeholder,
  error,
  value,
  onChangeText,
  innerRef,
  loading = false,
  mask = false,
  options,
  sanitized,
}: Options) {
  const field = useRef<NativeInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  const colors = usePalette();
  const name = useLabelText(label);
  const hint = useLabelText(placeholder);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, on first display
  useEffect(() => {
    if (field.current) innerRef?.(field.current);
  }, []);

  const change = (typed: string) => {
    const text = sanitized ? sanitize(typed) : typed;
    onChangeText?.(mask ? maskText(text, options?.mask ?? '') : text);
  };
  const starts: TextInputProps = {
    accessibilityLabel: name ?? hint,
    clearButtonMode: 'unless-editing',
    underlineColorAndroid: colors.transparent,
    placeholderTextColor: colors.placeholderColor,
  };
  const fixed = { ref: field, value, onChangeText: change, editable: !loading, 'aria-invalid': Boolean(error) };
  return { field, isFocused, setIsFocused, starts, fixed, font: getFont() };
}
