import type { EquipmentProfile } from '@velmo/contracts';
import { exerciseById, loadIncrementKg } from '@velmo/exercise-catalog';
import { FREE_WEIGHT_STEP_KG, plannedLoadStepKg } from '../../load/load-steps';

/** Keeps a load that is a whole step but for its last bits from falling to the next one. */
const TOLERANCE = 1e-9;

/** The load, down to a whole step of the bar. */
export function roundDownKg(kg: number, step: number = FREE_WEIGHT_STEP_KG): number {
  const stepKg = barStepOr(step);
  return loadOf(Math.floor(kg / stepKg + TOLERANCE), stepKg);
}

/** The load at the nearest step of the bar; halves go up. */
export function roundNearestKg(kg: number, step: number = FREE_WEIGHT_STEP_KG): number {
  const stepKg = barStepOr(step);
  return loadOf(Math.round(kg / stepKg), stepKg);
}

/** The step by which the barbell of a place can be loaded. */
export function barStep(equipment: EquipmentProfile): number {
  const bench = exerciseById('barbell_bench');
  return barStepOr(bench ? plannedLoadStepKg(bench, equipment) : loadIncrementKg(equipment, 'barbell'));
}

/** To two decimals; halves go up. */
export const toHundredths = (value: number): number => Math.round(value * 100) / 100;

const barStepOr = (step: number | undefined): number =>
  step !== undefined && step > 0 ? step : FREE_WEIGHT_STEP_KG;

const loadOf = (steps: number, stepKg: number): number => Math.max(0, toHundredths(steps * stepKg));
