/** Places are written as flat lists of numbers, x, y, x, y … as in a path. */

export function pairs(numbers: readonly number[]): (readonly [x: number, y: number])[] {
  return numbers.flatMap((x, index) => (index % 2 ? [] : [[x, numbers[index + 1] ?? 0] as const]));
}

/** The third is an angle or a radius. */
export function triples(numbers: readonly number[]): (readonly [x: number, y: number, third: number])[] {
  return numbers.flatMap((x, index) =>
    index % 3 ? [] : [[x, numbers[index + 1] ?? 0, numbers[index + 2] ?? 0] as const],
  );
}
