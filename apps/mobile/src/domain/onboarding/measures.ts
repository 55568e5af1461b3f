import type { AppState } from '../../state/app-state';
import { latestWeightKg } from '../body/bodyweight';

/** Both ends count. */
export const HEIGHT_RANGE_CM: readonly [number, number] = Object.freeze([120, 230]);
export const WEIGHT_RANGE_KG: readonly [number, number] = Object.freeze([30, 350]);

export const LB_PER_KG = 2.20462262;
export const CM_PER_INCH = 2.54;

export const isWithin = (value: number, [least, most]: readonly [number, number]): boolean =>
  value >= least && value <= most;

/** A smaller change is none. */
const LEAST_CHANGE_KG = 0.05;
/** 80.05 − 80 is a little less than 0.05 to a computer. */
const TOLERANCE = 1e-9;

/** Records a bodyweight, unless nobody weighs that or it is the last one again. */
export function withBodyweight(state: AppState, kg: number, date: string, id: string): AppState {
  if (!isWithin(kg, WEIGHT_RANGE_KG)) return state;
  const latestKg = latestWeightKg(state);
  if (latestKg !== null && Math.abs(kg - latestKg) < LEAST_CHANGE_KG - TOLERANCE) return state;
  const { nextWorkoutPreview: _madeForAnotherWeight, ...rest } = state;
  const entry = { id, date, kg: Math.round(10 * (kg + TOLERANCE)) / 10 };
  return { ...rest, bodyweights: [...state.bodyweights, entry] };
}
