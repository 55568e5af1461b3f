/*
 * Checks the exercises that expandedExercises derives from the real seed table, which is built
 * once here and shared by the tests. The assertions pin the size and order of the result, the
 * fields a variant inherits against those its machine sets, and the errors for a missing basis or
 * text. Expected pattern and muscle values are mostly read from the seeds themselves, so editing a
 * seed does not break those checks.
 */
import type { ExerciseDraft } from '@velmo/exercise-catalog/making';
import { expect, test } from 'vitest';
import { seedExercises } from '../tables/seed/seed-exercises';
import { expandedExercises } from './expanded-exercises';
import { variantGuidance } from './guidance';

const seeds = seedExercises();
const exercises = expandedExercises(seeds);
/**
 * Throws on an unknown id, so a mistyped id fails by name and callers get a draft that is never
 * undefined. Passing seeds as the list looks up the basis instead of the derived exercise.
 */
const one = (id: string, list = exercises): ExerciseDraft => {
  const found = list.find((exercise) => exercise.id === id);
  if (!found) throw new Error(`No exercise ${id}`);
  return found;
};

test('there are 37 variants, then the movements that the seeds lack', () => {
  // 37 variant rows, 3 floor movements and 3 target movements make 43. The slice below relies on
  // the variants coming first.
  expect(exercises).toHaveLength(43);
  expect(exercises.slice(37).map(({ id }) => id)).toEqual([
    'crunch',
    'reverse_crunch',
    'oblique_crunch',
    'db_shrug',
    'back_extension',
    'wall_tibialis_raise',
  ]);
  expect(exercises.filter(({ skillTier }) => skillTier === 'advanced').map(({ id }) => id)).toEqual([
    'vertical_leg_press',
  ]);
  expect(exercises.filter(({ unilateral }) => unilateral).map(({ id }) => id)).toEqual([
    'standing_leg_curl',
    'machine_glute_kickback',
    'oblique_crunch',
  ]);
});

test('a variant takes the movement and muscles of its basis, and the load of its machine', () => {
  const { pattern, muscles } = one('barbell_rdl', seeds);
  expect(one('trap_bar_deadlift')).toMatchObject({
    pattern,
    muscles,
    loadSemantics: 'barTotal',
    setupSeconds: 60,
    rampSeconds: 120,
  });
  expect(one('hack_squat')).toMatchObject({
    loadSemantics: 'plateLoadedPerSide',
    setupSeconds: 45,
    rampSeconds: 60,
  });
  expect(one('reverse_pec_deck_fly')).toMatchObject({
    pattern: 'horizontal_abduction',
    muscles: one('face_pull', seeds).muscles,
  });
  // The pattern family, muscles and logging differ from the plank, while the default duration
  // still comes through from it, because variant never sets that field.
  expect(one('machine_ab_crunch')).toMatchObject({
    progressionFamily: 'trunk_flexion',
    muscles: [{ muscleId: 'abs', setCredit: 1 }],
    logging: 'repsLoad',
    defaultDurationSeconds: one('plank', seeds).defaultDurationSeconds,
  });
});

test.each<[string, Partial<ExerciseDraft>]>([
  ['oblique_crunch', { pattern: 'trunk_lateral_flexion', rampSeconds: 0, logging: 'reps' }],
  ['db_shrug', { modality: 'resistance', logging: 'repsLoad', loadSemantics: 'perDumbbell' }],
  ['back_extension', { modality: 'calisthenics', equipmentAlternatives: [['roman_chair'], ['ghd']] }],
])('%s is a movement of its own', (id, expected) => {
  expect(one(id)).toMatchObject(expected);
});

test('a missing basis or text stops the build and is named', () => {
  // bodyweight_squat stays in the list, so its earlier lookup passes and the error comes from a
  // row based on leg_press.
  const withoutLegPress = seeds.filter(({ id }) => id !== 'leg_press');
  expect(() => expandedExercises(withoutLegPress)).toThrow('Missing variant basis: leg_press');
  // leg_press is the id of a basis, not of a variant. The guidance table has only
  // horizontal_leg_press and vertical_leg_press, so the lookup must fail rather than fall back to
  // a similar key.
  expect(() => variantGuidance('leg_press')).toThrow('Missing movement-specific guidance: leg_press');
});
