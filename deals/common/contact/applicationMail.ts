import { text } from '../../../platform/read';
import { getConfigs } from '../../shell/configs';
import { escapeHtml } from './html';
import type { EmailContent } from './index';

type Application = {
  /** Who applies. */
  name: string;
  email: string;
  country?: string | null;
  subject: string;
  /** What they have told, by name. */
  lines: Record<string, unknown>;
};

/** The mail that carries an application to those who decide about it. */
export const applicationMail = ({ name, email, country, subject, lines }: Application): EmailContent => ({
  message: `<br /><br />${Object.entries(lines)
    .map(([label, value]) => `<br /><b>${label}</b>: ${escapeHtml(value)}`)
    .join('<br />')}<br /><br />`,
  subject: `${subject} by ${name}`,
  name,
  from: email,
  to: text(getConfigs('to')),
  country: country || getConfigs('DEFAULT_COUNTRY'),
});
