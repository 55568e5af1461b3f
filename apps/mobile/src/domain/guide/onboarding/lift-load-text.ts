import type { AppLocale, ChooseText } from '@velmo/contracts';
import { number } from '@velmo/localisation';
import { type LoadUnit, POUND_STEP, unitWord } from '../../basics/units/load-units';
import { LB_PER_KG } from '../../person/body/measures';

/** Share of a step: pounds are kept as kilograms rounded to 0.01, and 45 lb would come back as 40. */
const TOLERANCE = 0.005;

/** A suggested load, such as "62.5 kg". In pounds it goes down to a load that gyms have. */
export function liftLoadText(kg: number, unit: LoadUnit, locale: AppLocale, text: ChooseText): string {
  const steps = Math.floor((kg * LB_PER_KG) / POUND_STEP + TOLERANCE);
  const value = unit === 'lb' ? POUND_STEP * Math.max(1, steps) : kg;
  return `${number(value, locale, 1)} ${unitWord(unit, text)}`;
}
