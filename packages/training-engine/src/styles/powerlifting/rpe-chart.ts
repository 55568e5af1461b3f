import { clamp, finite } from '../../basics/numbers';
import { estimateOneRepMax } from '../../load/one-rep-max';

/**
 * Percent of the one-rep max for a set, by half steps of how far it is from a maximal single: each further rep and
 * each RPE point less is one whole step.
 */
export const RPE_PERCENT_CHART: readonly number[] = Object.freeze([
  100, 97.8, 95.5, 93.9, 92.2, 90.7, 89.2, 87.8, 86.3, 85, 83.7, 82.4, 81.1, 79.9, 78.6, 77.4, 76.2, 75.1,
  73.9, 72.3, 70.7, 69.4, 68, 66.7, 65.3, 64, 62.6, 61.3, 59.9,
]);

const LAST_POSITION = RPE_PERCENT_CHART.length - 1;
const MOST_REPS_BY_CHART = 10;
/** Without a rating only short sets are read as all-out ones. */
const MOST_REPS_UNRATED = 5;
const MOST_REPS_ESTIMATED = 12;

/** The share of the one-rep max that allows these reps at this effort, 0.599 to 1. */
export function rpePercent(reps: number, rpe: number): number {
  const stepsFromMax = 10 - clamp(rpe, 5, 10) + clamp(Math.round(reps), 1, 15) - 1;
  const position = Math.min(stepsFromMax * 2, LAST_POSITION);
  const below = Math.floor(position);
  const percent = percentAt(below) + (percentAt(below + 1) - percentAt(below)) * (position - below);
  return percent / 100;
}

export const loadForRpe = (e1rmKg: number, reps: number, rpe: number): number =>
  e1rmKg * rpePercent(reps, rpe);

/** The one-rep max that a set shows, in kg; 0 when nothing was lifted. */
export function powerliftingE1rm(loadKg: number, reps: number, rpe?: number | null): number {
  if (!(loadKg > 0 && reps > 0)) return 0;
  const isRated = finite(rpe);
  if (isRated && reps <= MOST_REPS_BY_CHART) return loadKg / rpePercent(reps, rpe);
  if (!isRated && reps <= MOST_REPS_UNRATED) return loadKg / rpePercent(reps, 10);
  const reserve = isRated ? Math.max(0, 10 - rpe) : null;
  return estimateOneRepMax(loadKg, Math.min(reps, MOST_REPS_ESTIMATED), reserve);
}

const percentAt = (position: number): number => RPE_PERCENT_CHART[Math.min(position, LAST_POSITION)] ?? 0;
