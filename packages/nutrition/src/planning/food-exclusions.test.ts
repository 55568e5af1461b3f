/*
 * Checks which reason keeps a food from a user, and how preferences turn into a liking score and a
 * daily budget. Each case lays a few changed fields over a sample food and over the default
 * preferences, so a row shows just what matters to it. Words that the user dislikes are tried on
 * real foods of the database, because the matching depends on their names.
 */
import type { NutritionPreferences } from '@velmo/contracts';
import { describe, expect, it } from 'vitest';
import type { FoodRecord } from '../foods/food';
import { databaseFood, databaseFoods } from '../foods/food-database';
import type { FoodMeta } from '../foods/food-meta';
import { sampleFood } from '../foods/sample-food.testing';
import { type ExclusionReason, exclusionReason, foodAllowed } from './food-exclusions';
import { dailyBudget, defaultNutritionPreferences, preferenceAffinity } from './food-preferences';
import { sampleMeta } from './sample-plan.testing';

/**
 * The base of the cases below. It is never changed in place: exclusionReason remembers its
 * verdicts for each preferences object.
 */
const prefs = defaultNutritionPreferences('EG', '2026-01-01T00:00:00Z');
type Wishes = Partial<NutritionPreferences>;

/**
 * Tags given here replace those of the sample food, and the other fields go into its meta.
 */
const dish = (meta: Partial<FoodMeta>, dietaryTags: string[] = []): Partial<FoodRecord> => ({
  dietaryTags,
  meta: sampleMeta({ kind: 'dish', ...meta }),
});
/**
 * 80 minutes are too long for the contexts tried below, unless a tag says that the dish is made in
 * another way.
 */
const slow = (...tags: string[]) => dish({ prepMinutes: 80 }, tags);
const cook: Wishes = { eatingContext: 'cook_myself' };

describe('exclusionReason', () => {
  // A row holds the expected reason, a label, the food's changes and the user's changes; null
  // means that the food is allowed. Several rows pin down the order of the checks or their
  // strictness: pork is haram even with excludePork off, an allergen that isn't mentioned counts
  // as present, and eggs stay out of a vegan diet whatever their tags say.
  it.each<[ExclusionReason | null, string, Partial<FoodRecord>, Wishes]>([
    [
      'haram',
      'pork, whatever the settings',
      { names: { ar: 'لحم خنزير', en: 'Pork' } },
      { excludePork: false },
    ],
    [
      'allergy',
      'what may hold the allergen',
      { allergens: { milk: 'may_contain' } },
      { allergies: ['milk'] },
    ],
    ['allergy', 'what says nothing of it', {}, { allergies: ['soy'] }],
    ['intolerance', 'gluten that nobody ruled out', {}, { intolerances: ['gluten'] }],
    ['intolerance', 'milk', { allergens: { milk: 'contains' } }, { intolerances: ['lactose'] }],
    [
      null,
      'cheese, which has little lactose',
      { allergens: { milk: 'contains' }, meta: sampleMeta({ group: 'cheese' }) },
      { intolerances: ['lactose'] },
    ],
    [
      'diet',
      'eggs tagged vegan',
      { dietaryTags: ['vegan'], meta: sampleMeta({ group: 'eggs' }) },
      { diet: 'vegan' },
    ],
    [
      'diet',
      'fish',
      { dietaryTags: ['vegetarian'], meta: sampleMeta({ group: 'fish_seafood' }) },
      { diet: 'vegetarian' },
    ],
    [
      null,
      'fish',
      { dietaryTags: ['pescatarian'], meta: sampleMeta({ group: 'fish_seafood' }) },
      { diet: 'pescatarian' },
    ],
    ['alcohol', 'a trace', { micros: { alcoholG: 0.2 } }, {}],
    ['disliked', 'a food by its id', {}, { dislikedFoodIds: ['rice-cooked'] }],
    ['time', 'what takes long', slow(), cook],
    ['time', 'what takes long', slow(), { eatingContext: 'mixed' }],
    ['time', 'what takes long', slow(), { eatingContext: 'family_home' }],
    ['time', 'beef that has to boil', databaseFood('beef-boiled') ?? {}, { maxPrepMinutes: 15 }],
    ['kitchen', 'beef that has to boil', databaseFood('beef-boiled') ?? {}, { kitchen: 'none' }],
    [
      null,
      'bread, which is bought',
      databaseFood('bread-baladi') ?? {},
      { kitchen: 'none', maxPrepMinutes: 0 },
    ],
    ['powder', 'whey', { meta: sampleMeta({ group: 'protein_products' }) }, {}],
    ['powder', 'oats with whey', { dietaryTags: ['protein_powder'], meta: sampleMeta({}) }, {}],
    [null, 'whey', { meta: sampleMeta({ group: 'protein_products' }) }, { proteinPowder: true }],
    [null, 'what takes the family long', slow('family_pot'), cook],
    [null, 'what others cook', slow('street_food'), {}],
    [
      'time',
      'any cooking for those without time',
      dish({ prepMinutes: 1 }, ['family_pot']),
      { ...cook, maxPrepMinutes: 0 },
    ],
    ['kitchen', 'what is fried', dish({ equipment: ['stove', 'fryer'] }), {}],
    [null, 'what needs a kettle', dish({ equipment: ['kettle'] }), { kitchen: 'none' }],
    ['kitchen', 'the oven', dish({ equipment: ['microwave', 'oven'] }), { kitchen: 'microwave' }],
    ['availability', 'what is rare', { meta: sampleMeta({ availability: { EG: 'specialty' } }) }, {}],
    [
      'availability',
      'what is rare next door',
      { meta: sampleMeta({ availability: { EG: 'specialty' } }) },
      { country: 'SA' },
    ],
    [null, 'what only Egyptians know', { meta: sampleMeta({ availability: { abroad: 'specialty' } }) }, {}],
    [
      'availability',
      'what only Egyptians know',
      { meta: sampleMeta({ availability: { abroad: 'specialty' } }) },
      { country: 'SA' },
    ],
    [
      'availability',
      'supermarkets',
      { meta: sampleMeta({ availability: { EG: 'supermarket' } }) },
      { shoppingReach: 'everywhere' },
    ],
    ['budget', 'what is dear', { meta: sampleMeta({ costTier: 5 }) }, {}],
    [null, 'what is dear', { meta: sampleMeta({ costTier: 5 }) }, { budget: { tier: 4, currency: 'EGP' } }],
  ])('says %s of %s', (reason, _, food, wishes) => {
    // The spread makes new preferences for each row, so no verdict carries over from another. It
    // is shallow: a row that sets the budget has to give the whole of it, currency included.
    expect(exclusionReason(sampleFood(food), { ...prefs, ...wishes })).toBe(reason);
  });

  it('matches a disliked word where a word starts', () => {
    // True means only that no disliked word matched. A food that is out for another reason, such
    // as its price, counts as left too.
    const isLeft = (id: string, ...dislikedKeywords: string[]) => {
      const food = databaseFood(id);
      if (!food) throw new Error(id);
      return exclusionReason(food, { ...prefs, dislikedKeywords }) !== 'disliked';
    };
    // The word for eggs also ends أبيض, white, so a match inside a word could take white rice
    // away.
    expect(isLeft('rice-white-cooked', 'بيض')).toBe(true);
    expect(isLeft('egg-hard-boiled', 'بيض')).toBe(false);
    expect(isLeft('egg-hard-boiled', 'egg')).toBe(false);
    expect(isLeft('eg-shakshuka', 'eggs')).toBe(false);
    expect(isLeft('egg-omelette', 'eggs')).toBe(false);
    expect(isLeft('eg-koshary', 'بصل')).toBe(false);
    // The letters of "ice" end the word "rice", which must not count as a match.
    expect(isLeft('rice-white-cooked', 'offal', 'ice')).toBe(true);
    // A lone question mark holds no word and must match nothing, or a slip of the keyboard could
    // empty the whole plan.
    expect(isLeft('rice-white-cooked', '', '؟')).toBe(true);
    // People type the article, join two foods with "and", or use a Latin or an Arabic comma. The
    // zucchini has to be found in each of these.
    for (const typed of ['الكوسة', 'كرنب وكوسة', 'okra, zucchini', 'كرنب، كوسة'])
      expect(isLeft('zucchini-raw', typed)).toBe(false);
    // Who dislikes olives may still cook with their oil; the oil goes only when it is named
    // itself.
    expect(isLeft('oil-olive', 'olives', 'olive', 'زيتون')).toBe(true);
    expect(isLeft('oil-olive', 'زيت زيتون')).toBe(false);
    // The name of a dish that contains "and" is taken as a whole. Were it split, disliking mac and
    // cheese would remove white cheese, and fish and chips would remove grilled tilapia.
    expect(isLeft('mac-and-cheese', 'mac and cheese')).toBe(false);
    expect(isLeft('fish-and-chips', 'Fish and chips')).toBe(false);
    expect(isLeft('cheese-white-full-fat', 'mac and cheese')).toBe(true);
    expect(isLeft('tilapia-grilled', 'Fish and chips')).toBe(true);
    // Collects the foods that the word throws out, as isLeft is negated here.
    const withoutOffal = databaseFoods().filter((food) => !isLeft(food.id, 'offal'));
    // The words for pickled and baked begin with the same letters as مخ, brain, so matching a mere
    // beginning would take pickles and baked food along.
    expect(withoutOffal.filter(({ names }) => /مخلل|مخبوز/.test(names.ar))).toEqual([]);
    // Without this, a word that matches nothing would pass the check above.
    expect(withoutOffal.length).toBeGreaterThan(10);
  });

  it('keeps lupin from who is allergic to peanuts, and from nobody else', () => {
    const reasonFor = (allergies: Wishes['allergies'] = []) =>
      ['lupin-boiled', 'lupin-dry'].map((id) =>
        exclusionReason(databaseFood(id) ?? sampleFood({}), { ...prefs, allergies }),
      );
    expect(reasonFor(['peanut'])).toEqual(['allergy', 'allergy']);
    // The sample food that stands in for a missing id says nothing of soy and would be refused
    // here, so a lost lupin id doesn't go unnoticed.
    expect(reasonFor(['tree_nut', 'soy'])).toEqual([null, null]);
  });

  it('leaves enough to eat', () => {
    // The const assertion keeps the literal type, since a plain string is no valid diet.
    const vegan = { ...prefs, diet: 'vegan' as const };
    // The lower limits catch a rule that has become too strict, which single cases would not show.
    expect(databaseFoods().filter((food) => foodAllowed(food, prefs)).length).toBeGreaterThan(1000);
    expect(databaseFoods().filter((food) => foodAllowed(food, vegan)).length).toBeGreaterThan(300);
  });
});

describe('preferenceAffinity', () => {
  it('adds up what speaks for a food', () => {
    const koshary = sampleFood(dish({ cuisine: 'egyptian', popular: 3, availability: { EG: 'everywhere' } }));
    // The liked id is the one that the sample food carries, so the liking counts although the dish
    // has other meta.
    expect(preferenceAffinity(koshary, { ...prefs, likedFoodIds: ['rice-cooked'] })).toBeCloseTo(1.81);
    const foreign = { cuisine: 'american', popular: 1 };
    expect(
      preferenceAffinity(sampleFood({ countryCodes: ['US'], meta: sampleMeta(foreign) }), prefs),
    ).toBeCloseTo(0.37);
  });
});

describe('dailyBudget', () => {
  it('takes the amount that the user set, else the middle of the tier', () => {
    expect(dailyBudget(prefs)).toBe(265);
    expect(dailyBudget({ ...prefs, budget: { tier: 3, perDay: 90, currency: 'EGP' } })).toBe(90);
    // Null tells a country without a known budget apart from a budget of zero.
    expect(dailyBudget({ ...prefs, country: 'XX' })).toBeNull();
  });
});
