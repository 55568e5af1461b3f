/*
 * Checks which phase a muscle is put in, and with what weekly target, as its loads stay flat, fall
 * or stop. Most cases bench once a week at the same repetitions and rir, so that the load alone
 * tells the story, and then ask for the chest on a chosen day. Further tests cover late
 * corrections, planned effort and the sets of other people.
 */
import type { SetEvent, TrainingProfile } from '@velmo/contracts';
import { expect, it, test } from 'vitest';
import { createDefaultProfile } from '../../profile/profile';
import { testSet } from '../../testing/sample-sets.testing';
import { deriveMuscleAdaptation } from './muscle-adaptation';

const START_MS = Date.parse('2026-01-05T18:00:00.000Z');
const MS_PER_DAY = 86_400_000;
const afterDays = (days: number) => new Date(START_MS + days * MS_PER_DAY).toISOString();

const lifter: TrainingProfile = {
  ...createDefaultProfile(),
  experience: 'intermediate',
  goal: 'hypertrophy',
};
/**
 * Differs from the defaults in both step and length, 2 sets and 28 days against 1 and 42, so a
 * result shows which of them was followed.
 */
const tuning = {
  focusMuscles: ['chest' as const],
  preferredStimulus: 'auto' as const,
  volumeStep: 2,
  reviewAfterDays: 28,
};

/** The chest's phase after so many days of a weekly bench session, by its loads. */
function chest(day: number, loads: readonly number[], profile: Partial<TrainingProfile> = {}) {
  // The place in the list is the week: five loads fall on days 0, 7, 14, 21 and 28.
  const events = loads.map((loadKg, week) => bench(week * 7, loadKg));
  return deriveMuscleAdaptation({ profile: { ...lifter, ...profile }, events, now: afterDays(day) }).chest;
}

const flat = (weeks: number) => Array.from({ length: weeks }, () => 100);

// The rows are worked out while the tests are being collected, so the constants they use must
// stand above; the function declarations below are hoisted. The flat cases follow one timeline: a
// trial of sets starts on day 28, its review of 42 days ends on day 70, and the next ends on day
// 112. The accepted trial began on day -7 and runs for 28 days, so by day 28 it has one completed
// review.
test.each<[string, ReturnType<typeof chest>, ReturnType<typeof chest>]>([
  ['is at its baseline without sets', chest(0, []), adaptation('baseline', 11.4, 0, 'insufficientEvidence')],
  [
    'starts a trial of more sets after four flat weeks',
    chest(28, flat(5)),
    adaptation('volume', 12.4, 0, 'possiblePerformancePlateau'),
  ],
  [
    'stays in it after sets have stopped',
    chest(100, flat(5)),
    adaptation('volume', 12.4, 1, 'insufficientEvidence'),
  ],
  [
    'turns to effort when a review of six weeks was flat',
    chest(70, flat(11)),
    adaptation('intensity', 11.4, 1, 'possiblePerformancePlateau'),
  ],
  [
    'and back to sets after the next',
    chest(112, flat(17)),
    adaptation('volume', 12.4, 2, 'possiblePerformancePlateau'),
  ],
  [
    'recovers when it declines',
    chest(28, [100, 100, 100, 90, 90]),
    adaptation('recovery', 8.55, 0, 'performanceDecline'),
  ],
  [
    'is only counted where growth is not the goal',
    chest(70, flat(11), { goal: 'endurance' }),
    adaptation('baseline', 11.4, 1, 'possiblePerformancePlateau'),
  ],
  [
    'takes no trial that the user gave to other muscles',
    chest(28, flat(5), { trainingTuning: { ...tuning, focusMuscles: [] } }),
    { ...adaptation('baseline', 11.4, 0, 'possiblePerformancePlateau'), reviewAfterDays: 28 },
  ],
  [
    'follows the trial that the user accepted',
    chest(28, [], { trainingTuning: tuning, trainingTuningStartedAtUtc: afterDays(-7) }),
    { ...adaptation('volume', 13.4, 1, 'insufficientEvidence'), reviewAfterDays: 28 },
  ],
  [
    'never passes the ceiling',
    chest(28, flat(5), { weeklyTargets: { chest: 12 } }),
    adaptation('volume', 18, 0, 'possiblePerformancePlateau'),
  ],
])('the chest %s', (_name, derived, expected) => {
  // Targets such as 8.55 are sums and products of fractions, so they are compared to nine decimals
  // and not exactly.
  expect(derived).toEqual({ ...expected, weeklyTarget: expect.closeTo(expected.weeklyTarget, 9) });
});

it('judges a finished review by what was recorded when it ended', () => {
  // The review runs from day 28 to day 70 and holds the sets of weeks 4 to 10. On day 80 it is
  // over in both cases.
  const log = flat(11).map((loadKg, week) => bench(week * 7, loadKg));
  const phaseWith = (events: readonly SetEvent[]) =>
    deriveMuscleAdaptation({ profile: lifter, events, now: afterDays(80) }).chest.phase;
  expect(phaseWith(log)).toBe('intensity');
  // Corrected after the review had ended on day 70, three of its seven sets say nothing about it.
  const corrected = log.map((set, week) =>
    week >= 6 && week <= 8 ? { ...set, revision: 2, recordedAtUtc: afterDays(75) } : set,
  );
  // The four sets left are too few to call the review flat, so the phase stays as it was.
  expect(phaseWith(corrected)).toBe('volume');
});

it('takes no muscle for flat that has done all that was planned', () => {
  const log = flat(5).map((loadKg, week) => bench(week * 7, loadKg));
  const phaseAfter = (mostReps: number) =>
    deriveMuscleAdaptation({
      profile: lifter,
      events: log,
      now: afterDays(28),
      plannedEffort: () => ({ rir: 2, mostReps }),
    }).chest.phase;
  // The sets have 8 repetitions. When 8 is the most that was planned, flat loads are no plateau;
  // when 20 is, there was room to grow and the trial starts.
  expect([phaseAfter(log[0]?.reps ?? 0), phaseAfter(20)]).toEqual(['baseline', 'volume']);
});

it('leaves out what others logged on the same device', () => {
  // The same five flat weeks start a trial when they are the lifter's own.
  const events = flat(5).map((loadKg, week) => ({ ...bench(week * 7, loadKg), userId: 'someone_else' }));
  const { chest } = deriveMuscleAdaptation({ profile: lifter, events, now: afterDays(28) });
  expect(chest.phase).toBe('baseline');
});

function adaptation(
  phase: ReturnType<typeof chest>['phase'],
  weeklyTarget: number,
  completedReviews: number,
  evidence: ReturnType<typeof chest>['evidence'],
) {
  // 42 days is the length without tuning; rows with a tuning replace it with 28.
  return { phase, weeklyTarget, reviewAfterDays: 42, completedReviews, evidence };
}

function bench(day: number, loadKg: number): SetEvent {
  return testSet({ exerciseId: 'barbell_bench', occurredAtUtc: afterDays(day), loadKg, reps: 8, rir: 2 });
}
