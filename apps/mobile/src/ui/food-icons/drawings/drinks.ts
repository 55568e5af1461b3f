/*
 * Draws cups, glasses, cans and bottles with their contents, each as a function that returns a
 * list of shapes painted from back to front. Clear vessels are built in layers: a translucent
 * wall, the liquid inset within it, then a rim, ice or garnish, and a faint white streak for the
 * shine. Three of the drinks share one glass outline, so their liquids are shaped to fit inside
 * it. Colours come from the shared palettes, apart from a few glass and shake tones kept here.
 */
import { ball, C, E, sh, steam } from '../builders';
import { path, rect, type Sketches, stroke } from '../icon-shape';
import { leaf, roundRect } from '../outlines';
import { EXTRA_PALETTE, INK, PALETTE, WHITE } from '../palettes';

const { blue, choc, cream, dgreen, green, metal, orange, pink, red, tea, teal, water } = PALETTE;
const { amber, can, sport } = EXTRA_PALETTE;

const GLASS = '#BFE2FF';
const RIM = '#E3F3FF';
/**
 * Shared by `juice`, `smoothie` and `drink_glass`. It tapers from x 13 to 51 at the top, y 14, to
 * about 17 to 47 near the base, so a change here means refitting the liquid path in all three.
 */
const TUMBLER = 'M13 14H51L47 56C46.7 59.5 45 61 42 61H22C19 61 17.3 59.5 17 56Z';
/**
 * Same order as the palette sets, body, shade, light, so that `sh` can take it whole. `as const`
 * keeps it a fixed three-part tuple instead of a plain string array.
 */
const SHAKE = ['#C08A5E', '#9A6740', '#DCB08A'] as const;
const MILKSHAKE = ['#E8B98A', '#C99266', '#F7DCBD'] as const;

export const drinks = {
  // The handle is stroked before the cup because its ends, at x 47 and 46, must disappear behind
  // the wall, which reaches x 48.
  coffee: () => [
    E(29, 57, 27, 4.5, teal[1]),
    stroke('M47 31C60 28 60 47 46 46', teal[1], 5.5),
    sh('M8 26H48V43C48 53 42 58 34 58H22C14 58 8 53 8 43Z', teal),
    E(28, 26, 20, 6.5, teal[2]),
    E(28, 26.5, 16.5, 4.6, choc[0]),
    stroke('M13 36V43C13 46 14 48.5 15.5 50', teal[2], 3.2),
    steam([21, 35], 4),
  ],
  // The straw lies over the juice but under the rim ellipse, which hides it between about y 10 and
  // 18 and makes it seem to enter the glass. The three lines on the orange slice are diameters of
  // its inner disc, for instance 41.6 to 57.6 for a radius of 8, set 60 degrees apart to give six
  // segments.
  juice: () => [
    path(TUMBLER, GLASS, 0.45),
    sh('M16 24H48L45 54C44.7 57 43.5 58 41 58H23C20.5 58 19.3 57 19 54Z', orange),
    E(32, 24, 16, 3.6, orange[2]),
    stroke('M29 40L36 9L44 4', red[0], 3.8),
    E(32, 14, 19, 3.8, RIM),
    C(50, 16, 11, orange[1]),
    C(49.6, 15.6, 10, orange[0]),
    C(49.6, 15.6, 8, orange[2]),
    stroke('M41.6 15.6H57.6', orange[0], 1.6),
    stroke('M45.6 8.7L53.6 22.5', orange[0], 1.6),
    stroke('M53.6 8.7L45.6 22.5', orange[0], 1.6),
    stroke('M21 30L23 49', WHITE, 3, 0.55),
  ],
  // The metal collar is painted last because it covers the seam at y 23 where the lid ends and the
  // clear body begins. The three white marks step left by 0.5 each to follow the tapering side.
  shake: () => [
    rect(21, 5, 15, 9, 3, metal[1]),
    stroke('M39 9L46 5', metal[1], 5),
    sh(roundRect(12, 10, 40, 13, 5), metal),
    path('M14 23H50L47 57C46.7 60 45 61 42 61H22C19 61 17.3 60 17 57Z', GLASS, 0.5),
    sh('M16.5 32H47.5L45 55C44.7 57.5 43.5 58.5 41 58.5H23C20.5 58.5 19.3 57.5 19 55Z', SHAKE),
    stroke('M38 38H43', WHITE, 2.2, 0.7),
    stroke('M37.5 44.5H42.5', WHITE, 2.2, 0.7),
    stroke('M37 51H42', WHITE, 2.2, 0.7),
    stroke('M21 29L23 50', WHITE, 3, 0.5),
    rect(11, 20, 42, 4.5, 2.2, metal[1]),
  ],
  smoothie: () => [
    path(TUMBLER, GLASS, 0.45),
    sh('M15.5 22H48.5L45.5 54C45.2 57 44 58 41.5 58H22.5C20 58 18.8 57 18.5 54Z', pink),
    path(
      'M13.5 23C12 15 19 13 22 15C24 9 33 8 36 13C41 9 49 12 50.5 23C45 27 39 22 33 26C27 28 20 24 13.5 23Z',
      pink[2],
    ),
    stroke('M34 22L42 3', blue[0], 4.2),
    ball(51, 15, 6.8, red),
    path(leaf(51, 9.5, 59, 5, 5), green[0]),
    stroke('M21 31L23 49', WHITE, 3, 0.55),
  ],
  // The white wave starts at x 13 and ends at x 51, exactly the sides of the can. The metal base
  // comes after it, and both have to be moved if the body is resized.
  soda: () => [
    sh(roundRect(13, 6, 38, 54, 8), red),
    path('M13 34C22 24 32 42 51 26V39C34 54 24 36 13 47Z', WHITE, 0.9),
    path('M15 54H49C49 58 47 60 43 60H21C17 60 15 58 15 54Z', metal[1]),
    E(32, 9.5, 18, 5.5, metal[0]),
    E(32, 9.5, 14, 3.7, metal[1]),
    E(34, 9, 5, 1.8, metal[2]),
    stroke('M18.5 19V27M18.5 50V50.5', red[2], 3.2),
  ],
  // The tea path repeats the waisted outline of the glass about 3 units further in: at the waist
  // the glass runs from x 20 to 44 and the tea from 23 to 41. The rim follows the leaves so that
  // they seem to stand inside the glass.
  tea: () => [
    E(32, 57, 27, 5, metal[1]),
    E(32, 55.5, 27, 4.5, metal[0]),
    path(
      'M15 16H49C49 26 44 31 44 38C44 44 46 48 46 52C46 56 43 57 40 57H24C21 57 18 56 18 52C18 48 20 44 20 38C20 31 15 26 15 16Z',
      GLASS,
      0.5,
    ),
    sh(
      'M18 23H46C45 29 41 33 41 39C41 44 43 48 43 51C43 54 41 54.5 39 54.5H25C23 54.5 21 54 21 51C21 48 23 44 23 39C23 33 19 29 18 23Z',
      tea,
    ),
    E(32, 23, 14, 3.2, tea[2]),
    stroke('M31 25L38 6', dgreen[1], 2.6),
    E(30, 14, 6.5, 3.6, green[0], -35),
    E(43, 15, 6.5, 3.6, green[0], 30),
    E(32, 7, 6, 3.4, dgreen[0], -10),
    E(41, 6, 5.5, 3.2, green[2], 70),
    E(32, 16, 17, 3, RIM),
    stroke('M21.5 27C22.5 30 24.5 32.5 25.5 36', WHITE, 2.8, 0.55),
  ],
  // The label, x 18.5 to 45.5, is wider than the bottle's waist, 20 to 44, and so hides the
  // narrowing behind it. The shine is one path with two parts, above y 28 and below y 50, which
  // leaves the label clear.
  water: () => [
    sh(
      'M25 11H39V16C39 20 47 21 47 28C47 33 44 34 44 38C44 42 47 43 47 48V55C47 59 45 61 41 61H23C19 61 17 59 17 55V48C17 43 20 42 20 38C20 34 17 33 17 28C17 21 25 20 25 16Z',
      water,
    ),
    sh(roundRect(23, 2, 18, 10, 3.5), blue),
    rect(18.5, 31, 27, 15, 3.5, blue[0]),
    path(
      'M32 33C34.5 36 36.3 38 36.3 40.3C36.3 42.8 34.4 44.4 32 44.4C29.6 44.4 27.7 42.8 27.7 40.3C27.7 38 29.5 36 32 33Z',
      WHITE,
    ),
    stroke('M22 27.5C22.5 25.5 24 24 26 22.8M22 50V55', WHITE, 2.8, 0.7),
  ],
  // The straw comes first so that the cream covers its lower end, and the cream comes after the
  // rim so that it rests on top of it.
  milkshake: () => [
    stroke('M38 26L47 3', red[0], 4.4),
    sh('M14 25H50L45 56C44.5 59.5 43 61 40 61H24C21 61 19.5 59.5 19 56Z', MILKSHAKE),
    rect(11.5, 23, 41, 5.5, 2.7, GLASS),
    path('M12 24C10 17 16 14 20 15C22 8 29 6 33 9C40 7 45 11 45 16C51 16 54 20 52 24Z', WHITE),
    stroke(
      'M13.5 22.5C11.5 17 17 14.5 21 16.5C25 19 33 19 36 13M27 22C35 24 43 21 45 16.5M33 9.5C39 8 43 10 44 13.5M50.5 22.5C52 20 50 17.5 47.5 17',
      cream[1],
      2.4,
    ),
    stroke('M27 6C27 4 28 2.5 30 1.5', dgreen[1], 2),
    ball(26, 10, 5.5, red),
    stroke('M20 34L23 51', MILKSHAKE[2], 3.4),
  ],
  energy_drink: () => [
    sh(roundRect(15, 5, 34, 55, 7), can),
    E(32, 8.5, 16, 4.8, metal[1]),
    E(32, 8, 14.5, 3.8, metal[0]),
    path('M17 55H47C47 58.5 45 60 42 60H22C19 60 17 58.5 17 55Z', metal[1]),
    path('M36 17L22 37H30.5L27 52L42 30H33Z', '#C8F03C'),
    stroke('M20 19V43', can[2], 3, 0.8),
  ],
  sports_drink: () => [
    rect(27.5, 2, 9, 8, 2.5, '#4A4E63'),
    rect(22, 8, 20, 9, 3, INK),
    sh(
      'M22 17H42C47 19 49 23 48 28C47 32 45 34 45 38C45 42 48 44 48 48V55C48 59 46 61 42 61H22C18 61 16 59 16 55V48C16 44 19 42 19 38C19 34 17 32 16 28C15 23 17 19 22 17Z',
      sport,
    ),
    rect(18.5, 31, 27, 14, 0, '#2B3A78'),
    stroke('M23 40.5C28 41 35 39 40.5 34.5', WHITE, 3.2),
    stroke('M21 27C20.5 24.5 21.5 22.5 24 21.5', sport[2], 3),
  ],
  // The last two numbers of each ice cube are its tilt and its opacity; the partial opacity lets
  // the drink show through. The cubes sit at different heights, so one breaks the surface at y 22
  // and the other lies below it.
  drink_glass: () => [
    path(TUMBLER, GLASS, 0.45),
    sh('M15.5 22H48.5L45.5 54C45.2 57 44 58 41.5 58H22.5C20 58 18.8 57 18.5 54Z', amber),
    E(32, 22, 16.5, 3.6, amber[2]),
    rect(20, 19, 13, 13, 3, '#F4FBFF', 14, 0.85),
    rect(32, 28, 13, 13, 3, '#F4FBFF', -10, 0.75),
    path('M35 19A12 12 0 0 1 57 9Z', green[1]),
    path('M38.5 15.8A8.6 8.6 0 0 1 53.8 9Z', '#D6F0A8'),
    stroke('M20.5 35L22 50', WHITE, 3, 0.55),
  ],
} satisfies Sketches;
