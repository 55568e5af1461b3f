import type { TrainingProfile } from '@velmo/contracts';
import { DAY_MS } from '../basics/numbers';
import { leastRepsInReserve, type ResolvedTrainingFormula } from './formula';

/** When the load of an exercise moves, and by how much. */
export type ProgressionPolicy = {
  /** Sessions at the top of the rep range before the load goes up. */
  readonly sessionsToProgress: number;
  /** Whether those sessions must also have felt comfortable. */
  readonly requireComfortableEffort: boolean;
  readonly incrementMultiplier: number;
  readonly deloadAfterMissedSessions: number;
  readonly deloadFraction: number;
};

/** Where a week stands in its cycle of training. */
export type PeriodizationPhase = {
  readonly active: boolean;
  /** Counted from 0. */
  readonly week: number;
  readonly weeks: number;
  /** A lighter week. */
  readonly deload: boolean;
  /** Reps in reserve; null leaves the formula's own. */
  readonly targetRir: number | null;
  readonly volumeMultiplier: number;
};

type WaveInput = {
  readonly formula: Pick<
    ResolvedTrainingFormula,
    'periodization' | 'defaultWave' | 'mesocycleWeeks' | 'deloadUntilUtc'
  >;
  readonly now: string;
  /** Training weeks so far, which move the built-in wave. */
  readonly trainingWeek?: number | undefined;
  /** When the user's own wave began. */
  readonly startedAtUtc?: string | undefined;
  readonly experience: TrainingProfile['experience'];
  readonly birthYear?: number | undefined;
};

export const DEFAULT_PROGRESSION_POLICY: ProgressionPolicy = Object.freeze({
  sessionsToProgress: 2,
  requireComfortableEffort: false,
  incrementMultiplier: 1,
  deloadAfterMissedSessions: 2,
  deloadFraction: 0.1,
});

const WEEK_MS = 7 * DAY_MS;
/** The built-in wave needs room to rise before its lighter week. */
const LEAST_DEFAULT_WAVE_WEEKS = 4;
const NO_WAVE: PeriodizationPhase = Object.freeze({
  active: false,
  week: 0,
  weeks: 0,
  deload: false,
  targetRir: null,
  volumeMultiplier: 1,
});

export function progressionPolicy(
  formula: Pick<
    ResolvedTrainingFormula,
    'progressionPace' | 'loadIncrementMultiplier' | 'deloadAfterMissedSessions' | 'deloadFraction'
  >,
): ProgressionPolicy {
  return {
    sessionsToProgress: formula.progressionPace === 'fast' ? 1 : 2,
    requireComfortableEffort: formula.progressionPace === 'conservative',
    incrementMultiplier: formula.loadIncrementMultiplier,
    deloadAfterMissedSessions: formula.deloadAfterMissedSessions,
    deloadFraction: formula.deloadFraction,
  };
}

/** The effort and volume of this week: effort rises over a cycle and ends in a lighter week. */
export function periodizationPhase(input: WaveInput): PeriodizationPhase {
  const { formula, now, trainingWeek } = input;
  const { deloadUntilUtc, mesocycleWeeks: weeks } = formula;
  if (deloadUntilUtc !== undefined && Date.parse(now) < Date.parse(deloadUntilUtc)) return lighterWeek(0, 1);
  if (formula.periodization === 'rirWave') return ownWave(input);

  const hasWave = formula.defaultWave && weeks >= LEAST_DEFAULT_WAVE_WEEKS;
  if (!hasWave || trainingWeek === undefined || !Number.isFinite(trainingWeek)) return NO_WAVE;
  const week = Math.floor(Math.max(0, trainingWeek)) % weeks;
  return week === weeks - 1 ? lighterWeek(week, weeks) : risingWeek(week, weeks, 1, 1);
}

/** The wave that the user switched on, in which volume rises too. */
function ownWave({ formula, now, startedAtUtc, ...user }: WaveInput): PeriodizationPhase {
  const { mesocycleWeeks: weeks } = formula;
  const week = weeksBetween(startedAtUtc, now) % weeks;
  if (week === weeks - 1) return lighterWeek(week, weeks);
  return risingWeek(week, weeks, leastRepsInReserve(user, now), Math.min(1.3, 1 + 0.1 * week));
}

const lighterWeek = (week: number, weeks: number): PeriodizationPhase => ({
  active: true,
  week,
  weeks,
  deload: true,
  targetRir: 4,
  volumeMultiplier: 0.5,
});

const risingWeek = (
  week: number,
  weeks: number,
  leastRir: number,
  volumeMultiplier: number,
): PeriodizationPhase => ({
  active: true,
  week,
  weeks,
  deload: false,
  targetRir: Math.max(leastRir, 3 - week),
  volumeMultiplier,
});

/** Whole weeks; 0 when the start is unknown or still to come. */
function weeksBetween(start: string | undefined, now: string): number {
  const weeks = Math.floor((Date.parse(now) - Date.parse(start ?? '')) / WEEK_MS);
  return Math.max(0, weeks || 0);
}
