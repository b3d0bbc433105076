import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import type { TextInput as NativeInput, StyleProp, TextInputProps, TextStyle, ViewStyle } from 'react-native';
import { keepCaret } from '../../platform/typing/cursor';
import { maskMobile, maskText } from '../../platform/typing/maskText';
import { readTyped } from '../../platform/typing/typedDigits';
import type { LabelText } from './Label';
import { useLabelText } from './labelText';
import { sanitize } from './sanitize';
import { getFont } from './Text';
import { usePalette } from './theme';

export type FieldHandle = { focus: () => void };

/** What the variants of the text field share. */
export type FieldProps = Omit<TextInputProps, 'placeholder' | 'onFocus' | 'onBlur' | 'style'> & {
  label?: LabelText;
  /** Shows while the field is empty. */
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

/** The state of a field, and the properties that both variants give to the platform's text field. */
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
  ref,
  // Kept out of `props`, since the variants use these properties by themselves.
  type: _type,
  onFocus: _onFocus,
  onBlur: _onBlur,
  inputStyle: _inputStyle,
  containerStyle: _containerStyle,
  ...props
}: FieldProps) {
  const field = useRef<NativeInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  const colors = usePalette();
  const name = useLabelText(label);
  const hint = useLabelText(placeholder);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, on first display
  useEffect(() => {
    if (field.current) innerRef?.(field.current);
  }, []);

  useImperativeHandle(ref, () => ({ focus: () => field.current?.focus() }));

  const change = (typed: string) => {
    keepCaret(field.current);
    const read = readTyped(typed, { ...props, mask });
    const text = sanitized ? sanitize(read) : read;
    const shape = props.keyboardType === 'phone-pad' ? maskMobile : maskText;
    onChangeText?.(mask ? shape(text, options?.mask ?? '', value) : text);
  };
  const input = {
    accessibilityLabel: name ?? hint,
    clearButtonMode: 'unless-editing',
    underlineColorAndroid: colors.transparent,
    placeholderTextColor: colors.placeholderColor,
    ...props,
    ref: field,
    value,
    onChangeText: change,
    editable: !loading,
    'aria-invalid': Boolean(error),
  } as const;
  return { input, isFocused, setIsFocused, font: getFont() };
}
