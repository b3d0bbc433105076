import { DEFAULT_LOCALE } from './domain';

export type Catalogue = Record<string, string>;
/** Catalogues by locale. */
export type Messages = Record<string, Catalogue>;

// Most texts stand beside their ids, where they are used. The texts here are shown instead of those.
const english: Catalogue = {
  'app.components.FilterBar.deals.UPTO': 'Discount Range ({range})',
  'app.components.FilterBar.queryLabel': 'Searching:',
  'app.components.PhotoWidget.more': '+{remaining, number} More',
  'app.screen.ReviewListing.date': 'Recent',
  'app.screen.ReviewListing.sortType': 'Sort by ',
  'app.screen.ReviewListing.trending': 'Popular',
};

/** A catalogue in which the English text stands wherever a translation is empty. */
export const formatTranslationMessages = (locale: string, catalogue: Catalogue): Catalogue =>
  locale === DEFAULT_LOCALE
    ? catalogue
    : Object.fromEntries(Object.entries(catalogue).map(([id, text]) => [id, text || (english[id] ?? '')]));

export const translationMessages: Messages = { en: formatTranslationMessages(DEFAULT_LOCALE, english) };

/** The SDK's texts with those of a configuration laid over them. */
export function withRemoteMessages(remote: Partial<Messages> = {}): Messages {
  const locales = Object.entries(remote ?? {}).map(([locale, texts]) => [
    locale,
    { ...translationMessages[locale], ...texts },
  ]);
  return { ...translationMessages, ...Object.fromEntries(locales) };
}
