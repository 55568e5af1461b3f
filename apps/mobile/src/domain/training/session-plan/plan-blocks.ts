import type { BlockAlternative, PlanBlock, SessionPlan } from '@velmo/training-engine';
import { inWodPlaceOf, withWodOf } from './wod-reasons';

/** The plan with other exercises, and the time that they take. */
export const withBlocks = (plan: SessionPlan, blocks: PlanBlock[]): SessionPlan => ({
  ...plan,
  blocks,
  estimatedSeconds: blocks.reduce(
    (sum, { estimatedSeconds }) => sum + estimatedSeconds,
    plan.warmupSeconds + plan.bufferSeconds,
  ),
});

export function withoutBlockAt(plan: SessionPlan, index: number): SessionPlan {
  const removed = plan.blocks[index];
  if (!removed) return plan;
  return withBlocks(
    plan,
    withWodOf(
      removed,
      plan.blocks.filter((_, at) => at !== index),
    ),
  );
}

/** Puts an alternative in the place of a block, in its role and its superset. */
export function swapFromAlternative(
  plan: SessionPlan,
  index: number,
  alternative: BlockAlternative,
): { readonly plan: SessionPlan; readonly block: PlanBlock } {
  const old = plan.blocks[index];
  if (!old) throw new RangeError(`The plan has no block ${index}`);
  const placed = old.role ? { ...alternative.block, role: old.role } : alternative.block;
  const block = inWodPlaceOf(old, placed);
  const memberAfter = (id: string) => (id === old.exerciseId ? block.exerciseId : id);
  return {
    block,
    plan: {
      ...plan,
      blocks: plan.blocks.map((each, at) => (at === index ? block : each)),
      estimatedSeconds: plan.estimatedSeconds - old.estimatedSeconds + block.estimatedSeconds,
      ...(plan.exerciseGroups && {
        exerciseGroups: plan.exerciseGroups.map((group) => ({
          ...group,
          exerciseIds: group.exerciseIds.map(memberAfter),
        })),
      }),
    },
  };
}

const ADDED_BY_USER = 'ADDED_BY_USER';

/** A block that the user put into a workout says so, and stays when time is short. */
export const asAddedByUser = (block: PlanBlock): PlanBlock => ({
  ...block,
  reasons: [{ code: ADDED_BY_USER }, ...block.reasons],
});

export const isAddedByUser = ({ reasons }: PlanBlock): boolean =>
  reasons.some(({ code }) => code === ADDED_BY_USER);
