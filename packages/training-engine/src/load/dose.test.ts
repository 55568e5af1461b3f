/*
 * Pins down the arithmetic of set, rest and rep prescriptions with worked examples. Block times
 * are checked against plain object literals, whereas the doses run on catalog records looked up by
 * id and a default profile with goal and experience overridden. The expected ranges and rests
 * therefore also rest on the catalog and on how the formula resolves a goal.
 */
import type { TrainingProfile } from '@velmo/contracts';
import { type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import { describe, expect, it, test } from 'vitest';
import { createDefaultProfile } from '../profile/profile';
import { baseRepRange, boundRepRange, estimateBlockSeconds, manualExerciseDose } from './dose';

const NOW = '2026-03-01T10:00:00.000Z';

describe('the time of a block', () => {
  // Twelve reps of 3 seconds are 36, less than the 40 here, so a usual set lasts 40: 60 + 120 + 3
  // × 40 + 2 × 120 + 30 = 570.
  const bar = { setupSeconds: 60, rampSeconds: 120, defaultDurationSeconds: 40, unilateral: false };
  // Both sides double the work and add 15 seconds a set: 90 + 2 × 40 × 2 + 60 + 30 + 30 = 370.
  const oneSided = { setupSeconds: 30, rampSeconds: 60, defaultDurationSeconds: 40, unilateral: true };
  const tempo = { eccentric: 3, bottomPause: 1, concentric: 'X', topPause: 0 } as const;

  test.each([
    ['the usual set length', bar, { sets: 3, repRange: [8, 12], restSeconds: 120 }, 570],
    ['both sides', oneSided, { sets: 2, repRange: [10, 12], restSeconds: 60 }, 370],
    // 12 reps of 5 seconds.
    ['a tempo', bar, { sets: 3, repRange: [8, 12], restSeconds: 120, tempo }, 630],
    ['a timed set', bar, { sets: 1, repRange: [8, 20], restSeconds: 0, durationSeconds: 45 }, 255],
    ['no reps', bar, { sets: 1, restSeconds: 0, durationSeconds: null }, 250],
  ] as const)('%s', (_name, exercise, block, seconds) => {
    // The default gives `repRange` to the case without one; the spread below copies the readonly
    // tuple into a mutable pair.
    const { repRange, ...rest } = { repRange: undefined, ...block };
    const timed = repRange ? { ...rest, repRange: [...repRange] as [number, number] } : rest;
    expect(estimateBlockSeconds(timed, exercise)).toBe(seconds);
  });
});

// Ends are rounded before they are clamped, so 3.4 becomes 3 and then 4. A reversed pair isn't
// swapped: like anything else that is no range, it gives way to 8 to 12.
test.each([
  [
    [3.4, 25],
    [4, 20],
  ],
  [
    [4.5, 6.5],
    [5, 7],
  ],
  [
    [12, 8],
    [8, 12],
  ],
  [[8], [8, 12]],
  [
    [8, Number.NaN],
    [8, 12],
  ],
  ['8–10', [8, 12]],
  [undefined, [8, 12]],
])('bounds the rep range %j', (stored, bounded) => {
  expect(boundRepRange(stored)).toEqual(bounded);
});

describe('the dose of an exercise added by hand', () => {
  const profile: TrainingProfile = {
    ...createDefaultProfile(),
    goal: 'hypertrophy',
    experience: 'intermediate',
  };

  it('gives small muscles high reps unless the user chose the range', () => {
    const raise = exercise('db_lateral_raise');
    expect(baseRepRange(raise, profile)).toEqual([12, 20]);
    expect(baseRepRange(raise, { ...profile, goal: 'strength' })).toEqual([4, 6]);
    // One chosen end is enough to turn off the high reps; the other end, 15, comes from the
    // formula.
    const chosen = { ...profile, trainingFormula: { isolationRepMin: 8 } };
    expect(baseRepRange(raise, chosen)).toEqual([8, 15]);
    // Moves like a row, for the back of the shoulder alone.
    expect(baseRepRange(exercise('face_pull'), profile)).toEqual([12, 20]);
  });

  it('takes rest and reps by the kind of exercise', () => {
    const dose = (id: string, goal: TrainingProfile['goal']) =>
      manualExerciseDose(exercise(id), { ...profile, goal }, NOW);
    expect(dose('barbell_bench', 'strength')).toEqual({ sets: 3, repRange: [4, 6], restSeconds: 180 });
    expect(dose('barbell_bench', 'cardio').restSeconds).toBe(0);
    // A drill's modality is no strength modality, so its rest is a fixed 60 seconds whatever the
    // goal.
    expect(dose('cat_cow', 'cardio').restSeconds).toBe(60);
  });
});

function exercise(id: string): ExerciseRecord {
  const record = exerciseById(id);
  if (!record) throw new Error(`no exercise ${id}`);
  return record;
}
