import { useRef, useState } from 'react';
import { type StyleProp, type TextStyle, View } from 'react-native';
import { clamp } from '../../../../platform/clamp';
import { Label, type LabelText } from '../../../kit/Label';
import { Metrics } from '../../../kit/metrics';
import { textSize } from '../../../kit/Text';
import { TextInputDefault } from '../../../kit/TextInputDefault';
import { themed } from '../../../kit/theme';
import { typedNumber } from '../../../kit/typedNumber';
import { useFormattedNumber } from '../useFormattedNumber';
import { usePausedWork } from './typing';

type Props = {
  value: number;
  min: number;
  max: number;
  /** Names the field for screen readers. */
  name?: string;
  unit?: LabelText;
  /** The unit stands before the field. */
  prefixUnit?: boolean;
  onValueChange: (value: number) => void;
  inputStyle?: StyleProp<TextStyle>;
};

/** A number to type. It counts after a pause, brought within the bounds. */
export function SliderValueInput({ value, min, max, name, unit, prefixUnit, onValueChange, inputStyle }: Props) {
  const styles = useStyles();
  const [typed, setTyped] = useState<{ number: number; value: number }>();
  // What is being typed gives way when the value changes from outside, such as by the slider.
  const draft = typed?.value === value ? typed.number : undefined;
  // What was typed when a bound took its place. Who has only paused goes on with these digits.
  const begun = useRef<{ bound: number; draft: number }>(undefined);
  const apply = usePausedWork(() => {
    if (!draft) return;
    const wanted = clamp(draft, min, max);
    begun.current = wanted === draft ? undefined : { bound: wanted, draft };
    setTyped(undefined);
    if (wanted !== value) onValueChange(wanted);
  }, 1000);
  const number = draft ?? value;
  const formatted = useFormattedNumber(number || 0);
  const text = number ? formatted : '';
  const unitText = <Label text={unit} style={styles.unit} />;
  return (
    <View style={styles.row}>
      {prefixUnit && unitText}
      <TextInputDefault
        accessibilityLabel={name}
        keyboardType="number-pad"
        returnKeyType="done"
        clearButtonMode="never"
        selectTextOnFocus
        value={text}
        onChangeText={(next) => {
          const goesOn = begun.current?.bound === number && next.startsWith(text);
          const whole = goesOn ? `${begun.current?.draft}${next.slice(text.length)}` : next;
          begun.current = undefined;
          setTyped({ number: typedNumber(whole, text), value });
          apply.start();
        }}
        onBlur={() => {
          apply.now();
          setTyped(undefined);
          begun.current = undefined;
        }}
        inputStyle={[styles.input, inputStyle]}
      />
      {!prefixUnit && unitText}
    </View>
  );
}

const useStyles = themed((colors) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: Metrics.space1x },
  input: {
    width: 112, // a browser's own field is wide
    minHeight: 44,
    paddingHorizontal: Metrics.space1x,
    textAlign: 'center',
    fontSize: textSize.text,
    fontWeight: '600',
    color: colors.accentColor,
  },
  unit: { fontSize: textSize.body, color: colors.textGrey },
}));
