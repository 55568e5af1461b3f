import { MEASURE_WORDS } from '../search/amount-words';
import { AND_A_PART, isUnit, oneOfTwo, saysHowMany } from '../search/typed-amount';
import { EVERYDAY_WORDS } from './everyday-words';
import type { Pantry } from './food-named';
import { foodWordKind, isJoinedOn } from './food-names';
import { bareOf, endOf, isJoint, startOf, WITH, type Word } from './joints';
import { JOINING_WORDS } from './word-kinds';

const NO = new Set('لا قصدي اقصد اسف اسفه no wait sorry actually oops mean meant make'.split(' '));
/** What else may stand between a number and the one in its place. */
const BETWEEN = new Set(
  'هما كانوا كانو كانت كان اكلت كلت شربت خدت تقريبا حوالي i it that this was were had ate a an about around more like'.split(
    ' ',
  ),
);
const SPOON = 'معلقه';
const ONLY = new Set('بس فقط منهم only just of them'.split(' '));

const NOT = /^(?:مش|مو|موش|mesh|mish|not)$/;
/** What may stand between the number that is denied and the right one. */
const RATHER = /^(?:,|but|لا|just|only|بس)$/;

/** "Not two loaves, one" takes back the two as "two loaves, no, one" does. */
export function withDeniedFirst(words: readonly Word[]): readonly Word[] {
  const isHowMuch = ({ text }: Word) => isAmount(text) || /^(?:an?|of)$/.test(text);
  for (const [place, { text }] of words.entries()) {
    const first = words[place + 1];
    if (!NOT.test(text) || !first || !(isHowMuch(first) || oneOfTwo(first.text))) continue;
    const told = words.slice(place + 1);
    // The food is in "بيضتين" too.
    const food = oneOfTwo(first.text) ? 1 : told.findIndex((word) => !isHowMuch(word));
    const isOther = ({ text: other }: Word) =>
      isJoint(other) ||
      RATHER.test(other) ||
      (isAmount(other) && !AND_A_PART.test(other)) ||
      oneOf(other) === oneOf(first.text);
    const end = food < 0 ? -1 : told.findIndex((word, at) => at >= food && isOther(word));
    const start = end < 0 ? -1 : told.findIndex((word, at) => at >= end && !RATHER.test(word.text));
    const wrong = told.slice(0, end);
    const right = start < 0 ? [] : told.slice(start, endOf(told, start));
    const named = new Set(wrong.map((word) => oneOf(word.text)));
    const isSame = right.every(
      (word) => isHowMuch(word) || named.has(oneOf(word.text)) || ONLY.has(word.text),
    );
    // A fish finger is none of a fish.
    const isTold = right.some((word) => saysHowMany(word.text) || named.has(oneOf(word.text)));
    if (!isTold || !isSame) continue;
    const before = words.slice(0, place);
    return [
      ...before.slice(0, before.findLastIndex((word) => !NO.has(word.text)) + 1),
      ...wrong,
      { ...first, text: 'لا' },
      ...withDeniedFirst(told.slice(start)),
    ];
  }
  return words;
}

/** "Two samosas, no wait, three" are three, and "200 g of rice, sorry, 250 g" weighs 250. */
export function withNumbersCorrected(words: readonly Word[], pantry: Pantry): readonly Word[] {
  for (const place of words.keys()) {
    const no = endOfWrong(words, place);
    if (no === 0) continue;
    const start = startOfCounted(words, no);
    const end = endOf(words, place);
    const wrong = words.slice(start, no);
    const told = words.slice(place, end).filter((word) => !ONLY.has(word.text));
    const details = detailsBehind(told, pantry);
    const right = told.slice(0, told.length - details.length);
    const spoon = wrong.findIndex(
      ({ text }) => /^ب/.test(text) && MEASURE_WORDS.get(text.slice(1)) === SPOON,
    );
    // "شاي بمعلقه سكر لا معلقتين", and "لا تلاته"
    if (spoon >= 0 && details.length === 0 && right.every(({ text }) => isAmount(text))) {
      const [first, ...others] = right as [Word, ...Word[]];
      const joined = isUnit(first.text)
        ? [{ ...first, text: `ب${first.text}` }, ...others]
        : [{ ...first, text: 'ب' }, first, others[0] ?? { ...first, text: SPOON }];
      const corrected = [...wrong.slice(0, spoon), ...joined, ...wrong.slice(spoon + 1)];
      return withNumbersCorrected([...words.slice(0, start), ...corrected, ...words.slice(end)], pantry);
    }
    const named = new Map(wrong.map(({ text }) => [oneOf(text), text]));
    // "بيضه" and "بيضتين" tell how many by themselves.
    const isCounted = ({ text }: Word) => {
      const before = named.get(oneOf(text));
      return before !== undefined && (oneOfTwo(text) ?? oneOfTwo(before)) !== undefined && before !== text;
    };
    const amount = right.filter((word) => isAmount(word.text) || isCounted(word));
    if (!amount[0] || amount[0] !== right[0]) continue;
    // "One egg, no, two boiled eggs" says all of it anew; "two eggs, no three toasts" are other foods.
    const isSame = right.every((word) => isAmount(word.text) || named.has(oneOf(word.text)));
    // So does "two eggs, no, three boiled eggs".
    const again = new Set(right.map(({ text }) => oneOf(text)));
    const isFuller =
      wrong.some(({ text }) => !isAmount(text) && again.has(oneOf(text))) &&
      wrong.every(({ text }) => isAmount(text) || EVERYDAY_WORDS.has(text) || again.has(oneOf(text)));
    // "Two fish fingers, sorry, three fish fingers"
    const isBare = wrong.every(({ text }) => isAmount(text) || EVERYDAY_WORDS.has(text));
    const isWhole = (isBare && !isSame) || (isSame && right.some(({ text }) => !isAmount(text)) && isFuller);
    if (isWhole || (!isSame && (isCounted(amount[0]) || isFuller)))
      return withNumbersCorrected([...words.slice(0, start), ...told, ...words.slice(end)], pantry);
    if (!isSame) continue;
    const isMeasured = amount.some((word) => isUnit(word.text));
    const counted = new Set(amount.map((word) => oneOf(word.text)));
    const food = wrong
      .filter(({ text }) => !saysHowMany(text) && !(isMeasured && isUnit(text)) && !counted.has(oneOf(text)))
      .map((word) => ({ ...word, text: oneOfTwo(word.text) ?? word.text }));
    const talk = food.findIndex((word) => !EVERYDAY_WORDS.has(word.text));
    return withNumbersCorrected(
      [
        ...words.slice(0, start),
        ...food.slice(0, Math.max(0, talk)),
        ...amount,
        ...food.slice(Math.max(0, talk)),
        ...details,
        ...words.slice(end),
      ],
      pantry,
    );
  }
  return words;
}

/** "Two plates of rice with vermicelli, no, three" */
function startOfCounted(words: readonly Word[], end: number): number {
  const start = startOf(words, end);
  const isCounted = words
    .slice(start, end)
    .some(({ text }) => isAmount(text) || oneOfTwo(text) !== undefined);
  const isPart = start > 1 && WITH.has(words[start - 1]?.text ?? '');
  const whole = isPart && !isCounted ? startOf(words, start - 1) : start;
  return words.slice(whole, start).some(({ text }) => isAmount(text)) ? whole : start;
}

/** "Two eggs, no, three fried in butter" tells how the eggs were made; "three fried eggs" names them anew. */
function detailsBehind(told: readonly Word[], { foods }: Pantry): readonly Word[] {
  const first = told.findIndex(({ text }) => !isAmount(text));
  const details = first < 1 ? [] : told.slice(first);
  const isNamed = details.some(
    ({ text }, at) =>
      foodWordKind(text, foods) === 'food' &&
      !isJoinedOn(text, foods) &&
      !JOINING_WORDS.has(details[at - 1]?.text ?? ''),
  );
  return !isNamed && foodWordKind(details[0]?.text ?? '', foods) === 'manner' ? details : [];
}

/** Where that ends which the number at a place takes back; 0 where it takes back nothing. */
function endOfWrong(words: readonly Word[], place: number): number {
  const before = words.slice(0, place);
  const last = before.findLastIndex(({ text }) => text !== ',' && !NO.has(text) && !BETWEEN.has(text));
  return before.slice(last + 1).some(({ text }) => NO.has(text)) && !isJoint(words[last]?.text)
    ? last + 1
    : 0;
}

const isAmount = (word: string): boolean => saysHowMany(word) || isUnit(word) || AND_A_PART.test(word);

const oneOf = (word: string): string =>
  MEASURE_WORDS.get(word) ?? bareOf(oneOfTwo(word) ?? word).replace(/(?<=...)(?:ات|[sه])$/, '');
