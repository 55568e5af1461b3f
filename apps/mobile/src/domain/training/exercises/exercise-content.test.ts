import { EXERCISES, type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import { describe, expect, it } from 'vitest';
import { exerciseContentLines, hasUsableInstructions, isForeignLine } from './exercise-content';
import { creditedMuscles, isDrill, musclesIn, needsReview } from './exercise-muscles';
import { howToLogTip } from './how-to-log';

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
    const [formal, foreign] = exerciseContentLines(lines, 'ar');
    expect(formal).toBe('ارفع يدك');
    expect(foreign).toBe('Push up');
    expect(['ارفع إيدك', 'Push up'].map(isForeignLine)).toEqual([false, true]);
  });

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
  expect(credits).toEqual([...credits].sort((a, b) => b - a));
  expect(isDrill(bench)).toBe(false);
  const unchecked = EXERCISES.filter(needsReview);
  expect(unchecked.length).toBeGreaterThan(0);
  expect(unchecked.every(({ reviewStatus }) => reviewStatus === 'sourceImported')).toBe(true);
});

it.each(['atlas_stone_load', 'sandbag_clean', 'med_ball_clean', 'plate_ground_to_overhead'])(
  'asks of %s for the weight of the thing itself, and for no bar or dumbbell',
  (id) => expect(howToLogTip(exercise(id)).en).toContain('what you lift'),
);

it('tells what the number of a set is; seconds whatever the load is', () => {
  expect(howToLogTip(exercise('barbell_bench')).en).toContain('bar and plates');
  expect(howToLogTip({ ...exercise('barbell_bench'), logging: 'duration' }).en).toContain('seconds');
  expect(howToLogTip(exercise('leg_press')).en).toContain('all the plates');
  expect(howToLogTip(exercise('treadmill_walk')).en).toContain('minutes');
  expect(howToLogTip(exercise('double_under')).en).toContain('reps');
  expect(howToLogTip(exercise('yoke_carry')).en).toMatch(/weight.*seconds/);
});
