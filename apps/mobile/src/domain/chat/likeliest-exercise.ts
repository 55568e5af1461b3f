import type { CoachLocalContext } from './local-result';

/** Of several exercises with a name, the one of today's workout or else the last one done is most likely meant. */
export function likeliestFirst(
  exerciseIds: readonly string[],
  { plan, events }: Pick<CoachLocalContext, 'plan' | 'events'>,
): readonly string[] {
  if (exerciseIds.length < 2) return exerciseIds;
  const known = new Set(exerciseIds);
  const likeliest =
    plan?.blocks.find(({ exerciseId }) => known.has(exerciseId)) ??
    events?.findLast(({ exerciseId }) => known.has(exerciseId));
  if (!likeliest) return exerciseIds;
  return [likeliest.exerciseId, ...exerciseIds.filter((id) => id !== likeliest.exerciseId)];
}
