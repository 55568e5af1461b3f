import { median } from '../../basics/numbers';

type Point = { readonly x: number; readonly y: number };

export type RobustLine = {
  readonly slope: number;
  /** The value at x = 0. */
  readonly intercept: number;
  /** How far the points usually lie from the line. */
  readonly spread: number;
};

/** The line whose slope is the median of those between all pairs, which odd points hardly move. */
export function robustLine(points: readonly Point[]): RobustLine {
  const slopes = points.flatMap((later, place) =>
    points
      .slice(0, place)
      .filter((earlier) => earlier.x !== later.x)
      .map((earlier) => (later.y - earlier.y) / (later.x - earlier.x)),
  );
  const slope = slopes.length > 0 ? median(slopes) : 0;
  const intercept = median(points.map(({ x, y }) => y - slope * x));
  return {
    slope,
    intercept,
    spread: median(points.map(({ x, y }) => Math.abs(y - (intercept + slope * x)))),
  };
}
