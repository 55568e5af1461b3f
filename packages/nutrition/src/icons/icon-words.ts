import { groupBy } from '@velmo/contracts';
import { foldArabic } from '@velmo/localisation';
import { ICON_RULES } from './icon-rules';

/** A word or phrase of a rule. */
export type IconPhrase = {
  readonly icon: string;
  /** The place of its rule: the first wins where nothing else decides. */
  readonly order: number;
  readonly words: readonly string[];
  readonly length: number;
  readonly isWeak: boolean;
  /** Arabic: no letters may follow. */
  readonly isWhole: boolean;
};

/** Phrases by their first word: a name is looked up word by word, at no cost for the thousands that it doesn't hold. */
export type IconPhrases = ReadonlyMap<string, readonly IconPhrase[]>;

let phrases: Readonly<Record<'en' | 'ar', IconPhrases>> | undefined;

export function iconPhrases(): Readonly<Record<'en' | 'ar', IconPhrases>> {
  phrases ??= {
    en: byFirstWord(
      ICON_RULES.flatMap(({ icon, english, weak = '' }, order) => [
        ...phrasesOf(icon, order, normalizeEnglish(english), false),
        ...phrasesOf(icon, order, normalizeEnglish(weak), true),
      ]),
    ),
    ar: byFirstWord(
      ICON_RULES.flatMap(({ icon, arabic }, order) => phrasesOf(icon, order, normalizeArabic(arabic), false)),
    ),
  };
  return phrases;
}

function phrasesOf(icon: string, order: number, list: string, isWeak: boolean): IconPhrase[] {
  const entries = list.split(', ').filter(Boolean);
  return entries.map((entry) => {
    const phrase = entry.replace('=', '');
    const isWhole = phrase !== entry;
    return { icon, order, words: phrase.split(' '), length: phrase.length, isWeak, isWhole };
  });
}

const byFirstWord = (phrases: readonly IconPhrase[]): IconPhrases =>
  groupBy(phrases, ({ words }) => words[0] ?? '');

/** An Arabic name in plain letters, as the icon words are compared with it. */
export const normalizeArabic = (text: string): string => foldArabic(text).replace(/\s+/g, ' ').trim();

/** An English name in plain letters. An aside goes behind what it interrupts: "chicken (grilled) breast". */
export function normalizeEnglish(text: string): string {
  return text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase()
    .replace(/\s+/g, ' ')
    .replace(/ *(\([^()]*\)) ([^ ,(][^,(]*)/g, (_, aside, rest) => ` ${rest.trim()} ${aside}`)
    .trim();
}
