/*
 * Draws a code as a row of one-character fields and hands the joined text over as soon as no field
 * is empty. Each keystroke or paste goes through `change`, which writes it with `put` and then
 * moves the focus on. The characters live twice: `typed` is read and written at once, `cells`
 * follows it to redraw. Focusing a field also goes through `put`, so moving the focus by code
 * empties the target just as a touch does.
 */
import { useRef, useState } from 'react';
import { type StyleProp, StyleSheet, TextInput, type TextInputProps, type TextStyle, View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { latinDigits } from '../../../platform/typing/typedDigits';
import { useFormattedMessage } from '../../kit/FormattedMessage';
import { Metrics } from '../../kit/metrics';
import { getFont } from '../../kit/Text';

const messages = messagesOf('app.components.PinInput', { cell: 'Character {place} of {count}' });

type Props = {
  pinLength?: number;
  pinItemProps?: Pick<TextInputProps, 'keyboardType' | 'underlineColorAndroid' | 'selectionColor'>;
  pinItemStyle?: StyleProp<TextStyle>;
  onPinCompleted: (pin: string) => void;
};

/**
 * A short code with a field for each character. Whoever touches a field means to replace its character, so it is
 * emptied.
 */
export function PinInput({ pinLength = 4, pinItemProps, pinItemStyle, onPinCompleted }: Props) {
  // The number of fields is fixed on the first draw; a later change of `pinLength` alters only the
  // spoken count.
  const [cells, setCells] = useState<string[]>(() => Array(pinLength).fill(''));
  // The characters typed so far: they may come faster than the fields are drawn.
  const typed = useRef(cells);
  const fields = useRef<(TextInput | null)[]>([]);

  // Overwrites cells from `from` onwards and keeps the rest. With 1 in the first of four cells,
  // putting 7 and 8 at index 1 gives 1, 7, 8 and an empty cell; characters past the last cell are
  // dropped.
  const put = (characters: string[], from: number) => {
    typed.current = typed.current.map((cell, at) => characters[at - from] ?? cell);
    setCells(typed.current);
  };
  const change = (text: string, index: number) => {
    const characters = [...text.trim()]; // several when a code is pasted
    put(characters.length ? characters : [''], index);
    // A cleared field keeps the focus and can't complete the code.
    if (!characters.length) return;
    // Tests the ref because `cells` still holds the values of the last draw here.
    if (typed.current.every(Boolean)) {
      fields.current[index]?.blur(); // what comes next needs no keyboard
      onPinCompleted(typed.current.join(''));
    } else fields.current[index + characters.length]?.focus();
  };

  return (
    <View style={styles.row}>
      {cells.map((cell, index) => (
        <Field
          // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its place
          key={index}
          place={index + 1}
          count={pinLength}
          {...pinItemProps}
          autoFocus={index === 0}
          value={cell}
          ref={(field) => {
            fields.current[index] = field;
          }}
          onFocus={() => put([''], index)}
          onChangeText={(text) => change(latinDigits(text), index)}
          onKeyPress={({ nativeEvent }) => {
            // The previous field is emptied by its own `onFocus`. In the first field the index is
            // -1, which finds nothing.
            if (nativeEvent.key === 'Backspace') fields.current[index - 1]?.focus();
          }}
          style={[styles.cell, getFont(), pinItemStyle]}
        />
      ))}
    </View>
  );
}

type FieldProps = TextInputProps & { place: number; count: number; ref: (field: TextInput | null) => void };

/**
 * `place` counts from 1 for the spoken label, while the test ID counts from 0.
 */
function Field({ place, count, ...props }: FieldProps) {
  const label = useFormattedMessage({ ...messages.cell, values: { place, count } });
  return <TextInput {...props} testID={`pin_${place - 1}`} accessibilityLabel={label} autoComplete="off" />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: Metrics.space2x },
  cell: { textAlign: 'center' },
});
