import { add, angleOf, cosine, dir, distance } from './geometry.mjs';
import { bendTo, boneLengths, CONTOUR, isFromSide, opposite } from './limbs.mjs';
import { FLOOR } from './shapes.mjs';

const HANGING = { side: [-95, -82], front: [-99, -92] };
/** From the wrist to the middle of the palm. */
export const PALM = 5;

export function nearArm(frame) {
  const { pose } = frame;
  const grip = pose.grip ?? (pose.hold ? 'fist' : restingGrip(pose.hand));
  return armOf(frame, 0, {
    hand: pose.hand,
    angles: pose.arm,
    fingers: pose.palm,
    bend: pose.elbow,
    grip,
    hold: pose.hold,
  });
}

/** The far arm does what the near one does, unless the pose tells otherwise. */
export function farArm(frame, near) {
  const { pose, spec, root, trunk } = frame;
  const isSide = isFromSide(spec);
  const isFollowing = pose.hand2 === undefined && pose.arm2 === undefined;
  const rests = restingGrip(pose.hand2 ?? (isFollowing ? pose.hand : undefined));
  const own = {
    hand: pose.hand2,
    angles: pose.arm2,
    fingers: pose.palm2,
    bend: pose.elbow2 ?? pose.elbow,
    grip: pose.grip2 ?? pose.grip ?? (pose.hold || pose.hold2 ? 'fist' : rests),
    // From the side, a second weight would only hide behind the first.
    hold: pose.hold2 ?? (isSide && isFollowing ? undefined : pose.hold),
  };
  if (!isFollowing) return armOf(frame, 1, own);
  if (isSide && pose.hand !== undefined) {
    return armOf(frame, 1, {
      ...own,
      angles: near.angles,
      fingers: own.fingers ?? near.fingers,
      lift: near.lift,
    });
  }
  own.fingers ??= pose.palm === undefined || isSide ? pose.palm : 2 * trunk[1] - pose.palm;
  if (pose.hand !== undefined)
    return armOf(frame, 1, { ...own, hand: [2 * root[0] - pose.hand[0], pose.hand[1]] });
  return armOf(frame, 1, { ...own, angles: opposite(pose.arm ?? HANGING[spec.view], trunk[1], spec) });
}

const restingGrip = (hand) => (hand?.[1] >= FLOOR - 2 ? 'flat' : 'open');

function armOf(frame, i, wanted) {
  const { spec, pose } = frame;
  const { grip, hold } = wanted;
  const lengths = boneLengths(pose, ['upperArm', 'forearm'], i, spec.woman ? 0.95 : 1);
  if (wanted.hand === undefined) {
    const angles = wanted.angles ?? HANGING[spec.view];
    const [upper, fore = upper, hand = fore] = [angles].flat();
    return { angles: [upper, fore], lengths, fingers: wanted.fingers ?? hand, lift: wanted.lift, grip, hold };
  }
  return { ...armTo(frame, i, wanted, lengths), lengths, grip, hold };
}

function armTo(frame, i, { hand, grip, fingers, bend = 1 }, lengths) {
  const shoulder = frame.shoulders[i];
  const name = i ? 'hand2' : 'hand';
  if (grip !== 'flat') {
    const angles = bendTo(frame, name, shoulder, hand, [lengths[0], lengths[1] + PALM], bend);
    return { angles, fingers: fingers ?? angles[1] };
  }
  const laid = fingers ?? fingersOn(hand, shoulder);
  const lift = [laid + 90, laid - 90].sort(
    (a, b) => distance(add(hand, dir(a), 9), shoulder) - distance(add(hand, dir(b), 9), shoulder),
  )[0];
  const wrist = add(add(hand, dir(laid), 1 - PALM), dir(lift), 3 + CONTOUR);
  return {
    angles: bendTo(frame, name, shoulder, wrist, lengths, bend),
    fingers: laid,
    lift,
    pressesAt: hand,
  };
}

/** Fingers lie along the floor, away from the body, or across the way to a wall. */
function fingersOn(hand, shoulder) {
  const way = angleOf(shoulder, hand);
  if (hand[1] < FLOOR - 2) return Math.round((way + 90) / 90) * 90;
  return cosine(way + 90) >= 0 ? 0 : 180;
}
