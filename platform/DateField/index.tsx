import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useState } from 'react';
import { Modal, Platform, Pressable, StyleSheet, Text, View } from 'react-native';
import { fromCalendarDate, toCalendarDate } from '../calendarDate';
import { DateFieldButton } from './DateFieldButton';
import { firstDay } from './firstDay';
import type { DateFieldProps } from './types';
import { useEndWithPage } from './useEndWithPage';

export type { DateFieldProps };

const toDate = (text?: string | null) => (text ? fromCalendarDate(text) : undefined);

export function DateField(props: DateFieldProps) {
  const { value, initial, minimum, maximum, onChange, ...button } = props;
  const [picked, setPicked] = useState<Date | null>(null); // iOS: the open wheel's date
  useEndWithPage(() => {
    if (Platform.OS === 'android')
      DateTimePickerAndroid.dismiss('date').catch(() => {}); // none may be open
    else setPicked(null);
  });
  const limits = { minimumDate: toDate(minimum), maximumDate: toDate(maximum) };

  const open = () => {
    const start = fromCalendarDate(firstDay({ value, initial, minimum, maximum }));
    if (Platform.OS !== 'android') return setPicked(start);
    DateTimePickerAndroid.open({
      ...limits,
      value: start,
      mode: 'date',
      onValueChange: (_event, date) => onChange(toCalendarDate(date)),
    });
  };
  const confirm = () => {
    if (picked) onChange(toCalendarDate(picked));
    setPicked(null);
  };

  return (
    <>
      <DateFieldButton {...button} onPress={open} />
      {picked && (
        <Modal transparent animationType="slide" onRequestClose={() => setPicked(null)}>
          <Pressable style={styles.backdrop} onPress={() => setPicked(null)} aria-label="Cancel" />
          <View style={styles.sheet}>
            <View style={styles.bar}>
              <Pressable role="button" onPress={() => setPicked(null)} hitSlop={12}>
                <Text style={styles.action}>Cancel</Text>
              </Pressable>
              <Pressable role="button" onPress={confirm} hitSlop={12}>
                <Text style={[styles.action, styles.confirm]}>Confirm</Text>
              </Pressable>
            </View>
            <DateTimePicker
              {...limits}
              value={picked}
              mode="date"
              display="spinner"
              themeVariant="light"
              onValueChange={(_event, date) => setPicked(date)}
            />
          </View>
        </Modal>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: 'rgba(15,30,35,0.5)' },
  sheet: { backgroundColor: 'white', paddingBottom: 24 },
  bar: { flexDirection: 'row', justifyContent: 'space-between', padding: 16 },
  action: { fontSize: 17, color: '#00626d' },
  confirm: { fontWeight: '600' },
});
