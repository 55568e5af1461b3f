import { type MuscleId, type SetEvent, sum } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { round1, WEEK_MS } from '../../basics/numbers';
import { computeExposure } from '../../set-log/exposure';
import { setsSince } from '../../set-log/performed-sets';
import { isCompletedWork } from '../../set-log/strength-history';
import { isRushed } from '../../set-log/style-fatigue';
import { ownSets } from '../own-sets';
import { shareOfSet } from './muscle-dose';

const WEEKS = 4;

/** The working sets a week that each trained muscle got in the last four weeks. */
export function weeklySetsByMuscle(
  events: readonly SetEvent[],
  userId: string,
  now: string,
): Partial<Record<MuscleId, number>> {
  const sinceMs = Date.parse(now) - WEEKS * WEEK_MS;
  const totals = setsByMuscle(setsSince(ownSets(events, userId, now), sinceMs));
  return Object.fromEntries([...totals].map(([muscleId, sets]) => [muscleId, round1(sets / WEEKS)]));
}

/** A round in a hurry ends long before the last rep that a muscle had in it. */
export const SHARE_OF_ROUND = 0.5;

/** What the working sets among these come to for each muscle that they train. */
export function setsByMuscle(sets: readonly SetEvent[]): ReadonlyMap<MuscleId, number> {
  const totals = new Map<MuscleId, number>();
  for (const set of sets.filter(isCompletedWork)) {
    const share = shareOfSet(set) * (isRushed(set) ? SHARE_OF_ROUND : 1);
    for (const { muscleId, role, setCredit } of exerciseById(set.exerciseId)?.muscles ?? []) {
      if (role === 'stabilizer') continue;
      totals.set(muscleId, (totals.get(muscleId) ?? 0) + setCredit * share);
    }
  }
  return totals;
}

/** How many sets these come to for some muscles, as a week's sets are counted; one that trains several is still one set. */
export const setsForMuscles = (sets: readonly SetEvent[], muscles: readonly MuscleId[]): number =>
  sum(
    sets.map((set) => {
      const exercise = exerciseById(set.exerciseId);
      const exposures = exercise ? computeExposure(set, exercise) : [];
      const credits = exposures.flatMap(({ muscleId, fractional }) =>
        muscles.includes(muscleId) ? fractional : [],
      );
      return shareOfSet(set) * Math.max(0, ...credits);
    }),
  );
