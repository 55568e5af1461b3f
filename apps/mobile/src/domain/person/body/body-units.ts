import { type ChooseText, round1, round2 } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import { typedNumber } from '../../basics/units/keypad-entry';
import { fromKg, type LoadUnit, toKg } from '../../basics/units/load-units';

export { unitWord as bodyweightLabel } from '../../basics/units/load-units';

// Everything is kept in kilograms, centimetres and metres; only screens know other units. What a parser refuses is null.

export type LengthUnit = NonNullable<AppState['lengthUnit']>;

export const CM_PER_INCH = 2.54;
export const KM_PER_MILE = 1.609344;

/** Who has never chosen a unit of length gets the one that goes with the unit of weight. */
export const effectiveLengthUnit = ({
  lengthUnit,
  unit,
}: Pick<AppState, 'lengthUnit' | 'unit'>): LengthUnit =>
  lengthUnit ?? (unit === 'lb' ? 'imperial' : 'metric');

/** The state with the unit of weight that the user chose; lengths keep theirs. */
export const withWeightUnit = (state: AppState, unit: LoadUnit): AppState =>
  unit === state.unit
    ? state
    : { ...state, unit, lengthUnit: effectiveLengthUnit(state), unitPreference: 'manual' };

/** To 0.1. */
export const bodyweightIn = (kg: number, unit: LoadUnit): number => round1(fromKg(kg, unit));

/** The kilograms of a typed bodyweight. */
export function parseBodyweight(text: string, unit: LoadUnit): number | null {
  const kg = converted(typedNumber(text, 0, 1000), (value) => toKg(value, unit));
  return kg === null || kg < 30 || kg > 350 ? null : round2(kg);
}

export function cmToFeetInches(cm: number): { readonly feet: number; readonly inches: number } {
  const all = cm / CM_PER_INCH;
  const feet = Math.floor(all / 12);
  const inches = Math.round(all - feet * 12);
  return inches === 12 ? { feet: feet + 1, inches: 0 } : { feet, inches };
}

/** A height as it is typed: in one field, or in two. */
export type HeightFields = {
  readonly cm?: string | undefined;
  readonly feet?: string | undefined;
  readonly inches?: string | undefined;
};

/** The centimetres of a typed height. */
export function parseHeight(fields: HeightFields, lengthUnit: LengthUnit): number | null {
  const cm = lengthUnit === 'metric' ? typedNumber(fields.cm ?? '', 0, 400) : cmOfFeet(fields);
  return cm === null || cm < 120 || cm > 230 ? null : round1(cm);
}

function cmOfFeet({ feet = '', inches = '' }: HeightFields): number | null {
  const wholeFeet = feet === '' ? 0 : typedNumber(feet, 0, 9);
  const rest = inches.trim() === '' ? 0 : typedNumber(inches, 0, 120);
  return wholeFeet === null || rest === null ? null : (wholeFeet * 12 + rest) * CM_PER_INCH;
}

/** "180 cm", "5 ft 11 in". */
export function formatHeight(
  cm: number,
  lengthUnit: LengthUnit,
  text: ChooseText,
  number: (value: number) => string,
): string {
  if (lengthUnit === 'metric') return `${number(Math.round(cm))} ${lengthLabel(lengthUnit, text)}`;
  return feetText(cmToFeetInches(cm), text, number);
}

/** "5 ft 11 in", "6 ft". */
export const feetText = (
  { feet, inches }: ReturnType<typeof cmToFeetInches>,
  text: ChooseText,
  number: (value: number) => string,
): string =>
  inches === 0
    ? text(`${number(feet)} قدم`, `${number(feet)} ft`)
    : text(`${number(feet)} قدم و${number(inches)} بوصة`, `${number(feet)} ft ${number(inches)} in`);

/** The centimetres of a typed measurement of the body. */
export function parseLength(text: string, lengthUnit: LengthUnit): number | null {
  const cm = converted(typedNumber(text, 0, 1000), (value) =>
    lengthUnit === 'metric' ? value : value * CM_PER_INCH,
  );
  return cm === null || cm < 5 || cm > 300 ? null : round1(cm);
}

/** To 0.1. */
export const lengthIn = (cm: number, lengthUnit: LengthUnit): number =>
  round1(lengthUnit === 'metric' ? cm : cm / CM_PER_INCH);

export const lengthLabel = (lengthUnit: LengthUnit, text: ChooseText): string =>
  lengthUnit === 'metric' ? text('سم', 'cm') : text('بوصة', 'in');

/** Kilometres or miles, not rounded. */
export const distanceIn = (meters: number, lengthUnit: LengthUnit): number =>
  meters / 1000 / (lengthUnit === 'metric' ? 1 : KM_PER_MILE);

export const metersFrom = (value: number, lengthUnit: LengthUnit): number =>
  value * (lengthUnit === 'metric' ? 1 : KM_PER_MILE) * 1000;

export const distanceLabel = (lengthUnit: LengthUnit, text: ChooseText): string =>
  lengthUnit === 'metric' ? text('كم', 'km') : text('ميل', 'mi');

const converted = (value: number | null, convert: (value: number) => number): number | null =>
  value === null ? null : convert(value);
