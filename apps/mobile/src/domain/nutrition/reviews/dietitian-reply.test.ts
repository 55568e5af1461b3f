import type { NutritionReviewChange } from '@velmo/contracts';
import { describe, expect, it } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { buildWeekPlan } from '../planning/week-plan';
import { nutritionPrefs } from '../preferences';
import { canApplyReply, settingsBefore, withoutReply, withReply } from './dietitian-reply';

const NOW = '2026-03-05T12:00:00.000Z';
const LATER = '2026-03-19T12:00:00.000Z';
const CHANGES: readonly NutritionReviewChange[] = [
  { field: 'formula', value: { proteinGPerKg: 2, variety: 'high' } },
  { field: 'dislike', keywords: ['mayonnaise'], foodIds: ['cola'] },
  { field: 'regenerate', scope: 'week' },
];
const own: AppState = {
  ...initialState(),
  timezone: 'Africa/Cairo',
  nutritionFormula: { variety: 'low' },
  nutritionBody: {
    sex: 'male',
    heightCm: 180,
    birthYear: 1990,
    context: 'none',
    goal: 'maintain',
    targetsMode: 'manual',
  },
};
const disliking = (state: AppState, ...dislikedKeywords: string[]): AppState => ({
  ...state,
  nutritionPrefs: { ...nutritionPrefs(state, NOW), dislikedKeywords },
});
const dislikesOf = ({ nutritionPrefs: prefs }: AppState) => [prefs?.dislikedKeywords, prefs?.dislikedFoodIds];

describe('a dietitian’s changes', () => {
  const before = disliking(own, 'okra');

  it('are taken back without what the user has set since', () => {
    const snapshot = settingsBefore(before, NOW);
    const applied = withReply(before, CHANGES, NOW, 'new');
    expect(applied.nutritionFormula).toEqual({ proteinGPerKg: 2, variety: 'high' });
    expect(dislikesOf(applied)).toEqual([['okra', 'mayonnaise'], ['cola']]);

    const undone = withoutReply(applied, CHANGES, snapshot, LATER, 'newer');
    expect(undone.nutritionFormula).toEqual({ variety: 'low' });
    expect(dislikesOf(undone)).toEqual([['okra'], []]);

    const since: AppState = {
      ...disliking(applied, 'mayonnaise', 'liver'),
      nutritionFormula: { proteinGPerKg: 2, variety: 'medium', allowLeftovers: true },
    };
    const undoneLate = withoutReply(since, CHANGES, snapshot, LATER, 'newer');
    expect(undoneLate.nutritionFormula).toEqual({ variety: 'medium', allowLeftovers: true });
    expect(dislikesOf(undoneLate)[0]).toEqual(['liver']);
  });

  it('plan the week anew only where there is a plan', () => {
    expect(withReply(before, CHANGES, NOW, 'new').nutritionPlan).toBeUndefined();
    const week = buildWeekPlan(before, NOW, { id: 'old' });
    if (!week.ok) throw new Error(week.reason);
    const planned = { ...before, nutritionPlan: week.plan };
    expect(withReply(planned, CHANGES.slice(0, 1), NOW, 'new').nutritionPlan?.id).toBe('old');
    const applied = withReply(planned, CHANGES, NOW, 'new');
    expect(applied.nutritionPlan?.id).toBe('new');
    const undone = withoutReply(applied, CHANGES, settingsBefore(planned, NOW), NOW, 'newer');
    expect(undone.nutritionPlan?.id).toBe('newer');
  });

  it('are refused where they leave the safe limits', () => {
    expect(canApplyReply(before, CHANGES, NOW)).toBe(true);
    expect(canApplyReply(before, [{ field: 'formula', value: { proteinGPerKg: 3 } }], NOW)).toBe(false);
  });
});
