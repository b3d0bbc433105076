import { type ComponentProps, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, TextInput, type TextStyle, View, type ViewStyle } from 'react-native';
import { fontFamily } from '../../../platform/fonts';
import { latinDigits } from '../../../platform/typing/typedDigits';
import { colors } from '../../kit/colors';
import { metrics } from '../../kit/metrics';

type Props = {
  pinLength?: number;
  placeholder?: string;
  /** Names the cells, each followed by its number. */
  label: string;
  style?: StyleProp<ViewStyle>;
  pinItemStyle?: StyleProp<TextStyle>;
  pinItemProps?: ComponentProps<typeof TextInput>;
  /** Called with the whole PIN, and with an empty text as soon as it is changed: the earlier PIN no longer counts. */
  onPinCompleted: (pin: string) => void;
};

/**
 * One field for each character. A cell is emptied when it gains the focus, and typing leads on to the last one, so that
 * a second PIN is typed over the first.
 */
export function PinInput({
  pinLength = 4,
  placeholder = '_',
  label,
  style,
  pinItemStyle,
  pinItemProps,
  onPinCompleted,
}: Props) {
  const [pins, setPins] = useState<string[]>(() => Array(pinLength).fill(''));
  // Moving the focus empties cells within the same event, before the state is drawn again.
  const latest = useRef(pins);
  const inputs = useRef<(TextInput | null)[]>([]);
  const [focused, setFocused] = useState(0);

  const setCell = (index: number, text: string) => {
    latest.current = latest.current.map((pin, at) => (at === index ? text.slice(0, 1) : pin));
    setPins(latest.current);
  };
  const change = (index: number, text: string) => {
    setCell(index, text);
    if (!text) return;
    if (index < pinLength - 1) {
      setCell(index + 1, ''); // emptied here already: a phone reports the new focus late, perhaps after the next key
      inputs.current[index + 1]?.focus();
    }
    onPinCompleted(latest.current.every(Boolean) ? latest.current.join('') : '');
  };
  const pressKey = (index: number, key: string) => {
    if (key !== 'Backspace') return;
    setCell(index, '');
    inputs.current[index - 1]?.focus();
  };

  return (
    <View style={[styles.row, style]}>
      {pins.map((pin, index) => (
        <TextInput
          // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its place
          key={index}
          ref={(input) => {
            inputs.current[index] = input;
          }}
          accessibilityLabel={`${label} ${index + 1}`}
          autoFocus={index === 0}
          autoCapitalize="none"
          placeholder={placeholder}
          {...pinItemProps}
          maxLength={1}
          value={pin}
          onChangeText={(text) => change(index, latinDigits(text))}
          onKeyPress={({ nativeEvent }) => pressKey(index, nativeEvent.key)}
          onFocus={() => {
            setFocused(index);
            setCell(index, '');
          }}
          style={[styles.cell, (pin !== '' || focused === index) && styles.active, pinItemStyle]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: metrics.space1x },
  cell: {
    flex: 1,
    maxWidth: 52,
    minWidth: 0,
    height: metrics.inputHeight,
    borderRadius: metrics.radius3x,
    borderBottomWidth: 2,
    borderColor: colors.transparent,
    backgroundColor: colors.inputBackground,
    color: colors.textBlack,
    fontFamily,
    fontSize: 22,
    textAlign: 'center',
    outlineStyle: 'solid', // the browser's own style ignores the width
    outlineWidth: 0, // the border shows the focus
  },
  active: { borderColor: colors.accentColor },
});
