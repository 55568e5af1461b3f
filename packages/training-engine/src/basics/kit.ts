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

/** Whether some way of doing the exercise is possible at the place. */
export function isEquipmentEligible({ equipmentAlternatives }: Kit, place: Place): boolean {
  return equipmentAlternatives.some((kit) => kit.every((item) => isAvailable(item, place)));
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
