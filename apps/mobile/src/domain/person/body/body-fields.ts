import { type ChooseText, type LocalizedText, round1 } from '@velmo/contracts';
import { arabicNumber } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import type { LoadUnit } from '../../basics/units/load-units';
import {
  bodyweightIn,
  bodyweightLabel,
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

/** A weekly change of weight in the user's unit. */
export const paceIn = (kgPerWeek: number, unit: LoadUnit): number =>
  unit === 'lb' ? bodyweightIn(kgPerWeek, unit) : kgPerWeek;

/** "0.5 kg/week". */
export function paceLabel(
  rateKgPerWeek: number,
  unit: LoadUnit,
  text: ChooseText,
  format: (value: number) => string,
): string {
  return `${format(paceIn(rateKgPerWeek, unit))} ${bodyweightLabel(unit, text)}${text('/أسبوع', '/week')}`;
}

/** "0.5 kg", for texts that say themselves that it is for a week. */
export function paceText(rateKgPerWeek: number, unit: LoadUnit): LocalizedText {
  const rate = paceIn(rateKgPerWeek, unit);
  return {
    ar: `${arabicNumber(rate)} ${bodyweightLabel(unit, (ar) => ar)}`,
    en: `${rate} ${bodyweightLabel(unit, (_, en) => en)}`,
  };
}
