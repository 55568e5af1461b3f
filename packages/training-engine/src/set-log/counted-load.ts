import type { LoadSemantics, SetEvent } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';

/** Of plates it isn't known whether those of one side were written or all. */
const TOLD_BY_KIT: readonly LoadSemantics[] = [
  'barTotal',
  'perDumbbell',
  'machineStack',
  'addedToBodyweight',
  'assistance',
];

/** Earlier, the catalog didn't know how the load of many exercises is told: their sets count as they would today. */
export function withCountedLoad(set: SetEvent): SetEvent {
  if (set.load?.semantics !== 'unknown' || !set.load.value) return set;
  const semantics = exerciseById(set.exerciseId)?.loadSemantics ?? 'unknown';
  return TOLD_BY_KIT.includes(semantics) ? { ...set, load: { ...set.load, semantics } } : set;
}
