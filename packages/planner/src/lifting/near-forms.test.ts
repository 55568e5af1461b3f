import type { TrainingProfile } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { newProgramAdjustment } from '@velmo/training-engine';
import { expect, it } from 'vitest';
import { NOW, person } from '../people/people.testing';
import { readPlanningRequest } from '../planning-request';
import { todayOf } from '../today';

const without = (exerciseId: string, weeks: number | null): TrainingProfile['programAdjustments'] => {
  const adjustment = newProgramAdjustment(
    { kind: 'avoidExercise', muscles: [], exerciseIds: [exerciseId], regions: [], weeks },
    { now: NOW, source: 'coach_local' },
  );
  return adjustment ? [adjustment] : [];
};

it.each([
  ['barbell_bench', 2, ['close_grip_bench', 'feet_up_bench'], ['db_bench', 'chest_press']],
  ['outdoor_run', 2, ['treadmill_run'], ['cycling', 'elliptical', 'walking']],
  ['pushup', 8, ['diamond_pushup'], ['knee_pushup']],
  ['barbell_bench', null, [], ['close_grip_bench']],
] as const)('leaves out %s for %s weeks with what asks the same of the body', (id, weeks, out, open) => {
  const programAdjustments = without(id, weeks);
  const request = readPlanningRequest(person({ profile: { experience: 'advanced', programAdjustments } }));
  const { allows } = todayOf(request, NOW.slice(0, 10), 0, []);
  const isOpen = (exerciseId: string) => {
    const exercise = exerciseById(exerciseId);
    return exercise !== undefined && allows(exercise);
  };
  expect([id, ...out].filter(isOpen)).toEqual([]);
  expect(open.filter(isOpen)).toEqual(open);
});
