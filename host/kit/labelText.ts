import { Children, isValidElement, type ReactNode } from 'react';
import { type IntlShape, useIntl } from 'react-intl';
import { FormattedMessage } from './FormattedMessage';
import { isMessage, type Words } from './Text';

type ElementProps = { id: string; defaultMessage?: string; values?: Record<string, string>; children?: ReactNode };

function textOf(words: Words, intl: IntlShape): string {
  if (typeof words === 'string' || typeof words === 'number') return String(words);
  if (isMessage(words)) return intl.formatMessage(words, words.values as Record<string, string>);
  if (Array.isArray(words)) return words.map((part) => textOf(part, intl)).join('');
  if (!isValidElement<ElementProps>(words)) return '';
  const { id, defaultMessage, values, children } = words.props;
  if (words.type === FormattedMessage) return intl.formatMessage({ id, defaultMessage }, values);
  return textOf(Children.toArray(children), intl);
}

/** What a drawn label says, for screen readers: a control that names itself can't borrow the text beside it. */
export function useLabelText(label: Words): string {
  const text = textOf(label, useIntl());
  return text.trim();
}
