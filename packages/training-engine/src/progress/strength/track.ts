import type { LocalizedText, SetEvent } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { DAY_MS, mean, median } from '../../basics/numbers';

/** "untold": too little is known of how it goes. */
export type TrackStatus = 'up' | 'down' | 'steady' | 'untold' | 'new' | 'none';

/** An exercise's best in the last four weeks, and in the four before them; null where it had none. */
export type ProgressionItem = {
  readonly exerciseId: string;
  readonly from: number | null;
  readonly to: number;
  readonly unit: 'kg' | 'min' | 's/km' | 's';
  /** Whether more is better. */
  readonly better: boolean;
};

/** How one kind of training has gone over eight weeks. */
export type ProgressionTrack = {
  readonly kind: 'strength' | 'endurance' | 'mobility';
  readonly status: TrackStatus;
  /** Oldest first. */
  readonly weekly: readonly number[];
  readonly items: readonly ProgressionItem[];
  readonly headline: LocalizedText;
};

/** A finished set, its exercise if the catalog has it, and how long ago it was done. */
export type TrackSet = {
  readonly set: SetEvent;
  readonly exercise: ExerciseRecord | undefined;
  readonly ageMs: number;
};

/** Something measured. */
export type Point = { readonly ageMs: number; readonly value: number };

export const TRACK_WEEKS = 8;
export const TRACK_MS = TRACK_WEEKS * 7 * DAY_MS;

/** A change of just the threshold is none; the last bits of a number don't make it one. */
const TOLERANCE = 1e-9;

/** Where a track goes, by the middle one of its changes. */
export function statusOf(changes: readonly number[], hasItems: boolean, threshold = 0.02): TrackStatus {
  if (changes.length === 0) return hasItems ? 'new' : 'none';
  const change = median(changes);
  if (change > threshold + TOLERANCE) return 'up';
  return change < -threshold - TOLERANCE ? 'down' : 'steady';
}

/** How much more the second is, as a fraction; nothing where there is nothing to compare with. */
export const changeFrom = (from: number | null, to: number): readonly number[] =>
  from ? [to / from - 1] : [];

/** 0 is the oldest week. */
export const weekOf = ({ ageMs }: { readonly ageMs: number }): number =>
  TRACK_WEEKS - 1 - Math.floor(ageMs / (7 * DAY_MS));

/** Whether it belongs to the last four weeks; else it does to the four before them. */
export const isLate = (point: { readonly ageMs: number }): boolean => weekOf(point) >= TRACK_WEEKS / 2;

/** The sum of each week. */
export function weeklySums(points: readonly Point[]): readonly number[] {
  const sums = Array.from({ length: TRACK_WEEKS }, () => 0);
  for (const point of points) sums[weekOf(point)] = (sums[weekOf(point)] ?? 0) + point.value;
  return sums;
}

/** The best of the last four weeks and of those before; nothing when the exercise has rested since. */
export function compareBests(
  points: readonly Point[],
  round: (value: number) => number,
  bestOf: (...values: readonly number[]) => number = Math.max,
): readonly Pick<ProgressionItem, 'from' | 'to'>[] {
  const bestWhere = (late: boolean) => {
    const values = points.filter((point) => isLate(point) === late).map(({ value }) => value);
    return values.length > 0 ? round(bestOf(...values)) : null;
  };
  const to = bestWhere(true);
  return to === null ? [] : [{ from: bestWhere(false), to }];
}

/** One outing of a month that was missed is no loss yet. */
const SLIGHT_LOSS = 1 / 3 + TOLERANCE;

/** The minutes of a week in the last four weeks against those before, apart from weeks in which nobody trained at all. */
export function compareMinutes(
  weeklyMinutes: readonly number[],
  sets: readonly TrackSet[],
): { readonly earlier: number; readonly recent: number; readonly changes: readonly number[] } {
  const trained = new Set(sets.map(weekOf));
  const half = TRACK_WEEKS / 2;
  const usual = (isHalf: (week: number) => boolean) => {
    const weeks = weeklyMinutes.filter((_, week) => trained.has(week) && isHalf(week));
    return weeks.length > 0 ? mean(weeks) : 0;
  };
  const [earlier, recent] = [usual((week) => week < half), usual((week) => week >= half)];
  const changes = changeFrom(earlier, recent).map((change) =>
    change < 0 && change >= -SLIGHT_LOSS ? 0 : change,
  );
  return { earlier, recent, changes };
}
