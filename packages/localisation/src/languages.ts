import { CORE_KEYS, CORE_TRANSLATIONS as texts } from './core-texts';
import { activePackTag, packText } from './language-pack';
import { languageParts } from './language-tag';

export { CORE_KEYS };

/** A language that is shown over the English texts, with its own words for the most visible ones. */
export type LanguageCatalog = {
  readonly nativeName: string;
  readonly englishName: string;
  /** ISO 15924 code of the script that the translations are written in. */
  readonly script: string;
  /** From each core text in English to its translation. */
  readonly messages: Readonly<Record<string, string>>;
  readonly review: 'pending';
};

/** By catalog tag, in the order in which the language picker lists them. */
export const LANGUAGE_CATALOGS: Readonly<Record<string, LanguageCatalog>> = Object.freeze({
  fr: languageCatalog('Français', 'French', 'Latn', texts.fr),
  es: languageCatalog('Español', 'Spanish', 'Latn', texts.es),
  pt: languageCatalog('Português', 'Portuguese', 'Latn', texts.pt),
  'pt-BR': languageCatalog('Português (Brasil)', 'Portuguese (Brazil)', 'Latn', texts['pt-BR']),
  de: languageCatalog('Deutsch', 'German', 'Latn', texts.de),
  it: languageCatalog('Italiano', 'Italian', 'Latn', texts.it),
  tr: languageCatalog('Türkçe', 'Turkish', 'Latn', texts.tr),
  ru: languageCatalog('Русский', 'Russian', 'Cyrl', texts.ru),
  uk: languageCatalog('Українська', 'Ukrainian', 'Cyrl', texts.uk),
  pl: languageCatalog('Polski', 'Polish', 'Latn', texts.pl),
  nl: languageCatalog('Nederlands', 'Dutch', 'Latn', texts.nl),
  el: languageCatalog('Ελληνικά', 'Greek', 'Grek', texts.el),
  ro: languageCatalog('Română', 'Romanian', 'Latn', texts.ro),
  id: languageCatalog('Bahasa Indonesia', 'Indonesian', 'Latn', texts.id),
  ms: languageCatalog('Bahasa Melayu', 'Malay', 'Latn', texts.ms),
  vi: languageCatalog('Tiếng Việt', 'Vietnamese', 'Latn', texts.vi),
  th: languageCatalog('ไทย', 'Thai', 'Thai', texts.th),
  hi: languageCatalog('हिन्दी', 'Hindi', 'Deva', texts.hi),
  bn: languageCatalog('বাংলা', 'Bengali', 'Beng', texts.bn),
  fa: languageCatalog('فارسی', 'Persian', 'Arab', texts.fa),
  ur: languageCatalog('اردو', 'Urdu', 'Arab', texts.ur),
  he: languageCatalog('עברית', 'Hebrew', 'Hebr', texts.he),
  'zh-Hans': languageCatalog('简体中文', 'Chinese (Simplified)', 'Hans', texts['zh-Hans']),
  'zh-Hant': languageCatalog('繁體中文', 'Chinese (Traditional)', 'Hant', texts['zh-Hant']),
  ja: languageCatalog('日本語', 'Japanese', 'Jpan', texts.ja),
  ko: languageCatalog('한국어', 'Korean', 'Kore', texts.ko),
  sw: languageCatalog('Kiswahili', 'Swahili', 'Latn', texts.sw),
});

/** The key of the catalog that serves a language tag. English and Arabic have none. */
export function catalogTag(tag: string): string | undefined {
  const { language, script, region } = languageParts(tag);
  if (language === 'zh') return chineseCatalogTag(script, region);
  if (isWrittenIn(tag, script)) return tag;
  if (!isWrittenIn(language, script)) return undefined;
  return language === 'pt' && region === 'BR' ? 'pt-BR' : language;
}

/** An English text in the tag's language: from the installed language pack, else from the core catalog. */
export function catalogText(english: string, languageTag: string): string | undefined {
  const tag = catalogTag(languageTag);
  if (tag === undefined) return undefined;
  const fromPack = activePackTag() === tag ? packText(english) : undefined;
  return fromPack ?? coreText(english, tag);
}

/** Pairs the translations with the core texts by position; a list with a gap is a fault of the build. */
export function languageCatalog(
  nativeName: string,
  englishName: string,
  script: string,
  translations: readonly string[],
): LanguageCatalog {
  const complete = translations.length === CORE_KEYS.length && translations.every((text) => text.trim());
  if (!complete) throw new Error(`Incomplete core language catalog: ${englishName}`);
  const messages = Object.fromEntries(CORE_KEYS.map((key, index) => [key, translations[index] ?? '']));
  return Object.freeze({ nativeName, englishName, script, messages, review: 'pending' });
}

function coreText(english: string, tag: string): string | undefined {
  const messages = LANGUAGE_CATALOGS[tag]?.messages;
  // One button says it with a capital W.
  const key = english === 'Start Workout' ? 'Start workout' : english;
  return messages && Object.hasOwn(messages, key) ? messages[key] : undefined;
}

function chineseCatalogTag(script: string | undefined, region: string | undefined): string | undefined {
  if (script === 'Hans' || script === 'Hant') return `zh-${script}`;
  if (script !== undefined) return undefined;
  return region === 'TW' || region === 'HK' || region === 'MO' ? 'zh-Hant' : 'zh-Hans';
}

function isWrittenIn(tag: string, script: string | undefined): boolean {
  if (!Object.hasOwn(LANGUAGE_CATALOGS, tag)) return false;
  return script === undefined || LANGUAGE_CATALOGS[tag]?.script === script;
}
