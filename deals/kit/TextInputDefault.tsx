/*
 * Draws a text field with its label above and its error below. The behaviour of the input comes
 * from useField, while this component keeps the focus state up to date and draws the placeholder
 * and the loader over the input. The caller owns the value: what is typed shows once it comes back
 * through the props.
 */
import { TextInput as NativeInput, View } from 'react-native';
import { type FieldProps, useField } from './inputField';
import { Label } from './Label';
import { Loader } from './Loader';
import { Metrics } from './metrics';
import { textSize } from './Text';
import { themed } from './theme';

/** A text field under its label. */
export function TextInputDefault({ sanitized = true, ...props }: FieldProps) {
  const styles = useStyles();
  const { label, placeholder, error, value, onFocus, onBlur, loading = false, multiline = false } = props;
  // The default for sanitized was taken out of props above, so it is handed on explicitly;
  // otherwise useField would get no value for it when the caller gives none.
  const { input, isFocused, setIsFocused, font } = useField({ ...props, sanitized });
  // Later styles win: a field with an error keeps the error's border while it is focused, and the
  // caller's inputStyle can override everything before it. The placeholder goes by the untrimmed
  // value, so a single blank already hides it.
  return (
    <View>
      <Label text={label} numberOfLines={1} aria-hidden style={styles.label} />
      <View style={[styles.frame, props.containerStyle]}>
        <NativeInput
          {...input}
          onFocus={() => {
            setIsFocused(true);
            onFocus?.();
          }}
          onBlur={() => {
            setIsFocused(false);
            // A sanitized field reports its trimmed text, so " Ann " arrives as "Ann" and a
            // missing value as an empty string. Otherwise the callback gets no argument.
            if (sanitized) onBlur?.(value?.trim() ?? '');
            else onBlur?.();
          }}
          style={[
            styles.input,
            font,
            isFocused && styles.focused,
            error ? styles.wrong : null,
            loading && styles.besideLoader,
            multiline && styles.tall,
            props.inputStyle,
          ]}
        />
        {placeholder && !value ? (
          <View pointerEvents="none" aria-hidden style={styles.placeholder}>
            <Label text={placeholder} numberOfLines={1} style={styles.placeholderText} />
          </View>
        ) : null}
        {loading && (
          <View pointerEvents="none" style={styles.loader}>
            <Loader />
          </View>
        )}
      </View>
      <Label text={error} accessibilityLiveRegion="polite" style={styles.error} />
    </View>
  );
}

/**
 * The placeholder lies over the input, so its left edge repeats the input's padding plus 1 for the
 * border. Its height is that of a one-line input, which keeps it at the top of a tall field.
 */
const useStyles = themed((colors) => ({
  label: { marginBottom: Metrics.space1x, fontSize: textSize.text, fontWeight: '500', color: colors.textBlack },
  frame: { justifyContent: 'center' },
  input: {
    minHeight: Metrics.inputHeight,
    paddingHorizontal: Metrics.space2x,
    paddingVertical: Metrics.space1x,
    borderWidth: 1,
    borderColor: colors.primary2Color,
    borderRadius: Metrics.radius3x,
    fontSize: textSize.text, // a smaller one lets an iPhone zoom the page in
    color: colors.textBlack,
    backgroundColor: colors.white,
    outlineStyle: 'solid', // the browser's own style ignores the width
    outlineWidth: 0, // the border shows the focus
  },
  focused: { borderColor: colors.accentColor },
  wrong: { borderColor: colors.errorBackground },
  besideLoader: { paddingRight: 96 },
  tall: { minHeight: 130, paddingTop: Metrics.space2x, textAlignVertical: 'top' },
  placeholder: {
    position: 'absolute',
    top: 0,
    left: Metrics.space2x + 1,
    right: Metrics.space2x,
    height: Metrics.inputHeight,
    justifyContent: 'center',
  },
  // The paler colours of the palette would be hard to read on white.
  placeholderText: { fontSize: textSize.text, color: colors.textGrey, opacity: 0.85 },
  loader: { position: 'absolute', right: Metrics.space1x },
  error: { marginTop: Metrics.space1x, fontSize: textSize.caption, fontWeight: '600', color: colors.errorBackground },
}));
