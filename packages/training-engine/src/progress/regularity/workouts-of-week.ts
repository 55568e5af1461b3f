import { type SetEvent, shiftDate, type TrainingProfile, weekdayOf } from '@velmo/contracts';
import type { SessionPlan } from '../../basics/session';
import { isCareFirst } from '../../care/active-care-mode';
import { isCompletedWork } from '../../set-log/strength-history';
import { type Beginning, plannedDays } from '../../set-log/workout-days';
import { isAroundMeet } from '../../styles/powerlifting/meet-days';
import { isLightPlan } from '../../week/plan-time';
import { isTraining } from '../work-by-session';

export type PlannedDays = Pick<
  TrainingProfile,
  'scheduledWeekdays' | 'makeUpDays' | 'restDays' | 'style' | 'powerlifting' | 'weekStarts'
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
