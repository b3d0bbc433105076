import type { ReactNode } from 'react';
import { IntlProvider } from 'react-intl';
import { useOperations } from '../../../platform/store';
import { Text } from '../Text';
import { changeLocale, DEFAULT_LOCALE, language } from './domain';
import type { Messages } from './messages';

const operations = { changeLocale };
const ignore = () => {}; // a text that is missing or faulty gives way to its default

type Language = { changeLocale: (locale: string) => void; localeData: Record<string, string>; locale: string };

/** Hands all screens their texts in the current language; another language builds them anew. */
export function LanguageProvider({
  messages,
  children,
}: {
  messages: Messages;
  children: (it: Language) => ReactNode;
}) {
  const { locale, availableLocales } = language.useSlice();
  return (
    <IntlProvider
      key={locale}
      locale={locale}
      defaultLocale={DEFAULT_LOCALE}
      messages={messages[locale]}
      textComponent={Text}
      onError={ignore}
    >
      {children({ ...useOperations(operations), localeData: availableLocales, locale })}
    </IntlProvider>
  );
}
