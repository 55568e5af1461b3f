import { add, mixPoints } from '../geometry.mjs';
import { COLORS, chain, joined, line, tube } from './pen.mjs';

const PALM = [
  [142, 250],
  [141, 208],
  [127, 176],
  [124, 146],
  [134, 130],
  [186, 130],
  [197, 146],
  [195, 176],
  [181, 208],
  [180, 250],
];
/** Each finger's root, length, and direction when the fingers lie together and when they are spread. */
const FINGERS = [
  { root: [135, 138], length: 62, together: 92, spread: 112 },
  { root: [152, 133], length: 71, together: 91, spread: 97 },
  { root: [170, 133], length: 66, together: 89, spread: 82 },
  { root: [187, 139], length: 50, together: 88, spread: 65 },
];

/**
 * The palm. `spread` opens the fingers, from 0 to 1; `pinch` brings the thumb to the tip of the index finger; `band` runs
 * around all five.
 */
export function palm({ spread = 0.4, pinch = 0, band = 0 }) {
  const fingers = FINGERS.map(({ root, length, together, spread: wide }, i) => {
    const bend = i === 0 ? pinch : 0;
    const angle = together + (wide - together) * spread + 12 * bend;
    return chain(
      root,
      angle,
      [0.44, 0.32, 0.24].map((share) => share * length * (1 + 0.1 * bend)),
      [0, -62 * bend, -52 * bend],
    );
  });
  const [, , , meeting] = fingers[0];
  const open = [
    [140, 196],
    [108, 172 - 4 * spread],
    [103 - 24 * spread, 132 + 10 * spread],
  ];
  const thumb = open.map((point, i) =>
    mixPoints(point, [[140, 196], [104, 170], add(meeting, [-2, 15])][i], pinch),
  );
  return [
    joined([
      ...fingers.map((points) => ({ points, width: 15 })),
      { points: PALM },
      { points: thumb, width: 18 },
    ]),
    pinch > 0.5 ? tube(thumb.slice(1), 17) + joint(thumb.slice(0, 2), 18) : '',
    line(
      [
        [133, 156],
        [158, 151],
        [184, 160],
      ],
      2,
    ) +
      line(
        [
          [146, 154],
          [152, 176],
          [164, 206],
        ],
        2,
      ),
    band
      ? line(
          [thumb[2], ...fingers.map((finger) => finger[2])].map((point) => add(point, [0, 2])),
          4.6,
          COLORS.band,
        )
      : '',
  ].join('');
}

/** The hand from the thumb's side. `curl` closes it to a fist, from 0 to 1. */
export function handFromSide({ curl = 0 }) {
  const bends = [84, 92, 70].map((angle) => angle * curl);
  const finger = (root, lengths) => chain(root, 90, lengths, bends);
  const thumb = [
    [152, 190],
    [174, 164 - 4 * curl],
    [180 + 6 * curl, 134 + 10 * curl],
  ];
  return [
    tube(finger([144, 132], [36, 28, 20]), 17, COLORS.far),
    joined([
      {
        points: [
          [152, 262],
          [152, 206],
        ],
        width: 30,
      },
      {
        points: [
          [152, 196],
          [151, 146],
        ],
        width: 36,
      },
      { points: finger([152, 136], [32, 25, 16]), width: 19 },
    ]),
    tube(thumb, 17) +
      joint(
        [
          [150, 190],
          [160, 180],
        ],
        20,
      ),
  ].join('');
}

/** Takes the line away where a tube grows out of the rest. */
const joint = ([from, to], width) =>
  `<path d="M${from.join(' ')}L${to.join(' ')}" stroke="${COLORS.skin}" stroke-width="${width}"/>`;
