/*
 * Runs whole workouts through the result calculation and checks the counts, records, tiers,
 * muscles and gems that come out. Sets are made for a numbered day, put into a state with sessions
 * on days 1, 3 and 5, and the result is asked for one of these days, day 5 unless a test says
 * otherwise. Some results go on to the highlights, to check what is uncovered and in which order.
 */
import type { SetEvent } from '@velmo/contracts';
import { describe, expect, test } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { sampleId, sampleSession, sampleSet } from '../../../state/samples';
import { testBlock, testPlan } from '../sample-workout.testing';
import { revealItems } from './reveal-items';
import { type WorkoutResult, workoutResult } from './workout-result';

/**
 * Lies after all the sessions used here, so that none of them is still to come.
 */
const NOW = sampleSession(40).startedAt;

/**
 * Shared by all tests and never reset, so each set gets a number of its own.
 */
let made = 0;
/** A set of the workout on that day. */
function lifted(
  day: number,
  exerciseId: string,
  kg: number,
  reps: number,
  fields: Partial<SetEvent> = {},
): SetEvent {
  made += 1;
  const set = sampleSet(made, day, { exerciseId, variantId: exerciseId, reps, ...fields });
  // The load given by a test wins over the plain kilograms, which lets the pull-up below have no
  // value at all.
  return { ...set, load: { ...set.load, value: kg, ...fields.load } };
}

function stateOf(sets: readonly SetEvent[], changes: Partial<AppState> = {}): AppState {
  // The state must belong to the user of the sample sets, because sets of anybody else are not
  // counted.
  const { userId: id } = sampleSet(0);
  const fresh = initialState();
  return {
    ...fresh,
    id,
    profile: { ...fresh.profile, id },
    sessions: [1, 3, 5].map((day) => sampleSession(day)),
    sets,
    bodyweights: [{ id: sampleId(5, 1), date: sampleSession(0).startedAt, kg: 80 }],
    strengthTable: 'men',
    ...changes,
  };
}

function resultOf(state: AppState, day = 5): WorkoutResult {
  const result = workoutResult(state, sampleId(2, day), NOW);
  // Without this, a missing result would show up only as a confusing failure in a later
  // comparison.
  if (!result) throw new Error('no result');
  return result;
}

const bench = (day: number, kg: number, reps = 1, fields: Partial<SetEvent> = {}) =>
  lifted(day, 'barbell_bench', kg, reps, fields);

test('counts what was done in the workout', () => {
  const warmup = bench(5, 20, 10, { kind: 'warmup' });
  const old = bench(5, 50, 5);
  const result = resultOf(
    stateOf([
      bench(1, 60, 5),
      warmup,
      old,
      { ...old, revision: 2, reps: 6 },
      lifted(5, 'pullup', 0, 4, { load: { ...old.load, value: null, semantics: 'addedToBodyweight' } }),
      bench(5, 50, 0),
      bench(5, 50, 5, { completion: 'planned' }),
      bench(5, 50, 5, { userId: 'another' }),
    ]),
  );
  // The two working sets are the revised bench set and the pull-up. The warm-up stays in the list
  // of sets but isn't counted as work.
  expect(result).toMatchObject({ exercises: 2, workingSets: 2, records: [], gems: 10 });
  // Revision 2 replaces the 5 reps with 6. The set without reps, the planned one and the other
  // user's are gone.
  expect(result.sets.map(({ reps }) => reps)).toEqual([10, 6, 4]);
  // The bench gives 300, so the four pull-ups must bring more than 200, which they can do only if
  // body weight counts, as they have no load of their own.
  expect(result.volumeKgReps).toBeGreaterThan(50 * 6 + 200);
  expect(result.muscles.map(({ id }) => id)).toEqual(expect.arrayContaining(['chest', 'lats']));
  expect(result.muscles.map(({ id }) => id)).not.toContain('quadriceps');
});

test('a walk after the lifts makes no day for the legs', () => {
  const walk = lifted(5, 'wger_1104', 0, 0, { kind: 'cardio', reps: null, durationSeconds: 600 });
  const trained = (...sets: SetEvent[]) => resultOf(stateOf(sets)).muscles.map(({ id }) => id);
  // The same walk trains the legs when it is all there was, and adds nothing once a lift stands
  // beside it.
  expect(trained(walk)).toContain('quadriceps');
  expect(trained(bench(5, 50, 5), walk)).toEqual(['chest']);
});

test('counts mobility only where nothing was lifted', () => {
  const blocks = [testBlock('barbell_bench'), testBlock('wall_slide', { role: 'mobility' })];
  const sessions = [sampleSession(5, { plan: testPlan(blocks) })];
  const drill = lifted(5, 'wall_slide', 0, 0, { kind: 'skill', reps: null, durationSeconds: 30 });
  const countsOf = (...sets: SetEvent[]) => {
    const { workingSets, exercises, muscles } = resultOf(stateOf(sets, { sessions }));
    return [workingSets, exercises, muscles.some(({ id }) => id === 'upper_back')];
  };
  expect(countsOf(bench(5, 50, 5), drill)).toEqual([1, 1, false]);
  expect(countsOf(drill)).toEqual([1, 1, true]);
  // This drill isn't in the session's plan, and must still not count beside a lift.
  const skipped = lifted(5, 'arm_circles', 0, 0, { kind: 'skill', reps: null, durationSeconds: 30 });
  expect(countsOf(bench(5, 50, 5), skipped)).toEqual([1, 1, false]);
});

describe('a record', () => {
  const recordsOf = (...sets: SetEvent[]) => resultOf(stateOf(sets)).records;

  test('beats all that came before, and nothing that came later', () => {
    const sets = [bench(1, 60), bench(3, 70), bench(5, 80)];
    const state = stateOf(sets);
    // Sets of one rep are estimated at their own load, so the figures here are the kilograms
    // lifted.
    const record = { exerciseId: 'barbell_bench', beforeKg: 60, e1rmKg: 70 };
    // Asked for day 3, the 80 of day 5 must play no part.
    expect(resultOf(state, 3).records).toMatchObject([record]);
    expect(resultOf(state, 1).records).toEqual([]);
    const body = {
      sex: 'female',
      heightCm: 165,
      birthYear: 1995,
      goal: 'maintain',
      targetsMode: 'manual',
    } as const;
    const pregnant: AppState = { ...state, nutritionBody: { ...body, context: 'pregnancy' } };
    expect(resultOf(pregnant, 3)).toMatchObject({ records: [], tiers: [] });
    // The pain is dated at the start of day 3, so it silences that workout alone: day 5 keeps its
    // record.
    const painfulExercises = [{ exerciseId: 'barbell_bench', atUtc: sampleSession(3).startedAt }];
    const hurt = { ...state, profile: { ...state.profile, painfulExercises } };
    expect(resultOf(hurt, 3)).toMatchObject({ records: [], tiers: [] });
    expect(resultOf(hurt).records).toHaveLength(1);
    // On top of 70 kg, 0.1 kg is too small a gain to be told of, and 0.5 kg is enough.
    expect(recordsOf(bench(1, 70), bench(5, 70.1))).toEqual([]);
    expect(recordsOf(bench(1, 70), bench(5, 70.5))).toHaveLength(1);
  });

  test.each<[string, SetEvent]>([
    ['a warm-up', bench(5, 100, 5, { kind: 'warmup' })],
    ['a painful set', bench(5, 100, 5, { painReported: true })],
  ])('is not made by %s', (_, set) => {
    expect(recordsOf(bench(1, 60), set)).toEqual([]);
  });

  test('beats also what long sets have shown', () => {
    // The 18 reps with 60 kg make no record themselves but raise the mark to 84, and 11 reps with
    // the same load stay below it.
    expect(recordsOf(bench(1, 50, 5), bench(3, 60, 18), bench(5, 60, 11))).toEqual([]);
    // 84 is 60 × 1.4 and 98 is 70 × 1.4, so 18 reps are worth no more than 12.
    expect(recordsOf(bench(1, 50, 5), bench(3, 60, 18), bench(5, 70, 12))).toMatchObject([
      { beforeKg: 84, e1rmKg: 98 },
    ]);
  });

  test('of one side at a time is that of the weaker one', () => {
    const squat = (day: number, side: SetEvent['side'], kg: number) => {
      const set = lifted(day, 'bulgarian_split_squat', kg, 1, { side });
      return { ...set, load: { ...set.load, semantics: 'perDumbbell' as const } };
    };
    const before = [squat(1, 'left', 30), squat(1, 'right', 32)];
    // The right side did nothing on day 5, so the 40 on the left can't count yet.
    expect(recordsOf(...before, squat(5, 'left', 40))).toEqual([]);
    const state = stateOf([...before, squat(5, 'left', 40), squat(5, 'right', 34)]);
    // The weaker side had 30 before and has 34 now. The left side's 40 appears nowhere in the
    // record.
    expect(resultOf(state).records).toMatchObject([
      { exerciseId: 'bulgarian_split_squat', beforeKg: 30, e1rmKg: 34 },
    ]);
    // A set that was logged for both sides together was done by each.
    expect(recordsOf(squat(1, 'bilateral', 30), squat(5, 'left', 40), squat(5, 'right', 34))).toHaveLength(1);
  });
});

describe('a tier', () => {
  test('is new when the workout raised the division', () => {
    // The step from 80 to 81 stays within one division, and the step to 120 leaves it.
    const state = stateOf([bench(1, 80), bench(3, 81), bench(5, 120)]);
    // A first position counts as new, with nothing before it.
    expect(resultOf(state, 1).tiers).toMatchObject([{ before: null, after: { points: 6 } }]);
    expect(resultOf(state, 3).tiers).toEqual([]);
    expect(resultOf(state, 5).tiers).toMatchObject([{ before: { points: 6 }, after: { points: 9 } }]);
    // A lighter day after a heavy one doesn't lower the position or make a tier.
    expect(resultOf(stateOf([bench(1, 120), bench(5, 80)])).tiers).toEqual([]);
  });

  test('speaks for the record behind it', () => {
    const sets = [
      bench(1, 80),
      bench(5, 120),
      lifted(1, 'barbell_curl', 30, 5),
      lifted(5, 'barbell_curl', 32, 5),
    ];
    // The bench press has both a new tier and a record, and only the tier is shown. The curl went
    // up in load, not just in reps, so its record may follow.
    const [tier, record, ...rest] = revealItems(resultOf(stateOf(sets)));
    expect(tier).toMatchObject({ kind: 'tier', exerciseId: 'barbell_bench' });
    expect(record).toMatchObject({ kind: 'record', exerciseId: 'barbell_curl', kg: 32, reps: 5 });
    expect(rest).toEqual([]);
  });
});

test('the first workout brings a badge, and with it a level', () => {
  const result = resultOf(stateOf([bench(1, 60)]), 1);
  expect(result).toMatchObject({ gems: 35, previousLevel: 1, level: 1, gemSources: { counted: true } });
  expect(result.gemSources.badges.map(({ id }) => id)).toEqual(['sessions-1']);
  // The summary tells of both.
  expect(revealItems({ ...result, level: 2 }).map(({ kind }) => kind)).toEqual(['tier']);
});

test('the walk that ends a plan is one of its extras, and one without a plan an exercise', () => {
  const walk = lifted(5, 'walking', 0, 0, { kind: 'cardio', durationSeconds: 360 });
  const state = stateOf([bench(5, 60), walk]);
  // The sets are the same in both checks. Only the walk's role as finisher in the plan takes it
  // out of the number of exercises.
  const plan = testPlan([testBlock('barbell_bench'), { ...testBlock('walking'), role: 'finisher' }]);
  const planned = state.sessions.map((session) => ({ ...session, plan }));
  expect(resultOf({ ...state, sessions: planned }).exercises).toBe(1);
  expect(resultOf(state).exercises).toBe(2);
});

test('a workout of warm-ups alone brings nothing', () => {
  const result = resultOf(stateOf([bench(1, 60), bench(5, 20, 10, { kind: 'warmup' })]));
  // The working set of day 1 must not leak into day 5, where nothing but a warm-up was done.
  expect(result).toMatchObject({ workingSets: 0, volumeKgReps: 0, muscles: [], gems: 0, exercises: 0 });
  expect(result.gemSources.counted).toBe(false);
  expect(revealItems(result)).toEqual([]);
});

test('only a finished workout has a result', () => {
  const state = stateOf([bench(5, 60)]);
  const id = sampleId(2, 5);
  expect(workoutResult(state, 'another', NOW)).toBeNull();
  // The workout is there, but at this moment it has yet to take place.
  expect(workoutResult(state, id, sampleSession(4).startedAt)).toBeNull();
  // Either sign of an unfinished workout is enough on its own.
  for (const change of [{ status: 'active' }, { finishedAt: null }] as const) {
    expect(workoutResult({ ...state, sessions: [sampleSession(5, change)] }, id, NOW)).toBeNull();
  }
});

test('of two workouts that ended together, the first id was first', () => {
  const { finishedAt } = sampleSession(3);
  const sessions = [sampleSession(3), sampleSession(5, { finishedAt })];
  const state = stateOf([bench(3, 60), bench(5, 70)], { sessions });
  const [first, second] = [3, 5].sort((a, b) => (sampleId(2, a) < sampleId(2, b) ? -1 : 1));
  // Makes sure that the sample ids sort as the rest of the test needs: the 60 must come first for
  // the 70 to beat it.
  expect(first).toBe(3);
  expect(resultOf(state, first).records).toEqual([]);
  expect(resultOf(state, second).records).toHaveLength(1);
});
