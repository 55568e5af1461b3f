import type { Allergen } from '@velmo/contracts';
import { type FoodRecord, foodCatalog, searchFoods } from '@velmo/nutrition';
import { mayHaveAllergen } from './allergens';

const MOST_FOUND = 12;
const MOST_OFFERED = 8;
/** What most kitchens have and most plates begin with, the likeliest first. */
const EVERYDAY_IDS = [
  'egg-boiled',
  'rice-cooked',
  'chicken-breast-cooked',
  'pita-wholewheat',
  'fava-cooked',
  'cottage-lowfat',
  'tomato',
  'potato-boiled',
  'tuna-water',
  'pasta-cooked',
  'lentils-cooked',
  'cucumber',
  'banana',
  'chickpeas-cooked',
  'onion',
  'apple',
];

/** What a search of the staples finds. Without one, everyday foods that can't hold what the user is allergic to. */
export function pantryChoices(search: string, allergies: readonly Allergen[]): readonly FoodRecord[] {
  if (search.trim() !== '') return searchFoods(search, { foods: foodCatalog, limit: MOST_FOUND });
  return EVERYDAY_IDS.flatMap((id) => pantryFood(id) ?? [])
    .filter((food) => !mayHaveAllergen(food, allergies))
    .slice(0, MOST_OFFERED);
}

export const pantryFood = (foodId: string): FoodRecord | undefined =>
  foodCatalog.find(({ id }) => id === foodId);
