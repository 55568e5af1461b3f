/*
 * Draws eggs and dairy foods as back-to-front lists of shapes, one function per icon. Egg dishes
 * are built from nested ellipses, with the pan or plate first and the yolk near the top. Boxy
 * foods such as the milk carton and the butter are made of flat faces in a light, a middle and a
 * dark tone, which gives them depth. Those faces share corner points, so a corner has to be moved
 * in each face that uses it.
 */
import { ball, C, E, oval, platter, sh } from '../builders';
import { path, rect, type Sketches, softPath, stroke, turned } from '../icon-shape';
import { blob, ruffled } from '../outlines';
import { EXTRA_PALETTE, PALETTE, WHITE } from '../palettes';
import { dots, grains } from '../pieces';

const { blue, cheese, cream, dgreen, gold, green, metal, pink, tomato, yellow } = PALETTE;
const { iron, shell, white } = EXTRA_PALETTE;

export const eggsAndDairy = {
  egg: () => [
    sh(
      blob([
        12, 22, 21, 9, 33, 11, 45, 7, 56, 18, 54, 31, 60, 43, 49, 56, 36, 53, 23, 58, 10, 50, 11, 37, 5, 29,
      ]),
      ['#FFF8EB', '#DCCBAA', '#FFFFFF'],
    ),
    ball(32, 32, 12.5, ['#FFB31F', '#E58B0C', '#FFDB80']),
  ],
  // Tomato and greens are painted before the egg, whose curved lower edge covers their upper parts
  // so that they seem to peep out from under the fold.
  omelette: () => [
    platter(32, 45, 28, 10),
    E(17, 44, 7, 4.5, tomato[0]),
    E(45, 45, 7, 4.5, tomato[0]),
    E(31, 46, 8, 4.5, green[0]),
    sh(
      'M4 39C5 22 17 11 32 11C47 11 59 22 60 39C60 44 55 45 50 43C38 39 26 39 14 43C9 45 4 44 4 39Z',
      yellow,
    ),
    grains([20, 27, -30, 32, 20, 10, 44, 26, 35, 30, 32, -10], 4.4, 2.3, '#F2B53A'),
    grains([25, 20, 20, 38, 18, -40, 16, 34, 60, 39, 32, 15, 50, 34, -25], 1.9, 1, dgreen[0]),
    stroke('M9.5 34C11.5 26 16 20.5 22 17.5', yellow[2], 3.4),
  ],
  boiled_egg: () => [
    oval(23, 22, 14, 18, shell, 18),
    oval(20, 44, 13, 16, white, -32, false),
    ball(20.5, 45.5, 7, gold, false),
    C(18.5, 43, 1.7, gold[2]),
    oval(45, 39, 13.5, 17, white, 40, false),
    ball(44, 41, 7.5, gold, false),
    C(42, 38.5, 1.8, gold[2]),
  ],
  // The handle turns about 42,28, the middle of its left end (24 + 8/2), so that end stays put
  // under the pan painted over it. Each yolk is centred 0.5 above its ruffled white; move the two
  // together.
  shakshuka: () => [
    turned(-15, [rect(42, 24, 22, 8, 4, iron[1])], 42, 28),
    E(28, 38, 26, 20, iron[1]),
    E(27.5, 36.5, 25.5, 19, iron[0]),
    E(27.5, 37.5, 21.5, 15.5, tomato[1]),
    E(27.2, 36.5, 21, 14.5, tomato[0]),
    path(ruffled(19.5, 34, 9.5, 7.6, 5, 1.6), WHITE),
    path(ruffled(36, 40, 9.5, 7.6, 5, 1.6), WHITE),
    ball(19.5, 33.5, 4.2, gold, false),
    ball(36, 39.5, 4.2, gold, false),
    grains([32, 27, 20, 39, 30, -35, 26, 42, 50, 13, 42, -20, 22, 47, 15, 28, 33, 75], 2.2, 1.2, green[0]),
    dots([34, 32, 17, 44, 27, 26], 1.5, tomato[1]),
    stroke('M5.5 31C8 24.5 14 21 21 19.6', iron[2], 2.4),
  ],
  // Holes on the front face are nearly round, such as 5 by 4.6, while those on the top face are
  // about half as high as wide, such as 4.4 by 2.2, to match its slant.
  cheese: () => [
    sh('M4 29H60V47C60 51 58 53 54 53H10C6 53 4 51 4 47Z', cheese),
    softPath('M5 28L42 11C52 12 59 18 59 28Z', cheese[2], 2),
    E(17, 39, 5, 4.6, cheese[1]),
    E(34, 45, 4.4, 4, cheese[1]),
    E(47, 37, 5, 4.6, cheese[1]),
    E(30, 34.5, 2.5, 2.2, cheese[1]),
    E(38, 18, 4.4, 2.2, cheese[1]),
    E(29, 24, 3.4, 1.6, cheese[1]),
  ],
  // Front and side meet along x 40, and the sloping pieces join them at y 23 to 24. The cap bar
  // follows because it covers the top edges of both slopes.
  milk: () => [
    softPath('M40 24L51 20V52L40 59Z', blue[1], 2),
    softPath('M40 23L36 10L46 9L51 20Z', blue[1], 2),
    softPath('M13 24H40V59H13Z', blue[0], 2),
    softPath('M13 23L18 10H36L40 23Z', blue[2], 2),
    rect(16, 4, 31, 7, 2.4, metal[0]),
    rect(17, 31, 19, 21, 3.5, cream[0]),
    path(
      'M26.5 34C29.5 38 32 41 32 44C32 47.3 29.6 49.5 26.5 49.5C23.4 49.5 21 47.3 21 44C21 41 23.5 38 26.5 34Z',
      blue[0],
    ),
  ],
  yogurt: () => [
    stroke('M21 27L10 5', metal[1], 4),
    E(21, 26, 5, 7, metal[0], -20),
    sh('M10 26H54L49 55C48.5 58 47 59 44 59H20C17 59 15.5 58 15 55Z', blue),
    path('M12 36H52L50 48H14Z', cream[0]),
    ball(32, 42, 5, pink, false),
    E(32, 26, 24, 7.5, blue[2]),
    E(32, 26, 20.5, 5.4, cream[0]),
    path('M38 20C39 11 47 5 57 7C59 14 57 21 53 26C49 23 44 21 38 20Z', metal[0]),
    path('M53 26C57 21 59 14 57 7C61 12 62 20 58 25C57 27 55 27 53 26Z', metal[1]),
  ],
  // The three faces of the block meet at 33,33. The top also shares 10,25 with the left face and
  // 54,24 with the right one, so moving a single copy of a point opens a gap.
  butter: () => [
    E(32, 46, 29, 12, blue[1]),
    E(32, 44, 29, 12, blue[0]),
    E(32, 43, 22, 8, blue[2]),
    softPath('M10 25L33 33V48L10 39Z', '#FFD95E', 2),
    softPath('M33 33L54 24V38L33 48Z', '#E8BC3A', 2),
    softPath('M10 25L31 15L54 24L33 33Z', '#FFF0A6', 2),
    stroke('M13 30V36', '#FFF7D0', 2.6),
    stroke('M18 25L29 19.5', WHITE, 2.6, 0.8),
  ],
} satisfies Sketches;
