import type { ReactNode } from 'react';
import { type MessageDescriptor, useIntl } from 'react-intl';

export type Message = MessageDescriptor & { id: string };
export type MessageValues = Record<string, ReactNode | Date>;

/** The text of a message. */
export function useFormattedMessage({ id, defaultMessage, values = {} }: Message & { values?: MessageValues }): string {
  return useIntl().formatMessage({ id, defaultMessage }, values as Record<string, string>);
}
