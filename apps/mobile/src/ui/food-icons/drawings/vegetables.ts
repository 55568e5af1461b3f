/*
 * Draws the vegetables as lists of shapes on the 64 by 64 canvas, back to front, so leaves, stalks
 * and bands hide the joints they are painted over. Each entry is a function that food-icons.ts
 * calls when its icon is first asked for. Many drawings are symmetrical by hand, with x on one
 * side and 64 - x on the other, so an edit to one half needs the same edit to its twin. This group
 * is spread last into the table of icons, so a key that another group also has would take that
 * group's place.
 */
import { ball, C, E, oval, sh, shadedGroup, tube } from '../builders';
import { group, path, rect, type Sketches, softPath, stroke, turned } from '../icon-shape';
import { blob, curve, ellipse, leaf, roundRect, ruffled } from '../outlines';
import { EXTRA_PALETTE, PALETTE, WHITE } from '../palettes';
import { dots, okraPod, placed, spear, sprig } from '../pieces';
import { pairs } from '../points';

const { berry, clay, dgreen, green, nut, orange, peel, purple, red, seed, tomato, yellow } = PALETTE;
/**
 * Where a name here is also a key of `vegetables`, as with `beet`, the drawing still reads the
 * colour. Builders such as `ball` take the whole set of tones, while a single shape takes one
 * entry of it.
 */
const { beet, cabbage, cauli, garlic, ginger, lettuce, sweetpot, zucchini } = EXTRA_PALETTE;

/**
 * The main tone, a darker one and a lighter one, in that order. The onion's side strokes repeat
 * the last two as plain texts, so a change of colour has to be made there as well.
 */
const RED_ONION = ['#C25A8E', '#97406C', '#E595BF'] as const;
const PALE_FLESH = '#EEF2C2';
/**
 * Shared by the ring and the middle of the zucchini's slice, so that they stay one colour.
 */
const SEEDS = '#C9D48E';

export const vegetables = {
  // The leaves start near 42,23, and the root is painted after them to cover their feet. `leaf`
  // sets its control points a full bulge to each side, and the curve reaches half of that: from
  // 42,23 to 42,3 with 11, they are 31,13 and 53,13, and the leaf is 11 wide.
  carrot: () => [
    path(leaf(42, 23, 42, 3, 11), green[0]),
    path(leaf(42, 23, 61, 16, 11), dgreen[0]),
    path(leaf(41, 24, 56, 5, 11), green[1]),
    sh('M35 18C43 15 50 21 47 29C41 42 24 55 9 59C6 59.5 4.5 58 5 55C9 40 22 23 35 18Z', orange),
    stroke('M26 27L31 31', orange[1], 2.6),
    stroke('M37 37L42 39', orange[1], 2.6),
    stroke('M18 40L24 45', orange[1], 2.6),
    stroke('M13 46C17 38 22 31 28 26', orange[2], 3.2),
  ],
  // The slice stands outside the turned group, so it keeps its place when the angle of the
  // cucumber changes. Its three seeds lie about 5 units from its centre, a third of a turn apart.
  cucumber: () => [
    turned(-38, [
      sh(roundRect(2, 17, 56, 20, 10), dgreen),
      stroke('M12 22H40', dgreen[2], 3.2),
      dots([20, 29, 31, 31, 47, 27], 1.5, dgreen[2]),
    ]),
    ball(44, 45, 14.5, dgreen, false),
    C(43.4, 44.4, 11.2, '#D4F0B4'),
    E(43.4, 39.4, 1.6, 3, '#9CCB78'),
    E(47.6, 47, 1.6, 3, '#9CCB78', 54),
    E(39.2, 47, 1.6, 3, '#9CCB78', -54),
  ],
  // The last path repeats the green cap's curve from 53,33 to 46,26, so the shade ends exactly on
  // the rim. The two have to be changed together.
  eggplant: () => [
    sh(
      'M42 15C50 17 54 24 50 32C45 42 42 57 25 58C10 58 4 46 9 36C15 25 30 26 36 17C37.5 15 39.5 14.3 42 15Z',
      purple,
    ),
    stroke('M13 43C14 36 20 33 27 30', purple[2], 3.8),
    stroke('M46 17C48 13 50 10 55 7', dgreen[1], 5),
    path(
      'M36 12C42 8 51 11 55 18C57 23 56 28 53 33C51 29 49 27 46 26C43 28 39 28 35 26C37 23 37 21 36 19C33 19 30 20 27 21C29 17 32 14 36 12Z',
      green[0],
    ),
    path('M52 14C57 19 57 27 53 33C51 29 49 27 46 26C50 24 52 20 52 14Z', green[1]),
  ],
  // The two back leaves are mirror images: 18,44 on the left is 46,44 on the right. The band comes
  // last because it covers the place where the stems, which start at y 44, leave the leaves.
  leafy: () => [
    path(blob([29, 46, 18, 44, 9, 37, 9, 28, 4, 21, 11, 14, 19, 15, 26, 22, 30, 34]), green[0]),
    path(blob([35, 46, 46, 44, 55, 37, 55, 28, 60, 21, 53, 14, 45, 15, 38, 22, 34, 34]), dgreen[1]),
    path(
      blob([32, 48, 22, 40, 21, 30, 17, 22, 22, 13, 25, 6, 32, 3, 39, 6, 42, 13, 47, 22, 43, 30, 42, 40]),
      dgreen[0],
    ),
    stroke('M27 43C22 36 17 28 13 22M20 33L13 33', green[2], 2),
    stroke('M37 43C42 36 47 28 51 22M45 32L51 33', dgreen[0], 2),
    stroke('M32 46V11M32 24L26 18M32 24L38 18M32 35L26 29M32 35L38 29', dgreen[2], 2.2),
    stroke('M32 44V59M29 44L24 58M35 44L40 58', green[1], 5),
    rect(23.5, 45.5, 17, 6, 3, clay[0]),
  ],
  // The inner lines mirror each other in place but not in colour: light on the left and dark on
  // the right, which makes the light seem to come from the left.
  onion: () => [
    sh(
      'M32 10C34 17 39 19 46 23C55 28 58 35 56 43C53 53 42 58 32 58C22 58 11 53 8 43C6 35 9 28 18 23C25 19 30 17 32 10Z',
      RED_ONION,
    ),
    stroke('M27 22C17 30 15 43 24 55', '#E595BF', 2.4),
    stroke('M37 22C47 30 49 43 40 55', '#97406C', 2.4),
    stroke('M32 21V56', '#B04F80', 2.4),
    stroke('M32 13C31 9 29 7 27 5M32 13C33 9 35 7 38 5', green[1], 3.4),
    stroke('M12.5 39C13 33 16 29.5 20 27.5', '#F2B9D6', 3.4),
  ],
  // The stalk comes first and starts at 32,18, where the green cap later covers its end.
  pepper: () => [
    stroke('M32 18C32 12 34 8 39 6', dgreen[1], 5),
    sh(
      'M32 19C25 13 8 14 8 30C8 42 12 57 21 58C26 58.5 28 56 32 56C36 56 38 58.5 43 58C52 57 56 42 56 30C56 14 39 13 32 19Z',
      red,
    ),
    stroke('M24 24C21 34 21 44 25 53', red[1], 2.6),
    stroke('M40 24C43 34 43 44 39 53', red[1], 2.6),
    path(
      'M17 17C23 12 41 12 47 17C43 20 40 20 38 24C35 21 34 21 32 25C30 21 29 21 26 24C24 20 21 20 17 17Z',
      green[0],
    ),
    stroke('M13.5 37C12.5 31 13.5 26 17 23', red[2], 3.6),
  ],
  potato: () => [
    sh('M22 13C33 6 49 9 55 21C61 33 55 49 41 54C28 59 11 55 7 42C3 30 11 20 22 13Z', peel),
    E(26, 27, 2.8, 1.6, peel[1], 20),
    E(42, 23, 2.6, 1.5, peel[1], -25),
    E(38, 40, 3, 1.7, peel[1], 15),
    E(22, 43, 2.6, 1.5, peel[1], -20),
    stroke('M12 33C14 26 18 21.5 24 18', peel[2], 3.8),
  ],
  tomato: () => [
    oval(32, 36, 25, 22.5, tomato),
    softPath(
      'M32 21C29 24 25 28 20 29C21 25 21 23 22 20C18 20 15 19 12 16C18 14 23 13 28 15C28 11 30 9 32 7C34 9 36 11 36 15C41 13 46 14 52 16C49 19 46 20 42 20C43 23 43 25 44 29C39 28 35 24 32 21Z',
      green[0],
      1.4,
    ),
    stroke('M32 16C32 12 33 9 36 6', dgreen[1], 3.6),
  ],
  // Nothing clips the grid of kernels, so each line is cut to the cob's outline by its own
  // numbers: 24 to 40 at y 10 near the tip, but 21.5 to 42.5 at y 24. The rows are 7 apart. The
  // last two leaves must follow the cob to wrap its foot.
  corn: () => [
    path('M16 58C7 42 16 24 30 12C34 26 32 44 22 58Z', green[1]),
    turned(32, [
      sh('M32 1C41 2 43 14 43 26C43 40 40 54 32 55C24 54 21 40 21 26C21 14 23 2 32 1Z', yellow),
      stroke('M27 7V50M32 3V52M37 7V50', yellow[1], 1.5, 0.75),
      stroke('M24 10H40M22 17H42M21.5 24H42.5M22 31H42M22 38H42M24 45H40', yellow[1], 1.5, 0.75),
      stroke('M25 24C25 16 26.5 10 29 7', yellow[2], 2.6),
    ]),
    path('M12 59C4 47 6 32 14 21C19 33 24 42 27 56C22 61 16 62 12 59Z', green[0]),
    path('M13 60C21 47 35 40 52 40C48 53 35 62 21 62C17 62 14 61.5 13 60Z', dgreen[0]),
    stroke('M14 54C11 46 11 38 13.5 30', green[2], 2.2),
  ],
  // The gills hang down to about y 37.8, and the cap painted over them ends at 35, so just a thin
  // strip of them shows.
  mushroom: () => [
    sh('M23 32H41C40 40 43 47 43 53C43 58 38 60 32 60C26 60 21 58 21 53C21 47 24 40 23 32Z', seed),
    path('M9 31C12 40 52 40 55 31Z', seed[1]),
    sh('M32 6C48 6 59 18 58 29C58 34 52 35 32 35C12 35 6 34 6 29C5 18 16 6 32 6Z', nut),
    E(20, 17, 6.5, 3.6, nut[2], -35),
    dots([35, 14, 46, 22, 31, 26], 2.6, nut[2]),
    stroke('M27 42C26 46 25.5 49 25.5 53', seed[2], 3),
  ],
  // The side lobes overlap between x 30 and 34. The middle one is painted after them and hides
  // that overlap.
  pumpkin: () => [
    stroke('M32 19C31 13 33 9 38 6', '#7A5A2E', 6),
    path('M35 16C39 7 50 5 58 10C55 18 45 22 35 16Z', green[0]),
    oval(19, 38, 15, 19, orange, 0, false),
    oval(45, 38, 15, 19, orange, 0, false),
    oval(32, 38, 13.5, 21.5, orange, 0, false),
    stroke('M26 23C22 32 22 43 26 53', orange[1], 2.4, 0.8),
    stroke('M38 23C42 32 42 43 38 53', orange[1], 2.4, 0.8),
    stroke('M9 39C9 32 11 28 15 25', orange[2], 3.4),
    E(30, 25, 3.2, 1.8, orange[2], -50),
  ],
  // The branches end at 16,34 and 48,34, under the crowns painted later, so their ends stay
  // hidden.
  broccoli: () => [
    sh('M24 33H40C38 41 40 50 41 55C41 60 23 60 23 55C24 50 26 41 24 33Z', green),
    stroke('M28 44C23 42 19 39 16 34', green[0], 6),
    stroke('M36 44C41 42 45 39 48 34', green[0], 6),
    stroke('M28 42C28.5 47 27.5 51 27 54', green[2], 2.8),
    ball(15, 28, 12, dgreen, false),
    ball(49, 28, 12, dgreen, false),
    ball(32, 18, 15, dgreen, false),
    ball(24, 33, 9, dgreen, false),
    ball(40, 33, 9, dgreen, false),
    dots([10, 25, 16, 21, 15, 31, 27, 11, 34, 9, 32, 18, 23, 30, 39, 30, 47, 23], 1.7, dgreen[2], 0.9),
  ],
  // The 11 waves give 22 points, which alternate between the full radius and one 4.5 shorter. The
  // light stroke joins two curves in one text and passes through the same points as the inner
  // edges of the two front leaves, such as 18,36 and 24,40, so it has to move with them.
  lettuce: () => [
    sh(ruffled(32, 31, 28, 27, 11, 4.5), lettuce),
    path(blob([32, 11, 41, 14, 47, 23, 46, 36, 39, 48, 32, 52, 25, 48, 18, 36, 17, 23, 23, 14]), '#D3EE96'),
    stroke(curve([19, 20, 23, 17, 26, 20, 30, 15, 34, 19, 38, 15, 41, 19, 45, 19]), '#E9F7C2', 2.4),
    path(blob([32, 58, 32, 58, 18, 57, 8, 47, 5, 35, 9, 24, 14, 28, 18, 36, 24, 40, 29, 48]), lettuce[0]),
    path(blob([32, 58, 32, 58, 46, 57, 56, 47, 59, 35, 55, 24, 50, 28, 46, 36, 40, 40, 35, 48]), lettuce[1]),
    stroke(
      curve([9, 25, 14, 28, 18, 36, 24, 40, 29, 48]) + curve([55, 25, 50, 28, 46, 36, 40, 40, 35, 48]),
      '#A8E07A',
      2.4,
    ),
    stroke('M32 50V29M28 53C21 50 15 44 12 37M36 53C43 50 49 44 52 37', '#EEF9D6', 2),
  ],
  // The outer leaves start at x 33 and 31, each one unit past the centre line, so they cross at
  // the foot and leave no gap there.
  cabbage: () => [
    ball(32, 31, 25, cabbage, false),
    stroke(
      'M32 54V11M32 42C26 36 22 29 20 20M32 42C38 36 42 29 44 20M32 27L26 18M32 27L38 18',
      '#EAF7DF',
      2.4,
      0.9,
    ),
    path(blob([33, 59, 33, 59, 17, 58, 6, 48, 3, 35, 7, 23, 11, 22, 13, 34, 20, 45, 30, 52]), cabbage[1]),
    path(blob([31, 59, 31, 59, 47, 58, 58, 48, 61, 35, 57, 23, 53, 22, 51, 34, 44, 45, 34, 52]), '#6FA35A'),
    stroke('M14 21C17 15 21 12 26 10', cabbage[2], 3.4),
  ],
  // Seven stalks fan out from 32,58, and each has a sprig 6 or 7 units above its end: the stalk to
  // 20,26 carries the one at 20,19. The tie is painted last to cover the stalks.
  herbs: () => [
    stroke(
      'M32 58L32 22M32 58L20 26M32 58L44 26M32 58L12 36M32 58L52 36M32 58L26 36M32 58L38 36',
      green[1],
      3.4,
    ),
    pairs([32, 15, 20, 19, 44, 19]).flatMap(([x, y]) => sprig(x, y)),
    sprig(11.5, 30, 0.9),
    sprig(52.5, 30, 0.9),
    sprig(26, 30, 0.75),
    sprig(38, 30, 0.75),
    turned(-6, [rect(23.5, 45, 17, 7, 2.5, '#B08A52'), rect(23.5, 44.5, 16, 5.6, 2.4, '#D6B07A')], 32, 48),
  ],
  // The heads sit between two pairs of leaves, one painted before them and one after. The back
  // leaves repeat 5,17 and 59,17 for pointed tips, and the front ones repeat both foot and tip.
  cauliflower: () => [
    path(blob([26, 50, 10, 46, 3, 34, 5, 17, 5, 17, 15, 22, 24, 34]), green[1]),
    path(blob([38, 50, 54, 46, 61, 34, 59, 17, 59, 17, 49, 22, 40, 34]), green[1]),
    ball(17, 30, 11.5, cauli, false),
    ball(47, 30, 11.5, cauli, false),
    ball(32, 20, 15, cauli, false),
    ball(24.5, 37, 10.5, cauli, false),
    ball(39.5, 37, 10.5, cauli, false),
    dots(
      [26, 13, 34, 10, 40, 17, 31, 20, 12, 27, 18, 25, 46, 25, 51, 30, 22, 34, 30, 31, 40, 34],
      1.5,
      cauli[1],
    ),
    path(blob([35, 60, 35, 60, 18, 59, 7, 49, 5, 36, 5, 36, 15, 38, 26, 46]), dgreen[0]),
    path(blob([29, 60, 29, 60, 46, 59, 57, 49, 59, 36, 59, 36, 49, 38, 38, 46]), green[0]),
    stroke('M28 56C20 53 14 47 11 42M36 56C44 53 50 47 53 42', green[2], 2, 0.9),
  ],
  // The upright pod comes last, so it lies over the two that lean.
  okra: () => [placed(17, 33, -30, [okraPod]), placed(47, 33, 28, [okraPod]), placed(32, 34, 0, [okraPod])],
  // Five petals, 72 degrees apart, make a full turn about 53,28. As five is odd, the two shades
  // cannot alternate all the way round, and the first and last petals, which touch, share one. The
  // flower is then turned by -35 with the whole vegetable, while the slice stays outside the
  // group.
  zucchini: () => [
    turned(-35, [
      rect(-1, 24, 9, 8, 2, '#7E8C3E'),
      sh(roundRect(4, 18, 46, 20, 10), zucchini),
      stroke(
        'M12 23H15M21 23H24M30 23H33M39 23H42M16 28H19M25 28H28M34 28H37M43 28H46M12 33H15M21 33H24M30 33H33M39 33H42',
        zucchini[2],
        1.7,
        0.75,
      ),
      ['#F5AE1E', '#FFC93C', '#F5AE1E', '#FFC93C', '#F5AE1E'].map((color, petal) =>
        turned(72 * petal, [E(53, 21.5, 4.4, 7.4, color)], 53, 28),
      ),
      C(53, 28, 3.4, '#E58E12'),
    ]),
    C(44, 47, 14, zucchini[1]),
    C(43.5, 46.5, 13, zucchini[0]),
    C(43.5, 46.5, 10.6, PALE_FLESH),
    stroke(ellipse(43.5, 46.5, 6, 6), SEEDS, 1.8),
    C(43.5, 46.5, 2, SEEDS),
  ],
  // The root follows the leaves and covers the feet of their stalks. Both rings of the slice are
  // one stroke, made of two ellipses about its centre, 45.4,45.4.
  beet: () => [
    stroke('M26 25C24 19 21 15 17 11M28 25C30 18 34 14 40 10', beet[0], 4),
    path(blob([24, 23, 24, 23, 11, 22, 5, 13, 8, 4, 17, 3, 24, 11]), green[0]),
    stroke('M23 21C20 15 16 11 12 8', beet[0], 2.4),
    path(blob([30, 23, 30, 23, 43, 22, 52, 14, 50, 5, 40, 3, 31, 11]), dgreen[0]),
    stroke('M31 21C35 15 40 11 45 8', beet[0], 2.4),
    sh(
      'M27 22C40 20 49 28 47 39C45 48 34 51 29 55C27 57 25 59 22 62C22 58 22 56 20 53C14 49 6 46 6 36C6 27 14 21 27 22Z',
      beet,
    ),
    stroke('M11.5 37C11.5 32 14.5 28.5 19 27', beet[2], 3.2),
    C(46, 46, 13.5, beet[1]),
    C(45.4, 45.4, 12.4, beet[0]),
    stroke(ellipse(45.4, 45.4, 8.2, 8.2) + ellipse(45.4, 45.4, 4, 4), beet[2], 1.8, 0.8),
  ],
  // The cut end and the loose slice use the same flesh colour, written out in each, so change
  // both.
  sweet_potato: () => [
    turned(-22, [
      stroke('M10 31C7 31 5 33 2.5 31', sweetpot[1], 3),
      sh('M7 30C11 18 24 15 38 16C50 16 57 20 57 30C57 40 50 44 38 45C24 46 11 43 7 30Z', sweetpot),
      E(53, 30, 6, 11, sweetpot[1]),
      E(53, 30, 4.4, 9, '#F6A33E'),
      stroke('M15 25C20 21.5 27 20.5 35 20.5', sweetpot[2], 3.2),
      stroke('M22 33L27 34.5M34 28L39 27', sweetpot[1], 2.2, 0.7),
    ]),
    C(42, 48, 13, sweetpot[1]),
    C(41.6, 47.6, 10.8, '#F6A33E'),
    C(41.6, 47.6, 6, '#FBC071'),
  ],
  // Here `pairs` holds no points: each pair is an x and a radius, and the peas share y 30.5. The
  // two leaves are 36 and 26 wide, which leaves a wall of 5 at the middle of the pod. The front
  // half comes after the peas and hides their lower parts.
  peas: () => [
    turned(-24, [
      path(leaf(2, 32, 62, 32, 36), green[1]),
      path(leaf(7, 32, 57, 32, 26), '#CDEB8F'),
      pairs([14, 4.6, 22.5, 6.2, 33, 7, 43.5, 6.2, 51, 4.6]).flatMap(([x, r]) => ball(x, 30.5, r, green)),
      path('M2 32C12 37 22 38 32 38C42 38 52 37 62 32C54 46 43 51 32 51C21 51 10 46 2 32Z', green[0]),
      stroke('M14 42C18 44.5 23 46 28 46.5', green[2], 2.6),
      stroke('M61 32C64 30 65 27 63 24', dgreen[1], 3.2),
    ]),
  ],
  green_beans: () => [bean(30, 16, -14), bean(34, 33, -8), bean(31, 49, -16)],
  // The loose clove is drawn about 0,0 and not in canvas units, because `placed` is given its
  // position and angle.
  garlic: () => [
    sh(
      'M28 9C29 17 25 21 17 27C8 33 6 42 11 50C15 56 22 57 29 57C36 57 43 56 47 50C52 42 50 33 41 27C33 21 31 17 33 9Z',
      garlic,
    ),
    stroke('M27 22C19 31 17 44 22 55M29 21V56M31 22C39 31 41 44 36 55', '#D4C4DA', 2.2),
    stroke('M30.5 10V17', garlic[1], 4),
    stroke('M12 41C13 36 16 33 20 30', WHITE, 3.2),
    stroke('M23 57L22 60M27 57.5V61M31 57.5V61M35 57L36 60', '#C8B48E', 1.7),
    placed(50, 47, 30, [
      sh('M0 -14C3 -8 9 -3 9 5C9 11 5 13 0 13C-5 13 -8 11 -8 5C-8 -3 -3 -8 0 -14Z', garlic),
    ]),
  ],
  // The lobes are written as a function of their fill, so the colour comes from `shadedGroup` and
  // all five take the same one, which lets them read as a single root.
  ginger: () => [
    shadedGroup(
      (fill) => [
        E(30, 36, 21, 11.5, fill, -12),
        E(15, 26, 8, 12.5, fill, -25),
        E(37, 20, 8.5, 13.5, fill, 20),
        E(50, 37, 9, 12.5, fill, 55),
        E(24, 48, 8, 11.5, fill, 15),
      ],
      ginger,
      [5, 7, 61, 60],
    ),
    E(41, 10.5, 6.4, 4.2, '#F5D86E', 25),
    stroke(
      'M31 24C35 25.5 38 26 42 25M17 50C21 52 26 52.5 30 51M45 32C44 36 45 40 47 43',
      ginger[1],
      2.2,
      0.8,
    ),
    stroke('M12 31C10.5 26 11 22 13 19', ginger[2], 3.2),
  ],
  // Each pod is followed by its own cap and stalk, and the red set comes second, so it crosses
  // over the green one.
  chili: () => [
    sh('M12 14C18 9 25 13 26 20C28 34 38 46 57 53C40 57 14 48 10 24C9.5 20 10 16 12 14Z', green),
    path('M8 19C9 10 21 7 27 15C23 18 20 16 17 19C14 17 11 17 8 19Z', dgreen[1]),
    stroke('M16 12C14 9 13 7 13 4', dgreen[1], 4),
    sh('M52 15C46 9 37 13 36 21C34 36 23 47 5 52C22 61 50 53 54 26C55 21 54.5 17 52 15Z', red),
    path('M56 21C56 11 43 7 36 16C40 19 43 17 46 20C49 18 52 18 56 21Z', green[0]),
    stroke('M48 13C50 10 51 7 50 4', dgreen[1], 4),
    stroke('M41 24C39 34 33 42 25 47', red[2], 3),
  ],
  // The spears are listed from the outside in, so the middle one lies on top, and the band follows
  // them all.
  asparagus: () => [
    spear(9, 17, 24),
    spear(55, 17, 40),
    spear(20, 10, 28),
    spear(44, 10, 36),
    spear(32, 5, 32),
    rect(17.5, 40.5, 30, 7, 3, berry[1]),
    rect(17.5, 40, 29, 5.6, 2.8, berry[0]),
  ],
} satisfies Sketches;

/**
 * Draws a bean about 0,0, then turns it and moves it: the transform's right-hand part applies
 * first, so `x` and `y` stay the bean's middle at any angle. With 30, 16 and -14, the end at 22,-1
 * lands near 51.1,9.7. An unturned bean reaches from -29 to 28.5, which nearly fills the canvas.
 */
function bean(x: number, y: number, angle: number) {
  return group(`translate(${x} ${y}) rotate(${angle})`, [
    stroke('M22 -1C25 -2 27 -3.5 28.5 -6', green[1], 2.4),
    tube('M-22 0C-10 5 10 5 22 -1', green, 9),
    stroke('M-18 -1C-8 2 6 2 16 -1.4', green[2], 2, 0.9),
    dots([-13, 4, -4, 5.4, 5, 5.2, 14, 3.4], 1.5, green[1]),
    rect(-29, -2.6, 6, 4.4, 2, dgreen[1]),
  ]);
}
