import { MS_PER_DAY } from '@velmo/contracts';
import type { Bodyweight } from '../../../state/records/bodyweight';
import { weightsInOrder } from './bodyweight';

/** The weights of the last days, oldest first. One that is dated ahead, by a clock that was put back, counts too. */
export const recentWeights = (
  bodyweights: readonly Bodyweight[],
  days: number,
  now: string,
): readonly Bodyweight[] =>
  weightsInOrder(bodyweights).filter(({ date }) => Date.parse(now) - Date.parse(date) <= days * MS_PER_DAY);

/** The average of the last seven days; null with one weight or none. */
export function weekAverageKg(bodyweights: readonly Bodyweight[], now: string): number | null {
  const week = recentWeights(bodyweights, 7, now);
  return week.length < 2 ? null : week.reduce((sum, { kg }) => sum + kg, 0) / week.length;
}
