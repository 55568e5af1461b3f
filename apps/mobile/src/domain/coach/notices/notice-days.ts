import { arabicDigits, dayOrUtcDay, type LocalizedText, shiftDate, weekdayOf } from '@velmo/contracts';
import { countMessage } from '@velmo/localisation';
import { type ConsistencyRecord, isTrainingStopped } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { clockMinutes, clockOf } from '../../basics/clock/clock-minutes';
import { localTimeOn } from '../../basics/clock/wall-clock';
import { isRestWished } from '../../person/health/check-in';
import { ramadanOn } from '../../person/health/ramadan';
import { isInStrongPain } from '../../person/health/strong-pain';

export const todayOf = ({ timezone }: Pick<AppState, 'timezone'>, now: string): string =>
  dayOrUtcDay(now, timezone);

/** The first such weekday from a day on, that day included; 0 is Sunday. */
export const nextWeekday = (day: string, weekday: number): string =>
  shiftDate(day, (weekday - weekdayOf(day) + 7) % 7);

export const isAhead = (atUtc: string, now: string): boolean => Date.parse(atUtc) > Date.parse(now);

/** Today's, while it is ahead: what always waited for tomorrow would never come to who opens the app each day. */
export function nextTime(state: Pick<AppState, 'timezone'>, now: string, clock: string): string {
  const today = todayOf(state, now);
  const atUtc = localTimeOn(today, state.timezone, clock);
  return isAhead(atUtc, now) ? atUtc : localTimeOn(shiftDate(today, 1), state.timezone, clock);
}

type CheckIn = Pick<AppState, 'feedback' | 'feedbackReportedAtUtc' | 'timezone'>;

/** Whether nothing may call the user to train: they asked for rest, are in strong pain, or are to see a doctor first. */
export const isToRest = (state: CheckIn & Pick<AppState, 'profile' | 'careCheckIns'>, now: string): boolean =>
  isRestWished(state, now) || isInStrongPain(state, now) || isTrainingStopped(state);

const AFTER_IFTAR_MINUTES = 60;

/** When a notice comes that asks to eat or to move at once: on a day of fasting not before the user has eaten. */
export function clockOutsideFast(state: Pick<AppState, 'ramadan'>, day: string, clock: string): string {
  const ramadan = ramadanOn(state, day);
  return ramadan && clock < ramadan.iftarTime
    ? clockOf(clockMinutes(ramadan.iftarTime) + AFTER_IFTAR_MINUTES)
    : clock;
}

/** "2 of 3 workouts", in Arabic without the noun. Who did more than they wanted gets no odd "5 of 3". */
export function workoutsOfGoal({
  weeklyDays,
  askedThisWeek,
}: Pick<ConsistencyRecord, 'weeklyDays' | 'askedThisWeek'>): LocalizedText {
  return weeklyDays > askedThisWeek
    ? { ar: arabicDigits(weeklyDays), en: countMessage('workouts', weeklyDays, 'en') }
    : {
        ar: arabicDigits(`${weeklyDays} من ${askedThisWeek}`),
        en: `${weeklyDays} of ${countMessage('workouts', askedThisWeek, 'en')}`,
      };
}

/** Whether the user was shown a notice of a kind, or with an id, at a moment or later. */
export const wasShownSince = (
  { noticeEngagement }: Pick<AppState, 'noticeEngagement'>,
  kindOrId: string,
  sinceMs: number,
): boolean =>
  noticeEngagement?.delivered.some(
    ({ id, kind, atUtc }) => (kind === kindOrId || id === kindOrId) && Date.parse(atUtc) >= sinceMs,
  ) ?? false;
