import type { ComponentType } from 'react';
import { type Message, type MessageValues, useFormattedMessage } from '../../platform/formattedMessage';
import { Text, type Props as TextProps } from './Text';

export { type Message, type MessageValues, useFormattedMessage } from '../../platform/formattedMessage';

type Props = Omit<TextProps, 'id'> &
  Message & {
    values?: MessageValues;
    Component?: ComponentType<TextProps>;
    /** The bare text, to stand within a longer one. */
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
