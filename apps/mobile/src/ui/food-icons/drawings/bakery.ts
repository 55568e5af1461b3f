/*
 * Draws the baked foods as functions that return nested lists of shapes, mostly on a field about
 * 64 units wide. Bodies come from the shaded builders, and details such as seams, seeds and icing
 * are laid over them. Later entries cover earlier ones, so the order within a list is part of the
 * drawing. Number lists are read in twos or threes by the helpers, so points must be added or
 * removed as whole sets.
 */
import { C, E, hundredths, oval, platter, sh, tube } from '../builders';
import { path, rect, type Sketches, stroke, turned } from '../icon-shape';
import { chords, curve, ellipse, roundRect } from '../outlines';
import { EXTRA_PALETTE, PALETTE, WHITE } from '../palettes';
import { butterPat, dots, grains } from '../pieces';
import { pairs, triples } from '../points';

/**
 * Each colour is a ThreeTone: index 0 is the base, 1 the shade and 2 the light.
 */
const { berry, bread, choc, clay, cream, dgreen, honey, roast, teal } = PALETTE;
const { bagel, cracker, croissant, crust, pretzel } = EXTRA_PALETTE;

/**
 * Centre and radii of the pie's filling. They repeat the numbers of the red ellipse in pie, so the
 * two must change together.
 */
const LATTICE = [32, 31, 21, 11.5] as const;
const PRETZEL_LOOP = curve([44, 49, 33, 37, 28, 23, 19, 12, 9, 18, 9, 33]);
/**
 * PRETZEL_LOOP mirrored about x = 32: each x becomes 64 - x, so 44 turns into 20 and 9 into 55,
 * while y stays.
 */
const PRETZEL_LOOP_BACK = curve([20, 49, 31, 37, 36, 23, 45, 12, 55, 18, 55, 33]);

export const bakery = {
  bread: () => [
    sh('M40 6C52 6 61 14 61 24C61 34 52 42 40 42C28 42 19 34 19 24C19 14 28 6 40 6Z', bread),
    E(26, 39, 24, 20, bread[1]),
    E(25.2, 38, 22.6, 18.4, bread[0]),
    path('M6 34C9 24 18 20 27 20.5C35 21 41 24 44 30C38 26 32 25 25 25.5C17 26 10 29 6 34Z', bread[2]),
    dots([14, 39, 22, 34, 31, 37, 39, 42, 18, 48, 29, 50, 37, 33, 45, 12, 53, 21, 50, 32], 1.3, bread[1]),
    dots([18, 32, 27, 43, 35, 47, 12, 44, 22, 53, 36, 12, 54, 27], 1.2, cream[0]),
  ],
  // The disc comes after the three seams and hides their inner ends, which lie within its radius
  // of 9.5. The grains are read as x, y and angle, so 15 numbers give five seeds, all turned by
  // 30.
  pastry: () => [
    sh('M26 9C29 4 35 4 38 9L59 47C62 53 59 57 53 57H11C5 57 2 53 5 47Z', bread),
    stroke('M32 33V14', bread[1], 2.8),
    stroke('M24 43L12 51', bread[1], 2.8),
    stroke('M40 43L52 51', bread[1], 2.8),
    C(32, 40, 9.5, dgreen[0]),
    stroke('M11 44L22 24', bread[2], 3.4),
    grains([26, 25, 30, 39, 27, 30, 20, 38, 30, 45, 41, 30, 31, 53, 30], 2, 1.1, cream[0]),
  ],
  // The layers run from the lowest, y = 45, to the highest, y = 29, so each one covers the back of
  // the one below and leaves its front edge in view. Reversing the list would turn the stack over.
  pancake: () => [
    platter(32, 48, 28, 10),
    [45, 37, 29].flatMap((y) => [E(32, y, 25, 10, bread[1]), E(31.6, y - 2, 24.4, 9, bread[0])]),
    E(31.5, 25.5, 21, 7, roast[0]),
    path(
      'M13 25C15 18.5 48 18.5 50 25C51 28 48 29 48 33C48 40 42 40 42 33C42 30 38 30 32 30C27 30 26 31 26 36C26 46 19 46 19 37C19 31 12 30 13 25Z',
      honey[0],
    ),
    stroke('M17.5 26C19 23.5 22 22.5 25 22', honey[2], 2.6),
    butterPat(33, 20, 8.5),
  ],
  // The box is given by hand instead of being measured from the outline. It is 56 wide and 41
  // high, so inset leaves a rim of 4 at the right but only about 2.9 at the bottom.
  croissant: () => [
    sh(
      'M4 46C2 26 15 11 32 11C49 11 62 26 60 46C59 53 53 53 50.5 48C47 41 41 38 32 38C23 38 17 41 13.5 48C11 53 5 53 4 46Z',
      croissant,
      [4, 11, 60, 52],
    ),
    stroke(
      'M6 33C11 35 14 38 15.5 43M15 18C19 24 21 32 21.5 39M32 11.5V37M49 18C45 24 43 32 42.5 39M58 33C53 35 50 38 48.5 43',
      croissant[1],
      2.8,
    ),
    stroke(
      'M7.5 28C8.5 25 10 22.5 12 20.5M20 17.5C22 16.3 24 15.6 27 15.2M37 15.5C39 15.8 41 16.5 43 17.5',
      croissant[2],
      3,
    ),
  ],
  // Both ellipses are joined into one path, so sh shades and scales them as one body. The box is
  // that of the outer ellipse, 32 ± 28 by 32 ± 25. The darker ellipse underneath reaches y = 60
  // and shows about 3 units below it.
  bagel: () => [
    E(33, 36, 28, 24, bagel[1]),
    sh(ellipse(32, 32, 28, 25) + ellipse(32, 31, 9, 7.5, true), bagel, [4, 7, 60, 57]),
    stroke('M23 30C24 21.5 39 21.5 40 30', bagel[1], 2.6),
    stroke('M9 32C9.5 23 15.5 15.5 23 13', bagel[2], 3.4),
    grains(
      [
        20, 21, 30, 28, 15, -20, 37, 15, 45, 46, 20, -50, 50, 30, 10, 47, 40, 60, 38, 47, -30, 27, 48, 15, 17,
        42, -60, 14, 32, 80, 30, 43, -5,
      ],
      2.2,
      1.2,
      cream[0],
    ),
  ],
  // The top is drawn after the cup and its ribs because it hangs over their upper ends at y = 34
  // and 40. Each berry is a dark circle with a smaller one moved 0.4 up and left, which leaves 1.2
  // of shade at the right and 0.4 at the left.
  muffin: () => [
    sh('M12 34H52L47 56C46.5 59 45 60 42 60H22C19 60 17.5 59 17 56Z', teal),
    stroke('M19 40L22 55M25.5 40L27 55M32 40V55M38.5 40L37 55M45 40L42 55', teal[1], 2.2),
    sh(
      'M5 31C4 24 9 20 13 19C14 10 22 5 32 5C42 5 50 10 51 19C55 20 60 24 59 31C58 38 52 39 48 37C44 41 37 41 32 38C27 41 20 41 16 37C12 39 6 38 5 31Z',
      bread,
    ),
    pairs([22, 16, 34, 12, 44, 21, 30, 23, 15, 28, 38, 31, 51, 30]).flatMap(([x, y]) => [
      C(x, y, 3.5, berry[1]),
      C(x - 0.4, y - 0.4, 2.7, berry[0]),
    ]),
    stroke('M10 27C10.5 24.5 13 23 16 22.5', bread[2], 3),
  ],
  waffle: () => [
    turned(-10, [
      sh(roundRect(6, 6, 52, 52, 9), bread),
      [0, 1, 2, 3].flatMap((row) =>
        [0, 1, 2, 3].flatMap((column) => {
          // A step of 11 with pockets 8.5 wide leaves ribs of 2.5. The last column starts at 43.5
          // and ends at 52, inside the body's right edge at 58.
          const x = 10.5 + 11 * column;
          const y = 10.5 + 11 * row;
          return [rect(x, y, 8.5, 8.5, 2, bread[1]), rect(x, y, 8.5, 3, 1.5, bread[2])];
        }),
      ),
      stroke(curve([11, 22, 20, 15, 25, 30, 34, 18, 41, 37, 52, 30]), honey[0], 5),
      butterPat(31, 28, 10),
    ]),
  ],
  // Each tube brings its own shadow, so a later strand also shades the one it crosses. The last
  // tube starts and ends at (9, 33) and (55, 33), where the two loops end. The salt is read as
  // centre and angle; taking off 1.4 centres each square of 2.8.
  pretzel: () => [
    tube(PRETZEL_LOOP, pretzel, 9),
    tube(PRETZEL_LOOP_BACK, pretzel, 9),
    tube(curve([9, 33, 18, 49, 32, 55, 46, 49, 55, 33]), pretzel, 9),
    stroke('M7.5 25C7.5 19 11 13.5 17 11.5M40.5 15C42 12.5 44 11 47 11', pretzel[2], 2.4),
    triples([
      9, 29, 20, 21, 15, -30, 30, 28, 15, 43, 16, 40, 55, 25, -15, 50, 44, 30, 32, 55, 0, 14, 44, -25, 36, 40,
      50,
    ]).map(([x, y, angle]) => rect(x - 1.4, y - 1.4, 2.8, 2.8, 0.6, WHITE, angle)),
  ],
  // Each turn is about the cracker's own centre, its corner plus 18: (23, 24) and (40, 40). Moving
  // a cracker means moving both. The highlight sits inside the second group so that it tilts
  // along.
  crackers: () => [
    turned(-14, crackerAt(5, 6), 23, 24),
    turned(
      10,
      [crackerAt(22, 22), stroke('M26.5 34V30C26.5 28 28 26.5 30 26.5H34', cracker[2], 2.6)].flat(),
      40,
      40,
    ),
  ],
  // The crumb has its own outline instead of a scaled copy, which keeps the crust 4.5 wide at both
  // sides and at the bottom.
  bread_slice: () => [
    sh(
      'M15 8C24 5 40 5 49 8C59 11 62 22 54 28V51C54 55 52 57 48 57H16C12 57 10 55 10 51V28C2 22 5 11 15 8Z',
      crust,
    ),
    path(
      'M17 12C25 9.5 39 9.5 47 12C55 15 56 22 49.5 26V49C49.5 51.5 48.5 52.5 46 52.5H18C15.5 52.5 14.5 51.5 14.5 49V26C8 22 9 15 17 12Z',
      '#F7E2B4',
    ),
    dots([22, 20, 32, 17, 42, 21, 26, 29, 37, 30, 21, 38, 31, 39, 43, 41, 26, 47, 38, 47], 1.6, '#E2C28A'),
    stroke('M14 20C14.5 17.5 17 16 20 15.5', WHITE, 3, 0.7),
  ],
  // The lattice is drawn twice, dark and wide, then lighter, narrower and 0.8 higher, so the
  // strips look raised. The beads come last and cover the border between filling and crust.
  pie: () => [
    sh('M5 33H59L53 52C52 55 50 56 47 56H17C14 56 12 55 11 52Z', clay),
    E(32, 33, 30, 17, bread[1]),
    E(31.7, 31.5, 29.5, 16, bread[0]),
    E(32, 31, 21, 11.5, '#B8243C'),
    dots([21, 29, 28, 35, 33, 25, 40, 34, 44, 28], 2.2, '#E0485E'),
    stroke(pieLattice(0), bread[1], 4.6),
    stroke(pieLattice(-0.8), bread[0], 3.2),
    Array.from({ length: 16 }, (_, index) => {
      // Sixteen steps of an eighth of pi make one full round without a double bead. Index 0 lands
      // at (57.5, 31) and index 4 at (32, 45).
      const angle = (Math.PI * index) / 8;
      return C(32 + 25.5 * Math.cos(angle), 31 + 14 * Math.sin(angle), 2.9, bread[2]);
    }),
  ],
  // The spiral is a chain of half ellipses that start and end on y = 33, each wider than the last:
  // x goes 29, 36, 21.5, 43.5, 13.5, 51. Changing one end point means changing the radii of the
  // arcs on both sides of it.
  cinnamon_roll: () => [
    oval(32, 34, 28, 24, bread, 0, false),
    stroke(
      'M29 33A3.6 3.2 0 0 1 36 33A7.2 6.2 0 0 1 21.5 33A11 9.4 0 0 1 43.5 33A15 12.8 0 0 1 13.5 33A18.8 16 0 0 1 51 33',
      '#9A5A2E',
      3.6,
    ),
    stroke(curve([9, 27, 18, 19, 25, 27, 34, 17, 43, 26, 52, 22]), WHITE, 4.4, 0.95),
    stroke(curve([12, 42, 21, 37, 28, 46, 37, 38, 45, 45, 53, 38]), WHITE, 4.4, 0.9),
  ],
  // The box is that of the whole circle of radius 25.5 around (32, 33), as if nothing were bitten
  // off, so the rim stays even around the round side. In these triples the third number is a
  // radius, not an angle.
  cookie: () => [
    sh(
      'M37 8A25.5 25.5 0 1 0 57 28C53 30 49 28 48 24C44 25 40 22 41 18C37 17 35.5 12 37 8Z',
      bread,
      [6.5, 7.5, 57.5, 58.5],
    ),
    stroke('M11.5 32C12.5 23 18 16.5 25 14.5', bread[2], 3.6),
    triples([23, 25, 3.6, 33, 32, 3.2, 20, 40, 3, 32, 47, 3.8, 45, 39, 3.6, 31, 17, 2.6, 43, 51, 2.3]).map(
      ([x, y, r]) => C(x, y, r, choc[1]),
    ),
    C(49, 14, 2.8, bread[1]),
    C(56, 20, 2, bread[1]),
  ],
} satisfies Sketches;

function crackerAt(x: number, y: number) {
  // Three by three holes, 9 apart. For the corner (5, 6) they run from (14, 15) to (32, 33), with
  // the middle one on the cracker's centre.
  const holes = [9, 18, 27].flatMap((down) => [9, 18, 27].flatMap((right) => [x + right, y + down]));
  return [...sh(roundRect(x, y, 36, 36, 6), cracker), ...dots(holes, 1.7, cracker[1])];
}

/**
 * A negative value moves the strips up, since y grows downwards: -0.8 puts the centre at 30.2. The
 * two sets of chords differ only in the sign of their slant and are joined into one path, so one
 * stroke paints both.
 */
function pieLattice(raised: number): string {
  const [cx, cy, rx, ry] = LATTICE;
  const inside = [cx, hundredths(cy + raised), rx, ry] as const;
  return chords(inside, 0.32, 3, 9) + chords(inside, -0.32, 3, 9);
}
