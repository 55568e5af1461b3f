import { MEAL_TEXT_NUMBER_WORDS } from '../search/amount-words';
import { saysHowMany } from '../search/typed-amount';
import { isJoint, startOf, type Word } from './joints';

const OF_THEM = new Set('منهم منها of them which were are بس just only'.split(' '));
const WITHOUT = /^(?:بدون|بلا|without|no|minus)$/;

/** "Four eggs, two without yolk" are two eggs, and two without it. */
export function withSomeApart(words: readonly Word[]): readonly Word[] {
  const said = withCountFirst(words);
  for (const place of said.keys()) {
    const some = lastBut(said, place, ({ text }) => OF_THEM.has(text));
    if (!isWithoutAt(said, place) || countOf(said[some]) === 0) continue;
    const before = lastBut(said, some, ({ text }) => isJoint(text));
    const start = startOf(said, before + 1);
    const all = said.findIndex((word, at) => at >= start && at <= before && countOf(word) > 1);
    const food = said.slice(all + 1, before + 1);
    const rest = countOf(said[all]) - countOf(said[some]);
    if (all < 0 || food.length === 0 || !(rest > 0)) continue;
    return [
      ...said.slice(0, all),
      { ...(said[all] as Word), text: String(rest) },
      ...food,
      { ...(said[some] as Word), text: ',' },
      said[some] as Word,
      ...food,
      ...withSomeApart(said.slice(place)),
    ];
  }
  return said;
}

/** "بيضات من غير صفار اتنين منهم" */
function withCountFirst(words: readonly Word[]): readonly Word[] {
  const of = words.findIndex(
    ({ text }, place) =>
      /^منه[ما]$/.test(text) && countOf(words[place - 1]) > 0 && isJoint(words[place + 1]?.text),
  );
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

const countOf = (word: Word | undefined): number =>
  word && saysHowMany(word.text) ? (MEAL_TEXT_NUMBER_WORDS.get(word.text) ?? Number(word.text)) : 0;
