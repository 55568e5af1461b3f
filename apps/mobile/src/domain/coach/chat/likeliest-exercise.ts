import type { MuscleId } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { mainMuscle } from '@velmo/training-engine';
import type { CoachLocalContext } from './local-result';

type Done = Pick<CoachLocalContext, 'plan' | 'events'>;

/** Of several exercises with a name, the one of today's workout or else the last one done is most likely meant. */
export function likeliestFirst(exerciseIds: readonly string[], { plan, events }: Done): readonly string[] {
  const [first, ...others] = exerciseIds;
  if (first === undefined || others.length === 0) return exerciseIds;
  // A calf raise on the leg press is none.
  const known = new Set([first, ...others.filter((id) => muscleOf(id) === muscleOf(first))]);
  const likeliest =
    plan?.blocks.find(({ exerciseId }) => known.has(exerciseId)) ??
    events?.findLast(({ exerciseId }) => known.has(exerciseId));
  if (!likeliest) return exerciseIds;
  return [likeliest.exerciseId, ...exerciseIds.filter((id) => id !== likeliest.exerciseId)];
}

function muscleOf(exerciseId: string): MuscleId | undefined {
  const exercise = exerciseById(exerciseId);
  return exercise && mainMuscle(exercise);
}

/** One of the usual exercises, or of the user's own. Others are more likely a word of the sentence than a name. */
export const isWellKnown = (exerciseId: string, { plan, events = [] }: Done): boolean =>
  Boolean(exerciseById(exerciseId)?.staple) ||
  [...(plan?.blocks ?? []), ...events].some((done) => done.exerciseId === exerciseId);
