import { dayOrUtcDay, MS_PER_DAY, mean } from '@velmo/contracts';
import type { Bodyweight } from '../../../state/records/bodyweight';
import { weightsInOrder } from './bodyweight';

const FEWEST_WEIGHTS = 3;
const MS_PER_WEEK = 7 * MS_PER_DAY;

/** The weights of the last days, oldest first. One that is dated ahead, by a clock that was put back, counts too. */
export const recentWeights = (
  bodyweights: readonly Bodyweight[],
  days: number,
  now: string,
): readonly Bodyweight[] =>
  weightsInOrder(bodyweights).filter(({ date }) => Date.parse(now) - Date.parse(date) <= days * MS_PER_DAY);

/** The day of a weight, where the user is. Old entries have a date alone. */
export const dayWeighed = ({ date }: Pick<Bodyweight, 'date'>, timezone: string): string =>
  date.length === 10 ? date : dayOrUtcDay(date, timezone);

/** The last weight of each day, oldest first: between two of one day nobody gains or loses. */
export function dailyWeights(bodyweights: readonly Bodyweight[], timezone: string): readonly Bodyweight[] {
  const ofDays = new Map(weightsInOrder(bodyweights).map((entry) => [dayWeighed(entry, timezone), entry]));
  return [...ofDays.values()];
}

/** The average of the last seven days; null with one weight or none. */
export function weekAverageKg(bodyweights: readonly Bodyweight[], now: string): number | null {
  const week = recentWeights(bodyweights, 7, now);
  return week.length < 2 ? null : week.reduce((sum, { kg }) => sum + kg, 0) / week.length;
}

/** Whether a weight stays where it is: less a week is the swing of single days. */
export const isSteady = (kgAWeek: number): boolean => Math.abs(kgAWeek) < STEADY_KG;

const STEADY_KG = 0.1;

/** Kilograms that the body gains a week, or loses; null where too little is known. */
export function weightTrend(bodyweights: readonly Bodyweight[], now: string, days = 28): number | null {
  const nowMs = Date.parse(now);
  const points = bodyweights
    .map(({ date, kg }) => ({ ageMs: nowMs - Date.parse(date), kg }))
    .filter(({ ageMs }) => ageMs >= 0 && ageMs <= days * MS_PER_DAY);
  const ages = points.map(({ ageMs }) => ageMs);
  const spanMs = Math.max(...ages) - Math.min(...ages);
  if (points.length < FEWEST_WEIGHTS || spanMs < MS_PER_WEEK) return null;

  const meanAge = mean(ages);
  const meanKg = mean(points.map(({ kg }) => kg));
  const rise = points.reduce((sum, { ageMs, kg }) => sum + (meanAge - ageMs) * (kg - meanKg), 0);
  const run = ages.reduce((sum, ageMs) => sum + (ageMs - meanAge) ** 2, 0);
  return Math.round((rise / run) * MS_PER_WEEK * 100) / 100;
}
