import { exerciseById, ladderStepOf } from '@velmo/exercise-catalog';
import type { LadderPosition } from '@velmo/training-engine';
import type { LadderDay } from './ladder-day';

/** The steps beside the user's own: the easier one, and the harder one where nothing keeps it closed. */
export function stepsAround(position: LadderPosition, { isSuitable }: Pick<LadderDay, 'isSuitable'>) {
  const steps = ladderStepOf(position.exerciseId)?.ladder.steps ?? [];
  const below = steps.findLast(({ exerciseId, weighted, type }, index) => {
    const exercise = exerciseById(exerciseId);
    return index < position.step && !weighted && type !== 'eccentric' && exercise && isSuitable(exercise);
  });
  const next = ladderStepOf(position.nextExerciseId ?? '')?.step;
  const above = position.requirements || next?.type === 'eccentric' ? undefined : next?.exerciseId;
  return { below: asPosition(below?.exerciseId, position), above: asPosition(above, position) };
}

function asPosition(
  exerciseId = '',
  { ladder, kind, focus, firstAtUtc }: LadderPosition,
): readonly LadderPosition[] {
  const place = ladderStepOf(exerciseId);
  if (!place) return [];
  const unknown = { best: null, shortest: null, sessions: 0, lastSets: 0, firstTimeOnStep: false };
  return [{ ...unknown, ladder, kind, focus, firstAtUtc, step: place.index, exerciseId, status: 'stay' }];
}
