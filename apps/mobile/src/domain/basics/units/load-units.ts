import { type ChooseText, type LoadSemantics, round2, type SetEvent } from '@velmo/contracts';
import { inLoadSteps } from '@velmo/training-engine';

export type LoadUnit = 'kg' | 'lb';

export const KG_PER_LB = 0.45359237;

/** From most loads of a gym with pounds to the next. */
export const POUND_STEP = 5;

/** The steps in which gyms with pounds load, and to which side a load between two steps goes. */
const POUND_STEPS: Readonly<
  Partial<Record<LoadSemantics, { readonly lb: number; readonly snap: 'nearest' | 'down' | 'up' }>>
> = {
  barTotal: { lb: POUND_STEP, snap: 'nearest' },
  perDumbbell: { lb: POUND_STEP, snap: 'down' },
  machineStack: { lb: POUND_STEP, snap: 'down' },
  assistance: { lb: POUND_STEP, snap: 'up' },
};
const FINE_POUND_STEP = { lb: 2.5, snap: 'down' } as const;

/** How far off pounds are that are kept as hundredths of a kilogram. */
const KG_ROUNDING = 0.0051;

export const toKg = (value: number, unit: LoadUnit): number => (unit === 'kg' ? value : value * KG_PER_LB);

export const fromKg = (kg: number, unit: LoadUnit): number => (unit === 'kg' ? kg : kg / KG_PER_LB);

/** A planned load as a set shows it, in the user's unit and in loads that a gym has. */
export function prefillLoad(
  kg: number | null,
  unit: LoadUnit,
  semantics: LoadSemantics,
): { readonly value: number | null; readonly unit: LoadUnit } {
  if (kg === null || !Number.isFinite(kg)) return { value: null, unit };
  return {
    value: round2(unit === 'kg' ? snappedKilograms(kg, semantics) : snappedPounds(kg, semantics)),
    unit,
  };
}

/** Whether two sets had the same load: whoever changes between kilograms and pounds takes what lies next to the last one. */
export function isSameInGym(one: SetEvent['load'], other: SetEvent['load']): boolean {
  if (one.unit === other.unit || one.value === null) return one.value === other.value;
  const [pounds, kilograms] = one.unit === 'lb' ? [one, other] : [other, one];
  return prefillLoad(kilograms.value, 'lb', one.semantics).value === pounds.value;
}

/** The weight of an empty bar as it is shown; a typical bar of 20 kg is one of 45 lb where pounds are used. */
export function barWeight(kg: number, unit: LoadUnit, custom: boolean): number {
  if (unit === 'kg') return round2(kg);
  const stepLb = custom ? 0.5 : 5;
  return Math.round(kg / KG_PER_LB / stepLb) * stepLb;
}

/** Such as "60 kg", in the words and digits of the screen. */
export function formatSuggestedLoad(
  kg: number | null,
  unit: LoadUnit,
  semantics: LoadSemantics,
  text: ChooseText,
  number: (value: number) => string,
): string {
  const { value } = prefillLoad(kg, unit, semantics);
  return `${number(value ?? 0)} ${unitWord(unit, text)}`;
}

/** "kg", or whatever the screen's language calls the unit. */
export const unitWord = (unit: LoadUnit, text: ChooseText): string =>
  unit === 'lb' ? text('رطل', 'lb') : text('كجم', 'kg');

/** What was lifted in pounds; nothing for a load that isn't one of pounds. */
function poundsLifted(kg: number): number | undefined {
  const pounds = Math.round(kg / KG_PER_LB / 2.5) * 2.5;
  return pounds > 0 && Math.abs(toKg(pounds, 'lb') - kg) <= KG_ROUNDING ? pounds : undefined;
}

/** No gym has the 61.24 kg that were 135 lb. */
function snappedKilograms(kg: number, semantics: LoadSemantics): number {
  if (Number.isInteger(round2(10 * kg)) || poundsLifted(kg) === undefined) return kg;
  const stepKg = semantics === 'barTotal' ? 2.5 : 0.5;
  return Math.round(kg / stepKg) * stepKg;
}

function snappedPounds(kg: number, semantics: LoadSemantics): number {
  // A dumbbell of 12.5 lb that somebody has lifted isn't one of 10.
  const lifted = poundsLifted(kg);
  if (lifted !== undefined) return lifted;
  const { lb, snap } = POUND_STEPS[semantics] ?? FINE_POUND_STEP;
  return inLoadSteps(kg / KG_PER_LB, lb, snap);
}
