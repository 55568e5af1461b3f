import { EXERCISES, exerciseById } from '@velmo/exercise-catalog';
import { expect, it } from 'vitest';

it.each([
  ['dataset_0868', 'machineStack', 'repsLoad'],
  ['dataset_0752', 'barTotal', 'repsLoad'],
  ['wger_331', 'perDumbbell', 'repsLoad'],
  ['dataset_2987', 'addedToBodyweight', 'repsLoad'],
  ['wger_475', 'bodyweightOnly', 'reps'],
  ['dataset_0968', 'band', 'reps'],
  // A dumbbell or a plate, in one hand or in both.
  ['dataset_0856', 'perDumbbell', 'repsLoad'],
  ['dataset_2135', 'addedToBodyweight', 'repsLoad'],
  ['sandbag_clean', 'barTotal', 'repsLoad'],
])('%s is logged by its equipment: %s, %s', (id, loadSemantics, logging) => {
  expect(exerciseById(id)).toMatchObject({ loadSemantics, logging });
});

it('leaves no exercise with kilos that count for nothing', () => {
  const uncounted = EXERCISES.filter(
    ({ loadSemantics, logging }) => loadSemantics === 'unknown' && logging === 'repsLoad',
  );
  expect(uncounted.map(({ id }) => id)).toEqual([]);
});
