/*
 * Checks what an exercise shows and asks for: its steps and tip, the muscles credited to it, and
 * the hints for logging a set. Most cases read real catalog entries, so a change of catalog data
 * can fail them with no change of code. The lookup helper throws on an unknown id, which names the
 * missing entry at once.
 */
import { EXERCISES, type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import { describe, expect, it } from 'vitest';
import {
  exerciseContentLines,
  hasUsableInstructions,
  isForeignLine,
  stepsOf,
  tipOf,
} from './exercise-content';
import { creditedMuscles, isDrill, musclesIn, needsReview } from './exercise-muscles';
import { hasLoadField, howToLogTips } from './how-to-log';

const exercise = (id: string): ExerciseRecord => {
  const found = exerciseById(id);
  if (!found) throw new Error(`No exercise ${id}`);
  return found;
};

describe('the steps of an exercise', () => {
  const lines = { instructions: { ar: ['ارفع إيدك', 'Push up'], en: ['Raise your hand', 'Push up'] } };

  it('are in the language of the screen', () => {
    expect(exerciseContentLines(lines, 'en')).toEqual(lines.instructions.en);
    expect(exerciseContentLines(lines, 'ar-EG')).toEqual(lines.instructions.ar);
    // Only lines with Arabic letters are reworded for `ar`, so the English one passes through as
    // it is.
    const [formal, foreign] = exerciseContentLines(lines, 'ar');
    expect(formal).toBe('ارفع يدك');
    expect(foreign).toBe('Push up');
    expect(['ارفع إيدك', 'Push up'].map(isForeignLine)).toEqual([false, true]);
  });

  it('leave out what is said of any exercise', () => {
    const bench = exercise('barbell_bench');
    const { ar, en } = bench.steps ?? bench.instructions;
    // Secures the premise of the next check. Lines are dropped by the position of the English
    // filler, so the Arabic list loses its last line too.
    expect(en.at(-1)).toBe('Choose resistance you can control.');
    expect(stepsOf(bench)).toEqual({ ar: ar.slice(0, -1), en: en.slice(0, -1) });
    expect(tipOf(exercise('band_pull_apart'))).toBeUndefined();
  });

  // A line needs two letters in a row: "a 2" has one, and an empty list has no line to pass.
  it.each([
    [[], false],
    [['1.', 'a 2', '—'], false],
    [['1.', 'ارفع'], true],
  ])('%j say something: %s', (said, expected) => {
    expect(hasUsableInstructions(said)).toBe(expected);
  });
});

it('knows what each exercise trains, and what nobody has checked', () => {
  const bench = exercise('barbell_bench');
  expect(musclesIn(bench, 'direct')).toContain('chest');
  const credits = creditedMuscles(bench).map(({ setCredit }) => setCredit);
  // Sorts a copy, since sorting in place would compare the list with itself.
  expect(credits).toEqual([...credits].sort((a, b) => b - a));
  expect(isDrill(bench)).toBe(false);
  const unchecked = EXERCISES.filter(needsReview);
  // `every` passes on an empty list, so this must hold first.
  expect(unchecked.length).toBeGreaterThan(0);
  expect(unchecked.every(({ reviewStatus }) => reviewStatus === 'sourceImported')).toBe(true);
});

it('asks for no weight of a ball slam, which is logged by its minutes', () => {
  expect(hasLoadField(exercise('wger_1525'))).toBe(false);
  expect(hasLoadField(exercise('sandbag_clean'))).toBe(true);
});

it.each([
  ['barbell_bench', [/bar and plates/]],
  ['leg_press', [/total weight of the plates/]],
  ['atlas_stone_load', [/what you lift/]],
  ['sandbag_clean', [/what you lift/]],
  ['plate_ground_to_overhead', [/what you lift/]],
  ['plank', [/seconds/]],
  ['farmer_hold', [/seconds/, /one dumbbell/]],
  ['yoke_carry', [/seconds/, /bar and plates/]],
  ['treadmill_walk', [/minutes/]],
  ['dataset_1496', [/^Just log your reps/]],
])('tells what the numbers of a set are: %s', (id, told) => {
  // The number and order of tips count as well: `farmer_hold` must give exactly two.
  expect(howToLogTips(exercise(id)).map(({ en }) => en)).toEqual(
    told.map((part) => expect.stringMatching(part)),
  );
});
