import { useState } from 'react';
import { View } from 'react-native';
import { clamp } from '../../../platform/clamp';
import { messagesOf } from '../../../platform/messages';
import { RangeSlider } from '../../../platform/Slider/RangeSlider';
import { type End, type Ends, moveEnd } from '../../../platform/Slider/sliderSteps';
import type { SliderRange } from '../../../platform/Slider/types';
import { type Message, useFormattedMessage } from '../../kit/FormattedMessage';
import { Metrics } from '../../kit/metrics';
import { Text, textSize } from '../../kit/Text';
import { TextInputDefault } from '../../kit/TextInputDefault';
import { themed, usePalette } from '../../kit/theme';
import { typedNumber } from '../../kit/typedNumber';

const messages = messagesOf('app.components.Filters', { marker: '{name}, marker' });

/** "10-40" as its two numbers. */
export const readRange = (text = ''): Ends => {
  const [least = 0, highest = 0] = text.split('-').map((part) => Number.parseInt(part, 10) || 0);
  return [least, highest];
};

type Props = {
  /** The two ends with a hyphen between. */
  value?: string;
  onChange: (value: string) => void;
  slider: SliderRange;
  /** More can't be typed. */
  most: number;
  /** A typed end can't pass the other one: it stops at the same number. */
  keepsOrder?: boolean;
  labels: readonly [least: Message, highest: Message];
};

/** A range to type, or to set with two markers. */
export function RangeField({ value, onChange, slider, most, keepsOrder = false, labels }: Props) {
  const styles = useStyles();
  const { accentColor, primary2Color } = usePalette();
  const ends = readRange(value);
  const names = [useFormattedMessage(labels[0]), useFormattedMessage(labels[1])] as const;
  const markers = [
    useFormattedMessage({ ...messages.marker, values: { name: names[0] } }),
    useFormattedMessage({ ...messages.marker, values: { name: names[1] } }),
  ] as const;
  const type = (end: End, text: string) => {
    const typed = clamp(typedNumber(text) || 0, 0, most);
    const next: Ends = keepsOrder ? moveEnd(ends, end, typed) : end === 0 ? [typed, ends[1]] : [ends[0], typed];
    onChange(next.join('-'));
    return next[end];
  };
  const field = (end: End) => <NumberField value={ends[end]} label={names[end]} onType={(text) => type(end, text)} />;
  return (
    <View style={styles.block}>
      <View style={styles.fields}>
        {field(0)}
        <Text style={styles.between}>-</Text>
        {field(1)}
      </View>
      <RangeSlider
        {...slider}
        values={ends}
        onValuesChange={(next) => onChange(next.join('-'))}
        labels={markers}
        color={accentColor}
        trackColor={primary2Color}
      />
    </View>
  );
}

type NumberProps = {
  value: number;
  label: string;
  /** Called with the typed text; returns the number that the range has taken from it. */
  onType: (text: string) => number;
};

/** Keeps what is being typed, such as the first digit of a number that as yet is too small. */
function NumberField({ value, label, onType }: NumberProps) {
  const styles = useStyles();
  const [draft, setDraft] = useState<{ text: string; value: number }>();
  return (
    <View style={styles.field}>
      <TextInputDefault
        accessibilityLabel={label}
        keyboardType="number-pad"
        selectTextOnFocus
        value={draft?.value === value ? draft.text : String(value)}
        onChangeText={(text) => setDraft({ text, value: onType(text) })}
        onBlur={() => setDraft(undefined)}
        inputStyle={styles.input}
      />
    </View>
  );
}

const useStyles = themed(() => ({
  block: { paddingHorizontal: Metrics.space2x, paddingBottom: Metrics.space1x },
  fields: { flexDirection: 'row', alignItems: 'center', gap: Metrics.space2x, marginBottom: Metrics.space1x },
  field: { flex: 1 },
  input: { textAlign: 'center', fontSize: textSize.text },
  between: { fontSize: textSize.heading },
}));
