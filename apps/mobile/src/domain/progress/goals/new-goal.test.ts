/*
 * Covers the way from a typed goal to its numbers, the choice of lifts, the loads that a best set
 * allows, and the list of challenges. Times are counted back from one fixed moment, so the results
 * don't depend on the day on which the tests run.
 */
import { createPersonalChallenge, type PersonalChallenge } from '@velmo/training-engine';
import { describe, expect, it } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { sampleId, sampleSet } from '../../../state/samples';
import { bestSetOf, loadForOtherReps } from '../strength/best-set';
import { recentChallenges, withChallenge } from './challenges';
import { draftedLift, draftedMuscle, FIRST_GOAL_DRAFT, hasTooFewDays, liftsToAimAt } from './new-goal';

const NOW = '2026-03-08T12:00:00.000Z';
const daysAgo = (days: number) => new Date(Date.parse(NOW) - days * 86_400_000).toISOString();

describe('the draft of a goal', () => {
  // Arabic digits and their decimal sign count like Latin ones. Half a repetition, a missing
  // number, a load of 0 or above 1000, and words give no lift at all.
  it.each([
    ['62.5', '5', 62.5],
    ['٦٢٫٥', '٥', 62.5],
    ['62.5', '5.5', null],
    ['62.5', '', null],
    ['0', '5', null],
    ['1001', '5', null],
    ['much', '5', null],
  ])('of %s kg for %s reps aims at %s', (load, reps, loadKg) => {
    expect(draftedLift({ ...FIRST_GOAL_DRAFT, load, reps }, 'kg')?.loadKg ?? null).toBe(loadKg);
  });

  it('takes a load in the unit in which it is typed', () => {
    // 225 lb are about 102.058 kg, kept to two decimals.
    expect(draftedLift({ ...FIRST_GOAL_DRAFT, load: '225' }, 'lb')?.loadKg).toBe(102.06);
  });

  it('takes no more sets and days than there can be', () => {
    expect(draftedMuscle({ ...FIRST_GOAL_DRAFT, sets: '30' })?.weeklySets).toBe(30);
    expect(draftedMuscle({ ...FIRST_GOAL_DRAFT, sets: '31' })).toBeNull();
    const week = { ...FIRST_GOAL_DRAFT, target: 8, days: 7 };
    // Eight training days don't fit into seven days, but eight workouts do, since a day can hold
    // more than one.
    expect([hasTooFewDays(week), hasTooFewDays({ ...week, kind: 'sessions' })]).toEqual([true, false]);
  });

  it('keeps the chosen lift in sight, and offers none without a load of its own', () => {
    // The search is for squats while the bench press is chosen, so the chosen one has to be put in
    // front of what was found.
    const found = liftsToAimAt({ query: 'سكوات', exerciseId: 'barbell_bench' });
    expect(found[0]?.id).toBe('barbell_bench');
    expect(found.length).toBeGreaterThan(1);
    // The one that is left is the chosen lift: an assisted pull-up has no external load to aim at
    // and is filtered out.
    expect(liftsToAimAt({ query: 'assisted pull-up', exerciseId: 'barbell_bench' })).toHaveLength(1);
    const [first, second] = liftsToAimAt({ query: 'bench', exerciseId: 'barbell_bench' });
    expect([first?.name.en, second?.name.en]).toEqual([
      expect.stringMatching(/bench/i),
      expect.stringMatching(/bench/i),
    ]);
  });
});

it('tells what the best set allows for other repetitions', () => {
  const set = (number: number, kg: number, reps: number, changes = {}) => {
    const one = sampleSet(number, 1, { userId: sampleId(7, 1), reps, ...changes });
    return { ...one, load: { ...one.load, value: kg } };
  };
  const log = {
    id: sampleId(7, 1),
    sets: [
      set(1, 80, 8),
      set(2, 95, 1),
      set(3, 120, 5, { painReported: true }),
      set(4, 140, 5, { userId: sampleId(7, 2) }),
    ],
  };
  // The heavier sets of 120 and 140 don't count: one was painful, the other is another user's. Of
  // the two left, 80 kg for 8 beats 95 kg for 1, as it allows 102.5 kg for a single repetition.
  const best = bestSetOf(log, 'barbell_bench', NOW);
  expect(best).toMatchObject({ loadKg: 80, reps: 8 });
  expect(best && [1, 5, 8].map((reps) => loadForOtherReps(best, reps))).toEqual([102.5, 87.5, 80]);
  expect(bestSetOf(log, 'barbell_squat', NOW)).toBeUndefined();
});

const challenge = (id: string, startedDaysAgo: number, days: number): PersonalChallenge =>
  createPersonalChallenge({ id, kind: 'sessions', target: 3, days, now: daysAgo(startedDaysAgo) });

it('shows what is going on first, and what ended lately', () => {
  const personalChallenges = [
    challenge('ended long ago', 30, 14),
    challenge('ended', 20, 14),
    challenge('ends late', 1, 30),
    challenge('ends soon', 1, 7),
  ];
  // The four ended 16 days ago, ended 6 days ago, end in 29 days and end in 6 days. Only the first
  // is beyond the 14 days for which an ended one is shown.
  const shown = recentChallenges({ ...initialState(), personalChallenges }, NOW);
  expect(shown.map((status) => status.challenge.id)).toEqual(['ends soon', 'ends late', 'ended']);
});

it('lets ended challenges go before one that is going on', () => {
  const running = challenge('running', 50, 60);
  // With the running one these make 50, so the new one pushes out exactly one. That is "ended 0",
  // although the running one started earlier and stands first in the list.
  const ended = Array.from({ length: 49 }, (_, place) => challenge(`ended ${place}`, 40, 7));
  const { personalChallenges = [] } = withChallenge(
    { personalChallenges: [running, ...ended] },
    challenge('new', 0, 7),
  );
  expect(personalChallenges).toHaveLength(50);
  expect(personalChallenges.map(({ id }) => id).slice(0, 2)).toEqual(['running', 'ended 1']);
  expect(personalChallenges.at(-1)?.id).toBe('new');
});
