/*
 * Draws snacks and dry staples as lists of shapes. Loose items such as almonds, seeds and peanuts
 * come from small helpers that describe the item once around a local origin and then place it by
 * position and angle. The sacks of legumes and flour share one outline and differ in what is
 * heaped in the opening.
 */
import { ball, C, E, oval, sh, shadedGroup } from '../builders';
import { path, rect, type Sketches, stroke } from '../icon-shape';
import { PALETTE, WHITE } from '../palettes';
import { dots, peanutShell, placed, SEED_PATH } from '../pieces';
import { pairs } from '../points';

const { burlap, cream, honey, nut, orange, peel, red, seed, sunflower, yellow } = PALETTE;

const HAZELNUT = ['#B9773A', '#8E5726', '#DDA36A'] as const;
const CASHEW = ['#F0D19A', '#CFAA66', '#FBE8C4'] as const;
/**
 * The opening runs from (9, 25) to (55, 25). Sketches using it centre their opening ellipse on
 * (32, 25), so the two have to move together.
 */
const SACK = 'M9 25C5 35 4 47 8 55C10 59 14 60 18 60H46C50 60 54 59 56 55C60 47 59 35 55 25Z';

export const snacksAndStaples = {
  chips: () => [
    sh('M9 6H55C52 15 51 22 51 32C51 42 52 49 55 58H9C12 49 13 42 13 32C13 22 12 15 9 6Z', red),
    rect(8, 4, 48, 6, 2, red[1]),
    rect(8, 54, 48, 6, 2, red[1]),
    oval(32, 34, 14, 10.5, yellow, -15),
    stroke('M17 16C18 21 18.5 26 18.3 31', red[2], 3.2),
  ],
  // Each puff is a dark circle with a lighter one moved up and left by 0.9, leaving 2 units of
  // shade on the right and 0.2 on the left. The bucket is painted over the lower puffs, and its
  // rim comes last to cover the tops of the stripes.
  popcorn: () => [
    pairs([14, 24, 50, 24, 23, 16, 41, 16, 32, 10, 25, 26, 40, 26]).flatMap(([x, y]) => [
      C(x, y, 8.5, '#EAC772'),
      C(x - 0.9, y - 0.9, 7.4, '#FFF3D1'),
    ]),
    dots([21, 15, 36, 9, 46, 22], 2, honey[0]),
    sh('M8 30H56L50 57C49.5 60 48 61 45 61H19C16 61 14.5 60 14 57Z', red),
    path('M19 31H27L28.5 60H22.5Z', '#FFF3E3'),
    path('M37 31H45L41.5 60H35.5Z', '#FFF3E3'),
    rect(6, 28, 52, 6, 3, red[1]),
  ],
  nuts: () => [
    almond(18, 23, -30),
    almond(46, 21, 18),
    ball(49, 46, 11, HAZELNUT),
    path('M38.5 42C41 34 57 34 59.5 42C54 45 44 45 38.5 42Z', HAZELNUT[1]),
    sh(
      'M7 42C9 36 16 36 18 41C20 46 26 47 30 43C34 39 41 42 39 48C36 57 23 61 14 56C7 52 5 47 7 42Z',
      CASHEW,
    ),
    stroke('M11 43C12 48 15 51 19 52.5', CASHEW[2], 2.8),
  ],
  seeds: () => [
    paleSeed(14, 18, -35),
    paleSeed(48, 16, 30),
    paleSeed(31, 50, 10),
    sunflowerSeed(31, 20, -8),
    sunflowerSeed(13, 45, 35),
    sunflowerSeed(50, 45, -40),
  ],
  // The last wide stroke across the opening forms the sack's front lip and covers the lower edge
  // of the heap.
  legumes: () => [
    sh(SACK, burlap),
    E(32, 25, 24, 8, burlap[1]),
    sh('M10 25C12 14 22 7 32 7C42 7 52 14 54 25C48 32 16 32 10 25Z', orange),
    dots([20, 21, 28, 14, 36, 18, 44, 22, 28, 25, 38, 27], 2.4, orange[2]),
    stroke('M8 26C15 35 49 35 56 26', burlap[0], 6),
    stroke('M11.5 40C11 45 11.5 49 13 53', burlap[2], 3),
    stroke('M27 45L31 49M36 43L40 47M33 53L37 57', burlap[1], 2.4),
  ],
  peanut: () => [peanut(19, 33, -28), peanut(45, 33, 22)],
  // The ear of grain mirrors its leaves about the stem at x 33: 29 and 37, tilted -30 and 30.
  flour: () => [
    sh(SACK, burlap),
    E(32, 25, 24, 8, burlap[1]),
    path('M11 26C13 14 23 6 32 6C41 6 51 14 53 26C47 31 17 31 11 26Z', cream[0]),
    E(32, 26, 20, 4, cream[1]),
    stroke('M19 19C21 15 24 12.5 28 11', WHITE, 3.2),
    stroke('M33 56V38', burlap[1], 2.2),
    [41, 46, 51].flatMap((y) => [E(29, y, 1.9, 3.6, burlap[1], -30), E(37, y, 1.9, 3.6, burlap[1], 30)]),
    E(33, 36.5, 1.9, 3.4, burlap[1]),
    stroke('M11.5 37C10.5 43 11 48 12.5 53', burlap[2], 3),
  ],
} satisfies Sketches;

function almond(x: number, y: number, angle: number) {
  return placed(x, y, angle, [
    sh('M0 -18C7 -12 11 -4 11 3C11 11 6 16 0 16C-6 16 -11 11 -11 3C-11 -4 -7 -12 0 -18Z', nut),
    stroke('M2 -10C5 -3 5 4 2 11', nut[1], 2.2),
    stroke('M-6.5 4C-6.5 -1 -5 -5 -2.5 -9', nut[2], 2.8),
  ]);
}

/**
 * Coordinates are small because the whole seed is enlarged by 1.55 when placed. The sunflower seed
 * uses the same outline and scale, so the two kinds match in size.
 */
function paleSeed(x: number, y: number, angle: number) {
  return placed(
    x,
    y,
    angle,
    [sh(SEED_PATH, seed), stroke('M-2.6 2.5C-2.6 -0.5 -1.6 -3 -0.4 -5', seed[2], 1.6)],
    1.55,
  );
}

function sunflowerSeed(x: number, y: number, angle: number) {
  return placed(
    x,
    y,
    angle,
    [
      sh(SEED_PATH, sunflower),
      stroke('M-1.8 -3V4', sunflower[2], 1.3),
      stroke('M1.6 -3V4', sunflower[2], 1.3),
    ],
    1.55,
  );
}

/**
 * The box gives the shell's left, top, right and bottom around the origin, 22 wide and 43.5 tall.
 * The jar label elsewhere passes the same box, so a change to the shell's shape affects both.
 */
function peanut(x: number, y: number, angle: number) {
  return placed(x, y, angle, [
    shadedGroup(peanutShell, peel, [-11, -21, 11, 22.5]),
    dots([1, -15, 5, -9, -2, -8, 2, -2, -2, 5, 5, 7, 0, 12, 5, 15], 1.2, peel[1]),
    stroke('M-7 -8C-7 -12 -5.5 -14.5 -3 -16.5', peel[2], 2.6),
  ]);
}
