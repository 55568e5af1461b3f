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
/** "وسابولي الرز" */
const LEFT_ME = /^و?(?:سا?ي?ب|خل)(?:ت|وا?)?لي$/;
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

/** Somebody else who is named at a place, where what they had is told from, and whether it says that they ate. */
type Eater = { readonly from: number; readonly isDone: boolean; readonly isHer: boolean };

function eaterAt(words: readonly Word[], start: number): Eater | undefined {
  if (!isEdge(words[start - 1])) return undefined;
  const textAt = (place: number) => words[place]?.text ?? '';
  const isOtherAt = (place: number) => isOfOthers(textAt(place));
  let at = WHOSE.test(textAt(start)) ? start + 1 : start;
  // "ماما وبابا"
  while (isOtherAt(at) && AND.has(textAt(at + 1)) && isOtherAt(at + 2)) at += 2;
  // "أكل زوجي البرجر"
  const isVerbFirst = THEY_ATE.test(textAt(at)) && isOtherAt(at + 1);
  const [who, verb] = isVerbFirst ? [textAt(at + 1), textAt(at)] : [textAt(at), textAt(at + 1)];
  const isDone = THEY_ATE.test(verb);
  const isSomebody = isOfOthers(who) || (ONE_OF_THEM.test(who) && isDone);
  if (!isSomebody || NOBODY.test(who) || CALLED_SO.test(verb)) return undefined;
  // "My wife and I", "انا ومراتي"
  const last = textAt(start - 2);
  const isTogether = MINE.test(last) || (isOfOthers(last) && !THEY.test(who));
  if (AND.has(textAt(start - 1)) && isTogether) return undefined;
  return { from: isDone ? at + 2 : at + 1, isDone, isHer: /ت$/.test(verb) };
}

/** Where that ends which somebody had who is named at a place. */
function endOfTheirs(words: readonly Word[], start: number, pantry: Pantry): number | undefined {
  const eater = eaterAt(words, start);
  if (!eater) return undefined;
  const { from, isDone, isHer } = eater;
  const line = words.findIndex(({ isLine }, place) => place >= from && isLine);
  const rest = words.slice(from, line < 0 ? undefined : line);
  const mine = startOfMine(rest, isHer);
  const comma = rest.findIndex(({ text }) => text === ',');
  const length = [mine, comma, rest.length].find((place) => place >= 0) ?? 0;
  const theirs = rest.slice(0, length);
  const before = words.slice(0, Math.max(0, start - 1));
  const isFoodWord = (word: Word) => isOneFood(word, pantry);
  const { rootOf } = foodNames(pantry.foods);
  const told = new Set(before.map(({ text }) => rootOf(bareOf(text))));
  // "Pizza and chips, my son had the chips" tells of what is left.
  const isNamed = theirs.some(isFoodWord) || isFood(textOf(theirs), pantry);
  if (!isNamed || theirs.some((word) => isFoodWord(word) && told.has(rootOf(bareOf(word.text)))))
    return undefined;
  if (isDone) return from + length;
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

/** Where it is about oneself again: "شربت" is what I did, and what she did where more is told of me later. */
function startOfMine(rest: readonly Word[], isHer: boolean): number {
  const me = rest.findIndex(
    ({ text }, place) => LEFT_ME.test(text) || (isEdge(rest[place - 1]) && MINE.test(text)),
  );
  const deeds = rest.flatMap(({ text }, place) =>
    place > 0 && isEdge(rest[place - 1]) && DEEDS.has(text) ? place : [],
  );
  const own = isHer ? deeds.find((place) => rest[place - 1]?.text === ',') : undefined;
  const ate = own ?? deeds[0] ?? -1;
  return ate >= 0 && !(me >= 0 && (isHer || me < ate)) ? ate : me;
}
