import { expect, it } from 'vitest';
import { sampleSet } from '../../../state/samples';
import { WorkoutPast } from './workout-past';

it('knows how long a hold was last time, though it shows no strength', () => {
  const hold = (day: number, durationSeconds: number) =>
    sampleSet(day, day, {
      exerciseId: 'plank',
      variantId: 'plank',
      kind: 'skill',
      reps: null,
      durationSeconds,
      load: { ...sampleSet(0).load, value: null, unit: null, semantics: 'bodyweightOnly' },
    });
  const planned = { ...hold(5, 60), completion: 'planned' as const };
  const past = new WorkoutPast([hold(1, 20), hold(3, 30), planned], 'now', '2030-01-01T00:00:00.000Z');
  expect(past.of('plank').last.map(({ durationSeconds }) => durationSeconds)).toEqual([30]);
  expect(past.of('plank').best).toBeUndefined();
});
