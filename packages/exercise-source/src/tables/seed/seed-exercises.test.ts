/*
 * Checks the drafts that seedExercises builds, one exercise id at a time, against values written
 * out by hand. The whole list is built once when the module loads and shared by the tests, which
 * only read from it. A lookup by id feeds a table of load, logging and timing expectations, then
 * tests for muscle credits, advice text and search names. The ids are picked to reach different
 * branches of the rules, so a changed rule or a reordered condition tends to show up here.
 */
import type { ExerciseDraft } from '@velmo/exercise-catalog/making';
import { expect, test } from 'vitest';
import { seedExercises } from './seed-exercises';

const seeds = seedExercises();
/**
 * Finds the first draft with this id. A missing id throws with the id in the message, so a renamed
 * or deleted row fails by name and not with an undefined property further on.
 */
const seed = (id: string): ExerciseDraft => {
  const found = seeds.find((exercise) => exercise.id === id);
  if (!found) throw new Error(`No seed exercise ${id}`);
  return found;
};

// Each entry lists just the fields that its exercise is meant to prove. For example,
// incline_pushup needs only a bench, and a bench alone still counts as bodyweight, so it logs
// plain reps.
test.each<[string, Partial<ExerciseDraft>]>([
  ['assisted_pullup', { loadSemantics: 'assistance', logging: 'repsLoad', rampSeconds: 30 }],
  [
    'barbell_rdl',
    { loadSemantics: 'barTotal', setupSeconds: 60, rampSeconds: 120, skillTier: 'intermediate' },
  ],
  ['chest_supported_row', { loadSemantics: 'perDumbbell', setupSeconds: 30, rampSeconds: 60 }],
  ['band_row', { loadSemantics: 'band', logging: 'repsLoad' }],
  ['incline_pushup', { loadSemantics: 'bodyweightOnly', logging: 'reps', modality: 'calisthenics' }],
  ['cable_row', { loadSemantics: 'machineStack', modality: 'resistance' }],
  ['dead_bug', { modality: 'stability', logging: 'reps', defaultDurationSeconds: 30 }],
  ['side_plank', { logging: 'duration', unilateral: true }],
  ['farmer_carry', { modality: 'resistance', logging: 'duration', defaultDurationSeconds: 40 }],
  ['rowing_cardio', { loadSemantics: 'unknown', logging: 'distanceDuration', setupSeconds: 45 }],
])('%s is loaded and logged as it is done', (id, expected) => {
  // toMatchObject ignores fields that are absent from the expectation, so an entry can stay
  // partial. A field left out of the table is not checked here.
  expect(seed(id)).toMatchObject(expected);
});

test('muscles are credited by their role', () => {
  // Reduces each muscle to a tuple of id, set credit and fatigue credit. toEqual then also fixes
  // the order, direct before indirect before stabilizer, and fails on an extra muscle.
  const credits = (id: string) =>
    seed(id).muscles.map(({ muscleId, setCredit, fatigueCredit }) => [muscleId, setCredit, fatigueCredit]);
  expect(credits('db_rdl')).toEqual([
    ['hamstrings', 1, 1],
    ['glutes', 1, 1],
    ['spinal_erectors', 0, 0.15],
  ]);
  expect(credits('db_curl')).toEqual([
    ['biceps', 1, 1],
    ['forearms', 0.5, 0.5],
  ]);
  // The row names no direct or indirect muscle, so the single entry comes from stabilizersOf: no
  // set credit, but 0.15 fatigue credit.
  expect(credits('single_leg_balance')).toEqual([['hip_abductors', 0, 0.15]]);
});

test('the second paragraph says how hard to go, and when to stop', () => {
  // Index 0 is the row's own how-to text; index 1 is the effort advice joined to the stop
  // sentence.
  const advice = (id: string) => seed(id).instructions.en[1];
  expect(advice('walking')).toBe(
    'Keep a pace where you can still talk. Stop the movement if new pain occurs.',
  );
  // This exercise loads as 'band', yet its stability modality decides the advice, so it must not
  // ask for a resistance.
  expect(advice('anti_rotation_press')).toMatch(/^Pick a version/);
  expect(advice('leg_press')).toMatch(/^Choose resistance/);
  // The order matters to toEqual: names drawn from the row come first, and the two extra Arabic
  // names from MORE_NAMES come last.
  expect(seed('lat_pulldown').aliases).toEqual([
    'سحب عالي',
    'Lat pulldown',
    'lat pulldown',
    'مجنص',
    'سحب علوي',
  ]);
});
