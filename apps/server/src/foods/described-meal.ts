/*
 * Turns a description of a meal into foods with weights, ranges and nutrients per 100 g.
 * `parseMealTextLocal` finds the foods, `itemOf` shapes them, and with a previous estimate
 * `corrected` lays the new items over the old. Text in which no food is found gives `isFood:
 * false`, even when old items are returned with it.
 */
import type { MealEstimate } from '@velmo/contracts';
import {
  databaseFoods,
  type FoodRecord,
  type MealTextItem,
  parseMealTextLocal,
  type ResolvedEstimateItem,
} from '@velmo/nutrition';

/** The answer's form, as `resolvedMealEstimateSchema` checks it. */
export type MealAnswer = {
  readonly isFood: boolean;
  readonly dish: { readonly ar: string; readonly en: string };
  readonly items: readonly ResolvedEstimateItem[];
  readonly hiddenExtras: readonly string[];
  readonly question?: { readonly ar: string; readonly en: string };
};

/** How far a portion may lie from what it is taken for. */
const SPREAD = { high: 0.1, medium: 0.25, low: 0.4 } as const;

/** Reads a description by the food database alone: no model, and nothing made up. */
export function describedMeal(
  text: string,
  country: string | undefined,
  previous?: MealEstimate,
): MealAnswer {
  const { items: read } = parseMealTextLocal(text, databaseFoods(), country === undefined ? {} : { country });
  const named = read.map(itemOf);
  const items = previous ? corrected(previous, named) : named;
  const names = items.map(({ nameAr, nameEn }) => ({ ar: nameAr, en: nameEn }));
  return {
    // A correction that names nothing has changed nothing, and says so.
    isFood: named.length > 0,
    dish: {
      ar: names
        .map(({ ar }) => ar)
        .join(' + ')
        .slice(0, 200),
      en: names
        .map(({ en }) => en)
        .join(' + ')
        .slice(0, 200),
    },
    items,
    hiddenExtras: previous?.hiddenExtras ?? [],
  };
}

function itemOf({ food, grams, confidence }: MealTextItem, place: number): ResolvedEstimateItem {
  const spread = SPREAD[confidence];
  // Keeps the weight within 1 to 3000 g. The range is reckoned from the result, and its upper end
  // may pass 3000: 200 g at medium confidence gives 150 to 250.
  const weight = Math.min(3000, Math.max(1, grams));
  return {
    key: `item-${place}`,
    nameEn: food.names.en,
    nameAr: food.names.arEG ?? food.names.ar,
    grams: weight,
    range: [Math.max(1, Math.round(weight * (1 - spread))), Math.round(weight * (1 + spread))],
    preparation: 'unknown',
    confidence,
    foodId: food.id,
    source: 'database',
    estimatePer100: per100Of(food),
    alternatives: [],
  };
}

function per100Of({ nutrientsPer100g: per100, micros }: FoodRecord): ResolvedEstimateItem['estimatePer100'] {
  const { energyKcal, proteinG, carbG, fatG, fiberG, sodiumMg } = per100;
  // A missing nutrient counts as 0, and four of the values are capped. Sugar is taken from
  // `micros`, the others from `nutrientsPer100g`.
  return {
    kcal: Math.min(950, energyKcal ?? 0),
    proteinG: proteinG ?? 0,
    carbG: carbG ?? 0,
    fatG: fatG ?? 0,
    fiberG: Math.min(60, fiberG ?? 0),
    sugarG: Math.min(100, micros?.sugarG ?? 0),
    sodiumMg: Math.min(40_000, sodiumMg ?? 0),
  };
}

/** What the correction names takes the place of what looks like it; all else stays, and new foods join. */
function corrected(
  previous: MealEstimate,
  named: readonly ResolvedEstimateItem[],
): readonly ResolvedEstimateItem[] {
  // A copy, because matches are spliced out of it: `describedMeal` still needs the length of
  // `named` afterwards to tell whether anything was named.
  const left = [...named];
  const kept = previous.items.map((item, place): ResolvedEstimateItem => {
    const index = left.findIndex((other) => isAlike(other, item));
    // A named food is used up by its first match, so it can't replace two old items.
    const [replacing] = index === -1 ? [] : left.splice(index, 1);
    return { ...(replacing ?? asItem(item)), key: `item-${place}` };
  });
  // Leftover foods still carry the keys of their own reading. With two old items, a new food at
  // place 1 would clash with `item-1`; renumbered, it becomes `item-2`.
  return [...kept, ...left].map((item, place) => ({ ...item, key: `item-${place}` }));
}

const isAlike = (
  { nameEn, nameAr }: Pick<ResolvedEstimateItem, 'nameEn' | 'nameAr'>,
  item: MealEstimate['items'][number],
): boolean => sharesWord(nameEn, item.nameEn) || sharesWord(nameAr, item.nameAr);

const LONG_WORD = 3;

function sharesWord(one: string, other: string): boolean {
  // One shared word is enough: “White rice” meets “Rice, boiled” in “rice”. Words under three
  // letters don't count, so رز can't match by itself.
  const words = (text: string) =>
    text
      .toLowerCase()
      .split(/[^\p{L}]+/u)
      .filter((word) => word.length >= LONG_WORD && !['with', 'and'].includes(word));
  const known = new Set(words(one));
  return words(other).some((word) => known.has(word));
}

function asItem(item: MealEstimate['items'][number]): Omit<ResolvedEstimateItem, 'key'> {
  // The database is asked only for an id; weight, range and nutrients stay as they were estimated.
  const food = parseMealTextLocal(item.nameEn, databaseFoods()).items[0]?.food;
  return {
    nameEn: item.nameEn,
    nameAr: item.nameAr,
    grams: item.grams,
    range: [item.gramsLow, item.gramsHigh],
    preparation: item.preparation,
    confidence: item.confidence,
    foodId: food?.id ?? null,
    source: food ? 'database' : 'estimate',
    estimatePer100: item.per100,
    alternatives: [],
  };
}
