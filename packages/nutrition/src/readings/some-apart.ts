/*
 * Rewrites the words of a meal so that a remark about some of several things becomes plain counts.
 * withSomeApart first lets countedAnew add what was had on top, and only then splits off those
 * that lack something, so that the split starts from the raised count. Each step hands on a list
 * of words, the given one where nothing applies and a new one otherwise, and leaves its input
 * unchanged.
 */
import { MEASURE_WORDS } from '../search/amount-words';
import { oneOfTwo } from '../search/typed-amount';
import { EVERYDAY_WORDS } from './everyday-words';
import { isJoint, startOf, WITH, type Word } from './joints';
import { numberOf, partOf } from './numbers-said';
import { ATE_OF_IT, PART } from './own-share';
import { type Match, matchIn, saidIn, sayings } from './sayings';

const OF_THEM = new Set('منهم منها of them which were are بس just only'.split(' '));
const WITHOUT = /^(?:بدون|بلا|without|no|minus)$/;

const ATE_MORE = 'اكلت|كلت|شربت|خدت|اخدت|اخذت|جبت|طلبت|عملت';

/** What somebody did who goes on. */
const THEN = `رجعت|رحت|بعدها|بعدين|بعديها|وبعدين|زودت|${ATE_MORE}`;
const WHEN = 'بالليل|بليل|بعدها|بعدين|بعديها|الصبح|الضهر|العصر|المغرب|العشا|متاخر';
const SERVED_IN = 'طبق|صحن|كوبايه|كبايه|كوب|كاس|كاسه|مج|فنجان|علبه|كيس|قطعه|حته|شريحه|مغرفه|معلقه';
const SERVED_IN_ENGLISH = 'plate|bowl|cup|glass|mug|slice|piece|portion|helping|pack|packet|bag|can';

/** What is told of one of several, and how much more or less than all of it there was. */
const ONE_OF_THEM = sayings(`
  ,? then|and|later|plus ,? then|later? another (half|quarter) of? one|${SERVED_IN_ENGLISH}? > = more $1
  ,? and|then|plus|later ,? then|later|had? (another) one|1? more|later|after|again? > = more $1
  ,? and|then|plus|later ,? then|later? i? had|took|grabbed? another|second ${SERVED_IN_ENGLISH} later? > = more one
  ,? and|then|but? i? had|took|got|went? back? for? seconds too|again? > = more one
  ,? و? ${THEN}? ${THEN}? (واحد|واحده|#) كمان|تاني|تانيه|تانيين|تالت|تالته|رابع|رابعه ${WHEN}? > = more $1
  ,? و? بعدين|بعدها? رجعت ${ATE_OF_IT} (#) > = more $1
  ,? و? ${THEN}? زودت|زودنا (واحد|واحده|#) كمان|تاني|تانيه? > = more $1
  ,? و? ${THEN}? ${THEN}? كمان? ${SERVED_IN} كمان|تاني|تانيه ${WHEN}? > = more one
  ,? و? بعدها|بعدين|بعديها|كمان كمان? (${PART}) تاني|تانيه|كمان|واحده|واحد? > = more $1
`);

/** "Two sandwiches, but only half of the second" are one and a half. */
function withOneInPart(words: readonly Word[]): readonly Word[] {
  for (const saying of saidIn(words, ONE_OF_THEM)) {
    const match = matchIn(words, saying);
    // "$1" stands for what the first brackets of the saying kept, while "one" is taken as it is.
    const [kind, at = ''] = saying.meant;
    const said = at.startsWith('$') ? (match?.kept[Number(at.slice(1)) - 1]?.[0]?.text ?? '') : at;
    // A part such as a half is tried first; a number of 0 counts as none, so that the saying is
    // passed over.
    const part = partOf(said) ?? (numberOf(said) || undefined);
    const counted =
      match &&
      part !== undefined &&
      !isPieceOfWhole(words, match) &&
      countedAnew(words, match, kind as OfThem, part);
    // Places have shifted in the new list, so the sayings are sought in it from the start.
    if (counted) return withOneInPart(counted);
  }
  return words;
}

/** "A pizza and another slice" are no two pizzas. */
function isPieceOfWhole(words: readonly Word[], { start, end }: Match): boolean {
  const isPiece = ({ text }: Word) => PIECES.has(MEASURE_WORDS.get(text));
  const before = words.slice(startOf(words.slice(0, start), start), start);
  // With a measure before it, as in "a slice of pizza and another slice", both are slices and can
  // be added up.
  return (
    words.slice(start, end).some(isPiece) &&
    before.some(({ text }) => COMES_WHOLE.test(text)) &&
    !before.some(({ text }) => MEASURE_WORDS.has(text))
  );
}
const COMES_WHOLE = /^(?:pizzas?|pie|watermelon|بيتزا|فطيره?|بطيخه?|تورته)$/;
const PIECES: ReadonlySet<string | undefined> = new Set(['قطعه', 'شريحه']);

/** So many of them were left, or one's own, so much of the last one was eaten, or so many more of them were. */
export type OfThem = 'left' | 'own' | 'less' | 'more';

/** The count before some words as these put it right; nothing where so many can't have been left. */
export function countedAnew(
  words: readonly Word[],
  { start: from, end }: { readonly start: number; readonly end: number },
  kind: OfThem,
  part: number,
): readonly Word[] | undefined {
  const before = words.slice(0, from);
  const counted = before.findLastIndex((word) => howMany(word) > 0);
  const isMore = kind === 'more';
  const last = startOf(before, before.length);
  // "Toast with jam and another one"
  const clause = WITH.has(before[last - 1]?.text ?? '') ? startOf(before, last - 1) : last;
  const told = before.slice(clause).findIndex(({ text }) => !EVERYDAY_WORDS.has(text) && !/^an?$/.test(text));
  // A number in an earlier phrase belongs to another food. Without one in this phrase, the new
  // count goes to its first telling word, past everyday words and "a" or "an".
  const start = isMore && counted < clause ? clause + Math.max(0, told) : counted;
  const word = before[start];
  const count = word ? howMany(word) || (isMore && partOf(word.text)) || 0 : 0;
  // Nothing can be left of, or told apart from, fewer than two, and the part has to be smaller
  // than the count. "More" needs no count, as a food without one is taken as 1.
  if (!word || (!isMore && (count < 2 || count <= part))) return undefined;
  // With a count of 4 and a part of 1, "left" gives 3, "own" 1 and "more" 5. With 2 and 0.5,
  // "less" gives 1.5: one whole and half of the last.
  const all = { left: count - part, own: part, less: count - 1 + part, more: (count || 1) + part }[kind];
  // A word that means two by itself leaves its singular behind the new number, and a word that was
  // no count stays, or the food would be lost.
  const one = oneOfTwo(word.text) ?? (count > 0 ? undefined : word.text);
  return [
    ...before.slice(0, start),
    { ...word, text: String(Math.round(all * 100) / 100) },
    ...(one ? [{ ...word, text: one }] : []),
    ...before.slice(start + 1),
    ...words.slice(end),
  ];
}

const howMany = (word: Word): number => (oneOfTwo(word.text) ? 2 : numberOf(word.text));

/** "Four eggs, two without yolk" are two eggs, and two without it. */
export const withSomeApart = (words: readonly Word[]): readonly Word[] =>
  withSomeWithout(withOneInPart(words));

function withSomeWithout(words: readonly Word[]): readonly Word[] {
  const said = withCountFirst(words);
  for (const place of said.keys()) {
    // Skips "of them" and the like, so that in "two of them without" the count found is "two".
    const some = lastBut(said, place, ({ text }) => OF_THEM.has(text));
    if (!isWithoutAt(said, place) || countAt(said, some) === 0) continue;
    const before = lastBut(said, some, ({ text }) => isJoint(text));
    const start = startOf(said, before + 1);
    // The whole has to be a number above 1 in the phrase right before the smaller count.
    const all = said.findIndex((word, at) => at >= start && at <= before && numberOf(word.text) > 1);
    const food = said.slice(all + 1, before + 1);
    const rest = countAt(said, all) - countAt(said, some);
    // "Two eggs, two without yolk" leaves no others, so nothing is split.
    if (all < 0 || food.length === 0 || !(rest > 0)) continue;
    // "Four eggs, two without yolk" becomes "2 eggs, two eggs without yolk": the food is repeated,
    // and a comma keeps the halves apart. The rest is read on from "without", which has no count
    // before it there and so can't match again.
    return [
      ...said.slice(0, all),
      { ...(said[all] as Word), text: String(rest) },
      ...food,
      { ...(said[some] as Word), text: ',' },
      said[some] as Word,
      ...food,
      ...withSomeWithout(said.slice(place)),
    ];
  }
  return said;
}

/** "بيضات من غير صفار اتنين منهم" */
function withCountFirst(words: readonly Word[]): readonly Word[] {
  const of = words.findIndex(
    ({ text }, place) =>
      /^منه[ما]$/.test(text) && countAt(words, place - 1) > 0 && isJoint(words[place + 1]?.text),
  );
  // Moves the count and its "of them" in front of "without", the order that withSomeWithout reads,
  // but only within one phrase.
  const without = words.findLastIndex((_, place) => place < of - 1 && isWithoutAt(words, place));
  if (without < startOf(words, of)) return words;
  return [
    ...words.slice(0, without),
    ...words.slice(of - 1, of + 1),
    ...words.slice(without, of - 1),
    ...words.slice(of + 1),
  ];
}

const isWithoutAt = (words: readonly Word[], place: number): boolean =>
  WITHOUT.test(words[place]?.text ?? '') ||
  (words[place]?.text === 'من' && /^(?:غير|دون)$/.test(words[place + 1]?.text ?? ''));

/** The last place before another one whose word isn't such. */
const lastBut = (words: readonly Word[], end: number, isSuch: (word: Word) => boolean): number =>
  words.slice(0, Math.max(0, end)).findLastIndex((word) => !isSuch(word));

/**
 * A place outside the list counts 0, so a search that found nothing, at -1, needs no check of its
 * own.
 */
const countAt = (words: readonly Word[], place: number): number => {
  const word = words[place];
  return word ? numberOf(word.text) : 0;
};
