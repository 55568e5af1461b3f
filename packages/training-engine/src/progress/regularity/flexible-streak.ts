import { dayOrUtcDay, daysOfWeek, shiftDate, type TrainingProfile, weekStartOf } from '@velmo/contracts';
import { missedDaysOf } from './missed-workouts';
import { isPlanned, type PlannedDays } from './workouts-of-week';

/** The days on plan up to today: rest days count, and each month forgives one missed day. */
export type FlexibleStreak = {
  readonly days: number;
  /** The missed days that were forgiven, newest first. */
  readonly frozenDays: readonly string[];
  /** Whether this month can still forgive one. */
  readonly freezeAvailable: boolean;
  /** Whether another one missed this month has ended a longer run. */
  readonly hasRestarted: boolean;
};

const LONGEST_WALK_DAYS = 800;

export function deriveFlexibleStreak({
  profile,
  trainedDays,
  now,
}: {
  readonly profile: PlannedDays & Pick<TrainingProfile, 'timezone'>;
  readonly trainedDays: ReadonlySet<string>;
  readonly now: string;
}): FlexibleStreak {
  return streakUpTo(dayOrUtcDay(now, profile.timezone), trainedDays, profile);
}

export function streakUpTo(
  today: string,
  trainedDays: ReadonlySet<string>,
  profile: PlannedDays,
  /** The days of a week whose workout counts on any day. */
  countedDaysIn = (_week: string) => trainedDays,
): FlexibleStreak {
  const firstDay = [...trainedDays].reduce((first, day) => (day < first ? day : first), '9');
  const frozenDays: string[] = [];
  const isForgiven = (month: string) => frozenDays.at(-1)?.startsWith(month) ?? false;
  const missedDays = new Map<string, readonly string[]>();
  const wasMissed = (day: string) => {
    const week = weekStartOf(day, profile);
    const known = missedDays.get(week);
    if (known) return known.includes(day);
    const log = { today, firstDay, trainedDays, countedDays: countedDaysIn(week) };
    // A short week left nobody the days to make up for one.
    const isShort = daysOfWeek(week, profile).length < 7;
    const missed = isShort ? [] : missedDaysOf(week, profile, log);
    missedDays.set(week, missed);
    return missed.includes(day);
  };
  let days = 0;
  let hasRestarted = false;
  let day = today;
  for (let walked = 0; walked < LONGEST_WALK_DAYS && day >= firstDay; walked++) {
    if (trainedDays.has(day) || !isPlanned(day, profile)) days += 1;
    else if (day !== today) {
      if (!wasMissed(day)) days += 1;
      else if (isForgiven(monthOf(day))) {
        hasRestarted = monthOf(day) === monthOf(today);
        break;
      } else frozenDays.push(day);
    }
    day = shiftDate(day, -1);
  }
  return { days, frozenDays, freezeAvailable: !frozenDays[0]?.startsWith(monthOf(today)), hasRestarted };
}

const monthOf = (day: string): string => day.slice(0, 7);
