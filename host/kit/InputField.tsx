/*
 * Draws a labelled text input that owns its text. The text starts from the initial value; each
 * edit then passes through one function that reads, filters and masks it, reports the result to
 * the caller and stores it for display. FieldBox draws the frame, and hands the input its top
 * padding and the id of the error through a child function. A secure field also gets a button that
 * reveals what was typed.
 */
import { useEffect, useRef, useState } from 'react';
import { Platform, StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { fontFamily } from '../../platform/fonts';
import { messagesOf } from '../../platform/messages';
import { keepCaret } from '../../platform/typing/cursor';
import { maskText } from '../../platform/typing/maskText';
import { readTyped } from '../../platform/typing/typedDigits';
import { Warn } from '../shell/log';
import { colors } from './colors';
import { FieldBox } from './FieldBox';
import { useFormattedMessage } from './FormattedMessage';
import { Icon } from './Icon';
import { useLabelText } from './labelText';
import { metrics } from './metrics';
import { Text, type Words } from './Text';
import { Touchable } from './Touchable';

const messages = messagesOf('app.components.InputField', {
  showPassword: 'Show password',
  hidePassword: 'Hide password',
});

/** What every text input of the app starts from. */
const inputProps: TextInputProps = {
  multiline: false,
  clearButtonMode: 'while-editing',
  autoCapitalize: 'none',
  underlineColorAndroid: colors.transparent,
  placeholderTextColor: colors.placeholderColor,
};

type Props = Omit<TextInputProps, 'placeholder' | 'value' | 'defaultValue' | 'onFocus' | 'onBlur'> & {
  label?: Words;
  placeholder?: Words;
  /** The text that the field starts with, and takes again whenever it changes. */
  initialValue?: string | number | null;
  /** Not used: the field shows its own text. */
  value?: unknown;
  /**
   * Called with the field's current text, not with the event that React Native passes.
   */
  onFocus?: (text: string) => void;
  onBlur?: (text: string) => void;
  /**
   * Called once after the first display with the mounted input, and not again with null when the
   * field goes away.
   */
  innerRef?: (input: TextInput) => void;
  /** The error look; a text is shown below the field as well. */
  error?: Words;
  /**
   * Blocks editing as `editable={false}` does.
   */
  loading?: boolean;
  /** Formats the text by the pattern in `options`. */
  mask?: boolean;
  type?: string;
  options?: { mask?: string };
  labelSize?: number;
  /**
   * What matches is taken out of the typed text before the mask is applied. Without the `g` flag
   * just the first match goes: `/\d/` turns "a1b2" into "ab2", `/\d/g` into "ab".
   */
  blackListCharactersRegex?: RegExp;
};

export function InputField({
  label,
  placeholder,
  initialValue,
  value: _,
  onChangeText,
  onFocus,
  onBlur,
  innerRef,
  error,
  loading,
  multiline = false,
  mask,
  type: _type,
  options,
  editable = true,
  labelSize,
  secureTextEntry = false,
  blackListCharactersRegex,
  style,
  ...props
}: Props) {
  const input = useRef<TextInput>(null);
  // Null and undefined become an empty text while 0 stays "0". As both sides are compared as
  // strings, a change from 5 to "5" doesn't count as a new value.
  const given = String(initialValue ?? '');
  const [lastGiven, setLastGiven] = useState(given);
  const [text, setText] = useState(given);
  const [isFocused, setIsFocused] = useState(false);
  const [isRevealed, setIsRevealed] = useState(false);
  // State is set while rendering, so React draws again with the new text before anything old is
  // shown. Storing the value as last given stops this from repeating. What the user typed survives
  // parent renders that pass the same initial value.
  if (given !== lastGiven) {
    setLastGiven(given);
    setText(given);
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, on first display
  useEffect(() => {
    // An error thrown by the caller's function is logged here, so that it doesn't take the screen
    // down from inside an effect.
    try {
      if (input.current) innerRef?.(input.current);
    } catch (failure) {
      Warn(failure);
    }
  }, []);

  // The order matters: the blacklist works on the text as read, and the mask gets the filtered
  // text along with the text shown before this edit. The caller is told the final result, the same
  // string that is displayed.
  const change = (typed: string) => {
    keepCaret(input.current);
    // `mask` and `secureTextEntry` were taken out of `props` above, so they have to be handed over
    // separately.
    const read = readTyped(typed, { ...props, mask, secureTextEntry });
    const allowed = blackListCharactersRegex ? read.replace(blackListCharactersRegex, '') : read;
    const next = mask ? maskText(allowed, options?.mask ?? '', text) : allowed;
    onChangeText?.(next);
    setText(next);
  };
  const labelText = useLabelText(label);
  const toggleLabel = useFormattedMessage(isRevealed ? messages.hidePassword : messages.showPassword);
  // The placeholder is a text of its own laid over the empty, unfocused input. While it shows, the
  // label is floated too, so that the two don't overlap.
  const showPlaceholder = Boolean(placeholder) && !isFocused && !text;
  // On iOS the input may draw its clear button at the right edge once it has text, so the reveal
  // button moves left to make room.
  const isAsideOfClear = Platform.OS === 'ios' && text !== '';
  // The order of the spreads decides who wins: a caller may replace the shared defaults and the
  // accessibility label, but not the text, the change handler or the other properties that come
  // after `props`.
  return (
    <FieldBox
      label={label}
      labelSize={labelSize}
      isFloated={isFocused || text !== '' || showPlaceholder}
      isFocused={isFocused}
      error={error}
      style={multiline && styles.tall}
    >
      {(paddingTop, errorId) => (
        <>
          <TextInput
            accessibilityLabel={labelText || undefined}
            {...inputProps}
            {...props}
            {...{ 'aria-invalid': Boolean(error), 'aria-describedby': errorId }}
            ref={input}
            multiline={multiline}
            value={text}
            onChangeText={change}
            editable={editable && !loading}
            secureTextEntry={secureTextEntry && !isRevealed}
            onFocus={() => {
              setIsFocused(true);
              onFocus?.(text);
            }}
            onBlur={() => {
              setIsFocused(false);
              onBlur?.(text);
            }}
            style={[
              styles.input,
              multiline ? [styles.lines, { borderTopWidth: paddingTop }] : { paddingTop },
              secureTextEntry && styles.besideToggle,
              style,
            ]}
          />
          {showPlaceholder && (
            // Android's texts don't let a tap through.
            <View pointerEvents="none" style={[styles.placeholder, { top: paddingTop }]}>
              <Text numberOfLines={multiline ? undefined : 1} style={styles.placeholderText}>
                {placeholder}
              </Text>
            </View>
          )}
          {secureTextEntry && (
            <Touchable
              onPress={() => setIsRevealed(!isRevealed)}
              accessibilityLabel={toggleLabel}
              style={[styles.toggle, isAsideOfClear && styles.asideOfClear]}
            >
              <Icon name={isRevealed ? 'eye-off' : 'eye'} style={styles.toggleIcon} />
            </Touchable>
          )}
        </>
      )}
    </FieldBox>
  );
}

/**
 * The reveal button takes 46 from the right edge, 2 of offset and 44 of width, and the input's
 * right padding of 52 keeps the text from running under it.
 */
const styles = StyleSheet.create({
  tall: { minHeight: 190 },
  input: {
    flexGrow: 1,
    minHeight: metrics.inputHeight - 2,
    paddingHorizontal: metrics.space2x,
    paddingBottom: 8,
    borderWidth: 0,
    borderRadius: metrics.radius3x,
    fontFamily,
    fontSize: metrics.fontInput,
    color: colors.textBlack,
    outlineStyle: 'solid', // the browser's own style ignores the width
    outlineWidth: 0, // the box shows the focus
  },
  besideToggle: { paddingRight: 52 },
  // Lines that scroll away end under the label: a padding would scroll with them.
  lines: { paddingTop: 0, borderColor: colors.transparent, textAlignVertical: 'top' },
  placeholder: {
    position: 'absolute',
    left: metrics.space2x,
    right: metrics.space2x,
  },
  placeholderText: { fontSize: 14, color: colors.textGrey },
  toggle: {
    position: 'absolute',
    right: 2,
    top: 5,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  asideOfClear: { right: 32 },
  toggleIcon: { fontSize: 20, color: colors.labelColor },
});
