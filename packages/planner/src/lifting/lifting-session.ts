import { exerciseById } from '@velmo/exercise-catalog';
import { isBigLift, isExtraBlock, mainMuscle } from '@velmo/training-engine';
import type { PlannedWorkout } from '../planned-workout';
import type { Today } from '../today';
import { alternativesFor } from './alternatives';
import { type Demand, demandOf } from './demand';
import { suitabilityFor } from './exercise-choice';
import { fillSession, hasLegWork, type SessionToFill } from './fill-session';
import { loadedBlocks } from './loaded-block';
import type { MuscleNeed } from './muscle-need';
import { muscleNeeds } from './muscle-needs';
import { type PlannedLift, secondsOfPicks, setsPlanned } from './planned-lift';
import { reasonsOfLimits } from './reasons-of-limits';
import { framedWorkout, sessionFrame } from './session-frame';
import { isVeryShortSession } from './short-sessions';
import {
  daysInstead,
  FOR_SPARE_TIME,
  musclesBesideLegs,
  musclesForSpareTime,
  musclesOfDay,
  type SlotOfTheDay,
  slotOfTheDay,
  wholeBodyDay,
} from './slot-of-the-day';
import { titleOf } from './titles';
import { inTrainingOrder } from './training-order';

const DAYS_OF_HARD_WEEK = 5;
const MINUTES_FOR_MORE = 45;

/** Muscles, exercises, sets, loads: a workout for the day, or null where the place has nothing for it. */
export function liftingSession(today: Today): PlannedWorkout | null {
  const ownDay = slotOfTheDay(today);
  const isSeated = today.profile.adaptiveLimits?.seatedOnly === true;
  // A chair workout has more than a single exercise.
  if (isSeated && today.lifts.length < 2) return null;
  const { scheduledWeekdays, durationMinutes, split } = today.profile;
  // Two exercises are little for a whole session. Seated there are few, and nobody trains all of the body on each day.
  const isOnMostDays = scheduledWeekdays.length >= DAYS_OF_HARD_WEEK;
  const hasTimeForMore = split === 'auto' && durationMinutes >= MINUTES_FOR_MORE;
  const isVeryShort = isVeryShortSession(durationMinutes);
  const fewest = (isSeated ? !isOnMostDays && !isVeryShort : hasTimeForMore) ? 3 : 2;
  const planned = (days: readonly SlotOfTheDay[]) =>
    richEnough(days, fewest, (day) => workoutFor(day, today));
  return (ownDay && planned([ownDay, ...daysInstead(ownDay, today)])) ?? planned(wholeBodyDay(today));
}

/** The workout of the first day that has so many exercises, or else the one with the most. */
export function richEnough(
  days: readonly SlotOfTheDay[],
  fewestExercises: number,
  workoutOf: (day: SlotOfTheDay) => PlannedWorkout | null,
): PlannedWorkout | null {
  let poor: { readonly workout: PlannedWorkout; readonly exercises: number } | null = null;
  for (const day of days) {
    const workout = workoutOf(day);
    const exercises = workout ? ownExercises(workout, day) : 0;
    if (exercises >= fewestExercises) return workout;
    if (workout && (!poor || exercises > poor.exercises)) poor = { workout, exercises };
  }
  return poor?.workout ?? null;
}

/** Exercises that a day is for: the belly and the calves may have filled up any. */
const ownExercises = ({ plan }: PlannedWorkout, { slot }: SlotOfTheDay): number =>
  plan.blocks.filter((block) => {
    const exercise = exerciseById(block.exerciseId);
    const muscle = exercise && mainMuscle(exercise);
    const isBorrowed =
      muscle !== undefined && FOR_SPARE_TIME.includes(muscle) && !slot.muscles.includes(muscle);
    return !isExtraBlock(block) && block.role !== 'skill' && !isBorrowed;
  }).length;

function workoutFor({ slot, reasons }: SlotOfTheDay, today: Today): PlannedWorkout | null {
  const demand = demandOf(today);
  const suitability = suitabilityFor(today, demand);
  const needs = [
    ...muscleNeeds(today, musclesOfDay(slot, today)),
    ...muscleNeeds(today, musclesBesideLegs(slot, today)).map((need) => ({
      ...need,
      isWished: false,
      isDue: true,
    })),
  ];
  const secondsMissing = 60 * minutesMissing(today);
  // Whatever somebody wants more of, a day begins with what it is for.
  const needsForSpareTime = muscleNeeds(today, musclesForSpareTime(slot, today))
    .filter(({ state }) => state === 'fresh')
    .map((need) => ({ ...need, isWished: false }));
  const pick = (seconds: number, taken: readonly string[] = []) => {
    const lifts = today.lifts.filter(({ id }) => !taken.includes(id));
    const session = { today, demand, suitability, needs, needsForSpareTime, lifts, seconds };
    return secondsMissing > 0 ? shortened(session, secondsMissing) : fillSession(session);
  };

  const frame = sessionFrame(today, (seconds) => pick(seconds).map(idOf));
  const picks = inTrainingOrder(pick(frame.seconds, frame.exerciseIds));
  if (picks.length === 0) return null;

  return framedWorkout(today, frame, demand, {
    focus: slot.id,
    title: titleOf(slot, today.profile, hasLegWork(picks)),
    blocks: loadedBlocks(picks, today, demand),
    alternatives: picks.map((each) => alternativesFor(each, picks, today, demand, suitability)),
    reasons: [
      ...reasons,
      ...(isShortOfWork(frame.seconds, picks, needs, demand) ? [{ code: 'WEEKLY_TARGET_REACHED' }] : []),
      ...demand.reasons,
      ...reasonsOfLimits(today),
    ],
  });
}

/** By how much the user has shortened this one day. */
const minutesMissing = ({ isFirst, request: { options, profile } }: Today): number =>
  isFirst ? profile.durationMinutes - (options.durationMinutes ?? profile.durationMinutes) : 0;

/** Of the exercises that the whole session would have, the big lifts stay before any small one does. */
function shortened(session: SessionToFill, secondsMissing: number): readonly PlannedLift[] {
  const whole = fillSession({ ...session, seconds: session.seconds + secondsMissing });
  const lifts = whole.map(({ exercise }) => exercise);
  const begun = fillSession({ ...session, lifts: lifts.filter(isBigLift) });
  return fillSession({ ...session, lifts, begun });
}

const SPARE_SECONDS = 600;

/** Whether the session ends before its time because the muscles have had their week. */
function isShortOfWork(
  seconds: number,
  picks: readonly PlannedLift[],
  needs: readonly MuscleNeed[],
  { fewerSets, volume }: Demand,
): boolean {
  const hasHadWeek = ({ muscleId, doneSets, weeklySets }: MuscleNeed) =>
    doneSets + setsPlanned(muscleId, picks) >= weeklySets;
  return (
    fewerSets === 0 &&
    volume >= 1 &&
    seconds - secondsOfPicks(picks) >= SPARE_SECONDS &&
    needs.every(hasHadWeek)
  );
}

const idOf = ({ exercise }: PlannedLift): string => exercise.id;
