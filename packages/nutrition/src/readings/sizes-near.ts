import type { FoodPortion } from '../foods/food';
import type { MealTextItem } from './match-food';
import { PIECE, PLATES, SLICE, SPOON } from './measures';
import { type NamedPortion, namedPortions } from './named-portions';
import { LARGE, SMALL } from './portion-grams';

/** An amount that may have been meant: so many of a portion, or less or more than what was taken. */
export type NearSize = {
  readonly grams: number;
  readonly count: number;
  readonly portion: FoodPortion | 'smaller' | 'larger';
};

/** How much more or less than what was read somebody may have meant. */
const MOST_OFF = 3;
/** Sizes that are further apart are told, where that matters. */
const MOST_ALIKE = 0.25;
const LEAST_KCAL = 60;

/** A smaller amount, the very one, and a larger one: other sizes of what was said, or else other portions of the food. */
export function sizesNear(item: MealTextItem): readonly NearSize[] {
  // Who weighed it needs no plates to choose from.
  if (item.amount === 'grams') return [];
  const sizes = sizesOfOne(item);
  const known = (sizes.length > 0 ? sizes : portionsOf(item)).filter(
    ({ grams }) => grams >= item.grams / MOST_OFF && grams <= item.grams * MOST_OFF,
  );
  const isKnown = !isBulk(item) || known.some((size) => isAnother(size, item));
  const near = [...known, ...(isKnown ? [] : unnamedOf(item))].sort((one, other) => one.grams - other.grams);
  // Who had "mahshi" may have had two of them as well as four.
  const isAnyNumber = item.quantity === 1 && (takenOf(item)?.quantity ?? 1) > 1;
  const nearest = (others: readonly NearSize[]) =>
    (isAnyNumber && others.find((other) => isAnother(other, item))) || others[0];
  return [
    nearest(near.filter(({ grams }) => grams < item.grams).reverse()),
    near.find(({ grams }) => grams === item.grams),
    nearest(near.filter(({ grams }) => grams > item.grams)),
  ].filter((size) => size !== undefined);
}

/** Whether the words leave open which of a food's sizes it was, or how many pieces, so that the usual one was taken. */
export function isSizeOpen(item: MealTextItem): boolean {
  const { isSized, quantity } = item;
  const isCounted = quantity !== 1 || (takenOf(item)?.quantity === 1 && !isAnyAmount(item));
  if (isSized || (isCounted && sizesOfOne(item).length === 0)) return false;
  return sizesNear(item).some((near) => isAnother(near, item));
}

/** "Fish" may be any amount of it, where a sandwich or a banana is one. */
const isBulk = ({ food, isUnsaid }: MealTextItem): boolean =>
  !!isUnsaid && !COMES_AS_ONE.test(food.meta?.group ?? '');
const COMES_AS_ONE =
  /^(?:bread|sandwich|fast_food|fruits|drinks?|pastry|sweets|dessert|snacks?|protein_products)$/;

/** Nor does "bread" tell how many. */
const isAnyAmount = (item: MealTextItem): boolean =>
  isBulk(item) || (!!item.isUnsaid && BREAD.test(item.phrase));
const BREAD = /(?:^| )[وب]?(?:ال)?(?:عيش|خبز|توست|bread|toast)(?= |$)/i;

function isAnother({ grams }: NearSize, { food, grams: taken }: MealTextItem): boolean {
  const off = Math.abs(grams - taken);
  const kcal = ((food.nutrientsPer100g.energyKcal ?? 0) * off) / 100;
  return off > MOST_ALIKE * taken && kcal >= LEAST_KCAL;
}

const takenOf = ({ food, grams }: MealTextItem): NamedPortion | undefined =>
  namedPortions(food).find(({ all }) => Math.round(all) === grams);

const portionsOf = ({ food }: MealTextItem): readonly NearSize[] =>
  food.portions.map((portion) => ({ portion, count: 1, grams: Math.round(portion.grams) }));

/** The same number of plates or pieces, small and large. */
function sizesOfOne(item: MealTextItem): readonly NearSize[] {
  const { food, grams, quantity: count } = item;
  const ones = namedPortions(food).filter(({ quantity }) => quantity === 1);
  const taken = ones.find(({ all }) => Math.round(count * all) === grams);
  if (!taken || count < 1 || taken.measure === SPOON) return [];
  const { id, measure, size } = taken;
  const alike = ones.filter((other) => other.measure === measure && (measure || other.size !== size));
  const known: readonly NearSize[] = food.portions
    .filter((portion) => portion.id === id || alike.some((other) => other.id === portion.id))
    .map((portion) => ({ portion, count, grams: Math.round(count * portion.grams) }));
  const unnamed = count === 1 && !size && COME_IN_SIZES.has(measure) ? unnamedOf(item) : [];
  const sizes = unnamed
    .filter(
      (one) => !known.some((other) => other.grams !== grams && other.grams < grams === one.grams < grams),
    )
    .concat(known);
  // Two eggs are rather one or three than two small ones.
  return sizes.some((other) => isAnother(other, item)) ? sizes : [];
}

/** What is served or cut so, where a loaf, a can or an egg is much like another. */
const COME_IN_SIZES: ReadonlySet<string | undefined> = new Set([...PLATES, PIECE, SLICE]);
const UNNAMED = [
  ['smaller', SMALL],
  ['larger', LARGE],
] as const;
const unnamedOf = ({ grams, quantity }: MealTextItem): readonly NearSize[] =>
  UNNAMED.map(([portion, share]) => ({
    portion,
    count: quantity,
    grams: 5 * Math.round((share * grams) / 5),
  }));
