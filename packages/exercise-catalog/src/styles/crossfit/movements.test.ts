/*
 * Checks the CrossFit movement table against the exercise catalog. The table is flattened once
 * into id and movement pairs, which the first two tests walk in full. The others go through the
 * lookup function with chosen ids, covering conversions between exercises and ids that must yield
 * nothing.
 */
import { expect, test } from 'vitest';
import { exerciseById } from '../../catalog';
import { CROSSFIT_MOVEMENTS, crossfitMovement } from './movements';

const movements = Object.entries(CROSSFIT_MOVEMENTS);

test('109 exercises of the catalog are dosed, 67 of them known to CrossFit alone', () => {
  const counts = { G: 0, M: 0, W: 0 };
  for (const [, { modality }] of movements) counts[modality] += 1;
  expect(counts).toEqual({ G: 46, M: 11, W: 52 });

  const exercises = movements.map(([id]) => exerciseById(id));
  expect(exercises).not.toContain(undefined);
  const crossfitOnly = exercises.filter(
    (exercise) => exercise?.autoPlan === false && exercise.progressionFamily === 'crossfit',
  );
  expect(crossfitOnly).toHaveLength(67);
});

test('doses never fall from level to level, and a substitute is never harder to reach', () => {
  for (const [id, { dose, down = [], minTier, secondsPerUnit, unit }] of movements) {
    // The copy matters because sort works in place: sorting the dose itself would compare it with
    // itself. Equal neighbours pass, so a dose may stay flat between levels.
    expect(dose, id).toEqual([...dose].sort((a, b) => a - b));
    if (unit === 'seconds') expect(secondsPerUnit, id).toBe(1);
    for (const [substitute] of down) {
      // A substitute without an entry of its own gives undefined, which fails here too.
      expect(crossfitMovement(substitute)?.minTier, `${id} to ${substitute}`).toBeLessThanOrEqual(minTier);
    }
  }
});

test.each([
  [400, 'outdoor_run', 'rowing_cardio', 20, 'calories'],
  [10, 'handstand_walk', 'wall_walk', 2, 'reps'],
  [3, 'dataset_0680', 'ring_row', 15, 'reps'],
  [200, 'shuttle_run', 'jumping_jack', 30, 'seconds'],
  [15, 'rowing_cardio', 'air_bike_cardio', 12, 'calories'],
])('%i of %s become as %s %i %s', (amount, id, substitute, expected, unit) => {
  // NaN is close to no number, so a missing conversion fails the next check. For the first row, a
  // factor of 0.05 turns 400 into 20.
  const factor = crossfitMovement(id)?.down?.find(([other]) => other === substitute)?.[1] ?? Number.NaN;
  expect(amount * factor).toBeCloseTo(expected);
  expect(crossfitMovement(substitute)?.unit).toBe(unit);
});

test('only dosed exercises are found', () => {
  expect(crossfitMovement('pullup')).toMatchObject({ slot: 'pull', skill: 'pull_up', dose: [5, 7, 10] });
  expect(['snatch_balance', 'constructor', '__proto__'].map(crossfitMovement)).toEqual(
    Array(3).fill(undefined),
  );
});
