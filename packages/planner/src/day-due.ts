import { dayOrUtcDay, daysBetween, type SetEvent, shiftDate, wallClockMs, weekdayOf } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { daysToMeet, performedSets, planTrainingWeek } from '@velmo/training-engine';
import { dayOfSets } from './day-of-sets';
import { isStrengthWork } from './lifting/lift-kinds';
import { splitOf } from './lifting/slot-of-the-day';
import { hasUsualDays, isOfLastWeek } from './lifting/usual-days';
import type { PlannedWorkout } from './planned-workout';
import { styleOf, type Today } from './today';
import { STYLES_ON_LADDERS, workoutNow } from './workout-again';

/** After so many days the week is another one, and so is its workout. */
const DAYS_KEPT = 7;
/** Each of the last days before a meet has its own work. */
const DAYS_TO_MEET = 7;

/**
 * The workout of a day of lifting. One that was missed comes back with the exercises that the user has seen, as if it were
 * still its day; what they ask for is as of today.
 */
export function workoutDue(
  today: Today,
  workoutOf: (today: Today) => PlannedWorkout | null,
): PlannedWorkout | null {
  if (isOfItsDate(today)) return workoutOf(today);
  const missed = dayMissed(today);
  const workout = missed ? workoutOf(inTheMorning(today, missed)) : null;
  if (!missed || !workout) return workoutOf(inTheMorning(today, today.date));
  // A step that takes turns with another is still the one that was shown.
  const isOnLadders = STYLES_ON_LADDERS.includes(styleOf(today));
  const { plan, reasons } = isOnLadders ? workout : workoutNow(workout, today);
  return { ...workout, reasons, plan: { ...plan, id: plan.id.replace(missed, today.date) } };
}

/**
 * Exercises are chosen by the time since the last ones. Whoever looks at a workout in the evening before finds the same in
 * the morning, unless something was done by then.
 */
function inTheMorning(today: Today, date: string): Today {
  const { log, now, request } = today;
  const clockMs = wallClockMs(request.timezone, Date.parse(now)) ?? Date.parse(now);
  const last = performedSets(log, now).at(-1);
  if (date === today.date && last && dayOrUtcDay(last.occurredAtUtc, request.timezone) === date) return today;
  const aheadMs = clockMs - Date.parse(`${date}T${MORNING}Z`);
  return { ...today, date, now: new Date(Date.parse(now) - aheadMs).toISOString() };
}
const MORNING = '09:00:00';

/** A workout for time is one of its date. */
function isOfItsDate(today: Today): boolean {
  const days = daysToMeet(today.date, today.profile) ?? Number.POSITIVE_INFINITY;
  return styleOf(today) === 'crossfit' || (days >= 0 && days <= DAYS_TO_MEET);
}

/** The first day for lifting since the user trained on one, or lifted on another, if it went by of late. */
function dayMissed(today: Today): string | undefined {
  const { date, log, now, profile } = today;
  const week = planTrainingWeek(profile, now);
  const isForLifting = (day: string) => week[weekdayOf(day)]?.kind === 'lift';
  const dayOf = dayOfSets(today);
  const isLifting = isTiring(today);
  const last = performedSets(log, now).findLast((set) => isLifting(set) || isForLifting(dayOf(set)));
  if (!last) return undefined;
  const lastDay = dayOf(last);
  // Who trains a day late each time has rested by then, and isn't to go without the lifts of the day before. A log from
  // elsewhere knew no such days.
  let day = shiftDate(lastDay, isForLifting(lastDay) || last.source === 'imported' ? 1 : 2);
  while (day < date && !isForLifting(day)) day = shiftDate(day, 1);
  const isOver =
    daysBetween(day, date) > DAYS_KEPT ||
    (hasUsualDays(today, splitOf(today).slots) && isOfLastWeek(day, today));
  return day < date && !isOver ? day : undefined;
}

/** A walk, a ride or a drill tires nobody, nor does a band that is pulled in an easy workout. */
export const isTiring =
  ({ workouts }: Pick<Today, 'workouts'>) =>
  ({ exerciseId, sessionId }: SetEvent): boolean => {
    const exercise = exerciseById(exerciseId);
    return exercise !== undefined && isStrengthWork(exercise) && !workouts.get(sessionId)?.light;
  };
