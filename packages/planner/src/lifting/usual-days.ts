import { daysBetween, shiftDate, type TrainingProfile, weekdayOf } from '@velmo/contracts';
import { planTrainingWeek, type SplitSlot } from '@velmo/training-engine';
import type { Today } from '../today';

/** The day after the longest rest, and how long that is. */
export function startOfRound({ scheduledWeekdays }: Pick<TrainingProfile, 'scheduledWeekdays'>): {
  readonly weekday: number | undefined;
  readonly daysBefore: number;
} {
  const days = [...new Set(scheduledWeekdays)].sort((a, b) => a - b);
  const daysBefore = days.map((day, place) => (day - (days.at(place - 1) ?? day) + 7) % 7);
  const longest = Math.max(...daysBefore);
  return { weekday: days[daysBefore.indexOf(longest)], daysBefore: longest };
}

const weekOf = ({ profile }: Today, date: string): string => {
  const { weekday = 0 } = startOfRound(profile);
  return shiftDate(date, -((weekdayOf(date) - weekday + 7) % 7));
};

/** Whether each day of the user's week has muscles of its own. Of fewer parts the next one is never far. */
export const hasUsualDays = (today: Today, parts: readonly SplitSlot[]): boolean =>
  today.profile.split === 'bro' && new Set(parts.map(({ id }) => id)).size === liftingWeekdays(today).length;

const liftingWeekdays = ({ profile, now }: Today): number[] =>
  planTrainingWeek(profile, now).flatMap(({ kind, weekday }) => (kind === 'lift' ? weekday : []));

/** Whether a day belongs to a week that is over, so that nobody makes up for it any more. */
export const isOfLastWeek = (day: string, today: Today): boolean => day < weekOf(today, today.date);

const MOST_DAYS_WITHOUT = 12;

/**
 * What was missed is made up for within the week, at the cost of the part that was trained last, and the next week stands on its
 * usual days again. It begins with what would else be without a day for more than two.
 */
export function partOfUsualDay(
  today: Today,
  parts: readonly SplitSlot[],
  trained: readonly { readonly date: string; readonly part: SplitSlot }[],
): SplitSlot | undefined {
  const { date } = today;
  const week = weekOf(today, date);
  const lastDayOf = (part: SplitSlot) =>
    trained.reduce((last, each) => (each.part === part && each.date > last ? each.date : last), '');
  const open = parts.filter((part) => lastDayOf(part) < week);
  const isStart = open.length === parts.length;
  const forgotten = parts.find((part) => isStart && lastDayOf(part) <= shiftDate(date, -MOST_DAYS_WITHOUT));
  const daysLeft = liftingWeekdays(today).filter(
    (weekday) => (weekday - weekdayOf(week) + 7) % 7 >= daysBetween(week, date),
  ).length;
  const longestAgo = (some: readonly SplitSlot[]) =>
    [...some].sort((one, other) => lastDayOf(one).localeCompare(lastDayOf(other)));
  const kept = longestAgo(open).slice(0, Math.max(1, daysLeft));
  return forgotten ?? open.find((part) => kept.includes(part)) ?? longestAgo(parts)[0];
}
