import type { EquipmentProfile, LocalizedText } from '@velmo/contracts';
import { plannedLoadStepKg } from '@velmo/training-engine';

/** By how much loads go up at a place, in kilograms. */
export type PlaceLoadSteps = {
  readonly bar: number;
  readonly dumbbell: number;
  /** Of cables and machines. */
  readonly stack: number;
  /** The place has plates for smaller steps of a bar. */
  readonly changePlates: boolean;
};

/** In pounds plans go up alike on all equipment. */
export const POUND_STEPS: LocalizedText = Object.freeze({
  ar: 'الوزن بيزيد ٥ رطل في المرة.',
  en: 'The weight goes up 5 lb at a time.',
});

export const placeLoadSteps = (equipment: EquipmentProfile): PlaceLoadSteps => ({
  bar: plannedLoadStepKg({ loadSemantics: 'barTotal', equipmentAlternatives: [['barbell']] }, equipment),
  dumbbell: plannedLoadStepKg(
    { loadSemantics: 'perDumbbell', equipmentAlternatives: [['dumbbells']] },
    equipment,
  ),
  stack: plannedLoadStepKg({ loadSemantics: 'machineStack', equipmentAlternatives: [['cable']] }, equipment),
  changePlates: equipment.availability.change_plates === 'present',
});
