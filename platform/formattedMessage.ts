import type { ReactNode } from 'react';
import { type MessageDescriptor, useIntl } from 'react-intl';

export type Message = MessageDescriptor & { id: string };
export type MessageValues = Record<string, ReactNode | Date>;

/** The texts and numbers of a record: a configured text may use any of them. */
export const valuesOf = (record: object): MessageValues =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => typeof value === 'string' || Number.isFinite(value)));

/** The text of a message. */
export function useFormattedMessage({ id, defaultMessage, values = {} }: Message & { values?: MessageValues }): string {
  return useIntl().formatMessage({ id, defaultMessage }, values as Record<string, string>);
}
