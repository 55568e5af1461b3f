import type { EquipmentProfile } from '@velmo/contracts';
import { type ExerciseRecord, IMPLIED_EQUIPMENT } from '@velmo/exercise-catalog';

/** What is known of the things at a place. */
export type Place = Pick<EquipmentProfile, 'availability' | 'confirmedOnly'>;
type Kit = Pick<ExerciseRecord, 'equipmentAlternatives'>;

/** Kit that makes an exercise's station a cable stack. */
export const CABLE_ITEMS: readonly string[] = [
  'cable',
  'functional_trainer',
  'cable_crossover',
  'single_cable',
];

/** Stations that are loaded with plates, which lie beside them wherever they stand. */
const WITH_OWN_PLATES: readonly string[] = [
  'leg_press',
  'vertical_leg_press',
  'hack_squat',
  'pendulum_squat',
  'belt_squat',
  'v_squat',
  'hip_thrust_machine',
  'seated_calf',
  'smith_machine',
  'plate_chest_press',
  'plate_shoulder_press',
  'plate_row',
  'plate_pulldown',
  't_bar_row',
];

/** Whether some way of doing the exercise is possible at the place. */
export function isEquipmentEligible({ equipmentAlternatives }: Kit, place: Place): boolean {
  return equipmentAlternatives.some((kit) => {
    const hasPlates = kit.some((item) => WITH_OWN_PLATES.includes(item));
    return kit.every((item) => (hasPlates && item === 'plates') || isAvailable(item, place));
  });
}

/** The first way of doing the exercise for which the place surely has everything, else its first way. */
export const chosenKit = (exercise: Kit, { availability }: Pick<EquipmentProfile, 'availability'>) =>
  firstKit(exercise, (item) => IMPLIED_EQUIPMENT.has(item) || availability[item] === 'present');

/** As `chosenKit`, but what is everywhere, such as a wall, must be listed too. */
export const listedKit = (exercise: Kit, { availability }: Pick<EquipmentProfile, 'availability'>) =>
  firstKit(exercise, (item) => availability[item] === 'present');

/** The item that carries the exercise's load at the place; the empty text when it needs none. */
export const loadedEquipmentId = (exercise: Kit, place: Pick<EquipmentProfile, 'availability'>): string =>
  chosenKit(exercise, place)[0] ?? '';

const firstKit = ({ equipmentAlternatives }: Kit, isThere: (item: string) => boolean): readonly string[] =>
  equipmentAlternatives.find((kit) => kit.every(isThere)) ?? equipmentAlternatives[0] ?? [];

function isAvailable(item: string, { availability, confirmedOnly }: Place): boolean {
  if (IMPLIED_EQUIPMENT.has(item)) return true;
  const status = availability[item] ?? 'unknown';
  return status === 'present' || (status === 'unknown' && !confirmedOnly);
}
