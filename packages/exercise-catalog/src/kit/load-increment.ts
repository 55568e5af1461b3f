import type { EquipmentProfile } from '@velmo/contracts';

/** The finest step of a bar where the place has change plates. */
export const CHANGE_PLATE_STEP_KG = 1;

const PLATE_LOADED_BARS: ReadonlySet<string> = new Set([
  'barbell',
  'ez_bar',
  'trap_bar',
  'safety_bar',
  'swiss_bar',
  'cambered_bar',
  'deadlift_bar',
  'axle_bar',
  'log_bar',
  'smith_machine',
]);

/** The smallest step of load that the place offers on an item; undefined where the user set none. */
export function loadIncrementKg(
  { incrementsKg, availability }: Pick<EquipmentProfile, 'incrementsKg' | 'availability'>,
  equipmentId: string,
): number | undefined {
  const own =
    incrementsKg[equipmentId] ?? (equipmentId === 'deadlift_bar' ? incrementsKg.barbell : undefined);
  if (!PLATE_LOADED_BARS.has(equipmentId) || availability.change_plates !== 'present') return own;
  const isStep = own !== undefined && Number.isFinite(own) && own > 0;
  return isStep ? Math.min(own, CHANGE_PLATE_STEP_KG) : CHANGE_PLATE_STEP_KG;
}
