import type { FoodRecord } from './food';

const ANIMAL_GROUPS: readonly string[] = ['meat', 'poultry', 'fish_seafood', 'eggs'];
const PINCH_GROUPS: readonly string[] = ['spices_herbs', 'condiments', 'pickle'];
const DRINK_GROUPS: readonly string[] = ['drinks', 'drink'];

type Grouped = Pick<FoodRecord, 'meta'>;

/** Raw meat, poultry, fish and eggs are for cooking with, not for eating as they are. */
export const isRawAnimalFood = ({ state, meta }: Grouped & Pick<FoodRecord, 'state'>): boolean =>
  state === 'raw' && ANIMAL_GROUPS.includes(meta?.group ?? '');

/** What 100 g of a spice hold says nothing of a meal. */
export const isEatenByThePinch = ({ meta }: Grouped): boolean => PINCH_GROUPS.includes(meta?.group ?? '');

export const isDrink = ({ meta }: Grouped): boolean => DRINK_GROUPS.includes(meta?.group ?? '');

/** A food without countries is sold everywhere; so is any food when no country is asked for. */
export const isSoldIn = ({ countryCodes }: Pick<FoodRecord, 'countryCodes'>, country?: string): boolean =>
  country === undefined || countryCodes.length === 0 || countryCodes.includes(country);
