import { Children, isValidElement, type ReactNode } from 'react';
import { type IntlShape, useIntl } from 'react-intl';
import { FormattedMessage } from './FormattedMessage';

type ElementProps = { id: string; defaultMessage?: string; values?: Record<string, string>; children?: ReactNode };

function textOf(node: ReactNode, intl: IntlShape): string {
  if (typeof node === 'string' || typeof node === 'number') return String(node);
  if (Array.isArray(node)) return node.map((part) => textOf(part, intl)).join('');
  if (!isValidElement<ElementProps>(node)) return '';
  const { id, defaultMessage, values, children } = node.props;
  if (node.type === FormattedMessage) return intl.formatMessage({ id, defaultMessage }, values);
  return textOf(Children.toArray(children), intl);
}

/** What a drawn label says, for screen readers: a control that names itself can't borrow the text beside it. */
export function useLabelText(label: ReactNode): string {
  const text = textOf(label, useIntl());
  return text.trim();
}
