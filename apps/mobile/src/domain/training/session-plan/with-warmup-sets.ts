import type { EquipmentProfile } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import {
  emptyBarKg,
  type PlanBlock,
  plannedLoadStepKg,
  roundPlannedLoadKg,
  warmupSetsFor,
} from '@velmo/training-engine';
import type { LoadUnit } from '../../basics/units/load-units';

/** A block with so many lighter sets before it, as far as its load is heavy enough for them. */
export function withWarmupSets(
  block: PlanBlock,
  count: number,
  equipment: EquipmentProfile,
  unit: LoadUnit,
): PlanBlock {
  const exercise = exerciseById(block.exerciseId);
  if (!exercise) return block;
  const warmupSets = warmupSetsFor({
    count,
    workingLoadKg: block.suggestedLoadKg,
    exercise,
    incrementKg: plannedLoadStepKg(exercise, equipment),
    emptyImplementKg: emptyBarKg(exercise, equipment),
    unit,
    // A place may have a few dumbbells only.
    atHand: (loadKg) => roundPlannedLoadKg(loadKg, exercise, equipment),
  });
  return warmupSets.length > 0 ? { ...block, warmupSets } : block;
}
