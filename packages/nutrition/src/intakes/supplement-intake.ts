import {
  daysBetween,
  type Supplement,
  type SupplementLog,
  type SupplementNutrient,
  type SupplementSchedule,
  weekdayOf,
} from '@velmo/contracts';
import { supplementCatalog } from './supplement-catalog';

export type SupplementAmounts = Readonly<
  Partial<Record<Exclude<SupplementNutrient, 'energyKcal' | 'proteinG'>, number>>
>;

/** What one day's doses supply. */
export type SupplementIntake = {
  readonly micros: SupplementAmounts;
  readonly energyKcal: number;
  readonly caffeineMg: number;
};

/** The product with an id, among the user's own first. */
export const findSupplement = (id: string, custom: readonly Supplement[] = []): Supplement | undefined =>
  custom.find((supplement) => supplement.id === id) ?? supplementCatalog.find((each) => each.id === id);

export function supplementIntake(
  logs: readonly SupplementLog[],
  day: string,
  custom: readonly Supplement[] = [],
): SupplementIntake {
  const totals: Partial<Record<SupplementNutrient, number>> = {};
  const counted = new Set<string>();
  for (const { localDay, supplementId, scheduleId, units } of logs) {
    if (localDay !== day) continue;
    // A dose that was ticked on two phones was taken once.
    if (scheduleId !== undefined && counted.has(scheduleId)) continue;
    if (scheduleId !== undefined) counted.add(scheduleId);
    for (const [nutrient, amount] of amountsOf(findSupplement(supplementId, custom))) {
      totals[nutrient] = (totals[nutrient] ?? 0) + amount * units;
    }
  }
  // The protein of a shake is logged as food.
  const { energyKcal = 0, proteinG: _, ...micros } = totals;
  return { micros, energyKcal, caffeineMg: micros.caffeineMg ?? 0 };
}

export const amountsOf = (supplement: Supplement | undefined) =>
  Object.entries(supplement?.perUnit ?? {}) as [SupplementNutrient, number][];

/** Whether a dose is to be taken on a day. */
export function scheduleDueOn(
  { active, startDay, everyNDays, days }: SupplementSchedule,
  day: string,
): boolean {
  if (!active || day < startDay) return false;
  if (everyNDays !== undefined) return daysBetween(startDay, day) % everyNDays === 0;
  return days.length === 0 || days.includes(weekdayOf(day));
}
