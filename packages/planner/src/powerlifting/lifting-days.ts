import {
  groupBy,
  MS_PER_DAY,
  type MuscleId,
  type PowerliftingLift,
  type SetEvent,
  shiftDate,
  weekdayOf,
} from '@velmo/contracts';
import { exerciseById, powerliftingMovement } from '@velmo/exercise-catalog';
import {
  daysToMeet,
  type LiftWork,
  mainMuscle,
  performedSets,
  SPLIT_TEMPLATES,
} from '@velmo/training-engine';
import { isStrengthWork } from '../lifting/lift-kinds';
import type { Today } from '../today';

/** What a day holds of a lift: its heavy work, an exercise that helps it, or a few light sets for the technique. */
export type LiftPart = {
  readonly lift: PowerliftingLift;
  readonly work: LiftWork;
};
export type LiftingDay = readonly LiftPart[];

const heavy = (lift: PowerliftingLift): LiftPart => ({ lift, work: 'heavy' });
const variation = (lift: PowerliftingLift): LiftPart => ({ lift, work: 'variation' });
const light = (lift: PowerliftingLift): LiftPart => ({ lift, work: 'light' });

/** The days of a week by their number; a single day takes turns from week to week. The bench recovers soonest and comes most often; two heavy days for the spine never meet. */
const WEEKS: readonly (readonly LiftingDay[])[] = [
  [
    [heavy('squat'), heavy('bench'), light('deadlift')],
    [heavy('deadlift'), heavy('bench'), light('squat')],
  ],
  [
    [heavy('squat'), heavy('bench')],
    [heavy('deadlift'), variation('bench')],
  ],
  [
    [heavy('squat'), variation('bench')],
    [heavy('bench'), variation('squat')],
    [heavy('deadlift'), light('bench')],
  ],
  [
    [heavy('squat'), variation('deadlift')],
    [heavy('bench')],
    [heavy('deadlift'), variation('squat')],
    // The lift itself is practised fresh.
    [light('bench'), variation('bench')],
  ],
  [
    [heavy('squat')],
    [heavy('bench')],
    [heavy('deadlift')],
    [variation('bench')],
    [variation('squat'), light('bench')],
  ],
  [
    [heavy('squat')],
    [heavy('bench')],
    [heavy('deadlift')],
    [variation('bench')],
    [variation('squat')],
    [light('bench')],
  ],
];

/** For a meet of the bench press alone. */
const BENCH_WEEK: readonly LiftingDay[] = [
  [heavy('bench'), light('squat')],
  [variation('bench'), light('deadlift')],
  [light('bench')],
];

/** The last days before a meet, by their number: the deadlift takes longest to recover from. */
const LAST_DAYS: readonly (readonly LiftingDay[])[] = [
  [[heavy('squat'), heavy('bench'), heavy('deadlift')]],
  [[heavy('deadlift'), heavy('squat')], [heavy('bench')]],
  [[heavy('deadlift')], [heavy('squat')], [heavy('bench')]],
  [[heavy('deadlift')], [heavy('bench')], [heavy('squat')], [heavy('bench')]],
  [[heavy('deadlift')], [heavy('bench')], [heavy('squat')], [heavy('bench')], [heavy('squat')]],
];
/** After them comes rest. */
const DAYS_OF_LAST_LIFTS = [7, 6, 5, 4, 3];

/** The last time with each lift before a meet that is so many days away, spread over the training days that are left. */
export function lastDayBeforeMeet(
  { date, profile }: Pick<Today, 'date' | 'profile'>,
  daysAway: number,
  benchOnly: boolean,
): LiftingDay {
  if (benchOnly) return [heavy('bench')];
  const isTrained = (days: number) =>
    profile.scheduledWeekdays.includes(weekdayOf(shiftDate(date, daysAway - days)));
  const days = DAYS_OF_LAST_LIFTS.filter((each) => each === daysAway || isTrained(each));
  return LAST_DAYS[days.length - 1]?.[days.indexOf(daysAway)] ?? [heavy('bench')];
}

/** In the week before a meet a lift that was heavy rests for so long; after it the back has a week without deadlifts. */
const DAYS_OF_REST: Readonly<Record<PowerliftingLift, number>> = { squat: 2, bench: 1, deadlift: 3 };
const DAYS_AROUND_MEET = 7;

/** The day without the lifts that haven't recovered; there is always a bench press left. */
export function restedDay(
  day: LiftingDay,
  { log, now, date, profile }: Pick<Today, 'log' | 'now' | 'date' | 'profile'>,
): LiftingDay {
  const wasHeavy = (lift: PowerliftingLift, days: number) => wasHeavyWithin(days, lift, log, now);
  const daysAway = daysToMeet(date, profile) ?? Number.POSITIVE_INFINITY;
  if (Math.abs(daysAway) > DAYS_AROUND_MEET) {
    // On the second of two days in a row nobody squats again beside the day's own lift.
    return day.filter(({ lift, work }, place) => place === 0 || work === 'light' || !wasHeavy(lift, 2));
  }
  const isAfter = daysAway < 0;
  const rested = day.filter(({ lift }) =>
    isAfter ? lift !== 'deadlift' : !wasHeavy(lift, DAYS_OF_REST[lift]),
  );
  return rested.length > 0 ? rested : [isAfter ? light('bench') : heavy('bench')];
}

/** What hurt doesn't count: it is left out for a reason that the user is told. */
function wasHeavyWithin(
  days: number,
  lift: PowerliftingLift,
  log: readonly SetEvent[],
  now: string,
): boolean {
  const sinceMs = Date.parse(now) - (days - 0.5) * MS_PER_DAY;
  return performedSets(log, now).some(({ exerciseId, occurredAtUtc, painReported }) => {
    const movement = powerliftingMovement(exerciseId);
    const isLift = movement?.lift === lift && movement.role !== 'variation';
    return isLift && !painReported && Date.parse(occurredAtUtc) >= sinceMs;
  });
}

/** Sessions that tell where in the week the lifter stands. */
const SESSIONS_COMPARED = 4;

/** The day after the one that was trained last, by what the last sessions began with. */
export function nextLiftingDay(
  log: readonly SetEvent[],
  { date, now, profile }: Pick<Today, 'date' | 'now' | 'profile'>,
  daysPerWeek: number,
  benchOnly: boolean,
  isPossible: (lift: PowerliftingLift) => boolean = () => true,
): LiftingDay {
  const most = WEEKS.length;
  const week = benchOnly ? BENCH_WEEK : (WEEKS[Math.min(most, Math.max(1, daysPerWeek)) - 1] ?? BENCH_WEEK);
  const last = lastSessions(log, now);
  const fits = week.map((_, next) =>
    last.reduce((total, session, ago) => {
      const day = week[(next - 1 - ago + week.length * SESSIONS_COMPARED) % week.length];
      // What isn't possible was left out, so that the day began with its next lift.
      const first = day?.find(({ lift }) => isPossible(lift)) ?? day?.[0];
      return total + (first ? likeness(first, session) / 2 ** ago : 0);
    }, 0),
  );
  // After a single session two days may fit; the week goes on rather than begin anew.
  const next = last.length > 0 ? fits.lastIndexOf(Math.max(...fits)) : 0;
  const day = week[next] ?? [];
  const following = week[(next + 1) % week.length] ?? [];
  const isTooSoon =
    (liftsTomorrow({ date, profile }) && isHelperOf(day, following)) ||
    wasLegsYesterday(day, last[0], Date.parse(now));
  return isTooSoon ? following : day;
}

export const liftsTomorrow = ({ date, profile }: Pick<Today, 'date' | 'profile'>): boolean =>
  profile.scheduledWeekdays.includes(weekdayOf(shiftDate(date, 1)));

/** Where no day of rest parts a lift from the exercise that helps it, the lift itself comes in its place. */
const isHelperOf = ([helper]: LiftingDay, [main]: LiftingDay): boolean =>
  helper?.work === 'variation' && main?.work === 'heavy' && helper.lift === main.lift;

/** A bench press on the next day harms nobody. */
const wasLegsYesterday = ([first]: LiftingDay, last: Session | undefined, nowMs: number): boolean =>
  first !== undefined &&
  first.lift !== 'bench' &&
  first.lift === last?.firstLift &&
  nowMs - last.atMs < 1.5 * MS_PER_DAY;

type Session = {
  readonly atMs: number;
  readonly firstLift: PowerliftingLift | undefined;
  /** Whether it began with an exercise that helps the lift. */
  readonly isVariation: boolean;
  /** Whether most of it was for the upper body. */
  readonly isUpper: boolean;
};

const OTHER_FORM = 0.9;

/** A day whose lift wasn't possible was trained all the same, with other exercises for its muscles. */
function likeness({ lift, work }: LiftPart, { firstLift, isUpper, isVariation }: Session): number {
  if (firstLift) return firstLift !== lift ? 0 : isVariation === (work === 'variation') ? 1 : OTHER_FORM;
  return isUpper === (lift === 'bench') ? 0.5 : 0;
}

/** The latest first. */
function lastSessions(log: readonly SetEvent[], now: string): Session[] {
  const sets = performedSets(log, now).flatMap(({ sessionId, exerciseId, kind, occurredAtUtc }) => {
    const exercise = kind === 'working' ? exerciseById(exerciseId) : undefined;
    return exercise && isStrengthWork(exercise) ? [{ sessionId, exercise, occurredAtUtc }] : [];
  });
  return [...groupBy(sets, ({ sessionId }) => sessionId).values()]
    .reverse()
    .slice(0, SESSIONS_COMPARED)
    .map((session) => {
      const [first] = session.flatMap(({ exercise }) => {
        const movement = powerliftingMovement(exercise.id);
        return movement?.lift ? [movement] : [];
      });
      const upper = session.filter(({ exercise }) => UPPER_BODY.includes(mainMuscle(exercise)));
      return {
        atMs: Date.parse(session.at(-1)?.occurredAtUtc ?? now),
        firstLift: first?.lift ?? undefined,
        isVariation: first?.role === 'variation',
        isUpper: 2 * upper.length > session.length,
      };
    });
}

const UPPER_BODY: readonly (MuscleId | undefined)[] = SPLIT_TEMPLATES.upper_lower[0]?.muscles ?? [];
