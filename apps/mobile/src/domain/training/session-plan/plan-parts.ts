import type { EquipmentProfile, MuscleId } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import {
  isCareWalk,
  isExtraBlock,
  type PlanBlock,
  type SessionPlan,
  takesExternalLoad,
} from '@velmo/training-engine';
import { withOnlyWeight } from '../../person/places/own-weights';

type Role = NonNullable<PlanBlock['role']>;

/** What the user may leave out without missing any of the main work. */
export const isOptionalBlock = (block: PlanBlock): boolean => isExtraBlock(block);

/** The warm-up of a workout of the day belongs to it. */
export const isSkippablePart = (plan: SessionPlan, block: PlanBlock): boolean =>
  isOptionalBlock(block) && !(block.role === 'warmup' && hasWod(plan));

/** The plan without its warm-up, its finisher or another optional part. */
export function withoutExtraPart(plan: SessionPlan, role: Role): SessionPlan {
  const removed = extraBlocks(plan, role);
  if (removed.length === 0) return plan;
  const removedIds = new Set(removed.map(({ exerciseId }) => exerciseId));
  const { exerciseGroups = [], ...rest } = plan;
  const groups = exerciseGroups
    .map((group) => ({ ...group, exerciseIds: group.exerciseIds.filter((id) => !removedIds.has(id)) }))
    .filter(({ exerciseIds }) => exerciseIds.length >= 2);
  return {
    ...rest,
    blocks: plan.blocks.filter((block) => !removed.includes(block)),
    estimatedSeconds: Math.max(0, plan.estimatedSeconds - secondsOf(removed)),
    ...(groups.length > 0 && { exerciseGroups: groups }),
  };
}

export const extraBlocks = (plan: SessionPlan, role: Role): PlanBlock[] =>
  plan.blocks.filter((block) => block.role === role && isOptionalBlock(block));

export const secondsOf = (blocks: readonly PlanBlock[]): number =>
  blocks.reduce((sum, { estimatedSeconds }) => sum + estimatedSeconds, 0);

/** Whether it has loads that the user has yet to find, and none that are known already. */
export function isToFindLoads({ blocks }: SessionPlan, equipment: EquipmentProfile): boolean {
  const loaded = blocks.filter(({ exerciseId }) => {
    const exercise = exerciseById(exerciseId);
    return exercise !== undefined && takesExternalLoad(exercise);
  });
  return (
    loaded.length > 0 && loaded.every((block) => withOnlyWeight(block, equipment).suggestedLoadKg === null)
  );
}

/** Whether it has sets of which some reps can be left. */
export const countsReps = ({ blocks }: SessionPlan): boolean =>
  blocks.some(
    (block) => !isOptionalBlock(block) && exerciseById(block.exerciseId)?.logging.startsWith('reps'),
  );

export const liftingSetCount = (plan: SessionPlan): number =>
  liftingBlocks(plan).reduce((sum, { sets }) => sum + sets, 0);

export const liftingExerciseIds = (plan: SessionPlan): string[] => [
  ...new Set(liftingBlocks(plan).map(({ exerciseId }) => exerciseId)),
];

export const liftingExerciseCount = (plan: SessionPlan): number => liftingExerciseIds(plan).length;

/** How the working sets are shared among the muscles that they train directly, the largest share first. */
export function targetMuscleShares({
  blocks,
  focus,
}: SessionPlan): { readonly id: MuscleId; readonly pct: number }[] {
  const credits = new Map<MuscleId, number>();
  for (const { exerciseId, sets } of blocks) {
    for (const { muscleId, role, setCredit } of exerciseById(exerciseId)?.muscles ?? []) {
      // Care's drills count for no muscle's training, and move some all the same.
      const credit = focus === 'care' ? 1 : setCredit;
      if (role === 'direct') credits.set(muscleId, (credits.get(muscleId) ?? 0) + credit * sets);
    }
  }
  const total = [...credits.values()].reduce((sum, credit) => sum + credit, 0) || 1;
  return [...credits]
    .map(([id, credit]) => ({ id, pct: Math.round((credit / total) * 100) }))
    .filter(({ pct }) => pct > 0)
    .sort((one, other) => other.pct - one.pct);
}

/** Whether the workout of the day begins with this block. */
export const opensWod = ({ reasons }: PlanBlock): boolean =>
  reasons.some(({ code }) => code === 'CROSSFIT_WOD');

export const hasWod = ({ blocks }: SessionPlan): boolean => blocks.some(opensWod);

/** The main work; a plan without any is all of it. */
export function liftingBlocks<Block extends PlanBlock>({
  blocks,
}: {
  readonly blocks: readonly Block[];
}): readonly Block[] {
  const main = blocks.filter((block) => {
    const { role = 'main' } = block;
    return (
      role === 'main' ||
      role === 'skill' ||
      (role === 'functional' && !isOptionalBlock(block)) ||
      isCareWalk(block)
    );
  });
  return main.length > 0 ? main : blocks;
}
