/**
 * Plane geometry for pictures: y grows downwards, and angles are directions as the eye sees them, in degrees (0 right,
 * 90 up, 180 left, -90 down).
 */
const radians = (angle) => (angle * Math.PI) / 180;
const degrees = (angle) => (angle * 180) / Math.PI;

export const sine = (angle) => Math.sin(radians(angle));
export const cosine = (angle) => Math.cos(radians(angle));
/** The step of length 1 in a direction. */
export const dir = (angle) => [cosine(angle), -sine(angle)];
export const add = (point, step, times = 1) => [point[0] + step[0] * times, point[1] + step[1] * times];
export const angleOf = (from, to) => degrees(Math.atan2(from[1] - to[1], to[0] - from[0]));
export const distance = (p, q) => Math.hypot(p[0] - q[0], p[1] - q[1]);
export const mix = (a, b, share) => a + (b - a) * share;
export const mixPoints = (p, q, share) => [mix(p[0], q[0], share), mix(p[1], q[1], share)];
export const clamp = (value, low, high) => Math.min(high, Math.max(low, value));
export const circle = (centre, radius, count = 8) =>
  Array.from({ length: count }, (_, i) => add(centre, dir((i * 360) / count), radius));

/** A smooth path through points: Catmull-Rom as cubic curves, written short. */
export function smooth(points, isClosed = true, tension = 6) {
  const count = points.length;
  const at = (i) => (isClosed ? points[(i + count) % count] : points[clamp(i, 0, count - 1)]);
  let here = at(0).map(tenths);
  let path = `M${numbers(here)}`;
  for (let i = 0; i < count - (isClosed ? 0 : 1); i++) {
    const [a, b, c, d] = [at(i - 1), at(i), at(i + 1), at(i + 2)];
    const from = [b[0] + (c[0] - a[0]) / tension, b[1] + (c[1] - a[1]) / tension];
    const to = [c[0] - (d[0] - b[0]) / tension, c[1] - (d[1] - b[1]) / tension];
    const next = c.map(tenths);
    const steps = [...(i ? [] : [from]), to, next].flatMap((p) => [p[0] - here[0], p[1] - here[1]]);
    path += (i ? 's' : 'c') + numbers(steps);
    here = next;
  }
  return path + (isClosed ? 'Z' : '');
}

const tenths = (value) => Math.round(value * 10) / 10;
const numbers = (values) =>
  values
    .map((value) =>
      String(tenths(value))
        .replace(/^(-?)0\./, '$1.')
        .replace(/^-0$/, '0'),
    )
    .reduce((text, value) => text + (text && !value.startsWith('-') ? ' ' : '') + value, '');

/** Gives every outline the same turning sense, so that overlapping ones never cut holes into each other. */
export function oriented(points) {
  const area = points.reduce((sum, p, i) => {
    const q = points[(i + 1) % points.length];
    return sum + p[0] * q[1] - q[0] * p[1];
  }, 0);
  return area < 0 ? [...points].reverse() : points;
}

/** Bends two bones so that they end at `to`; `side` 1 puts the joint between them to the left of the way there. */
export function reach(from, to, [first, second], side) {
  const whole = distance(from, to);
  const length = clamp(whole, Math.abs(first - second) + 0.5, first + second - 0.05);
  const way = angleOf(from, to);
  const opening = (first ** 2 + length ** 2 - second ** 2) / (2 * first * length);
  const angle = way + side * degrees(Math.acos(clamp(opening, -1, 1)));
  const joint = add(from, dir(angle), first);
  return {
    angles: [angle, angleOf(joint, add(from, dir(way), length))],
    joint,
    missing: whole - first - second,
  };
}
