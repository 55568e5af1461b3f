import { mix } from '../geometry.mjs';
import { arrow, box, COLORS, chain, joined, line, tube, turn } from './pen.mjs';

const GROUND = 214;

/**
 * The foot from its inner side. `arch` raises the arch and shortens the foot, `curl` closes the toes, from 0 to 1;
 * `towel` lies under it.
 */
export function footFromSide({ arch = 0, curl = 0, towel = 0 }) {
  const ball = 214 - 9 * arch;
  const toes = chain([ball - 4, GROUND - 15], 0, [15, 11, 8], [-24 * curl, 62 * curl, 52 * curl]);
  const sole = [
    [112, GROUND - 2],
    [138, GROUND - 5 - 5 * arch],
    [168, GROUND - 9 - 15 * arch],
    [196, GROUND - 5 - 6 * arch],
    [ball, GROUND - 2],
  ];
  return [
    towel
      ? towelUnder(curl)
      : line(
          [
            [40, GROUND + 2],
            [290, GROUND + 2],
          ],
          3,
          '#93a09a',
        ),
    tube(
      toes.map(([x, y]) => [x - 3, y - 5]),
      12,
      COLORS.far,
    ),
    joined([
      { points: toes, width: 17 },
      {
        points: [
          [100, -20],
          [106, 110],
          [100, 146],
          [86, 178],
          [88, 204],
          ...sole,
          [ball + 3, GROUND - 14],
          [ball - 6, GROUND - 27],
          [184, 162],
          [160, 136],
          [152, 108],
          [156, -20],
        ],
      },
    ]),
    line(
      [
        [128, 142],
        [138, 136],
        [146, 144],
      ],
      2.2,
    ) +
      line(
        [
          [150, GROUND - 26 - 10 * arch],
          [176, GROUND - 28 - 12 * arch],
          [200, GROUND - 20],
        ],
        2,
      ),
    arch > 0.6 ? arrow([236, 178], [200, 178]) + arrow([168, 238], [168, GROUND - 12]) : '',
  ].join('');
}

/** Gathered under the toes as they close. */
function towelUnder(curl) {
  const folds = Array.from({ length: 9 }, (_, i) => [
    mix(206 + i * 11, 200 + i * 7, curl),
    GROUND + 5 - (i % 2 ? 16 : 0) * curl,
  ]);
  return tube([[60, GROUND + 5], ...folds], 5, COLORS.cloth);
}

const FROM_ABOVE = [
  [144, 98],
  [176, 90],
  [208, 108],
  [208, 140],
  [194, 176],
  [188, 208],
  [170, 216],
  [152, 208],
  [150, 170],
  [142, 130],
];

/** The foot from above, with a band around its front. `out` turns it outwards, in degrees. */
export function footFromAbove({ out = 0 }) {
  const place = (points) => turn(points, [170, 184], -out);
  const toes = [
    [[152, 78], 17],
    [[170, 72], 11],
    [[183, 77], 10],
    [[194, 85], 10],
    [[203, 95], 9],
  ];
  const [inner, outer] = place([
    [143, 112],
    [212, 122],
  ]);
  return [
    joined([
      {
        points: [
          [170, 262],
          [170, 196],
        ],
        width: 38,
      },
      ...toes.map(([tip, width]) => ({ points: place([[tip[0] + 1, tip[1] + 24], tip]), width })),
      { points: place(FROM_ABOVE) },
    ]),
    line([[20, 116], inner, outer], 6, COLORS.band),
    box(8, 64, 13, 104, COLORS.cloth),
    out > 8 ? arrow([226, 70], [250, 92]) : '',
  ].join('');
}
