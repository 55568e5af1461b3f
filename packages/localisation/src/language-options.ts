import { onceEach } from '@velmo/contracts';
import { ARABIC_VARIETIES } from './arabic-varieties';
import { ISO_LANGUAGE_CODES } from './iso-language-codes';
import { LANGUAGE_NAMES } from './language-names.generated';
import { LANGUAGE_CATALOGS } from './languages';

export type LanguageGroup = 'arabic' | 'english' | 'other';

/** A language or dialect that can be chosen. */
export type LanguageOption = {
  readonly tag: string;
  readonly nativeName: string;
  readonly englishName: string;
  readonly group: LanguageGroup;
};

type Regions = Readonly<Record<string, string>>;

/** Everything that can be chosen from a list: Arabic and its dialects, English, then all other languages. */
export function languageOptions(arabicRegions: Regions, englishRegions: Regions): LanguageOption[] {
  const catalogs = Object.entries(LANGUAGE_CATALOGS).map(([tag, { nativeName, englishName }]) =>
    option(tag, nativeName, englishName, 'other'),
  );
  return [
    option('ar', 'العربية الفصحى', 'Standard Arabic', 'arabic'),
    ...Object.entries(arabicRegions).map(([country, label]) =>
      option(`ar-${country}`, label, `Arabic (${country})`, 'arabic'),
    ),
    ...Object.entries(ARABIC_VARIETIES)
      // It is "ar-EG" already.
      .filter(([code]) => code !== 'arz')
      .map(([code, { nativeName, englishName }]) => option(code, nativeName, englishName, 'arabic')),
    ...Object.entries(englishRegions).map(([country, label]) =>
      option(`en-${country}`, label, label, 'english'),
    ),
    ...catalogs,
    ...ISO_LANGUAGE_CODES.filter(
      (code) => !LISTED_ABOVE.includes(code) && !Object.hasOwn(LANGUAGE_CATALOGS, code),
    ).map((code) => {
      const [englishName, nativeName] = LANGUAGE_NAMES[code] ?? [code, code];
      return option(code, nativeName, englishName, 'other');
    }),
  ];
}

/** Whether a search finds the option: by its tag or either name, with or without accents and vowel signs. */
export const matchesLanguage = (languageOption: LanguageOption, query: string): boolean =>
  searchText(languageOption).includes(plain(query.trim()));

const searchText = onceEach(({ tag, nativeName, englishName }: LanguageOption): string =>
  plain(`${tag} ${nativeName} ${englishName}`),
);

/** Chinese stands there once for each of its scripts. */
const LISTED_ABOVE = ['ar', 'en', 'zh'];

const plain = (text: string): string => text.toLowerCase().normalize('NFKD').replace(/\p{M}/gu, '');

const option = (
  tag: string,
  nativeName: string,
  englishName: string,
  group: LanguageGroup,
): LanguageOption => ({ tag, nativeName, englishName, group });
