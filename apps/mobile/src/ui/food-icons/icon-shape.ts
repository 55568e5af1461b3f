/** One shape on the canvas of 64 by 64 units. Angles are degrees, clockwise. */
export type IconShape =
  | {
      readonly t: 'path';
      readonly d: string;
      readonly fill: string;
      /** Width of an outline in the same colour, which softens the corners. */
      readonly round?: number;
      readonly opacity?: number;
    }
  | {
      readonly t: 'stroke';
      readonly d: string;
      readonly stroke: string;
      readonly w: number;
      readonly opacity?: number;
    }
  | {
      readonly t: 'circle';
      readonly cx: number;
      readonly cy: number;
      readonly r: number;
      readonly fill: string;
      readonly opacity?: number;
    }
  | {
      readonly t: 'ellipse';
      readonly cx: number;
      readonly cy: number;
      readonly rx: number;
      readonly ry: number;
      readonly fill: string;
      readonly rotate?: number;
      readonly opacity?: number;
    }
  | {
      readonly t: 'rect';
      readonly x: number;
      readonly y: number;
      readonly w: number;
      readonly h: number;
      readonly rx: number;
      readonly fill: string;
      readonly rotate?: number;
      readonly opacity?: number;
    }
  | {
      readonly t: 'g';
      readonly tf: string;
      readonly s: readonly IconShape[];
      readonly opacity?: number;
    };

/** An icon: its shapes from back to front. */
export type FoodDrawing = readonly IconShape[];

/** What a drawing is written of: shapes, and the lists that builders return. */
export type Parts = readonly (IconShape | readonly IconShape[])[];

/** How to draw each icon of a kind of food. */
export type Sketches = Readonly<Record<string, () => Parts>>;

export function path(d: string, fill: string, opacity?: number): IconShape {
  return { t: 'path', d, fill, ...seeThrough(opacity) };
}

/** A path with softened corners; it grows by half of `round`. */
export function softPath(d: string, fill: string, round = 2): IconShape {
  return { t: 'path', d, fill, round };
}

export function stroke(d: string, color: string, w: number, opacity?: number): IconShape {
  return { t: 'stroke', d, stroke: color, w, ...seeThrough(opacity) };
}

export function rect(
  x: number,
  y: number,
  w: number,
  h: number,
  rx: number,
  fill: string,
  rotate?: number,
  opacity?: number,
): IconShape {
  return { t: 'rect', x, y, w, h, rx, fill, ...(rotate ? { rotate } : {}), ...seeThrough(opacity) };
}

export function group(tf: string, parts: Parts): IconShape {
  return { t: 'g', tf, s: parts.flat() };
}

/** Turns parts about a point, the canvas's centre unless one is given. */
export function turned(angle: number, parts: Parts, x = 32, y = 32): IconShape {
  return group(`rotate(${angle} ${x} ${y})`, parts);
}

/** The same parts again, across the upright centre line. */
export function mirrored(parts: Parts): IconShape {
  return group('translate(64 0) scale(-1 1)', parts);
}

function seeThrough(opacity?: number) {
  return opacity === undefined ? {} : { opacity };
}
