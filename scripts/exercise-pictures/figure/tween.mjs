import { bodyOf } from './body.mjs';
import { add, dir, distance, mix, mixPoints, reach } from './geometry.mjs';
import { isFromSide } from './limbs.mjs';
import { socketsOf } from './stance.mjs';

/** A hand or foot that both poses have in one place, within this distance, stays there on the way. */
const SAME_PLACE = 3;

/** Joints that turn no further than this, in degrees, keep their bend. */
const SAME_BEND = 25;

/**
 * The least angle of each joint against the bone before it, seen from the side; the greatest is 360 more. So a raised
 * arm comes down in front of the body, never through the back.
 */
const JOINT_FROM = { leg: [-270, -200], arm: [-265, -160] };

/** The stance at a share of the way from one to another. */
export function between(start, end, share, spec) {
  const stance = {
    root: mixPoints(start.root, end.root, share),
    trunk: start.trunk.map((angle, i) => mixAngles(angle, end.trunk[i], share)),
    head: mixAngles(start.head, end.head, share),
    ...(start.turn !== undefined && { turn: mix(start.turn, end.turn, share) }),
    notes: [],
  };
  const { hips, shoulders } = socketsOf(stance, spec);
  const sockets = { leg: hips[0], leg2: hips[1], arm: shoulders[0], arm2: shoulders[1] };
  const [from, to] = [bodyOf(start, spec).limbs, bodyOf(end, spec).limbs];
  const limbs = Object.keys(sockets).map((name) => {
    const limb = mixLimbs(name, [start, end], stance, share, spec);
    const stays = distance(from[name].tip, to[name].tip) <= SAME_PLACE;
    if (!stays && !goesStraight(name, [start, end], spec)) return [name, limb];
    return [name, holdEnd(limb, sockets[name], mixPoints(from[name].lower.end, to[name].lower.end, share))];
  });
  return { ...stance, limbs: Object.fromEntries(limbs) };
}

/** A barbell is lifted straight up, close to the body; one that lies on the body goes with it. */
function goesStraight(name, stances, spec) {
  if (!name.startsWith('arm') || spec.motion === 'arc') return false;
  if (spec.motion === 'straight') return true;
  const [before, after] = stances.map((stance) => jointsOf(name, stance, spec));
  const isBent = before.some((angle, i) => Math.abs(angle - after[i]) > SAME_BEND);
  return isBent && stances.every(({ limbs }) => limbs.arm.hold === 'barbell');
}

const mixAngles = (from, to, share) => mix(from, turned(to, from - 180), share);

/** The same direction as an angle of `from` up to 360 more. */
const turned = (angle, from) => from + ((((angle - from) % 360) + 360) % 360);

function mixLimbs(name, stances, stance, share, spec) {
  const [before, after] = stances.map(({ limbs }) => limbs[name]);
  const nearer = share < 0.5 ? before : after;
  const joints = stances.map((each) => jointsOf(name, each, spec));
  const upper = trunkAngle(name, stance) + mix(joints[0][0], joints[1][0], share);
  const lower = upper + mix(joints[0][1], joints[1][1], share);
  return {
    ...nearer,
    angles: [upper, lower],
    lengths: before.lengths.map((length, i) => mix(length, after.lengths[i], share)),
    ...(before.toe !== undefined &&
      after.toe !== undefined && { toe: mixAngles(before.toe, after.toe, share) }),
    ...(name.startsWith('arm') && { fingers: fingersOf(before, after, lower, share) }),
  };
}

/** How far a limb's two joints are turned, as one of the angles that the joint passes through. */
function jointsOf(name, stance, spec) {
  const [upper, lower] = stance.limbs[name].angles;
  const from = JOINT_FROM[name.replace('2', '')];
  const angles = [upper - trunkAngle(name, stance), lower - upper];
  if (isFromSide(spec)) return angles.map((angle, i) => turned(angle, from[i]));
  // From the front, limbs swing outwards, and the one on the left the other way round.
  const side = name.endsWith('2') ? 1 : -1;
  return [side * turned(side * angles[0], from[0]), turned(angles[1], -180)];
}

const trunkAngle = (name, { trunk }) => trunk[name.startsWith('leg') ? 0 : 1];

/** Fingers turn with the forearm, but for those that lie on something. */
function fingersOf(before, after, forearm, share) {
  if (before.grip === 'flat' && after.grip === 'flat') return mixAngles(before.fingers, after.fingers, share);
  const [first, last] = [before, after].map(({ fingers, angles }) => turned(fingers - angles[1], -180));
  return forearm + mix(first, last, share);
}

/** Bends a limb so that its end is where it should be, with the knee or elbow where it was. */
function holdEnd(limb, socket, end) {
  const joint = add(socket, dir(limb.angles[0]), limb.lengths[0]);
  const [bend] = [1, -1]
    .map((side) => reach(socket, end, limb.lengths, side))
    .sort((a, b) => distance(a.joint, joint) - distance(b.joint, joint));
  return { ...limb, angles: bend.angles };
}
