/** A share of a whole, limited to 0 to 1. What is no finite number counts as 0. */
export function fraction(value: number): number {
  return Number.isFinite(value) ? Math.min(1, Math.max(0, value)) : 0;
}
