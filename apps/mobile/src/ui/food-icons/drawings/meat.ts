/*
 * Draws meat and poultry dishes as lists of shapes, painted back to front: a platter or bone
 * first, then the flesh, then sear marks, highlights and garnish. Palette entries are three-tone
 * sets read by index, with 1 used for shading and 2 for highlights in many of the sketches.
 * Repeated items are generated by mapping over flat number lists cut into pairs or triples. Two
 * helpers at the end build a bacon rasher and a minced-meat skewer piece from a position, so their
 * sketches only choose where to put them.
 */
import { ball, C, E, oval, platter, sh, shadedGroup, tube } from '../builders';
import { path, rect, type Sketches, stroke, turned } from '../icon-shape';
import { blob, curve, roundRect } from '../outlines';
import { EXTRA_PALETTE, PALETTE, WHITE } from '../palettes';
import { dots, grains, placed, segmentLines } from '../pieces';
import { pairs, triples } from '../points';

const { bone, choc, cream, dgreen, green, honey, meat, metal, plate, roast, tomato, yellow } = PALETTE;
const { bacon, buffalo, fat, glaze, grilled, ham, liver, meatball, salami, sausage, seared, turkey } =
  EXTRA_PALETTE;
/**
 * Renamed on the way in because the name roast is already bound to the main palette's tone set.
 * The roast sketch below uses this one, while the chicken, drumstick, kebab and grill use the
 * other.
 */
const joint = EXTRA_PALETTE.roast;

const CHAR = '#4E220E';
const FRILL = '#D9DEE8';
const PALE_FAT = ['#FBE3CF', '#E8BFA1', '#FFF5EC'] as const;

export const meats = {
  chicken: () => [
    platter(32, 50, 28, 8),
    sh('M36 24C39 15 47 10 53 14C58 19 54 28 45 33Z', roast),
    ball(54, 8.5, 4, bone, false),
    ball(58.5, 13.5, 4, bone, false),
    sh('M7 40C6 27 16 18 29 18C43 18 56 27 56 40C56 49 46 52 31 52C15 52 8 48 7 40Z', roast),
    sh('M28 39C28 29 39 25 47 29C54 33 53 43 45 47C37 50 28 47 28 39Z', roast),
    stroke('M13 36C14 30 19 25.5 25 24.5', roast[2], 3.6),
    E(10, 51, 6, 2.8, green[0], -15),
    E(54, 51, 6, 2.8, green[1], 15),
  ],
  // The bone is two strokes: a dark one 8 wide and a light one 5.6 wide, shifted by half a unit up
  // and left. The shift leaves about 1.9 units of shade on the lower right but only 0.5 on the
  // upper left. The meat comes last and covers the bone's lower end.
  drumstick: () => [
    stroke('M38 27L51 14', bone[1], 8),
    stroke('M37.5 26.5L50.5 13.5', bone[0], 5.6),
    ball(49.5, 9.5, 5.8, bone, false),
    ball(55, 15, 5.8, bone, false),
    sh('M43 21C51 29 47 42 38 50C29 59 14 61 7 54C1 47 4 33 13 25C22 16 35 13 43 21Z', roast),
    stroke('M11 42C12 34 18 27 26 23.5', roast[2], 4),
  ],
  meat: () => [
    sh('M16 15C28 5 47 7 55 20C63 34 57 51 42 56C28 60 9 56 5 42C3 31 7 22 16 15Z', PALE_FAT),
    sh('M20 19C30 11 45 13 51 23C57 34 52 46 40 50C29 53 14 50 11 39C9 31 13 24 20 19Z', meat),
    stroke('M20 30C24 27 27 26 31 22', meat[2], 2.6),
    stroke('M19 41C23 42 26 42 29 45', meat[2], 2.6),
    stroke('M44 39C45 35 47 33 47 28', meat[2], 2.6),
    C(35, 34, 7, bone[0]),
    C(35, 34, 3.6, bone[1]),
  ],
  // The chunk centres lie on the stick's own line, where x + y is 64, and step 10.5 along each
  // axis; a new chunk should keep to that sum. The const assertion keeps each row a tuple, so x
  // and y stay numbers when destructured. Comparing color with roast is an identity check on the
  // palette entry, and the other chunks yield an empty list instead of a highlight.
  kebab: () => [
    stroke('M5 59L56 8', metal[1], 3.2),
    ball(57, 7, 4, metal, false),
    (
      [
        [16, 48, roast],
        [26.5, 37.5, green],
        [37, 27, roast],
        [47.5, 16.5, tomato],
      ] as const
    ).map(([x, y, color]) =>
      turned(
        18,
        [
          sh(roundRect(x - 8.5, y - 8.5, 17, 17, 4.5), color),
          color === roast ? stroke(`M${x - 4.5} ${y + 1}V${y - 4.5}H${x + 1}`, roast[2], 2.4) : [],
        ],
        x,
        y,
      ),
    ),
  ],
  // The grill marks are subpaths of a single translucent stroke, so they share one opacity and
  // would not darken each other where they touch.
  steak: () => [
    sh('M14 14C25 4 40 9 49 17C60 26 61 41 51 50C43 57 35 50 27 53C17 57 6 52 4 40C3 29 6 21 14 14Z', fat),
    sh(
      'M18 18C27 10 39 14 46 21C55 29 56 39 48 45C42 50 35 44 26 47C18 50 11 46 9 38C8 30 11 23 18 18Z',
      seared,
    ),
    stroke('M19 39L29 18M27 41L38 19M36 41L45 24M14 32L19 22', CHAR, 2.8, 0.9),
    stroke('M13 35C13 30 15 26 18 23', seared[2], 3),
  ],
  // The frill is drawn upright and then turned by -45 degrees about (49, 15), the centre of its 14
  // by 12 rectangle, so it lines up with the slanting bone. Move the rectangle and the pivot
  // together. The fat and meat follow, hiding the bone's lower end.
  chop: () => [
    stroke('M34 30C40 25 46 19 53 12', bone[1], 8.4),
    stroke('M33.6 29.6C39.6 24.6 45.6 18.6 52.6 11.6', bone[0], 5.8),
    turned(
      -45,
      [
        rect(42, 9, 14, 12, 3, FRILL),
        rect(42, 8.6, 12.6, 11, 3, WHITE),
        stroke('M45 10V18M48.4 10V18M51.8 10V18', FRILL, 1.4),
      ],
      49,
      15,
    ),
    sh('M31 17C42 16 49 25 47 37C45 51 32 60 19 58C8 56 2 47 5 37C8 27 19 18 31 17Z', fat),
    sh('M30 22C39 21 44 28 42 37C40 48 30 55 20 53C11 51 7 45 10 37C13 30 20 23 30 22Z', seared),
    stroke('M18 47L27 27M26 49L35 30M13 40L19 31', CHAR, 2.8, 0.9),
    stroke('M13 43C13 37 16 33 20 30', seared[2], 2.8),
    stroke('M46 60C50 55 54 49 57 41', dgreen[1], 2),
    grains([50, 48, -70, 56.5, 52, 10, 54, 41, -70, 59, 45, 10], 4.4, 1.7, dgreen[0]),
  ],
  sausage: () => [
    tube('M11 33C13 18 28 10 44 13', sausage, 15),
    stroke('M9 30C12 19 23 11 36 10', sausage[2], 2.8),
    tube('M20 51C35 55 50 46 53 31', sausage, 15),
    stroke('M21 48C32 50 44 44 48 34', sausage[2], 2.8),
    stroke('M17 27L21 31M26 18L29 23M37 14L39 19M29 51L28 56M40 47L43 52M48 39L53 42', CHAR, 2.6, 0.7),
  ],
  bacon: () => [turned(-16, [rasher(22), rasher(42)])],
  // Both ham slices come from one template, and the salami is painted afterwards so that it
  // overlaps them. Its flecks are triples of x, y and radius, so the list length must remain a
  // multiple of three.
  cold_cuts: () => [
    pairs([22, 22, 41, 24]).flatMap(([x, y]) => [
      ...ball(x, y, 18, fat, false),
      C(x, y, 15.4, ham[1]),
      C(x - 0.7, y - 0.7, 14.4, ham[0]),
      E(x - 6, y - 7, 5, 2.6, ham[2], -30),
      C(x + 4, y - 8, 1.4, ham[1]),
    ]),
    ball(33, 41, 20, salami, false),
    triples([
      24, 34, 2.6, 34, 29, 2.2, 42, 36, 2.7, 32, 39, 2.5, 22, 45, 2.2, 40, 46, 2.4, 30, 51, 2.6, 46, 43, 1.8,
    ]).map(([x, y, r]) => C(x, y, r, fat[0])),
    stroke('M16.5 39C17 33 20 28.5 24 26', salami[2], 2.8),
  ],
  meatball: () => [
    platter(32, 47, 28, 10),
    E(32, 47, 24, 8, tomato[1]),
    E(31.4, 46, 23, 7, tomato[0]),
    ball(18.5, 37, 12.5, meatball),
    ball(45.5, 37, 12.5, meatball),
    ball(32, 25, 15, meatball),
    path(
      'M18.5 21C20 13 25 9.5 32 9.5C39 9.5 44 13 45.5 21C46 26 42 26.5 41 23C40 20 37 21 37 25C37 30 32 30 32 25C32 21 28 20 27 24C26 28 18 28 18.5 21Z',
      tomato[0],
    ),
    grains([27, 15, 20, 36, 14, -35, 32, 19, 60, 16, 33, -20, 46, 33, 35], 2.2, 1.2, green[0]),
  ],
  // Each pair anchors one curl of mince, drawn from x - 4 to x + 4.4, and the tone alternates:
  // even positions take the light tone, odd ones the dark. The first, at (24, 22), starts at (20,
  // 23) and ends at (28.4, 22). The dish is painted later and covers the flat bottom of the heap
  // from y 42 down.
  mince: () => [
    sh(
      'M7 45C6 36 11 33 14 29C15 21 22 20 26 17C31 10 40 13 42 19C49 20 51 26 51 30C57 33 58 39 57 45Z',
      meat,
    ),
    pairs([
      24, 22, 34, 18, 42, 25, 17, 30, 28, 28, 36, 30, 47, 33, 12, 39, 22, 37, 32, 38, 42, 39, 52, 40,
    ]).map(([x, y], index) =>
      stroke(
        `M${x - 4} ${y + 1}C${x - 3} ${y - 3} ${x + 1} ${y - 3} ${x + 1} ${y}C${x + 1} ${y + 3} ${x + 4} ${y + 2} ${x + 4.4} ${y}`,
        meat[index % 2 ? 1 : 2],
        2.4,
      ),
    ),
    sh('M4 42H60L56 53C55.5 55 54 56 52 56H12C10 56 8.5 55 8 53Z', plate),
    stroke('M10 46.5L12 51', plate[2], 2.8),
    stroke('M16 25C18 22.5 20 21.5 23 20', WHITE, 2.4, 0.75),
  ],
  liver: () => [
    platter(32, 47, 28, 10),
    sh(
      'M8 37C5 25 14 14 27 15C34 16 37 19 44 19C54 19 60 27 57 36C54 46 42 47 33 46C23 49 10 47 8 37Z',
      liver,
    ),
    stroke('M35 18C37 25 36 32 30 37', liver[1], 3),
    E(18, 24, 6, 2.8, liver[2], -25),
    E(45, 25, 4.6, 2.2, liver[2], -25),
    stroke('M12 47C17 51 23 51 28 48M38 49C43 52 49 50 52 45', green[0], 3.6),
  ],
  // Bones run from y 8 to 26 but the glazed slab starts at y 18, so 10 units stick out and 8 are
  // tucked underneath. Everything is tilted as one group, which lets the parts be laid out on
  // straight axes.
  ribs: () => [
    turned(-10, [
      [10, 20, 30, 40, 50].flatMap((x) => [
        rect(x - 1, 8, 7.6, 18, 3.6, bone[1]),
        rect(x - 0.6, 8.4, 5.4, 17, 2.7, bone[0]),
      ]),
      sh(roundRect(3, 18, 58, 36, 9), glaze),
      stroke(
        'M18 23C16 32 17 41 18 49M28 23C26 32 27 41 28 49M38 23C36 32 37 41 38 49M48 23C46 32 47 41 48 49',
        glaze[1],
        2.8,
        0.8,
      ),
      stroke('M8 36V27C8 24.5 9.5 23 12 23', glaze[2], 3.2),
      dots([23, 42, 43, 30, 53, 43], 1.8, CHAR),
    ]),
  ],
  roast: () => [
    platter(32, 48, 28, 9),
    oval(31, 33, 26, 17, joint, 0, false),
    E(50, 33, 8, 13, joint[1]),
    E(50.5, 33, 6.2, 10.8, '#E58A80'),
    E(50.5, 33, 3.4, 6.6, '#F2B0A6'),
    stroke('M17 20C13 28 13 38 17 46M27 17C23 27 23 40 27 49M37 17C33 27 33 40 37 49', WHITE, 2),
    stroke('M9 31C9.5 27 11 24 14 22', joint[2], 3),
    E(12, 50, 6.5, 2.8, green[0], -20),
    E(50, 51, 6.5, 2.8, dgreen[0], 20),
  ],
  chicken_breast: () => [
    platter(32, 47, 28, 10),
    sh(
      'M6 35C4 22 17 13 31 14C46 15 55 26 60 38C61 43 56 45 50 44C40 43 35 49 24 48C13 47 7 43 6 35Z',
      grilled,
    ),
    stroke('M15 40L23 19M24 43L33 19M34 42L42 23M44 40L49 29', '#A36A2E', 3, 0.8),
    stroke('M10.5 33C10.5 27 14 22.5 18 20.5', grilled[2], 3.2),
    E(11, 50, 6.5, 2.8, green[0], -20),
    E(42, 52, 6.5, 2.8, dgreen[0], 15),
  ],
  // The three overlapping pieces are given as a function of the fill, so the builder can colour
  // them as one body instead of shading each on its own. The four numbers are the left, top, right
  // and bottom of the box around them; adjust them if the pieces move.
  wings: () => [
    turned(-62, [sh(roundRect(14, 17, 46, 10, 5), green), stroke('M19 20.5H53', green[2], 2.2)], 39, 22),
    C(10.5, 15.5, 5.6, bone[1]),
    C(10, 15, 4.6, bone[0]),
    shadedGroup(
      (fill) => [
        E(21, 34, 20, 13, fill, 58),
        E(40, 42, 18, 12, fill, -38),
        path('M44 30C50 27 53 22 56 18C59 15 63 18 62.5 24C61.5 33 58 39 52 43Z', fill),
      ],
      buffalo,
      [7, 14, 60, 58],
    ),
    stroke('M31 44C32 40 31 36 29 33M48 37C47 34 47 32 48 29', buffalo[1], 2.4, 0.6),
    stroke('M11.5 31C11 27 12 24 14 21.5', buffalo[2], 3.2),
    stroke('M35 38C38 34.5 41 32 45 30', buffalo[2], 3),
    dots([20, 29, 17, 37, 24, 42, 36, 46, 43, 41, 53, 28], 1.3, cream[0]),
  ],
  nuggets: () => [
    sh(blob([9, 21, 17, 13, 28, 14, 34, 21, 31, 31, 20, 35, 10, 31]), honey),
    sh(blob([35, 17, 43, 9, 55, 12, 59, 22, 54, 31, 43, 33, 36, 27]), honey),
    sh(blob([6, 44, 14, 35, 26, 36, 33, 44, 29, 55, 17, 58, 8, 53]), honey),
    dots([16, 20, 23, 18, 14, 27, 42, 16, 49, 15, 42, 24, 14, 42, 21, 41, 13, 49], 1.4, honey[2]),
    dots([24, 26, 18, 30, 51, 22, 47, 28, 23, 48, 18, 53], 1.3, honey[1]),
    sh('M31 41H60L57 55C56.5 58 54 59 51 59H40C37 59 34.5 58 34 55Z', plate),
    E(45.5, 41, 14.5, 5, plate[1]),
    E(45.5, 41, 12, 3.6, tomato[0]),
  ],
  // The lemon's spokes share the centre (43.6, 44.6) with its pale flesh, and their 8.4 stays just
  // under the flesh's 8.6 so they stop short of the rind.
  schnitzel: () => [
    platter(32, 47, 28, 10),
    sh(
      blob([
        4, 33, 8, 22, 16, 19, 22, 11, 33, 14, 43, 10, 52, 17, 55, 27, 60, 34, 53, 43, 43, 44, 34, 50, 24, 46,
        13, 47,
      ]),
      honey,
    ),
    dots([14, 27, 21, 20, 30, 18, 40, 20, 17, 36, 26, 28, 36, 28, 24, 41, 47, 27, 33, 37], 1.4, honey[2]),
    dots([21, 32, 31, 23, 41, 32, 49, 34, 30, 45, 16, 42], 1.4, honey[1]),
    C(44, 45, 11.5, yellow[1]),
    C(43.6, 44.6, 10.6, yellow[0]),
    C(43.6, 44.6, 8.6, '#FFF3B0'),
    stroke(segmentLines(43.6, 44.6, 8.4, 4), yellow[0], 1.6),
  ],
  // The leg ends sit at x 7 and 57, mirrored about 32, yet the white highlight is shifted left by
  // 0.5 on both, because the light does not flip with the leg. The breast is painted after the
  // legs and wings to cover where they join.
  turkey: () => [
    platter(32, 50, 28, 8),
    sh('M26 38C17 39 9 34 9 26C9 19 16 17 21 21C26 25 29 31 26 38Z', turkey),
    sh('M38 38C47 39 55 34 55 26C55 19 48 17 43 21C38 25 35 31 38 38Z', turkey),
    stroke('M13 21L8 13M51 21L56 13', bone[0], 4.6),
    [7, 57].flatMap((x) => [C(x, 11, 4.8, cream[1]), C(x - 0.5, 10.5, 4, WHITE)]),
    sh('M32 13C44 13 52 26 52 38C52 48 44 52 32 52C20 52 12 48 12 38C12 26 20 13 32 13Z', turkey),
    stroke('M17 37C18 29 21 23 26 19', turkey[2], 3.8),
    E(11, 52, 7, 3, green[0], -20),
    E(53, 52, 7, 3, dgreen[0], 20),
  ],
  grill: () => [
    platter(32, 47, 28, 10),
    kofta(24, 19, -18),
    kofta(27, 32, -8),
    sh(roundRect(28, 37, 13, 13, 3.8), roast),
    sh(roundRect(42, 33, 13, 13, 3.8), roast),
    stroke('M31.5 46.5L37.5 40.5M45.5 42.5L51.5 36.5', roast[1], 2.4),
    ball(50, 23, 8, tomato),
    E(13, 43, 7, 3, green[0], 30),
    E(22, 48, 7, 3, green[1], -20),
    E(15, 48.5, 6, 2.6, green[0], 50),
  ],
} satisfies Sketches;

/**
 * Builds one wavy strip around height y: a thick band, two fat streaks and a highlight. All four
 * follow the same wave, so editing its points reshapes them together.
 */
function rasher(y: number) {
  // Returns the wave moved by the given offset. Offsets are added to y, which grows downwards, so
  // a negative up value makes a crest. For y 22 and an offset of 4.4 the second point is 22 - 3.5
  // + 4.4 = 22.9.
  const wave = (down: number) =>
    curve(
      pairs([9, 0, 18, -3.5, 27, 2.5, 36, -3.5, 45, 2.5, 54, -2]).flatMap(([x, up]) => [x, y + up + down]),
    );
  // The band is 13.5 wide, about 6.75 either side of the wave, so the streaks at 4.4 and -4.6 stay
  // within it.
  return [
    ...tube(wave(0), bacon, 13.5),
    stroke(wave(0), fat[0], 3.8),
    stroke(wave(4.4), fat[0], 1.8, 0.85),
    stroke(wave(-4.6), bacon[2], 1.8, 0.8),
  ];
}

/**
 * The body is positioned directly, while the marks are written around a local origin and placed
 * with the same x, y and angle. Keep their coordinates within the body's half sizes of 20 and 7.5
 * or they will spill over the edge.
 */
function kofta(x: number, y: number, angle: number) {
  return [
    ...oval(x, y, 20, 7.5, choc, angle),
    placed(x, y, angle, [stroke('M-7 -3L-4 4M1 -4L4 4M9 -3L12 3', choc[1], 2.4)]),
  ];
}
