/*
 * Draws a text field whose label rests in the middle of the input and rises, smaller, when the
 * field is focused or filled. Focus and value decide whether the label is raised; one animated
 * value then drives its opacity, position and scale together. Without a label, a plain placeholder
 * takes the same spot and disappears instead of rising. The input's behaviour comes from useField.
 */
import { useState } from 'react';
import { Animated, TextInput as NativeInput, View } from 'react-native';
import { useAnimated } from '../../platform/animate';
import { type FieldProps, useField } from './inputField';
import { Label } from './Label';
import { Loader } from './Loader';
import { Metrics } from './metrics';
import { textSize } from './Text';
import { themed } from './theme';

/**
 * The scale of the raised label, which also determines how far it has to move left.
 */
const RAISED = 0.8;

/** A text field whose label stands in it and makes room for the text. */
export function TextInputDovrin(props: FieldProps) {
  const styles = useStyles();
  const { label, placeholder, error, value, onFocus, onBlur, loading = false, multiline = false } = props;
  const { input, isFocused, setIsFocused, font } = useField(props);
  // Blanks alone don't hold the label up: a field with " " lowers it again when the focus leaves.
  const isRaised = isFocused || Boolean(value?.trim());
  const raise = useAnimated(isRaised ? 1 : 0, 200);
  const between = (...outputRange: number[]) => raise.interpolate({ inputRange: [0, 1], outputRange });
  // Measured by onLayout, and 0 until then. With a width of 100 the raised label is 80 wide and
  // would start 10 further right; the shift of (0.8 - 1) * 100 / 2 = -10 brings it back.
  const [labelWidth, setLabelWidth] = useState(0);

  return (
    <View style={props.containerStyle}>
      <View style={styles.frame}>
        <NativeInput
          {...input}
          onFocus={() => {
            onFocus?.();
            setIsFocused(true);
          }}
          onBlur={() => {
            // The text goes out as it stands, with its blanks, or undefined where there is no
            // value.
            onBlur?.(value);
            setIsFocused(false);
          }}
          style={[
            styles.input,
            font,
            label ? styles.underLabel : null,
            isFocused && styles.focused,
            error ? styles.wrong : null,
            loading && styles.besideLoader,
            multiline && styles.tall,
            props.inputStyle,
          ]}
        />
        {label ? (
          <Animated.View
            pointerEvents="none"
            aria-hidden
            onLayout={({ nativeEvent }) => setLabelWidth(nativeEvent.layout.width)}
            style={[
              styles.label,
              {
                opacity: between(0.8, 1),
                // The label shrinks around its middle, so it is moved left to stay in line with the text.
                transform: [
                  { translateX: between(0, ((RAISED - 1) * labelWidth) / 2) },
                  { translateY: between(0, -13) },
                  { scale: between(1, RAISED) },
                ],
              },
            ]}
          >
            <Label text={label} numberOfLines={1} style={styles.labelText} />
          </Animated.View>
        ) : placeholder && !isFocused && !value ? (
          <View pointerEvents="none" aria-hidden style={styles.label}>
            <Label text={placeholder} numberOfLines={1} style={styles.placeholder} />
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
 * Shared by the input and the label's box, so that the resting label is centred in a one-line
 * input and its rise of 13 counts from that middle.
 */
const HEIGHT = Metrics.inputHeight + 10;

/**
 * The order in which the input takes these styles matters: tall comes after underLabel, so a
 * multiline field has a top padding of 26 instead of 20, and wrong comes after focused, so an
 * error's border outlasts the focus. The label's left edge adds 1 for the input's border.
 */
const useStyles = themed((colors) => ({
  frame: { justifyContent: 'center' },
  input: {
    minHeight: HEIGHT,
    paddingHorizontal: Metrics.space2x,
    borderWidth: 1,
    borderColor: colors.primary2Color,
    borderRadius: Metrics.radius4x,
    fontSize: textSize.text,
    color: colors.textBlack,
    backgroundColor: colors.inputBackground,
    outlineStyle: 'solid', // the browser's own style ignores the width
    outlineWidth: 0,
  },
  underLabel: { paddingTop: 20 },
  focused: { borderColor: colors.accentColor },
  wrong: { borderColor: colors.errorBackground },
  besideLoader: { paddingRight: 96 },
  tall: { minHeight: 130, paddingTop: 26, textAlignVertical: 'top' },
  label: {
    position: 'absolute',
    top: 0,
    left: Metrics.space2x + 1,
    maxWidth: '92%',
    height: HEIGHT,
    justifyContent: 'center',
  },
  labelText: { fontSize: textSize.text, color: colors.textBlack },
  placeholder: { fontSize: textSize.text, color: colors.textGrey },
  loader: { position: 'absolute', right: Metrics.space1x },
  error: { marginTop: Metrics.space1x, fontSize: textSize.caption, fontWeight: '600', color: colors.errorBackground },
}));
