import { PALM } from './arms.mjs';
import { add, circle, clamp, dir, mix } from './geometry.mjs';
import { soleBelowAnkle } from './legs.mjs';
import { isFromSide, pointsDown } from './limbs.mjs';
import { FRONT, HANDS, HEAD, LENGTH, SHOE, SHOE_FRONT, SIDE, WOMAN } from './shapes.mjs';
import { socketsOf } from './stance.mjs';

/** Flesh on the bones of a stance: the outlines that are drawn, and the points that things are tied to. */
export function bodyOf(stance, spec) {
  const { spine, shoulders, hips } = socketsOf(stance, spec);
  const [low, high] = stance.trunk;
  const trunk = partOf('trunk', spec, (share) => [spine.at(share), dir(spine.angle(share) - 90)]);
  const nape = add(spine.at(1), dir((high + stance.head) / 2), LENGTH.neck);
  const { leg, leg2, arm, arm2 } = stance.limbs;
  const onHead = headPlace(nape, stance.head, spec);
  return {
    trunk: { ...trunk, spine, low, high },
    shoulders,
    nape,
    headAngle: stance.head,
    turn: stance.turn,
    onHead,
    head: onHead(isFromSide(spec) ? HEAD.side : HEAD.front),
    limbs: {
      leg: legBody(leg, hips[0], spec, 0),
      leg2: legBody(leg2, hips[1], spec, 1),
      arm: armBody(arm, shoulders[0], spec, 0),
      arm2: armBody(arm2, shoulders[1], spec, 1),
    },
    notes: stance.notes,
  };
}

/** Puts shapes of the head, given from the top of the neck, into the picture. */
function headPlace(nape, angle, { woman }) {
  const [wide, tall] = woman ? [0.93, 0.95] : [1, 1];
  return (points) => points.map(([x, y]) => add(add(nape, dir(angle), y * tall), dir(angle - 90), x * wide));
}

function legBody({ angles, lengths, toe }, hip, spec, i) {
  const turn = turnOf(spec, i);
  const upper = bone('thigh', hip, angles[0], lengths[0], spec, turn);
  const lower = bone('shin', upper.end, angles[1], lengths[1], spec, turn);
  const ankle = lower.end;
  return {
    upper,
    lower,
    ankle,
    end: shoe(ankle, toe, angles[1], spec, i),
    tip: add(ankle, soleBelowAnkle(toe, spec)),
    toeTip: toe === undefined ? add(ankle, [0, 8.6]) : add(ankle, dir(toe), 18),
  };
}

function shoe(ankle, toe, shin, spec, i) {
  const place = (shape, along, across) =>
    shape.map(([u, v]) => add(add(ankle, dir(along), u), dir(across), v));
  if (toe === undefined) {
    const along = pointsDown(shin) ? -90 + (i ? 9 : -9) : shin;
    return place(SHOE_FRONT, along, along + 90 * turnOf(spec, i));
  }
  const isInstepLeft = isFromSide(spec) || Math.cos(((toe + 90 - shin) * Math.PI) / 180) <= 0;
  return place(SHOE, toe, isInstepLeft ? toe + 90 : toe - 90);
}

function armBody({ angles, lengths, fingers, lift, grip, hold, pressesAt }, shoulder, spec, i) {
  const turn = turnOf(spec, i);
  const upper = bone('upperArm', shoulder, angles[0], lengths[0], spec, turn);
  const lower = bone('forearm', upper.end, angles[1], lengths[1], spec, turn);
  const thumbSide = lift ?? fingers + 90 * turn * (isFromSide(spec) ? 1 : -1);
  const scale = spec.woman ? 0.9 : 1;
  const palm = add(lower.end, dir(fingers), PALM);
  return {
    upper,
    lower,
    end: HANDS[grip].map(([u, v]) => add(add(lower.end, dir(fingers), u * scale), dir(thumbSide), v * scale)),
    tip: pressesAt ?? palm,
    palm,
    hold,
  };
}

/** Which way a bone's front or outer side lies. */
const turnOf = (spec, i) => (isFromSide(spec) || i === 1 ? 1 : -1);

function bone(name, from, angle, length, spec, turn) {
  const across = dir(angle + 90 * turn);
  const place = (share) => [add(from, dir(angle), share * length), across];
  return { ...partOf(name, spec, place), from, angle, end: add(from, dir(angle), length) };
}

/** A part of the body: `at` gives the point at a share of its length and, from -1 to 1, of its width. */
function partOf(name, spec, place) {
  const profile = profileOf(name, spec);
  const width = (share, side) => {
    const i = Math.max(
      1,
      profile.findIndex(([t]) => t >= share),
    );
    const [a, b] = [profile[i - 1], profile[i]];
    return mix(a[side], b[side], clamp((share - a[0]) / (b[0] - a[0]), 0, 1));
  };
  const at = (share, across) => {
    const [point, normal] = place(share);
    return add(point, normal, across * width(share, across >= 0 ? 1 : 2));
  };
  /** The line around it, or around the piece between two shares, `grow` wider than the skin. */
  const outline = (from = -9, to = 9, grow = 0) => {
    const shares = profile.map(([t]) => t).filter((t) => t > from && t < to);
    if (from > -9) shares.unshift(from);
    if (to < 9) shares.push(to);
    const edge = (share, side) => add(at(share, side), place(share)[1], side * grow);
    return [...shares.map((t) => edge(t, 1)), ...shares.reverse().map((t) => edge(t, -1))];
  };
  return { name, at, outline };
}

function profileOf(name, spec) {
  const profile = (isFromSide(spec) ? SIDE : FRONT)[name];
  if (!spec.woman) return profile;
  const narrower = name === 'trunk' ? WOMAN[isFromSide(spec) ? 'trunkSide' : 'trunkFront'] : undefined;
  return profile.map(([share, front, back], i) => {
    const factor = narrower ? narrower[i] : WOMAN[name];
    return [share, front * factor, back * factor];
  });
}

/** The roundness of the hips, seen from the side. */
export const hipBall = ({ trunk }) => add(trunk.spine.at(0), dir(trunk.low - 90), -2.2);

/** Every outline that must stay above the floor, without the limbs in `placed`, which say themselves where they are. */
export function outlinePoints(body, placed = []) {
  const limbs = Object.entries(body.limbs).filter(([name]) => !placed.includes(name));
  return [
    ...body.trunk.outline(),
    ...body.head,
    ...circle(hipBall(body), 12.5),
    ...limbs.flatMap(([, { upper, lower, end }]) => [...upper.outline(), ...lower.outline(), ...end]),
  ];
}

const POINTS = {
  hand: ({ limbs }) => limbs.arm.tip,
  hand2: ({ limbs }) => limbs.arm2.tip,
  elbow: ({ limbs }) => limbs.arm.upper.end,
  elbow2: ({ limbs }) => limbs.arm2.upper.end,
  shoulder: ({ shoulders }) => shoulders[0],
  shoulder2: ({ shoulders }) => shoulders[1],
  foot: ({ limbs }) => limbs.leg.tip,
  foot2: ({ limbs }) => limbs.leg2.tip,
  toes: ({ limbs }) => limbs.leg.toeTip,
  toes2: ({ limbs }) => limbs.leg2.toeTip,
  ankle: ({ limbs }) => limbs.leg.ankle,
  ankle2: ({ limbs }) => limbs.leg2.ankle,
  knee: ({ limbs }) => limbs.leg.upper.end,
  knee2: ({ limbs }) => limbs.leg2.upper.end,
  hip: ({ trunk }) => trunk.spine.at(0),
  seat: ({ trunk }) => trunk.at(-0.06, -0.55),
  back: ({ trunk }) => trunk.at(0.8, -1),
  belly: ({ trunk }) => trunk.at(0.4, 1),
  chest: ({ trunk }) => trunk.at(0.8, 1),
  neck: ({ trunk }) => trunk.spine.at(1),
  head: ({ nape, headAngle }) => add(nape, dir(headAngle), 12),
  crown: ({ nape, headAngle }) => add(nape, dir(headAngle), 24),
};

/** A point of the body by its name, for pins and for what is stretched between hands and feet. */
export function pointOf(body, name) {
  if (!POINTS[name]) throw new Error(`no body point "${name}"; there are ${Object.keys(POINTS).join(', ')}`);
  return POINTS[name](body);
}
