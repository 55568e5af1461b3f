/*
 * Checks small rules behind what the user reads at a glance: the days left in the week, the
 * headline for tired muscles and the short text of a set.
 */
import { expect, it } from 'vitest';
import { initialState } from '../../state/initial-state';
import { headlineBand, readinessGroups } from '../progress/readiness-bands';
import { blockSummary } from '../session-plan/block-summary';
import { weeklyQuest } from './weekly-quest';

const MONDAY = '2026-03-02T09:00:00.000Z';
const state = { ...initialState(), timezone: 'Africa/Cairo' };

it('counts the days that the week has left', () => {
  // Monday is weekday 1, so 7 − 1 = 6. Sunday is 0, and the remainder by 7 turns its 7 into 0.
  expect(weeklyQuest(state, MONDAY).daysLeft).toBe(6);
  expect(weeklyQuest(state, '2026-03-08T09:00:00.000Z').daysLeft).toBe(0);
});

it('makes a lighter day of one tired muscle, and puts the most tired first', () => {
  // Triceps go first with their 20; biceps have no score and follow. The ready chest can't lift
  // the headline.
  const readiness = {
    chest: { band: 'likelyReady', score: 95 },
    biceps: { band: 'preferLighter' },
    triceps: { band: 'preferLighter', score: 20 },
  } as const;
  expect(headlineBand(readiness)).toBe('preferLighter');
  expect(readinessGroups(readiness).preferLighter).toEqual(['triceps', 'biceps']);
  expect(headlineBand({})).toBe('unknown');
});

// Only whole minutes are written as minutes, so 150 seconds stay seconds. A load of 0 is left out.
it.each([
  [{ durationSeconds: 120 }, '2 min'],
  [{ durationSeconds: 150 }, '150s'],
  [{ suggestedLoadKg: 0 }, '8–10 reps'],
  [{ suggestedLoadKg: 62.5 }, '62.5 kg • 8–10 reps'],
])('says what a set asks for: %j', (change, text) => {
  const block = {
    exerciseId: 'barbell_bench',
    repRange: [8, 10] as [number, number],
    suggestedLoadKg: null,
    durationSeconds: null,
    ...change,
  };
  expect(blockSummary(block, (_ar, en) => en, 'en')).toBe(text);
});
