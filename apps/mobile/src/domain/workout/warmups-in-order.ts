import type { EquipmentProfile } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import type { PlanBlock, SessionPlan } from '@velmo/training-engine';
import type { LoadUnit } from '../basics/units/load-units';
import { isOptionalBlock } from '../training/session-plan/plan-parts';
import { withWarmupSets } from '../training/session-plan/with-warmup-sets';

/** A lift that the user has moved before another one of its kind is led up to as well: it comes first, and cold. */
export function withWarmupsInOrder(
  plan: SessionPlan,
  equipment: EquipmentProfile,
  unit: LoadUnit,
): SessionPlan {
  // Somebody loosens up with squats too.
  const patternOf = (block: PlanBlock) =>
    isOptionalBlock(block) ? undefined : exerciseById(block.exerciseId)?.pattern;
  const blocks = plan.blocks.map((block, place) => {
    const pattern = patternOf(block);
    const isAlike = (other: PlanBlock) => pattern !== undefined && patternOf(other) === pattern;
    const led = plan.blocks.slice(place + 1).find((other) => other.warmupSets && isAlike(other));
    if (!led || block.warmupSets || plan.blocks.slice(0, place).some(isAlike)) return block;
    return withWarmupSets(block, led.warmupSets?.length ?? 0, equipment, unit);
  });
  return blocks.every((block, place) => block === plan.blocks[place]) ? plan : { ...plan, blocks };
}
