/*
 * Turns a report into the HTML body, subject and addresses of a mail. A flat list of entries is
 * built from small helpers, joined with line breaks and put below the customer's message. Values
 * are escaped as their line is made, while the surrounding tags are literal; the subject carries
 * the names as they are. The addresses, and a name to fall back on, come from the configs.
 */
import { text } from '../../../platform/read';
import type { EmailContent } from '../../common/contact';
import { escapeHtml } from '../../common/contact/html';
import type { HelpUsImproveParams } from '../../common/entities/HelpUsImproveLink';
import { Communications } from '../../shell/communications';
import { getConfigsByKeys } from '../../shell/configs';
import type { CurrentLocation } from '../../shell/location';

type Sender = { name?: string; email?: string; contactNumber?: string };

export type EmailContentInput = HelpUsImproveParams & {
  /** What is wrong, in the order of the form. */
  improvements: Record<string, unknown>;
  userInfo: Sender;
  message?: string;
  currentLocation: CurrentLocation;
  /** The name of the mobile network. */
  carrier?: string;
};

const heading = (title: string) => `<br /><br /><b>${title} Information</b>`;
/**
 * An undefined value still gives a line, with nothing after the colon, as in 'Entity name: '.
 */
const lines = (subject: string, fields: Record<string, unknown>) =>
  Object.entries(fields).map(([key, value]) => `${subject} ${key}: ${escapeHtml(value)}`);
/**
 * Drops falsy values, so unticked boxes and empty device details get no line.
 */
const set = (fields: Record<string, unknown>) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value));

/** The mail that tells what is wrong with a place, one of its branches or one of its deals. */
export function generateEmailContent(input: EmailContentInput): EmailContent {
  const { improvements, userInfo, message, currentLocation, carrier } = input;
  const { entityId, entityName, branchId, branchName, dealId, dealTitle } = input;
  const { to, cc, contactUserName } = getConfigsByKeys(['to', 'cc', 'contactUserName']);
  const name = userInfo.name || text(contactUserName) || '';
  // Contact keys are set aside, so a record that also holds them adds no 'Improvement name' line.
  const { name: _, email: __, contactNumber: ___, ...corrections } = improvements;
  const { country, city } = currentLocation;
  const about = (title: string, fields: Record<string, unknown>) => [
    `<br /><br /><b>${title}:</b><br />`,
    ...lines(title, fields),
  ];
  const entries = [
    ...lines('Improvement', set(corrections)),
    heading('Device'),
    ...lines('Device', set({ ...Communications.deviceInfo(), carrier })),
    heading('User'),
    ...lines('User', { name, email: userInfo.email || 'N/A', contactNumber: userInfo.contactNumber || 'N/A' }),
    heading('Location'),
    ...lines('Location', { country, city }),
    ...about('Entity', { id: entityId, name: entityName }),
    ...(branchId ? about('Branch', { id: branchId, name: branchName }) : []),
    ...(dealId ? about('Deal', { id: dealId, title: dealTitle }) : []),
  ];
  const place = [branchName, entityName].filter(Boolean).join(', ') || entityId; // a link may give no name
  // The message is escaped before its line ends become breaks; the other way round, the breaks
  // would be escaped too.
  return {
    message: `${escapeHtml(message).replace(/\r?\n/g, '<br />') || 'No message'}<br /><br /><br />${entries.join('<br />')}<br /><br />`,
    subject: `[UPDATE-REQUEST] Feedback received by ${name} on ${place}${dealId ? ` about ${dealTitle ?? ''}` : ''}`,
    name,
    from: userInfo.email,
    to: text(to) || undefined,
    cc: text(cc) || undefined,
    country: country ?? null,
  };
}
