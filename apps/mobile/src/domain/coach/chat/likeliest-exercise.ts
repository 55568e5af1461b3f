import { MS_PER_DAY } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { isEquipmentEligible, mainMuscle } from '@velmo/training-engine';
import { MOST_CALLED_SO } from './exercise-names';
import type { CoachLocalContext } from './local-result';

type Done = Pick<CoachLocalContext, 'plan' | 'events' | 'comingPlan'>;

/** Whoever does several of them does each about once in so many days. */
const ROUND_MS = 7 * MS_PER_DAY;

/**
 * Of several exercises with a name, one of the running workout, or else of the last days with any of them, or of the next workout is most likely meant.
 * Where those had two, "bench" is the bench press rather than the incline one after it.
 */
export function likeliestFirst(
  exerciseIds: readonly string[],
  { plan, events = [], comingPlan }: Done,
): readonly string[] {
  if (exerciseIds.length < 2) return exerciseIds;
  const named = new Set(exerciseIds);
  // A calf raise on the leg press is no leg press.
  const isMeant = ({ exerciseId }: { readonly exerciseId: string }) =>
    named.has(exerciseId) && muscleOf(exerciseId) === muscleOf(exerciseIds[0]);
  const firstOf = (done: readonly { readonly exerciseId: string }[]) => {
    const meant = new Set(done.filter(isMeant).map(({ exerciseId }) => exerciseId));
    return exerciseIds.find((id) => meant.has(id));
  };
  const sinceMs = Date.parse(events.findLast(isMeant)?.occurredAtUtc ?? '') - ROUND_MS;
  const likeliest =
    firstOf(plan?.blocks ?? []) ??
    firstOf(events.filter(({ occurredAtUtc }) => Date.parse(occurredAtUtc) > sinceMs)) ??
    firstOf(comingPlan?.()?.blocks ?? []);
  if (likeliest === undefined) return exerciseIds;
  return [likeliest, ...exerciseIds.filter((id) => id !== likeliest)];
}

const muscleOf = (exerciseId = '') => {
  const exercise = exerciseById(exerciseId);
  return exercise && mainMuscle(exercise);
};

/** Of all that are called so, the likeliest and those that may come up where the user trains. */
export function calledSo(exerciseIds: readonly string[], context: CoachLocalContext): readonly string[] {
  const { equipment } = context;
  const called = likeliestFirst(exerciseIds, context);
  if (called.length <= MOST_CALLED_SO) return called;
  const isPossible = (id: string): boolean => {
    const exercise = exerciseById(id);
    return exercise !== undefined && (!equipment || isEquipmentEligible(exercise, equipment));
  };
  const isPlanned = (id: string): boolean => exerciseById(id)?.autoPlan !== false;
  const possible = called.filter(isPossible);
  const inOrder = new Set([...called.slice(0, 1), ...possible.filter(isPlanned), ...possible, ...called]);
  return [...inOrder].slice(0, MOST_CALLED_SO);
}

/** One of the usual exercises, or of the user's own. Others are more likely a word of the sentence than a name. */
export const isWellKnown = (exerciseId: string, { plan, events = [] }: Done): boolean =>
  Boolean(exerciseById(exerciseId)?.staple) ||
  [...(plan?.blocks ?? []), ...events].some((done) => done.exerciseId === exerciseId);
