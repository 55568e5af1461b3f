import { mean } from '../basics/numbers';

const FEWEST_VALUES = 4;
/** Up to a twentieth, either way, is no change. */
const FLAT_CHANGE = 0.05;

/** Where a short series goes, oldest first, by the means of its halves; null when it can't tell. */
export function trendDirection(values: readonly number[]): 'up' | 'down' | 'flat' | null {
  if (values.length < FEWEST_VALUES) return null;
  const half = Math.floor(values.length / 2);
  const earlier = mean(values.slice(0, half));
  const later = mean(values.slice(-half));
  if (earlier <= 0) return later > 0 ? 'up' : null;
  const change = (later - earlier) / earlier;
  if (change > FLAT_CHANGE) return 'up';
  return change < -FLAT_CHANGE ? 'down' : 'flat';
}
