/*
 * Checks the drafts built from the CrossFit rows: their number, equipment, derived logging and
 * timing, muscle credits and texts. The drafts are built once and shared, so a test must not
 * change them. The last test also takes in the patches for imported exercises, because both kinds
 * get their texts from the same helper.
 */
import type { ExerciseDraft } from '@velmo/exercise-catalog/making';
import { isListedEquipment } from '@velmo/exercise-catalog/making';
import { expect, test } from 'vitest';
import { brokenTexts } from '../broken-texts';
import { crossfitExercises } from './crossfit-exercises';
import { CROSSFIT_IMPORTED_PATCHES } from './imported-crossfit';

const exercises = crossfitExercises();
/**
 * Throws for an unknown id, so that a renamed movement fails with its id instead of a puzzling
 * undefined further on.
 */
const movement = (id: string): ExerciseDraft => {
  const found = exercises.find((exercise) => exercise.id === id);
  if (!found) throw new Error(`No movement ${id}`);
  return found;
};

test('there are 59 movements, each once and with known equipment', () => {
  // A Set counts distinct ids, so a repeated row would not change this number. The length check in
  // the last test pins the list itself, and the two together rule out repeats.
  expect(new Set(exercises.map(({ id }) => id)).size).toBe(59);
  expect(new Set(exercises.map(({ name }) => name.ar)).size).toBe(59);
  const equipment = exercises.flatMap((exercise) => exercise.equipmentAlternatives.flat());
  // Comparing the leftovers with an empty list makes a failure print the unknown equipment ids.
  expect(equipment.filter((id) => !isListedEquipment(id))).toEqual([]);
  // The order counts too: drafts follow the order of the rows, so moving one of these two past the
  // other fails the test.
  expect(exercises.filter((exercise) => exercise.unilateral).map(({ id }) => id)).toEqual([
    'single_arm_kb_swing',
    'db_clean_and_jerk',
  ]);
});

// The cases cover both derived values and row overrides. No default gives 'cardio' or
// 'distanceDuration', so double_under and handstand_walk must set those in their rows. push_jerk
// gets 45 and 60 seconds because it loads a bar; american_kb_swing is loaded as well but keeps 20
// and 30.
test.each<[string, Partial<ExerciseDraft>]>([
  ['tuck_jump', { modality: 'calisthenics', logging: 'reps', loadSemantics: 'bodyweightOnly' }],
  ['double_under', { modality: 'cardio', logging: 'reps', setupSeconds: 20, rampSeconds: 30 }],
  ['handstand_walk', { modality: 'calisthenics', logging: 'distanceDuration' }],
  ['sandbag_clean', { modality: 'resistance', logging: 'repsLoad', loadSemantics: 'unknown' }],
  ['american_kb_swing', { loadSemantics: 'perDumbbell', setupSeconds: 20, rampSeconds: 30 }],
  ['push_jerk', { loadSemantics: 'barTotal', setupSeconds: 45, rampSeconds: 60 }],
])('%s is logged by what it loads', (id, expected) => {
  // toMatchObject compares just the listed keys, so each case names what matters to it, and the
  // two values shared by all the cases are added here.
  expect(movement(id)).toMatchObject({ ...expected, autoPlan: false, progressionFamily: 'crossfit' });
});

test('muscles come by role', () => {
  const credits = movement('hollow_rock').muscles.map((muscle) => [
    muscle.muscleId,
    muscle.role,
    muscle.setCredit,
    muscle.fatigueCredit,
  ]);
  // Rows only sort muscle ids into roles; the credits come from draftMuscles. A direct muscle gets
  // 1 and 1, while a stabilizer earns no set credit and 0.15 fatigue credit.
  expect(credits).toEqual([
    ['abs', 'direct', 1, 1],
    ['hip_abductors', 'stabilizer', 0, 0.15],
    ['obliques', 'stabilizer', 0, 0.15],
  ]);
});

test('instructions run from the set-up through the steps to when to stop', () => {
  const { instructions, setup, steps } = movement('med_ball_clean');
  expect(instructions.en).toEqual([setup?.en, ...(steps?.en ?? []), 'Stop for sharp pain or dizziness.']);
  expect(instructions.ar).toEqual([setup?.ar, ...(steps?.ar ?? []), 'وقّف لو حسيت بألم حاد أو دوخة.']);
  // Six is one set-up, four steps and the stop line. Without this check, a draft that had lost its
  // steps could still match the list above, which falls back to no steps.
  expect(instructions.ar).toHaveLength(6);
});

test('every text is whole sentences in its own language', () => {
  // Only patches with steps are taken: the further imports of a movement already described bring
  // no texts of their own to check.
  const described = [
    ...exercises,
    ...Object.values(CROSSFIT_IMPORTED_PATCHES).filter((patch) => patch.steps),
  ];
  // The 25 are the patches made from full rows, giving 84 in all. A fixed length keeps the loop
  // below from passing on a list that has shrunk.
  expect(described).toHaveLength(59 + 25);
  for (const exercise of described) {
    // The name is passed as the message, so a failure tells which exercise has the broken text. It
    // is optional because a patch need not have a name.
    expect(brokenTexts(exercise), exercise.name?.en).toEqual([]);
  }
});
