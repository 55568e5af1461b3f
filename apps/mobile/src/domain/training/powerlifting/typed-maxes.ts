import { type PowerliftingLift, type PowerliftingSettings, round2 } from '@velmo/contracts';
import { fromKg, toKg } from '../../basics/units/load-units';

type Unit = Parameters<typeof toKg>[1];

/** A max is typed in steps of the load, each with as many as it may have. */
export const MAX_STEPS: Readonly<
  Record<Unit, { readonly step: number; readonly fewest: number; readonly most: number }>
> = Object.freeze({
  kg: { step: 2.5, fewest: 8, most: 180 },
  lb: { step: 5, fewest: 9, most: 200 },
});

const FIRST_GUESS_KG = { squat: 100, bench: 60, deadlift: 100 } as const;

/** Where the steps start: at the max that was typed last, else at the estimate. */
export function stepsOfMax(
  lift: PowerliftingLift,
  { maxes }: PowerliftingSettings,
  estimateKg: number | undefined,
  unit: Unit,
): number {
  const kg = maxes?.[lift]?.kg ?? estimateKg ?? FIRST_GUESS_KG[lift];
  return Math.round(fromKg(kg, unit) / MAX_STEPS[unit].step);
}

/** The stored maxes with those that were typed now. */
export function withTypedMaxes(
  { maxes = {} }: PowerliftingSettings,
  steps: Readonly<Partial<Record<PowerliftingLift, number>>>,
  unit: Unit,
  atUtc: string,
): NonNullable<PowerliftingSettings['maxes']> {
  const typed = Object.entries(steps).map(([lift, count]) => {
    const kg = round2(toKg(count * MAX_STEPS[unit].step, unit));
    return [lift, { kg, source: 'user' as const, atUtc }];
  });
  return { ...maxes, ...Object.fromEntries(typed) };
}
