import { groupBy, type SetEvent } from '@velmo/contracts';
import {
  type ExerciseGroup,
  loadToKg,
  REST_AFTER_LIGHT_SET_SECONDS,
  restAfterWarmupSet,
  type SessionPlan,
} from '@velmo/training-engine';
import { isDone, isWarmup } from '../basics/log/workout-sets';
import { validExerciseGroups } from '../training/session-plan/exercise-groups';

/** The longest rest before the first warm-up set of another exercise: time to walk there and to load it. */
const REST_BEFORE_WARMUP_SECONDS = 90;

/** A set in the order in which a workout is done. */
export type TrainingSetStep = {
  readonly event: SetEvent;
  /** The superset or circuit to whose round the set belongs. */
  readonly group?: ExerciseGroup;
  /** Counted from 0; -1 for a warm-up set. */
  readonly round: number;
};

/** The sets of a session as they are done: exercise by exercise, in a group round by round. */
export function trainingSetSequence(plan: SessionPlan, sessionSets: readonly SetEvent[]): TrainingSetStep[] {
  const groups = validExerciseGroups(plan);
  const setsOf = groupBy(sessionSets, ({ exerciseId }) => exerciseId);
  const placed = new Set<string>();
  const steps: TrainingSetStep[] = [];
  for (const { exerciseId } of plan.blocks) {
    if (placed.has(exerciseId)) continue;
    const group = groups.find(({ exerciseIds }) => exerciseIds.includes(exerciseId));
    const members = group?.exerciseIds ?? [exerciseId];
    for (const id of members) placed.add(id);
    steps.push(
      ...stepsTogether(
        members.map((id) => setsOf.get(id) ?? []),
        group,
      ),
    );
  }
  return steps;
}

/**
 * What comes next: the rest of the exercise or group that was done last, from its first open set; then what follows it;
 * then what was passed over on the way there, such as an exercise whose machine was taken. A warm-up that was passed over
 * stays behind, and so do exercises that the user has ruled out.
 */
export function nextTrainingSet(
  plan: SessionPlan,
  sessionSets: readonly SetEvent[],
  excludedExerciseIds: readonly string[] = [],
): TrainingSetStep | null {
  const steps = trainingSetSequence(plan, sessionSets);
  const here = placeOfLastDone(steps);
  const begun = new Set(
    sessionSets.filter((set) => isDone(set) && !isWarmup(set)).map(({ exerciseId }) => exerciseId),
  );
  const isNext = (step: TrainingSetStep) =>
    isAhead(step, excludedExerciseIds) && !(isWarmup(step.event) && begun.has(step.event.exerciseId));
  const warmup = new Set(
    plan.blocks.filter(({ role }) => role === 'warmup').map(({ exerciseId }) => exerciseId),
  );
  const last = steps[here]?.event.exerciseId ?? '';
  const group = validExerciseGroups(plan).find(({ exerciseIds }) => exerciseIds.includes(last));
  const current = group?.exerciseIds ?? [last];
  return (
    steps.find((step) => current.includes(step.event.exerciseId) && isNext(step)) ??
    steps.slice(here + 1).find(isNext) ??
    steps.slice(0, here + 1).find((step) => isNext(step) && !warmup.has(step.event.exerciseId)) ??
    null
  );
}

/** The open sets from the next one on. */
export function setsAhead(
  plan: SessionPlan,
  sessionSets: readonly SetEvent[],
  excludedExerciseIds: readonly string[] = [],
): readonly SetEvent[] {
  const next = nextTrainingSet(plan, sessionSets, excludedExerciseIds)?.event;
  const steps = trainingSetSequence(plan, sessionSets);
  const from = steps.findIndex(({ event }) => event.id === next?.id);
  const ahead = from < 0 ? [] : steps.slice(from);
  return ahead.filter((step) => isAhead(step, excludedExerciseIds)).map(({ event }) => event);
}

/** Seconds of rest after a set, until the next one in the workout's order. */
export function restAfterTrainingSet(
  plan: SessionPlan,
  sessionSets: readonly SetEvent[],
  eventId: string,
  excludedExerciseIds: readonly string[] = [],
): number {
  const steps = trainingSetSequence(plan, sessionSets);
  const index = steps.findIndex(({ event }) => event.id === eventId);
  const done = steps[index];
  const next = steps.slice(index + 1).find((step) => isAhead(step, excludedExerciseIds));
  if (!done || !next || isSameSet(done.event, next.event)) return 0;

  const { group } = done;
  if (group && next.group?.id === group.id && next.round === done.round) return group.transitionSeconds;
  const block = plan.blocks.find(({ exerciseId }) => exerciseId === done.event.exerciseId);
  const restSeconds = group ? group.roundRestSeconds : (block?.restSeconds ?? 0);
  return Math.min(restSeconds, longestRest(done.event, next.event));
}

/** The sets of exercises done in turn: all their warm-up sets, then one set of each a round. */
function stepsTogether(members: readonly (readonly SetEvent[])[], group?: ExerciseGroup): TrainingSetStep[] {
  const warmups = members.flat().filter(isWarmup);
  const workSets = members.map((sets) => [
    ...groupBy(
      sets.filter((set) => !isWarmup(set)),
      (set) => set.parentClusterId ?? set.pairedSetId ?? set.id,
    ).values(),
  ]);
  const rounds = Math.max(...workSets.map(({ length }) => length));
  return [
    ...warmups.map((event) => ({ event, round: -1 })),
    ...Array.from({ length: rounds }, (_, round) =>
      workSets.flatMap((sets) =>
        (sets[round] ?? []).map((event) => ({ event, round, ...(group && { group }) })),
      ),
    ).flat(),
  ];
}

/** -1 before the first set. */
function placeOfLastDone(steps: readonly TrainingSetStep[]): number {
  let last = -1;
  let lastUtc = '';
  for (const [place, { event }] of steps.entries()) {
    if (event.completion !== 'completed' || event.deletedAtUtc || event.occurredAtUtc < lastUtc) continue;
    last = place;
    lastUtc = event.occurredAtUtc;
  }
  return last;
}

const isAhead = ({ event }: TrainingSetStep, excluded: readonly string[]): boolean =>
  !event.deletedAtUtc && event.completion === 'planned' && !excluded.includes(event.exerciseId);

/** Whether two events are the sides of one set, or parts of one drop set. */
function isSameSet(a: SetEvent, b: SetEvent): boolean {
  const isPair = a.pairedSetId !== null && a.pairedSetId === b.pairedSetId;
  return isPair || (a.parentClusterId !== null && a.parentClusterId === b.parentClusterId);
}

function longestRest(done: SetEvent, next: SetEvent): number {
  const isSameExercise = done.exerciseId === next.exerciseId;
  if (!isWarmup(done)) {
    return isWarmup(next) && !isSameExercise ? REST_BEFORE_WARMUP_SECONDS : Number.POSITIVE_INFINITY;
  }
  // In a superset the warm-up sets of all its exercises come first.
  if (!isSameExercise) return REST_AFTER_LIGHT_SET_SECONDS;
  return restAfterWarmupSet(loadToKg(done.load), isWarmup(next) ? 'warmup' : loadToKg(next.load));
}
