/*
 * Calls previewActiveSessionShortening with a plan, the sets done so far and the minutes left, and
 * checks what is trimmed, dropped or kept. Unless a case says otherwise, the plan has five
 * exercises and two bench sets are done. Several cases first run with 90 minutes, where nothing
 * needs cutting, and derive a tight budget from that estimate, so they don't depend on exact
 * durations. In the result, remainingBlocks holds what is still to do, while plan also counts the
 * sets already done.
 */
import { exerciseById } from '@velmo/exercise-catalog';
import { expect, it } from 'vitest';
import { TEST_SESSION, testBlock, testPlan, testSet } from '../../workout/sample-workout.testing';
import { previewActiveSessionShortening } from './shorten-session';

/**
 * Each block has 3 sets unless told otherwise. The id 'gone' is left out even when there is plenty
 * of time.
 */
const PLAN = testPlan([
  testBlock('barbell_bench', { repRange: [3, 3] }),
  testBlock('triceps_pushdown'),
  testBlock('leg_curl'),
  testBlock('gone'),
  testBlock('db_curl'),
]);
const BENCH = [testSet(1, 'barbell_bench'), testSet(2, 'barbell_bench')];

/**
 * The overrides come last, so a case can replace the plan, and should then replace the events too
 * if they don't belong to it.
 */
const shorten = (remainingMinutes: number, more = {}) =>
  previewActiveSessionShortening({
    plan: PLAN,
    events: BENCH,
    remainingMinutes,
    sessionId: TEST_SESSION,
    ...more,
  });
/**
 * Keys keep the order of the blocks, which matters where a case reads just the values.
 */
const setsOf = (blocks: readonly { exerciseId: string; sets: number }[]) =>
  Object.fromEntries(blocks.map(({ exerciseId, sets }) => [exerciseId, sets]));

it('leaves everything where there is time', () => {
  const preview = shorten(90);
  expect(setsOf(preview.remainingBlocks)).toEqual({
    barbell_bench: 1,
    triceps_pushdown: 3,
    leg_curl: 3,
    db_curl: 3,
  });
  // An omitted exercise isn't listed as trimmed, and leaving out 'gone' doesn't keep the plan from
  // fitting.
  expect(preview).toMatchObject({ trimmed: [], omittedExerciseIds: ['gone'], fitsBudget: true });
  // Two bench sets are done and one remains, so the plan still says 3 where remainingBlocks says
  // 1.
  expect(preview.plan.blocks[0]).toMatchObject({ sets: 3, repRange: [3, 3] });
});

it('keeps a set for each muscle that nothing else trains, whatever the time', () => {
  // Chest is selected too, but its two bench sets are done, so only the hamstrings need
  // protection. Their one set of leg curls stays at zero minutes, which is why the budget isn't
  // met.
  const preview = shorten(0, { selectedMuscles: ['chest', 'hamstrings'] });
  expect(preview).toMatchObject({
    protectedMuscles: ['hamstrings'],
    omittedExerciseIds: ['gone', 'barbell_bench', 'triceps_pushdown', 'db_curl'],
    fitsBudget: false,
  });
  expect(setsOf(preview.remainingBlocks)).toEqual({ leg_curl: 1 });
  // What is done stays in the plan.
  expect(setsOf(preview.plan.blocks)).toEqual({ barbell_bench: 2, leg_curl: 1 });
  // The exposure is counted anew from the shortened plan: two bench sets done and one leg curl to
  // come.
  expect(preview.plan.reservedExposure).toMatchObject({ chest: 2, hamstrings: 1 });
  expect(preview.reasons.map(({ code }) => code)).toEqual([
    'SHORT_SESSION_PRIORITIZED_ESSENTIALS',
    'SELECTED_MUSCLE_KEPT_MINIMUM',
    'PROTECTED_MINIMUM_EXCEEDS_TIME',
  ]);
});

it('makes a walk as long as there is time, and a ride shorter before it goes', () => {
  const minutes = { code: 'CARDIO_BUILD_UP', args: { minutes: 30, target: 45 } };
  const halfAnHour = { sets: 1, durationSeconds: 30 * 60, estimatedSeconds: 30 * 60 };
  const walk = testBlock('walking', { ...halfAnHour, reasons: [minutes] });
  const walkIn = (time: number) => shorten(time, { plan: testPlan([walk]), events: [] });
  // The reason that names 30 minutes stays while the walk lasts that long. At 15 minutes it would
  // be untrue, so it goes.
  expect(walkIn(30)).toMatchObject({ fitsBudget: true, plan: { blocks: [{ reasons: [minutes] }] } });
  expect(walkIn(15)).toMatchObject({
    omittedExerciseIds: [],
    fitsBudget: true,
    plan: { blocks: [{ durationSeconds: 15 * 60, estimatedSeconds: 15 * 60, reasons: [] }] },
  });
  // A walk isn't cut below 10 minutes here, even though that exceeds the 5 that are left.
  expect(walkIn(5)).toMatchObject({ fitsBudget: false, plan: { blocks: [{ durationSeconds: 10 * 60 }] } });

  const both = { plan: testPlan([testBlock('barbell_squat'), testBlock('cycling', halfAnHour)]), events: [] };
  const all = shorten(90, both).estimatedRemainingSeconds / 60;
  // The missing 12 minutes all come from the ride, 30 - 12 = 18, before the squat loses a set.
  expect(shorten(all - 12, both).plan.blocks).toMatchObject([{ sets: 3 }, { durationSeconds: 18 * 60 }]);
});

it('leaves the easy start of hard rounds its time', () => {
  // Ten rounds of 60 + 60 seconds take 20 of the 25 minutes, so 5 belong to the start. In 15
  // minutes that leaves 10, enough for 5 rounds; in 9 it leaves 4, enough for just 2, and the
  // block becomes one steady ride.
  const rounds = { sets: 10, durationSeconds: 60, restSeconds: 60, estimatedSeconds: 25 * 60 };
  const hard = testBlock('cycling', { ...rounds, intensity: 'intervals' });
  const shortenTo = (minutes: number) => shorten(minutes, { plan: testPlan([hard]), events: [] });
  expect(shortenTo(15)).toMatchObject({ fitsBudget: true, plan: { blocks: [{ sets: 5 }] } });
  // Two minutes of hard work are none.
  expect(shortenTo(9)).toMatchObject({
    ...{ fitsBudget: true, trimmed: [], omittedExerciseIds: [] },
    plan: { blocks: [{ sets: 1, durationSeconds: 9 * 60, intensity: 'zone2' }] },
  });
});

it('cuts the later exercises first, and drops them rather than do one set of each', () => {
  const all = shorten(90, { selectedMuscles: [] });
  // One second too few costs a single set, from the last exercise. No muscle is selected, so none
  // is protected from the cut.
  const { trimmed } = shorten((all.estimatedRemainingSeconds - 1) / 60, { selectedMuscles: [] });
  expect(trimmed).toEqual([{ exerciseId: 'db_curl', fromSets: 3, toSets: 2 }]);
  const short = shorten(7.5, { selectedMuscles: [] });
  expect(short).toMatchObject({ fitsBudget: true, omittedExerciseIds: ['gone', 'leg_curl', 'db_curl'] });
  // The single bench set isn't a lone one: it is the third after two that are done.
  expect(setsOf(short.remainingBlocks)).toEqual({ barbell_bench: 1, triceps_pushdown: 2 });
});

it('takes from every lift alike, also from the one under way', () => {
  const plan = testPlan([
    testBlock('barbell_squat'),
    testBlock('barbell_bench', { sets: 4 }),
    testBlock('cable_row', { sets: 4 }),
    testBlock('cable_lateral_raise'),
  ]);
  // These are totals over the whole session, so the squat's number includes the set already done.
  // A shorter list means that lifts were dropped.
  const totalsIn = (minutes: number) =>
    Object.values(setsOf(shorten(minutes, { plan, events: [testSet(1, 'barbell_squat')] }).plan.blocks));
  expect([60, 20, 10].map(totalsIn)).toEqual([
    [3, 4, 4, 3],
    [2, 2, 2, 2],
    [2, 2],
  ]);
});

it('keeps a second pull rather than the fourth set of curls', () => {
  const ids = [
    'barbell_row',
    'lat_pulldown',
    'straight_arm_pulldown',
    'reverse_pec_deck_fly',
    'preacher_curl',
  ];
  const plan = testPlan(ids.map((id) => testBlock(id, { sets: 4 })));
  const keptIn = (minutes: number) =>
    setsOf(shorten(minutes, { plan, events: [testSet(1, 'barbell_row')] }).plan.blocks);
  // At 30 minutes the straight-arm pulldown goes and the curls fall to 2 sets, while both heavier
  // pulls keep 4. At 20 minutes the same four exercises share the cut with 2 sets each.
  expect([30, 20].map(keptIn)).toEqual([
    { barbell_row: 4, lat_pulldown: 4, reverse_pec_deck_fly: 3, preacher_curl: 2 },
    { barbell_row: 2, lat_pulldown: 2, reverse_pec_deck_fly: 2, preacher_curl: 2 },
  ]);
});

it('keeps what the user has added to the plan', () => {
  const ids = ['barbell_squat', 'romanian_deadlift', 'seated_calf_raise', 'cable_crunch'];
  // The added exercise stands last in the plan, where cuts would otherwise begin, so its place
  // doesn't explain why it stays.
  const added = testBlock('leg_press', { reasons: [{ code: 'ADDED_BY_USER' }] });
  const plan = testPlan([...ids.map((id) => testBlock(id)), added]);
  expect(shorten(20, { plan, events: [] }).remainingBlocks.map(({ exerciseId }) => exerciseId)).toContain(
    'leg_press',
  );
  // Where all was added, a few exercises are still better than one set of each.
  const own = testPlan(plan.blocks.map((block) => ({ ...block, reasons: added.reasons })));
  expect(shorten(12, { plan: own, events: [] }).omittedExerciseIds).not.toEqual([]);
});

it('sets up nothing twice, but rests before the next set', () => {
  const secondsFor = (sets: number, events: typeof BENCH) => {
    const plan = testPlan([testBlock('barbell_bench', { sets })]);
    return shorten(90, { plan, events }).estimatedRemainingSeconds;
  };
  const { setupSeconds = 0, rampSeconds = 0 } = exerciseById('barbell_bench') ?? {};
  // Without any setup or ramp time the next comparison would prove nothing about leaving them out.
  expect(setupSeconds + rampSeconds).toBeGreaterThan(0);
  // Both sides have 3 sets to do. The session under way saves setup and ramp but first needs 90
  // seconds of rest.
  expect(secondsFor(5, BENCH)).toBe(secondsFor(3, []) - setupSeconds - rampSeconds + 90);
  expect(secondsFor(2, BENCH)).toBe(0);
});

it('takes the drills before any lift loses a set', () => {
  const plan = testPlan([
    testBlock('arm_circles', { role: 'warmup', sets: 1 }),
    testBlock('barbell_bench'),
    testBlock('db_curl', { sets: 1 }),
    testBlock('cobra_stretch', { role: 'cooldown', sets: 1 }),
  ]);
  const all = shorten(90, { plan, events: [] });
  const preview = shorten((all.estimatedRemainingSeconds - 1) / 60, { plan, events: [] });
  // One second too few takes the closing stretch and leaves the lifts whole.
  expect(preview.omittedExerciseIds).toEqual(['cobra_stretch']);
  // Even at zero minutes the bench isn't omitted, so the session doesn't end up empty.
  expect(shorten(0, { plan, events: [] }).omittedExerciseIds).toEqual([
    'arm_circles',
    'db_curl',
    'cobra_stretch',
  ]);
});

it('brings a lift back that there is still time for', () => {
  const lifts = [
    ['db_bench', 2, 150],
    ['hammer_curl', 2, 120],
    ['single_db_row', 2, 150],
    ['cable_row', 2, 150],
    ['leg_curl', 3, 120],
    ['db_curl', 4, 60],
  ] as const;
  const plan = testPlan(lifts.map(([id, sets, restSeconds]) => testBlock(id, { sets, restSeconds })));
  const { remainingBlocks, estimatedRemainingSeconds } = shorten(18, { plan, events: [] });
  expect(remainingBlocks).toHaveLength(3);
  // The lower bound catches a result that fits 18 minutes merely because too much was dropped.
  expect(estimatedRemainingSeconds).toBeGreaterThan(15 * 60);
});

it('stretches in the time that is too short for another lift', () => {
  const plan = testPlan([
    testBlock('barbell_bench'),
    testBlock('leg_press'),
    testBlock('cobra_stretch', { role: 'cooldown', sets: 1, estimatedSeconds: 60 }),
  ]);
  const all = shorten(90, { plan }).remainingBlocks;
  const [bench] = all;
  // The spare 90 seconds hold the 60-second stretch but not the leg press, so just the leg press
  // should go.
  const minutes = (bench?.estimatedSeconds ?? 0) / 60 + 1.5;
  expect(all).toHaveLength(3);
  const { omittedExerciseIds } = shorten(minutes, { plan });
  expect(omittedExerciseIds).toHaveLength(1);
  expect(omittedExerciseIds).not.toContain('cobra_stretch');
});
