/**
 * The order of moments, ids and names in small letters, the same on every device: where two texts first differ in a
 * digit or a small letter, that decides. Only other texts are left to the device's language.
 */
export function localeOrder(a: string, b: string): number {
  if (a === b) return 0;
  const shorter = Math.min(a.length, b.length);
  for (let index = 0; index < shorter; index++) {
    const left = a.charCodeAt(index);
    const right = b.charCodeAt(index);
    if (left === right) continue;
    if (isPlain(left) && isPlain(right)) return left < right ? -1 : 1;
    break;
  }
  return a.localeCompare(b);
}

/** The order of the characters' numbers, for ids alone. */
export function plainOrder(a: string, b: string): number {
  if (a === b) return 0;
  return a < b ? -1 : 1;
}

const isPlain = (unit: number): boolean => (unit >= 48 && unit <= 57) || (unit >= 97 && unit <= 122);
