/*
 * Draws hands, pills, a kitchen scale and a place setting as lists of shapes, painted from first
 * to last. The open and cupped hands are built from overlapping rounded bars that are handed one
 * common fill, so palm and fingers read as a single form. The fist and thumb shade each part
 * separately, which keeps the fingers apart. Crease and highlight strokes come after the skin they
 * mark.
 */
import { ball, C, E, sh, shadedGroup } from '../builders';
import { path, rect, type Sketches, softPath, stroke, turned } from '../icon-shape';
import { roundRect } from '../outlines';
import { PALETTE, WHITE } from '../palettes';
import { grains } from '../pieces';

const { blue, cream, gold, metal, nut, orange, plate, red, skin, teal } = PALETTE;

/** Portions measured by hand, supplements, and what stands in for a food that has no icon. */
export const handsAndTools = {
  // The fork is one outline whose top edge dips to y 21 twice, leaving three tines.
  plate: () => [
    stroke('M8 34V54', metal[1], 4.4),
    softPath(
      'M3.5 10V24C3.5 28 5.5 30 8 30C10.5 30 12.5 28 12.5 24V10H11V21H9.3V10H6.7V21H5V10Z',
      metal[0],
      1.4,
    ),
    softPath('M54 10C59 13 60.5 22 59.5 33H54Z', metal[0], 1.6),
    stroke('M56.5 38V54', metal[1], 4.4),
    ball(32, 32, 19, plate, false),
    C(31.2, 31.2, 11.5, plate[2]),
    stroke('M17.5 27C19 22.5 22 19.5 26 18', WHITE, 2.8),
  ],
  // The halves meet at x 32. Both are given the box of the whole capsule, 3,18 to 61,46, not of
  // their own half, so that the shading is laid out over the full length.
  pill: () => [
    turned(-40, [
      sh('M32 18H18C9 18 3 24 3 32C3 40 9 46 18 46H32Z', blue, [3, 18, 61, 46]),
      sh('M32 18H46C55 18 61 24 61 32C61 40 55 46 46 46H32Z', gold, [3, 18, 61, 46]),
      stroke('M13 25.5C15 24 17 23.5 19 23.5H26', blue[2], 3.6),
      stroke('M38 23.5H47', gold[2], 3.6),
    ]),
  ],
  vitamin: () => [
    E(29, 43, 25, 16.5, orange[1]),
    E(29, 36.5, 25, 16.5, orange[0]),
    stroke('M15 42L43 31', orange[1], 3),
    E(19, 27.5, 7, 3, orange[2], -15),
    softPath('M49 5L52 13L60 16L52 19L49 27L46 19L38 16L46 13Z', gold[0], 1.6),
    softPath('M57 28L58.5 32L62 33.5L58.5 35L57 39L55.5 35L52 33.5L55.5 32Z', gold[2], 1.2),
  ],
  // Needle and ticks are placed around the dial centre 32,41. The hub is painted after the needle
  // to cover its starting point.
  scale: () => [
    rect(27, 11, 10, 14, 2, metal[1]),
    sh(roundRect(5, 5, 54, 10, 5), metal),
    sh(
      'M18 21H46C49 21 51 22 52 25L59 52C60 57 58 60 53 60H11C6 60 4 57 5 52L12 25C13 22 15 21 18 21Z',
      teal,
    ),
    C(32, 41, 14.5, teal[1]),
    C(31.7, 40.7, 12.5, cream[0]),
    stroke('M32 30.5V32.5M24.5 33.5L26 35M39.5 33.5L38 35M21.5 41H23.5M42.5 41H40.5', teal[1], 1.8),
    stroke('M32 41L37 34.5', red[0], 2.6),
    C(32, 41, 2.4, red[1]),
    stroke('M12 46L16 30', teal[2], 3.2),
  ],
  // Each part must use the `fill` it is handed; a colour of its own would make the joins visible.
  // The box 8,4 to 56,60 spans the hand from the tallest finger to the bottom of the palm, so it
  // has to grow with the bars.
  hand: () => [
    shadedGroup(
      (fill) => [
        rect(21, 29, 35, 31, 12, fill),
        rect(21, 8, 8.4, 34, 4.2, fill),
        rect(30, 4, 8.4, 36, 4.2, fill),
        rect(39, 7, 8.4, 34, 4.2, fill),
        rect(48, 15, 7.4, 28, 3.7, fill),
        rect(13, 26, 9.4, 27, 4.7, fill, -35),
      ],
      skin,
      [8, 4, 56, 60],
    ),
    stroke('M28 50C30 43 36 39 46 40', skin[1], 2.6),
    stroke('M24 14V27', skin[2], 2.6),
  ],
  // The four fingers are 13 wide and start 13 apart, from x 6 to 58, so they touch without gaps.
  // The thumb follows them because it crosses their lower ends, from y 31 to 35.
  fist: () => [
    sh(roundRect(19, 42, 28, 19, 5), skin),
    sh(roundRect(7, 18, 50, 34, 13), skin),
    [6, 19, 32, 45].flatMap((x) => sh(roundRect(x, 8, 13, 27, 6.5), skin)),
    sh(roundRect(10, 31, 36, 13, 6.5), skin),
    stroke('M17 35H29', skin[2], 2.8),
    stroke('M10 15V23', skin[2], 2.8),
  ],
  // The thumb turns about its own centre, 15 + 15/2 and 3 + 38/2, and comes before the fist, which
  // hides its base.
  thumb: () => [
    rect(14, 49, 38, 12, 3, blue[0]),
    rect(14, 49, 38, 4, 2, blue[2]),
    turned(-8, [sh(roundRect(15, 3, 15, 38, 7.5), skin)], 22.5, 22),
    sh(roundRect(11, 24, 45, 27, 10), skin),
    stroke('M39 31.5H53M39 37.5H53M39 43.5H52', skin[1], 2.4),
    stroke('M17.5 10L19.5 22', skin[2], 3),
  ],
  // The nuts come first so that the palm and fingers cover the lower part of the heap and seem to
  // hold it.
  cupped_hand: () => [
    sh('M12 34C12 19 21 10 32 10C43 10 52 19 52 34C50 46 14 46 12 34Z', nut),
    grains([24, 21, 20, 34, 16, 20, 41, 24, 20, 31, 27, 20, 20, 31, 20, 42, 33, 20], 4.8, 3.2, nut[2]),
    shadedGroup(
      (fill) => [
        path('M7 35C18 40 44 40 57 34C60 47 51 60 34 60C17 60 7 50 7 35Z', fill),
        rect(30, 31, 8, 21, 4, fill, -12),
        rect(37.5, 29, 8, 21, 4, fill, -8),
        rect(45, 27, 8, 21, 4, fill, -4),
        rect(52.5, 25, 7.5, 21, 3.7, fill, 0),
        rect(5, 22, 9.5, 25, 4.7, fill, -25),
      ],
      skin,
      [3, 22, 60, 60],
    ),
    stroke('M15 48C18 53 23 56 29 56.5', skin[2], 3),
    stroke('M18 42C25 45 31 49 35 54', skin[1], 2.4),
  ],
} satisfies Sketches;
