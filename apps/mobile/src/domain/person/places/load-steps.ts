import type { EquipmentProfile } from '@velmo/contracts';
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

export const placeLoadSteps = (equipment: EquipmentProfile): PlaceLoadSteps => ({
  bar: plannedLoadStepKg({ loadSemantics: 'barTotal', equipmentAlternatives: [['barbell']] }, equipment),
  dumbbell: plannedLoadStepKg(
    { loadSemantics: 'perDumbbell', equipmentAlternatives: [['dumbbells']] },
    equipment,
  ),
  stack: plannedLoadStepKg({ loadSemantics: 'machineStack', equipmentAlternatives: [['cable']] }, equipment),
  changePlates: equipment.availability.change_plates === 'present',
});
