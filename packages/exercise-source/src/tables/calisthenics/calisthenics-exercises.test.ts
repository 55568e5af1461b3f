/*
 * Checks the drafts built from the calisthenics rows as finished data, not row by row in the
 * source. The list is built once at load and shared by the tests, which only read it. Counts,
 * timing and plan permission are compared across the whole list, while single exercises are looked
 * up by id to pin down the branches of the row conversion. The last test also takes in the patches
 * for imported records, since they pass through the same conversion.
 */
import type { ExerciseDraft } from '@velmo/exercise-catalog/making';
import { isListedEquipment, ladderStepOf } from '@velmo/exercise-catalog/making';
import { expect, test } from 'vitest';
import { brokenTexts } from '../broken-texts';
import { calisthenicsExercises } from './calisthenics-exercises';
import { CALISTHENICS_IMPORTED_PATCHES } from './imported-calisthenics';

const exercises = calisthenicsExercises();
const exercise = (id: string): ExerciseDraft => {
  const found = exercises.find((one) => one.id === id);
  // Throwing here names the missing id, where a bare undefined would fail later in an unrelated
  // matcher.
  if (!found) throw new Error(`No exercise ${id}`);
  return found;
};

test('73 exercises fill steps of the ladders and are timed as their steps are', () => {
  // Counting distinct ids means that a repeated id lowers the number instead of hiding in the
  // list's length.
  expect(new Set(exercises.map(({ id }) => id)).size).toBe(73);
  expect(exercises.flatMap((one) => one.equipmentAlternatives.flat()).filter(notListed)).toEqual([]);
  for (const { id, logging, defaultDurationSeconds } of exercises) {
    const step = ladderStepOf(id)?.step;
    const isTimed = step?.type === 'hold' || step?.type === 'practice';
    // A hold whose step has an exit of 30 must give [true, 30]; a step counted in reps gives
    // [false, 40]. An id without a ladder step is also expected to be untimed. The id is passed as
    // the message so that a failure in the loop names its exercise.
    expect([logging === 'duration', defaultDurationSeconds], id).toEqual([isTimed, isTimed ? step.exit : 40]);
  }
  // Drafts carry autoPlan only when it is false, so a missing field counts as permission. A new
  // row that plans may choose has to be added here as well as to the list of ids in the
  // conversion.
  expect(exercises.filter(({ autoPlan }) => autoPlan !== false).map(({ id }) => id)).toEqual([
    'door_towel_row',
  ]);
});

// The cases cover each outcome of the logging choice: added weight gives repsLoad, a band still
// gives plain reps, and a hold gives duration. The ramp of 30 for wall_walk against 45 for the
// others shows the skill ladder branch.
test.each<[string, Partial<ExerciseDraft>]>([
  ['weighted_dip', { loadSemantics: 'addedToBodyweight', logging: 'repsLoad', rampSeconds: 45 }],
  ['band_assisted_dip', { loadSemantics: 'band', logging: 'reps', rampSeconds: 45 }],
  ['l_sit', { loadSemantics: 'bodyweightOnly', logging: 'duration', rampSeconds: 45 }],
  ['wall_walk', { loadSemantics: 'bodyweightOnly', logging: 'reps', rampSeconds: 30 }],
])('%s is logged by what it loads', (id, expected) => {
  expect(exercise(id)).toMatchObject(expected);
});

test('only holds bring their own breathing', () => {
  expect(exercise('l_sit').breathing?.en).toMatch(/^Breathe calmly throughout/);
  expect(exercise('wall_walk').breathing).toBeUndefined();
});

test('an exercise is found by its names, its id and its further names', () => {
  expect(exercise('one_arm_pushup').aliases).toEqual([
    'ضغط إيد واحدة',
    'One-arm push-up',
    'one arm pushup',
    'single arm push-up',
    'calisthenics',
    'كالستنكس',
  ]);
});

test('every text is whole sentences in its own language, and ends with when to stop', () => {
  // Patches that only add aliases have no steps and no texts to judge, so they are filtered out.
  const described = [
    ...exercises,
    ...Object.values(CALISTHENICS_IMPORTED_PATCHES).filter(({ steps }) => steps),
  ];
  expect(described).toHaveLength(73 + 13);
  for (const exercise of described) {
    // The name is optional on a patch, hence the optional access for the message.
    expect(brokenTexts(exercise), exercise.name?.en).toEqual([]);
    expect(exercise.instructions?.en.at(-1)).toBe('Stop for sharp joint or tendon pain.');
  }
});

/**
 * Declared last, yet usable above, because the test callbacks run after the module has finished
 * loading.
 */
const notListed = (id: string): boolean => !isListedEquipment(id);
