/*
 * Draws street food by stacking ingredients in paint order, with the bread, wrapper or box that
 * should appear in front added after the filling. Many sketches are laid out on level axes and
 * then tilted as one group, so the coordinates inside are those before rotation. Flat number lists
 * are split into pairs or triples for repeated pieces, and spring rolls come from a helper that
 * takes the top left corner.
 */
import { ball, C, E, sh, tube } from '../builders';
import { path, rect, type Sketches, stroke, turned } from '../icon-shape';
import { blob, curve, roundRect } from '../outlines';
import { EXTRA_PALETTE, PALETTE } from '../palettes';
import { dots, grains, wrapHalf } from '../pieces';
import { pairs, triples } from '../points';

const { bread, choc, cream, gold, green, honey, meat, orange, red, roast, tomato, yellow } = PALETTE;
const { sausage } = EXTRA_PALETTE;

const FLATBREAD = ['#F2C987', '#D9A65A', '#FBE3B6'] as const;
const MELTED = ['#FFD34F', '#E9A92A', '#FFEC9E'] as const;

export const streetFood = {
  // Built from the bottom bun upwards. The lettuce edge ripples between y 35 and 39, and its ends
  // rise to y 33 so that the top bun, which reaches y 34, covers them.
  burger: () => [
    sh('M7 46H57V50C57 56 53 59 47 59H17C11 59 7 56 7 50Z', bread),
    sh(roundRect(4, 38, 56, 11, 5.5), choc),
    path('M6 35H58L51 41L44 38L35 46L26 38L17 42Z', yellow[0]),
    path(
      curve([4, 33, 4, 37, 10, 39, 16, 35, 22, 39, 28, 35, 34, 39, 40, 35, 46, 39, 52, 35, 58, 38, 60, 33]),
      green[0],
    ),
    sh('M6 30C6 15 17 6 32 6C47 6 58 15 58 30C58 33 57 34 54 34H10C7 34 6 33 6 30Z', bread),
    stroke('M11.5 26C12.5 19 17 14 23 11.5', bread[2], 3.6),
    grains([26, 17, -20, 36, 13, 10, 46, 19, 20, 35, 22, -10, 46, 27, 0], 2.4, 1.5, cream[0]),
  ],
  sandwich: () => [
    turned(-14, [
      sh(roundRect(4.5, 43, 55, 12, 6), bread),
      path(
        curve([
          4, 39, 4.5, 44, 9, 46, 15, 42, 21, 46, 27, 42, 33, 46, 39, 42, 45, 46, 51, 42, 56, 46, 59.5, 42,
          59.5, 38,
        ]),
        green[0],
      ),
      E(19, 38, 13, 4.4, tomato[0]),
      E(45, 38, 13, 4.4, tomato[0]),
      path('M18 35H50L35 47Z', yellow[0]),
      sh('M4 31C4 18 16 11 32 11C48 11 60 18 60 31C60 35 58 36 55 36H9C6 36 4 35 4 31Z', bread),
      stroke('M17 26L23 18', bread[2], 3),
      stroke('M29 26L35 18', bread[2], 3),
      stroke('M41 26L47 18', bread[2], 3),
    ]),
  ],
  // The crust is a dark stroke 11 wide under a lighter one 8.6 wide and 0.8 higher. That leaves
  // about 2 units of dark edge below and 0.4 above.
  pizza: () => [
    sh('M7 16C22 9 42 9 57 16L35 59C33.5 61.5 30.5 61.5 29 59Z', MELTED),
    stroke('M8 15C22 8 42 8 56 15', bread[1], 11),
    stroke('M8 14.2C22 7.2 42 7.2 56 14.2', bread[0], 8.6),
    stroke('M11 11.5C18 8.5 25 7.4 32 7.4', bread[2], 2.6),
    ball(23, 27, 6, meat),
    ball(41, 28, 6, meat),
    ball(32, 43, 5.4, meat),
    path('M17 33L25 48C25 52 21.5 52 21 48Z', '#FFE680'),
    E(32, 32, 5, 2.6, green[0], 30),
  ],
  shawarma: () => [
    turned(-30, [
      sh(roundRect(18, 3, 28, 57, 13), FLATBREAD),
      E(32, 12, 12, 7.5, choc[0]),
      E(25, 9.5, 5.5, 3.4, green[0], -10),
      E(39, 10, 5.5, 3.4, green[0], 15),
      E(32, 14, 4, 2.6, tomato[0]),
      E(32, 8, 3.4, 2, roast[2]),
      stroke('M40 21C37 25 35 28 34 33M26 22C27 25 28 27 30 29', FLATBREAD[1], 2.2),
      stroke('M21.5 29V20', FLATBREAD[2], 2.8),
      sh('M16 34L48 30V51C48 58 44 62 38 62H26C20 62 16 58 16 51Z', cream),
      path('M16 42L48 38V45L16 49Z', red[0]),
    ]),
  ],
  // Triples are x, y and tilt. The middle fry, at y 4, is 32 long and ends at y 36, while the
  // box's curved front edge dips to y 33.75 there. Only about 2 units are hidden, so raising that
  // fry much further would show its bottom end.
  fries: () => [
    triples([12, 13, -10, 19, 7, -7, 26, 11, -3, 32, 4, 1, 38, 9, 4, 44, 6, 8, 50, 13, 12]).map(
      ([x, y, angle], index) => rect(x - 3.5, y, 7.5, 32, 2, yellow[index % 2 ? 0 : 1], angle),
    ),
    sh('M8 27C16 36 48 36 56 27L51 56C50.5 59 49 60 46 60H18C15 60 13.5 59 13 56Z', red),
    stroke('M13.5 36L16 51', red[2], 3),
    C(32, 46, 6.5, gold[0]),
  ],
  // Lettuce, meat, tomato and cheese are painted before the shell, which hides their lower parts
  // and leaves just the tops showing.
  taco: () => [
    turned(-10, [
      path(
        blob([
          5, 42, 3, 32, 8, 27, 10, 19, 18, 17, 23, 10, 31, 12, 39, 8, 45, 14, 53, 16, 55, 24, 59.5, 30, 58,
          42,
        ]),
        green[0],
      ),
      stroke('M11 27C13 22 17 22 18 25M47 19C51 18 54 22 52 25', green[2], 2.2),
      E(24, 17, 7, 4.6, choc[0]),
      E(40, 17, 7, 4.6, choc[1]),
      pairs([15, 24, 32, 14.5, 50, 25]).flatMap(([x, y]) => ball(x, y, 4.2, tomato, false)),
      stroke('M20 21L25 17M35 20L38 15M43 21L47 19', yellow[0], 2.8),
      sh('M5 48C5 30 16 19 32 19C48 19 59 30 59 48C59 52 57 53 54 53H10C7 53 5 52 5 48Z', gold),
      dots([20, 35, 29, 29, 39, 32, 48, 39, 33, 41, 24, 46, 41, 47, 52, 48], 1.6, gold[1]),
      stroke('M9.5 44C10.5 37 14 31.5 19 28', gold[2], 3.4),
    ]),
  ],
  spring_roll: () => [
    turned(
      -30,
      pairs([7, 14, 2, 35]).flatMap(([x, y]) => springRoll(x, y)),
    ),
  ],
  // The sausage lies between two bun halves. It is 14 wide around y 29, so it reaches y 36, and
  // the front half starting at y 34 overlaps it by 2 units.
  hot_dog: () => [
    turned(-20, [
      sh(roundRect(7, 10, 50, 22, 11), bread),
      tube('M10 29H54', sausage, 14),
      stroke('M11 25H34', sausage[2], 2.4),
      sh(roundRect(7, 34, 50, 18, 9), bread),
      stroke('M13 39H34', bread[2], 3),
      stroke('M11 30L16 26L22 32L28 26L34 32L40 26L46 32L51 26L54 29', yellow[0], 3),
    ]),
  ],
  wrap: () => [wrapHalf(19, 13, -16), wrapHalf(44, 18, 14)],
} satisfies Sketches;

/**
 * Takes the top left corner of a 54 by 17 roll. The cut end is centred at x + 49 with a half width
 * of 5, so it finishes flush with the right edge. For a corner at (7, 14) the first crease runs
 * from (21, 27) to (25, 22).
 */
function springRoll(x: number, y: number) {
  // Spreading the nested results keeps the returned list flat, so the caller's flatMap yields a
  // single list for both rolls.
  return [
    ...sh(roundRect(x, y, 54, 17, 8.5), honey),
    E(x + 49, y + 8.5, 5, 7.6, honey[1]),
    C(x + 48.5, y + 6, 2.8, green[0]),
    C(x + 49.5, y + 11, 2.8, orange[0]),
    stroke(`M${x + 8} ${y + 4.2}H${x + 34}`, honey[2], 2.8),
    ...[14, 25, 36].map((right) =>
      stroke(`M${x + right} ${y + 13}L${x + right + 4} ${y + 8}`, honey[1], 2.4),
    ),
  ];
}
