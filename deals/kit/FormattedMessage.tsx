import type { ComponentType, ReactNode } from 'react';
import { type MessageDescriptor, useIntl } from 'react-intl';
import { Text, type TextProps } from './Text';

export type Message = MessageDescriptor & { id: string };
export type MessageValues = Record<string, ReactNode | Date>;

/** The text of a message. */
export function useFormattedMessage({ id, defaultMessage, values = {} }: Message & { values?: MessageValues }): string {
  return useIntl().formatMessage({ id, defaultMessage }, values as Record<string, string>);
}

export type FormattedMessageProps = Omit<TextProps, 'id'> &
  Message & {
    values?: MessageValues;
    Component?: ComponentType<TextProps>;
    /** The bare text, to stand inside another text. */
    isFragment?: boolean;
  };

/** Draws nothing for a message without a text. */
export function FormattedMessage({
  id,
  defaultMessage,
  description: _,
  values,
  Component = Text,
  isFragment = false,
  ...props
}: FormattedMessageProps) {
  const text = useFormattedMessage({ id, defaultMessage, values });
  if (!text || text === id) return null;
  return isFragment ? text : <Component {...props}>{text}</Component>;
}
