import type { ComponentType, ReactNode } from 'react';
import { type MessageDescriptor, useIntl } from 'react-intl';
import { Text, type Props as TextProps } from './Text';

export type Message = MessageDescriptor & { id: string };
export type MessageValues = Record<string, ReactNode | Date>;

/** The text of a message. */
export function useFormattedMessage({ id, defaultMessage, values = {} }: Message & { values?: MessageValues }): string {
  return useIntl().formatMessage({ id, defaultMessage }, values as Record<string, string>);
}

type Props = Omit<TextProps, 'id'> &
  Message & {
    values?: MessageValues;
    Component?: ComponentType<TextProps>;
    /** The bare text, to stand inside another text or a button's label. */
    isFragment?: boolean;
  };

export function FormattedMessage({
  id,
  defaultMessage,
  description: _,
  values,
  Component = Text,
  isFragment = false,
  ...props
}: Props) {
  const text = useFormattedMessage({ id, defaultMessage, values });
  return isFragment ? text : <Component {...props}>{text}</Component>;
}
