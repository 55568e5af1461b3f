import sharp from 'sharp';
import { drawFigure } from './figure/figure.mjs';

// Many pictures are drawn at once, each best by one core.
sharp.concurrency(1);

/** Every large picture and clip; the page of an exercise has room for about this shape. */
export const STILL = { width: 560, height: 420 };
/** Three times the side of a picture in a list. */
const THUMB = { width: 168, height: 168 };
const MARGIN = 7;
/** What lies under a figure may be cut off at the edge. */
const UNDERGROUND = ['floor', 'mat'];

const MOVING_SHARES = [0.02, 0.08, 0.18, 0.3, 0.43, 0.57, 0.7, 0.82, 0.92, 0.98];
const FRAMES_AT_REST = 5;
/** Where there is no straight way from start to end, the clip shows the two by turns. */
const FRAMES_BY_TURNS = 11;

/** The pictures of an exercise as SVG texts: `thumb`, `still`, and the `frames` of its clip. */
export async function composePictures(exercise) {
  const isByTurns = exercise.motion === 'turns';
  const shares = isByTurns ? [0, 1] : [0, ...MOVING_SHARES, 1];
  const { svgs, notes, focus } = drawFigure(exercise, shares);
  const bare = drawFigure(withoutGround(exercise), shares).svgs;
  const boxes = focus ? svgs.map(() => focus) : await Promise.all(bare.map(drawnBox));
  const [first, last] = [0, svgs.length - 1].map((i) => ({ svg: svgs[i], box: boxes[i] }));
  return {
    thumb: framed(THUMB, [cell(last, { x: 0, y: 0, ...THUMB })]),
    still: first.svg === last.svg ? whole(last) : startAndEnd(first, last),
    frames: loop(
      svgs.map((svg) => whole({ svg, box: union(boxes) })),
      isByTurns ? FRAMES_BY_TURNS : FRAMES_AT_REST,
    ),
    notes,
  };
}

function withoutGround(exercise) {
  const keep = (prop) => !UNDERGROUND.some((name) => prop === name || prop?.[name] !== undefined);
  const pose = ({ props, ...rest } = {}) => ({ ...rest, ...(props && { props: props.filter(keep) }) });
  return { ...pose(exercise), start: pose(exercise.start), end: pose(exercise.end) };
}

async function drawnBox(svg) {
  const { info } = await sharp(Buffer.from(svg)).trim().toBuffer({ resolveWithObject: true });
  const [x, y] = [-info.trimOffsetLeft, -info.trimOffsetTop];
  return { x, y, right: x + info.width, bottom: y + info.height };
}

const union = (boxes) => ({
  x: Math.min(...boxes.map(({ x }) => x)),
  y: Math.min(...boxes.map(({ y }) => y)),
  right: Math.max(...boxes.map(({ right }) => right)),
  bottom: Math.max(...boxes.map(({ bottom }) => bottom)),
});

const whole = (part) => framed(STILL, [cell(part, { x: 0, y: 0, ...STILL })]);

/**
 * Start and end at one scale, beside each other on one ground line or one above the other, whichever shows them larger.
 * They are numbered, since not everybody reads from left to right.
 */
function startAndEnd(...parts) {
  const layouts = [arranged(parts, ROW), arranged(parts, COLUMN)];
  const { level, places } = layouts[0].scale >= layouts[1].scale ? layouts[0] : layouts[1];
  return framed(STILL, [
    ...level.map((part, i) => cell(part, places[i])),
    ...places.map(({ x, y }, i) => badge(x + 20, y + 20, i)),
  ]);
}

const ROW = { from: 'x', to: 'right', size: 'width', across: ['y', 'bottom'] };
const COLUMN = { from: 'y', to: 'bottom', size: 'height', across: ['x', 'right'] };

/** Each part gets as much of the picture as it is long; across, both show the same stretch. */
function arranged(parts, { from, to, size, across }) {
  const all = union(parts.map(({ box }) => box));
  const shared = Object.fromEntries(across.map((side) => [side, all[side]]));
  const level = parts.map(({ svg, box }) => ({ svg, box: { ...box, ...shared } }));
  const [first, second] = parts.map(({ box }) => box[to] - box[from] + 2 * MARGIN);
  const middle = (STILL[size] * first) / (first + second);
  const places = [
    { x: 0, y: 0, ...STILL, [size]: middle },
    { x: 0, y: 0, ...STILL, [from]: middle, [size]: STILL[size] - middle },
  ];
  return { level, places, scale: scaleIn(level[0].box, places[0]) };
}

const widthOf = ({ x, right }) => right - x + 2 * MARGIN;
const heightOf = ({ y, bottom }) => bottom - y + 2 * MARGIN;
const scaleIn = (box, { width, height }) => Math.min(width / widthOf(box), height / heightOf(box));

/** A part of a drawing, as large as fits into a place of the picture. */
function cell({ svg, box }, place) {
  const scale = scaleIn(box, place);
  const [width, height] = [place.width / scale, place.height / scale];
  const [x, y] = [(box.x + box.right - width) / 2, (box.y + box.bottom - height) / 2];
  const view = [x, y, width, height].map((value) => value.toFixed(1)).join(' ');
  const content = svg.slice(svg.indexOf('>') + 1, svg.lastIndexOf('</svg>'));
  return `<svg x="${place.x}" y="${place.y}" width="${place.width}" height="${place.height}" viewBox="${view}">${content}</svg>`;
}

/** The digits are strokes, so that no font is needed. */
const DIGITS = ['M-3 -3.5L.8 -6.5V6.5', 'M-4 -3.2C-4 -8 4 -8 4 -3.4C4 0 -4 3 -4 6.2H4.2'];
const badge = (x, y, i) =>
  `<g transform="translate(${x} ${y})"><circle r="13" fill="#e4eae7"/><path d="${DIGITS[i]}" fill="none" stroke="#4b5a54" stroke-width="2.6" stroke-linecap="round" stroke-linejoin="round"/></g>`;

const framed = ({ width, height }, content) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}"><rect width="${width}" height="${height}" fill="#fff"/>${content.join('')}</svg>`;

/** There, a rest, and back. */
function loop(frames, framesAtRest) {
  const rest = (frame) => Array(framesAtRest).fill(frame);
  const way = frames.slice(1, -1);
  return [...rest(frames[0]), ...way, ...rest(frames.at(-1)), ...way.toReversed()];
}
