import type { LocalizedText } from '@velmo/contracts';
import { ARABIC_REGIONS, ENGLISH_REGIONS, languageOptions, languageParts } from '@velmo/localisation';

/** A language that stands ready to be chosen: "system" follows the phone, else it is a language tag. */
export type QuickLanguage = { readonly id: string; readonly title: LocalizedText };

/** The languages that users of a country most likely want, and the one that they have. */
export function quickLanguages({
  market,
  country,
  preference,
}: {
  /** The user's Arab country. */
  readonly market: string | undefined;
  readonly country: string | undefined;
  readonly preference: string;
}): QuickLanguage[] {
  const arabic = market && market !== 'EG' && ARABIC_REGIONS[market];
  const english = country && Object.hasOwn(ENGLISH_REGIONS, country) ? ENGLISH_REGIONS[country] : undefined;
  const choices = [
    { id: 'system', title: { ar: 'زي لغة الموبايل', en: 'Same as my phone' } },
    arabic && unchanged(`ar-${market}`, `${arabic} · العربية`),
    unchanged('ar-EG', 'مصري'),
    unchanged('ar', 'العربية الفصحى'),
    english && unchanged(`en-${country}`, english),
    unchanged('en-US', 'English (US)'),
    unchanged('en-GB', 'English (UK)'),
    unchanged(preference, languageName(preference)),
  ];
  const listed = new Set<string>();
  return choices.filter((choice): choice is QuickLanguage => {
    if (!choice || listed.has(choice.id)) return false;
    listed.add(choice.id);
    return true;
  });
}

/** What those who speak a language call it; its tag, where no name is known. */
export function languageName(tag: string): string {
  if (tag === 'en') return 'English';
  const options = languageOptions(ARABIC_REGIONS, ENGLISH_REGIONS);
  const nameOf = (sought: string) => options.find((option) => option.tag === sought)?.nativeName;
  // French is called the same in France and in Morocco.
  return nameOf(tag) ?? nameOf(languageParts(tag).language) ?? tag;
}

/** A language is found by its own name, whatever the app speaks. */
const unchanged = (id: string, name: string): QuickLanguage => ({ id, title: { ar: name, en: name } });
