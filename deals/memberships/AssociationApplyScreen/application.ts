/*
 * Checks the three values of a card application and turns them into the content of a mail. The
 * list of fields drives both the types and the order of the mail's lines.
 */
import { text } from '../../../platform/read';
import type { EmailContent } from '../../common/contact';
import { escapeHtml } from '../../common/contact/html';
import { getConfigs } from '../../shell/configs';
import { validators } from '../../shell/validators';

/** In the order of the form and of the mail. */
export const FIELDS = ['name', 'email', 'phone'] as const;
export type Field = (typeof FIELDS)[number];
export type Values = Record<Field, string>;

/**
 * Both tables are typed by Field, so a field added to FIELDS doesn't compile until it has a label
 * and a check.
 */
const mailLabels: Values = { name: 'Name', email: 'Email', phone: 'Contact Number' };
const checks: Record<Field, (value: string) => boolean> = {
  name: validators.isValidName,
  email: validators.isValidEmail,
  phone: validators.isValidNumber,
};

export function isWrong(values: Values, field: Field): boolean {
  const value = values[field].trim();
  // A value of blanks is trimmed to nothing and is wrong before its check runs.
  return !value || !checks[field](value);
}

/** The mail by which the customer applies for a card. */
export function applicationMail(values: Values, country?: string | null): EmailContent {
  // The message is HTML, so what the customer typed is escaped before it goes between the tags.
  const lines = FIELDS.map((field) => `<br /><b>${mailLabels[field]}</b>: ${escapeHtml(values[field])}`);
  return {
    message: `<br /><br />${lines.join('<br />')}<br /><br />`,
    subject: `Association Application by ${values.name}`,
    name: values.name,
    from: values.email,
    to: text(getConfigs('to')),
    country: country || getConfigs('DEFAULT_COUNTRY'),
  };
}
