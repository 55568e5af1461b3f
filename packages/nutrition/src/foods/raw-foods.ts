import type { FoodRecord } from './food';

const ANIMAL_GROUPS: readonly string[] = ['meat', 'poultry', 'fish_seafood', 'eggs'];

/** Raw meat, poultry, fish and eggs are for cooking with, not for eating as they are. */
export const isRawAnimalFood = ({ state, meta }: Pick<FoodRecord, 'state' | 'meta'>): boolean =>
  state === 'raw' && ANIMAL_GROUPS.includes(meta?.group ?? '');
