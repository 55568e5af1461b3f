import { bodyOf, outlinePoints, pointOf } from './body.mjs';
import { sine } from './geometry.mjs';
import { CONTOUR, isFromSide, pair } from './limbs.mjs';
import { FLOOR, LENGTH } from './shapes.mjs';
import { stanceAt } from './stance.mjs';

/** Points whose skin, not whose joint, lies on what bears them. */
const ON_SURFACE = ['foot', 'foot2', 'toes', 'toes2', 'seat', 'back'];
/** From a standing hip down to the ankle: nearly the whole leg. */
const STANDING_HEIGHT = (LENGTH.thigh + LENGTH.shin) * 0.985;
const ANKLE_HEIGHT = 7.4;

/** The stance of a pose, put where the pose says: at its root, pinned at one point, or resting on the floor. */
export function settle(pose, spec) {
  return stanceAt(rootOf(pose, spec), pose, spec, true);
}

function rootOf(pose, spec) {
  if (pose.root) return pose.root;
  if (!pose.pin && pose.foot !== undefined) {
    const [x, y = FLOOR] = [pose.foot].flat();
    return [pose.x ?? x, y - ANKLE_HEIGHT - CONTOUR - STANDING_HEIGHT];
  }
  const [[name, place]] = Object.entries(pose.pin ?? usualPin(pose, spec));
  const [x, y] = [place].flat();
  const surface = pose.rest ?? FLOOR;
  const trial = bodyOf(stanceAt([0, 0], pose, spec), spec);
  const point = pointOf(trial, name);
  if (y !== undefined && y !== surface)
    return [x - point[0], y - point[1] - (ON_SURFACE.includes(name) ? CONTOUR : 0)];
  const lowest = Math.max(...outlinePoints(trial, limbsWithTarget(pose)).map((p) => p[1]));
  return [x - point[0], surface - CONTOUR - lowest];
}

function usualPin({ trunk = 90, x }, spec) {
  const isUpright = Math.abs(sine(pair(trunk)[0])) > 0.6;
  return isUpright && isFromSide(spec) ? { foot: x ?? 150 } : { hip: x ?? 160 };
}

function limbsWithTarget(pose) {
  const targets = { arm: 'hand', arm2: 'hand2', leg: 'foot', leg2: 'foot2' };
  return Object.keys(targets).filter((limb) => {
    const first = targets[limb].replace('2', '');
    return pose[targets[limb]] !== undefined || (pose[first] !== undefined && pose[limb] === undefined);
  });
}
