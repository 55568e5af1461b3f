import { add, dir, distance, reach, sine } from './geometry.mjs';
import { FLOOR, LENGTH } from './shapes.mjs';

/** Half of the line around the body: what touches the floor stands that much above it. */
export const CONTOUR = 1.6;

export const isFromSide = ({ view }) => view === 'side';
export const pair = (value) => (Array.isArray(value) ? value : [value, value]);

/** What the far limb does when its pose says nothing: from the side nearly the same, from the front the mirror image. */
export function opposite(angles, axis, spec) {
  if (isFromSide(spec)) return angles.map((angle, i) => angle + (i === 0 ? 5 : 3));
  return angles.map((angle) => 2 * axis - angle);
}

/** A bone that points at the viewer looks shorter: `len` in the pose. */
export function boneLengths({ len = {} }, names, i, scale = 1) {
  return names.map((name) => LENGTH[name] * scale * ((i ? len[`${name}2`] : undefined) ?? len[name] ?? 1));
}

export function limbEnd(from, angles, lengths) {
  return add(add(from, dir(angles[0]), lengths[0]), dir(angles[1]), lengths[1]);
}

/** The angles that bring a limb's end to a place, with a note where it is too far. */
export function bendTo(frame, name, from, to, lengths, bend) {
  const side =
    bend *
    (isFromSide(frame.spec) ? (name.startsWith('hand') ? -1 : 1) : outerSide(frame, from, to, lengths, name));
  const found = aboveFloor(from, to, lengths, side);
  if (found.missing > 1.5) frame.notes.push(`${name} is ${Math.round(found.missing)} out of reach`);
  return found.angles;
}

/** A knee or an elbow never bends into the floor. */
function aboveFloor(from, to, lengths, side) {
  const found = reach(from, to, lengths, side);
  if (found.joint[1] <= FLOOR - 3) return found;
  const other = reach(from, to, lengths, -side);
  return other.joint[1] < found.joint[1] ? other : found;
}

/** Seen from the front, knees and elbows point away from the middle of the body. */
function outerSide({ root, trunk, spine }, from, to, lengths, name) {
  const outwards = dir(trunk[0] - 90);
  const sign = name.endsWith('2') ? 1 : -1;
  const awayness = ({ joint }) =>
    distance(joint, spine.at(0.5)) +
    sign * (outwards[0] * (joint[0] - root[0]) + outwards[1] * (joint[1] - root[1])) * 3;
  return awayness(reach(from, to, lengths, 1)) >= awayness(reach(from, to, lengths, -1)) ? 1 : -1;
}

export const pointsDown = (angle) => sine(angle) < -0.5;
