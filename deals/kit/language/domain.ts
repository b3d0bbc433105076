/*
 * Keeps the current locale in the store, beside the names of the languages on offer. Dispatching
 * `changeLocale` replaces `locale` alone, and what reads the slice follows from there.
 */
import { createAction } from '@reduxjs/toolkit';
import { createDomain } from '../../../platform/store';

export const DEFAULT_LOCALE = 'en';
export const CHANGE_LOCALE = 'app/LanguageToggle/CHANGE_LOCALE';

export const changeLocale = createAction(CHANGE_LOCALE, (locale: string) => ({ payload: locale }));

export const language = createDomain({
  key: 'language',
  initialState: { locale: DEFAULT_LOCALE, availableLocales: { en: 'English' } as Record<string, string> },
  reducer: (builder) => {
    builder.addCase(changeLocale, (state, { payload }) => {
      state.locale = payload;
    });
  },
});
