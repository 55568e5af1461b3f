import { median } from '../../basics/numbers';

/** A digit too many makes a load ten times as heavy; nobody becomes three times as strong in some weeks. */
const SLIP_FACTOR = 3;

/** Without the values that only a slip of the finger can have made. */
export function withoutSlips<Entry extends { readonly kg: number }>(
  entries: readonly Entry[],
): readonly Entry[] {
  const mostKg = SLIP_FACTOR * median(entries.map(({ kg }) => kg));
  return entries.filter(({ kg }) => kg <= mostKg);
}
