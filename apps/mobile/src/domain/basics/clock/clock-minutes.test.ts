import type { AppLocale } from '@velmo/contracts';
import { applyTextPreferences } from '@velmo/localisation';
import { afterEach, expect, it } from 'vitest';
import { clockInWords } from './clock-minutes';

afterEach(() => applyTextPreferences({ locale: 'ar-EG' }));

it.each<[languageTag: string, locale: AppLocale, evening: string, morning: string]>([
  ['en', 'en', '6:05 PM', '8:30 AM'],
  ['en-GB', 'en', '18:05', '8:30'],
  ['ar-EG', 'ar-EG', '٦:٠٥ م', '٨:٣٠ ص'],
  ['ar-MA', 'ar', '١٨:٠٥', '٨:٣٠'],
])('writes times in %s as the screens do', (languageTag, locale, evening, morning) => {
  applyTextPreferences({ locale, languageTag });
  const shown = (clock: string) => clockInWords(clock)[locale === 'en' ? 'en' : 'ar'];
  expect([shown('18:05'), shown('08:30')]).toEqual([evening, morning]);
});
