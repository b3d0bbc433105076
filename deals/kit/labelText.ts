/*
 * Works out the plain text of a label, whether it is a string, a function, an element or a message
 * descriptor. Elements are walked through their properties without being drawn, and messages are
 * formatted with the current `intl`.
 */
import { Children, isValidElement, type ReactNode } from 'react';
import { type IntlShape, useIntl } from 'react-intl';
import { FormattedMessage, type FormattedMessageProps } from './FormattedMessage';
import type { LabelText } from './Label';

type ElementProps = FormattedMessageProps & { children?: ReactNode };

function textOf(node: ReactNode, intl: IntlShape): string {
  if (typeof node === 'string' || typeof node === 'number') return String(node);
  if (Array.isArray(node)) return node.map((part) => textOf(part, intl)).join('');
  if (!isValidElement<ElementProps>(node)) return '';
  const { id, defaultMessage, values, children } = node.props;
  // A message has its text in its properties, not in its children, so it is formatted here.
  if (node.type === FormattedMessage)
    return intl.formatMessage({ id, defaultMessage }, values as Record<string, string>);
  // Any other component counts only by its children: text that it would produce itself while
  // drawing isn't found.
  return textOf(Children.toArray(children), intl);
}

/** What a label says, for screen readers: a field can't borrow the text beside it. */
export function useLabelText(label: LabelText | undefined): string | undefined {
  const intl = useIntl();
  if (!label || typeof label === 'string') return label || undefined;
  // The function is called with no style properties, since only the text matters here.
  if (typeof label === 'function') return textOf(label({}), intl).trim() || undefined;
  if (isValidElement(label)) return textOf(label, intl).trim() || undefined;
  return intl.formatMessage(label, label.values as Record<string, string>);
}
