import { add, dir, sine } from './geometry.mjs';
import { bendTo, boneLengths, CONTOUR, isFromSide, limbEnd, opposite, pair, pointsDown } from './limbs.mjs';
import { FLOOR } from './shapes.mjs';

const STANDING = { side: [-88, -92], front: [-94, -91] };
/** From the ankle to the sole, seen from the side and from the front. */
const SOLE = { side: 7.4, front: 8.6 };
const TOE_LENGTH = 18;

export function nearLeg(frame) {
  const { pose } = frame;
  const isPlanted = pose.foot !== undefined;
  return legOf(frame, 0, { foot: pose.foot, angles: pose.leg, toe: pose.toe, bend: pose.knee, isPlanted });
}

/** The far leg does what the near one does, unless the pose tells otherwise. */
export function farLeg(frame, near) {
  const { pose, spec, root, trunk } = frame;
  const own = { foot: pose.foot2, angles: pose.leg2, toe: pose.toe2, bend: pose.knee2 };
  if (own.foot !== undefined || own.angles)
    return legOf(frame, 1, { ...own, isPlanted: own.foot !== undefined });

  own.toe ??= pose.toe === undefined || isFromSide(spec) ? pose.toe : 2 * trunk[0] - pose.toe;
  if (pose.foot === undefined) {
    return legOf(frame, 1, { ...own, angles: opposite(pose.leg ?? STANDING[spec.view], trunk[0], spec) });
  }
  if (isFromSide(spec)) return legOf(frame, 1, { ...own, angles: near.angles, isPlanted: true });
  const [x, y] = floorPoint(pose.foot);
  return legOf(frame, 1, { ...own, foot: [2 * root[0] - x, y], isPlanted: true });
}

function legOf(frame, i, wanted) {
  const { spec, pose, hips } = frame;
  const lengths = boneLengths(pose, ['thigh', 'shin'], i);
  const angles =
    wanted.foot === undefined
      ? pair(wanted.angles ?? STANDING[spec.view])
      : bendTo(frame, i ? 'foot2' : 'foot', hips[i], ankleOver(wanted, spec), lengths, wanted.bend ?? 1);
  const toe =
    wanted.toe ??
    (isFromSide(spec) ? restingToe(frame, wanted, angles[1], limbEnd(hips[i], angles, lengths)) : undefined);
  return { angles, lengths, toe };
}

function ankleOver({ foot, toe }, spec) {
  return add(add(floorPoint(foot), soleBelowAnkle(toe, spec), -1), [0, -CONTOUR]);
}

const floorPoint = (place) => (Array.isArray(place) ? [place[0], place[1] ?? FLOOR] : [place, FLOOR]);

/** From the ankle to what touches the floor: the sole, or the tip of the toes when they point down. */
export function soleBelowAnkle(toe, { view }) {
  if (toe === undefined) return [0, SOLE[view]];
  return sine(toe) < -0.42 ? add([0, 0], dir(toe), TOE_LENGTH) : add([0, 0], dir(toe - 90), SOLE.side);
}

/** Where the toes point by themselves: a foot on the floor lies flat, one in the air hangs from its shin. */
function restingToe({ isSettled, pose }, { isPlanted }, shin, ankle) {
  const isLifted = isSettled && !isPlanted && !pose.flat && FLOOR - ankle[1] > 14;
  if (pointsDown(shin) && !isLifted) return 0;
  return pointsDown(shin + 90) ? shin + 12 : shin + 68;
}
