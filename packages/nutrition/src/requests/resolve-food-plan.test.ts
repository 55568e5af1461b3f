/*
 * Checks how a food plan intent becomes foods, weights, exclusions and warnings. Whole sentences
 * go through the local parser first, while the other cases build an intent on top of the empty
 * one, so that they depend on the resolver alone. Unless a test passes its own foods, names are
 * looked up among the built-in staples, whose ids the expectations spell out.
 */
import type { FoodPlanTextIntent } from '@velmo/contracts';
import { describe, expect, it } from 'vitest';
import { sampleFood } from '../foods/sample-food.testing';
import { parsePantryTextLocal } from './parse-pantry-text';
import { resolveFoodPlanTextIntent } from './resolve-food-plan';

const resolve = (text: string) => resolveFoodPlanTextIntent(parsePantryTextLocal(text).intent);
/**
 * Parsing an empty text gives a valid intent that states nothing, as a base for the others.
 */
const { intent: empty } = parsePantryTextLocal('');
const ingredient = (name: string, quantity: number | null, unit: 'kg' | 'cup' | 'ml' | 'serving' | null) => ({
  name,
  quantity,
  unit,
});
const withFoods = (...ingredients: FoodPlanTextIntent['ingredients']): FoodPlanTextIntent => ({
  ...empty,
  ingredients,
});

it('finds the foods and weights of a sentence', () => {
  const { intent, resolved, warnings } = resolve('عندي ٢ كيلو رز و ٣ بيضات، عايز غدا في ٣٠ دقيقة');
  // Two kilos are stated, so 2000 g are exact. Three eggs are converted at 50 g each to 150 g,
  // which makes them approximate.
  expect(resolved).toEqual([
    { name: 'رز', foodId: 'rice-cooked', grams: 2000, quantityBasis: 'stated_grams', approximate: false },
    { name: 'بيضات', foodId: 'egg-boiled', grams: 150, quantityBasis: 'converted', approximate: true },
  ]);
  expect(intent).toEqual({
    pantry: [
      { foodId: 'rice-cooked', grams: 2000 },
      { foodId: 'egg-boiled', grams: 150 },
    ],
    pantryOnly: false,
    maxMinutes: 30,
  });
  expect(warnings).toEqual(['household_quantities_are_approximate']);
});

it('asks for Egyptian dishes only when somebody does', () => {
  expect(resolve('egyptian lunch').intent).toEqual({
    pantry: [],
    pantryOnly: false,
    preferredCountries: ['EG'],
  });
  const options = { preferredCountries: ['SA'], now: '2026-01-01T00:00:00Z' };
  // Countries that the caller passes win over the cuisine of the text: SA stays, though "egyptian"
  // alone would give EG.
  expect(resolveFoodPlanTextIntent({ ...empty, cuisine: 'egyptian' }, options).intent).toMatchObject(options);
});

describe('amounts', () => {
  const foods = [
    sampleFood({ id: 'milk', names: { ar: 'لبن', en: 'milk' }, aliases: [], densityGPerMl: 1.03 }),
    sampleFood({ id: 'flakes', names: { ar: 'رقائق', en: 'flakes' }, aliases: [], portions: [] }),
  ];
  // Two cups of milk are about 480 ml, and at 1.03 g per ml that is 494 g. 500 ml give 515 g and
  // count as exact, because the density is known. Flakes are weighed as 1 g per ml, which is
  // marked approximate, but a cup or a serving of them gets no weight at all. The 20 kg are cut to
  // 10,000 g.
  it.each([
    [ingredient('milk', 2, 'cup'), { grams: 494, quantityBasis: 'converted', approximate: true }],
    [ingredient('milk', 500, 'ml'), { grams: 515, quantityBasis: 'converted', approximate: false }],
    [ingredient('flakes', 500, 'ml'), { grams: 500, quantityBasis: 'converted', approximate: true }],
    [ingredient('flakes', 1, 'cup'), { grams: null, quantityBasis: 'unspecified', approximate: false }],
    [ingredient('flakes', 1, 'serving'), { grams: null, quantityBasis: 'unspecified', approximate: false }],
    [ingredient('flakes', 20, 'kg'), { grams: 10_000, quantityBasis: 'stated_grams', approximate: false }],
  ])('weighs %o', (said, weighed) => {
    expect(resolveFoodPlanTextIntent(withFoods(said), { foods }).resolved).toMatchObject([weighed]);
  });

  // The limit of 10,000 g holds for each mention and not for the sum, so twice 6 kg gives 12,000
  // g. The English and the Arabic name meet in one item because both lead to the same food id.
  it('adds up what is named twice', () => {
    const twice = withFoods(ingredient('rice', 6, 'kg'), ingredient('رز', 6, 'kg'));
    expect(resolveFoodPlanTextIntent(twice).intent.pantry).toEqual([
      { foodId: 'rice-cooked', grams: 12_000 },
    ]);
  });
});

it('tells names that it knows from those that it does not', () => {
  const { resolved, unresolved, ambiguous } = resolveFoodPlanTextIntent(
    withFoods(
      ingredient('my tasty rice', null, null),
      ingredient('xyz', null, null),
      ingredient('cooked', 1, null),
    ),
  );
  expect(resolved).toMatchObject([{ name: 'my tasty rice', foodId: 'rice-cooked' }]);
  expect(unresolved).toEqual(['xyz']);
  // Five is the most candidates that a name gets. Which five they are is left open here.
  expect(ambiguous).toMatchObject([{ name: 'cooked', candidateFoodIds: { length: 5 } }]);
});

describe('what the user avoids', () => {
  it('leaves no refused food in the pantry, nor in the pan', () => {
    const { intent, resolved, excludedFoodIds } = resolve('no eggs, I have بيض and rice');
    // The eggs are still listed as resolved, and are missing from the pantry alone.
    expect(resolved).toHaveLength(2);
    expect(intent.pantry).toEqual([{ foodId: 'rice-cooked' }]);
    // The text names eggs in general, and both states of them are refused.
    expect(excludedFoodIds).toEqual(['egg-boiled', 'egg-raw']);
    expect(intent.excludedFoodIds).toEqual(excludedFoodIds);
  });

  it.each([
    ['cheese', ['cottage-lowfat']],
    ['beans', ['fava-cooked', 'fava-dry']],
    ['white', ['pita-white', 'rice-cooked', 'rice-dry']],
    ['بقوليات', ['fava-cooked', 'fava-dry', 'lentils-cooked', 'chickpeas-cooked']],
  ])('refuses all that "%s" may mean', (name, foodIds) => {
    const { excludedFoodIds } = resolveFoodPlanTextIntent({ ...empty, excludedIngredients: [name] });
    // Sorted on both sides, since the order of refused foods carries no meaning.
    expect([...excludedFoodIds].sort()).toEqual([...foodIds].sort());
  });

  it('warns of foods that hold an allergen or do not say', () => {
    const foods = [
      sampleFood({ id: 'mix', names: { ar: 'خلطة', en: 'mix' }, aliases: [], allergens: { egg: 'absent' } }),
    ];
    const intent = {
      ...withFoods(ingredient('mix', null, null)),
      allergies: ['egg' as const, 'milk' as const],
    };
    // Egg is stated as absent and gives no warning. Nothing is stated of milk, which is enough for
    // one.
    expect(resolveFoodPlanTextIntent(intent, { foods }).warnings).toEqual([
      'some_quantities_unspecified',
      'pantry_item_may_contain_milk',
    ]);
  });
});
