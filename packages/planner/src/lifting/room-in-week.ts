import type { MuscleId } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { activeCareMode, DEFAULT_CONFIG, liftingDays, type SplitSlot } from '@velmo/training-engine';
import type { Today } from '../today';
import type { MuscleNeed } from './muscle-need';
import { type PlannedLift, type PlannedSets, setsPlanned } from './planned-lift';
import { splitOf } from './slot-of-the-day';
import { setsOfTheWeek, workFor } from './week-of-sets';

const MOST_SETS = DEFAULT_CONFIG.maxWeeklyExposure;
/** Beyond so much of its target a muscle gains little, however much time there is. */
const MOST_OF_TARGET = 1.6;
/** On the only day of a muscle, and for what is to grow beside rows and presses, which have trained it before. */
const MOST_OF_TARGET_OF_FOCUS = 2.2;
/** More for one muscle in a single workout only make it sore. */
const MOST_SETS_OF_DAY = 12;
/** Of what the days of a muscle would have if they shared alike. */
const MOST_OF_SHARE = 1.05;
/** Where it only helps. */
const MOST_OF_SHARE_OF_HELPER = 1.3;

/** How many more sets of an exercise a week has room for, beside those picked. */
export type RoomInWeek = (
  exercise: ExerciseRecord,
  need: MuscleNeed,
  picks: readonly PlannedLift[],
) => number;

/**
 * No muscle gets more in a week than anybody should, and the one that an exercise is for not much more than its share. The
 * first day of a muscle leaves the others theirs.
 */
export function roomInWeek(today: Today, planned: readonly PlannedLift[], isFocusDay: boolean): RoomInWeek {
  const done = setsOfTheWeek(today);
  const timesAWeek = timesAWeekOf(today);
  const isForSize = today.profile.goal === 'hypertrophy';
  // The drills of the days between take some of the week as well.
  const mostOfHelper = activeCareMode(today.profile) ? MOST_OF_SHARE : MOST_OF_SHARE_OF_HELPER;
  return (exercise, need, picks) => {
    const isOnlyDay = isFocusDay && timesAWeek(need.muscleId) === 1;
    const isBesideBig = need.isForSize || (isForSize && need.muscleId === 'deltoid_posterior');
    const mostOfTarget = isOnlyDay || isBesideBig ? MOST_OF_TARGET_OF_FOCUS : MOST_OF_TARGET;
    const left = exercise.muscles
      .filter(({ role, muscleId }) => role !== 'stabilizer' && workFor(muscleId, exercise) > 0)
      .map(({ muscleId }) => {
        const isWanted = muscleId === need.muscleId;
        const most = isWanted ? Math.min(MOST_SETS, mostOfTarget * need.weeklySets) : MOST_SETS;
        const earlier = done.get(muscleId) ?? 0;
        const ofShare = isWanted ? MOST_OF_SHARE : mostOfHelper;
        const today = Math.min(MOST_SETS_OF_DAY, Math.ceil((ofShare * most) / timesAWeek(muscleId)));
        const sets = setsPlanned(muscleId, [...planned, ...picks]);
        return (Math.min(most - earlier, today) - sets) / workFor(muscleId, exercise);
      });
    return Math.floor(Math.min(...left, MOST_SETS));
  };
}

/** How many sets of an exercise its muscles have room for, beside those picked, while the week's other days keep theirs. */
export function roomUnderCeiling(
  { muscles }: ExerciseRecord,
  picks: readonly PlannedSets[],
  today: Today,
): number {
  const timesAWeek = timesAWeekOf(today);
  const left = muscles
    .filter(({ setCredit }) => setCredit > 0)
    .map(({ muscleId, setCredit }) => {
      const share = MOST_SETS / timesAWeek(muscleId);
      return (Math.min(share, leftInWeek(muscleId, today)) - setsPlanned(muscleId, picks)) / setCredit;
    });
  return Math.floor(Math.min(...left, MOST_SETS));
}

/** Whether the week still has room for so many sets of what isn't planned by muscle, such as a skill. */
export const fitsWeek = ({ muscles }: ExerciseRecord, sets: number, today: Today): boolean =>
  muscles.every(({ muscleId, setCredit }) => sets * setCredit <= Math.max(0, leftInWeek(muscleId, today)));

const leftInWeek = (muscleId: MuscleId, today: Today): number =>
  MOST_SETS - (setsOfTheWeek(today).get(muscleId) ?? 0);

/** Squats train the glutes as well, so that a day for the front of the body takes its share of their week. */
const trains = ({ muscles }: SplitSlot, muscleId: MuscleId): boolean =>
  muscles.includes(muscleId) || (muscleId === 'glutes' && muscles.includes('quadriceps'));

/** On how many days of the user's split a muscle is trained; six days in five parts bring each of them hardly more than once. */
export function timesAWeekOf(today: Today): (muscleId: MuscleId) => number {
  const slots = splitOf(today).slots.filter(({ muscles }) => muscles.length > 0);
  const { profile } = today;
  const days = liftingDays(profile, profile.scheduledWeekdays.length) / Math.max(1, slots.length);
  return (muscleId) => Math.max(1, Math.round(days * slots.filter((slot) => trains(slot, muscleId)).length));
}
