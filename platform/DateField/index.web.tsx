import { useRef } from 'react';
import { showDialog } from '../dialog/showDialog.web';
import { DateFieldButton } from './DateFieldButton';
import { firstDay } from './firstDay';
import type { DateFieldProps } from './types';
import { useEndWithPage } from './useEndWithPage';

export type { DateFieldProps };

export function DateField(props: DateFieldProps) {
  const { value, initial, minimum, maximum, onChange, ...button } = props;
  const picker = useRef<HTMLFormElement>(undefined);
  useEndWithPage(() => picker.current?.closest('dialog')?.close());

  const open = async () => {
    const input = Object.assign(document.createElement('input'), {
      type: 'date',
      min: minimum ?? '',
      max: maximum ?? '',
      value: firstDay({ value, initial, minimum, maximum }),
      autofocus: true,
    });
    input.setAttribute('aria-label', button.label);
    // The field follows the browser's language, which may put the month first.
    const words = document.createElement('output');
    const spell = () => {
      words.textContent =
        input.valueAsDate?.toLocaleDateString('en-GB', { dateStyle: 'long', timeZone: 'UTC' }) ?? '\u00a0';
    };
    spell();
    input.oninput = spell;
    // The return key presses a form's button, though nobody sees it, once the date is valid. This kind of form then
    // closes the dialog.
    const form = Object.assign(document.createElement('form'), { method: 'dialog' });
    picker.current = form;
    let isEntered = false;
    form.onsubmit = () => {
      isEntered = true;
    };
    form.append(input, words, Object.assign(document.createElement('button'), { hidden: true }));
    const isConfirmed = await showDialog({
      title: button.label,
      content: form,
      cancelable: true,
      actions: [
        { text: 'Cancel', value: false, style: 'cancel' },
        { text: 'Confirm', value: true },
      ],
      canAnswer: (confirmed) => !confirmed || input.reportValidity(),
    });
    if (isConfirmed || isEntered) onChange(input.value);
  };

  return <DateFieldButton {...button} onPress={open} />;
}
