/*
 * Runs `foodImprovementTips` on the real food database and checks which tips appear, in what order
 * and with which foods. `eaten` builds a single meal from food names, and `tipsFor` supplies a day
 * of plain rice that each test overrides where it needs to. Since names, grades and nutrients come
 * from the database, a change there can break these tests without a change to the tips.
 */
import { describe, expect, it } from 'vitest';
import type { FoodRecord } from '../foods/food';
import { databaseFood, databaseFoods } from '../foods/food-database';
import type { MicronutrientAssessment } from '../intakes/assess-micronutrients';
import { createMealEntry } from '../meals/meal-entry';
import { type FoodTip, type FoodTipsInput, foodImprovementTips } from './food-tips';

const byName = new Map(databaseFoods().map((food) => [food.names.en, food]));
function food(name: string): FoodRecord {
  const found = byName.get(name);
  // Fails at once when a food was renamed, instead of passing undefined on into a meal.
  if (!found) throw new Error(`No food ${name}`);
  return found;
}

/** What is eaten on one day, as names with their grams. */
const eaten = (...portions: readonly (readonly [name: string, grams: number])[]) => [
  createMealEntry({
    id: 'c56a4180-65aa-42ec-a945-5fd21dec0538',
    ownerId: 'me',
    clientMutationId: 'change-1',
    occurredAt: '2026-03-01T11:00:00.000Z',
    localDay: '2026-03-01',
    localTimeZone: 'Africa/Cairo',
    items: portions.map(([name, grams]) => ({ food: food(name), grams })),
  }),
];

/**
 * The high limit keeps less pressing tips from being cut off before a test looks for them.
 * `changes` is spread last, so even an explicit undefined replaces a default.
 */
const tipsFor = (changes: Partial<FoodTipsInput>): FoodTip[] =>
  foodImprovementTips({
    meals: eaten(['Egyptian white rice', 500]),
    days: 1,
    food: databaseFood,
    allowed: databaseFoods(),
    country: 'EG',
    maxCostTier: 3,
    limit: 20,
    ...changes,
  });
const find = (tips: readonly FoodTip[], kind: FoodTip['kind']) => tips.find((tip) => tip.kind === kind);
/**
 * The cast lets a test give just the fields that matter to it.
 */
const assessed = (changes: Partial<MicronutrientAssessment>) =>
  ({
    nutrient: 'ironMg',
    status: 'possibly_low',
    coverage: 0.7,
    percentOfTarget: 44.6,
    ...changes,
  }) as MicronutrientAssessment;

describe('foodImprovementTips', () => {
  it('says nothing of a day that was hardly logged', () => {
    // Cola would otherwise call for the tip on sugary drinks, so the empty list shows that the
    // amount eaten is looked at first.
    expect(tipsFor({ meals: eaten(['Cola', 100]) })).toEqual([]);
  });

  it('puts the sugar of drinks first, and then swaps no drink', () => {
    // Cola is drunk twice, yet its name stands once in the text.
    const tips = tipsFor({ meals: eaten(['Cola', 330], ['Cola', 330], ['Egyptian white rice', 300]) });
    expect(tips[0]).toMatchObject({ kind: 'sugary_drinks', priority: 5, suggestFoodIds: [] });
    expect(tips[0]?.body.en).toMatch(/^About \d+ kcal a day come from sugar in drinks \(Cola\)\./);
    expect(find(tips, 'swap_low_grade')).toBeUndefined();
  });

  it('swaps poor foods that weigh for better ones of their kind', () => {
    // Two portions of the same food must be told as one tip, with "مرتين" for the count.
    const meals = eaten(['Milk chocolate', 50], ['Milk chocolate', 50], ['Egyptian white rice', 300]);
    const swap = find(tipsFor({ meals }), 'swap_low_grade');
    const id = food('Milk chocolate').id;
    expect(swap).toMatchObject({ id: `swap:${id}`, fromFoodId: id, priority: 10 });
    // Also makes sure that the loop below has names to check.
    expect(swap?.suggestFoodIds).toHaveLength(2);
    expect(swap?.body.ar).toMatch(/^أكلت \S.* مرتين \([٠-٩]+ سعرة في اليوم\) وتقييمه E\. /);
    // As they are called on the buttons below it.
    for (const names of swap?.suggestFoodIds.map((each) => databaseFood(each)?.names) ?? []) {
      expect(swap?.body.ar).toContain(names?.arEG ?? names?.ar);
    }
    // A poor food eaten once, 5 g of it, isn't worth a swap.
    const rarely = eaten(['Milk chocolate', 5], ['Egyptian white rice', 500]);
    expect(find(tipsFor({ meals: rarely }), 'swap_low_grade')).toBeUndefined();
  });

  it('asks for fibre once, not for beans and whole grain as well', () => {
    const tips = tipsFor({});
    expect(find(tips, 'fiber')?.suggestFoodIds).toHaveLength(3);
    expect(tips.map(({ kind }) => kind)).toEqual(expect.arrayContaining(['vegetables', 'fruit']));
    // `??` goes on to the whole grains only if there is no tip on legumes, so the result is
    // undefined only when both are missing.
    expect(find(tips, 'legumes') ?? find(tips, 'whole_grains')).toBeUndefined();
    expect(find(tips, 'vegetables')?.title.en).toBe('More vegetables');
  });

  it('suggests only good foods that the user may eat and that are ready to eat', () => {
    const allowed = databaseFoods().filter(({ dietaryTags }) => dietaryTags.includes('vegan'));
    // Vitamin B6 differs from iron only in its coverage, 0.69 against 0.7, and must bring no tip.
    const adequacy = [assessed({}), assessed({ nutrient: 'vitB6Mg', coverage: 0.69 })];
    const tips = tipsFor({ allowed, adequacy, proteinTargetG: 100 });
    expect(find(tips, 'nutrient_gap')).toMatchObject({ id: 'gap:ironMg', nutrient: 'ironMg' });
    // The 44.6 of `assessed`, rounded and in Arabic digits.
    expect(find(tips, 'nutrient_gap')?.body.ar).toContain('٤٥٪ من احتياجك');
    expect(tips.filter(({ kind }) => kind === 'nutrient_gap')).toHaveLength(1);
    expect(find(tips, 'protein_short')?.priority).toBe(9);
    const suggested = tips.flatMap(({ suggestFoodIds }) => suggestFoodIds.map((id) => databaseFood(id)));
    // Keeps the loop from passing merely because hardly anything was suggested.
    expect(suggested.length).toBeGreaterThan(8);
    for (const each of suggested) {
      expect(each?.dietaryTags).toContain('vegan');
      expect(each?.state).not.toBe('dry');
    }
  });

  it('names what the salt came from', () => {
    // The mean and the target given here are the 3,100 and 2,000 in the expected text.
    const adequacy = [
      assessed({ nutrient: 'sodiumMg', status: 'high_sodium', meanTotal: 3100, target: 2000 }),
    ];
    const salty = eaten(['Roumy cheese (aged hard cheese)', 80], ['Egyptian white rice', 100]);
    expect(find(tipsFor({ adequacy, meals: salty }), 'sodium')?.body.en).toBe(
      'You get 3,100 mg of sodium a day on average (limit 2,000). Saltiest foods: Roumy cheese (aged hard cheese). ' +
        'Cut down on pickles, salty cheese and table salt.',
    );
    // With nothing salty eaten, the sentence that names the foods has to go.
    expect(
      find(tipsFor({ adequacy, meals: eaten(['Boiled pasta (macaroni, penne)', 400]) }), 'sodium')?.body.en,
    ).not.toContain('Saltiest');
  });

  it('gives at most five, the most pressing', () => {
    const adequacy = [assessed({}), assessed({ nutrient: 'zincMg' })];
    const all = tipsFor({ proteinTargetG: 100, adequacy });
    // Undefined replaces the 20 of `tipsFor`, so the default limit of five applies.
    const few = tipsFor({ proteinTargetG: 100, adequacy, limit: undefined });
    expect(all.length).toBeGreaterThan(5);
    // Equal to the start of the long list, which shows that the tips are sorted before they are
    // cut.
    expect(few).toEqual(all.slice(0, 5));
    const priorities = all.map(({ priority }) => priority);
    // A smaller number is more pressing. The copy matters, as `sort` would otherwise reorder the
    // very list under test.
    expect(priorities).toEqual([...priorities].sort((one, other) => one - other));
  });
});
