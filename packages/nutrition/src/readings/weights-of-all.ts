import { defaultServingGrams } from '../foods/food';
import { oneOfTwo } from '../search/typed-amount';
import { EVERYDAY_WORDS } from './everyday-words';
import { doubted } from './how-sure';
import { isJoint, type Word } from './joints';
import type { MealTextItem } from './match-food';
import { isAmountWord, isCountOrMeasure } from './phrase-words';

/** A food with the words that it was read in. */
export type ReadItem = MealTextItem & { readonly from?: readonly Word[] };

/** What is said to weigh so much together has the share of it that it would have by itself. */
export function weighedTogether(items: readonly ReadItem[]): readonly ReadItem[] {
  const ofAll = ({ from }: ReadItem) => from?.find(({ gramsOfAll }) => gramsOfAll)?.gramsOfAll;
  return items.map((item) => {
    const all = ofAll(item);
    if (!all) return item;
    const sum = items.reduce((grams, other) => grams + (ofAll(other) === all ? other.grams : 0), 0);
    const { share = 1 } = item.from?.find((word) => word.share !== undefined) ?? {};
    return { ...item, grams: Math.max(1, Math.round((item.grams * all * share) / sum)) };
  });
}

/** What one eats beside a plate, unless it is told to be with it. */
const BESIDE_A_PLATE = /^(?:dessert|sweets|fruits|snacks?|dairy|cheese)$/;
const DRINKS = /^drinks?$/;
const MUCH = 0.3;

/**
 * "Fried rice with egg and peas 250 g" weighs so much as a whole, where "rice with chicken 200 g" has so much chicken:
 * whichever is nearer to what one eats. Of foods that are only joined by "and" the last has it, and is to be checked.
 */
export const withPlateWeighed = (items: readonly ReadItem[]): readonly ReadItem[] =>
  items
    .flatMap(({ joint }, at) => (at === 0 || joint === undefined ? at : []))
    .flatMap((start, at, starts) => plateWeighed(items.slice(start, starts[at + 1])));

function plateWeighed(plate: readonly ReadItem[]): readonly ReadItem[] {
  const last = plate.at(-1);
  const weight = last?.from?.findLast(({ text }) => /^\d/.test(text))?.place ?? 0;
  const isBehind = last?.from?.every(({ text, place }) => place <= weight || isAmountWord(text));
  const isOfAll =
    last?.amount === 'grams' &&
    isBehind &&
    plate.length > 1 &&
    plate.every((item) => item === last || !hasAmount(item)) &&
    !plate.some(
      ({ food: { meta }, joint }, at) =>
        DRINKS.test(meta?.group ?? '') ||
        (at > 0 && joint !== 'with' && BESIDE_A_PLATE.test(meta?.group ?? '')),
    );
  if (!last || !isOfAll) return plate;
  const usual = defaultServingGrams(last.food);
  const all = plate.reduce((sum, item) => sum + (item === last ? usual : item.grams), 0);
  const offBy = (grams: number) => Math.abs(Math.log(last.grams / grams));
  if (offBy(usual) - offBy(all) < MUCH) return plate;
  if (!plate.some(({ joint }) => joint === 'with')) return [...plate.slice(0, -1), doubted(last, 'portion')];
  const share = last.grams / all;
  return plate.map((item) => ({
    ...item,
    grams: Math.max(1, Math.round(share * (item === last ? usual : item.grams))),
  }));
}

/** Whether somebody typed how much; the usual amount of a country stands where its food was typed. */
export const hasAmount = ({ from = [] }: ReadItem): boolean => {
  const named = from.filter(({ text }) => !isAmountWord(text) && !EVERYDAY_WORDS.has(text) && !isJoint(text));
  const isUsual = (at: number) => named.length > 0 && named.every(({ place }) => place === at);
  return from.some(
    ({ text, place }) => (isCountOrMeasure(text) && !isUsual(place)) || oneOfTwo(text) !== undefined,
  );
};
