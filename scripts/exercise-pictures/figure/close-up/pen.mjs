import { add, cosine, dir, sine, smooth } from '../geometry.mjs';
import { INK } from '../shapes.mjs';

export const COLORS = {
  skin: '#ffffff',
  far: '#e9edeb',
  cloth: '#dbe1de',
  tongue: '#ff8a70',
  dark: '#e4eae7',
  band: '#4f9484',
};

const WIDTH = 4;

export const shape = (points, color = COLORS.skin, width = WIDTH) =>
  `<path d="${smooth(points)}" fill="${color}" stroke="${INK}" stroke-width="${width}"/>`;
/** A shape whose two ends run out of the picture. */
export const cutShape = (points, color = COLORS.skin) =>
  `<path d="${smooth(points, false)}" fill="${color}" stroke="${INK}" stroke-width="${WIDTH}"/>`;
export const line = (points, width = 2.6, color = INK) =>
  `<path d="${smooth(points, false)}" fill="none" stroke="${color}" stroke-width="${width}"/>`;
const straight = (points) =>
  `M${points.map((point) => point.map((value) => value.toFixed(1)).join(' ')).join('L')}`;
/** A finger, a toe or an arm: as thick as `width`, round at its ends and joints. */
export const tube = (points, width, color = COLORS.skin) =>
  `<path d="${straight(points)}" fill="none" stroke="${INK}" stroke-width="${width + 2 * WIDTH}"/>` +
  `<path d="${straight(points)}" fill="none" stroke="${color}" stroke-width="${width}"/>`;

/** Parts that are one piece of the body: one contour around all, no line between them. Each is a tube or an outline. */
export function joined(parts, color = COLORS.skin) {
  const outline = ({ points, width }) => (width ? straight(points) : smooth(points));
  const pass = (more, paint) =>
    parts
      .map(
        (part) =>
          `<path d="${outline(part)}" fill="${part.width ? 'none' : paint}" stroke="${paint}" stroke-width="${(part.width ?? 0) + more}"/>`,
      )
      .join('');
  return pass(2 * WIDTH, INK) + pass(0.1, color);
}

export const box = (x, y, width, height, color) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="3" fill="${color}" stroke="${INK}" stroke-width="${WIDTH}"/>`;

export function arrow(from, to) {
  const way = (Math.atan2(from[1] - to[1], to[0] - from[0]) * 180) / Math.PI;
  const head = [add(to, dir(way + 148), 12), to, add(to, dir(way - 148), 12)];
  return `<path d="${straight([from, to])}${straight(head)}" fill="none" stroke="#e0674a" stroke-width="4.4"/>`;
}

/** Joints one after another, each segment turned against the one before it. */
export function chain(from, angle, lengths, bends) {
  const points = [from];
  let way = angle;
  lengths.forEach((length, i) => {
    way -= bends[i] ?? 0;
    points.push(add(points[i], dir(way), length));
  });
  return points;
}

export function turn(points, [x, y], angle) {
  const [c, s] = [cosine(angle), sine(angle)];
  return points.map(([px, py]) => [x + (px - x) * c + (py - y) * s, y - (px - x) * s + (py - y) * c]);
}
