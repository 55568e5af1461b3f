import { farArm, nearArm } from './arms.mjs';
import { add, clamp, dir, mix } from './geometry.mjs';
import { farLeg, nearLeg } from './legs.mjs';
import { isFromSide, pair } from './limbs.mjs';
import { LENGTH } from './shapes.mjs';

/**
 * A pose worked out: the angle of every bone, with the hip centre at `root`. Stances can be mixed; poses can't, since
 * one may tell where a hand is and the next how an arm is bent.
 */
export function stanceAt(root, pose, spec, isSettled = false) {
  const trunk = pair(pose.trunk ?? 90);
  const frame = { root, pose, spec, trunk, isSettled, notes: [], ...socketsOf({ root, trunk }, spec) };
  const [leg, arm] = [nearLeg(frame), nearArm(frame)];
  return {
    root,
    trunk,
    head: pose.head ?? trunk[1],
    turn: pose.turn,
    limbs: { leg, leg2: farLeg(frame, leg), arm, arm2: farArm(frame, arm) },
    notes: frame.notes,
  };
}

/** Where arms and legs begin. Seen from the side, the far ones show a little in front of the near ones. */
export function socketsOf({ root, trunk }, spec) {
  const spine = spineOf(root, trunk);
  const beside = (share, x) => add(spine.at(share), dir(trunk[share > 0.5 ? 1 : 0] - 90), x);
  if (isFromSide(spec)) {
    const [shoulder, hip] = [beside(0.84, -1), beside(0, -1)];
    return { spine, shoulders: [shoulder, add(shoulder, [4, 0])], hips: [hip, add(hip, [4, 0])] };
  }
  const half = 19 * (spec.woman ? 0.86 : 1);
  return { spine, shoulders: [beside(0.82, -half), beside(0.82, half)], hips: [beside(0, -8), beside(0, 8)] };
}

/** The line from the hips (0) to the neck (1), bent where the back bends. */
function spineOf(root, [low, high]) {
  const angle = (share) => mix(low, high, clamp((share - 0.2) / 0.5, 0, 1));
  const points = [root];
  for (let i = 0; i < 20; i++) points.push(add(points[i], dir(angle((i + 0.5) / 20)), LENGTH.trunk / 20));
  const at = (share) => {
    if (share <= 0) return add(root, dir(low), share * LENGTH.trunk);
    if (share >= 1) return add(points[20], dir(high), (share - 1) * LENGTH.trunk);
    const i = Math.floor(share * 20);
    return add(points[i], dir(angle(share)), (share * 20 - i) * (LENGTH.trunk / 20));
  };
  return { at, angle };
}
