/** What may stand before an Arabic word and belongs to it: "and", "with", "for", "the". */
const PREFIX = '(?:[وف]?(?:[بلك]?ال|لل|[بل])?)';
const LETTERS = 'a-zء-يٱ-ۓ';
const DIGITS = '0-9٠-٩۰-۹';
const LETTER = `[${LETTERS}${DIGITS}_]`;

/** The letters and digits of folded messages. Of those of all scripts an engine makes so much code that it runs out of room for it. */
const RANGES: Readonly<Record<string, string>> = {
  L: 'A-Za-z\u00c0-\u024f\u0621-\u064a\u0671-\u06d3',
  N: '0-9٠-٩۰-۹',
};

/** Phrases are written with the classes of Unicode, and searched for with ranges. */
function patternOf(source: string, flags = ''): RegExp {
  let isInClass = false;
  const ranged = source.replace(/\\p\{([LN])\}|\\.|[[\]]/g, (part, kind?: string) => {
    if (kind) return isInClass ? (RANGES[kind] ?? '') : `[${RANGES[kind]}]`;
    if (part.length === 1) isInClass = part === '[';
    return part;
  });
  return new RegExp(ranged, flags);
}

type Phrase = string | RegExp;

/**
 * Folded messages have few kinds of letters. Naming those instead of all that Unicode knows makes the patterns a small
 * part as large; engines stop optimising them where there is too much.
 */
const sourceOf = (phrase: Phrase): string =>
  (typeof phrase === 'string' ? phrase : phrase.source).replace(ANY_LETTER, (found) => {
    const ranges = found.replaceAll('\\p{L}', LETTERS).replaceAll('\\p{N}', DIGITS);
    return found.startsWith('[') ? ranges : `[${ranges}]`;
  });
/** Alone, or in a class with others. */
const ANY_LETTER = /\[(?:[^\]\\]|\\.)*\]|\\p\{[LN]\}/g;

/** Any of these, wherever they stand, also inside a longer word. They are written as messages are folded. */
export const anyOf = (...phrases: readonly Phrase[]): RegExp =>
  patternOf(phrases.map((phrase) => `(?:${sourceOf(phrase)})`).join('|'));

/** Only Arabic joins such words to the next, and it takes long to look for them. */
const prefixOf = (phrases: readonly Phrase[]): string =>
  phrases.some((phrase) => /[\u0600-\u06ff]/.test(sourceOf(phrase))) ? PREFIX : '';

/** Any of these as words of their own. An Arabic one may have "و", "ب", "ل" or "ال" before it. */
export const wordOf = (...phrases: readonly Phrase[]): RegExp =>
  patternOf(`(?<!${LETTER})${prefixOf(phrases)}(?:${phrases.map(sourceOf).join('|')})(?!${LETTER})`);

/** The beginnings of words: "ركب" also stands for "ركبتي" and "وركبتك". */
export const stemOf = (...phrases: readonly Phrase[]): RegExp =>
  patternOf(`(?<!${LETTER})${prefixOf(phrases)}(?:${phrases.map(sourceOf).join('|')})`);

/** An Arabic word with whatever tells whose it is, or that there are two: "ضهر", "ضهري", "رجلين". */
export const bodyPartOf = (...phrases: readonly Phrase[]): RegExp =>
  patternOf(
    `(?<!${LETTER})${PREFIX}(?:${phrases.map(sourceOf).join('|')})(?:ي|ك|ه|ها|نا|كم|هم|ين|يا|تي|تك|ته|تها|تين|ات|اتي)?(?!${LETTER})`,
  );

/** The twins of phrases that find every match; phones are slow to make a pattern. */
const twins = new WeakMap<RegExp, RegExp>();

/** The phrase as `matchAll` and `replace` need it to find all matches. */
export function everywhere(phrase: RegExp): RegExp {
  const twin = twins.get(phrase) ?? patternOf(phrase.source, 'g');
  twins.set(phrase, twin);
  return twin;
}

/** All matches of a phrase are taken out. */
export const without = (text: string, phrase: RegExp): string => text.replace(everywhere(phrase), ' ');
