/*
 * Checks what a shared picture takes from a workout's result: the strongest record, the muscles,
 * and nothing for a fact that is missing.
 */
import { MUSCLES } from '@velmo/exercise-catalog';
import { expect, test } from 'vitest';
import { testSet } from '../sample-workout.testing';
import { sharePropsFromResult } from './share-card';
import type { WorkoutResult } from './workout-result';

/**
 * With one rep, the load and the estimate are the same figure.
 */
const record = (exerciseId: string, e1rmKg: number) => ({
  ...{ id: exerciseId, exerciseId, sessionId: '', at: '' },
  ...{ kg: e1rmKg, reps: 1, e1rmKg, beforeKg: e1rmKg - 10 },
});

const result: WorkoutResult = {
  sets: [testSet(1, 'barbell_bench'), testSet(2, 'barbell_squat', { kind: 'warmup' })],
  exercises: 2,
  workingSets: 1,
  volumeKgReps: 0,
  isBodyCounted: false,
  records: [record('barbell_curl', 40), record('barbell_bench', 100), record('barbell_squat', 100)],
  tiers: [],
  muscles: MUSCLES.filter(({ id }) => id === 'chest'),
  helping: ['triceps'],
  gems: 0,
  previousLevel: 1,
  level: 1,
  gemSources: { badges: [], counted: false, gemsAfter: 0 },
};

test('a picture takes the best record, and the muscles that helped', () => {
  const { pr, muscles, ...rest } = sharePropsFromResult(result, ({ en }) => en);
  // Bench and squat tie at 100, and the earlier one in the list is kept.
  expect(pr).toEqual({ exerciseName: 'Barbell bench press', kg: 100, reps: 1 });
  expect(muscles).toEqual({ primary: ['chest'], secondary: ['triceps'] });
  // A volume of 0 is left out altogether, not passed on as 0.
  expect(rest).toEqual({});
  expect(sharePropsFromResult({ ...result, muscles: [], records: [] }, ({ en }) => en)).toEqual({});
});
