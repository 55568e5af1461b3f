import type { AppLocale, LocalizedText } from '@velmo/contracts';
import { interpolateMessage, localized, toLocaleDigits } from '@velmo/localisation';
import { useCallback } from 'react';
import { useDisplay } from '../../display/display-context';
import type { ReplyLanguage } from './turn';

type Values = Readonly<Record<string, string | number>>;

/** Gives the text of a pair in the language in which the user was writing, whatever the app's own is. */
export type ReplyWords = (pair: LocalizedText, values?: Values) => string;

/** The app's locale in which an answer is written. */
export function useReplyLocale(language: ReplyLanguage): AppLocale {
  const { locale } = useDisplay();
  if (language === 'en') return 'en';
  return language === 'ar' && locale === 'en' ? 'ar-EG' : locale;
}

export function useReplyWords(): (language: ReplyLanguage) => ReplyWords {
  const { locale, text } = useDisplay();
  return useCallback(
    (language) =>
      ({ ar, en }, values = {}) => {
        if (language === 'en' && locale !== 'en')
          return interpolateMessage(localized(ar, en, 'en'), values, 'en');
        if (language !== 'ar' || locale !== 'en') {
          return toLocaleDigits(interpolateMessage(text(ar, en), values, locale), locale);
        }
        return toLocaleDigits(interpolateMessage(localized(ar, en, 'ar-EG'), values, 'ar-EG'), 'ar-EG');
      },
    [locale, text],
  );
}
