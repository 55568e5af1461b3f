/*
 * Rewrites the words of a meal where somebody takes a food back, so that the rest of the reading
 * meets the food that was meant. A phrase such as "no, sorry" parts the words around it into a
 * wrong stretch before and a right one after. What a food comes with is put right first; failing
 * that, the whole food is replaced, and may hand on its amount or its kind. After a change the
 * search starts again on the new list, as the old positions no longer hold.
 */
import { oneOfTwo } from '../search/typed-amount';
import { EVERYDAY_WORDS } from './everyday-words';
import { foodNamed, type Pantry } from './food-named';
import { foodNames, foodWordKind, holds, isJoinedOn } from './food-names';
import { endOf, startOf, textOf, WITH, type Word } from './joints';
import { amountIn } from './match-food';
import { isAmountWord } from './phrase-words';
import { isFood } from './read-phrase';
import { type Match, matchIn, saidIn, sayings } from './sayings';
import { JOINING_WORDS, SPREADS } from './word-kinds';

/** How somebody takes back the food before it. */
const TAKEN_BACK = sayings(`
  ,? no|sorry|oops|oh|wait? no|sorry|wait? ,? i mean|meant , = x
  ,? no|sorry|oops|oh|wait? no|sorry|wait? ,? i mean|meant = x
  , no|sorry|oops|oh|wait? no|sorry|wait? ,? actually it? was? = x
  actually it? was? = x
  , no|oh|sorry wait ,? = x
  , no|oh sorry ,? = x
  no|oh|sorry wait ,? actually? it was = x
  , sorry|oops|wait , = x
  , no , = without
  ,? لا|لأ? لا|لأ? ,? قصدي|اقصد ,? = x
  , لا , = without
  ,? لا = without
  ,? لا لا ,? = x
`);

/** What is of one kind whatever is in it, so that its filling alone may be put right. */
const KINDS =
  /^(?:سندوتش\S*|عصير|شوربه|سلطه|بيتزا|شاورما|sandwich(?:es)?|toasties?|wraps?|rolls?|bagels?|juice|soup|salad)$/;

const IN_JUICE = /^(?:fruits|vegetables)$/;
/**
 * "Cheese sandwich, no, chicken" is still a sandwich, but a drink is in none of these groups and
 * takes the place of the whole sandwich.
 */
const IN_OTHERS = /^(?:meat|poultry|fish_seafood|cheese|eggs|legumes|vegetables|street_food|breakfast)$/;

/** "Rice and chicken, I mean beef" are rice and beef; the amount stays where none is said anew. */
export function withFoodsCorrected(words: readonly Word[], pantry: Pantry): readonly Word[] {
  for (const saying of saidIn(words, TAKEN_BACK))
    for (let match = matchIn(words, saying); match; match = matchIn(words, saying, match.start + 1)) {
      const start = startOfFood(words, match.start, pantry);
      const end = endOf(words, match.end);
      // This goes first: in "tea with milk, no, without milk" the stretch before the phrase may be
      // just the milk, and swapping that would lose what was said of the tea.
      const put = withPartCorrected(words, match, pantry);
      if (put) return withFoodsCorrected(put, pantry);
      const wrong = words.slice(start, match.start);
      const right = words.slice(match.end, end);
      if (!isFoodIn(wrong, pantry) || !isFoodIn(right, pantry)) continue;
      // "Coffee, no, sugar"
      const isAdded =
        (SPREADS.test(textOf(right)) && !SPREADS.test(textOf(wrong))) || isInIt(wrong, right, pantry);
      // "No" may also mean "without" here, so sugar after coffee, or onion after koshary, doesn't
      // replace the dish.
      if (isAdded && saying.meant.includes('without')) continue;
      const corrected = [...words.slice(0, start), ...putRight(wrong, right, pantry), ...words.slice(end)];
      // A correction drops the phrase that called for it, so the list gets shorter and the
      // recursion ends.
      return withFoodsCorrected(corrected, pantry);
    }
  return words;
}

const WITHOUT = /^(?:من غير|بدون|بلا|without|no)(?= |$)/;

/** "Tea with milk, no, without milk" and "كنافة بالقشطة، لا بالمكسرات" put right what is in a food, and name no other. */
function withPartCorrected(words: readonly Word[], { start, end }: Match, { foods }: Pantry) {
  const isPart = ({ text }: Word) => WITH.has(text) || isJoinedOn(text, foods);
  // A comma ends the search too, so that a part from an earlier clause is not taken; it then fails
  // the test of the first word below.
  const at = words.slice(0, start).findLastIndex((word) => isPart(word) || word.text === ',');
  const [first, ...others] = words.slice(at, start);
  const right = words.slice(end);
  if (!first || !right[0] || !isPart(first)) return undefined;
  // Counted in words, as "من غير" is two of them and "without" is one.
  const without = WITHOUT.exec(textOf(right))?.[0].split(' ').length;
  if (!without) return isPart(right[0]) ? [...words.slice(0, at), ...right] : undefined;
  const { rootOf } = foodNames(foods);
  // A joined "بال" or "ب" is part of the word itself, so it is cut off to leave the bare
  // ingredient.
  const part = others.length > 0 ? others : [{ ...first, text: first.text.replace(/^بال|^ب/, '') }];
  const left = right.slice(without, endOf(right, without));
  const isSame = left.every(({ text }, place) => rootOf(text) === rootOf(part[place]?.text ?? ''));
  // "Tea with milk, no, without milk" and a bare "no, without" both give "tea without milk"; "no,
  // without sugar" keeps the milk and adds to it.
  return [
    ...words.slice(0, isSame ? at : start),
    ...right.slice(0, without),
    ...(left.length > 0 ? [] : part),
    ...right.slice(without),
  ];
}

/** "Rice with vermicelli" is one food, though a joining word stands in it. */
function startOfFood(words: readonly Word[], end: number, pantry: Pantry): number {
  const start = startOf(words, end);
  const whole = startOf(words, start - 1);
  const isOne =
    start > 1 &&
    start < end &&
    words[start - 1]?.text !== ',' &&
    isFood(textOf(words.slice(whole, end).filter(isTold)), pantry);
  return isOne ? whole : start;
}

/** "كشري لا بصل" */
function isInIt(wrong: readonly Word[], right: readonly Word[], pantry: Pantry): boolean {
  const dish = foodNamed(amountIn(textOf(wrong)).query, pantry)?.food;
  return dish?.meta?.kind === 'dish' && right.every(({ text }) => holds(dish, text, pantry.foods));
}

const isFoodWord = (text: string, { foods }: Pantry): boolean =>
  !isAmountWord(text) &&
  !EVERYDAY_WORDS.has(text) &&
  !JOINING_WORDS.has(text) &&
  foodWordKind(text, foods) === 'food';

/** "Full english" has no word that names a food by itself. */
const isFoodIn = (words: readonly Word[], pantry: Pantry): boolean =>
  words.some(({ text }) => isFoodWord(text, pantry)) || isFood(textOf(words.filter(isTold)), pantry);
const isTold = ({ text }: Word): boolean => !isAmountWord(text) && text !== 'of';

/** "Half a loaf, no, a whole one" */
const WHOLE = /^(?:كامله?|whole|full)$/;

function putRight(wrong: readonly Word[], right: readonly Word[], pantry: Pantry): readonly Word[] {
  // An amount said anew stands by itself, so nothing of the wrong food is carried over.
  if (right.some(({ text }) => isAmountWord(text) || oneOfTwo(text) !== undefined || WHOLE.test(text)))
    return right;
  const groupOf = (words: readonly Word[]) => {
    const { query } = amountIn(textOf(words.filter(({ text }) => !EVERYDAY_WORDS.has(text))));
    return foodNamed(query, pantry)?.food.meta?.group ?? '';
  };
  const amount = wrong.filter(({ text }) => isAmountWord(text));
  // A bare "sandwich" has no filling to swap, so its kind is not kept.
  const isFilled = wrong.some(({ text }) => !KINDS.test(text) && isFoodWord(text, pantry));
  const kind = isFilled ? wrong.find(({ text }) => KINDS.test(text)) : undefined;
  const food = right.filter(({ text }) => !EVERYDAY_WORDS.has(text) && !JOINING_WORDS.has(text));
  const inIt = /^عصير|juice/.test(kind?.text ?? '') ? IN_JUICE : IN_OTHERS;
  if (kind && food.length === 1 && inIt.test(groupOf(food)) && !KINDS.test(textOf(food)))
    return /[a-z]/.test(kind.text) ? [...amount, ...food, kind] : [...amount, kind, ...food];
  // Three apples are no three teas.
  return alike(groupOf(wrong)) === alike(groupOf(right)) ? [...amount, ...right] : right;
}

/**
 * Two fillets of chicken may become two of fish, so these count as one group. Foods that aren't
 * found both have an empty group, and so keep the amount as well.
 */
const alike = (group: string): string =>
  group.replace(/^(?:poultry|fish_seafood)$/, 'meat').replace(/s$/, '');
