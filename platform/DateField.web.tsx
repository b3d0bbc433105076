import { Pressable } from 'react-native';
import { toCalendarDate } from './calendarDate';
import type { DateFieldProps } from './DateField.types';
import { showDialog } from './dialog.web';

export type { DateFieldProps };

export function DateField(props: DateFieldProps) {
  const { value, initial, minimum, maximum, onChange, label, disabled, testID, children } = props;

  const open = async () => {
    const input = Object.assign(document.createElement('input'), {
      type: 'date',
      min: minimum ?? '',
      max: maximum ?? '',
      value: value ?? initial ?? toCalendarDate(new Date()),
      autofocus: true,
    });
    input.setAttribute('aria-label', label);
    const isConfirmed = await showDialog({
      title: label,
      content: input,
      cancelable: true,
      actions: [
        { text: 'Cancel', value: false, style: 'cancel' },
        { text: 'Confirm', value: true },
      ],
      canAnswer: (confirmed) => !confirmed || input.reportValidity(),
    });
    if (isConfirmed && input.value) onChange(input.value);
  };

  return (
    <Pressable
      onPress={open}
      disabled={disabled}
      role="combobox"
      aria-label={label}
      aria-haspopup="dialog"
      testID={testID}
    >
      {children}
    </Pressable>
  );
}
