import { ARABIC_VARIETIES } from './arabic-varieties';

export type LanguageParts = {
  /** In lower case. */
  readonly language: string;
  /** Such as "Arab". */
  readonly script: string | undefined;
  /** In capitals: a country, or a number for a larger part of the world. */
  readonly region: string | undefined;
};

/** The usual spelling of a BCP 47 tag ("AR-eg" is "ar-EG"), or nothing when the text is no such tag. */
export function canonicalLanguageTag(text: string): string | undefined {
  const match = LANGUAGE_TAG.exec(text.toLowerCase());
  if (!match) return undefined;
  const [, first = '', dialect, script, region, variants = '', extensions = '', privateUse = ''] = match;
  const language = dialect ?? first;
  const ordered = extensions.split(EXTENSION_START).sort();
  if (repeats(variants.split('-')) || repeats(ordered.map((extension) => extension.charAt(1)))) {
    return undefined;
  }
  return [
    PRESENT_CODES.get(language) ?? language,
    script && `-${titled(script)}`,
    region && `-${region === 'uk' ? 'GB' : region.toUpperCase()}`,
    variants,
    ...ordered,
    privateUse,
  ].join('');
}

export function languageParts(tag: string): LanguageParts {
  const [, language = '', script, region] = TAG_START.exec(tag) ?? [];
  return {
    language: language.toLowerCase(),
    script: script && titled(script),
    region: region?.toUpperCase(),
  };
}

/**
 * For any kind of Arabic the tag "ar" with its country, if it has one: "ar-EG" for "arz", "ar-SY" for "apc".
 * Nothing for other languages.
 */
export function arabicFallbackTag(tag: string): string | undefined {
  const { language, region } = languageParts(tag);
  const variety = Object.hasOwn(ARABIC_VARIETIES, language) ? ARABIC_VARIETIES[language] : undefined;
  if (language !== 'ar' && language !== 'arb' && !variety) return undefined;
  const country = region ?? variety?.country;
  return country ? `ar-${country}` : 'ar';
}

/** The tag for the phone's number and date formatters, which know Arabic by country, not by dialect. */
export function intlLanguageTag(tag: string): string {
  const canonical = canonicalLanguageTag(tag) ?? 'en';
  const arabic = arabicFallbackTag(canonical);
  return arabic ? arabic + (UNICODE_EXTENSION.exec(canonical)?.[1] ?? '') : canonical;
}

export function languageDirection(tag: string): 'rtl' | 'ltr' {
  const { language, script } = languageParts(tag);
  const isRightToLeft = script
    ? RIGHT_TO_LEFT_SCRIPTS.has(script)
    : RIGHT_TO_LEFT_LANGUAGES.has(language) || arabicFallbackTag(tag) !== undefined;
  return isRightToLeft ? 'rtl' : 'ltr';
}

/** In lower case: language, dialect ("ar-arz"), script, region, variants, extensions and private use. */
const LANGUAGE_TAG =
  /^([a-z]{2,3})(?:-([a-z]{3}))?(?:-([a-z]{4}))?(?:-([a-z]{2}|\d{3}))?((?:-(?:[a-z\d]{5,8}|\d[a-z\d]{3}))*)((?:-[a-wyz\d](?:-[a-z\d]{2,8})+)*)(-x(?:-[a-z\d]{1,8})+)?$/;
const EXTENSION_START = /(?=-[a-z\d]-)/;
const TAG_START = /^([a-z]{2,8})(?:-([a-z]{4})(?=-|$))?(?:-([a-z]{2}|\d{3})(?=-|$))?/i;
const UNICODE_EXTENSION = /^(?:(?!-x-).)*?(-u(?:-[a-z\d]{2,8})+)/;

const RIGHT_TO_LEFT_SCRIPTS = new Set(['Arab', 'Hebr', 'Syrc', 'Thaa', 'Nkoo', 'Adlm']);
const RIGHT_TO_LEFT_LANGUAGES = new Set([
  'he',
  'fa',
  'ur',
  'ps',
  'sd',
  'ug',
  'ckb',
  'ks',
  'yi',
  'dv',
  'nqo',
  'syr',
]);

/** Withdrawn and three-letter codes of the app's languages, with the codes in use. */
const PRESENT_CODES: ReadonlyMap<string, string> = new Map([
  ['ara', 'ar'],
  ['eng', 'en'],
  ['fra', 'fr'],
  ['fre', 'fr'],
  ['spa', 'es'],
  ['por', 'pt'],
  ['deu', 'de'],
  ['ger', 'de'],
  ['ita', 'it'],
  ['tur', 'tr'],
  ['rus', 'ru'],
  ['ukr', 'uk'],
  ['pol', 'pl'],
  ['nld', 'nl'],
  ['dut', 'nl'],
  ['ell', 'el'],
  ['gre', 'el'],
  ['ron', 'ro'],
  ['rum', 'ro'],
  ['mo', 'ro'],
  ['ind', 'id'],
  ['in', 'id'],
  ['msa', 'ms'],
  ['may', 'ms'],
  ['zsm', 'ms'],
  ['vie', 'vi'],
  ['tha', 'th'],
  ['hin', 'hi'],
  ['ben', 'bn'],
  ['fas', 'fa'],
  ['per', 'fa'],
  ['pes', 'fa'],
  ['urd', 'ur'],
  ['heb', 'he'],
  ['iw', 'he'],
  ['zho', 'zh'],
  ['chi', 'zh'],
  ['cmn', 'zh'],
  ['jpn', 'ja'],
  ['kor', 'ko'],
  ['swa', 'sw'],
  ['swh', 'sw'],
]);

function titled(script: string): string {
  return script.charAt(0).toUpperCase() + script.slice(1).toLowerCase();
}

function repeats(items: readonly string[]): boolean {
  const named = items.filter(Boolean);
  return new Set(named).size < named.length;
}
