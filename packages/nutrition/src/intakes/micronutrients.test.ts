/*
 * Follows micronutrients from logged or planned foods to a status over several days, and on to
 * foods rich in one of them. Amounts travel together with the share of the energy that reports
 * them, because an assessment needs both to tell a low intake from an unknown one. Intakes and
 * assessments use small made-up foods and days whose sums can be done by hand. Some booster cases
 * run on the built-in foods instead, so a change of that data can break them too.
 */
import { describe, expect, it } from 'vitest';
import type { FoodRecord } from '../foods/food';
import { databaseFoods } from '../foods/food-database';
import type { FoodMeta } from '../foods/food-meta';
import { sampleFood } from '../foods/sample-food.testing';
import { sampleMeal } from '../meals/sample-meal.testing';
import { type AssessedDay, assessMicronutrients } from './assess-micronutrients';
import { dayMicroIntake } from './day-intake';
import { nutrientBoosters } from './nutrient-boosters';
import { projectMicros } from './project-micros';
import { DRI_NUTRIENTS, type ReferencePerson } from './reference-intakes';
import type { ReferenceNutrient } from './reference-table';

/**
 * Sodium of 0 is a known amount and counts towards coverage; null means that the food doesn't
 * tell.
 */
const nutrients = (energyKcal: number, sodiumMg: number | null = 0) => ({
  ...sampleFood().nutrientsPer100g,
  energyKcal,
  sodiumMg,
});
const LENTILS = { nutrientsPer100g: nutrients(100), micros: { ironMg: 3 } };
/**
 * At 2 kcal this is below the 3 kcal under which a missing micronutrient counts as reported, with
 * nothing added.
 */
const COFFEE = { nutrientsPer100g: nutrients(2) };
const CRISPS = { nutrientsPer100g: nutrients(300, null) };

describe('a day’s intake', () => {
  it('tells how much of the energy reports a nutrient', () => {
    // The second meal is on another local day; if it were counted, iron would be 6 mg instead of
    // 3.
    const day = dayMicroIntake({
      meals: [sampleMeal([LENTILS, COFFEE, CRISPS]), sampleMeal([LENTILS], { localDay: '2026-03-02' })],
      day: '2026-03-01',
      supplementLogs: [
        {
          id: 'a',
          supplementId: 'omega3-1000',
          localDay: '2026-03-01',
          units: 1,
          takenAtUtc: '2026-03-01T08:00:00Z',
        },
      ],
    });
    // The food gives 100 + 2 + 300 = 402 kcal, and the supplement the other 9.
    expect(day).toMatchObject({
      energyKcal: 411,
      food: { ironMg: 3, sodiumMg: 0 },
      supplements: { epaDhaG: 0.3 },
    });
    // Lentils report iron and coffee counts as reporting it, which makes 102 kcal. The divisor is
    // the food's 402, not the day's 411, as supplements have no part in coverage.
    expect(day.coverage.ironMg).toBeCloseTo(102 / 402);
    expect(day.coverage.sodiumMg).toBeCloseTo(102 / 402);
    // Coverage has a key for each nutrient, even one that no food reports, whereas the food
    // amounts leave such a nutrient out.
    expect(Object.keys(day.coverage)).toHaveLength(28);
  });

  it('is nothing on a day without food', () => {
    const day = dayMicroIntake({ meals: [], day: '2026-03-01' });
    expect(day).toMatchObject({ energyKcal: 0, food: {}, supplements: {} });
    // Without energy the share is set to 0; dividing would give NaN.
    expect(new Set(Object.values(day.coverage))).toEqual(new Set([0]));
  });

  it('can be foretold from a plan', () => {
    const plan = projectMicros([
      { food: sampleFood(LENTILS), grams: 200 },
      { food: sampleFood(CRISPS), grams: 100 },
    ]);
    // 200 g of lentils bring 200 of the 500 kcal and twice their 3 mg of iron, hence a coverage of
    // 0.4. Neither food reports zinc.
    expect(plan).toMatchObject({ energyKcal: 500, micros: { ironMg: 6, sodiumMg: 0 } });
    expect(plan.coverage).toMatchObject({ ironMg: 0.4, sodiumMg: 0.4, zincMg: 0 });
  });
});

describe('an assessment', () => {
  const WOMAN: ReferencePerson = { age: 30, sex: 'female' };
  const coverageOf = (share: number) =>
    Object.fromEntries(DRI_NUTRIENTS.map((nutrient) => [nutrient, share])) as Record<
      ReferenceNutrient,
      number
    >;
  // The given fields are spread last and replace the defaults. Each place of the array holds the
  // same object, which does no harm as long as nobody changes a day.
  const days = (count: number, day: Partial<AssessedDay>, coverage = 0.9): AssessedDay[] =>
    Array(count).fill({
      energyKcal: 2000,
      food: {},
      supplements: {},
      coverage: coverageOf(coverage),
      ...day,
    });

  // Upper limits are checked before the number of days, so one day is enough for them: 2040 µg of
  // folate are 2040 / 1.7 = 1200 µg of folic acid. Magnesium is compared by its supplements alone,
  // so 900 mg from food pass. Potassium has no average requirement, so a low mean proves nothing.
  // High sodium is told even at a coverage of 0.6, since unknown food could only add to it. The
  // vitamin D days count despite their 600 kcal because a supplement was taken, and the tablets
  // reach the target without the food.
  it.each<[string, ReferenceNutrient, AssessedDay[], string]>([
    ['enough iron', 'ironMg', days(3, { food: { ironMg: 20 } }), 'likely_adequate'],
    ['nearly enough iron', 'ironMg', days(3, { food: { ironMg: 12 } }), 'borderline'],
    ['little iron', 'ironMg', days(3, { food: { ironMg: 7 } }), 'possibly_low'],
    ['two days', 'ironMg', days(2, { food: { ironMg: 7 } }), 'not_enough_data'],
    ['foods without values', 'ironMg', days(3, { food: { ironMg: 7 } }, 0.6), 'not_enough_data'],
    ['days hardly logged', 'ironMg', days(3, { energyKcal: 600 }), 'not_enough_data'],
    ['little potassium', 'potassiumMg', days(3, { food: { potassiumMg: 1000 } }), 'not_enough_data'],
    ['one salty day', 'sodiumMg', days(1, { food: { sodiumMg: 5000 } }), 'not_enough_data'],
    ['two salty days', 'sodiumMg', days(2, { food: { sodiumMg: 5000 } }, 0.6), 'high_sodium'],
    ['two usual days', 'sodiumMg', days(2, { food: { sodiumMg: 3000 } }), 'likely_adequate'],
    ['much folic acid', 'folateUg', days(1, { supplements: { folateUg: 2040 } }), 'above_upper_limit'],
    [
      'much magnesium in tablets',
      'magnesiumMg',
      days(1, { supplements: { magnesiumMg: 400 } }),
      'above_upper_limit',
    ],
    ['much magnesium in food', 'magnesiumMg', days(3, { food: { magnesiumMg: 900 } }), 'likely_adequate'],
    [
      'enough vitamin D in tablets alone',
      'vitDUg',
      days(3, { energyKcal: 600, supplements: { vitDUg: 25 } }, 0.2),
      'likely_adequate',
    ],
    ['no days', 'zincMg', [], 'not_enough_data'],
  ])('of %s', (_, nutrient, logged, status) => {
    const rows = assessMicronutrients({ ...WOMAN, days: logged });
    // Each nutrient keeps its row and its place, even when no day counts.
    expect(rows.map((row) => row.nutrient)).toEqual(DRI_NUTRIENTS);
    expect(rows.find((row) => row.nutrient === nutrient)?.status).toBe(status);
  });

  it('asks more iron of a pregnant woman, and has no word on children', () => {
    const logged = days(3, { food: { ironMg: 20 } });
    const iron = assessMicronutrients({ ...WOMAN, context: 'pregnancy', days: logged }).find(
      ({ nutrient }) => nutrient === 'ironMg',
    );
    // The same 20 mg that were enough in the table above now fall below even the average
    // requirement.
    expect(iron).toMatchObject({ status: 'possibly_low', target: 27, meanTotal: 20, days: 3 });
    // The reference values are looked up before the days, so the age alone makes it throw.
    expect(() => assessMicronutrients({ age: 9, sex: 'male', days: logged })).toThrow('ages 14 and over');
  });
});

describe('boosters', () => {
  const META: FoodMeta = {
    kind: 'ingredient',
    group: 'legumes',
    slots: [],
    roles: [],
    costTier: 1,
    popular: 3,
    icon: '',
    tier: 'curated',
  };
  // The id serves as the icon, so foods are of different kinds unless a case gives them the same
  // one. The changes come last and replace whole fields.
  const food = (
    id: string,
    ironMg: number,
    meta: Partial<FoodMeta> = {},
    changes: Partial<FoodRecord> = {},
  ) =>
    sampleFood({
      id,
      nutrientsPer100g: nutrients(100),
      micros: { ironMg },
      meta: { ...META, icon: id, ...meta },
      ...changes,
    });
  const ids = (foods: readonly FoodRecord[]) => foods.map(({ id }) => id);

  it('are dense, cheap, eatable, and each of another kind', () => {
    const foods = [
      food('beans', 4),
      food('lentils', 5),
      food('lentil-soup', 3, { icon: 'lentils' }),
      food('dear', 9, { costTier: 5 }),
      food('raw-chicken', 9, { group: 'poultry' }, { state: 'raw' }),
      food('water', 9, {}, { nutrientsPer100g: nutrients(5) }),
    ];
    // Lentil soup shares its icon with lentils, and only the richer stays: 5 mg against 3. The
    // dear food is over the cost tier of 2.
    expect(ids(nutrientBoosters('ironMg', foods, { maxCostTier: 2 }))).toEqual(['lentils', 'beans']);
    // Without a highest cost tier the dear food leads with its 9 mg.
    expect(ids(nutrientBoosters('ironMg', foods, { limit: 1 }))).toEqual(['dear']);
    expect(nutrientBoosters('sodiumMg', foods)).toEqual([]);
  });

  it('are what a serving has much of, and another milk only for who drinks no other', () => {
    const foods = databaseFoods();
    // Stands for somebody who takes no dairy: almond milk may come up only once the list holds
    // none.
    const withoutDairy = foods.filter(({ meta }) => meta?.group !== 'dairy');
    const best = (from: readonly FoodRecord[], nutrient: string) =>
      ids(nutrientBoosters(nutrient, from, { country: 'EG' }));
    expect(best(foods, 'ironMg')).not.toContain('lettuce-romaine');
    expect(best(foods, 'ironMg')).not.toContain('lamb-kidney');
    expect(best(foods, 'calciumMg')).toContain('milk-skimmed');
    expect(best(foods, 'calciumMg')).not.toContain('milk-almond');
    expect(best(withoutDairy, 'calciumMg')).toContain('milk-almond');
    // What is cooked first, goes into a sauce, or is mostly salt.
    expect(best(foods, 'calciumMg')).not.toContain('molokhia-raw');
    expect(best(foods, 'ironMg')).not.toContain('tomato-puree');
    expect(best(foods, 'vitB12Ug')).not.toContain('renga');
  });

  it('never send anybody to liver, spices or sweet drinks', () => {
    const foods = databaseFoods();
    const isNoAdvice = ({ names, meta }: FoodRecord) =>
      /\bliver|energy drink|with sugar/i.test(names.en) || meta?.group === 'spices_herbs';
    const richest = Math.max(...foods.filter(isNoAdvice).map(({ micros }) => micros?.vitAUg ?? 0));
    // Makes sure that the foods to be kept out are there and rich in vitamin A; otherwise their
    // absence below would prove nothing.
    expect(richest).toBeGreaterThan(5000);
    for (const nutrient of ['vitAUg', 'vitCMg', 'niacinMg', 'ironMg', 'folateUg', 'vitB12Ug', 'calciumMg']) {
      const best = nutrientBoosters(nutrient, foods, { country: 'EG' });
      // An empty list would pass the next check as well, so the full six are asked for first.
      expect(best).toHaveLength(6);
      expect(best.filter(isNoAdvice)).toEqual([]);
    }
  });
});
