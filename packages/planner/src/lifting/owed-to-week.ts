import { mainMuscle } from '@velmo/training-engine';
import type { Today } from '../today';
import { FEWEST_SETS } from './dose';
import type { MuscleNeed } from './muscle-need';
import { hasHadOwn, isOwedByGoal, isTrunkOwed, pillarsLeft, turnsOf } from './pillars';
import { type PlannedLift, setsPlanned } from './planned-lift';
import { timesAWeekOf } from './room-in-week';

/** Of what the days of a muscle would have if they shared alike: what one of them has missed, the next can make up for. */
const SHARE_OF_DAY = 1.25;

/** What the week still owes its muscles, beside the exercises of today so far. */
export type OwedToWeek = {
  /** Whether only today can give it: pillars, the trunk where it has no other day, and what is due for size. */
  readonly isDue: (need: MuscleNeed, soFar: readonly PlannedLift[]) => boolean;
  /** Whether a muscle is worth another exercise. */
  readonly isOpen: (need: MuscleNeed, soFar: readonly PlannedLift[]) => boolean;
  /** Sets of its week, as far as they are for today: the last day isn't to find everything done. */
  readonly missingSets: (need: MuscleNeed, soFar: readonly PlannedLift[], shareOfWeek?: number) => number;
};

export function owedToWeek(needs: readonly MuscleNeed[], today: Today): OwedToWeek {
  const timesAWeek = timesAWeekOf(today);
  const isOnlyDay = timesAWeek('abs') === 1;
  // The time for more is there for what somebody wants more of.
  const hasWish = needs.some(({ isWished }) => isWished);
  const missingSets: OwedToWeek['missingSets'] = (need, soFar, shareOfWeek = 1) => {
    const ofWeek = shareOfWeek * need.weeklySets;
    const ofToday = (SHARE_OF_DAY * ofWeek) / timesAWeek(need.muscleId);
    return Math.min(ofWeek - need.doneSets, ofToday) - setsPlanned(need.muscleId, soFar);
  };
  return {
    isDue: (need, soFar) =>
      pillarsLeft(needs, soFar).flat().includes(need) ||
      (isOnlyDay && isTrunkOwed(need, soFar)) ||
      isOwedByGoal(need, soFar),
    isOpen: (need, soFar) => {
      if (setsPlanned(need.muscleId, soFar) === 0 || !hasHadOwn(need, soFar)) return true;
      if (isShortOfOwn(need) && !hasWish && turnsOf(need.muscleId, soFar) === 0) return true;
      // What a muscle still lacks after two exercises of its own is worth a third one only if that has its sets.
      const own = soFar.filter(({ exercise }) => mainMuscle(exercise) === need.muscleId);
      return missingSets(need, soFar) >= (own.length < 2 ? 1 : FEWEST_SETS);
    },
    missingSets,
  };
}

/** Rows and presses give the arms their week's sets, but not their size: curls on a single day are few. */
const isShortOfOwn = ({ isForSize, ownSets, state }: MuscleNeed): boolean =>
  isForSize && state === 'fresh' && ownSets < FEW_OWN_SETS;
const FEW_OWN_SETS = 4;
