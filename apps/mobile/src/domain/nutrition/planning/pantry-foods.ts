import type { Allergen, LocalizedText } from '@velmo/contracts';
import { type FoodRecord, foodCatalog, foodsFor, type NutritionBody, searchFoodsV2 } from '@velmo/nutrition';
import { mayHaveAllergen } from '../foods/allergens';

const MOST_FOUND = 12;
const MOST_OFFERED = 8;

/** What most kitchens have and most plates begin with, the likeliest first, by the names that people use. */
const EVERYDAY: ReadonlyMap<string, LocalizedText> = new Map([
  ['egg-boiled', { ar: 'بيض', en: 'Eggs' }],
  ['rice-cooked', { ar: 'رز', en: 'Rice' }],
  ['chicken-breast-cooked', { ar: 'فراخ', en: 'Chicken' }],
  ['pita-wholewheat', { ar: 'عيش بلدي', en: 'Baladi bread' }],
  ['fava-cooked', { ar: 'فول', en: 'Fava beans' }],
  ['cottage-lowfat', { ar: 'جبنة قريش', en: 'Cottage cheese' }],
  ['tomato', { ar: 'طماطم', en: 'Tomatoes' }],
  ['potato-boiled', { ar: 'بطاطس', en: 'Potatoes' }],
  ['tuna-water', { ar: 'تونة', en: 'Tuna' }],
  ['pasta-cooked', { ar: 'مكرونة', en: 'Pasta' }],
  ['yogurt-plain', { ar: 'زبادي', en: 'Yogurt' }],
  ['lentils-cooked', { ar: 'عدس', en: 'Lentils' }],
  ['cucumber', { ar: 'خيار', en: 'Cucumber' }],
  ['chickpeas-cooked', { ar: 'حمص', en: 'Chickpeas' }],
  ['banana', { ar: 'موز', en: 'Bananas' }],
  ['apple', { ar: 'تفاح', en: 'Apples' }],
  ['beef-lean-cooked', { ar: 'لحمة', en: 'Beef' }],
  ['tilapia-cooked', { ar: 'بلطي', en: 'Tilapia' }],
  ['liver-cooked', { ar: 'كبدة', en: 'Liver' }],
]);

/** Hardly sold, or eaten by few, outside Egypt. */
const EGYPTIAN: ReadonlySet<string> = new Set(['pita-wholewheat', 'fava-cooked', 'cottage-lowfat']);

export type PantryChoices = {
  readonly foods: readonly FoodRecord[];
  /** The search found nothing but what may hold an allergen. */
  readonly isLeftOut: boolean;
};

/** What a search of the staples finds, or everyday foods without one: none that may hold what the user is allergic to. */
export function pantryChoices(search: string, allergies: readonly Allergen[], country = 'EG'): PantryChoices {
  const isTyped = search.trim() !== '';
  const found = isTyped
    ? searchFoodsV2(search, foodCatalog, { limit: MOST_FOUND }).map(({ food }) => food)
    : [...EVERYDAY.keys()]
        .filter((id) => country === 'EG' || !EGYPTIAN.has(id))
        .flatMap((id) => pantryFood(id) ?? []);
  const foods = found.filter((food) => !mayHaveAllergen(food, allergies));
  return {
    foods: isTyped ? foods : foods.slice(0, MOST_OFFERED),
    isLeftOut: found.length > 0 && foods.length === 0,
  };
}

/** Whose meals are looked for. */
export type PantryEater = {
  readonly allergies: readonly Allergen[];
  readonly context: NutritionBody['context'] | undefined;
};

/** Why no meal has a food, though it is at home. */
export function whyLeftOut(
  food: FoodRecord,
  { allergies, context }: PantryEater,
): 'allergy' | 'pregnancy' | undefined {
  if (mayHaveAllergen(food, allergies)) return 'allergy';
  return foodsFor(context, foodCatalog).includes(food) ? undefined : 'pregnancy';
}

export const pantryFood = (foodId: string): FoodRecord | undefined =>
  foodCatalog.find(({ id }) => id === foodId);

/** The name of a staple, which tells how it was prepared, without what stands in brackets: where its values are from. */
export const stapleName = ({ names: { ar, en } }: Pick<FoodRecord, 'names'>): LocalizedText => ({
  ar: withoutBrackets(ar),
  en: withoutBrackets(en),
});

/** As short as people say it. */
export const shortStapleName = (food: Pick<FoodRecord, 'id' | 'names'>): LocalizedText =>
  EVERYDAY.get(food.id) ?? stapleName(food);

const withoutBrackets = (name: string): string => name.replace(/ *\([^)]*\)/g, '');
