/*
 * Runs foods through the tag guard and compares the allergens, tags and Arabic names that come
 * out. Unless a case says otherwise, a food starts with all five diet claims and no allergens, so
 * whatever is gained or lost comes from its name, group or nutrients. The last case asks the
 * evidence step directly.
 */
import { expect, it } from 'vitest';
import type { FoodRecord } from '../foods/food';
import type { FoodMeta } from '../foods/food-meta';
import { dietEvidence } from './diet-evidence';
import { guardDietTags } from './diet-tags';

/**
 * The guard keeps the order of tags, so the expected lists below follow this one.
 */
const CLAIMS = ['vegan', 'vegetarian', 'pescatarian', 'dairy_free', 'gluten_free'];

/**
 * The group goes into meta; whatever else is given replaces a whole field of the record.
 */
function food(
  en: string,
  { group = '', ...more }: Partial<FoodRecord> & { group?: string } = {},
): FoodRecord {
  const meta: FoodMeta = {
    kind: 'ingredient',
    group,
    slots: [],
    roles: [],
    costTier: 1,
    popular: 1,
    icon: 'bottle',
    tier: 'curated',
  };
  return {
    id: 'food',
    version: '1',
    names: { en, ar: 'أكلة' },
    aliases: [],
    countryCodes: [],
    state: 'as_sold',
    nutrientsPer100g: { energyKcal: 1, proteinG: 0, carbG: 0, fatG: 0, fiberG: 0, sodiumMg: 0 },
    portions: [],
    allergens: {},
    dietaryTags: CLAIMS,
    source: { id: 'usda-sr', url: '', license: '', quality: 'source_reported', importedAt: '2026-10-20' },
    estimateBasis: 'analytical',
    reviewStatus: 'source_imported',
    meta,
    ...more,
  };
}

// Columns are English name, group, allergens gained and claims kept. Almond milk gains no milk and
// stays dairy free, yet loses vegan because its group is dairy. Barley loses gluten_free without
// gaining the wheat allergen. Shrimp keeps pescatarian, which goat stew loses.
it.each([
  ['Gouda', 'cheese', ['milk'], ['vegetarian', 'pescatarian', 'gluten_free']],
  ['Almond milk', 'dairy', ['tree_nut'], ['vegetarian', 'pescatarian', 'dairy_free', 'gluten_free']],
  ['Goat milk', 'dairy', ['milk'], ['vegetarian', 'pescatarian', 'gluten_free']],
  ['Goat stew', '', [], ['dairy_free', 'gluten_free']],
  ['Rice noodles', 'pasta_noodles', [], CLAIMS],
  ['Soybean oil', 'oils_fats', [], CLAIMS],
  ['Soy sauce', 'condiments', ['wheat', 'soy'], ['vegan', 'vegetarian', 'pescatarian', 'dairy_free']],
  ['Veggie burger', '', ['wheat'], ['vegan', 'vegetarian', 'pescatarian', 'dairy_free']],
  ['Butternut squash', 'vegetables', [], CLAIMS],
  ['Baba ghanoush', '', ['sesame'], CLAIMS],
  ['Barley', 'grains', [], ['vegan', 'vegetarian', 'pescatarian', 'dairy_free']],
  ['Okra in tomato sauce, no meat', 'stew', [], CLAIMS],
  ['Grilled shrimp', '', ['shellfish'], ['pescatarian', 'dairy_free', 'gluten_free']],
])('gives %s the allergens and claims that its name allows', (en, group, allergens, claims) => {
  const guarded = guardDietTags(food(en, { group }));
  // Both sides are sorted, as only the set of allergens matters here, not the order in which they
  // were added.
  expect(Object.keys(guarded.allergens).sort()).toEqual([...allergens].sort());
  expect(guarded.dietaryTags).toEqual(claims);
});

it('never lowers what the data says, and lets doubt take claims away too', () => {
  const chocolate = food('Milk chocolate', { allergens: { milk: 'may_contain' } });
  const guarded = guardDietTags(chocolate);
  // The name shows milk, but a recorded 'may_contain' isn't raised to 'contains'.
  expect(guarded.allergens).toEqual({ milk: 'may_contain' });
  // The name alone is enough to take away vegan and dairy_free.
  expect(guarded.dietaryTags).toEqual(['vegetarian', 'pescatarian', 'gluten_free']);
});

// Columns are English name, tags before, tags after and Arabic name. Turkey bacon loses a pork tag
// that its name refutes, and pectin gummies show that not every gummy is taken for gelatin.
it.each([
  ['Pork sausage', [], ['contains_pork'], 'أكلة (فيه خنزير)'],
  ['Turkey bacon', ['contains_pork'], [], 'أكلة'],
  ['Fruit gummies', ['vegan'], ['contains_gelatin'], 'أكلة (فيه جيلاتين: اتأكد إنه حلال)'],
  ['Pectin gummies', [], [], 'أكلة'],
  ['Tiramisu', [], ['contains_alcohol'], 'أكلة (فيه كحول)'],
])('tags %s and says it in the Arabic name', (en, before, after, ar) => {
  const guarded = guardDietTags(food(en, { dietaryTags: before }));
  expect(guarded.dietaryTags).toEqual(after);
  expect(guarded.names).toEqual({ en, ar });
});

it('reads alcohol and cholesterol from the nutrients', () => {
  // 34.4 g is above the 0.5 g limit, so the tag is added. The Arabic name stays as it was, because
  // its note depends on a dessert name and not on the tag.
  const vanilla = guardDietTags(food('Vanilla extract', { dietaryTags: [], micros: { alcoholG: 34.4 } }));
  expect(vanilla.dietaryTags).toEqual(['contains_alcohol']);
  expect(vanilla.names.ar).toBe('أكلة');
  // 5 mg is exactly the limit and already counts. It refutes vegan only, since cholesterol alone
  // doesn't prove meat.
  const broth = guardDietTags(
    food('Broth', { dietaryTags: ['vegan', 'vegetarian'], micros: { cholesterolMg: 5 } }),
  );
  expect(broth.dietaryTags).toEqual(['vegetarian']);
});

it('gives back the very same food when nothing changes, but drops a repeated tag', () => {
  const apple = food('Apple');
  // Tests identity, not equal content: callers can tell by it that nothing changed.
  expect(guardDietTags(apple)).toBe(apple);
  // Two tags shrink to a set of one, and the differing size makes a new record.
  expect(guardDietTags(food('Apple', { dietaryTags: ['vegan', 'vegan'] })).dietaryTags).toEqual(['vegan']);
});

it('reads ingredients, and nothing of meat in the name of an imitation', () => {
  const ingredients = [{ names: { en: 'Chicken breast' } }];
  // The name 'Salad' shows no meat, so the flag has to come from the ingredient.
  expect(dietEvidence({ names: { en: 'Salad', ar: '' }, meta: { ingredients } }).meat).toBe(true);
  // Both 'crab' and 'meat' stand in the name, and the imitation wording overrules them.
  expect(dietEvidence({ names: { en: 'Imitation crab meat', ar: '' } })).toMatchObject({
    meatFree: true,
    meat: false,
    shellfish: false,
  });
});
