import { sum } from '@velmo/contracts';
import type { ExerciseGroup, PlanBlock, SessionPlan } from '@velmo/training-engine';

const LONGEST_ID = 100;
const LONGEST_TRANSITION_SECONDS = 120;
const LONGEST_ROUND_REST_SECONDS = 600;

/** The supersets and circuits of a plan that hold; an exercise belongs to the first that names it. */
export function validExerciseGroups(plan: SessionPlan): ExerciseGroup[] {
  const free = new Set(plan.blocks.map(({ exerciseId }) => exerciseId));
  const groups: ExerciseGroup[] = [];
  for (const stored of plan.exerciseGroups ?? []) {
    const exerciseIds = [...new Set(stored.exerciseIds)].filter((id) => free.has(id));
    const group = { ...stored, exerciseIds };
    if (!isSound(group)) continue;
    for (const id of exerciseIds) free.delete(id);
    groups.push(group);
  }
  return groups;
}

/** Ties exercises together; whatever tied one of them before is gone. */
export function withExerciseGroup(plan: SessionPlan, group: ExerciseGroup): SessionPlan {
  const others = validExerciseGroups(plan).filter(
    ({ exerciseIds }) => !exerciseIds.some((id) => group.exerciseIds.includes(id)),
  );
  return withGroupDuration({ ...plan, exerciseGroups: [...others, group] });
}

/** The plan with its sound groups only, and with the time that it takes in them. */
export function withGroupDuration(plan: SessionPlan): SessionPlan {
  const exerciseGroups = validExerciseGroups(plan);
  const blocksSeconds = sum(plan.blocks.map(({ estimatedSeconds }) => estimatedSeconds));
  const groupsSeconds = sum(exerciseGroups.map((group) => addedSeconds(group, plan.blocks)));
  return {
    ...plan,
    exerciseGroups,
    estimatedSeconds: plan.warmupSeconds + plan.bufferSeconds + blocksSeconds + groupsSeconds,
  };
}

function isSound({ id, kind, exerciseIds, transitionSeconds, roundRestSeconds }: ExerciseGroup): boolean {
  const size = exerciseIds.length;
  const hasSize = kind === 'superset' ? size === 2 : kind === 'circuit' && size >= 2 && size <= 6;
  return (
    hasSize &&
    id.length > 0 &&
    id.length <= LONGEST_ID &&
    isWholeUpTo(transitionSeconds, LONGEST_TRANSITION_SECONDS) &&
    isWholeUpTo(roundRestSeconds, LONGEST_ROUND_REST_SECONDS)
  );
}

/** What the rests of a group take beyond those that its exercises would have alone; mostly less than 0. */
function addedSeconds(group: ExerciseGroup, blocks: readonly PlanBlock[]): number {
  const members = group.exerciseIds.flatMap((id) => blocks.find(({ exerciseId }) => exerciseId === id) ?? []);
  const ownRests = sum(members.map(({ sets, restSeconds }) => Math.max(0, sets - 1) * restSeconds));
  const rounds = Math.max(...members.map(({ sets }) => sets));
  // Each set is followed by a transition, but for the last of its round.
  const transitions = sum(members.map(({ sets }) => sets)) - rounds;
  return transitions * group.transitionSeconds + (rounds - 1) * group.roundRestSeconds - ownRests;
}

const isWholeUpTo = (value: number, limit: number): boolean =>
  Number.isInteger(value) && value >= 0 && value <= limit;
