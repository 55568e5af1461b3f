/*
 * Checks three reports on logged meals: how far the energy of a portion or a day may be off, which
 * micronutrients the foods leave untold, and which deficiency risks to show. Small builders make
 * components with a chosen energy and wrap them in meals, so the expected figures can be worked
 * out by hand. The tests share no changing state.
 */
import { describe, expect, it } from 'vitest';
import { sampleFood } from '../foods/sample-food.testing';
import type { MicronutrientAssessment, MicronutrientStatus } from '../intakes/assess-micronutrients';
import type { ReferenceNutrient } from '../intakes/reference-table';
import { type MealComponent, setComponentGrams } from '../meals/meal-component';
import { quickAddComponent } from '../meals/quick-add';
import { sampleMeal } from '../meals/sample-meal.testing';
import { deficiencyRiskInsights, riskOf } from './deficiency-risks';
import { componentEnergyRange, energyRangeForMeals, withPortionRange } from './energy-range';
import { missingMicroReport } from './missing-micros';

/** 100 g that hold so many calories. */
function component(kcal: number, changes: Partial<MealComponent> = {}): MealComponent {
  // Only the energy differs from the sample food, so what a test finds comes from `kcal` and
  // `changes`.
  const nutrientsPer100g = { ...sampleFood().nutrientsPer100g, energyKcal: kcal };
  const [made] = sampleMeal([{ nutrientsPer100g }]).components;
  if (!made) throw new Error('A meal has a component');
  return { ...made, ...changes };
}
/**
 * Changes the unit and keeps the rest of the quantity. The energy of this inner component isn't
 * used.
 */
const measured = (unit: 'g' | 'piece' | 'serving') => ({ quantity: { ...component(0).quantity, unit } });
const meal = (...components: MealComponent[]) => sampleMeal([{}], { components });

describe('the energy range of a portion', () => {
  // The bounds are grams around a logged 100 g that holds 400 kcal, so each gram stands for 4
  // kcal.
  const ranged = (low: number, high: number) => withPortionRange(component(400), [low, high]);

  // The margins follow from 400 kcal: 10% in grams, 20% in pieces, 3% by the label and 30% from a
  // photo. A given range replaces the margin: 160 and 70 g, in either order, give 280 to 640 kcal.
  // Typing grams over a photo brings back the 10%.
  it.each<[string, MealComponent, number, number, string]>([
    ['in grams', component(400), 360, 440, 'measured'],
    ['in pieces', component(400, measured('piece')), 320, 480, 'estimated'],
    ['by the label', component(400, { ...measured('serving'), estimateBasis: 'label' }), 388, 412, 'weighed'],
    ['from a photo', component(400, { estimateBasis: 'photo_assisted' }), 280, 520, 'rough'],
    ['between 70 and 160 g', ranged(160, 70), 280, 640, 'rough'],
    ['below what was logged', ranged(50, 80), 200, 400, 'estimated'],
    [
      'typed over a photo',
      setComponentGrams(component(400, { estimateBasis: 'photo_assisted' }), 100),
      360,
      440,
      'measured',
    ],
    ['without a food', quickAddComponent({ kcal: 400, now: '2026-03-01T11:00:00Z' }), 360, 440, 'measured'],
  ])('%s', (_, logged, low, high, confidence) => {
    const range = componentEnergyRange(logged);
    expect(range).toMatchObject({ kcal: 400, confidence });
    // Rounded because the percentages can leave tiny fractions.
    expect([range.low, range.high].map(Math.round)).toEqual([low, high]);
  });

  it('reaches from the given grams to the logged ones, within what can be stored', () => {
    const rangeOf = (one: number, other: number) => ranged(one, other).quantity.estimateRangeG;
    // The logged 100 g has to lie within the range, so 120 to 300 starts at 100 and a range up to
    // 50 ends at 100. The outer bounds are held to 0 and 10,000 g.
    expect([rangeOf(300, 120), rangeOf(-20, 50), rangeOf(50, 20_000)]).toEqual([
      [100, 300],
      [0, 100],
      [50, 10_000],
    ]);
    expect(withPortionRange(component(1), [50, 200], { photo: true }).estimateBasis).toBe('photo_assisted');
  });
});

describe('the energy range of days', () => {
  it('is that of an average day', () => {
    // Seven days of 2000 kcal, divided by the 7 passed below. The 10% of each portion carries over
    // whole to the average day: 1800 to 2200.
    const week = Array.from({ length: 7 }, () => meal(component(2000)));
    expect(energyRangeForMeals(week, 7)).toMatchObject({
      kcal: 2000,
      low: 1800,
      high: 2200,
      uncertainShare: 0,
      confidence: 'medium',
    });
    // No meals and no number of days must still give 0, not a failed division.
    expect(energyRangeForMeals([])).toMatchObject({ kcal: 0, confidence: 'high', widest: [] });
  });

  it('names the three portions that are worth weighing', () => {
    // Pieces are off by 20%, so the half widths are 14.8, 15, 60, 100 and 80. The index tells the
    // place in the meal, not the rank.
    const pieces = [74, 75, 300, 500, 400].map((kcal) => component(kcal, measured('piece')));
    const { widest, uncertainShare } = energyRangeForMeals([meal(...pieces)]);
    expect(widest.map(({ index, halfWidth }) => [index, halfWidth])).toEqual([
      [3, 100],
      [4, 80],
      [2, 60],
    ]);
    expect(uncertainShare).toBe(1);
    // Of 74 and 75 kcal only one is named: the least half width worth weighing lies between 14.8
    // and 15.
    expect(energyRangeForMeals([meal(...pieces.slice(0, 2))]).widest).toHaveLength(1);
  });
});

describe('missing micronutrient data', () => {
  it('is told by its share of the energy, with the foods that lack it', () => {
    const rice = component(100, { foodId: 'rice' });
    const beans = component(300, { foodId: 'beans', microSnapshot: { ironMg: 3 } });
    const tea = component(2, { foodId: 'tea' });
    // Tea's 2 kcal are too few to count, so the total is 500. Rice brings 200 of them without
    // iron, hence 0.4, and no food tells zinc, hence 1. omega3Ala is skipped, and sodium is known
    // from the main nutrients.
    const meals = [meal(rice, beans), meal(rice, tea)];
    const report = missingMicroReport(meals, { nutrients: ['ironMg', 'zincMg', 'omega3Ala', 'sodiumMg'] });
    expect(report.entries.map(({ nutrient, unknownShare }) => [nutrient, unknownShare])).toEqual([
      ['zincMg', 1],
      ['ironMg', 0.4],
    ]);
    expect(report.entries[1]?.foods).toMatchObject([{ foodId: 'rice', kcal: 200 }]);
    expect(report.noMicroFoods).toEqual(report.entries[1]?.foods);
    expect(report.totalKcal).toBe(500);
  });

  it('counts from a rounded share of 15 percent on', () => {
    const known = { microSnapshot: { ironMg: 1 } };
    // Both totals are 1000 kcal. A share of 0.146 rounds to 0.15 and counts, while 0.144 rounds to
    // 0.14 and doesn't.
    const shares = [146, 144].map((kcal) =>
      missingMicroReport([meal(component(kcal), component(1000 - kcal, known))], { nutrients: ['ironMg'] }),
    );
    expect(shares.map(({ entries }) => entries.length)).toEqual([1, 0]);
  });
});

describe('deficiency risks', () => {
  // The coverage has three decimals so that the rounding to 0.88 shows.
  const row = (nutrient: ReferenceNutrient, status: MicronutrientStatus, percentOfTarget = 50) =>
    ({ nutrient, status, percentOfTarget, coverage: 0.876 }) as MicronutrientAssessment;

  it('list what is grave or has become better, the gravest first', () => {
    // Vitamin D was adequate before too, calcium has too little data and omega3Ala isn't reported,
    // so these three stay out. Zinc comes before iron at the same risk because 40 is lower than
    // 60.4.
    const current = [
      row('ironMg', 'possibly_low', 60.4),
      row('zincMg', 'possibly_low', 40),
      row('vitCMg', 'likely_adequate'),
      row('vitDUg', 'likely_adequate'),
      row('calciumMg', 'not_enough_data'),
      row('omega3Ala', 'possibly_low'),
      row('magnesiumMg', 'above_upper_limit'),
    ];
    // Zinc and magnesium are missing here, so they get no trend.
    const previous = [
      row('ironMg', 'borderline'),
      row('vitCMg', 'possibly_low'),
      row('vitDUg', 'likely_adequate'),
    ];
    const risks = deficiencyRiskInsights(current, previous);
    expect(risks.map(({ nutrient, risk, trend }) => [nutrient, risk, trend])).toEqual([
      ['magnesiumMg', 'high', undefined],
      ['zincMg', 'moderate', undefined],
      ['ironMg', 'moderate', 'worse'],
      ['vitCMg', 'low', 'better'],
    ]);
    expect(risks[2]).toMatchObject({ percentOfTarget: 60, coverage: 0.88 });
    // Plain objects inherit `toString`, so a bare lookup by name would find a function instead of
    // falling back to low.
    expect(riskOf('toString')).toBe('low');
  });
});
