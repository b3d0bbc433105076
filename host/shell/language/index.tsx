import { createAction } from '@reduxjs/toolkit';
import type { ReactNode } from 'react';
import { IntlProvider } from 'react-intl';
import { createDomain } from '../../../platform/store';
import { Text } from '../../kit/Text';

export type Catalogue = Record<string, string>;
const DEFAULT_LOCALE = 'en';
/** A copy of a catalogue in which the default locale fills the empty texts of the others. */
function formatTranslationMessages(locale: string, catalogue: Catalogue, defaults: Catalogue = english): Catalogue {
  const fill = locale === DEFAULT_LOCALE ? {} : defaults;
  return Object.fromEntries(Object.entries(catalogue).map(([id, text]) => [id, text || fill[id] || '']));
}

/** Texts that differ from the default text written beside the screen that shows them. */
const english: Catalogue = {};
export const translationMessages: Record<string, Catalogue> = { en: formatTranslationMessages('en', english) };

const changeLocale = createAction('app/LanguageToggle/CHANGE_LOCALE', (locale: string) => ({
  payload: undefined,
  locale,
}));

const language = createDomain({
  key: 'language',
  initialState: { locale: DEFAULT_LOCALE },
  reducer: (builder) =>
    builder.addCase(changeLocale, (state, action) => ({
      ...state,
      locale: (action as unknown as typeof state).locale,
    })),
});

type Props = { messages: Record<string, Catalogue>; children: ReactNode };

export function LanguageProvider({ messages, children }: Props) {
  const { locale } = language.useSlice();
  return (
    <IntlProvider key={locale} locale={locale} messages={messages[locale]} textComponent={Text}>
      {children}
    </IntlProvider>
  );
}
