import type { SessionPlan } from '@velmo/training-engine';

/**
 * Swaps an exercise of the plan with the one `delta` places further; -1 moves it up by one. Those that are done in rounds
 * follow each other as they stand in the plan.
 */
export function reorderWorkoutBlock(plan: SessionPlan, exerciseId: string, delta: number): SessionPlan {
  const from = plan.blocks.findIndex((block) => block.exerciseId === exerciseId);
  const moved = plan.blocks[from];
  const other = plan.blocks[from + delta];
  if (!moved || !other || moved === other) return plan;
  const blocks = plan.blocks.map((block) => (block === moved ? other : block === other ? moved : block));
  const placeOf = (id: string) => blocks.findIndex((block) => block.exerciseId === id);
  const exerciseGroups = plan.exerciseGroups?.map((group) => ({
    ...group,
    exerciseIds: [...group.exerciseIds].sort((one, two) => placeOf(one) - placeOf(two)),
  }));
  return { ...plan, blocks, ...(exerciseGroups && { exerciseGroups }) };
}
