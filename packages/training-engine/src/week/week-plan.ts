import type { TrainingMix, TrainingProfile } from '@velmo/contracts';
import { distanceToNearest, nextWeekday, previousWeekday, WEEKDAYS } from '../basics/weekdays';
import { activeCareMode, isCareFirst } from '../care/active-care-mode';
import { olderAdult } from '../profile/formula';
import { liftingDays, trainsForCardio } from '../profile/lifting-days';
import { selectSplit } from '../profile/splits';
import { type HybridDay, runningWeek } from './hybrid-running';
import { resolveTrainingMix } from './mix';

/** What a weekday is for; the marks stand only where they hold. */
export type WeekPlanDay = {
  /** 0 is Sunday. */
  readonly weekday: number;
  readonly kind: 'lift' | 'care' | 'cardio' | 'functional' | 'mobility' | 'stretch' | 'rest';
  /** Of a lifting day: whether it may train the legs. */
  readonly legDay?: boolean;
  readonly cardioStyle?: TrainingMix['cardioStyle'];
  /** Intervals were wanted, but every free day comes right before a leg day. */
  readonly downgraded?: true;
  /** Intervals were wanted, but the week has enough of them. */
  readonly capped?: true;
  /** The day's cardio carries a mobility session too. */
  readonly withMobility?: true;
  /** Of a program of running: what the day's cardio is. */
  readonly run?: NonNullable<HybridDay['run']>;
  /** Of who trains for cardio: the day is one of their own, and as long. */
  readonly minutes?: number;
};

const LEG_MUSCLES: readonly string[] = ['quadriceps', 'hamstrings', 'glutes'];

/** What each weekday of the user's week is for, Sunday first. */
export function planTrainingWeek(profile: TrainingProfile, now?: string): WeekPlanDay[] {
  const mix = resolveTrainingMix(profile, now);
  const care = activeCareMode(profile);
  const inCare = isCareFirst(profile);
  const week = scheduledWeek(profile);
  const maxIntervalDays = inCare ? 0 : maxIntervalDaysPerWeek(profile, now);
  const wantsIntervals = mix.cardioStyle === 'intervals' && !inCare;
  const isForCardio = trainsForCardio(profile) && !inCare;
  const runs = inCare || isForCardio ? undefined : runningWeek(profile, now);
  // Seated, the arms lift on each day, and do the cardio too.
  const isOnArms = profile.adaptiveLimits?.seatedOnly === true;

  if (isForCardio) toCardio(week, profile, wantsIntervals ? maxIntervalDays : 0);
  for (const { weekday, lift, run } of runs ?? []) {
    if (run && !lift) week[weekday] = { weekday, kind: 'cardio', run, cardioStyle: RUN_STYLES[run] };
  }
  if (care?.plan === 'alongside') repeat(Math.min(4, care.sessionsPerWeek), () => place(week, 'care'));
  // Who trains for cardio has some of those days among their own.
  const cardioDays = week.filter(({ kind }) => kind === 'cardio').length;
  repeat(runs ? 0 : Math.min(4, mix.cardioDaysPerWeek) - cardioDays, () =>
    wantsIntervals
      ? placeIntervals(week, maxIntervalDays)
      : place(week, 'cardio', { cardioStyle: 'zone2' }, undefined, isOnArms),
  );
  if (!inCare) repeat(Math.min(3, mix.functionalSessionsPerWeek), () => placeFunctional(week));
  // One day of each week stays free.
  const isLastFree = () => freeDays(week).length === 1;
  repeat(
    Math.min(3, mix.mobilitySessionsPerWeek),
    () => (isLastFree() && joinToCardio(week)) || place(week, 'mobility') || joinToCardio(week),
  );
  repeat(Math.min(3, mix.stretchSessionsPerWeek), () => place(week, 'stretch'));
  return week;
}

/** Hard intervals ask for more recovery from beginners and older adults. */
export function maxIntervalDaysPerWeek(
  profile: Pick<TrainingProfile, 'experience' | 'birthYear'>,
  now?: string,
): 1 | 2 {
  return profile.experience === 'beginner' || olderAdult(profile, now) ? 1 : 2;
}

function scheduledWeek(profile: TrainingProfile): WeekPlanDay[] {
  const { slots } = selectSplit(profile);
  const legDay =
    slots.length === 0 || slots.some(({ muscles }) => muscles.some((muscle) => LEG_MUSCLES.includes(muscle)));
  return WEEKDAYS.map((weekday) => {
    if (!profile.scheduledWeekdays.includes(weekday)) return { weekday, kind: 'rest' };
    return isCareFirst(profile) ? { weekday, kind: 'care' } : { weekday, kind: 'lift', legDay };
  });
}

const RUN_STYLES = { long: 'zone2', easy: 'zone2', quality: 'intervals' } as const;

/**
 * Who trains for cardio does it on their training days, but for some that are for strength: the second one, and of two
 * one half a week later. Where that leaves no day for hard cardio, strength begins the week.
 */
function toCardio(week: WeekPlanDay[], profile: TrainingProfile, intervalDays: number): void {
  const trained = week.filter(({ kind }) => kind === 'lift').map(({ weekday }) => weekday);
  const liftedFrom = (first: number) =>
    Array.from(
      { length: liftingDays(profile, profile.daysPerWeek) },
      (_, index) => trained[first + index * Math.floor(trained.length / 2)],
    );
  const leavesHardDay = (lifted: readonly (number | undefined)[]) =>
    trained.some((day) => !lifted.includes(day) && !lifted.includes(nextWeekday(day)));
  const lifted = [1, 0].map(liftedFrom).find(leavesHardDay) ?? liftedFrom(1);
  const forCardio = trained.filter((weekday) => !lifted.includes(weekday));
  const { durationMinutes: minutes } = profile;
  for (const weekday of forCardio) week[weekday] = { weekday, kind: 'cardio', cardioStyle: 'zone2', minutes };
  // Hard days rest on steady ones.
  repeat(Math.min(intervalDays, Math.max(1, forCardio.length - 1)), () => {
    const weekday = forCardio.find(
      (day) => week[day]?.cardioStyle === 'zone2' && isFitForHardWork(week, day),
    );
    if (weekday === undefined) return false;
    week[weekday] = { weekday, kind: 'cardio', cardioStyle: 'intervals', minutes };
    return true;
  });
}

/** Runs a placement so many times, or until it finds no room. */
function repeat(times: number, placeOne: () => boolean): void {
  for (let count = 0; count < times && placeOne(); count++);
}

/** Gives the free day farthest from all others a purpose; false when there is none among the candidates. */
function place(
  week: WeekPlanDay[],
  kind: WeekPlanDay['kind'],
  marks: Partial<WeekPlanDay> = {},
  candidates: readonly number[] = freeDays(week),
  isStraining = kind === 'care',
): boolean {
  const busy = week.filter((day) => day.kind !== 'rest').map(({ weekday }) => weekday);
  const [first, ...others] = candidates;
  if (first === undefined) return false;
  // What looks after a part of the body asks something of it too: three such days in a row are one too many.
  const strained = (day: number) =>
    isStraining
      ? [previousWeekday(day), nextWeekday(day)].filter(
          (next) => isOnMuscles(week[next]) || week[next]?.kind === kind,
        ).length
      : 0;
  const isBetter = (day: number, than: number) =>
    distanceToNearest(day, busy) - distanceToNearest(than, busy) || strained(than) - strained(day);
  const farthest = others.reduce((best, day) => (isBetter(day, best) > 0 ? day : best), first);
  week[farthest] = { weekday: farthest, kind, ...marks };
  return true;
}

const isOnMuscles = (day: WeekPlanDay | undefined): boolean => day?.kind === 'lift' || day?.kind === 'care';

function placeIntervals(week: WeekPlanDay[], maxIntervalDays: number): boolean {
  const hasRoom = week.filter(({ cardioStyle }) => cardioStyle === 'intervals').length < maxIntervalDays;
  const free = freeDays(week);
  const fit = free.filter((day) => isFitForHardWork(week, day));
  if (hasRoom && fit.length > 0) return place(week, 'cardio', { cardioStyle: 'intervals' }, fit);
  const isBeforeLegsOnly = hasRoom && free.every((day) => isBeforeLegs(week, day));
  return place(week, 'cardio', {
    cardioStyle: 'zone2',
    ...(isBeforeLegsOnly ? { downgraded: true } : { capped: true }),
  });
}

function placeFunctional(week: WeekPlanDay[]): boolean {
  const fit = freeDays(week).filter((day) => isFitForHardWork(week, day));
  return fit.length > 0 ? place(week, 'functional', {}, fit) : place(week, 'functional');
}

/** When no day is free, the first cardio day without mobility work takes it along: the long run's, or no other would look as long. */
function joinToCardio(week: WeekPlanDay[]): boolean {
  const open = week.filter(({ kind, withMobility }) => kind === 'cardio' && !withMobility);
  const day = open.find(({ run }) => run === 'long') ?? open[0];
  if (day) week[day.weekday] = { ...day, withMobility: true };
  return day !== undefined;
}

const freeDays = (week: readonly WeekPlanDay[]): number[] =>
  week.filter(({ kind }) => kind === 'rest').map(({ weekday }) => weekday);

const isBeforeLegs = (week: readonly WeekPlanDay[], weekday: number): boolean =>
  week[nextWeekday(weekday)]?.legDay === true;

/** Neither right before a leg day nor beside a day of intervals. */
const isFitForHardWork = (week: readonly WeekPlanDay[], weekday: number): boolean =>
  !isBeforeLegs(week, weekday) &&
  [previousWeekday(weekday), nextWeekday(weekday)].every((day) => week[day]?.cardioStyle !== 'intervals');
