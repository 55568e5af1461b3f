import type { EquipmentProfile } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import {
  emptyImplementKg,
  loadedEquipmentId,
  type PlanBlock,
  plannedLoadStepKg,
  roundPlannedLoadKg,
  warmupSetsFor,
} from '@velmo/training-engine';

/** A block with so many lighter sets before it, as far as its load is heavy enough for them. */
export function withWarmupSets(block: PlanBlock, count: number, equipment: EquipmentProfile): PlanBlock {
  const exercise = exerciseById(block.exerciseId);
  if (!exercise) return block;
  const sets = warmupSetsFor({
    count,
    workingLoadKg: block.suggestedLoadKg,
    exercise,
    incrementKg: plannedLoadStepKg(exercise, equipment),
    emptyImplementKg:
      exercise.loadSemantics === 'barTotal'
        ? emptyImplementKg(equipment, loadedEquipmentId(exercise, equipment))
        : 0,
    atHand: (loadKg) => roundPlannedLoadKg(loadKg, exercise, equipment),
  });
  // A place may have a few dumbbells only.
  const warmupSets = sets
    .map((set) => ({ ...set, loadKg: roundPlannedLoadKg(set.loadKg, exercise, equipment, 'down') }))
    .filter(
      ({ loadKg }, place, all) =>
        loadKg < (block.suggestedLoadKg ?? 0) && loadKg > (all[place - 1]?.loadKg ?? -1),
    );
  return warmupSets.length > 0 ? { ...block, warmupSets } : block;
}
