import {
  arabicDigits,
  dayOrUtcDay,
  type LocalizedText,
  shiftDate,
  type TrainingProfile,
  weekdayOf,
} from '@velmo/contracts';
import { WEEKDAY_TEXT } from '@velmo/training-engine';
import { type CalendarSession, daysDone } from './sessions-by-day';

/** How well the user keeps to one of the planned weekdays. 0 is Sunday. */
export type WeekdayAdherence = {
  readonly weekday: number;
  readonly scheduled: number;
  readonly kept: number;
  /** 0 to 1, in hundredths. */
  readonly rate: number;
};

/** Train on another weekday than one that is missed often. */
export type AdherenceSuggestion = {
  readonly from: number;
  readonly to: number;
  readonly patch: Pick<TrainingProfile, 'scheduledWeekdays' | 'daysPerWeek'>;
  readonly message: LocalizedText;
};

export type AdherencePattern = {
  readonly byWeekday: readonly WeekdayAdherence[];
  /** Free weekdays on which the user trains all the same, the most frequent first. */
  readonly offScheduleFavourites: readonly number[];
  readonly suggestion: AdherenceSuggestion | null;
};

/** Of each weekday; who has changed the program since hears nothing of the weeks before. */
export const FEWEST_PLANNED = 4;
const RARELY = 0.35;
const MOSTLY = 0.6;
const FAVOURITE_COUNT = 2;
const WEEK = [0, 1, 2, 3, 4, 5, 6];

/** What the last weeks say about the planned weekdays. Today isn't over and doesn't count. */
export function adherencePattern({
  profile,
  sessions,
  now,
  weeks = 8,
}: {
  readonly profile: Pick<TrainingProfile, 'scheduledWeekdays' | 'timezone'>;
  readonly sessions: readonly CalendarSession[];
  readonly now: string;
  readonly weeks?: number;
}): AdherencePattern {
  const today = dayOrUtcDay(now, profile.timezone);
  const trained = daysDone(sessions, profile.timezone, profile, shiftDate(today, -7 * weeks));
  const planned = WEEK.filter((weekday) => profile.scheduledWeekdays.includes(weekday));
  const isFree = (weekday: number) => !planned.includes(weekday);
  /** Done on the day itself, or a day late when that one was free. */
  const isKept = (day: string) => {
    const next = shiftDate(day, 1);
    return trained.has(day) || (next < today && isFree(weekdayOf(next)) && trained.has(next));
  };

  const daysOn = WEEK.map((): string[] => []);
  for (let back = 1; back <= weeks * 7; back++) {
    const day = shiftDate(today, -back);
    daysOn[weekdayOf(day)]?.push(day);
  }
  const byWeekday = planned.map((weekday) => {
    const days = daysOn[weekday] ?? [];
    const kept = days.filter(isKept).length;
    const rate = days.length === 0 ? 0 : Math.round((kept / days.length) * 100) / 100;
    return { weekday, scheduled: days.length, kept, rate };
  });
  const offScheduleFavourites = WEEK.filter(isFree)
    .map((weekday) => ({ weekday, count: (daysOn[weekday] ?? []).filter((day) => trained.has(day)).length }))
    .filter(({ count }) => count >= FAVOURITE_COUNT)
    .sort((a, b) => b.count - a.count)
    .map(({ weekday }) => weekday);
  return { byWeekday, offScheduleFavourites, suggestion: suggest(byWeekday, offScheduleFavourites) };
}

function suggest(
  byWeekday: readonly WeekdayAdherence[],
  favourites: readonly number[],
): AdherenceSuggestion | null {
  const missed = byWeekday
    .filter((one) => one.scheduled >= FEWEST_PLANNED && one.rate <= RARELY)
    .filter((one) => isKeptOtherwise(byWeekday.filter((other) => other !== one)))
    .reduce<WeekdayAdherence | undefined>(
      (worst, one) => (worst && worst.rate <= one.rate ? worst : one),
      undefined,
    );
  if (!missed) return null;
  const planned = byWeekday.map(({ weekday }) => weekday);
  const others = planned.filter((weekday) => weekday !== missed.weekday);
  const [favourite] = favourites;
  const to = favourite ?? roomiestDay(planned, others, missed.weekday);
  if (to === undefined) return null;
  const scheduledWeekdays = [...others, to].sort((a, b) => a - b);
  return {
    from: missed.weekday,
    to,
    patch: { scheduledWeekdays, daysPerWeek: scheduledWeekdays.length },
    message:
      favourite === undefined || missed.kept === 0 ? rarelyText(missed, to) : favouriteText(missed, to),
  };
}

/** The other days go well: it is this weekday that doesn't suit, not the whole plan. */
function isKeptOtherwise(others: readonly WeekdayAdherence[]): boolean {
  const total = (key: 'kept' | 'scheduled') => others.reduce((sum, one) => sum + one[key], 0);
  return others.length > 0 && total('kept') / total('scheduled') >= MOSTLY;
}

/** The free day farthest from the other workouts; of equals the one nearest to the day that is given up. */
function roomiestDay(
  planned: readonly number[],
  others: readonly number[],
  from: number,
): number | undefined {
  const room = (day: number) => Math.min(7, ...others.map((other) => weekdayDistance(day, other)));
  return WEEK.filter((day) => !planned.includes(day)).sort(
    (a, b) => room(b) - room(a) || weekdayDistance(a, from) - weekdayDistance(b, from) || a - b,
  )[0];
}

function weekdayDistance(one: number, other: number): number {
  const distance = Math.abs(one - other);
  return Math.min(distance, 7 - distance);
}

function favouriteText({ weekday, kept, scheduled }: WeekdayAdherence, to: number): LocalizedText {
  const [from, target] = [weekdayName(weekday), weekdayName(to)];
  return {
    ar: `يوم ${from.ar} بيفوتك كتير (اتمرنت ${arabicDigits(kept)} من ${arabicDigits(scheduled)})، بس غالباً بتتمرن يوم ${target.ar}. ننقل التمرين ليوم ${target.ar}؟`,
    en: `You trained on only ${kept} of the last ${scheduled} ${from.en}s, but often on ${target.en}s. Move that workout to ${target.en}?`,
  };
}

function rarelyText({ weekday, rate }: WeekdayAdherence, to: number): LocalizedText {
  const [from, target] = [weekdayName(weekday), weekdayName(to)];
  const percent = Math.round(rate * 100);
  if (percent === 0)
    return {
      ar: `تمرين يوم ${from.ar} بيفوتك الفترة دي. ننقله ليوم ${target.ar}؟`,
      en: `You haven't trained on a ${from.en} lately. Move that day's workout to ${target.en}?`,
    };
  return {
    ar: `يوم ${from.ar} مش ماشي معاك: بتتمرن فيه ${arabicDigits(percent)}٪ بس من المرات. ننقل التمرين ليوم ${target.ar}؟`,
    en: `You do your ${from.en} workout only ${percent}% of the time. Move it to ${target.en}?`,
  };
}

export const weekdayName = (weekday: number): LocalizedText => WEEKDAY_TEXT[weekday] ?? { ar: '', en: '' };
