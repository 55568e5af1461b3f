import { onceEach } from '@velmo/contracts';
import type { FoodRecord } from '../foods/food';
import type { FoodMeta } from '../foods/food-meta';

/** The families that can stand in for a family; any other is replaced by its own alone. */
const STAND_INS: ReadonlyMap<string, readonly string[]> = new Map([
  ['complete', ['complete', 'main']],
  ['main', ['main', 'complete', 'protein']],
  ['protein', ['protein', 'main']],
  ['carb', ['carb', 'side']],
  ['side', ['side', 'carb', 'veg']],
  ['fruit', ['fruit', 'snack']],
  ['snack', ['snack', 'fruit', 'sweet']],
  ['sweet', ['sweet', 'fruit', 'snack']],
]);

/** The first of these roles that an ingredient has decides. */
const INGREDIENT_FAMILIES: ReadonlyMap<string, string> = new Map([
  ['protein', 'protein'],
  ['dairy', 'protein'],
  ['carb', 'carb'],
  ['veg', 'veg'],
  ['fruit', 'fruit'],
  ['fat', 'fat'],
  ['drink', 'drink'],
  ['sweet', 'sweet'],
]);

export const standInFamilies = (family: string): readonly string[] => STAND_INS.get(family) ?? [family];

/** What a food is to a meal, which tells what can take its place. */
export const swapFamily = onceEach(({ meta, nutrientsPer100g }: FoodRecord): string => {
  if (!meta) return 'other';
  if (meta.kind === 'dish') return dishFamily(meta, nutrientsPer100g);
  const role = [...INGREDIENT_FAMILIES.keys()].find((name) => meta.roles.includes(name));
  return INGREDIENT_FAMILIES.get(role ?? '') ?? meta.group;
});

function dishFamily({ group, roles }: FoodMeta, nutrients: FoodRecord['nutrientsPer100g']): string {
  const is = (name: string) => roles.includes(name) || group === name;
  const isSide = roles.includes('side');
  if (is('drink')) return 'drink';
  if (is('dessert')) return 'sweet';
  if (is('bread')) return 'carb';
  if (is('salad')) return 'veg';
  if (isSide && (group === 'rice_grain' || group === 'pasta_noodle')) return 'carb';
  if (roles.includes('condiment') || group === 'sauce_dip' || group === 'pickle') return 'condiment';
  if (!isSide) return is('snack') ? 'snack' : roles.includes('complete') ? 'complete' : 'main';
  const { energyKcal, proteinG } = nutrients;
  const kcal = energyKcal ?? 0;
  if (kcal > 0 && ((proteinG ?? 0) * 4) / kcal > 0.25) return 'protein';
  return kcal < 150 ? 'veg' : 'side';
}
