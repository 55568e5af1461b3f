import { round1, round2 } from '@velmo/contracts';
import { parseNumeric } from '@velmo/localisation';
import type { AppState } from '../../../state/app-state';
import { plannedAnew } from '../../basics/planned-anew';
import { cmToFeetInches, effectiveLengthUnit, parseHeight } from './body-units';
import { latestWeightKg } from './bodyweight';

/** Both ends count. */
export const HEIGHT_RANGE_CM: readonly [number, number] = Object.freeze([120, 230]);
export const WEIGHT_RANGE_KG: readonly [number, number] = Object.freeze([30, 350]);

export const LB_PER_KG = 2.20462262;

const isWithin = (value: number, [least, most]: readonly [number, number]): boolean =>
  value >= least && value <= most;

/**
 * A typed height in whole centimetres: undefined when there is none, null when nobody is that tall. Between feet and inches
 * stands a blank; what is too much for feet counts as inches alone.
 */
export function typedHeightCm(text: string, unit: AppState['lengthUnit']): number | null | undefined {
  const cm = unit === 'imperial' ? typedFeet(text) : typedMeasure(text, 300, 1, HEIGHT_RANGE_CM);
  return cm && Math.round(cm);
}

function typedFeet(text: string): number | null | undefined {
  if (text.trim() === '') return undefined;
  const [feet = '', inches = ''] = text.split(' ');
  return parseHeight(feet.length > 1 ? { inches: feet } : { feet, inches }, 'imperial');
}

/** The same of a bodyweight, in kilograms. */
export const typedWeightKg = (text: string, unit: AppState['unit']): number | null | undefined =>
  typedMeasure(text, 800, unit === 'lb' ? 1 / LB_PER_KG : 1, WEIGHT_RANGE_KG);

function typedMeasure(text: string, most: number, scale: number, range: readonly [number, number]) {
  if (text.trim() === '') return undefined;
  const value = parseNumeric(text, 1, most);
  return value !== null && isWithin(value * scale, range) ? value * scale : null;
}

/** The stored height as it is typed; empty when there is none. */
export function shownHeight(state: Pick<AppState, 'bodyFacts' | 'lengthUnit' | 'unit'>): string {
  const heightCm = state.bodyFacts?.heightCm;
  if (!heightCm) return '';
  if (effectiveLengthUnit(state) === 'metric') return String(heightCm);
  const { feet, inches } = cmToFeetInches(heightCm);
  return `${feet} ${inches}`;
}

/** The latest weight as its field shows it. */
export function shownWeight(state: Pick<AppState, 'bodyweights' | 'unit'>): string {
  const kg = latestWeightKg(state);
  if (kg === null) return '';
  return String(state.unit === 'lb' ? Math.round(kg * LB_PER_KG) : round1(kg));
}

/** A smaller change is none. */
const LEAST_CHANGE_KG = 0.05;
/** 80.05 − 80 is a little less than 0.05 to a computer. */
const TOLERANCE = 1e-9;

/** Records a bodyweight, unless nobody weighs that or it is the last one again. */
export function withBodyweight(state: AppState, kg: number, date: string, id: string): AppState {
  if (!isWithin(kg, WEIGHT_RANGE_KG)) return state;
  const latestKg = latestWeightKg(state);
  if (latestKg !== null && Math.abs(kg - latestKg) < LEAST_CHANGE_KG - TOLERANCE) return state;
  // Of tenths, 210 lb would come back as 210.1.
  const entry = { id, date, kg: round2(kg) };
  return { ...plannedAnew(state), bodyweights: [...state.bodyweights, entry] };
}
