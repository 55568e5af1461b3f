import { exerciseById } from '@velmo/exercise-catalog';
import { mainMuscle } from '@velmo/training-engine';
import type { CoachLocalContext } from './local-result';

type Done = Pick<CoachLocalContext, 'plan' | 'events'>;

/** Of several exercises with a name, the one of today's workout or else the last one done is most likely meant. */
export function likeliestFirst(exerciseIds: readonly string[], { plan, events }: Done): readonly string[] {
  if (exerciseIds.length < 2) return exerciseIds;
  // A calf raise on the leg press is no leg press.
  const isMeant = ({ exerciseId }: { readonly exerciseId: string }) =>
    exerciseIds.includes(exerciseId) && muscleOf(exerciseId) === muscleOf(exerciseIds[0]);
  const likeliest = plan?.blocks.find(isMeant) ?? events?.findLast(isMeant);
  if (!likeliest) return exerciseIds;
  return [likeliest.exerciseId, ...exerciseIds.filter((id) => id !== likeliest.exerciseId)];
}

const muscleOf = (exerciseId = '') => {
  const exercise = exerciseById(exerciseId);
  return exercise && mainMuscle(exercise);
};

/** One of the usual exercises, or of the user's own. Others are more likely a word of the sentence than a name. */
export const isWellKnown = (exerciseId: string, { plan, events = [] }: Done): boolean =>
  Boolean(exerciseById(exerciseId)?.staple) ||
  [...(plan?.blocks ?? []), ...events].some((done) => done.exerciseId === exerciseId);
