import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { DEFAULT_CONFIG } from '@velmo/training-engine';
import type { Today } from '../today';
import type { MuscleNeed } from './muscle-needs';
import { type PlannedLift, setsPlanned } from './planned-lift';
import { setsOfTheWeek } from './week-of-sets';

const MOST_SETS = DEFAULT_CONFIG.maxWeeklyExposure;
/** Beyond so much of its target a muscle gains little, however much time there is. */
const MOST_OF_TARGET = 1.6;

/** How many more sets of an exercise a week has room for, beside those picked. */
export type RoomInWeek = (
  exercise: ExerciseRecord,
  need: MuscleNeed,
  picks: readonly PlannedLift[],
) => number;

/** No muscle gets more in a week than anybody should, and the one that an exercise is for not much more than its share. */
export function roomInWeek(today: Today, planned: readonly PlannedLift[]): RoomInWeek {
  const done = setsOfTheWeek(today);
  return ({ muscles }, need, picks) => {
    const left = muscles
      .filter(({ role, setCredit }) => role !== 'stabilizer' && setCredit > 0)
      .map(({ muscleId, setCredit }) => {
        const share = muscleId === need.muscleId ? MOST_OF_TARGET * need.weeklySets : MOST_SETS;
        const sets = (done.get(muscleId) ?? 0) + setsPlanned(muscleId, [...planned, ...picks]);
        return (Math.min(MOST_SETS, share) - sets) / setCredit;
      });
    return Math.floor(Math.min(...left, MOST_SETS));
  };
}
