/*
 * Turns a few numbers and a ThreeTone into lists of plain shape records that make up an icon.
 * Outlined bodies get their base copy through a scaled group from inset, while oval and ball
 * compute the smaller shape directly; both ways take the width of the rim from rimWidth. List
 * order is paint order, so the shade has to come before the base that covers it.
 */
import { group, type IconShape, type Parts, path, stroke, turned } from './icon-shape';
import { OUTLINE, PALETTE, type ThreeTone } from './palettes';
import { type Box, pathBox } from './path-box';

/** Light falls from the upper left: each body is drawn in shade, then smaller and up-left in its base. */

export function C(cx: number, cy: number, r: number, fill: string, opacity?: number): IconShape {
  const circle = { t: 'circle', cx: hundredths(cx), cy: hundredths(cy), r: hundredths(r), fill } as const;
  // The opacity key is left out when not given, so no undefined value ends up in the record.
  return opacity === undefined ? circle : { ...circle, opacity };
}

export function E(cx: number, cy: number, rx: number, ry: number, fill: string, rotate?: number): IconShape {
  const ellipse = {
    t: 'ellipse',
    cx: hundredths(cx),
    cy: hundredths(cy),
    rx: hundredths(rx),
    ry: hundredths(ry),
    fill,
  } as const;
  // Zero counts as no turn, so an unturned ellipse carries no rotate key.
  return rotate ? { ...ellipse, rotate } : ellipse;
}

/** Shrinks a body towards its upper left, which leaves the rim of shade. */
export function inset([left, top, right, bottom]: Box): string {
  const width = right - left;
  const height = bottom - top;
  const size = Math.max(width, height);
  // The fixed point lies 20% in from the upper left, so the far edge of the longer side moves by
  // exactly the rim. A box 56 wide and 50 high has its rim capped at 4, giving 1 - 4 / 44.8 =
  // 0.91071. The longer side must exceed 1.75, or the scale is no longer positive.
  const scale = 1 - rimWidth(0.12 * size) / (0.8 * size);
  const x = hundredths(left + 0.2 * width);
  const y = hundredths(top + 0.2 * height);
  return `translate(${x} ${y}) scale(${Math.round(scale * 1e5) / 1e5}) translate(${hundredths(-x)} ${hundredths(-y)})`;
}

/** A shaded body from one outline. */
export function sh(d: string, [base, shade]: ThreeTone, box: Box = pathBox(d)): IconShape[] {
  return [path(d, shade), group(inset(box), [path(d, base)])];
}

/** A shaded body made of several shapes. */
export function shadedGroup(parts: (fill: string) => Parts, [base, shade]: ThreeTone, box: Box): IconShape[] {
  return [...parts(shade).flat(), group(inset(box), parts(base))];
}

export function oval(
  cx: number,
  cy: number,
  rx: number,
  ry: number,
  [base, shade, light]: ThreeTone,
  rotate = 0,
  highlight = true,
): IconShape[] {
  const size = Math.max(rx, ry);
  // The right rim is 1.6 * (1 - scale) * rx: with rx 28 and ry 24 it is 4, against 1 on the left.
  const scale = 1 - rimWidth(0.22 * size) / (1.6 * size);
  const shift = 0.6 * (1 - scale);
  const shapes = [
    E(cx, cy, rx, ry, shade),
    E(cx - shift * rx, cy - shift * ry, scale * rx, scale * ry, base),
    ...(highlight ? [E(cx - 0.38 * rx, cy - 0.42 * ry, 0.22 * rx, 0.16 * ry, light, -30)] : []),
  ];
  // Turning the finished group moves rim and highlight along with the body.
  return rotate ? [turned(rotate, shapes, cx, cy)] : shapes;
}

export function ball(
  cx: number,
  cy: number,
  r: number,
  [base, shade, light]: ThreeTone,
  highlight = true,
): IconShape[] {
  const scale = 1 - rimWidth(0.24 * r) / (1.6 * r);
  const shift = 0.6 * (1 - scale) * r;
  const body = [C(cx, cy, r, shade), C(cx - shift, cy - shift, scale * r, base)];
  if (!highlight) return body;
  // Below radius 7 the gloss is a plain dot instead of a slanted ellipse.
  const gloss =
    r >= 7
      ? E(cx - 0.4 * r, cy - 0.42 * r, 0.24 * r, 0.14 * r, light, -45)
      : C(cx - 0.38 * r, cy - 0.38 * r, 0.24 * r, light);
  return [...body, gloss];
}

/** The plate under a food. */
export function platter(cx: number, cy: number, rx: number, ry: number): IconShape[] {
  const [base, shade, light] = PALETTE.plate;
  return [
    E(cx, cy + 1.8, rx, ry, shade),
    E(cx, cy, rx, ry, base),
    E(cx, cy - 0.6, 0.68 * rx, 0.58 * ry, light),
  ];
}

/** A line with its shadow. */
export function tube(d: string, [base, shade]: ThreeTone, w: number): IconShape[] {
  return [group('translate(1.2 1.2)', [stroke(d, shade, w)]), stroke(d, base, w)];
}

/** Rising wisps. */
export function steam(xs: readonly number[], top: number): IconShape[] {
  return xs.map((x) =>
    stroke(
      `M${x} ${top + 14}C${x - 2.5} ${top + 10} ${x + 2.5} ${top + 7} ${x} ${top + 2}`,
      OUTLINE,
      3,
      0.85,
    ),
  );
}

/** Halves go upwards. */
export function hundredths(value: number): number {
  // The fallback turns negative zero into 0, and NaN as well.
  return Math.round(value * 100) / 100 || 0;
}

function rimWidth(wanted: number): number {
  return Math.min(4, Math.max(1.4, wanted));
}
