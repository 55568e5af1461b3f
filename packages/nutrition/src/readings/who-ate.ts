import { EVERYDAY_WORDS } from './everyday-words';
import type { Pantry } from './food-named';
import { foodNames, foodWordKind } from './food-names';
import { AND, bareOf, isJoint, textOf, type Word } from './joints';
import { isAmountWord, isCountOrMeasure } from './phrase-words';
import { isFood } from './read-phrase';
import { DEEDS } from './spoken-words';
import { isOfAmounts, isOfOthers } from './told-of-food';

/** Each begins a clause of its own. */
const EDGE = /^(?:,|while|whereas|but|so|بس|لكن|بينما)$/;
const isEdge = (word: Word | undefined): boolean => !word || EDGE.test(word.text) || AND.has(word.text);
const MINE = /^(?:i|me|we|انا|احنا|نحن)$/;
const THEY = /^(?:he|she|they|هو|هي|هما?)$/;
const ONE_OF_THEM = /^(?:واحده?|التانيه?|الباقي|one|others?)$/;
const WHOSE = /^(?:my|the|our|his|her)$/;
/** What others did who had food of their own. */
const THEY_ATE =
  /^(?:اكل(?:ت|وا?)?|كل(?:ت|وا?)?|ا?خد(?:ت|وا?)?|شرب(?:ت|وا?)?|طلب(?:ت|وا?)?|ا?ت?(?:عش|غد|سحر|فطر)(?:ي|ت|وا?)?|ate|had|having|drank|took|ordered|got)$/;
/** "Nuts", "free of" and "a pair" are written as a husband and an uncle are, and some foods are called after a father. */
const NOBODY = /^(?:جوز(?:ه|ات|تين|ايه)?|زوج(?:ين)?|خالي|مرات)$/;
const CALLED_SO = /^(?:غنوج|جونز|نودلز)$/;

/** "Tuna, and my wife had chicken and rice" is tuna: what others had by themselves, up to where it is about oneself again. */
export function withoutFoodOfOthers(words: readonly Word[], pantry: Pantry): readonly Word[] {
  for (const start of words.keys()) {
    const end = endOfTheirs(words, start, pantry);
    if (end === undefined) continue;
    const comma = { ...(words[start] as Word), text: ',' };
    const rest = words.slice(end);
    const isFoodWord = (word: Word) => isOneFood(word, pantry);
    // "My wife had most of the curry, I had a cup" is a cup of it.
    const isNamed = rest.some(
      ({ text }) => !isAmountWord(text) && !EVERYDAY_WORDS.has(text) && foodWordKind(text, pantry.foods),
    );
    const isOfIt = start === 0 && !isNamed && rest.some(({ text }) => isCountOrMeasure(text));
    const theirs = isOfIt ? words.slice(start, end).filter(isFoodWord) : [];
    return withoutFoodOfOthers([...words.slice(0, start), ...theirs, comma, ...rest], pantry);
  }
  return words;
}

const isOneFood = ({ text }: Word, { foods }: Pantry): boolean =>
  !isAmountWord(text) && !isOfOthers(text) && foodWordKind(bareOf(text), foods) === 'food';

/** Where that ends which somebody had who is named at a place. */
function endOfTheirs(words: readonly Word[], start: number, pantry: Pantry): number | undefined {
  let at = WHOSE.test(words[start]?.text ?? '') ? start + 1 : start;
  // "ماما وبابا"
  const isOtherAt = (place: number) => isOfOthers(words[place]?.text ?? '');
  while (isOtherAt(at) && AND.has(words[at + 1]?.text ?? '') && isOtherAt(at + 2)) at += 2;
  const told = [words[at]?.text ?? '', words[at + 1]?.text ?? ''] as const;
  // "أكل زوجي البرجر"
  const [next, who] = THEY_ATE.test(told[0]) && isOfOthers(told[1]) ? told : ([told[1], told[0]] as const);
  const isSomebody = isOfOthers(who) || (ONE_OF_THEM.test(who) && THEY_ATE.test(next));
  if (!isEdge(words[start - 1]) || !isSomebody || NOBODY.test(who) || CALLED_SO.test(next)) return undefined;
  const before = words.slice(0, Math.max(0, start - 1));
  // "My wife and I", "انا ومراتي"
  const last = before.at(-1)?.text ?? '';
  const isTogether = MINE.test(last) || (isOfOthers(last) && !THEY.test(who));
  if (AND.has(words[start - 1]?.text ?? '') && isTogether) return undefined;
  const from = THEY_ATE.test(next) ? at + 2 : at + 1;
  const line = words.findIndex(({ isLine }, place) => place >= from && isLine);
  const rest = words.slice(from, line < 0 ? undefined : line);
  const isToldOfMe = ({ text }: Word, place: number) => isEdge(rest[place - 1]) && MINE.test(text);
  const me = rest.findIndex(isToldOfMe);
  const ate = rest.findIndex(({ text }, place) => place > 0 && isEdge(rest[place - 1]) && DEEDS.has(text));
  // "شربت" is what I did, and what she did where it is told of me later.
  const isOfHer = me >= 0 && /ت$/.test(next);
  const mine = ate >= 0 && !isOfHer && !(me >= 0 && me < ate) ? ate : me;
  const comma = rest.findIndex(({ text }) => text === ',');
  const length = mine >= 0 ? mine : comma >= 0 ? comma : rest.length;
  const theirs = rest.slice(0, length);
  const isFoodWord = (word: Word) => isOneFood(word, pantry);
  const { rootOf } = foodNames(pantry.foods);
  const named = new Set(before.map(({ text }) => rootOf(bareOf(text))));
  // "Pizza and chips, my son had the chips" tells of what is left.
  const isNamed = theirs.some(isFoodWord) || isFood(textOf(theirs), pantry);
  if (!isNamed || theirs.some((word) => isFoodWord(word) && named.has(rootOf(bareOf(word.text)))))
    return undefined;
  if (from > at + 1) return from + length;
  // "My wife chicken" tells of her food only beside one's own.
  const isBeside = mine >= 0 || before.some(isFoodWord);
  const [first] = theirs;
  const isNamedNext =
    first !== undefined &&
    !isJoint(first.text) &&
    !isOfAmounts(first) &&
    (isFoodWord(first) || isAmountWord(first.text));
  return isBeside && isNamedNext ? from + length : undefined;
}
