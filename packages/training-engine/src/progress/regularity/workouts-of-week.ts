import { daysBetween, type SetEvent, shiftDate, type TrainingProfile, weekdayOf } from '@velmo/contracts';
import type { SessionPlan } from '../../basics/session';
import { isCareFirst } from '../../care/active-care-mode';
import { isCompletedWork } from '../../set-log/strength-history';
import { type Beginning, plannedDays } from '../../set-log/workout-days';
import { isAroundMeet, restAroundMeet } from '../../styles/powerlifting/meet-days';
import { isLightPlan } from '../../week/plan-time';
import { isTraining } from '../work-by-session';

export type PlannedDays = Pick<
  TrainingProfile,
  'scheduledWeekdays' | 'makeUpDays' | 'restDays' | 'movedDays' | 'style' | 'powerlifting' | 'weekStarts'
>;
export type PlannedWork = Pick<TrainingProfile, 'goal' | 'careMode'>;

/** By the weekdays of a time past, where they are handed in. */
export function isPlanned(
  day: string,
  planned: PlannedDays,
  weekdays: readonly number[] = planned.scheduledWeekdays,
): boolean {
  const { makeUpDays = [], restDays = [] } = planned;
  const isMeant = weekdays.includes(weekdayOf(day)) || makeUpDays.includes(day);
  return isMeant && !restDays.includes(day) && !isAroundMeet(day, planned);
}

/**
 * How many planned workouts a week lost to days off, as after one that hurt or for a meet, and how many only moved to another
 * day. A day added to the week is for the workout that moved there, else for the last one before it that wasn't done.
 */
export function daysOffIn(
  [week, end]: readonly [string, string],
  { scheduledWeekdays, restDays = [], makeUpDays = [], movedDays = [], ...planned }: PlannedDays,
  { today, trainedDays }: { readonly today: string; readonly trainedDays: ReadonlySet<string> },
): { readonly lost: number; readonly moved: number } {
  const off = new Set([...restDays, ...restAroundMeet(planned)].filter((day) => day >= week && day < end));
  if (off.size === 0) return { lost: 0, moved: 0 };
  const days = Array.from({ length: daysBetween(week, end) }, (_, each) => shiftDate(week, each));
  const isUsual = (day: string) => scheduledWeekdays.includes(weekdayOf(day));
  const isOver = (day: string) => day < today || off.has(day);
  const undone = days.filter((day) => isUsual(day) && !trainedDays.has(day) && isOver(day));
  const countOff = () => undone.filter((day) => off.has(day)).length;
  const all = countOff();
  const nearestOff = (to: string) =>
    undone.filter((day) => off.has(day)).sort((one, other) => daysApart(one, to) - daysApart(other, to))[0];
  for (const added of days.filter((day) => !isUsual(day) && makeUpDays.includes(day) && !off.has(day))) {
    const before = movedDays.includes(added) ? undefined : undone.findLast((day) => day < added);
    // One that moved may also have been done earlier than planned.
    const day = before ?? nearestOff(added);
    if (day) undone.splice(undone.indexOf(day), 1);
  }
  const lost = countOff();
  return { lost, moved: all - lost };
}

const daysApart = (one: string, other: string): number => Math.abs(daysBetween(one, other));

/** The weeks in which lifting tells what somebody's workouts are for. */
export const LIFTING_WEEKS = 4;

/** What the workouts of a week are for. */
export type AimOfWeek = 'lifting' | 'cardio' | 'care' | 'any';

/** Who has lifted nothing for long does other workouts than planned, and any of them counts. */
export function aimOfWeek(
  weekStart: string,
  /** The first day of all, where nothing has been lifted yet. */
  lastLiftedDay: string,
  { goal, careMode }: PlannedWork,
): AimOfWeek {
  if (isCareFirst({ careMode })) return 'care';
  if (goal === 'cardio') return 'cardio';
  return lastLiftedDay >= shiftDate(weekStart, -7 * LIFTING_WEEKS) ? 'lifting' : 'any';
}

/**
 * Whether what was done is one of the workouts that its week is for, on whatever day. The mobility between them stands in for
 * none, nor does cardio where they are for lifting or care.
 */
export const isForWeek = (
  done: { readonly hasLifting: boolean; readonly hasCardio: boolean; readonly isCare?: boolean },
  aim: AimOfWeek,
): boolean =>
  done.hasLifting ||
  aim === 'any' ||
  (aim === 'cardio' && done.hasCardio) ||
  (aim === 'care' && done.isCare === true);

/** The same of a single set. */
export const isSetForWeek = (set: SetEvent, aim: AimOfWeek, isCare: boolean): boolean =>
  isTraining(set) &&
  isForWeek({ hasLifting: isCompletedWork(set), hasCardio: set.kind === 'cardio', isCare }, aim);

/** On a planned day anything counts: who runs then has trained as often as they meant to. */
export const isWorkoutOfWeek = (
  day: string,
  planned: PlannedDays,
  wasForWeek: boolean,
  weekdays?: readonly number[],
): boolean => wasForWeek || isPlanned(day, planned, weekdays);

type Begun = {
  readonly plan?: Pick<SessionPlan, 'focus'>;
  readonly weekdays?: readonly number[] | undefined;
};

/** Tells whose day's workout each one was, of workouts in order of their start, and of a moment after them. */
export function daysOfWorkouts(planned: PlannedDays) {
  const { dayOf, take } = plannedDays((day, weekdays) => isPlanned(day, planned, weekdays));
  return {
    dayOf,
    dayOfWorkout(beginning: Beginning, { plan, weekdays }: Begun): string {
      const isLight = plan !== undefined && isLightPlan(plan);
      const day = dayOf(beginning, isLight, weekdays);
      if (!isLight) take(day);
      return day;
    },
  };
}
