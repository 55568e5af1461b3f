import { add, angleOf, dir, distance, smooth } from './geometry.mjs';
import { FLOOR, INK } from './shapes.mjs';

const LIGHT = '#eef1ef';
const GREY = '#cfd6d2';
const DARK = '#93a09a';
const CABLE = '#7c8a84';
const BAND = '#4f9484';
const ARROW = '#e0674a';

const tenths = (value) => Math.round(value * 10) / 10;
const at = (point) => point.map(tenths).join(' ');
const list = (value) => (Array.isArray(value) ? value : [value]);
/** A value of the pose file, or the usual one where it only says `true`. */
const given = (value, usual) => (value === true ? usual : usual.map((each, i) => list(value)[i] ?? each));

export const shape = (path, fill = LIGHT, width = 2) =>
  `<path d="${path}" fill="${fill}" stroke="${INK}" stroke-width="${width}"/>`;
const line = (path, color, width) =>
  `<path d="${path}" fill="none" stroke="${color}" stroke-width="${width}"/>`;
const along = (points) => `M${points.map(at).join('L')}`;
const box = (x, y, width, height, fill = LIGHT, round = 2) =>
  `<rect x="${tenths(x)}" y="${tenths(y)}" width="${tenths(width)}" height="${tenths(height)}" rx="${round}" fill="${fill}" stroke="${INK}" stroke-width="2"/>`;
const disc = (centre, radius, fill = LIGHT, width = 2) =>
  `<circle cx="${tenths(centre[0])}" cy="${tenths(centre[1])}" r="${radius}" fill="${fill}" stroke="${INK}" stroke-width="${width}"/>`;
const hoop = (x, y, radius, width) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="none" stroke="${INK}" stroke-width="${width}"/>` +
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="none" stroke="${GREY}" stroke-width="1.6"/>`;
/** A light line in a dark one, which shows on dark and on light. */
const tube = (points, width = 3.4, fill = LIGHT) =>
  line(along(points), INK, width + 3.6) + line(along(points), fill, width);
const legs = (y, ...xs) =>
  xs
    .map((x) =>
      tube([
        [x, y],
        [x, FLOOR - 2],
      ]),
    )
    .join('');

/** Things around the figure. Each gets its value from the pose file; `place` turns a body point's name into its place. */
export const PROPS = {
  floor(value) {
    const [from, to] = given(value, [24, 296]);
    return line(`M${from} ${FLOOR + 1}H${to}`, DARK, 2);
  },
  mat(value) {
    const [from, to] = given(value, [30, 290]);
    return box(from, FLOOR, to - from, 5, GREY, 2.5);
  },
  ground(value) {
    const [from, to, back, front] = given(value, [24, 296, 188, 234]);
    return shape(`M${from + 14} ${back}H${to - 14}L${to} ${front}H${from}Z`, '#e3e8e5');
  },
  wall(value) {
    const [x, top = 14] = list(value);
    return box(x < 160 ? x - 9 : x, top, 9, FLOOR - top, GREY, 1);
  },
  post(value) {
    const [x, top = 14] = list(value);
    return box(x - 5, top, 10, FLOOR - top, GREY, 1);
  },
  chair(value) {
    const [x, side = -1, y = FLOOR - 46] = list(value);
    const back = x + side * 19;
    return (
      tube([
        [x + side * 15, y],
        [x + side * 17, FLOOR - 2],
      ]) +
      tube([
        [x - side * 15, y],
        [x - side * 17, FLOOR - 2],
      ]) +
      tube(
        [
          [back, y],
          [back + side * 5, y - 48],
        ],
        4,
      ) +
      box(x - 21, y, 42, 6, GREY)
    );
  },
  table(value) {
    const [from, to, y = FLOOR - 76] = list(value);
    return legs(y, from + 8, to - 8) + box(from, y, to - from, 7, GREY);
  },
  bench(value) {
    const [from, to, y = FLOOR - 40] = list(value);
    return legs(y, from + 12, to - 12) + box(from, y, to - from, 8, GREY, 3);
  },
  box(value) {
    const [from, to, height = 30] = list(value);
    return box(from, FLOOR - height, to - from, height);
  },
  bed(value) {
    const [from, to, y] = given(value, [24, 296, FLOOR - 40]);
    return (
      box(from, y + 12, to - from, 10) +
      legs(y + 24, from + 8, to - 8) +
      box(from + 3, y, to - from - 6, 13, GREY, 5)
    );
  },
  pillow(value) {
    const [x, y = FLOOR, width = 34, height = 11] = list(value);
    return box(x - width / 2, y - height, width, height, LIGHT, 5);
  },
  roller(value) {
    const [x, y = FLOOR, radius = 10] = list(value);
    return disc([x, y - radius], radius, GREY) + disc([x, y - radius], radius * 0.4, LIGHT, 1.6);
  },
  ball(value) {
    const [x, y = FLOOR, radius = 30] = list(value);
    const shine = `M${x - radius * 0.6} ${y - radius * 1.3}A${radius * 0.7} ${radius * 0.7} 0 0 1 ${x} ${y - radius * 1.7}`;
    return disc([x, y - radius], radius) + line(shine, DARK, 1.6);
  },
  bar(value, _place, spec) {
    const [x, y = 14] = list(value);
    return spec.view === 'side'
      ? disc([x, y], 3.6, GREY)
      : tube([
          [x - 70, y],
          [x + 70, y],
        ]);
  },
  rings(value, _place, spec) {
    const [x, y = 60, gap = spec.view === 'side' ? 0 : 44] = list(value);
    const centres = gap ? [x - gap / 2, x + gap / 2] : [x];
    return centres
      .map((centre) => line(`M${centre} 2V${y - 8}`, DARK, 2.4) + hoop(centre, y, 7.5, 4.6))
      .join('');
  },
  band: (ends, place) => line(along(ends.map(place)), BAND, 3.2),
  cable: (ends, place) => line(along(ends.map(place)), CABLE, 2.4),
  towel([from, to, sag = 0], place) {
    const [p, q] = [place(from), place(to)];
    const middle = [(p[0] + q[0]) / 2, (p[1] + q[1]) / 2 + sag];
    const path = `M${at(p)}Q${at(middle)} ${at(q)}`;
    return line(path, INK, 7.4) + line(path, LIGHT, 4);
  },
  stick([from, to, overhang = 14], place) {
    const [p, q] = [place(from), place(to)];
    const way = dir(angleOf(p, q));
    return tube([add(p, way, -overhang), add(q, way, overhang)], 2.4);
  },
  arrow([from, to, bend = 0], place) {
    const [p, q] = [place(from), place(to)];
    const middle = add([(p[0] + q[0]) / 2, (p[1] + q[1]) / 2], dir(angleOf(p, q) + 90), bend);
    const way = angleOf(middle, q);
    const head = [add(q, dir(way + 148), 9), q, add(q, dir(way - 148), 9)];
    return line(`M${at(p)}Q${at(middle)} ${at(q)}${along(head)}`, ARROW, 3);
  },
  wheelchair(value) {
    const [x] = list(value);
    const seat = FLOOR - 46;
    return (
      tube([
        [x - 20, seat + 2],
        [x - 25, seat - 48],
        [x - 33, seat - 50],
      ]) +
      tube([
        [x + 18, seat + 4],
        [x + 30, FLOOR - 12],
        [x + 44, FLOOR - 10],
      ]) +
      box(x - 21, seat, 42, 6, GREY) +
      disc([x + 24, FLOOR - 7], 6, GREY) +
      hoop(x - 8, FLOOR - 29, 27, 5) +
      disc([x - 8, FLOOR - 29], 3.4, GREY)
    );
  },
  treadmill(value) {
    const [x] = list(value);
    return (
      tube(
        [
          [x + 62, FLOOR - 8],
          [x + 74, FLOOR - 104],
          [x + 50, FLOOR - 104],
        ],
        4,
      ) +
      box(x + 60, FLOOR - 120, 20, 13, GREY, 3) +
      box(x - 66, FLOOR - 10, 140, 10, GREY, 5)
    );
  },
  bike(value) {
    const [x] = list(value);
    const crank = [x + 20, FLOOR - 32];
    return (
      tube(
        [
          [x - 26, FLOOR - 3],
          [x + 78, FLOOR - 3],
        ],
        4,
      ) +
      tube([[x, FLOOR - 92], crank, [x + 14, FLOOR - 3]], 4) +
      tube([crank, [x + 56, FLOOR - 40], [x + 50, FLOOR - 116], [x + 60, FLOOR - 122]], 4) +
      disc([x + 58, FLOOR - 30], 22) +
      disc([x + 58, FLOOR - 30], 4, GREY) +
      disc(crank, 7, GREY) +
      box(x - 15, FLOOR - 96, 30, 7, DARK, 3.5)
    );
  },
  rower(value) {
    const [x, seat = x] = list(value);
    return (
      tube(
        [
          [x - 90, FLOOR - 22],
          [x + 78, FLOOR - 26],
        ],
        4,
      ) +
      tube([
        [x - 84, FLOOR - 22],
        [x - 84, FLOOR - 2],
      ]) +
      tube([
        [x + 70, FLOOR - 24],
        [x + 70, FLOOR - 2],
      ]) +
      disc([x + 88, FLOOR - 42], 23) +
      disc([x + 88, FLOOR - 42], 4, GREY) +
      tube(
        [
          [x + 42, FLOOR - 26],
          [x + 56, FLOOR - 48],
        ],
        4,
        GREY,
      ) +
      box(seat - 13, FLOOR - 36, 26, 7, DARK, 3.5)
    );
  },
  elliptical(value) {
    const [x] = list(value);
    return (
      tube(
        [
          [x - 70, FLOOR - 3],
          [x + 70, FLOOR - 3],
        ],
        4,
      ) +
      disc([x - 54, FLOOR - 30], 22) +
      tube(
        [
          [x + 52, FLOOR - 3],
          [x + 46, FLOOR - 122],
        ],
        4,
      ) +
      tube(
        [
          [x - 50, FLOOR - 20],
          [x + 48, FLOOR - 26],
        ],
        4,
      ) +
      box(x + 38, FLOOR - 134, 18, 13, GREY, 3)
    );
  },
  /** The surface of a pool, with the water below it over whoever swims. */
  water(value) {
    const y = list(value)[0];
    const waves = 'q 9 -7 18 0 t 18 0 '.repeat(9);
    return (
      `<path d="M0 ${y}${waves}V${y + 44}H0Z" fill="#cfe3ea" fill-opacity=".55"/>` +
      line(`M0 ${y}${waves}`, '#7fa9b8', 2.4)
    );
  },
  stairs(value) {
    const [x, count = 4, width = 34, height = 20] = list(value);
    const steps = Array.from(
      { length: count },
      (_, i) => `V${FLOOR - (i + 1) * height}H${x + (i + 1) * width}`,
    );
    return shape(`M${x} ${FLOOR}${steps.join('')}V${FLOOR}Z`);
  },
};

/** What a hand holds, drawn between the arm and the fingers. */
export const HELD = {
  dumbbell(palm, forearm, view) {
    const way = view === 'side' ? forearm + 90 : 0;
    const [bar, across] = [dir(way), dir(way + 90)];
    const corners = [
      [-3.4, 6.6],
      [3.4, 6.6],
      [3.4, -6.6],
      [-3.4, -6.6],
    ];
    const weight = (distanceAlong) => {
      const middle = add(palm, bar, distanceAlong);
      return shape(
        smooth(
          corners.map(([u, v]) => add(add(middle, bar, u), across, v)),
          true,
          12,
        ),
        GREY,
      );
    };
    return tube([add(palm, bar, -9), add(palm, bar, 9)], 2) + weight(-10.5) + weight(10.5);
  },
  plate: (palm) => disc(palm, 15, GREY) + disc(palm, 4, LIGHT, 1.6),
  kettlebell([x, y]) {
    const handle = `M${tenths(x - 5)} ${tenths(y + 9)}L${tenths(x - 6)} ${tenths(y)}H${tenths(x + 6)}L${tenths(x + 5)} ${tenths(y + 9)}`;
    return line(handle, INK, 4) + disc([x, y + 15], 9, GREY);
  },
  ball: (palm) => disc(palm, 10, GREY),
};

/** A barbell between two hands; from the side, its plates hide the rest. */
export function barbell(hand, hand2, view) {
  if (view === 'side') return disc(hand, 17, GREY) + disc(hand, 12, GREY, 1.2) + disc(hand, 3.6, LIGHT, 1.6);
  const way = dir(angleOf(hand, hand2));
  const middle = [(hand[0] + hand2[0]) / 2, (hand[1] + hand2[1]) / 2];
  const half = Math.max(52, distance(hand, hand2) / 2 + 18);
  const plate = (distanceAlong) => {
    const centre = add(middle, way, distanceAlong);
    return box(centre[0] - 3, centre[1] - 17, 6, 34, GREY, 2.5);
  };
  return tube([add(middle, way, -half - 10), add(middle, way, half + 10)], 2) + plate(-half) + plate(half);
}
