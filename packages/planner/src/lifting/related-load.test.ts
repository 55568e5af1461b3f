/*
 * Checks the first load that loadedBlock gives for an exercise when the log or the user tells only
 * of lifts like it. The helpers take the same path: a log becomes a request, todayOf makes a day
 * of it, and loadedBlock gets the exercise, one fixed dose and the demand of that day. What was
 * logged goes before what was told, and the load is null where neither leads to a weight within
 * reach. The expected kilograms hang on the shares in related-load and the ratios of relatedLifts,
 * so a change to either can move them.
 */
import type { StartingLift } from '@velmo/contracts';
import { EXERCISES, exerciseById } from '@velmo/exercise-catalog';
import type { PlanBlock } from '@velmo/training-engine';
import { describe, expect, it } from 'vitest';
import { type LoggedSession, logged } from '../people/history.testing';
import { NOW, PERSON_ID, person, placeWith } from '../people/people.testing';
import { readPlanningRequest } from '../planning-request';
import { todayOf } from '../today';
import { demandOf } from './demand';
import { loadedBlock, withWarmupSets } from './loaded-block';
import { relatedLifts } from './related-lifts';

/**
 * Estimates aim at the lower end of the range, here 8 reps with 2 left. LEAST_RIR is 2 as well, so
 * a smaller targetRir would change no estimate.
 */
const DOSE = {
  sets: 3,
  repRange: [8, 12],
  targetRir: 2,
  restSeconds: 90,
  durationSeconds: null,
  reasons: [],
};

/** How an exercise begins after a month of others. */
function firstBlock(
  exerciseId: string,
  done: LoggedSession,
  equipment?: ReturnType<typeof placeWith>,
): PlanBlock {
  // Four weeks of one session make the lift a known one, which takes two, so the multiplier of a
  // strength check stays out of these loads. Of the four, the last three are looked at.
  const events = logged(PERSON_ID, NOW, 4, [[2, done]]);
  const request = readPlanningRequest(person({ events, ...(equipment && { equipment }) }));
  const today = todayOf(request, NOW.slice(0, 10), 0, request.events);
  const exercise = exerciseById(exerciseId);
  // Some rows expect null, and a mistyped id must not look like one of them.
  if (!exercise) throw new Error(`No ${exerciseId}`);
  // The range is written out again because DOSE alone types it as number[], while a dose takes a
  // pair.
  return loadedBlock(exercise, { ...DOSE, repRange: [8, 12] }, today, demandOf(today));
}

// The third column is the lift that wins when several were done: the same movement counts 2
// points, the same kind of weight 1, and what both hands hold in front loses 1. Its ratio is then
// believed in part. From a one-legged lift to a machine, a ratio of 3 would count as 2 × (1 + 1.5)
// / 2 = 2.5, and a tenth goes off after that. Calf raises of 20 reps add little to those of 12,
// since above 15 reps the load may not exceed the estimate, while below that it may by a ninth.
it.each<[string, LoggedSession, string | undefined, number | null]>([
  ['seated_leg_curl', { lying_leg_curl: [45, 10] }, 'lying_leg_curl', 45],
  ['standing_calf_raise', { seated_calf_raise: [50, 12] }, 'seated_calf_raise', 75],
  ['standing_calf_raise', { seated_calf_raise: [50, 20] }, 'seated_calf_raise', 80],
  ['machine_shoulder_press', { barbell_bench: [80, 8], barbell_ohp: [50, 6] }, 'barbell_ohp', 45],
  ['barbell_deadlift', { barbell_rdl: [100, 8] }, 'barbell_rdl', 105],
  // Who has thrust up a dumbbell has had no bar on their hips.
  ['barbell_hip_thrust', { db_hip_thrust: [25, 12] }, 'db_hip_thrust', 32.5],
  // Arms hold no more in front of the chest, however strong the legs are.
  ['db_walking_lunge', { leg_press: [250, 10], goblet_squat: [32.5, 12] }, 'leg_press', 15],
  // One leg tells little of both under a bar, and what hands hold little of what a machine takes.
  ['barbell_squat', { db_walking_lunge: [16, 10] }, 'db_walking_lunge', 57.5],
  ['barbell_squat', { bulgarian_split_squat: [18, 10] }, 'bulgarian_split_squat', 65],
  ['barbell_squat', { db_step_up: [16, 10] }, 'db_step_up', 62.5],
  ['leg_press', { goblet_squat: [40, 16] }, 'goblet_squat', 135],
  ['barbell_hip_thrust', { single_leg_rdl: [20, 10] }, 'single_leg_rdl', 65],
  // A press keeps the back against its pad.
  ['barbell_squat', { leg_press: [200, 10] }, 'leg_press', 72.5],
  ['barbell_deadlift', { cable_pull_through: [40, 10] }, 'cable_pull_through', 37.5],
  // Palms down, a curl is another lift.
  ['cable_curl', { ez_curl: [30, 10], reverse_curl: [30, 10] }, 'ez_curl', 25],
  // A pulley may take more than the number on its stack says, and the first set finds out.
  ['cable_overhead_triceps', { ez_skullcrusher: [36, 11] }, 'ez_skullcrusher', 30],
  // Nothing tells it.
  ['leg_extension', { barbell_squat: [100, 5] }, undefined, null],
  // The lightest bar is more than that.
  ['barbell_ohp', { db_bench: [6, 10] }, undefined, null],
])('%s begins by %j', (exerciseId, done, relatedId, kg) => {
  // Load, source and reason have to agree: without an estimate there is no related id, and the
  // block asks for a calibration set instead.
  const { suggestedLoadKg, loadSuggestion, reasons } = firstBlock(exerciseId, done);
  expect(suggestedLoadKg).toBe(kg);
  expect(loadSuggestion?.relatedExerciseId).toBe(relatedId);
  const code = relatedId ? 'LOAD_ESTIMATED_FROM_RELATED' : 'FIRST_TIME_CALIBRATION_SET';
  expect(reasons).toContainEqual({ code });
});

describe('with nothing but a lift that was told', () => {
  // The profile id matters for stacks: 'gym' has to be the place of the request, or the told
  // number isn't read there.
  const told = (exerciseId: string, slot: StartingLift['slot'], loadKg: number): StartingLift => ({
    ...{ id: 'told', slot, exerciseId, loadKg, entered: { value: loadKg, unit: 'kg' }, reps: 8, rir: null },
    ...{ recency: '2w', equipmentProfileId: 'gym', source: 'onboarding_self_report' },
    ...{ recordedAtUtc: NOW, confidence: 'medium' },
  });
  // An empty log leaves relatedLoad with nothing, so the told lift gets its turn.
  const firstBy = (exerciseId: string, lift: StartingLift, done: LoggedSession = {}) => {
    const events = logged(PERSON_ID, NOW, 1, [[2, done]]);
    const request = readPlanningRequest(person({ events, profile: { startingLifts: [lift] } }));
    const today = todayOf(request, NOW.slice(0, 10), 0, request.events);
    const exercise = exerciseById(exerciseId);
    return exercise && loadedBlock(exercise, { ...DOSE, repRange: [8, 12] }, today, demandOf(today));
  };

  it.each([
    ['barbell_ohp', told('barbell_bench', 'bench', 80), 35],
    ['barbell_rdl', told('barbell_deadlift', 'deadlift', 120), 65],
    ['cable_row', told('lat_pulldown', 'pulldown', 60), 50],
    // Nobody knows what the stack of another gym weighs, and the lightest bar is too heavy.
    ['cable_row', { ...told('lat_pulldown', 'pulldown', 60), equipmentProfileId: 'other' }, null],
    ['barbell_ohp', told('barbell_bench', 'bench', 25), null],
  ])('%s begins by it', (exerciseId, lift, kg) => {
    const block = firstBy(exerciseId, lift);
    expect(block?.suggestedLoadKg).toBe(kg);
    expect(block?.loadSuggestion?.source).toBe(kg === null ? undefined : 'self_report');
  });

  // Only a log that tells something of the floor press replaces the told bench. Squats don't, but
  // a single session of bench does, although one session isn't enough to make a lift known.
  it('goes by what was lifted with a bar since then', () => {
    const sourceAfter = (done: LoggedSession) =>
      firstBy('db_floor_press', told('barbell_bench', 'bench', 25), done)?.loadSuggestion?.source;
    expect(sourceAfter({ barbell_squat: [60, 8] })).toBe('self_report');
    expect(sourceAfter({ barbell_bench: [40, 8] })).toBe('related');
  });
});

// Without a list of loads, the dumbbells somebody has used are the only ones to choose from. The
// 12 kg suit a hammer curl, but for the shoulder press they lie more than a ninth above the
// estimate, so there is no load at all. With 5, 8 and 10 listed, the press finds its 8.
it('asks at home for no dumbbells but those that somebody has', () => {
  const home = placeWith('dumbbells', 'bench');
  const loadBy = (exerciseId: string, done: LoggedSession) =>
    firstBlock(exerciseId, done, home).suggestedLoadKg;
  expect(loadBy('hammer_curl', { db_curl: [12, 10] })).toBe(12);
  expect(loadBy('db_shoulder_press', { db_bench: [12, 10] })).toBeNull();
  // Those that were told go before those that were lifted, wherever that was.
  const told = { ...home, availableLoadsKg: { dumbbells: [5, 8, 10] } };
  const loadAt = (exerciseId: string, done: LoggedSession) =>
    firstBlock(exerciseId, done, told).suggestedLoadKg;
  expect(loadAt('db_shoulder_press', { db_bench: [12, 10] })).toBe(8);
  expect(loadAt('hammer_curl', { db_curl: [12, 10] })).toBe(10);
});

// A load may lie from a third below the estimate to a ninth above it. With steps of 5 lb that
// leaves one hole: from about 7.5 to 9 lb, 5 is too light and 10 too heavy. The twelve squats, 25
// to 40 lb for 8, 10 and 12 reps, have to miss it.
it('estimates a lunge by squats of any weight where the dumbbells lie 5 lb apart', () => {
  const dumbbells = [5, 10, 15, 20, 25, 30, 35, 40].map((lb) => lb * 0.453_592_37);
  const home = { ...placeWith('dumbbells', 'bench'), availableLoadsKg: { dumbbells } };
  const estimates = dumbbells
    .slice(4)
    .flatMap((kg) =>
      [8, 10, 12].map((reps) => firstBlock('db_walking_lunge', { goblet_squat: [kg, reps] }, home)),
    );
  expect(estimates.map(({ suggestedLoadKg }) => suggestedLoadKg)).not.toContain(null);
});

// A kept plan comes back as JSON, which drops undefined fields, so the block is sent through it
// first. The request is a new one without the deadlifts behind the estimate: the warm-up has to
// follow from what the block itself carries.
it('leads up to an estimated load with one set, also in a plan that was kept', () => {
  const block = JSON.parse(JSON.stringify(firstBlock('barbell_deadlift', { barbell_rdl: [100, 8] })));
  const exercise = exerciseById(block.exerciseId);
  const request = readPlanningRequest(person({}));
  const today = todayOf(request, NOW.slice(0, 10), 0, request.events);
  if (!exercise) throw new Error('No exercise');
  expect(withWarmupSets(block, exercise, today, demandOf(today)).warmupSets).toHaveLength(1);
});

// An id that the catalog doesn't have is skipped silently by relatedLoad and loadLikeTold, so a
// typo in the table would just cost an estimate. The length is checked first because an empty
// table would pass the second check.
it('knows every lift of its table', () => {
  const ids = EXERCISES.flatMap(({ id }) => relatedLifts(id).map(([other]) => other));
  expect(ids.length).toBeGreaterThan(0);
  expect(ids.filter((id) => !exerciseById(id))).toEqual([]);
});
