import type { Spot } from '../../../ui/charts/trend-geometry';

/** A weight and its day, with the time of day as its fraction. */
export type WeightPoint = { readonly x: number; readonly y: number };

/** Where the points and the goal's line stand, in layout pixels. */
export type WeightGeometry = {
  readonly spots: readonly Spot[];
  readonly goalY: number | undefined;
  /** The ends of the goal's line. */
  readonly left: number;
  readonly right: number;
};

/** Points run from the oldest to the newest, and there is at least one. Time runs from left to right here. */
export function weightGeometry(
  points: readonly WeightPoint[],
  goal: number | undefined,
  width: number,
  height: number,
): WeightGeometry {
  const values = points.map(({ y }) => y).concat(goal ?? []);
  const low = Math.min(...values);
  const high = Math.max(...values);
  const span = Math.max(LEAST_SPAN, high - low);
  const bottom = low - ROOM_BEYOND * span;
  const top = high + ROOM_BEYOND * span;
  const plotHeight = height - MARGIN.top - MARGIN.bottom;
  const heightOf = (value: number) => MARGIN.top + ((top - value) / (top - bottom)) * plotHeight;

  const plotWidth = Math.max(1, width - MARGIN.left - MARGIN.right);
  const start = points[0]?.x ?? 0;
  const end = points.at(-1)?.x ?? 0;
  // Weights of one day stay close to each other.
  const days = Math.floor(end) === Math.floor(start) ? 1 : end - start;
  return {
    spots: points.map(({ x, y }) => ({
      x: MARGIN.left + (points.length === 1 ? 0.5 : (x - start) / days) * plotWidth,
      y: heightOf(y),
    })),
    goalY: goal === undefined ? undefined : heightOf(goal),
    left: MARGIN.left,
    right: MARGIN.left + plotWidth,
  };
}

/** Moves two labels apart that would cover each other, each by half of what is missing. */
export function apart(one: number, other: number, distance: number): readonly [number, number] {
  const missing = distance - Math.abs(one - other);
  if (missing <= 0) return [one, other];
  const shift = (one > other ? missing : -missing) / 2;
  return [one + shift, other - shift];
}

/** The labels stand at the end, the dates below. */
const MARGIN = { top: 14, bottom: 24, left: 8, right: 44 };

/** Small changes stay small. */
const LEAST_SPAN = 0.5;

/** Room above the highest and below the lowest value, as a share of their distance. */
const ROOM_BEYOND = 0.15;
