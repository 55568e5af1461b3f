import { onceEach } from '@velmo/contracts';
import type { FoodRecord } from '../foods/food';
import { animalOf } from '../foods/plate-traits';
import { normalizeFoodSearch } from '../search/normalize-food-search';
import { foodNamed, isMadeOtherwise, type Pantry, tellsOfFat } from './food-named';
import { foodNames, holds, isCalled, isKnownAs, mainRoots } from './food-names';
import { doubted } from './how-sure';
import { amountIn, itemOf, type MealTextItem } from './match-food';
import { isMeat, unjoined } from './word-kinds';

/**
 * Compares what was told of a food with the food that was found. One with another meat than was told, or with a meat where
 * something else was told, gives way to the dish of that name that has it in it; if there is none, the food is in doubt.
 */
export function asTold(item: MealTextItem, told: readonly string[], pantry: Pantry): MealTextItem {
  const lacking = told.filter((word) => isLacking(item.food, word, told, pantry)).map(unjoined);
  if (lacking.length === 0) return item;
  const other = lacking
    .map((word) => sameWith(item, word, pantry))
    .find((food) => food && !lacking.some((word) => isLacking(food, word, told, pantry)));
  return other ? { ...item, ...itemOf(item.phrase, other, 0) } : doubted(item, 'changed');
}

/** Whether a food has nothing of what a word tells. */
export function isLacking(food: FoodRecord, said: string, told: readonly string[], pantry: Pantry): boolean {
  const word = unjoined(said);
  if (tellsOfFat(word)) return isMadeOtherwise(food, word);
  const isOther = isMeat(word) ? isOfOtherMeat(food, word, told) : hasMeatUntold(food, told);
  if (!isOther) return false;
  const named = foodNamed(word, pantry)?.food;
  // "صالونة خضار" has no chicken, though the one with it has vegetables too.
  const isOfVegetables =
    VEGETABLES.test(named?.id ?? '') && !isCalled(withoutExplained(food), word, pantry.foods);
  // There is no chicken in a molokhia that is made with its broth.
  const isHeld =
    isMeat(word) || named?.meta?.group === 'eggs'
      ? isCalled(food, word, pantry.foods) ||
        mainRoots(food, pantry.foods).has(foodNames(pantry.foods).rootOf(word))
      : holds(food, word, pantry.foods);
  if (!isOfVegetables && isHeld) return false;
  if (named === food) return false;
  return (
    isMeat(word) ||
    isOfVegetables ||
    (IN_PLACE_OF_MEAT.test(named?.meta?.group ?? '') && !isKnownAs(food, word, pantry.foods))
  );
}

/** Whether what is known of a food's animal leaves it open that a meat is in it. */
function isOfOtherMeat(food: FoodRecord, word: string, told: readonly string[]): boolean {
  const animal = animalOf(food);
  if (FISH.test(word)) return animal !== 'fish';
  if (word === 'beef' && /\b(?:lamb|mutton)\b/i.test(food.names.en) && !/beef|meat/i.test(food.names.en))
    return true;
  if (!ANY_MEAT.test(word))
    return !(WHICH_MEAT.test(word) && animal === 'meat' && !/ beef|^beef/i.test(food.names.en));
  // "لحم بط" is duck.
  const isBird = (one = '') => isMeat(one) && !ANY_MEAT.test(one) && !WHICH_MEAT.test(one);
  const words = told.map(unjoined);
  const isOfBird = words.some((one, at) => one === word && (isBird(words[at - 1]) || isBird(words[at + 1])));
  return animal !== 'meat' && !isOfBird;
}

/** Whether a dish is called after a meat that nobody told of: who says "kabsa" gets the one with chicken. */
export const hasMeatUntold = (food: FoodRecord, told: readonly string[]): boolean =>
  food.meta?.kind === 'dish' && isCalledAfterMeat(food) && !told.some((word) => isMeat(unjoined(word)));

const isCalledAfterMeat = onceEach(({ names }: FoodRecord): boolean =>
  normalizeFoodSearch(names.en).split(' ').some(isMeat),
);

const withoutExplained = ({ names, ...food }: FoodRecord): FoodRecord => ({
  ...food,
  names: { ...names, en: names.en.replace(/ \(.*/, '') },
});
const VEGETABLES = /^mixed-vegetables/;
const IN_PLACE_OF_MEAT = /^(?:vegetables|legumes|cheese|eggs|side)$/;

const ANY_MEAT = /^(?:لحمه?|لحوم|meat|beef)$/;
const FISH = /^(?:سمك\S*|fish|seafood)$/;
const WHICH_MEAT = /^(?:ضاني|ضان|خروف|غنم|بتلو|عجل|جملي|lamb|mutton)$/;

const NEAR = 0.5;

/** The dish of the same name, as it was said or as it is written, with something else in it. */
export function sameWith(
  { food, phrase }: Pick<MealTextItem, 'food' | 'phrase'>,
  inside: string,
  pantry: Pantry,
): FoodRecord | undefined {
  if (food.meta?.kind !== 'dish') return undefined;
  const { ar, en, arEG = ar } = food.names;
  const isLatin = /[a-z]/.test(inside);
  for (const name of [amountIn(phrase).amount.rest, ...(isLatin ? [en] : [arEG, ar])]) {
    const plain = normalizeFoodSearch(name.replace(/ ?\([^)]*\)/g, ''))
      .split(' ')
      .filter((word) => !isMeat(unjoined(word)) && word !== 'with');
    const named = foodNamed((isLatin ? [inside, ...plain] : [...plain, inside]).join(' '), pantry);
    const other = named && named.cost < NEAR && named.food !== food ? named.food : undefined;
    const isDish = other?.meta?.kind === 'dish' || /^broth-|^eg-chicken-soup$/.test(other?.id ?? '');
    if (other && isDish && (holds(other, inside, pantry.foods) || isKnownAs(other, inside, pantry.foods)))
      return other;
  }
  return undefined;
}
