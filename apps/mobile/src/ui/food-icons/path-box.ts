/** Left, top, right, bottom. */
export type Box = readonly [left: number, top: number, right: number, bottom: number];

type Point = readonly [x: number, y: number];

/** How many numbers each command takes. */
const ARGUMENTS: Readonly<Record<string, number>> = {
  M: 2,
  L: 2,
  T: 2,
  H: 1,
  V: 1,
  C: 6,
  S: 4,
  Q: 4,
  A: 7,
  Z: 0,
};

const TOKEN = /[a-z]|-?(?:\d+(?:\.\d+)?|\.\d+)/gi;

/**
 * The box around a path's points. Control points count, so curves may get a little more than they fill;
 * of an arc only the end counts, so whoever draws a round body with arcs gives the box himself.
 */
export function pathBox(d: string): Box {
  const points = pathPoints(d.match(TOKEN) ?? []);
  const xs = points.map(([x]) => x);
  const ys = points.map(([, y]) => y);
  return [Math.min(...xs), Math.min(...ys), Math.max(...xs), Math.max(...ys)];
}

function pathPoints(tokens: readonly string[]): Point[] {
  const points: Point[] = [];
  let command = '';
  let at: Point = [0, 0];
  let start: Point = at;
  for (let next = 0; next < tokens.length; ) {
    const token = tokens[next] ?? '';
    const isLetter = /[a-z]/i.test(token);
    if (isLetter) {
      command = token;
      next += 1;
    }
    const kind = command.toUpperCase();
    const count = ARGUMENTS[kind] ?? 0;
    if (count === 0) {
      at = start;
      if (!isLetter) next += 1;
      continue;
    }
    const numbers = tokens.slice(next, next + count).map(Number);
    next += count;
    const reached = commandPoints(kind, numbers, at, command !== kind);
    points.push(...reached);
    at = reached.at(-1) ?? at;
    if (kind !== 'M') continue;
    start = at;
    command = command === 'M' ? 'L' : 'l';
  }
  return points;
}

function commandPoints(
  kind: string,
  numbers: readonly number[],
  [x, y]: Point,
  isRelative: boolean,
): Point[] {
  const [fromX, fromY] = isRelative ? [x, y] : [0, 0];
  const [first = 0] = numbers;
  if (kind === 'H') return [[fromX + first, y]];
  if (kind === 'V') return [[x, fromY + first]];
  const pairs = kind === 'A' ? numbers.slice(-2) : numbers;
  return pairs.flatMap((number, index) =>
    index % 2 ? [] : [[fromX + number, fromY + (pairs[index + 1] ?? 0)] as const],
  );
}
