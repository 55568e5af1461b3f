import { round1 } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import {
  bodyweightIn,
  cmToFeetInches,
  effectiveLengthUnit,
  parseBodyweight,
  parseHeight,
} from './body-units';

type Units = Pick<AppState, 'unit' | 'lengthUnit'>;

/** Weight and height as they are typed; a height is in `cm`, or in `feet` and `inches`. */
export type BodyFields = {
  readonly weight: string;
  readonly cm: string;
  readonly feet: string;
  readonly inches: string;
};

/** The fields as they stand before the user types, in the user's units. */
export function initialBodyFields(
  state: Units,
  weightKg: number | null | undefined,
  heightCm: number | null | undefined,
): BodyFields {
  const weight = weightKg ? String(bodyweightIn(weightKg, state.unit)) : '';
  const empty = { weight, cm: '', feet: '', inches: '' };
  if (!heightCm) return empty;
  if (effectiveLengthUnit(state) === 'metric') return { ...empty, cm: String(round1(heightCm)) };
  const { feet, inches } = cmToFeetInches(heightCm);
  return { ...empty, feet: String(feet), inches: String(inches) };
}

/** What can't be read, or can't be a body's, is null. */
export const parseBodyFields = (
  fields: BodyFields,
  state: Units,
): { readonly weightKg: number | null; readonly heightCm: number | null } => ({
  weightKg: parseBodyweight(fields.weight, state.unit),
  heightCm: parseHeight(fields, effectiveLengthUnit(state)),
});
