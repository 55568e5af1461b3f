import { bodyOf, outlinePoints, pointOf } from './body.mjs';
import { drawCloseUp } from './close-up.mjs';
import { mix } from './geometry.mjs';
import { isFromSide } from './limbs.mjs';
import { paintFingers, paintHead, paintHeld, paintLimb, paintTrunk, tint } from './paint.mjs';
import { barbell, PROPS } from './props.mjs';
import { settle } from './settle.mjs';
import { FLOOR } from './shapes.mjs';
import { between } from './tween.mjs';

const LAYERS = {
  side: ['farArm', 'farLeg', 'trunk', 'head', 'leg', 'arm'],
  front: ['trunk', 'farLeg', 'leg', 'head', 'farArm', 'arm', 'bar'],
};

const AROUND_FOCUS = 20;

/**
 * Draws an exercise at moments from its start (0) to its end (1): SVG texts of 320 × 240, and notes on what looks wrong
 * in its two poses. README.md tells how poses are written.
 */
export function drawFigure(exercise, moments = [0, 1]) {
  if (exercise.closeUp) return drawCloseUp(exercise, moments);
  const look = exercise.view ?? 'side';
  const spec = { ...exercise, look, view: look === 'back' ? 'front' : look };
  const poses = [exercise.start ?? {}, endPose(exercise.start, exercise.end)];
  const stances = poses.map((pose) => settle(pose, spec));
  const pictures = moments.map((moment) => {
    const pose = poses[moment < 0.5 ? 0 : 1];
    const stance = moment === 0 ? stances[0] : moment === 1 ? stances[1] : between(...stances, moment, spec);
    return {
      body: bodyOf(stance, spec),
      pose,
      props: [...(exercise.props ?? []), ...propsAt(poses, moment)],
    };
  });
  return {
    svgs: pictures.map((picture) => svgOf(picture, spec)),
    focus: focusOf(pictures, exercise),
    notes: poses.flatMap((pose, i) =>
      faults(bodyOf(stances[i], spec), [...(exercise.props ?? []), ...(pose.props ?? [])]),
    ),
  };
}

/** What the picture is about, when the exercise names body points: the rest of the body may be cut off. */
function focusOf(pictures, { focus, mirror }) {
  if (!focus) return undefined;
  const points = pictures.flatMap(({ body }) => focus.map((name) => pointOf(body, name)));
  const xs = points.map(([x]) => (mirror ? 320 - x : x));
  const ys = points.map(([, y]) => y);
  return {
    x: Math.min(...xs) - AROUND_FOCUS,
    y: Math.min(...ys) - AROUND_FOCUS,
    right: Math.max(...xs) + AROUND_FOCUS,
    bottom: Math.max(...ys) + AROUND_FOCUS,
  };
}

/** The end pose tells only what changes; a new angle replaces an old target of the same limb, and the other way round. */
function endPose(start = {}, end = {}) {
  const pose = { ...start, props: undefined, ...end };
  const rivals = [
    ['arm', 'hand'],
    ['arm2', 'hand2'],
    ['leg', 'foot'],
    ['leg2', 'foot2'],
    ['root', 'pin'],
  ];
  for (const [one, other] of rivals) {
    if (end[one] !== undefined && end[other] === undefined) delete pose[other];
    if (end[other] !== undefined && end[one] === undefined) delete pose[one];
  }
  return pose;
}

/** Things that both poses have move from one place to the other; the rest is there with its pose. */
function propsAt([start, end], moment) {
  const [before, after] = [start.props ?? [], end.props ?? []];
  const nearer = moment < 0.5 ? before : after;
  if (moment === 0 || moment === 1) return nearer;
  return nearer.map((prop, i) =>
    nameOf(before[i]) === nameOf(after[i]) ? mixProps(before[i], after[i], moment) : prop,
  );
}

const nameOf = (prop) =>
  prop && typeof prop === 'object' ? Object.keys(prop).find((key) => key !== 'front') : prop;

function mixProps(before, after, moment) {
  if (typeof before === 'number' && typeof after === 'number') return mix(before, after, moment);
  if (typeof before !== 'object' || typeof after !== 'object') return moment < 0.5 ? before : after;
  if (Array.isArray(after)) return after.map((value, i) => mixProps(before[i] ?? value, value, moment));
  return Object.fromEntries(
    Object.keys(after).map((key) => [key, mixProps(before[key] ?? after[key], after[key], moment)]),
  );
}

function svgOf({ body, pose, props }, spec) {
  const order = pose.order ?? spec.order ?? LAYERS[spec.view];
  const layers = layersOf(body, pose, spec);
  const turned = spec.mirror ? ' transform="matrix(-1 0 0 1 320 0)"' : '';
  const content =
    paintProps(props, body, spec, false) +
    order.map((name) => layers[name]()).join('') +
    paintProps(props, body, spec, true);
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 320 240" width="320" height="240"><g stroke-linecap="round" stroke-linejoin="round"${turned}>${content}</g></svg>\n`;
}

function layersOf(body, pose, spec) {
  const isSide = isFromSide(spec);
  const { arm, arm2, leg, leg2 } = body.limbs;
  const bar = pose.hold === 'barbell' ? barbell(arm.palm, arm2.palm, spec.view) : '';
  const paintArm = (limb, isFar) => paintLimb(limb, 'arm', spec, isFar) + paintHeld(limb, spec);
  return {
    farArm: () => paintArm(arm2, isSide),
    farLeg: () => paintLimb(leg2, 'leg', spec, isSide),
    trunk: () => paintTrunk(body, spec),
    head: () => paintHead(body, spec),
    // The near leg hides the buttock that it belongs to.
    leg: () =>
      paintLimb(leg, 'leg', spec, false) +
      (isSide || spec.look === 'back' ? tint(body.trunk, spec, ['glutes', 'hip_abductors']) : ''),
    arm: () => (isSide ? bar : '') + paintArm(arm, false),
    bar: () => (bar && !isSide ? bar + paintFingers(arm) + paintFingers(arm2) : ''),
  };
}

function paintProps(props, body, spec, isInFront) {
  const place = (point) => (typeof point === 'string' ? pointOf(body, point) : point);
  return props
    .map((prop) => (typeof prop === 'string' ? { [prop]: true } : prop))
    .filter((prop) => Boolean(prop.front) === isInFront)
    .map((prop) => {
      const name = nameOf(prop);
      if (!PROPS[name]) throw new Error(`no prop "${name}"; there are ${Object.keys(PROPS).join(', ')}`);
      return PROPS[name](prop[name], place, spec);
    })
    .join('');
}

function faults(body, props) {
  const points = outlinePoints(body);
  const depth = Math.round(Math.max(...points.map(([, y]) => y)) - FLOOR);
  const isOnGround = props.some((prop) => prop === 'ground' || prop.ground);
  const isOutside = points.some(([x, y]) => x < 3 || x > 317 || y < 3);
  return [
    ...body.notes,
    ...(depth > 2 && !isOnGround ? [`sinks ${depth} below the floor`] : []),
    ...(isOutside ? ['leaves the canvas'] : []),
  ];
}
