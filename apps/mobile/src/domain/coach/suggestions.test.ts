/*
 * Checks how the coach's cards, weekly review and program proposals fit together in suggestionsOf.
 * stalled() gives a log without progress, and each test changes one circumstance: a lighter week,
 * several lifts, tiredness or pregnancy. The point is mostly what must then not be said.
 */
import { MS_PER_DAY } from '@velmo/contracts';
import { startDeloadWeek } from '@velmo/training-engine';
import { expect, it } from 'vitest';
import type { AppState } from '../../state/app-state';
import { initialState } from '../../state/initial-state';
import { sampleId, sampleSession, sampleSet } from '../../state/samples';
import { needsLighterWeek } from '../progress/readiness/tiredness';
import { suggestionsOf } from './suggestions';

const NOW = '2026-03-11T18:00:00.000Z';

/** Somebody who has lifted the same each week, the last time two hours ago. */
function stalled(): AppState {
  const start = initialState();
  // Seven workouts a week apart, oldest first; 0.1 of a day is 2.4 hours, so the newest was
  // earlier on the same day as NOW.
  const times = [6, 5, 4, 3, 2, 1, 0].map((weeks) =>
    new Date(Date.parse(NOW) - (7 * weeks + 0.1) * MS_PER_DAY).toISOString(),
  );
  return {
    ...start,
    profile: {
      ...start.profile,
      experience: 'intermediate',
      daysPerWeek: 1,
      scheduledWeekdays: [3],
      trainingFormula: { repUndulation: false },
      weeklyTargets: { ...start.profile.weeklyTargets, chest: 9 },
    },
    sessions: times.map((time, place) =>
      sampleSession(place, { startedAt: time, finishedAt: time, status: 'completed' }),
    ),
    sets: times.map((time, place) =>
      sampleSet(place, place, { userId: start.id, occurredAtUtc: time, recordedAtUtc: time }),
    ),
  };
}

it('takes nobody for worn out who has just trained, and offers no lighter week within one', () => {
  const state = stalled();
  const kindsOf = (each: AppState) => suggestionsOf(each, NOW).proposals.map(({ kind }) => kind);
  // Exactly one proposal: the recent workout must not turn the stall into a need for a lighter
  // week.
  expect(kindsOf(state)).toEqual(['smallVolumeIncrease']);
  const profile = startDeloadWeek(state.profile, NOW);
  const lighter = { ...state, profile };
  expect(kindsOf(lighter)).toEqual([]);
  const { cards } = suggestionsOf(lighter, NOW).result;
  // Food advice may go on during a lighter week, so only the other cards have to be gone.
  expect(cards.filter(({ category }) => category !== 'nutrition')).toEqual([]);
});

it('says once that several lifts stand still', () => {
  const state = stalled();
  const lifts = ['barbell_bench', 'barbell_squat', 'lat_pulldown', 'barbell_row'];
  // Each weekly set becomes four, one for each lift. Ten ids are set aside for a week, so the ids
  // can't collide: week 6 ends at 63.
  const sets = state.sets.flatMap((set, week) =>
    lifts.map((exerciseId, place) => ({ ...set, id: sampleId(9, 10 * week + place), exerciseId })),
  );
  const wide = { ...state, sets, profile: { ...state.profile, weeklyTargets: {} } };
  const saysSo = (each: AppState) =>
    suggestionsOf(each, NOW).result.cards.some(({ title }) => title.en.startsWith('Several lifts stalled'));
  expect([needsLighterWeek(wide, NOW), saysSo(wide)]).toEqual([false, true]);
  // Low energy, reported just now, is the only difference. It makes a lighter week due, and the
  // card about the wide stall gives way to that.
  const tired = {
    ...wide,
    feedback: { ...wide.feedback, energy: 'low' as const },
    feedbackReportedAtUtc: NOW,
  };
  expect([needsLighterWeek(tired, NOW), saysSo(tired)]).toEqual([true, false]);
});

it('asks nobody who is pregnant for more or harder training', () => {
  const state = stalled();
  const asksOf = (each: AppState) => {
    const { result, review, proposals } = suggestionsOf(each, NOW);
    const cards = result.cards.filter(({ category }) => category !== 'nutrition');
    // Counts whatever asks for a change in training: cards other than food, steps with a prompt,
    // and proposals.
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
  // The same log does bring requests without the pregnancy, so the zero below can't come from an
  // empty log.
  expect(asksOf(state)).toBeGreaterThan(0);
  expect(asksOf({ ...state, nutritionBody })).toBe(0);
});
