import { clamp, MS_PER_DAY, median, round1, type SetEvent } from '@velmo/contracts';
import type { HealthObservation } from '../../../state/records/health-observation';
import { type CardioOuting, cardioOutings, isGaitExercise } from './cardio-outings';
import { type FitnessBand, fitnessBand } from './fitness-bands';

type Point = { readonly x: number; readonly y: number };

/** How much oxygen the user's body can take up, in ml per kg and minute, as far as walks and runs tell. */
export type CardioFitnessEstimate = {
  readonly vo2max: number;
  /** What the last outings alone would say at the least and at the most. */
  readonly low: number;
  readonly high: number;
  /** How many outings told something. */
  readonly outings: number;
  readonly restingHrSource: 'watch' | 'typical';
  /** Null while the sex is unknown. */
  readonly band: FitnessBand | null;
  /** Each outing by its time in milliseconds. */
  readonly points: readonly Point[];
};

const WINDOW_DAYS = 120;
/** The newest outings, which the estimate is made of. */
const COUNTED_OUTINGS = 5;
const SHORTEST_SECONDS = 600;

const TYPICAL_RESTING_HR = 70;
const RESTING_HR_DAYS = 14;
const FEWEST_RESTING_HR = 3;

const STEEPEST_PERCENT = 15;
/** Metres a minute: from here on everybody runs. */
const RUNNING_SPEED = 134;
/** Who says so runs from here on. */
const SLOW_RUNNING_SPEED = 100;
/** ml of oxygen per kg and minute that a resting body takes. */
const RESTING_OXYGEN = 3.5;

/** Outside of these an answer says nothing: the outing was too easy, too hard, or typed wrongly. */
const CREDIBLE = {
  age: [18, 100],
  restingHr: [35, 100],
  speed: [50, 400],
  reserveShare: [0.5, 0.95],
  vo2max: [15, 80],
} as const satisfies Record<string, readonly [number, number]>;

/** The answer of the newest outings together; null when none of the last months tells enough. */
export function estimateCardioFitness({
  events,
  now,
  age,
  sex,
  restingHr,
}: {
  /** The user's own. */
  readonly events: readonly SetEvent[];
  readonly now: string;
  readonly age: number | null | undefined;
  readonly sex?: 'male' | 'female' | undefined;
  readonly restingHr: number | null;
}): CardioFitnessEstimate | null {
  if (!isCredible(age, 'age')) return null;
  const isMeasured = isCredible(restingHr, 'restingHr');
  const pulse = isMeasured ? restingHr : TYPICAL_RESTING_HR;
  const points = recentOutings(events, now).flatMap((outing) => {
    const y = outingVo2max(outing, age, pulse);
    return y === null ? [] : [{ x: Date.parse(outing.at), y }];
  });
  if (points.length === 0) return null;

  const newest = points.slice(-COUNTED_OUTINGS).map(({ y }) => y);
  const vo2max = Math.round(median(newest));
  return {
    vo2max,
    low: Math.floor(Math.min(...newest)),
    high: Math.ceil(Math.max(...newest)),
    outings: points.length,
    restingHrSource: isMeasured ? 'watch' : 'typical',
    band: sex ? fitnessBand(vo2max, age, sex) : null,
    points,
  };
}

/** What is missing for an estimate: the age, outings that are hard enough, or any that can be read. */
export function cardioFitnessGap({
  events,
  now,
  age,
}: {
  readonly events: readonly SetEvent[];
  readonly now: string;
  readonly age: number | null | undefined;
}): 'age' | 'easy' | 'data' {
  if (typeof age !== 'number' || !(age >= 13 && age <= 100)) return 'age';
  return recentOutings(events, now).some(isMeasuredOuting) ? 'easy' : 'data';
}

/** What one outing says, from the oxygen that it took and how hard the heart worked for that. */
export function outingVo2max(outing: CardioOuting, age: number, restingHr: number): number | null {
  if (!isCredible(age, 'age') || !isCredible(restingHr, 'restingHr') || !isMeasuredOuting(outing))
    return null;
  const speed = outing.meters / (outing.seconds / 60);
  const incline = outing.incline ?? 0;
  if (!isCredible(speed, 'speed') || incline < 0 || incline > STEEPEST_PERCENT) return null;

  const saysRun = /run|jog/.test(outing.exerciseId);
  const runs = speed >= RUNNING_SPEED || (saysRun && speed >= SLOW_RUNNING_SPEED);
  const reserveShare = (outing.avgHr - restingHr) / (maxHeartRate(age) - restingHr);
  if (!isCredible(reserveShare, 'reserveShare')) return null;
  const vo2max = RESTING_OXYGEN + (oxygenCost(speed, incline / 100, runs) - RESTING_OXYGEN) / reserveShare;
  return isCredible(vo2max, 'vo2max') ? round1(vo2max) : null;
}

/** ml per kg and minute, at a speed in metres a minute and a grade as a fraction. */
export function oxygenCost(speed: number, grade: number, running: boolean): number {
  const climb = speed * clamp(grade, 0, STEEPEST_PERCENT / 100);
  return RESTING_OXYGEN + (running ? 0.2 * speed + 0.9 * climb : 0.1 * speed + 1.8 * climb);
}

export const maxHeartRate = (age: number): number => 208 - 0.7 * age;

/** The usual resting pulse of the last two weeks; null while the watch has told too little. */
export function recentRestingHr(
  observations: readonly HealthObservation[] | undefined,
  now: string,
): number | null {
  const values = (observations ?? [])
    .filter(({ kind, start }) => kind === 'resting_hr' && isWithinDays(start, RESTING_HR_DAYS, now))
    .map(({ value }) => value);
  if (values.length < FEWEST_RESTING_HR) return null;
  const usual = median(values);
  return values.length % 2 === 0 ? Math.round(usual) : usual;
}

const FEWEST_POINTS = 4;
/** Less than this either way is no change. */
const STEADY_CHANGE = 0.03;

/** Where a series goes, from the mean of its first half to that of its last; null when it can't tell. */
export function trendOf(
  points: readonly Point[],
  higherIsBetter = true,
): 'better' | 'worse' | 'steady' | null {
  if (points.length < FEWEST_POINTS) return null;
  const half = Math.floor(points.length / 2);
  const meanOf = (some: readonly Point[]) => some.reduce((sum, { y }) => sum + y, 0) / half;
  const before = meanOf(points.slice(0, half));
  if (before === 0) return null;
  const change = (meanOf(points.slice(-half)) - before) / before;
  if (Math.abs(change) < STEADY_CHANGE) return 'steady';
  return change > 0 === higherIsBetter ? 'better' : 'worse';
}

type MeasuredOuting = CardioOuting & { readonly meters: number; readonly avgHr: number };

/** Whether an outing has the form that an estimate needs, whatever its numbers are. */
const isMeasuredOuting = (outing: CardioOuting): outing is MeasuredOuting =>
  outing.steady &&
  outing.meters !== null &&
  outing.avgHr !== null &&
  outing.seconds >= SHORTEST_SECONDS &&
  isGaitExercise(outing.exerciseId);

const recentOutings = (events: readonly SetEvent[], now: string): readonly CardioOuting[] =>
  cardioOutings(events).filter(({ at }) => isWithinDays(at, WINDOW_DAYS, now));

function isWithinDays(instant: string, days: number, now: string): boolean {
  const agoMs = Date.parse(now) - Date.parse(instant);
  return agoMs >= 0 && agoMs <= days * MS_PER_DAY;
}

function isCredible(value: number | null | undefined, what: keyof typeof CREDIBLE): value is number {
  const [low, high] = CREDIBLE[what];
  return typeof value === 'number' && value >= low && value <= high;
}
