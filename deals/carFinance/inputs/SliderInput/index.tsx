import { type StyleProp, type TextStyle, View } from 'react-native';
import { messagesOf } from '../../../../platform/messages';
import { Slider } from '../../../../platform/Slider';
import { RangeSlider } from '../../../../platform/Slider/RangeSlider';
import { elevation } from '../../../kit/elevation';
import { useFormattedMessage } from '../../../kit/FormattedMessage';
import { Label, type LabelText } from '../../../kit/Label';
import { useLabelText } from '../../../kit/labelText';
import { Metrics } from '../../../kit/metrics';
import { textSize } from '../../../kit/Text';
import { themed, usePalette } from '../../../kit/theme';
import { SliderValueInput } from './SliderValueInput';

export { useAfterTyping } from './typing';

const messages = messagesOf('app.components.SliderInput', {
  label: '{value, number} {unit}',
  multiValueLabel: '{min, number} {unit} - {max, number} {unit}',
  from: '{name}, from',
  to: '{name}, to',
});

type Props = {
  heading?: LabelText;
  /** The value of a slider with one marker. Without it, or with 0, the slider has two markers. */
  value?: number;
  values?: readonly number[];
  min: number;
  max: number;
  /** The step between the values of two markers. A single marker goes in steps of 1. */
  step?: number;
  unit?: LabelText;
  /** The unit stands before the field. */
  prefixUnit?: boolean;
  /** The value can be typed too. */
  showInput?: boolean;
  showSelectValue?: boolean;
  /** Shows the least and the greatest value, in the words of `renderMin` and `renderMax` if there are any. */
  showExtremes?: boolean;
  renderMin?: LabelText;
  renderMax?: LabelText;
  note?: LabelText;
  inputStyle?: StyleProp<TextStyle>;
  /** Follows the finger with the one value or the two. */
  onValuesChange: (values: number[]) => void;
};

/** A number, or a range of them, to slide or to type. */
export function SliderInput(props: Props) {
  const { heading, value, values, min, max, step = 1, unit, showInput, showSelectValue, note, onValuesChange } = props;
  const styles = useStyles();
  const { accentColor, primary2Color } = usePalette();
  const name = useLabelText(heading) ?? '';
  const unitName = useLabelText(unit) ?? '';
  const [least = min, highest = max] = values ?? [];
  const single = value || (values?.length === 1 ? least : undefined);
  const amount = (shown: number) => ({ ...messages.label, values: { value: shown, unit: unitName } });
  const chosen = value || !values ? amount(value ?? 0) : rangeOf(least, highest, unitName);
  const chosenText = useFormattedMessage(chosen);
  const names = [
    useFormattedMessage({ ...messages.from, values: { name } }),
    useFormattedMessage({ ...messages.to, values: { name } }),
  ] as const;
  const look = { color: accentColor, trackColor: primary2Color };
  return (
    <View style={styles.card}>
      {heading ? (
        <View style={styles.header}>
          <Label text={heading} numberOfLines={2} style={[styles.heading, showInput && styles.withField]} />
          {showInput && single ? (
            <SliderValueInput
              {...{ min, max, name, unit }}
              value={single}
              prefixUnit={props.prefixUnit}
              inputStyle={props.inputStyle}
              onValueChange={(next) => onValuesChange([next])}
            />
          ) : (
            showSelectValue && <Label text={chosenText} style={styles.chosen} />
          )}
        </View>
      ) : null}
      {value ? (
        <Slider
          {...{ min, max, value }}
          {...look}
          step={1}
          label={name}
          valueText={chosenText}
          onValueChange={(next) => onValuesChange([next])}
        />
      ) : (
        <RangeSlider
          {...{ min, max, step }}
          {...look}
          values={[least, highest]}
          labels={names}
          {...{ onValuesChange }}
        />
      )}
      {props.showExtremes && (
        <View style={styles.extremes}>
          <Label text={props.renderMin ?? amount(min)} style={styles.extreme} />
          <Label text={props.renderMax ?? amount(max)} style={styles.extreme} />
        </View>
      )}
      <Label text={note} style={styles.note} />
    </View>
  );
}

const rangeOf = (min: number, max: number, unit: string) => ({
  ...messages.multiValueLabel,
  values: { min, max, unit },
});

const useStyles = themed((colors) => ({
  card: {
    padding: Metrics.space2x,
    borderRadius: Metrics.radius5x,
    backgroundColor: colors.white,
    ...elevation(),
  },
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: Metrics.space1x,
    minHeight: 44,
  },
  heading: { flex: 1, fontSize: textSize.text, fontWeight: '600', color: colors.textBlack },
  withField: { flexBasis: 140 }, // if too little width is left, the field stands below the heading
  chosen: { fontSize: textSize.body, fontWeight: '600', color: colors.accentColor },
  extremes: { flexDirection: 'row', justifyContent: 'space-between', gap: Metrics.space2x },
  extreme: { fontSize: textSize.caption, color: colors.textGrey },
  note: { marginTop: Metrics.space1x, fontSize: textSize.caption, lineHeight: 16, color: colors.textGrey },
}));
