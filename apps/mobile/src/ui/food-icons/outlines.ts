import { hundredths } from './builders';
import { pairs } from './points';

/** Path texts of the outlines that many icons share. */

type Point = readonly [x: number, y: number];

export function roundRect(x: number, y: number, w: number, h: number, r: number): string {
  const right = x + w;
  const bottom = y + h;
  const arc = `A${r} ${r} 0 0 1`;
  return (
    `M${x + r} ${y}H${right - r}${arc} ${right} ${y + r}V${bottom - r}${arc} ${right - r} ${bottom}` +
    `H${x + r}${arc} ${x} ${bottom - r}V${y + r}${arc} ${x + r} ${y}Z`
  );
}

/** A soft closed outline through points, given as x, y, x, y … A point given twice makes a corner. */
export function blob(numbers: readonly number[]): string {
  const points = pairs(numbers);
  return `${throughPoints(points, (index) => points.at(index % points.length), points.length)}Z`;
}

/** A soft open line through points. */
export function curve(numbers: readonly number[]): string {
  const points = pairs(numbers);
  const last = points.length - 1;
  return throughPoints(points, (index) => points[Math.min(last, Math.max(0, index))], last);
}

/** A leaf from its foot to its tip; `bulge` is its width, or how far one side of a half leaf leans out. */
export function leaf(x: number, y: number, tipX: number, tipY: number, bulge: number): string {
  return `M${x} ${y}Q${leafSide(x, y, tipX, tipY, bulge)} ${tipX} ${tipY}Q${leafSide(x, y, tipX, tipY, -bulge)} ${x} ${y}Z`;
}

/** One half of a leaf, for its shade; a negative bulge gives the other half. */
export function halfLeaf(x: number, y: number, tipX: number, tipY: number, bulge: number): string {
  return `M${x} ${y}Q${leafSide(x, y, tipX, tipY, bulge)} ${tipX} ${tipY}Z`;
}

/** A closed ellipse; `hole` winds it the other way, so that it stays empty inside another. */
export function ellipse(cx: number, cy: number, rx: number, ry: number, hole = false): string {
  const arc = `A${rx} ${ry} 0 0 ${hole ? 0 : 1}`;
  return `M${cx - rx} ${cy}${arc} ${cx + rx} ${cy}${arc} ${cx - rx} ${cy}Z`;
}

/** A closed outline with `waves` soft lobes, `depth` units deep. */
export function ruffled(
  cx: number,
  cy: number,
  rx: number,
  ry: number,
  waves: number,
  depth: number,
): string {
  const points = Array.from({ length: 2 * waves }, (_, index) => {
    const angle = (Math.PI * index) / waves;
    const dent = index % 2 ? depth : 0;
    return [hundredths(cx + (rx - dent) * Math.cos(angle)), hundredths(cy + (ry - dent) * Math.sin(angle))];
  });
  return blob(points.flat());
}

/** Straight lines of one slope, `gap` apart, kept where they lie inside an ellipse. */
export function chords(
  [cx, cy, rx, ry]: readonly [cx: number, cy: number, rx: number, ry: number],
  slope: number,
  count: number,
  gap: number,
): string {
  return Array.from({ length: count }, (_, index) => {
    const offset = (index - (count - 1) / 2) * gap;
    // The line y = slope x + offset meets x²/rx² + y²/ry² = 1.
    const a = 1 / rx ** 2 + slope ** 2 / ry ** 2;
    const b = (slope * offset) / ry ** 2;
    const root = b ** 2 - a * (offset ** 2 / ry ** 2 - 1);
    if (root <= 0) return '';
    const end = (sign: number) => {
      const x = (-b + sign * Math.sqrt(root)) / a;
      return `${hundredths(cx + x)} ${hundredths(cy + slope * x + offset)}`;
    };
    return `M${end(-1)}L${end(1)}`;
  }).join('');
}

function leafSide(x: number, y: number, tipX: number, tipY: number, bulge: number): string {
  const length = Math.hypot(tipX - x, tipY - y);
  const outX = ((tipY - y) / length) * bulge;
  const outY = ((x - tipX) / length) * bulge;
  return `${hundredths((x + tipX) / 2 + outX)} ${hundredths((y + tipY) / 2 + outY)}`;
}

function throughPoints(
  points: readonly Point[],
  pointAt: (index: number) => Point | undefined,
  segments: number,
): string {
  const origin: Point = [0, 0];
  const [startX, startY] = points[0] ?? origin;
  let d = `M${startX} ${startY}`;
  for (let index = 0; index < segments; index += 1) {
    const [beforeX, beforeY] = pointAt(index - 1) ?? origin;
    const [fromX, fromY] = pointAt(index) ?? origin;
    const [toX, toY] = pointAt(index + 1) ?? origin;
    const [afterX, afterY] = pointAt(index + 2) ?? origin;
    d +=
      `C${hundredths(fromX + (toX - beforeX) / 6)} ${hundredths(fromY + (toY - beforeY) / 6)}` +
      ` ${hundredths(toX - (afterX - fromX) / 6)} ${hundredths(toY - (afterY - fromY) / 6)} ${toX} ${toY}`;
  }
  return d;
}
