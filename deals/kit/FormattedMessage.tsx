/*
 * Looks up the text of a message and draws it in `Text` or in another component of the caller's
 * choice, or returns the bare string.
 */
import type { ComponentType } from 'react';
import { type Message, type MessageValues, useFormattedMessage } from '../../platform/formattedMessage';
import { Text, type TextProps } from './Text';

export { type Message, type MessageValues, useFormattedMessage, valuesOf } from '../../platform/formattedMessage';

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
  // A text equal to its id counts as missing, so a raw key is never shown to the customer.
  if (!text || text === id) return null;
  return isFragment ? text : <Component {...props}>{text}</Component>;
}
