import { type ChooseText, type LocalizedText, round2 } from '@velmo/contracts';
import { arabicNumber } from '@velmo/training-engine';
import type { LoadUnit } from '../../basics/units/load-units';
import { bodyweightIn, bodyweightLabel } from './body-units';

/** A weekly change of weight in the user's unit, to 0.01 kg: a tenth would be a third of what many aim at. */
export const paceIn = (kgPerWeek: number, unit: LoadUnit): number =>
  unit === 'lb' ? bodyweightIn(kgPerWeek, unit) : round2(kgPerWeek);

/** "0.5 kg/week". Arabic lines would break after the stroke. */
export function paceLabel(
  rateKgPerWeek: number,
  unit: LoadUnit,
  text: ChooseText,
  format: (value: number) => string,
): string {
  return `${format(paceIn(rateKgPerWeek, unit))} ${bodyweightLabel(unit, text)}${text('/\u2060أسبوع', '/week')}`;
}

/** "0.5 kg", for texts that say themselves that it is for a week. */
export function paceText(rateKgPerWeek: number, unit: LoadUnit): LocalizedText {
  const rate = paceIn(rateKgPerWeek, unit);
  return {
    ar: `${arabicNumber(rate)} ${bodyweightLabel(unit, (ar) => ar)}`,
    en: `${rate} ${bodyweightLabel(unit, (_, en) => en)}`,
  };
}
