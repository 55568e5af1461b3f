import { expect, it } from 'vitest';
import type { AppState } from '../../state/app-state';
import { initialState } from '../../state/initial-state';
import { buildWeekPlan } from '../nutrition/week-plan';
import { applyCoachActions } from './apply-actions';
import { undoCoachActions } from './undo-actions';

const now = '2026-03-10T07:00:00.000Z';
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
