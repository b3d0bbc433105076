/*
 * Shows an alert as a browser dialog whose answer is the pressed button's handler, called once the
 * dialog has closed.
 */
import { showDialog } from '../showDialog.web';
import type { AlertButton, AlertOptions } from './types';

export type { AlertButton, AlertOptions };

export function showAlert(title: string, message?: string, buttons?: AlertButton[], options?: AlertOptions): void {
  // An empty list gets the OK too: a dialog that isn't cancelable could not be closed without a
  // button.
  const shown: AlertButton[] = buttons?.length ? buttons : [{ text: 'OK' }];
  showDialog({
    title,
    message,
    role: 'alertdialog',
    cancelable: options?.cancelable,
    actions: shown.map((button) => ({ text: button.text, style: button.style, value: button.onPress })),
  }).then((onPress) => onPress?.());
}
