/*
 * Finds other steps on the ladder of a user's position and gives them the shape of a position, so
 * that they can be planned like the user's own. What was last logged on such a step supplies its
 * best and shortest set. Results are lists of one or none, so a caller can spread them or take the
 * first.
 */
import type { SetEvent } from '@velmo/contracts';
import { exerciseById, ladderStepOf } from '@velmo/exercise-catalog';
import type { LadderPosition } from '@velmo/training-engine';
import type { LadderDay } from './ladder-day';

type Around = Pick<LadderDay, 'isSuitable' | 'lastSets'>;

/** The steps beside the user's own: the easier one, and the harder one where nothing keeps it closed. */
export function stepsAround(position: LadderPosition, { isSuitable, lastSets }: Around) {
  const { ladder, step: own } = ladderStepOf(position.exerciseId) ?? {};
  // Searches from the top, so the nearest easier step wins: from step 4, with a weighted step 3,
  // it is step 2 if that suits the user.
  const below = ladder?.steps.findLast(({ exerciseId, weighted, type }, index) => {
    const exercise = exerciseById(exerciseId);
    // Whoever can't let themselves down slowly can't hold themselves up either.
    const isAsHard = type === 'eccentric' || (type === 'hold' && own?.type === 'eccentric');
    return index < position.step && !weighted && !isAsHard && exercise && isSuitable(exercise);
  });
  const next = ladderStepOf(position.nextExerciseId ?? '')?.step;
  // Open requirements close the harder step, and so does a step that is only lowered.
  const above = position.requirements || next?.type === 'eccentric' ? undefined : next?.exerciseId;
  const asPositions = (id = '') => asPosition(id, position, lastSets.get(id) ?? []);
  return { below: asPositions(below?.exerciseId), above: asPositions(above) };
}

/** The last step before this one in which nothing moves. */
export function holdBefore(
  position: LadderPosition,
  { isSuitable, lastSets }: Around,
): readonly LadderPosition[] {
  const hold = ladderStepOf(position.exerciseId)?.ladder.steps.findLast(({ exerciseId, type }, index) => {
    const exercise = exerciseById(exerciseId);
    return index < position.step && type === 'hold' && exercise && isSuitable(exercise);
  });
  return hold ? asPosition(hold.exerciseId, position, lastSets.get(hold.exerciseId) ?? []) : [];
}

function asPosition(
  exerciseId: string,
  { ladder, kind, focus, firstAtUtc }: LadderPosition,
  lastSets: readonly SetEvent[],
): readonly LadderPosition[] {
  const place = ladderStepOf(exerciseId);
  if (!place) return [];
  // Holds count in seconds, other steps in reps; sets without that value drop out. Reps of 8 and 6
  // make a best of 8 and a shortest of 6, no sets make null.
  const values = lastSets.flatMap(
    ({ reps, durationSeconds }) => (place.step.type === 'hold' ? durationSeconds : reps) ?? [],
  );
  return [
    {
      ladder,
      kind,
      focus,
      firstAtUtc,
      step: place.index,
      exerciseId,
      status: 'stay',
      firstTimeOnStep: false,
      best: values.length > 0 ? Math.max(...values) : null,
      shortest: values.length > 0 ? Math.min(...values) : null,
      sessions: 0,
      lastSets: 0,
    },
  ];
}
