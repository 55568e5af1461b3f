/*
 * Checks the header's figures against small states made of hour-long workouts, each with one set.
 * The helpers place everything relative to one fixed moment, so the expected numbers can be worked
 * out by hand. Rows, calories, gems and goals are each tested through progressMetrics, and the
 * volume is also compared with the history, the finished workout and the result page. The last
 * test guards the remembering itself.
 */
import type { SetEvent } from '@velmo/contracts';
import { describe, expect, it } from 'vitest';
import type { AppState } from '../../state/app-state';
import { initialState } from '../../state/initial-state';
import { sampleId, sampleSession, sampleSet } from '../../state/samples';
import { finishedWorkout } from '../workout/history/finished-workout';
import { workoutResult } from '../workout/result/workout-result';
import { estimatedWorkoutCalories } from './history/session-figures';
import { sessionSummaries } from './history/session-summaries';
import { progressMetrics } from './progress-metrics';

/**
 * Noon in UTC is 14:00 in Cairo on a Sunday; the test of weekly sets depends on that.
 */
const NOW = '2026-03-08T12:00:00.000Z';
const START: AppState = { ...initialState(), timezone: 'Africa/Cairo' };
/**
 * With no load of its own, such a set gets its volume from the body's weight.
 */
const BARE: SetEvent['load'] = { ...sampleSet(1).load, value: null, unit: null, semantics: 'bodyweightOnly' };
/**
 * Takes fractions and negatives: 1 / 24 is an hour, and -1 lies a day ahead of NOW.
 */
const daysAgo = (days: number) => new Date(Date.parse(NOW) - days * 86_400_000).toISOString();

/** An hour of training that ended so many days ago, with one set of 8 × 60 kg unless the fields say otherwise. */
const workout = (days: number, fields: Partial<SetEvent> = {}) => {
  const finishedAt = daysAgo(days);
  const startedAt = daysAgo(days + 1 / 24);
  return {
    session: sampleSession(days, { startedAt, finishedAt }),
    set: sampleSet(days, days, {
      userId: START.id,
      occurredAtUtc: startedAt,
      recordedAtUtc: startedAt,
      ...fields,
    }),
  };
};
/**
 * The extra fields are spread last, so they can also replace the sessions and sets taken from the
 * workouts.
 */
const stateOf = (
  workouts: readonly ReturnType<typeof workout>[],
  more: Partial<AppState> = {},
): AppState => ({
  ...START,
  sessions: workouts.map(({ session }) => session),
  sets: workouts.map(({ set }) => set),
  ...more,
});

describe('the rows of workouts', () => {
  it('are the last fourteen, with what the body weighed then', () => {
    // Out of order, with the impossible 800 kg last: taking the last entry instead of going by
    // date would spoil the latest row.
    const weights = [
      { id: '', date: daysAgo(20), kg: 80 },
      { id: '', date: daysAgo(4), kg: 90 },
      { id: '', date: daysAgo(11), kg: 800 },
    ];
    const days = Array.from({ length: 15 }, (_, day) => 15 - day);
    const { rows, totalVolumeKgReps } = progressMetrics(
      stateOf(
        days.map((day) => workout(day)),
        { bodyweights: weights },
      ),
      NOW,
    );
    // Fifteen workouts go in, from 15 days ago to yesterday, and the oldest drops out.
    expect(rows.map(({ session }) => session.finishedAt)).toEqual(days.slice(1).map(daysAgo));
    // The volume is 8 × 60 = 480. The hour counts with the 80 kg weighed 20 days ago, which gives
    // 200 kcal; the latest row has the 90 kg of 4 days ago, and so 225.
    expect(rows[0]).toMatchObject({ volumeKgReps: 480, minutes: 60, calories: 200 });
    expect(rows.at(-1)?.calories).toBe(225);
    // The total covers the fourteen rows, not the whole log.
    expect(totalVolumeKgReps).toBe(14 * 480);
  });

  it('have the volume that the history and the summary tell, also from before the first weighing', () => {
    // Nine days ago is before both weighings, so the earliest, 80 kg, has to serve: 95 % of it is
    // 76, and the pull-ups add 8 × 76 = 608 to the 480.
    const lifted = workout(9);
    const hung = { ...lifted.set, id: sampleId(6, 6), exerciseId: 'pullup', load: BARE };
    const bodyweights = [
      { id: '', date: daysAgo(5), kg: 80 },
      { id: '', date: daysAgo(1), kg: 90 },
    ];
    const state = { ...stateOf([lifted], { bodyweights }), sets: [lifted.set, hung] };
    const { id } = lifted.session;
    const volumes = [
      progressMetrics(state, NOW).rows[0]?.volumeKgReps,
      sessionSummaries(state, NOW)[0]?.volume,
      finishedWorkout(state, id, NOW)?.volume,
      workoutResult(state, id, NOW)?.volumeKgReps,
    ];
    // A pull-up moves 95 % of the body.
    expect(volumes).toEqual(Array(4).fill(480 + 8 * 76));
  });

  it('hold no workout without work, to come, or of somebody else', () => {
    const { rows } = progressMetrics(
      stateOf([
        workout(5, { kind: 'warmup' }),
        workout(4, { reps: 0 }),
        workout(3, { userId: sampleId(7, 7) }),
        workout(-1),
      ]),
      NOW,
    );
    // Four workouts go in and one row comes out. Its calories are null because the state has no
    // weighing.
    expect(rows).toMatchObject([{ volumeKgReps: 0, calories: null }]);
  });

  it.each([
    ['treadmill_run', 400],
    ['wall_slide', 200],
  ])('estimate the calories by what was done: lifting and %s', (exerciseId, calories) => {
    const lifted = workout(1);
    // Joins the lifting in the same session. The hour at 80 kg gives 200 by lifting alone; the run
    // raises that to 400, and the wall slide leaves it.
    const added = { ...lifted.set, id: sampleId(6, 6), exerciseId, durationSeconds: 600, reps: null };
    const state = stateOf([lifted], { bodyweights: [{ id: '', date: daysAgo(2), kg: 80 }] });
    const { rows } = progressMetrics({ ...state, sets: [lifted.set, added] }, NOW);
    expect(rows).toMatchObject([{ minutes: 60, calories }]);
  });

  // Both filled cases come to 2.5 kcal per kg and hour: 1 h × 80 kg is 200, 4 h × 30 kg is 300.
  // The second also sits on both limits, 240 minutes and 30 kg; one step past either gives null,
  // not a figure cut to the limit.
  it.each([
    [60, 80, 200],
    [240, 30, 300],
    [241, 80, null],
    [0, 80, null],
    [60, 29, null],
    [60, null, null],
  ])('burn, in %s minutes at %s kg, %s kcal', (minutes, kg, calories) => {
    expect(estimatedWorkoutCalories(minutes, kg)).toBe(calories);
  });
});

it('gives gems for workouts and badges', () => {
  const { gems, consistency } = progressMetrics(stateOf([1, 2, 3].map((days) => workout(days))), NOW);
  // Three workouts bring 10 gems each, and every badge 25.
  expect(gems).toBe(30 + 25 * consistency.achievements.length);
});

describe('goals', () => {
  // Goals of equal load get the same id here, which works because progress is matched to goals by
  // place.
  const liftGoal = (exerciseId: string, loadKg: number, reps = 5) => ({
    id: sampleId(4, loadKg),
    exerciseId,
    loadKg,
    reps,
    createdAtUtc: NOW,
  });

  it('are reached by a load done for its reps', () => {
    const liftGoals = [
      liftGoal('barbell_bench', 60),
      liftGoal('barbell_bench', 62.5),
      liftGoal('barbell_bench', 60, 9),
      liftGoal('no_such_exercise', 0),
    ];
    // All goals are judged on eight reps at 60 kg. The last goal asks for 0 kg of an unknown
    // exercise and still isn't reached: without a lift there is nothing to reach it.
    const state = stateOf([workout(3), workout(2, { painReported: true })], { liftGoals });
    expect(progressMetrics(state, NOW).liftGoals.map(({ bestKg, achieved }) => [bestKg, achieved])).toEqual([
      [60, true],
      [60, false],
      // Eight reps are worth a little less than nine.
      [58.5, false],
      [0, false],
    ]);
  });

  it('ask for both sides of a one-sided exercise', () => {
    const exerciseId = 'db_split_squat';
    const side = (days: number, fields: Partial<SetEvent>) => {
      const { session, set } = workout(days, { exerciseId, variantId: exerciseId, ...fields });
      return { session, set: { ...set, load: { ...set.load, semantics: 'perDumbbell' as const } } };
    };
    const best = (...workouts: ReturnType<typeof side>[]) =>
      progressMetrics(stateOf(workouts, { liftGoals: [liftGoal(exerciseId, 60)] }), NOW).liftGoals[0];
    // The left side alone counts for nothing, not for half. The right side may follow on another
    // day.
    expect(best(side(3, { side: 'left' }))).toMatchObject({ bestKg: 0, achieved: false });
    expect(best(side(3, { side: 'left' }), side(2, { side: 'right' }))).toMatchObject({ achieved: true });
  });

  it('count the sets of a muscle over seven days', () => {
    const muscleGoals = [2, 3].map((weeklySets) => ({
      id: sampleId(3, weeklySets),
      muscleId: 'chest' as const,
      weeklySets,
      createdAtUtc: NOW,
    }));
    // Later on the same weekday of last week
    const before = workout(8, { occurredAtUtc: daysAgo(6.9) });
    const state = stateOf([before, workout(5), workout(1)], { muscleGoals });
    expect(progressMetrics(state, NOW).muscleGoals).toMatchObject([
      { sets: 2, achieved: true },
      { sets: 2, achieved: false },
    ]);
  });
});

it('is the same record until something that it reads changes', () => {
  const state = stateOf([workout(1)]);
  const metrics = progressMetrics(state, NOW);
  // Meals aren't among the fields that the figures depend on, so the same object must come back; a
  // new sets array must not get the old rows.
  const elsewhere: AppState = { ...state, meals: [] };
  expect(progressMetrics(elsewhere, NOW)).toBe(metrics);
  expect(progressMetrics({ ...state, sets: [] }, NOW).rows).toEqual([]);
});
