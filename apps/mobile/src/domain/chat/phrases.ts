/** What may stand before an Arabic word and belongs to it: "and", "with", "for", "the". */
const PREFIX = '(?:[وف]?(?:[بلك]?ال|لل|[بل])?)';
const LETTER = '[\\p{L}\\p{N}_]';

type Phrase = string | RegExp;

const sourceOf = (phrase: Phrase): string => (typeof phrase === 'string' ? phrase : phrase.source);

/** Any of these, wherever they stand, also inside a longer word. They are written as messages are folded. */
export const anyOf = (...phrases: readonly Phrase[]): RegExp =>
  new RegExp(phrases.map((phrase) => `(?:${sourceOf(phrase)})`).join('|'), 'u');

/** Only Arabic joins such words to the next, and it takes long to look for them. */
const prefixOf = (phrases: readonly Phrase[]): string =>
  phrases.some((phrase) => /[\u0600-\u06ff]/.test(sourceOf(phrase))) ? PREFIX : '';

/** Any of these as words of their own. An Arabic one may have "و", "ب", "ل" or "ال" before it. */
export const wordOf = (...phrases: readonly Phrase[]): RegExp =>
  new RegExp(`(?<!${LETTER})${prefixOf(phrases)}(?:${phrases.map(sourceOf).join('|')})(?!${LETTER})`, 'u');

/** The beginnings of words: "ركب" also stands for "ركبتي" and "وركبتك". */
export const stemOf = (...phrases: readonly Phrase[]): RegExp =>
  new RegExp(`(?<!${LETTER})${prefixOf(phrases)}(?:${phrases.map(sourceOf).join('|')})`, 'u');

/** An Arabic word with whatever tells whose it is, or that there are two: "ضهر", "ضهري", "رجلين". */
export const bodyPartOf = (...phrases: readonly Phrase[]): RegExp =>
  new RegExp(
    `(?<!${LETTER})${PREFIX}(?:${phrases.map(sourceOf).join('|')})(?:ي|ك|ه|ها|نا|كم|هم|ين|يا|تي|تك|ته|تها|تين|ات|اتي)?(?!${LETTER})`,
    'u',
  );

/** The twins of phrases that find every match; phones are slow to make a pattern. */
const twins = new WeakMap<RegExp, RegExp>();

/** The phrase as `matchAll` and `replace` need it to find all matches. */
export function everywhere(phrase: RegExp): RegExp {
  const twin = twins.get(phrase) ?? new RegExp(phrase.source, 'gu');
  twins.set(phrase, twin);
  return twin;
}

/** All matches of a phrase are taken out. */
export const without = (text: string, phrase: RegExp): string => text.replace(everywhere(phrase), ' ');
