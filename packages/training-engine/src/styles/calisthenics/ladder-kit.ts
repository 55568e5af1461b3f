import { type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import { isEquipmentEligible, type Place } from '../../basics/kit';

/** What a pull-up bar clamped into a doorway can't carry. */
export const CALISTHENICS_DOORWAY_UNSAFE: ReadonlySet<string> = new Set([
  'chest_to_bar_pullup',
  'negative_muscle_up',
  'jumping_muscle_up',
  'muscle_up',
  'skin_the_cat',
  'german_hang',
  'tuck_back_lever',
  'adv_tuck_back_lever',
  'straddle_back_lever',
  'back_lever',
  'tuck_front_lever',
  'adv_tuck_front_lever',
  'one_leg_front_lever',
  'half_layout_front_lever',
  'straddle_front_lever',
  'front_lever',
  'toes_to_bar',
  'wger_1743',
  'wger_1252',
  'wger_1248',
  'wger_1607',
  'straight_bar_dip',
  'tuck_front_lever_row',
]);

/** Whether an exercise can be done with what the place has. */
export function kitAvailable(place: Place, exerciseId: string): boolean {
  const exercise = exerciseById(exerciseId);
  return exercise !== undefined && isEquipmentEligible(exercise, place);
}

/** As `kitAvailable`, without trusting a doorway bar with more than it carries. */
export function isSafeWithKit({ id, equipmentAlternatives }: ExerciseRecord, place: Place): boolean {
  const isOffBar = place.availability.doorway_bar === 'present' && CALISTHENICS_DOORWAY_UNSAFE.has(id);
  const kits = isOffBar
    ? equipmentAlternatives.filter((kit) => !kit.includes('pullup_bar'))
    : equipmentAlternatives;
  return isEquipmentEligible({ equipmentAlternatives: kits }, place);
}
