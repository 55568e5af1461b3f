/** How many items two lists begin with in common. A log grows at its end, so what is made of the rest still holds. */
export function sameStart(before: readonly unknown[], after: readonly unknown[]): number {
  const shorter = Math.min(before.length, after.length);
  let count = 0;
  while (count < shorter && before[count] === after[count]) count += 1;
  return count;
}
