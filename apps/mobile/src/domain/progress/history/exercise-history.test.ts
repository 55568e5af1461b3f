/*
 * Checks how logged sets turn into an exercise's statistics, records and chart points, and into
 * the lines of finished workouts. Tests build sets with `lifted`, place them in a state with
 * `stateOf`, and read them back through `historyOf` or the summaries. A small session number ties
 * a set to its workout, as both take their id and start from it. Histories and summaries begin
 * with the newest, so destructuring yields the later workout first.
 */
import { MS_PER_DAY, type SetEvent } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { expect, test } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { sampleId, sampleSession } from '../../../state/samples';
import { finishedWorkout } from '../../workout/history/finished-workout';
import { workoutResult } from '../../workout/result/workout-result';
import { testSet } from '../../workout/sample-workout.testing';
import { chartPoints, exerciseRecords, exerciseSessions } from './exercise-history';
import { sessionSummaries } from './session-summaries';

const NOW = '2026-04-01T12:00:00.000Z';
/**
 * A higher number is a later day, which makes the expected order readable from the numbers alone.
 */
const dayOf = (session: number) => new Date(Date.parse('2026-03-01T17:00:00.000Z') + session * MS_PER_DAY);

const finished = (number: number) => {
  const at = dayOf(number).toISOString();
  // The end comes 3.6e6 ms after the start, the 60 minutes that the summaries expect.
  return sampleSession(number, {
    startedAt: at,
    finishedAt: new Date(dayOf(number).getTime() + 3.6e6).toISOString(),
  });
};
const lifted = (id: number, session: number, changes: Parameters<typeof testSet>[2] = {}): SetEvent => {
  const at = dayOf(session).toISOString();
  // Spread before `changes`, so that a test can still override the session or the times.
  const place = { sessionId: sampleId(2, session), occurredAtUtc: at, recordedAtUtc: at };
  return testSet(id, 'barbell_bench', { loadKg: 100, reps: 5, ...place, ...changes });
};

/**
 * Only sessions 1 and 2 are finished by default, so a set logged in session 3 belongs to no
 * workout of the history. Sets count only if their `userId` equals this `id`.
 */
const stateOf = (sets: readonly SetEvent[], sessions = [finished(1), finished(2)]) => ({
  ...initialState(),
  id: 'local',
  sessions,
  sets,
  bodyweights: [],
});

function historyOf(sets: readonly SetEvent[], exerciseId = 'barbell_bench') {
  const exercise = exerciseById(exerciseId);
  if (!exercise) throw new Error(`No ${exerciseId}`);
  return exerciseSessions(stateOf(sets), exercise, NOW);
}

// Workout 1 has 5 + 15 repetitions at 100 kg, so 2000 in volume. The 15 came with pain and give no
// estimate, which leaves 100 × (1 + 5 / 30) = 116.67. Workout 2 holds a warm-up alone: it stays
// listed, with zeros.
test('each workout tells what was done of the exercise, warm-ups apart', () => {
  const [later, earlier] = historyOf([
    lifted(1, 1, { kind: 'warmup', loadKg: 40, reps: 10 }),
    lifted(2, 1),
    lifted(3, 1, { reps: 15, painReported: true }),
    lifted(4, 2, { kind: 'warmup', loadKg: 40, reps: 10 }),
    lifted(5, 3),
    lifted(6, 1, { userId: 'another' }),
  ]);
  expect(earlier).toMatchObject({ totalReps: 20, volume: 2000, maxSetReps: 15, maxSetVolume: 1500 });
  expect(earlier?.bestE1rm).toBeCloseTo(116.67);
  expect(later).toMatchObject({ totalReps: 0, volume: 0, bestE1rm: null, maxSetReps: 0, maxSetVolume: 0 });
});

test('a load that means something else counts as work, never as strength', () => {
  const set = lifted(1, 1);
  const [stats] = historyOf([{ ...set, load: { ...set.load, semantics: 'perDumbbell' } }]);
  // Both dumbbells count towards volume: 2 × 100 × 5 = 1000.
  expect(stats?.sets[0]).toMatchObject({ kg: null, e1rm: null, volume: 1000 });
});

test('with a belt the own weight is lifted too, and without knowing it nothing can be said', () => {
  const pullup = (id: number, bodyweightKg: number | null) => {
    const set = lifted(id, id, { exerciseId: 'weighted_pullup', loadKg: 10, reps: 6 });
    return { ...set, load: { ...set.load, semantics: 'addedToBodyweight' as const, bodyweightKg } };
  };
  const [unknown, known] = historyOf([pullup(1, 80), pullup(2, null)], 'weighted_pullup');
  // The load stays as logged, 10, while the estimate takes in the body: (80 + 10) × (1 + 6 / 30) =
  // 108.
  expect([known?.sets[0]?.kg, known?.bestE1rm]).toEqual([10, 108]);
  expect(unknown?.bestE1rm).toBeNull();
});

test('records go to the oldest of equals, and charts end with their period', () => {
  const history = historyOf([lifted(1, 1), lifted(2, 2)]);
  const [newest, oldest] = [dayOf(2).getTime(), dayOf(1).getTime()];
  const records = exerciseRecords(history);
  expect(records.maxSetReps).toEqual({ value: 5, at: oldest });
  expect(exerciseRecords([]).maxSetReps).toBeNull();
  const monthLater = oldest + 31 * MS_PER_DAY;
  // The period's first moment is included: at exactly 31 days the oldest point stays, and one
  // millisecond later it is gone.
  expect(chartPoints(history, 'reps', '1m', monthLater).map(({ x }) => x)).toEqual([oldest, newest]);
  expect(chartPoints(history, 'reps', '1m', monthLater + 1).map(({ x }) => x)).toEqual([newest]);
});

test('every finished workout has its line, and an unchanged log the same lines', () => {
  const state = stateOf([
    lifted(1, 1, { kind: 'warmup' }),
    lifted(2, 1),
    lifted(3, 1, { exerciseId: 'squat' }),
    lifted(4, 1, { exerciseId: 'barbell_row', kind: 'warmup' }),
  ]);
  const summaries = sessionSummaries(state, NOW);
  expect(summaries).toMatchObject([
    { session: { id: sampleId(2, 2) }, sets: 0, volume: 0, exercises: [] },
    {
      session: { id: sampleId(2, 1) },
      sets: 2,
      minutes: 60,
      exercises: ['barbell_bench', 'squat', 'barbell_row'],
      mainExercises: ['barbell_bench', 'squat'],
    },
  ]);
  // `toBe` asks for the very same array: a new state object around the same sets and sessions,
  // read a day later, must not lead to new lines.
  expect(sessionSummaries({ ...state }, '2026-04-02T12:00:00.000Z')).toBe(summaries);
});

test('nobody knows how long a workout took that was written down after it', () => {
  const state = stateOf([lifted(1, 1)]);
  const sessions = state.sessions.map((each) => ({ ...each, finishedAt: each.startedAt }));
  const minutesOf = (reps: number | null, durationSeconds: number | null) => {
    const sets = state.sets.map((set) => ({ ...set, reps, durationSeconds }));
    return sessionSummaries({ ...state, sessions, sets }, NOW).at(-1)?.minutes;
  };
  // Start and end coincide, yet five loaded repetitions need at least 5 × 1.5 = 7.5 seconds, so
  // the length is unknown. A timed set of 1200 seconds vouches for its own 20 minutes.
  expect(minutesOf(5, null)).toBeNull();
  expect(minutesOf(null, 1200)).toBe(20);
});

test('a mistyped load swells a workout neither in the list nor on its own page', () => {
  const state = stateOf([lifted(1, 1), lifted(2, 2), lifted(3, 2, { loadKg: 1000 })]);
  // Counted, the 1000 kg set would bring the second workout to 5500.
  expect(sessionSummaries(state, NOW).map(({ volume }) => volume)).toEqual([500, 500]);
  expect(finishedWorkout(state, sampleId(2, 2), NOW)?.volume).toBe(500);
  expect(workoutResult(state, sampleId(2, 2), NOW)?.volumeKgReps).toBe(500);
});
