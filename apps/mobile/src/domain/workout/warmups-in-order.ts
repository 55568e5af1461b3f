import type { EquipmentProfile } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import {
  emptyImplementKg,
  loadedEquipmentId,
  type PlanBlock,
  plannedLoadStepKg,
  type SessionPlan,
  warmupSetsFor,
} from '@velmo/training-engine';
import { isOptionalBlock } from '../training/session-plan/plan-parts';

/** A lift that the user has moved before another one of its kind is led up to as well: it comes first, and cold. */
export function withWarmupsInOrder(plan: SessionPlan, equipment: EquipmentProfile): SessionPlan {
  // Somebody loosens up with squats too.
  const patternOf = (block: PlanBlock) =>
    isOptionalBlock(block) ? undefined : exerciseById(block.exerciseId)?.pattern;
  const blocks = plan.blocks.map((block, place) => {
    const pattern = patternOf(block);
    const isAlike = (other: PlanBlock) => pattern !== undefined && patternOf(other) === pattern;
    const led = plan.blocks.slice(place + 1).find((other) => other.warmupSets && isAlike(other));
    if (!led || block.warmupSets || plan.blocks.slice(0, place).some(isAlike)) return block;
    const warmupSets = warmupsOf(block, led.warmupSets?.length ?? 0, equipment);
    return warmupSets.length > 0 ? { ...block, warmupSets } : block;
  });
  return blocks.every((block, place) => block === plan.blocks[place]) ? plan : { ...plan, blocks };
}

function warmupsOf({ exerciseId, suggestedLoadKg }: PlanBlock, count: number, equipment: EquipmentProfile) {
  const exercise = exerciseById(exerciseId);
  if (!exercise) return [];
  return warmupSetsFor({
    count,
    workingLoadKg: suggestedLoadKg,
    exercise,
    incrementKg: plannedLoadStepKg(exercise, equipment),
    emptyImplementKg:
      exercise.loadSemantics === 'barTotal'
        ? emptyImplementKg(equipment, loadedEquipmentId(exercise, equipment))
        : 0,
  });
}
