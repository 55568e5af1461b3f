import { parseNumeric } from '@velmo/localisation';
import { type FoodRecord, type HaramReason, haramReason } from '@velmo/nutrition';

/** What the user types of a label, per 100 g. All but the name and the energy may stay empty. */
export type CustomFoodTexts = Readonly<Record<'name' | 'kcal' | 'protein' | 'carb' | 'fat', string>>;

export type CustomFoodAnswer =
  | { readonly food: FoodRecord }
  /** "values" when the name or a value can't be right. */
  | { readonly refusal: 'values' | HaramReason };

/** 100 g hold no more than 100 g; labels round. */
const MOST_MACROS_G = 105;
const LONGEST_NAME = 200;

/** A food of the user's own, unless it can't be one. */
export function customFood(
  texts: CustomFoodTexts,
  { id, country, now }: { readonly id: string; readonly country: string; readonly now: string },
): CustomFoodAnswer {
  const name = texts.name.trim();
  const energyKcal = parseNumeric(texts.kcal, 0, 1000);
  const macros = [texts.protein, texts.carb, texts.fat].map((text) =>
    text.trim() === '' ? null : (parseNumeric(text, 0, 100) ?? Number.NaN),
  );
  const sum = macros.reduce<number>((total, grams) => total + (grams ?? 0), 0);
  const isPlausible =
    name !== '' && name.length <= LONGEST_NAME && energyKcal !== null && sum <= MOST_MACROS_G;
  if (!isPlausible) return { refusal: 'values' };
  const names = { ar: name, en: name };
  const refusal = haramReason({ names, dietaryTags: [] });
  if (refusal) return { refusal };

  const [proteinG = null, carbG = null, fatG = null] = macros;
  return {
    food: {
      id: `custom-${id}`,
      version: '1',
      names,
      aliases: [],
      countryCodes: [country],
      state: 'as_sold',
      nutrientsPer100g: { energyKcal, proteinG, carbG, fatG, fiberG: null, sodiumMg: null },
      portions: [],
      allergens: {},
      dietaryTags: [],
      source: { id: 'user', url: '', license: 'user-owned', quality: 'user_entered', importedAt: now },
      estimateBasis: 'user_entered',
      reviewStatus: 'user_owned',
    },
  };
}
