import { isArabCountry } from '@velmo/localisation';
import type { FoodRecord } from './food';
import type { FoodAvailability } from './food-meta';

const ANIMAL_GROUPS: readonly string[] = ['meat', 'poultry', 'fish_seafood', 'eggs'];
const PINCH_GROUPS: readonly string[] = ['spices_herbs', 'condiments', 'pickle'];
const DRINK_GROUPS: readonly string[] = ['drinks', 'drink'];

type Grouped = Pick<FoodRecord, 'meta'>;

/**
 * Raw meat, poultry, fish and eggs are for cooking with, not for eating as they are. So are the vegetables whose names tell
 * that they are raw: nobody says so of cucumbers.
 */
export const isForCooking = ({
  state,
  meta,
  names,
}: Grouped & Pick<FoodRecord, 'state' | 'names'>): boolean =>
  state === 'raw' && (ANIMAL_GROUPS.includes(meta?.group ?? '') || names.en.endsWith('(raw)'));

/** Dishes of raw meat or shellfish: nobody cooks them, and they may make ill whoever eats them. */
const EATEN_RAW: ReadonlySet<string> = new Set(['lev-kibbeh-nayyeh', 'oysters-raw']);
export const isEatenRaw = ({ id }: Pick<FoodRecord, 'id'>): boolean => EATEN_RAW.has(id);

/** What 100 g of a spice hold says nothing of a meal. */
export const isEatenByThePinch = ({ meta }: Grouped): boolean => PINCH_GROUPS.includes(meta?.group ?? '');

export const isDrink = ({ meta }: Grouped): boolean => DRINK_GROUPS.includes(meta?.group ?? '');

const SOLD_READY_GROUPS: readonly string[] = ['fast_food', 'street_food'];

/** Dishes that restaurants and street stalls sell; some of them are cooked at home too. */
export const isSoldReady = ({ meta, dietaryTags }: Grouped & Pick<FoodRecord, 'dietaryTags'>): boolean =>
  meta?.kind === 'dish' &&
  (['street_food', 'restaurant'].some((tag) => dietaryTags.includes(tag)) ||
    SOLD_READY_GROUPS.includes(meta.group));

/** Soy mince and what is made of it. */
export const standsForMeat = ({ dietaryTags }: Pick<FoodRecord, 'dietaryTags'>): boolean =>
  dietaryTags.includes('for_meat');

/** It brings the calcium of those who have no milk from cows, who therefore have it however little money there is. */
export const isSoyMilk = ({ id }: Pick<FoodRecord, 'id'>): boolean => id === 'milk-soy';

/** A food without countries is sold everywhere; so is any food when no country is asked for. */
export const isSoldIn = ({ countryCodes }: Pick<FoodRecord, 'countryCodes'>, country?: string): boolean =>
  country === undefined || countryCodes.length === 0 || countryCodes.includes(country);

const HOME = 'EG';

/**
 * How easily a food is found in a country; "abroad" tells it of those that only Egyptians know. What one has to look for
 * in Egypt, such as octopus, is no everyday food of its neighbours either.
 */
export function availabilityIn({ meta }: Grouped, country: string): FoodAvailability | undefined {
  const { [country]: own, [HOME]: atHome, abroad } = meta?.availability ?? {};
  if (own || country === HOME) return own;
  return abroad ?? (atHome === 'specialty' && isArabCountry(country) ? atHome : undefined);
}

/** What is sold in a country, and not in a few shops alone. */
export const isKnownIn = (food: Grouped & Pick<FoodRecord, 'countryCodes'>, country?: string): boolean =>
  isSoldIn(food, country) && (country === undefined || availabilityIn(food, country) !== 'specialty');
