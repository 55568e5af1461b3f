/*
 * Draws fruit, often as a whole piece with a cut half or slice in front of it. Each entry is a
 * function that builds its list of shapes when called, painted from first to last, so stems
 * usually come before the flesh that hides their lower ends. Repeated parts such as grapes, seeds
 * and raisins are generated from flat number lists that are split into pairs or triples. Tilted
 * parts are written upright and then turned or placed as a group, which keeps their inner
 * coordinates simple.
 */
import { ball, C, E, oval, sh } from '../builders';
import { path, rect, type Sketches, stroke, turned } from '../icon-shape';
import { chords, halfLeaf, leaf } from '../outlines';
import { EXTRA_PALETTE, INK, PALETTE, WHITE } from '../palettes';
import { blueberryBall, dots, grains, placed, segmentLines } from '../pieces';
import { pairs, triples } from '../points';

const { berry, choc, cream, date, dgreen, gold, green, olive, orange, purple, red, yellow } = PALETTE;
const { cherry, fig, guava, kiwi, melon, melonSkin, peach, pear, plum, pom } = EXTRA_PALETTE;

const BRANCH = '#7A5A3A';
/**
 * Body, shade and light tone, in the order the palette sets use, so `oval` can take it in place of
 * `olive`.
 */
const BLACK_OLIVE = ['#4F3F57', '#2F2535', '#8A7592'] as const;
const MANGO = ['#FFB338', '#E2861B', '#FFD98A'] as const;
const PITH = '#FFF6C8';

export const fruit = {
  // `halfLeaf` repeats the end points of `leaf` with the opposite bulge, -10 against 10, so that
  // the darker half lies exactly on one side of the leaf. Change both calls together.
  apple: () => [
    sh(
      'M32 20C26 13 8 14 8 34C8 48 18 59 26 59C29 59 30 58 32 58C34 58 35 59 38 59C46 59 56 48 56 34C56 14 38 13 32 20Z',
      red,
    ),
    stroke('M32 20C32 14 33 10 35.5 6.5', '#7A4A2E', 3.6),
    path(leaf(35, 14, 52, 6, 10), green[0]),
    path(halfLeaf(35, 14, 52, 6, -10), green[1]),
    stroke('M14 35C14 28 17 23.5 21.5 21.5', red[2], 3.8),
  ],
  banana: () => [
    sh('M10 14C6 38 22 58 46 57C54 56.5 60 51 58 45C43 48 27 36 21 12Z', yellow),
    stroke('M15.5 32C19 43 29 51 41 51.5', yellow[2], 3.4),
    stroke('M15.5 13L14 6.5', '#8A6A2E', 5.5),
    C(57, 48, 3.4, '#6B4E22'),
  ],
  // The strawberry is finished, seeds and leaves included, before the two blue berries, so the
  // larger of them can overlap its right side.
  berries: () => [
    sh('M24 19C16 11 5 17 5 29C5 41 15 53 24 58C33 53 43 41 43 29C43 17 32 11 24 19Z', red),
    grains([15, 30, 0, 24, 32, 0, 33, 30, 0, 19, 41, 0, 29, 41, 0], 1.5, 2.2, '#FFE08A'),
    path(
      'M24 25C21 21 16 24 11 22C13 19 14 17 13 12C17 14 20 13 24 9C28 13 31 14 35 12C34 17 35 19 37 22C32 24 27 21 24 25Z',
      green[0],
    ),
    stroke('M24 14C24 10 25 8 27 5.5', dgreen[1], 3.2),
    stroke('M10 33C10.5 37 12 40 14 43', red[2], 3),
    ball(47, 46, 12, berry),
    C(48.5, 45.5, 3.4, berry[1]),
    ball(51, 23, 8.5, berry),
    C(52, 22.5, 2.5, berry[1]),
  ],
  // Ten grapes in rows of three, two, three and two. Neighbours in a row of three stand about 15
  // apart, less than twice the radius of 8.2, so they overlap; listing the rows from top to bottom
  // puts the lower ones in front.
  grapes: () => [
    stroke('M32 16C32 11 34 8 38 6', choc[0], 3.6),
    path('M31 14C24 15 16 14 12 7C18 3 28 4 31 14Z', green[0]),
    pairs([17, 23, 32, 21, 47, 23, 24.5, 33, 39.5, 33, 18, 42, 32, 44, 46, 42, 26, 54, 38, 54]).flatMap(
      ([x, y]) => ball(x, y, 8.2, purple),
    ),
  ],
  mango: () => [
    sh('M40 12C54 13 60 26 55 39C50 53 33 60 19 54C7 49 4 37 11 29C19 20 26 11 40 12Z', MANGO),
    path(
      'M40 13.5C52 15 57 26 53 36C50 42 46 44 45 37C44 28 37 24 34 14.8C36 13.8 38 13.4 40 13.5Z',
      '#F0703A',
      0.9,
    ),
    stroke('M41 13C41 10 42 8 44 6', choc[0], 3.6),
    path(leaf(42, 11, 20, 6, 9), green[0]),
    stroke('M13 37C15 31 20 27 25 23', '#FFE3A6', 3.6),
  ],
  orange: () => [
    ball(32, 36, 24, orange),
    dots([24, 45, 34, 49, 44, 42, 39, 31, 30, 37, 18, 37], 1.2, orange[1]),
    path(leaf(33, 14, 52, 7, 11), green[0]),
    path(halfLeaf(33, 14, 52, 7, -11), green[1]),
    C(32, 14.5, 3.2, dgreen[1]),
  ],
  // The three half discs share the centre 32,22, with radii 28, 24 and 21, which leaves a rind of
  // 4 and a pale band of 3. Each chord equals its diameter, for instance 60 - 4 = 56, and the
  // sweep flag 0 makes the arc hang downwards. The box given to `sh` is the extent of the flesh:
  // 32 - 21, 22, 32 + 21 and 22 + 21.
  watermelon: () => [
    turned(-12, [
      path('M4 22A28 28 0 0 0 60 22Z', dgreen[0]),
      path('M8 22A24 24 0 0 0 56 22Z', '#E9F7CF'),
      sh('M11 22A21 21 0 0 0 53 22Z', red, [11, 22, 53, 43]),
      rect(11, 20.5, 42, 3.6, 1.8, red[2]),
      grains([20, 29, 0, 32, 29, 0, 44, 29, 0, 26, 36, 0, 38, 36, 0], 1.6, 2.4, '#4A2E26'),
    ]),
  ],
  // The two dates have the same details, written relative to the centre `x`, `y` as if the fruit
  // lay flat. The oval and the detail group use the same angle, 52, about the same centre; if only
  // one changed, the creases and the end cap would slip off the skin. For the date at 20,40 the
  // cap sits at 2,40 before turning.
  dates: () =>
    pairs([20, 40, 44, 24]).flatMap(([x, y]) => [
      ...oval(x, y, 20, 12.5, date, 52, false),
      turned(
        52,
        [
          stroke(`M${x - 12} ${y - 5}C${x - 7} ${y - 8.5} ${x} ${y - 9} ${x + 5} ${y - 8}`, date[2], 3),
          stroke(
            `M${x - 6} ${y + 1}C${x - 1} ${y - 1} ${x + 3} ${y + 1} ${x + 7} ${y}M${x - 2} ${y + 6}H${x + 6}`,
            date[1],
            1.8,
          ),
          E(x - 18, y, 3, 5, '#E0B062'),
        ],
        x,
        y,
      ),
    ]),
  avocado: () => [
    sh(
      'M32 5C41 5 43 15 47 24C50 30 54 34 54 41C54 52 44 60 32 60C20 60 10 52 10 41C10 34 14 30 17 24C21 15 23 5 32 5Z',
      dgreen,
    ),
    path(
      'M32 9.5C38 9.5 39.5 17 43 26C46 32 49 35 49 41C49 50 41 55.5 32 55.5C23 55.5 15 50 15 41C15 35 18 32 21 26C24.5 17 26 9.5 32 9.5Z',
      '#CFE27E',
    ),
    E(32, 39, 13.5, 13.5, '#E2EFA0'),
    ball(32, 41, 10, choc),
    stroke('M19 38C20 32 23.5 28 25.5 21', '#F4F9CF', 2.8),
  ],
  // Branch, leaves and stems go first because the olives must cover the stem ends: the left stem
  // stops at y 23 and the left olive begins at about 22.
  olive: () => [
    stroke('M6 15C20 8 42 6 58 13', BRANCH, 3.4),
    E(14, 21, 9, 4, olive[0], -20),
    E(51, 20, 9, 4, olive[1], 25),
    E(32, 6.5, 9, 3.6, olive[0], -10),
    stroke('M23 10C23 15 22 19 21 23', BRANCH, 2.8),
    stroke('M40 9C42 14 43 18 44 23', BRANCH, 2.8),
    oval(19.5, 40, 13.5, 18, olive, -14),
    oval(45, 41, 13, 17.5, BLACK_OLIVE, 12),
  ],
  // The half shell overlaps the whole nut, so the three dots sit high, at y 14 to 22, where the
  // shell's opening, starting at y 28.5, cannot cover them.
  coconut: () => [
    ball(24, 24, 20, choc),
    dots([18, 16, 26, 14, 23, 22], 2.3, choc[1]),
    sh('M14 38C14 50 24 60 37 60C50 60 60 50 60 38Z', choc),
    stroke('M21 48L24 50M29 54L33 55.5M42 55L46 53M50 49L53 46', choc[2], 1.8),
    E(37, 38, 23, 9.5, choc[1]),
    E(37, 37.6, 20.5, 7.8, WHITE),
    E(37, 39, 14, 4.6, '#EFE6D3'),
  ],
  // The whole lemon and its two tips turn together about 28,29, the centre of the oval. The cut
  // slice is a stack of shrinking discs, and the segment lines are given 10.6, the radius of the
  // innermost flesh disc, so that they end where the pith begins. The small centre disc goes last
  // to cover the point where they meet.
  lemon: () => [
    turned(
      -25,
      [E(5.5, 29, 5, 4, yellow[1]), E(51.5, 29, 5.5, 4.5, yellow[1]), oval(28, 29, 22, 17, yellow)],
      28,
      29,
    ),
    C(44, 44, 15.5, yellow[1]),
    C(43.5, 43.5, 14.5, yellow[0]),
    C(43.5, 43.5, 12.2, PITH),
    C(43.5, 43.5, 10.6, '#FFE36A'),
    stroke(segmentLines(43.5, 43.5, 10.6, 4), PITH, 1.8),
    C(43.5, 43.5, 2, PITH),
  ],
  // Each triple is x, y and radius. `flatMap` hands it to `blueberryBall` as one array and merges
  // the shapes it returns, and the later berries overlap the earlier ones.
  blueberry: () => [
    path(leaf(30, 20, 54, 6, 15), green[0]),
    stroke('M32 19C39 17 45 13 50 9', green[1], 2),
    triples([21, 24, 9.5, 39, 25, 9.5, 53, 34, 6.5, 13.5, 40, 9, 45, 45, 9.5, 30, 43, 9.5]).flatMap(
      blueberryBall,
    ),
  ],
  // Both stems are a single path from one cherry up to 38,7 and down to the other. Its ends at y
  // 38 lie inside the balls, which reach up to about 31, so the cherries have to be painted
  // afterwards.
  cherry: () => [
    stroke('M18 38C20 26 28 14 38 7C40 18 44 28 46 38', '#6E7A2E', 3.2),
    path(leaf(38, 9, 60, 15, 12), green[0]),
    stroke('M41 10C47 11 52 13 56 14.5', green[1], 2),
    ball(18, 45, 13.5, cherry),
    ball(46, 44, 13.5, cherry),
  ],
  peach: () => [
    ball(32, 36, 24, peach),
    path('M45 18C55 24 57 38 51 47C45 55 34 57 30 54C41 47 46 32 45 18Z', '#EE5A47', 0.55),
    stroke('M32 14C39 23 40 37 34 48', peach[1], 3, 0.8),
    stroke('M32 14C32 10 33 8 35 5.5', choc[0], 3.4),
    path(leaf(34, 12, 54, 7, 11), green[0]),
  ],
  pear: () => [
    stroke('M32 12C32 8 34 6 37 4', choc[0], 3.6),
    path(leaf(34, 11, 53, 8, 10), green[0]),
    sh(
      'M32 10C41 10 42 19 44 26C46 31 53 35 53 44C53 54 44 60 32 60C20 60 11 54 11 44C11 35 18 31 20 26C22 19 23 10 32 10Z',
      pear,
    ),
    stroke('M17 43C18 37 23 34 25 28', pear[2], 3.6),
    dots([30, 50, 38, 46, 42, 52, 33, 40, 37, 32, 25, 47], 1.1, pear[1]),
  ],
  // The two `chords` calls differ only in the sign 1 or -1 and return path text, which is joined
  // into one crosshatch. As a single translucent stroke, the lines do not get darker where they
  // cross. The area they are given is a little smaller than the fruit, so the pattern stays inside
  // its edge.
  pineapple: () => [
    path('M32 2L37 12L44 5L42 24H22L20 5L27 12Z', dgreen[0]),
    path('M11 10C20 9 28 15 31 26L24 27C22 19 18 13 11 10Z', green[0]),
    path('M53 10C44 9 36 15 33 26L40 27C42 19 46 13 53 10Z', green[1]),
    path('M32 8C37 14 37.5 20 36.5 27H27.5C26.5 20 27 14 32 8Z', green[0]),
    oval(32, 42, 17.5, 19, gold, 0, false),
    stroke(chords([31, 41, 15, 16.4], 1, 5, 9) + chords([31, 41, 15, 16.4], -1, 5, 9), gold[1], 1.8, 0.85),
    stroke('M19 39C20 33 23 29.5 26 28', gold[2], 3),
  ],
  // The seed is drawn once at 38.5,31, which is 8.5 above the centre of the slice, and turned
  // about that centre in steps of 30 degrees. Twelve steps fill the circle exactly, so a different
  // count needs a step of 360 divided by it.
  kiwi: () => [
    oval(25, 23, 20, 16, kiwi, 25),
    C(39, 40, 19.5, kiwi[1]),
    C(38.5, 39.5, 18.6, kiwi[0]),
    C(38.5, 39.5, 16.4, '#8CC63F'),
    C(38.5, 39.5, 11.5, '#A9D65E'),
    E(38.5, 39.5, 4.8, 4.8, '#F3F6D6'),
    Array.from({ length: 12 }, (_, index) => turned(index * 30, [E(38.5, 31, 1.1, 2, INK)], 38.5, 39.5)),
  ],
  // The crown reaches down to y 18 while the ball starts at 14, so it must follow the ball to look
  // attached. A smaller, lighter crown on top leaves the darker one as an edge.
  pomegranate: () => [
    ball(32, 37, 23, pom),
    path('M22 5L28 9.5L32 4L36 9.5L42 5L39.5 18H24.5Z', pom[1]),
    path('M25.5 9.5L29 12.5L32 8.5L35 12.5L38.5 9.5L37 17.5H27Z', pom[0]),
    dots([36, 42, 43, 36, 41, 47], 2.2, pom[2]),
  ],
  // The cut half is written around 0,0 and then moved to 44,43 with a tilt of 12. Its cream layer
  // repeats the skin outline at a smaller size, so both need the same change if the shape is
  // altered.
  fig: () => [
    stroke('M25 15C25 10 26 8 29 5', dgreen[1], 4),
    sh('M25 11C30 13 31 20 36 26C44 34 45 53 25 54C5 53 6 34 14 26C19 20 20 13 25 11Z', fig),
    stroke('M12 38C13 32 17 29 20 24', fig[2], 3.4),
    placed(44, 43, 12, [
      sh('M0 -19C5 -16 5 -10 9 -5C17 3 16 17 0 17C-16 17 -17 3 -9 -5C-5 -10 -5 -16 0 -19Z', fig),
      path('M0 -14C3 -11 3 -7 7 -2C13 4 12 14 0 14C-12 14 -13 4 -7 -2C-3 -7 -3 -11 0 -14Z', '#F4E4C4'),
      E(0, 5, 8, 7, '#D9405A'),
      dots([-4, 3, 0, 1, 4, 3, -5, 7, 5, 7, -1.6, 8.6, 2, 6], 1, '#FFE08A'),
    ]),
  ],
  guava: () => [
    ball(25, 26, 20, guava),
    stroke('M25 7C25 5 26 4 28 3', choc[0], 3.4),
    C(41, 42, 18, guava[1]),
    C(40.4, 41.4, 17, guava[0]),
    C(40.4, 41.4, 14, '#FFE3D6'),
    C(40.4, 41.4, 10.4, '#F58C9C'),
    dots([40.4, 35, 46, 38, 46.5, 44, 42, 47.6, 36, 46.5, 34.2, 40.6, 40.6, 41.4], 1.3, '#FFF2E0'),
  ],
  // The slice uses coordinates around 0,0 that `placed` moves to 38,40. Rind, pale layer and flesh
  // all start at y -6 and get narrower, about 24, 22 and 20 to each side, so each shows as a band
  // along the curve. The light bar then covers their common straight edge.
  melon: () => [
    ball(27, 26, 21, melonSkin),
    stroke(
      'M27 6C18 14 17 34 24 46M27 6C36 14 38 32 32 46M8 19C19 25 34 26 46 19M7 31C18 37 30 39 43 36M27 6V46',
      melonSkin[2],
      1.8,
      0.85,
    ),
    placed(38, 40, 10, [
      path('M-24 -6C-22 14 -8 21 2 21C14 21 23 12 24 -6Z', '#9FB35A'),
      path('M-22 -6C-20 12 -8 18 2 18C12 18 20.5 10 21.6 -6Z', '#F4E9B8'),
      sh('M-20.5 -6C-18.6 10 -8 15.8 1.6 15.8C11 15.8 18.8 8.6 20 -6Z', melon),
      rect(-20.5, -7.6, 40.5, 3.4, 1.7, melon[2]),
      grains([-10, 0, 15, -3, 1.6, 15, 4, 1.6, 15, 11, 0, 15], 1.5, 2.4, cream[1]),
    ]),
  ],
  // The stem stands between the two plums in the list: it shows over the back one, and the front
  // one, which reaches up to y 17.5, hides its foot at y 21.
  plum: () => [
    oval(43, 29, 16, 18, plum),
    stroke('M46 12C51 20 51 32 46 41', plum[1], 2.6, 0.8),
    stroke('M27 21C28 14 31 9 36 6', choc[0], 3.4),
    oval(24, 38, 19, 20.5, plum),
    stroke('M27 19C33 28 33 41 27 52', plum[1], 2.8, 0.8),
    path(leaf(33, 10, 54, 6, 11), green[0]),
  ],
  // Two raisins follow the lid so that they lie over the opening, and seven more come last, in
  // front of the box. Each triple is x, y and angle, and `flatMap` merges the three shapes of each
  // raisin into one list.
  raisins: () => [
    sh('M17 20C17 17 18 16 21 16H43C46 16 47 17 47 20V50C47 53 46 54 43 54H21C18 54 17 53 17 50Z', red),
    path('M18 17L23 6H49L46 17Z', red[1]),
    raisin(27, 15, 20),
    raisin(37, 14.5, -15),
    C(31.5, 32, 8, yellow[0]),
    C(31.5, 32, 4.6, orange[0]),
    stroke('M21.5 22V42', red[2], 3),
    triples([10, 49, 30, 20, 48, -20, 31, 49, 10, 43, 48, -30, 54, 49, 20, 16, 57, -10, 48, 57, 15]).flatMap(
      ([x, y, angle]) => raisin(x, y, angle),
    ),
  ],
} satisfies Sketches;

/**
 * Two ellipses and a crease, with the light ellipse smaller and moved 0.6 up and left so that the
 * dark one shows mostly at the lower right. Before tilting, the dark edge is 0.4 wide on the left
 * and 1.6 on the right. `angle` tilts only the ellipses; the crease depends on `x` and `y` alone.
 */
function raisin(x: number, y: number, angle: number) {
  return [
    E(x, y, 5.6, 4.2, '#4E2436', angle),
    E(x - 0.6, y - 0.6, 4.6, 3.3, '#7E3E58', angle),
    stroke(`M${x - 2.6} ${y - 0.6}C${x - 1} ${y - 2.2} ${x} ${y + 0.8} ${x + 2} ${y - 0.8}`, '#B07490', 1.1),
  ];
}
