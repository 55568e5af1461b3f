import type { SessionPlan } from '@velmo/training-engine';

/** Swaps an exercise of the plan with the one `delta` places further; -1 moves it up by one. */
export function reorderWorkoutBlock(plan: SessionPlan, exerciseId: string, delta: number): SessionPlan {
  const from = plan.blocks.findIndex((block) => block.exerciseId === exerciseId);
  const moved = plan.blocks[from];
  const other = plan.blocks[from + delta];
  if (!moved || !other || moved === other) return plan;
  return {
    ...plan,
    blocks: plan.blocks.map((block) => (block === moved ? other : block === other ? moved : block)),
  };
}
