import { expect, it } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { hasUnsafeMeals } from '../../nutrition/planning/unsafe-meals';
import { buildWeekPlan } from '../../nutrition/planning/week-plan';
import { emptyNutritionReview } from '../../nutrition/targets/trend-consent';
import { applyCoachActions } from './apply-actions';
import { reopened, undoCoachActions } from './undo-actions';

const now = '2026-03-10T07:00:00.000Z';
const GRANTED = {
  ...emptyNutritionReview().settings,
  trendConsent: { status: 'granted' as const, atUtc: '2026-01-01T07:00:00.000Z' },
};
const options = { now, source: 'coach_local' } as const;
const eater: AppState = {
  ...initialState(),
  timezone: 'Africa/Cairo',
  allergies: ['fish'],
  targets: { energyKcal: 2000, proteinG: 120, carbG: 220, fatG: 70 },
  nutritionBody: {
    sex: 'female',
    heightCm: 165,
    birthYear: 1994,
    context: 'none',
    goal: 'maintain',
    targetsMode: 'manual',
  },
};
const planned = buildWeekPlan(eater, now, { id: 'mine' });
if (!planned.ok) throw new Error(planned.reason);
const state: AppState = { ...eater, nutritionPlan: planned.plan };

const noMilk = { field: 'preferences', value: { allergies: ['milk'] } };
const newWeek = { field: 'regenerate', scope: 'week' };
const food = (...changes: object[]) => ({ kind: 'nutrition', changes });
const numbers = { kind: 'nutritionTargets', energyKcal: 1800, proteinG: 110, carbG: 190, fatG: 65 };

it('adds an allergy to all that the user avoids, and takes it off the planned meals', () => {
  const { state: after, undo } = applyCoachActions(state, [food(noMilk, newWeek)], options);
  expect(after.allergies).toEqual(['fish', 'milk']);
  expect(after.nutritionPrefs?.allergies).toEqual(['fish', 'milk']);
  expect(after.nutritionPlan?.id).toBe(`coach-plan-${Date.parse(now).toString(36)}`);
  expect(undoCoachActions(after, undo)).toMatchObject({
    allergies: ['fish'],
    nutritionPlan: state.nutritionPlan,
  });
});

it('makes the week of meals that was agreed to, also where it is the first', () => {
  const { state: after, undo } = applyCoachActions(eater, [food(noMilk, newWeek)], options);
  expect(after.nutritionPlan?.days).toHaveLength(7);
  expect(undoCoachActions(after, undo).nutritionPlan).toBeUndefined();
  expect(applyCoachActions(eater, [food(noMilk)], options).state.nutritionPlan).toBeUndefined();
});

it('brings the targets and the weekly reviews to a new goal, and back', () => {
  const goalOf = (goal: string) => ({ kind: 'nutritionGoal', goal, targetsMode: 'smart' });
  const nutritionReview = { ...emptyNutritionReview(), settings: { ...GRANTED, minEnergyKcal: 1900 } };
  const weighed = { ...state, nutritionReview, bodyweights: [{ id: 'w', date: now, kg: 70 }] };
  const { state: after, undo } = applyCoachActions(weighed, [goalOf('lose')], options);
  const keeping = applyCoachActions(weighed, [goalOf('maintain')], options).state;
  expect(after.targets.energyKcal).toBeLessThan(keeping.targets.energyKcal);
  expect(after.nutritionReview?.settings).toMatchObject({ goal: 'lose', trendBaselineAtUtc: now });
  expect(after.nutritionReview?.settings.minEnergyKcal).toBeLessThanOrEqual(after.targets.energyKcal);
  const { targets, nutritionReview: review } = undoCoachActions(after, undo);
  expect([targets, review]).toEqual([weighed.targets, nutritionReview]);
});

it('goes back also once the app was opened anew', () => {
  const { state: after, undo } = applyCoachActions(state, [food(noMilk)], options);
  const stored = <Value>(value: Value): Value => JSON.parse(JSON.stringify(value));
  const opened = stored(after);
  expect(undoCoachActions(opened, reopened(stored(undo), opened)).allergies).toEqual(['fish']);
});

it('plans anew as soon as the old meals hold what the user is allergic to, and never without', () => {
  const { state: after, undo } = applyCoachActions(state, [food(noMilk)], options);
  expect([hasUnsafeMeals({ ...after, nutritionPlan: planned.plan }), hasUnsafeMeals(after)]).toEqual([
    true,
    false,
  ]);

  // Told elsewhere since, the allergy stays, and with it the meals that respect it.
  const edited: AppState = { ...after, allergies: ['fish', 'milk'] };
  expect(undoCoachActions(edited, undo).nutritionPlan).toBe(after.nutritionPlan);

  const pregnant = { ...eater.nutritionBody, context: 'pregnancy', targetsMode: 'smart' } as const;
  const { nutritionBody, ...rest } = state;
  const unplannable = { ...rest, nutritionBody: { ...nutritionBody, ...pregnant } } as AppState;
  const stopped = applyCoachActions(unplannable, [food(noMilk)], options);
  expect(stopped.state.nutritionPlan).toBeUndefined();
  expect(undoCoachActions(stopped.state, stopped.undo).nutritionPlan).toBe(state.nutritionPlan);
});

it('makes what it can of blank and of too many dislikes', () => {
  const blank = food({ field: 'dislike', foodIds: [''], keywords: ['', 'بصل', ' '] });
  const { state: after, review } = applyCoachActions(state, [blank], options);
  expect(after.nutritionPrefs).toMatchObject({ dislikedFoodIds: [], dislikedKeywords: ['بصل'] });
  expect(review.checks[0]?.lines).toEqual([
    { ar: 'مش هيتحط في أكلك: بصل', en: 'Left out of your meals: Onion' },
  ]);

  const many = (name: string) =>
    food({
      field: 'preferences',
      value: { dislikedFoodIds: Array.from({ length: 200 }, (_, place) => `${name}-${place}`) },
    });
  const { checks } = applyCoachActions(state, [many('a'), many('b')], options).review;
  expect(checks.map(({ issues }) => issues)).toEqual([[], ['NUTRITION_PREFS_RANGE']]);
});

it.each([
  ['a wish alone leaves the planned meals', [food({ field: 'dislike', keywords: ['بصل'] })], 'mine'],
  ['new numbers plan them anew', [numbers], 'next'],
])('%s', (_what, actions, id) => {
  const after = applyCoachActions(state, actions, { ...options, planId: () => 'next' }).state;
  expect(after.nutritionPlan?.id).toBe(id);
});

it('makes no plan for who has none', () => {
  const { state: after } = applyCoachActions(eater, [numbers], options);
  expect(after.targets.energyKcal).toBe(1800);
  expect(after.nutritionPlan).toBeUndefined();
});
