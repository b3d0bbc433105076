import { StyleSheet, View } from 'react-native';
import { dayOf, toCalendarDate } from '../../platform/calendarDate';
import { DateField } from '../../platform/DateField';
import { colors } from './colors';
import { FieldBox } from './FieldBox';
import { Image } from './Image';
import { useLabelText } from './labelText';
import { metrics } from './metrics';
import { Text, type Words } from './Text';

type Props = {
  /** YYYY-MM-DD, like everything the field reports: a day has no time zone. */
  value?: string | null;
  onSelect: (date: string) => void;
  label?: Words;
  /** Today by default. */
  maximumDate?: Date;
  minimumDate?: Date;
  type?: 'claim' | 'dob';
  error?: Words;
  testID?: string;
};

/** A date that can't be read stays as it came. */
const shown = (value: string) => dayOf(value)?.split('-').reverse().join('/') ?? value;

export function CalendarInput({ value, onSelect, label, maximumDate, minimumDate, type, error, testID }: Props) {
  const labelText = useLabelText(label);
  const today = toCalendarDate(new Date());
  return (
    <FieldBox label={label} isFloated={Boolean(value)} error={error}>
      {(paddingTop) => (
        <DateField
          testID={testID}
          label={labelText}
          value={dayOf(value) ?? null}
          initial={type === 'claim' ? today : '1980-01-01'}
          minimum={minimumDate && toCalendarDate(minimumDate)}
          maximum={maximumDate ? toCalendarDate(maximumDate) : today}
          onChange={onSelect}
        >
          <View style={[styles.field, { paddingTop: paddingTop + 2 }]}>
            {value ? <Text style={styles.value}>{shown(value)}</Text> : null}
            <Image title="calendar" style={styles.picture} />
          </View>
        </DateField>
      )}
    </FieldBox>
  );
}

const styles = StyleSheet.create({
  field: {
    minHeight: metrics.inputHeight - 2,
    paddingLeft: metrics.space2x,
    paddingRight: 44,
    paddingBottom: 8,
  },
  value: { fontSize: metrics.fontInput, color: colors.textBlack },
  picture: { position: 'absolute', right: metrics.space2x, top: 16, width: 22, height: 22 },
});
