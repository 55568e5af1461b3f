/*
 * Picks foods out of a list: dishes by region and category, or ingredients by group. The counts
 * and the dish lists share one test of region, so a shelf's count equals the length of its list
 * when no cuisine is given. Foods without meta are passed over, and the caller's array keeps its
 * order.
 */
import type { FoodRecord } from './food';
import { isKnownIn } from './food-kinds';
import type { FoodMeta } from './food-meta';
import { CATEGORY_ORDER } from './food-names';
import { REGIONS } from './regions';

/** A kind of dish in a region, with how many there are. */
export type RegionShelf = { readonly category: string; readonly count: number };

export function regionShelves(foods: readonly FoodRecord[], regionId: string): RegionShelf[] {
  const isOfRegion = dishOfRegion(regionId);
  const counts = new Map<string, number>();
  for (const { meta } of foods) {
    if (meta && isOfRegion(meta)) counts.set(meta.group, (counts.get(meta.group) ?? 0) + 1);
  }
  // Walking CATEGORY_ORDER sets the order of shelves and drops those with no dish. A group that
  // isn't in it gets no shelf.
  return CATEGORY_ORDER.flatMap((category) => {
    const count = counts.get(category);
    return count === undefined ? [] : [{ category, count }];
  });
}

export function shelfFoods(
  foods: readonly FoodRecord[],
  regionId: string,
  category: string,
  cuisine?: string,
): FoodRecord[] {
  const isOfRegion = dishOfRegion(regionId);
  return mostPopular(foods, (meta) => {
    return meta.group === category && isOfRegion(meta) && (cuisine === undefined || meta.cuisine === cuisine);
  });
}

/** What the country has for itself comes first, and what few shops there have comes last. */
export function groupFoods(foods: readonly FoodRecord[], group: string, country?: string): FoodRecord[] {
  const found = mostPopular(foods, (meta) => meta.kind === 'ingredient' && meta.group === group);
  // 0 when the food lists the country, 1 when it is known there without being listed, 2 when it
  // isn't known there.
  const place = (food: FoodRecord) =>
    isKnownIn(food, country) ? Number(!food.countryCodes.includes(country ?? '')) : 2;
  // Sorting in place is fine on the new array from mostPopular. Being stable, it keeps popularity
  // and name order within each place.
  return found.sort((one, other) => place(one) - place(other));
}

/**
 * Looks the cuisines up once for the whole list. An unknown region has none, so no dish passes.
 */
function dishOfRegion(regionId: string): (meta: FoodMeta) => boolean {
  const cuisines = REGIONS.find(({ id }) => id === regionId)?.cuisines ?? [];
  return ({ kind, cuisine }) => kind === 'dish' && cuisine !== undefined && cuisines.includes(cuisine);
}

function mostPopular(foods: readonly FoodRecord[], isWanted: (meta: FoodMeta) => boolean): FoodRecord[] {
  const wanted = foods.filter(({ meta }) => meta !== undefined && isWanted(meta));
  const popularity = ({ meta }: FoodRecord) => meta?.popular ?? 0;
  // The name decides only when popularity is equal and the difference is 0.
  return wanted.sort(
    (one, other) => popularity(other) - popularity(one) || one.names.en.localeCompare(other.names.en),
  );
}
