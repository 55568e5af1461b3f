import type { EquipmentProfile } from '@velmo/contracts';
import { exerciseById, loadIncrementKg } from '@velmo/exercise-catalog';
import { round2 } from '../../basics/numbers';
import { FREE_WEIGHT_STEP_KG, plannedLoadStepKg, stepOrUsualKg, wholeSteps } from '../../load/load-steps';

/** Share of a step by which a load may miss it, since pounds are kept as kilograms. */
const TOLERANCE = 0.005;

/** The load, down to a whole step of the bar. */
export function roundDownKg(kg: number, step: number = FREE_WEIGHT_STEP_KG): number {
  const stepKg = stepOrUsualKg(step);
  return loadOf(wholeSteps(kg + TOLERANCE * stepKg, stepKg), stepKg);
}

/** The load at the nearest step of the bar; halves go up. */
export function roundNearestKg(kg: number, step: number = FREE_WEIGHT_STEP_KG): number {
  const stepKg = stepOrUsualKg(step);
  return loadOf(Math.round(kg / stepKg), stepKg);
}

/** The step by which the barbell of a place can be loaded. */
export function barStep(equipment: EquipmentProfile): number {
  const bench = exerciseById('barbell_bench');
  return stepOrUsualKg(bench ? plannedLoadStepKg(bench, equipment) : loadIncrementKg(equipment, 'barbell'));
}

const loadOf = (steps: number, stepKg: number): number => Math.max(0, round2(steps * stepKg));
