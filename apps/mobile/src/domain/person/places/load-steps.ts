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

/** In pounds loads go up alike everywhere, as on the number pad. */
export const POUND_STEPS: LocalizedText = Object.freeze({
  ar: 'البار بيزيد ٥ رطل، والدمبل والكيبل والأجهزة ٢٫٥ رطل.',
  en: 'The weight goes up by 5 lb on bars, and by 2.5 lb on dumbbells, cables and machines.',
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
