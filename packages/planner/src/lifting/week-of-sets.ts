import { dayOrUtcDay, MS_PER_DAY, type MuscleId, onceEach, shiftDate } from '@velmo/contracts';
import { performedSets, setsByMuscle, setsSince } from '@velmo/training-engine';
import type { Today } from '../today';

/** Working sets of each muscle on the last six days, which with today make a week. */
export const setsOfTheWeek = onceEach(({ log, now, date, request }: Today): ReadonlyMap<MuscleId, number> => {
  const lastWeek = shiftDate(date, -7);
  const sets = setsSince(performedSets(log, now), Date.parse(now) - 8 * MS_PER_DAY);
  return setsByMuscle(
    sets.filter(({ occurredAtUtc }) => dayOrUtcDay(occurredAtUtc, request.timezone) > lastWeek),
  );
});
