/*
 * Checks how a stored plan takes up what was lifted after it was made: its loads, its fewest reps
 * and the reason given for them. Most cases go through one helper, which logs a single finished
 * workout and reads the first block of the plan that withLoggedLoads returns. What that workout
 * had asked for can differ from what the plan asks now, and many of the cases turn on this
 * difference.
 */
import { expect, it } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { sampleSession } from '../../../state/samples';
import { TEST_START, testBlock, testPlan, testSet } from '../../workout/sample-workout.testing';
import { withLoggedLoads } from './logged-loads';

/**
 * Workouts count from this moment on. The plan is asked about on 5 March, and a workout that ended
 * on 27 February must change nothing.
 */
const PLANNED_AT = '2026-03-01T17:00:00.000Z';
const FIRST_TIME = { code: 'FIRST_TIME_CALIBRATION_SET' };
const STEP = 'LOAD_STEP_FROM_ESTIMATED_MAX';
const HELD = 'LOAD_HELD_FOR_REP_PROGRESSION';
const range = (low: number, high: number) => ({ repRange: [low, high] as [number, number] });

/** The load and the reason of a planned set after a workout since, in which these reps were done. */
function planned(
  fields: Parameters<typeof testBlock>[1],
  reps: readonly number[],
  {
    earlier = fields,
    loadKg = 60,
    unit = 'kg' as 'kg' | 'lb',
    finishedAt = TEST_START,
    exerciseId = 'barbell_bench',
    withReps = false,
    rir = null as number | null,
    wasTooHard = false,
  } = {},
) {
  const state = { ...initialState(), unit };
  // The session keeps the plan of its own day. Unless a case gives other fields as earlier, that
  // day asked for the same as the planned one.
  const session = { ...sampleSession(1), finishedAt, plan: testPlan([testBlock(exerciseId, earlier)]) };
  const sets = reps.map((count, place) => {
    const set = testSet(place, exerciseId, {
      userId: state.id,
      sessionId: session.id,
      reps: count,
      rir,
      loadKg,
    });
    // Only the last set carries the answer that it was hard, as one answer after the work is done.
    const isAnswered = wasTooHard && place === reps.length - 1;
    return { ...set, load: { ...set.load, unit }, ...(isAnswered && { effortLabel: 'hard' as const }) };
  });
  const plan = testPlan([testBlock(exerciseId, fields)], { createdAtUtc: PLANNED_AT });
  const [block] = withLoggedLoads(
    plan,
    { ...state, sessions: [session], sets },
    '2026-03-05T17:00:00.000Z',
  ).blocks;
  // The fewest reps come third and only on request, so the other cases compare just load and
  // reason.
  return [block?.suggestedLoadKg, block?.reasons[0]?.code, block?.repRange[0]].slice(0, withReps ? 3 : 2);
}

it('has loads that follow from the workouts since the plan was made', () => {
  const asked = { ...range(8, 10), suggestedLoadKg: 60 };
  // All sets reached the top of 8 to 10, so 60 kg goes up by 2.5.
  expect(planned(asked, [10, 10, 10])).toEqual([62.5, STEP]);
  // One set stopped a rep short of the top, and that is enough to keep the load.
  expect(planned(asked, [10, 10, 9])).toEqual([60, undefined]);
  // 135 lb and the next plates.
  expect(planned({ ...asked, suggestedLoadKg: 61.235 }, [10, 10], { loadKg: 135, unit: 'lb' })).toEqual([
    expect.closeTo(63.503, 2),
    STEP,
  ]);
  // The plan wanted 60 kg, but 55 was lifted and didn't reach the top of the range, so the plan
  // follows the 55.
  expect(planned(asked, [9, 8], { loadKg: 55 })).toEqual([55, HELD]);
  // Once 30 kg has been lifted there is no load left to find, and the reason for a calibration set
  // gives way, even though the earlier day asked for 5 to 6 reps.
  expect(planned({ reasons: [FIRST_TIME] }, [10, 9], { loadKg: 30, earlier: range(5, 6) })).toEqual([
    30,
    HELD,
  ]);
  // From 10 to 12.5 kg is too far for the same reps.
  const dumbbells = { loadKg: 10, exerciseId: 'db_lateral_raise' };
  // The load stays, and the fewest reps become 11, one more than the 10 that went, which is above
  // the old top of the range.
  expect(planned({ ...asked, suggestedLoadKg: 10 }, [10, 10], { ...dumbbells, withReps: true })).toEqual([
    10,
    'REPS_EXTENDED_SMALL_STEPS',
    11,
  ]);
});

it('goes on to the heavier dumbbells that the stored week has next, once the reps before them went', () => {
  const step = { code: 'LOAD_STEP_AFTER_EXTRA_REPS' };
  const next = { ...range(6, 10), suggestedLoadKg: 17.5, reasons: [step] };
  const last = { earlier: { ...range(13, 13), suggestedLoadKg: 15 }, loadKg: 15, exerciseId: 'db_bench' };
  // Both sets made the 13 reps asked of 15 kg, so the step to 17.5 that the week already holds
  // stands, with its own reason.
  expect(planned(next, [13, 13], last)).toEqual([17.5, step.code]);
  // With 12 and 11 the step isn't earned yet, and the plan goes back to 15 kg.
  expect(planned(next, [12, 11], last)).toEqual([15, HELD]);
});

it('asks for a rep more of a load that stays, and never for fewer than last time, on the same kind of day', () => {
  const asked = { ...range(9, 12), suggestedLoadKg: 60 };
  const later = { earlier: range(13, 16), withReps: true };
  // The weaker set counts: 9 reps went there, so the next time asks for at least 10.
  expect(planned(asked, [10, 9], { withReps: true })).toEqual([60, undefined, 10]);
  expect(planned({ reasons: [FIRST_TIME], ...range(8, 12) }, [8, 8], { withReps: true })).toEqual([
    60,
    'LOAD_HELD_FOR_REP_PROGRESSION',
    9,
  ]);
  // 13 reps lie above the 12 that this day asks for at most, so the load rises and the reps start
  // from 9 again.
  expect(planned(asked, [13, 13], later)).toEqual([62.5, 'LOAD_STEP_FROM_ESTIMATED_MAX', 9]);
  const more = 'REPS_EXTENDED_SMALL_STEPS';
  const dumbbells = { ...later, loadKg: 10, exerciseId: 'db_lateral_raise' };
  // Here the next dumbbells are too far away, so reps rise instead, from the weaker set's 13 to
  // 14.
  expect(planned({ ...asked, suggestedLoadKg: 10 }, [14, 13], dumbbells)).toEqual([10, more, 14]);
  const muchLater = { ...dumbbells, earlier: { ...range(16, 20), suggestedLoadKg: 10 } };
  expect(planned({ ...asked, suggestedLoadKg: 10 }, [16, 16], muchLater)).toEqual([10, more, 17]);
  // The reps don't follow without end: after 24 and 23 the fewest asked for is 20.
  expect(planned({ ...asked, suggestedLoadKg: 10 }, [24, 23], muchLater)).toEqual([10, undefined, 20]);
  // The plan wanted many reps of lighter dumbbells.
  const extended = {
    ...range(13, 16),
    suggestedLoadKg: 22,
    reasons: [{ code: 'REPS_EXTENDED_SMALL_STEPS' }],
  };
  const moved = { earlier: range(8, 12), withReps: true, loadKg: 25, exerciseId: 'db_rdl' };
  // What was lifted wins over the plan: 25 kg went for 8, so it asks for 9 with 25 rather than 13
  // with 22.
  expect(planned(extended, [8, 8], moved)).toEqual([25, 'LOAD_HELD_FOR_REP_PROGRESSION', 9]);
  const heavy = { ...asked, suggestedLoadKg: 65, reasons: [{ code: 'UNDULATION_HEAVY_DAY' }] };
  // Many reps with 60 kg on another kind of day don't move the 65 of a heavy day, nor its reason.
  expect(planned(heavy, [13, 13], later)).toEqual([65, 'UNDULATION_HEAVY_DAY', 9]);
  // Now the 65 kg itself went for 13 reps. The load is held, and the fewest reps stay those of the
  // heavy day.
  expect(planned(heavy, [13, 13], { ...later, loadKg: 65 })).toEqual([65, HELD, 9]);
  const short = { earlier: range(11, 12), withReps: true };
  // Without a word on the reserve, 8 reps where 11 were asked don't lower the demand.
  expect(planned({ ...asked, ...range(11, 12) }, [8, 8], short)).toEqual([60, undefined, 11]);
  // Nothing was left in reserve, so 8 was the limit, and the plan comes down to it.
  expect(planned({ ...asked, ...range(11, 12) }, [8, 8], { ...short, rir: 0 })).toEqual([60, undefined, 8]);
  // The answer after the last set overrules the numbers of each.
  const answered = { ...short, rir: 2, wasTooHard: true };
  // Two reps in reserve in each set would speak for more, but the answer that it was hard brings
  // the demand to 8.
  expect(planned({ ...asked, ...range(11, 12) }, [8, 8], answered)).toEqual([60, undefined, 8]);
  // The stored week has gone on as if all had been done.
  expect(planned({ ...asked, ...range(11, 12) }, [9, 8], { earlier: range(10, 12), withReps: true })).toEqual(
    [60, undefined, 9],
  );
});

it('asks for no more in a week to recover, however easily its first workout went', () => {
  const lighter = {
    ...range(8, 12),
    suggestedLoadKg: 60,
    targetRir: 4,
    reasons: [{ code: 'LOAD_ESTIMATE_DELOAD' }],
  };
  // In an ordinary week, 12 and 12 at the top of the range would call for more; here load, reason
  // and reps all stay.
  expect(planned(lighter, [12, 12], { withReps: true })).toEqual([60, 'LOAD_ESTIMATE_DELOAD', 8]);
  expect(planned(lighter, [11, 10], { withReps: true })).toEqual([60, 'LOAD_ESTIMATE_DELOAD', 8]);
});

it('leads up to the first big lift for a muscle once its load is known', () => {
  const blocks = ['barbell_bench', 'db_bench', 'db_lateral_raise'].map((exerciseId) =>
    testBlock(exerciseId, { ...range(8, 10), reasons: [FIRST_TIME], suggestedLoadKg: null }),
  );
  const state = initialState();
  const session = { ...sampleSession(1), finishedAt: TEST_START, plan: testPlan(blocks) };
  const sets = blocks.map(({ exerciseId }, place) =>
    testSet(place, exerciseId, { userId: state.id, sessionId: session.id, reps: 7, loadKg: 40 }),
  );
  const plan = testPlan(blocks, { createdAtUtc: PLANNED_AT });
  const after = withLoggedLoads(plan, { ...state, sessions: [session], sets }, '2026-03-05T17:00:00.000Z');
  // Only the barbell bench press gets its two warm-up sets. The dumbbell press comes after it for
  // the same muscle, and the lateral raise is no big lift.
  expect(after.blocks.map(({ warmupSets }) => warmupSets?.length)).toEqual([2, undefined, undefined]);
});

it('keeps its loads where the workouts since say nothing about them', () => {
  const asked = { ...range(8, 10), suggestedLoadKg: 50 };
  expect(planned(asked, [10, 10], { finishedAt: '2026-02-27T17:00:00.000Z' })).toEqual([50, undefined]);
  // A heavy day, a week that is to be lighter, and the first one after it.
  expect(planned(asked, [6, 6], { earlier: range(4, 6) })).toEqual([50, undefined]);
  // The planned day wants 4 reps in reserve, so sets from a harder day don't set its load.
  expect(planned({ ...asked, targetRir: 4 }, [9, 9], { earlier: range(8, 10) })).toEqual([50, undefined]);
  // The other way round, the 45 kg of an easy day mustn't pull the planned 50 down.
  expect(planned(asked, [9, 9], { earlier: { ...range(8, 10), targetRir: 4 }, loadKg: 45 })).toEqual([
    50,
    undefined,
  ]);
});
