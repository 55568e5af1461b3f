import { MS_PER_DAY, plainOrder, shiftDate, weekdayOf } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import { clockMinutes, clockOf, isQuiet, MINUTES_PER_DAY } from '../../basics/clock/clock-minutes';
import { wall } from '../../basics/clock/wall-clock';
import { ramadanOn } from '../../person/health/ramadan';
import { noticePrefs } from './notice-prefs';

/** When the user usually begins to train, and when to say so. */
export type UsualTime = {
  readonly start: string;
  /** The workouts that tell. */
  readonly samples: number;
  /** 0 is Sunday; null where workouts of all weekdays tell. */
  readonly weekday: number | null;
  /** Null where no reminder fits between the quiet hours and the start. */
  readonly remind: string | null;
  /** The user trains in the quiet hours, or right after them: the fixed reminder holds. */
  readonly quiet?: true;
};

export const SMART_LEAD_MINUTES = 30;

const MEMORY_DAYS = 60;
const MOST_WORKOUTS = 20;
const FEWEST_OF_WEEKDAY = 3;
const FEWEST_OF_ALL = 4;
/** Who begins after midnight does it in the evening before. */
const EVENING_ENDS = clockMinutes('04:00');

type Trained = Pick<AppState, 'timezone' | 'sessions' | 'ramadan' | 'notificationPrefs'>;
type Start = { readonly weekday: number; readonly minutes: number };

/** Learned from the last two months; null while they tell too little about the day. */
export function usualTrainingTime(state: Trained, day: string, now: string): UsualTime | null {
  const starts = recentStarts(state, now);
  const weekday = weekdayOf(day);
  const ofWeekday = starts.filter((start) => start.weekday === weekday);
  const isByWeekday = ofWeekday.length >= FEWEST_OF_WEEKDAY;
  if (!isByWeekday && starts.length < FEWEST_OF_ALL) return null;
  const samples = isByWeekday ? ofWeekday : starts;
  const usual = middleOf(samples.map(({ minutes }) => minutes));
  return {
    start: clockOf(usual % MINUTES_PER_DAY),
    samples: samples.length,
    weekday: isByWeekday ? weekday : null,
    ...reminderFor(usual, state),
  };
}

/** One of them: between the early and the late shifts of a nurse lies an hour at which she never trains. */
const middleOf = (minutes: readonly number[]): number =>
  [...minutes].sort((one, other) => one - other)[Math.floor((minutes.length - 1) / 2)] ?? 0;

/** By the clocks of the place where they trained: who flies home still trains in the evening. */
function recentStarts({ sessions, timezone: zoneNow, ramadan }: Trained, now: string): Start[] {
  const nowMs = Date.parse(now);
  return sessions
    .filter(({ status, startedAt }) => {
      const ageMs = nowMs - Date.parse(startedAt);
      return status === 'completed' && ageMs >= 0 && ageMs <= MEMORY_DAYS * MS_PER_DAY;
    })
    .sort((one, other) => plainOrder(one.startedAt, other.startedAt))
    .flatMap(({ startedAt, timezone = zoneNow }) => {
      const { day, hhmm } = wall(Date.parse(startedAt), timezone);
      const minutes = clockMinutes(hhmm);
      const isLate = minutes < EVENING_ENDS;
      const evening = isLate ? shiftDate(day, -1) : day;
      if (ramadanOn({ ramadan }, evening)) return [];
      return [{ weekday: weekdayOf(evening), minutes: isLate ? minutes + MINUTES_PER_DAY : minutes }];
    })
    .slice(-MOST_WORKOUTS);
}

/** Half an hour ahead or, where that is too early, as soon as the quiet hours end. */
function reminderFor(start: number, state: Trained): Pick<UsualTime, 'remind' | 'quiet'> {
  const prefs = noticePrefs(state);
  const isQuietAt = (minutes: number) => isQuiet(minutes % MINUTES_PER_DAY, prefs);
  // The day of the reminder ends at midnight, also for a workout that begins after it.
  const remindAt = Math.min(MINUTES_PER_DAY - 15, Math.max(0, start - SMART_LEAD_MINUTES));
  if (!isQuietAt(remindAt)) return { remind: clockOf(remindAt) };
  const quietEnds = clockMinutes(prefs.quietEnd);
  const isTooLate = start >= MINUTES_PER_DAY || start - quietEnds < 15;
  return isQuietAt(start) || isTooLate ? { remind: null, quiet: true } : { remind: clockOf(quietEnds) };
}
