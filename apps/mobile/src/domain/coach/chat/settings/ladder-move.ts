/*
 * Finds the nearest step of a calisthenics ladder that fits the user's kit, passing over those
 * that do not.
 */
import type { CalisthenicsLadderId, EquipmentProfile } from '@velmo/contracts';
import { calisthenicsLadder, type LadderStep } from '@velmo/exercise-catalog';
import { kitAvailable } from '@velmo/training-engine';

export type Direction = 1 | -1;

type Kit = { readonly weighted: boolean; readonly equipment: EquipmentProfile | undefined };

/** The next step up or down a ladder that the user can train; undefined when there is none. */
export function movedStep(
  ladderId: CalisthenicsLadderId,
  from: number,
  direction: Direction,
  kit: Kit,
): number | undefined {
  const steps = calisthenicsLadder(ladderId)?.steps ?? [];
  // `from` itself is not tried. Going down ends below 0, going up at the first missing step, and
  // an unknown ladder has no steps at all. Index 0 is a real result, so compare with undefined.
  for (let index = from + direction; index >= 0; index += direction) {
    const step = steps[index];
    if (!step) return undefined;
    if (isUsable(step, kit)) return index;
  }
  return undefined;
}

function isUsable({ weighted, optional, exerciseId }: LadderStep, kit: Kit): boolean {
  if (weighted && !kit.weighted) return false;
  // Without known equipment an optional step is passed over.
  return !optional || (kit.equipment !== undefined && kitAvailable(kit.equipment, exerciseId));
}
