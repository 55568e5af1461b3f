import type { LocalizedText } from '@velmo/contracts';
import { type FoodRecord, foodAllowed, foodCatalog, searchFoodsV2 } from '@velmo/nutrition';
import { type EaterRules, whyNotEaten } from '../foods/allowed-foods';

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
  /** Said where the search found nothing but what the user doesn't eat. */
  readonly leftOut: LocalizedText | undefined;
};

/** What a search of the staples finds, or everyday foods without one: none that the user mustn't eat. */
export function pantryChoices(search: string, eater: EaterRules, country = 'EG'): PantryChoices {
  const isTyped = search.trim() !== '';
  const found = isTyped
    ? searchFoodsV2(search, foodCatalog, { limit: MOST_FOUND }).map(({ food }) => food)
    : [...EVERYDAY.keys()]
        .filter((id) => country === 'EG' || !EGYPTIAN.has(id))
        .flatMap((id) => pantryFood(id) ?? [])
        .filter((food) => foodAllowed(food, eater.prefs));
  const foods = found.filter((food) => !whyLeftOut(food, eater));
  const [first] = found;
  return {
    foods: isTyped ? foods : foods.slice(0, MOST_OFFERED),
    leftOut: first && foods.length === 0 ? whyLeftOut(first, eater) : undefined,
  };
}

/** Why no meal has a food, though it is at home. */
export function whyLeftOut(food: FoodRecord, eater: EaterRules): LocalizedText | undefined {
  const reason = whyNotEaten(food, eater);
  return reason && LEFT_OUT[reason];
}

const LEFT_OUT = {
  allergy: {
    ar: 'المكوّن ده مش هيدخل في الوجبات عشان حساسيتك.',
    en: 'Left out of the meals because of your allergy.',
  },
  pregnancy: {
    ar: 'الكبدة مش هتدخل في وجباتك: مش آمنة في الحمل.',
    en: "Liver isn't safe in pregnancy, so it's left out of the meals.",
  },
  diet: {
    ar: 'المكوّن ده مش هيدخل في الوجبات عشان نظام أكلك.',
    en: 'Left out of the meals because of your diet.',
  },
} as const satisfies Record<string, LocalizedText>;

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
