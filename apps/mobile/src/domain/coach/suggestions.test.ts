import { MS_PER_DAY } from '@velmo/contracts';
import { expect, it } from 'vitest';
import type { AppState } from '../../state/app-state';
import { initialState } from '../../state/initial-state';
import { sampleSession, sampleSet } from '../../state/samples';
import { suggestionsOf } from './suggestions';

const NOW = '2026-03-11T18:00:00.000Z';

it('asks nobody who is pregnant for more or harder training', () => {
  const start = initialState();
  const times = [6, 5, 4, 3, 2, 1, 0].map((weeks) =>
    new Date(Date.parse(NOW) - (7 * weeks + 0.1) * MS_PER_DAY).toISOString(),
  );
  const state: AppState = {
    ...start,
    profile: {
      ...start.profile,
      experience: 'intermediate',
      daysPerWeek: 1,
      scheduledWeekdays: [3],
      trainingFormula: { repUndulation: false },
    },
    sessions: times.map((time, place) =>
      sampleSession(place, { startedAt: time, finishedAt: time, status: 'completed' }),
    ),
    sets: times.map((time, place) =>
      sampleSet(place, place, { userId: start.id, occurredAtUtc: time, recordedAtUtc: time }),
    ),
  };
  const asksOf = (each: AppState) => {
    const { result, review, proposals } = suggestionsOf(each, NOW);
    const cards = result.cards.filter(({ category }) => category !== 'nutrition');
    return [...cards, ...review.nextSteps.filter(({ prompt }) => prompt), ...proposals].length;
  };
  const nutritionBody = {
    sex: 'female',
    heightCm: 165,
    birthYear: 1998,
    context: 'pregnancy',
    goal: 'maintain',
    targetsMode: 'manual',
  } as const;
  expect(asksOf(state)).toBeGreaterThan(0);
  expect(asksOf({ ...state, nutritionBody })).toBe(0);
});
