import { validators } from '../../shell/validators';

/** What can be wrong, in the order of the form and of the mail. */
export const CHECKS = ['number', 'address', 'timings', 'deals', 'menu'] as const;
export const CONTACTS = ['name', 'email', 'contactNumber'] as const;

export type Contact = (typeof CONTACTS)[number];
export type HelpUsImproveValues = Record<(typeof CHECKS)[number], boolean> & Record<Contact | 'message', string>;

export const initialValues: HelpUsImproveValues = {
  ...{ name: '', email: '', contactNumber: '', message: '' },
  ...{ number: false, address: false, timings: false, deals: false, menu: false },
};

const checks: Record<Contact, (value: string) => boolean> = {
  name: validators.isValidName,
  email: validators.isValidEmail,
  contactNumber: validators.isValidNumber,
};

/** Whether a field holds something that can't be right. */
export const isWrong = (values: HelpUsImproveValues, field: Contact): boolean =>
  Boolean(values[field]) && !checks[field](values[field]);

export const canSend = (values: HelpUsImproveValues): boolean =>
  Boolean(values.message) && CONTACTS.every((field) => values[field] && !isWrong(values, field));
