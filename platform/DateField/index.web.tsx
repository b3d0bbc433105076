import { toCalendarDate } from '../calendarDate';
import { showDialog } from '../dialog.web';
import { DateFieldButton } from './DateFieldButton';
import type { DateFieldProps } from './types';

export type { DateFieldProps };

export function DateField(props: DateFieldProps) {
  const { value, initial, minimum, maximum, onChange, ...button } = props;

  const open = async () => {
    const input = Object.assign(document.createElement('input'), {
      type: 'date',
      min: minimum ?? '',
      max: maximum ?? '',
      value: value ?? initial ?? toCalendarDate(new Date()),
      autofocus: true,
    });
    input.setAttribute('aria-label', button.label);
    const isConfirmed = await showDialog({
      title: button.label,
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

  return <DateFieldButton {...button} onPress={open} />;
}
