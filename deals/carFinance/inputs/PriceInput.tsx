/*
 * Draws a text field for an amount, with the currency laid over its left side. The number itself
 * lives with the caller: it is formatted for the field, and what is typed goes through
 * typedNumber, together with the text shown before, to setValue. The one state kept here is the
 * focus, which brings the currency into view just as a value does.
 */
import { useState } from 'react';
import { Animated, type StyleProp, type TextStyle, View } from 'react-native';
import { useAnimated } from '../../../platform/animate';
import { messagesOf } from '../../../platform/messages';
import { FormattedMessage } from '../../kit/FormattedMessage';
import type { FieldProps } from '../../kit/inputField';
import { Label, type LabelText } from '../../kit/Label';
import { Metrics } from '../../kit/metrics';
import { textSize } from '../../kit/Text';
import { TextInput } from '../../kit/TextInput';
import { themed } from '../../kit/theme';
import { typedNumber } from '../../kit/typedNumber';
import { useFormattedNumber } from './useFormattedNumber';

const messages = messagesOf('carFinance.components.PriceInput', { currency: 'PKR' });

type Props = Pick<
  FieldProps,
  | 'label'
  | 'placeholder'
  | 'error'
  | 'innerRef'
  | 'returnKeyLabel'
  | 'returnKeyType'
  | 'submitBehavior'
  | 'onSubmitEditing'
> & {
  value?: number;
  /** Gets NaN when the field is emptied. */
  setValue: (value: number) => void;
  /** Stands under the field. */
  note?: LabelText;
  /**
   * On unless it is turned off, which matters where several of these fields share a screen.
   */
  autoFocus?: boolean;
  inputStyle?: StyleProp<TextStyle>;
};

/** An amount in whole rupees. */
export function PriceInput({ value, setValue, note, inputStyle, autoFocus = true, ...props }: Props) {
  const styles = useStyles();
  const [isFocused, setIsFocused] = useState(false);
  // A missing value, NaN and 0 are all formatted as 0, since a hook has to be called on every
  // render. The next line then leaves the field empty for them, so a 0 is never shown.
  const formatted = useFormattedNumber(value || 0);
  const text = value ? formatted : '';
  const shown = useAnimated(value || isFocused ? 1 : 0, 200);
  // The currency slides in as it fades in: at 0 it is transparent and 10 to the left, at 0.5 half
  // visible and 5 to the left, at 1 in its place.
  const translateX = shown.interpolate({ inputRange: [0, 1], outputRange: [-10, 0] });
  // The caller's props come after the defaults, so returnKeyType can be replaced, but before value
  // and onChangeText, which therefore hold. Without pointerEvents "none" the currency would catch
  // touches meant for the field beneath it.
  return (
    <View>
      <View>
        <TextInput
          returnKeyType="done"
          keyboardType="number-pad"
          autoFocus={autoFocus}
          {...props}
          value={text}
          onChangeText={(typed) => setValue(typedNumber(typed, text))}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          inputStyle={[styles.input, inputStyle]}
        />
        <Animated.View
          pointerEvents="none"
          style={[
            styles.currency,
            props.label ? styles.underLabel : null,
            { opacity: shown, transform: [{ translateX }] },
          ]}
        >
          <FormattedMessage {...messages.currency} style={styles.currencyText} />
        </Animated.View>
      </View>
      <Label text={note} style={styles.note} />
    </View>
  );
}

const HEIGHT = Metrics.inputHeight + 10;

/**
 * The currency is positioned absolutely and takes up no room, so the input's left padding of 50
 * keeps the digits clear of it. With a label, underLabel moves it down to the line of the text.
 */
const useStyles = themed((colors) => ({
  input: { paddingLeft: 50 },
  currency: { position: 'absolute', top: 0, left: Metrics.space2x + 1, height: HEIGHT, justifyContent: 'center' },
  underLabel: { paddingTop: 20 },
  currencyText: { fontSize: textSize.text, color: colors.textGrey },
  note: { marginTop: Metrics.space1x, fontSize: textSize.caption, lineHeight: 16, color: colors.textGrey },
}));
