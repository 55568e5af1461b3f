/*
 * Draws prepared dishes as lists of vector shapes, in coordinates that run from about 0 to 64 each
 * way. A list is painted from first to last, so its order is its depth: usually the plate or bowl,
 * then the food, then garnish and highlights. The shapes come from shared helpers, and a helper's
 * result may sit in the list as a nested array. The stuffed dish also uses a local function that
 * works out one roll from its centre and size.
 */
import { ball, C, E, platter, sh, steam } from '../builders';
import { path, rect, type Sketches, stroke, turned } from '../icon-shape';
import { blob, curve, ellipse, roundRect } from '../outlines';
import { EXTRA_PALETTE, INK, PALETTE, WHITE } from '../palettes';
import { block, dots, grains } from '../pieces';
import { pairs } from '../points';

/**
 * These entries are used as tone sets: index 0 is the body colour, 1 the shade for creases and
 * rims, 2 the light tone for highlights. `sh` and `ball` take the whole set, while `path` and
 * `stroke` take one colour from it.
 */
const { choc, clay, cream, dgreen, dough, falafel, gold, green, hummus, metal, olive, orange, pasta, plate } =
  PALETTE;
const { red, roast, teal, tomato, yellow } = PALETTE;
const { couscous, cup, zucchini } = EXTRA_PALETTE;

export const dishes = {
  pasta: () => [
    platter(32, 46, 28, 10),
    sh('M7 44C6 30 17 18 32 18C47 18 58 30 57 44C50 52 14 52 7 44Z', pasta),
    stroke('M13 42C13 32 19 25 27 23', pasta[1], 2.4),
    stroke('M20 47C19 39 25 35 32 35C39 35 45 39 44 47', pasta[1], 2.4),
    stroke('M51 42C51 32 45 25 38 23', pasta[1], 2.4),
    stroke('M10.5 36C12 30 15 26 19 23.5', pasta[2], 3),
    sh(blob([17, 24, 22, 14, 32, 10, 42, 14, 47, 24, 44, 31, 38, 28, 32, 34, 25, 28, 20, 31]), tomato),
    path('M31 17C35 9 43 6 50 8C49 15 41 20 31 17Z', green[0]),
  ],
  stew: () => [
    sh('M6 44H58C57 54 48 60 32 60C16 60 7 54 6 44Z', clay),
    sh(roundRect(2, 38, 60, 9, 4.5), clay),
    sh('M7 39C17 33 25 24 27 12H37C39 24 47 33 57 39Z', teal),
    stroke('M24 22.5C29 24.5 35 24.5 40 22.5', gold[0], 2.8),
    stroke('M16 32.5C26 36 38 36 48 32.5', gold[0], 2.8),
    ball(32, 9, 6, teal),
    stroke('M21 29C25 25 27.5 20.5 29 16', teal[2], 2.6),
    stroke('M11.5 50C13 52.5 15.5 54.5 18.5 55.5', clay[2], 2.8),
  ],
  // The two arcs form a lemon-like slice that must come first, because the rolls hide its lower
  // part. The outer chord, from 30,21 to 61,13, is about 32 long, twice the radius of 16, so the
  // arc is a half circle.
  stuffed: () => [
    path('M30 21A16 16 0 0 1 61 13Z', yellow[1]),
    path('M34 18.5A12.3 12.3 0 0 1 57.5 12.5Z', yellow[2]),
    vineRoll(17, 48, 30, 20, 3),
    vineRoll(47, 48, 30, 20, 3),
    vineRoll(34, 31, 30, 20, 3),
    vineRoll(13, 25, 20, 15, 2),
  ],
  dumpling: () => [
    sh(
      'M4 44C4 27 17 13 32 13C47 13 60 27 60 44C60 52 54 54 48 52.5C38 50 26 50 16 52.5C10 54 4 52 4 44Z',
      dough,
    ),
    stroke('M23 19C19 24 18 30 19 36', dough[1], 3),
    stroke('M32 16V34', dough[1], 3),
    stroke('M41 19C45 24 46 30 45 36', dough[1], 3),
    stroke('M9 40C9.5 34 11.5 29.5 14.5 26', dough[2], 3.4),
  ],
  falafel: () => [
    ball(17, 26, 15, falafel),
    ball(46, 23, 15, falafel),
    grains([13, 29, 30, 22, 21, 30, 22, 31, 30, 43, 26, 30, 52, 20, 30], 2.2, 1.2, cream[0]),
    ball(35, 43, 16, falafel, false),
    E(34.5, 42.5, 11.5, 10.5, '#7DB648'),
    dots([30, 39, 37, 37, 39, 45, 32, 47], 1.6, '#B5DC7E'),
  ],
  // The side handles come before the pot so that its wall covers their inner ends: the left one
  // spans x 2 to 14 and the wall starts at 8. The broth ellipse is 3.5 narrower on each side than
  // the light one below it, which leaves a visible rim.
  hotpot: () => [
    rect(2, 35, 12, 6, 3, metal[1]),
    rect(50, 35, 12, 6, 3, metal[1]),
    sh('M8 31H56V48C56 55 51 59 44 59H20C13 59 8 55 8 48Z', metal),
    E(32, 31, 25, 8.5, metal[2]),
    E(32, 31.5, 21.5, 6.4, tomato[0]),
    rect(18, 27.5, 8, 6, 1.8, cream[0]),
    rect(36, 30, 8, 6, 1.8, cream[0]),
    E(31, 28.5, 5, 2.2, green[0], -15),
    E(46, 29, 4.6, 2, green[1], 20),
    C(30, 34.5, 2, choc[0]),
    C(16, 32, 1.5, yellow[0]),
    C(35, 27, 1.5, yellow[0]),
    stroke('M13 43V49C13 51 14 52.5 15.5 53.5', metal[2], 3.2),
    steam([21, 32, 43], 6),
  ],
  fufu: () => [
    platter(32, 47, 28, 10),
    E(45, 25, 16, 6.5, clay[1]),
    path('M29 25H61C61 41 56 49 45 49C34 49 29 41 29 25Z', clay[0]),
    E(45, 25, 13.5, 4.8, dgreen[0]),
    sh('M4 43C2 32 6 24 12 22C17 16 27 17 31 22C38 25 41 34 39 43C37 51 6 51 4 43Z', dough),
    stroke('M9.5 35C10 30.5 12.5 27 16 25.5', WHITE, 3.4),
  ],
  // Each white disc is 0.8 smaller than its shaded disc and shifted 0.8 up and left. For 20,24
  // both start at x 12.2, but the shade ends at 27.8 and the white at 26.2, so a crescent shows
  // only at the lower right. Shade and white are emitted pair by pair; painting all the shades
  // first would let the whites merge where the discs overlap.
  dish: () => [
    ball(32, 32, 29, plate, false),
    C(31, 31, 21.5, plate[2]),
    pairs([20, 24, 28, 19, 21, 32, 29, 28]).flatMap(([x, y]) => [
      C(x, y, 7.8, cream[1]),
      C(x - 0.8, y - 0.8, 7, WHITE),
    ]),
    grains([19, 22, -30, 28, 18, -30, 22, 31, -30, 29, 26, -30], 2, 1, cream[1]),
    sh('M35 28C39 21 50 22 52 30C54 38 48 47 40 47C32 47 30 39 35 28Z', roast),
    stroke('M37 39L44 27M42 43L49 31', roast[1], 2.6),
    E(18, 43, 6.5, 3.2, green[0], -25),
    E(25, 46, 6.5, 3.2, green[1], 20),
    E(24, 41, 5.6, 2.8, dgreen[0], 40),
    ball(41, 17, 5, tomato, false),
  ],
  couscous: () => [
    platter(32, 47, 28, 10),
    sh('M6 45C8 31 20 18 32 18C44 18 56 31 58 45C50 53 14 53 6 45Z', couscous),
    dots([14, 42, 22, 40, 30, 44, 40, 43, 49, 42, 26, 48, 36, 49], 1.2, couscous[2]),
    dots([18, 35, 27, 36, 37, 37, 46, 36, 18, 46, 45, 47, 32, 40], 1.2, couscous[1]),
    rect(17, 24, 13, 6, 2.4, orange[0], 25),
    rect(35, 20, 13, 6, 2.4, orange[0], -20),
    ball(31, 17, 4.6, hummus, false),
    ball(24, 33, 4, hummus, false),
    ball(46, 31, 4, hummus, false),
    C(36, 31, 5.8, zucchini[0]),
    C(36, 31, 4, '#EEF2C2'),
    stroke('M11.5 38C13 33.5 15.5 30 18 27.5', couscous[2], 2.8),
  ],
  // The front block comes last of the three so that it overlaps the other two, and the sauce line
  // then runs across them all. `map` is enough for the rings because `stroke` gives one shape per
  // point; they stay hollow because only their outline is painted.
  tofu: () => [
    platter(32, 47, 28, 10),
    block(14.5, 25, 12),
    block(49.5, 25, 12),
    block(32, 31, 12),
    stroke(
      curve([7, 26, 13, 23, 18, 27, 24, 31, 30, 29, 36, 33, 42, 29, 48, 24, 56, 26]),
      '#8A5236',
      2.8,
      0.85,
    ),
    pairs([15, 29, 29, 34, 38, 29, 49, 29]).map(([x, y]) => stroke(ellipse(x, y, 2.2, 1.5), green[0], 1.5)),
    dots([17, 22, 32, 27, 52, 22], 1.1, INK),
  ],
  // The lid turns about 42,14, the centre of its larger rectangle (27 + 30/2, 4 + 20/2), so it
  // tilts without drifting. The cup wall follows the opening and noodles, since it has to cover
  // the lower edge of the opening ellipse.
  noodle_cup: () => [
    turned(-25, [rect(27, 4, 30, 20, 5, metal[1]), rect(27, 4, 28.5, 18.5, 5, metal[0])], 42, 14),
    E(32, 24, 20, 5.5, '#C9B79A'),
    stroke(curve([14, 24, 19, 20, 24, 25, 29, 20, 34, 25, 39, 21, 44, 25, 49, 22]), pasta[1], 3.2),
    stroke(curve([15, 22, 20, 18, 25, 22, 30, 18, 35, 22, 40, 18, 46, 22]), pasta[0], 3.2),
    stroke('M22 23L14 10', metal[1], 3.2),
    stroke('M14 10L9 9L7 4', metal[1], 2.6),
    stroke('M14 10L15.5 5.5L13 2.5', metal[1], 2.6),
    sh('M10 24C18 29 46 29 54 24L48 56C47.5 59 46 60 43 60H21C18 60 16.5 59 16 56Z', cup),
    path('M12 34C22 38 42 38 52 34L50 46C42 49 22 49 14 46Z', red[0]),
    stroke(curve([18, 42, 23, 40, 28, 43, 33, 40, 38, 43, 46, 40]), WHITE, 2.6),
    stroke('M20 54C28 55.5 36 55.5 44 54', cup[1], 2),
  ],
} satisfies Sketches;

/**
 * `x` and `y` are the centre of the roll, not its corner. A corner radius of half the width gives
 * fully round ends, which assumes that `length` is at least `width`. `sh` is spread so that body
 * and veins form one flat list, body first.
 */
function vineRoll(x: number, y: number, length: number, width: number, veins: number) {
  const left = x - length / 2;
  const top = y - width / 2;
  const gap = length / (veins + 1);
  return [
    ...sh(roundRect(left, top, length, width, width / 2), olive),
    ...Array.from({ length: veins }, (_, index) => {
      // The factor 0.7 starts each vein left of its even position to make up for its lean to the
      // right. For a 30 by 20 roll at 17,48 with three veins, `left` is 2 and `gap` 7.5, so they
      // start at 7.25, 14.75 and 22.25 and end about 6.7 further right.
      const at = left + gap * (index + 0.7);
      return stroke(`M${at} ${y + width / 4}L${at + width / 3} ${y - width / 4}`, olive[2], 2);
    }),
  ];
}
