import { exerciseById } from '@velmo/exercise-catalog';
import type { CoachLocalContext } from './local-result';

type Done = Pick<CoachLocalContext, 'plan' | 'events'>;

/** Of several exercises with a name, the one of today's workout or else the last one done is most likely meant. */
export function likeliestFirst(exerciseIds: readonly string[], { plan, events }: Done): readonly string[] {
  if (exerciseIds.length < 2) return exerciseIds;
  const known = new Set(exerciseIds);
  const likeliest =
    plan?.blocks.find(({ exerciseId }) => known.has(exerciseId)) ??
    events?.findLast(({ exerciseId }) => known.has(exerciseId));
  if (!likeliest) return exerciseIds;
  return [likeliest.exerciseId, ...exerciseIds.filter((id) => id !== likeliest.exerciseId)];
}

/** One of the usual exercises, or of the user's own. Others are more likely a word of the sentence than a name. */
export const isWellKnown = (exerciseId: string, { plan, events = [] }: Done): boolean =>
  Boolean(exerciseById(exerciseId)?.staple) ||
  [...(plan?.blocks ?? []), ...events].some((done) => done.exerciseId === exerciseId);
