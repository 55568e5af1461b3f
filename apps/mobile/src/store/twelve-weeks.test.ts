/*
 * Plays out 84 days for an invented eater and checks that the weight ends within a range. Each day
 * the app's energy target is eaten in full, the true weight moves by the difference from what the
 * body burns, and a weighing with some noise goes into the state. After every seventh day the
 * review's proposal is accepted and a new week begins. The state passes from day to day through
 * applyJob in memory, so what the app learns on one day shapes its later targets.
 */
import { localDay, MS_PER_DAY, shiftDate } from '@velmo/contracts';
import { restingEnergyKcal, SEX_COEFFICIENT } from '@velmo/nutrition';
import { afterEach, expect, it, vi } from 'vitest';
import { withNewWeek } from '../domain/nutrition/planning/new-week';
import { confirmFoodDay } from '../domain/nutrition/reviews/food-days';
import { acceptNutritionProposal, nutritionReviewProposal } from '../domain/nutrition/reviews/trend-review';
import { withGoal } from '../domain/nutrition/setup/setup-form';
import { targetsForDay } from '../domain/nutrition/targets/planned-targets';
import type { AppState } from '../state/app-state';
import { initialState } from '../state/initial-state';
import { sampleMeal } from '../state/samples';
import { uuid } from '../state/uuid';
import { applyJob } from './apply-job';
import { bodyAnswers, withFoodSetUp } from './eater.testing';

// The simulation leaves a faked Date behind, which would otherwise leak into the next test.
afterEach(() => vi.useRealTimers());

type Eater = {
  readonly sex: 'male' | 'female';
  readonly birthYear: number;
  readonly cm: number;
  readonly kg: number;
  readonly goal: 'lose' | 'maintain' | 'gain';
  /** What their days really take, as a multiple of the energy at rest. */
  readonly activity: number;
};

/** What the scales add and take away in a week. */
const WATER_KG = [0.3, -0.2, 0.1, -0.3, 0.2, 0, -0.1];

/** The weight of somebody who eats just what the app says, and agrees to what the weekly reviews propose. */
function weightAfterTwelveWeeks({ sex, birthYear, cm, kg: firstKg, goal, activity }: Eater): number {
  // Noon UTC is early afternoon in Cairo, so steps of a whole day can't skip or repeat a local
  // day, even when the clocks change.
  let ms = Date.parse('2026-03-02T12:00:00.000Z');
  const now = () => new Date(ms).toISOString();
  let state: AppState = { ...initialState(), timezone: 'Africa/Cairo', unit: 'kg', lengthUnit: 'metric' };
  const change = (mutator: (before: AppState) => AppState) => {
    // Set anew before each change, so code that reads Date itself agrees with now(). Only Date is
    // faked.
    vi.useFakeTimers({ toFake: ['Date'], now: ms });
    state = applyJob(state, { mutator, syncChange: false }).state;
  };
  const answers = { sex, birthYear: String(birthYear), ...bodyAnswers(firstKg, cm), ...withGoal(goal) };
  change((before) => withFoodSetUp(before, answers, now()));

  // The true weight stays outside of the state: the app knows it only through the weighings.
  let weightKg = firstKg;
  for (let day = 1; day <= 84; day++) {
    ms += MS_PER_DAY;
    const today = localDay(now(), state.timezone);
    const { energyKcal } = targetsForDay(state, today);
    const body = { weightKg, heightCm: cm, age: 2026 - birthYear, coefficient: SEX_COEFFICIENT[sex] };
    // A surplus of 385 kcal adds 385 / 7700 = 0.05 kg, and a deficit takes away as much.
    weightKg += (energyKcal - restingEnergyKcal(body) * activity) / 7700;
    // The water is added to the reading alone and sums to zero over a week, so it never builds up
    // in the true weight. Day 7 takes the first entry and reads 0.3 kg too high.
    const weighed = { id: uuid(), date: now(), kg: weightKg + (WATER_KG[day % 7] ?? 0) };
    const meal = { ...sampleMeal(day, (energyKcal / 175) * 100), localDay: today };
    // Yesterday is confirmed once its meal is in the state. Day 1 has no simulated day before it.
    change((before) => ({
      ...(day > 1 ? confirmFoodDay(before, shiftDate(today, -1), true, now()) : before),
      meals: [...before.meals, meal],
      bodyweights: [...before.bodyweights, weighed],
    }));
    if (day % 7 > 0) continue;
    const proposal = nutritionReviewProposal(state, now());
    if (proposal.deltaKcal !== 0) {
      change((before) => acceptNutritionProposal(before, proposal, uuid(), now()));
    }
    // The new week comes after the proposal is accepted, so it starts from the changed plan.
    change((before) => withNewWeek(before, now(), uuid()).state);
  }
  return weightKg;
}

// Both bounds are exclusive. For the thin woman, 54 kg at 168 cm is a BMI of about 19.1.
it.each<[string, Eater, from: number, to: number]>([
  [
    'a man who wants muscle gains',
    { sex: 'male', birthYear: 1996, cm: 180, kg: 75, goal: 'gain', activity: 1.5 },
    75.4,
    78,
  ],
  [
    'a student keeps her weight',
    { sex: 'female', birthYear: 2004, cm: 162, kg: 56, goal: 'maintain', activity: 1.5 },
    55,
    57,
  ],
  [
    'a runner nearly keeps his',
    { sex: 'male', birthYear: 1990, cm: 178, kg: 70, goal: 'maintain', activity: 1.8 },
    67.5,
    71,
  ],
  [
    'a woman loses as she wishes',
    { sex: 'female', birthYear: 1991, cm: 165, kg: 76, goal: 'lose', activity: 1.45 },
    68,
    72,
  ],
  [
    'a thin woman stays above a BMI of 19',
    { sex: 'female', birthYear: 1998, cm: 168, kg: 58, goal: 'lose', activity: 1.45 },
    54,
    58,
  ],
])('in twelve weeks %s', (_case, eater, from, to) => {
  const kg = weightAfterTwelveWeeks(eater);
  expect(kg).toBeGreaterThan(from);
  expect(kg).toBeLessThan(to);
});
