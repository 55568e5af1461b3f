import { hipBall } from './body.mjs';
import { add, circle, dir, mix, oriented, smooth } from './geometry.mjs';
import { isFromSide } from './limbs.mjs';
import { HELD } from './props.mjs';
import { HAIR, INK, MARKS, MUSCLES } from './shapes.mjs';

const TONES = {
  near: { skin: '#ffffff', shorts: '#dbe1de', shoe: '#c2cbc6', top: '#f0f3f1' },
  far: { skin: '#e9edeb', shorts: '#c5cdc9', shoe: '#adb8b2', top: '#dde3e0' },
};
const TINTS = { secondary: '#ffd0c3', primary: '#ff8a70' };
const HAIR_COLORS = { woman: '#bfc9c4', man: '#e6ebe8' };

const fill = (path, color) => `<path d="${path}" fill="${color}"/>`;
const stroke = (path, width, color = INK) =>
  `<path d="${path}" fill="none" stroke="${color}" stroke-width="${width}"/>`;
const filledLine = (path, color, width) =>
  `<path d="${path}" fill="${color}" stroke="${INK}" stroke-width="${width}"/>`;
const closed = (points) => smooth(oriented(points));
const open = (points) => smooth(points, false);

/** An arm or a leg. `isFar` shades the one behind the body. */
export function paintLimb(limb, kind, spec, isFar) {
  const { upper, lower, end } = limb;
  const tone = TONES[isFar ? 'far' : 'near'];
  const isLeg = kind === 'leg';
  const joint = closed(circle(upper.end, (isLeg ? 6.2 : 4.7) * (spec.woman ? 0.88 : 1)));
  const [bottom, tip] = [closed(lower.outline()), closed(end)];
  const isInLeggings = isLeg && spec.woman;
  return [
    stroke(open(upper.outline(0.08)) + joint + bottom + tip, 4.8),
    fill(bottom + joint + closed(upper.outline()), isInLeggings ? tone.shorts : tone.skin),
    isInLeggings ? fill(closed(circle(upper.from, isFromSide(spec) ? 12 : 8)), tone.shorts) : '',
    fill(tip, isLeg ? tone.shoe : tone.skin),
    isLeg ? stroke(open([end[3] ?? lower.at(1, 0), end[4]]), 1.6) : '',
    clothOn(upper, isLeg, spec, tone),
    tint(upper, spec),
    tint(lower, spec),
    stroke(limbMarks(upper, lower, isLeg, spec), 1.5),
  ].join('');
}

/** The leg of the man's shorts, the woman's sleeve. */
function clothOn(upper, isLeg, spec, tone) {
  if (isLeg === Boolean(spec.woman)) return '';
  const cloth = upper.outline(0.02, isLeg ? 0.56 : 0.46, 0.9);
  const color = isLeg ? tone.shorts : tone.top;
  const ball = circle(upper.from, isLeg ? (isFromSide(spec) ? 11.9 : 8) : 5.28);
  return (
    stroke(smooth(cloth, false, 9), 4.4) +
    fill(smooth(cloth, true, 9), color) +
    fill(closed(upper.outline(-9, 0.3)) + closed(ball), color)
  );
}

function limbMarks(upper, lower, isLeg, spec) {
  const marks = MARKS[spec.look];
  if (!spec.woman) return marksOn(upper, marks[upper.name]) + marksOn(lower, marks[lower.name]);
  return isLeg
    ? marksOn(lower, marks[lower.name].slice(0, 1))
    : marksOn(lower, marks[lower.name].slice(0, 1));
}

const marksOn = (part, lines) => lines.map((line) => open(line.map(([t, u]) => part.at(t, u)))).join('');

/** Colours the working muscles of a body part: all of them, or those in `only`. */
export function tint(part, spec, only) {
  return Object.entries(TINTS)
    .flatMap(([level, color]) =>
      (spec.muscles?.[level] ?? [])
        .filter((id) => !only || only.includes(id))
        .flatMap((id) => MUSCLES[spec.look][id] ?? [])
        .filter(([name]) => name === part.name)
        .map(
          ([, ...patch]) => `<path d="${closed(patchOn(part, patch))}" fill="${color}" fill-opacity=".9"/>`,
        ),
    )
    .join('');
}

/** A patch on the skin, between a round and a square one. */
function patchOn(part, [from, to, inner, outer]) {
  const bow = (value) => Math.sign(value) * Math.abs(value) ** 0.75;
  return Array.from({ length: 10 }, (_, i) => {
    const angle = (i * Math.PI) / 5;
    return part.at(
      mix(from, to, (1 + bow(Math.cos(angle))) / 2),
      mix(inner, outer, (1 + bow(Math.sin(angle))) / 2),
    );
  });
}

/** What a hand holds, with the fingers around it. */
export function paintHeld(limb, spec) {
  const draw = HELD[limb.hold];
  return draw ? draw(limb.palm, limb.lower.angle, spec.view) + paintFingers(limb) : '';
}

export const paintFingers = (limb) => filledLine(open(limb.end), '#fff', 2.2);

export function paintTrunk(body, spec) {
  const { trunk } = body;
  const tone = TONES.near;
  const neck = smooth(oriented(neckOf(body, spec)), true, 14);
  const balls = shoulderBalls(body, spec);
  const hips = isFromSide(spec) ? closed(circle(hipBall(body), 12.6)) : '';
  const skin = closed(trunk.outline());
  const waist = spec.woman ? 0.2 : 0.23;
  return [
    stroke(skin + neck + balls + hips, 4.8),
    fill(skin, tone.skin) + fill(neck, tone.skin) + fill(balls, tone.skin),
    spec.woman ? topOn(trunk, balls, tone) : '',
    fill(smooth(oriented(trunk.outline(-9, waist)), true, 9) + hips, tone.shorts),
    tint(trunk, spec),
    stroke(
      open([trunk.at(waist, -1), trunk.at(waist - 0.025, 0), trunk.at(waist, 1)]) + trunkMarks(trunk, spec),
      1.6,
    ),
  ].join('');
}

function neckOf({ trunk, nape, headAngle }, { woman }) {
  const wide = woman ? 0.8 : 1;
  const below = [-5.6, 5].map((x) => add(trunk.spine.at(0.92), dir(trunk.high - 90), x * wide));
  const above = [4.6, -5].map((x) => add(add(nape, dir(headAngle), 5), dir(headAngle - 90), x * wide));
  return [...below, ...above];
}

function shoulderBalls({ shoulders }, spec) {
  const isSide = isFromSide(spec);
  const radius = (isSide ? 7.6 : 6.4) * (spec.woman ? 0.8 : 1);
  return (isSide ? shoulders.slice(0, 1) : shoulders)
    .map((shoulder) => closed(circle(shoulder, radius)))
    .join('');
}

function topOn(trunk, balls, tone) {
  const neckline = [trunk.at(0.95, -0.8), trunk.at(0.9, 0), trunk.at(0.95, 0.8)];
  return (
    fill(closed(trunk.outline(0.2, 0.94)), tone.top) + fill(balls, tone.top) + stroke(open(neckline), 1.5)
  );
}

const trunkMarks = (trunk, spec) => marksOn(trunk, MARKS[spec.look][spec.woman ? 'womanTrunk' : 'trunk']);

export function paintHead(body, spec) {
  const { onHead, head } = body;
  const isSide = isFromSide(spec);
  const hair = closed(onHead(spec.look === 'back' ? HAIR.back : HAIR[spec.view]));
  const knot = spec.woman
    ? filledLine(closed(onHead(isSide ? HAIR.tail : HAIR.bun)), HAIR_COLORS.woman, 2.2)
    : '';
  const ear = open(onHead(isSide ? HAIR.earFromSide : HAIR.earFromFront));
  return [
    knot,
    filledLine(closed(head), '#fff', 2.4),
    fill(hair, HAIR_COLORS[spec.woman ? 'woman' : 'man']),
    stroke(smooth(head), 2.4),
    isSide ? stroke(ear, 1.6) : filledLine(ear, '#fff', 1.6),
    body.turn === undefined ? '' : paintFace(onHead, body.turn),
  ].join('');
}

/** Seen from the front, faces are left out but where the head turns: from -1, over the figure's right, to 1. */
function paintFace(onHead, turn) {
  const x = 6.4 * turn;
  const features = [
    [
      [x, 12.5],
      [x + 2.4 * (turn < 0 ? -1 : 1), 8.2],
      [x - 0.4, 7.8],
    ],
    [
      [x - 5.2, 12.6],
      [x - 2.6, 12.8],
    ],
    [
      [x + 2.8, 12.8],
      [x + 5.4, 12.6],
    ],
    [
      [x - 2.4, 4.2],
      [x + 2.2, 4.2],
    ],
  ];
  const isOnFace = (points) => points.every(([across]) => Math.abs(across) < 8.2);
  return stroke(
    features
      .filter(isOnFace)
      .map((points) => open(onHead(points)))
      .join(''),
    1.6,
  );
}
