import { arrow, COLORS, cutShape, line, shape, tube, turn } from './pen.mjs';

const JAW_JOINT = [152, 116];
const SKULL = [
  [112, 246],
  [112, 204],
  [92, 168],
  [82, 128],
  [84, 86],
  [102, 46],
  [140, 22],
  [184, 20],
  [213, 38],
  [223, 64],
  [222, 88],
  [238, 116],
  [235, 125],
  [223, 128],
  [225, 138],
  [229, 145],
];
const JAW = [
  [228, 151],
  [226, 160],
  [220, 166],
  [222, 178],
  [210, 191],
  [186, 187],
];
const THROAT = [
  [162, 206],
  [166, 246],
];

/**
 * The head from the side, with a look into the mouth. `open` turns the jaw, in degrees; `apart` parts the teeth behind
 * closed lips; `thumb` presses from below.
 */
export function profile({ open = 0, apart = 0, tongue = 1, thumb = 0, down = 0 }) {
  const moved = (points, more = 0) => turn(points, JAW_JOINT, -open - more);
  const [chin] = moved([[214, 192]]);
  return [
    thumb
      ? tube(
          [
            [chin[0] - 30, 262],
            [chin[0] - 14, chin[1] + 34],
            [chin[0] - 6, chin[1] + 12],
          ],
          18,
        )
      : '',
    cutShape([...SKULL, ...moved(JAW), ...turn([[167, 186]], JAW_JOINT, -open / 3), ...THROAT]),
    open > 3
      ? shape(
          [
            [229, 145],
            [206, 146],
            [196, 152],
            ...moved([
              [206, 152],
              [228, 152],
            ]),
          ],
          COLORS.dark,
          2,
        )
      : '',
    line(
      [
        [219, 136],
        [205, 130],
        [184, 132],
        [172, 146],
      ],
      2,
    ),
    tongueAt(tongue, moved),
    shape(
      [
        [214, 137],
        [221, 137],
        [220, 146],
        [216, 146],
      ],
      COLORS.skin,
      2,
    ),
    shape(
      moved(
        [
          [214, 158],
          [221, 158],
          [220, 149],
          [216, 149],
        ],
        apart,
      ),
      COLORS.skin,
      2,
    ),
    line([
      [205, 84],
      [214, 86],
      [206, 90],
    ]) +
      line([
        [202, 74],
        [216, 74],
      ]),
    line([
      [150, 92],
      [140, 88],
      [134, 100],
      [141, 116],
      [149, 114],
    ]),
    down ? arrow([chin[0] + 32, chin[1] - 26], [chin[0] + 32, chin[1] + 8]) : '',
  ].join('');
}

/** Its tip behind the upper teeth (1), or low in the mouth (0). */
function tongueAt(height, moved) {
  const [low] = moved([[210, 156]]);
  const tip = [low[0], low[1] + (141 - low[1]) * height];
  return shape(
    [
      ...moved([
        [176, 166],
        [200, 165],
      ]),
      [tip[0], tip[1] + 4],
      tip,
      [196, tip[1] + 1],
      [180, 146],
    ],
    COLORS.tongue,
    1.6,
  );
}

/** The face from the front; `glide` moves the lower jaw sideways. */
export function face({ glide = 0 }) {
  const slid = (points, share = 1) => points.map(([x, y]) => [x + glide * share, y]);
  return [
    cutShape([
      [130, 250],
      [130, 180],
      [190, 180],
      [190, 250],
    ]),
    shape([
      [101, 96],
      [92, 92],
      [91, 112],
      [101, 126],
    ]) +
      shape([
        [219, 96],
        [228, 92],
        [229, 112],
        [219, 126],
      ]),
    shape([
      [100, 100],
      [102, 56],
      [128, 24],
      [160, 17],
      [192, 24],
      [218, 56],
      [220, 100],
      [216, 138],
      ...slid([
        [204, 176],
        [180, 200],
        [160, 205],
        [140, 200],
        [116, 176],
      ]),
      [104, 138],
    ]),
    line([
      [122, 88],
      [134, 84],
      [146, 88],
    ]) +
      line([
        [174, 88],
        [186, 84],
        [198, 88],
      ]),
    line([
      [160, 96],
      [154, 124],
      [166, 125],
    ]),
    shape(
      [
        [136, 152],
        [160, 146],
        [184, 152],
        ...slid([
          [178, 168],
          [160, 173],
          [142, 168],
        ]),
      ],
      COLORS.dark,
      2.6,
    ),
    shape(
      [
        [146, 151],
        [174, 151],
        [173, 157],
        [147, 157],
      ],
      COLORS.skin,
      1.8,
    ) +
      line(
        [
          [160, 151],
          [160, 157],
        ],
        1.6,
      ),
    shape(
      slid([
        [147, 161],
        [173, 161],
        [172, 167],
        [148, 167],
      ]),
      COLORS.skin,
      1.8,
    ) +
      line(
        slid([
          [160, 161],
          [160, 167],
        ]),
        1.6,
      ),
    Math.abs(glide) > 4
      ? arrow([160 + glide - 18 * Math.sign(glide), 190], [160 + glide + 18 * Math.sign(glide), 190])
      : '',
  ].join('');
}
