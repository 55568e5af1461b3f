/*
 * Draws the foods that are served in a bowl, each as a function that returns shapes. A drawing
 * hands its contents to inBowl with one of the coloured bowls, listed from back to front. Things
 * that stand behind the food, such as the sticks in noodles and the stalk in grain, are drawn
 * before that call instead. Fillings share nearly the same place, around x = 32 and y = 34, so a
 * new one should keep to it.
 */
import { ball, C, E, sh, steam } from '../builders';
import { path, rect, type Sketches, stroke } from '../icon-shape';
import { blob, curve } from '../outlines';
import { PALETTE, WHITE } from '../palettes';
import {
  blueBowl,
  clayBowl,
  dots,
  grains,
  inBowl,
  metalBowl,
  nutBowl,
  orangeBowl,
  redBowl,
  tealBowl,
} from '../pieces';
import { pairs, triples } from '../points';

const {
  bean,
  berry,
  bread,
  burlap,
  choc,
  cream,
  dgreen,
  gold,
  green,
  hummus,
  metal,
  nut,
  orange,
  paprika,
  pasta,
} = PALETTE;
const { pink, red, tomato, yellow } = PALETTE;

/**
 * A mound from x = 9 to 55 with its top at y = 13. The lower edge sags to about y = 40 in the
 * middle instead of running straight. Beans, rice and veggies share it, so a change here shows in
 * all three.
 */
const HEAP = 'M9 35C9 21 19 13 32 13C45 13 55 21 55 35C49 42 15 42 9 35Z';
/**
 * The lit part of the mound in beans, written out instead of scaled by sh. Inside HEAP it leaves 3
 * units of shade at the left and the top and 4 at the right.
 */
const LOWER_HEAP = 'M12 34C12 23 21 16 31 16C42 16 51 23 51 34C46 40 17 40 12 34Z';
/**
 * Ordered as base, shade and light, as sh expects. Without as const this would be a plain array of
 * strings, which does not fit the ThreeTone tuple.
 */
const RICE_AND_PASTA = ['#EED3A4', '#CFAE76', '#FBEBCB'] as const;

export const bowls = {
  beans: () =>
    inBowl(clayBowl, [
      path(HEAP, bean[1]),
      path(LOWER_HEAP, bean[0]),
      grains(
        [19, 28, -30, 27, 21, 20, 37, 20, -15, 45, 28, 40, 33, 28, 10, 24, 34, 35, 41, 35, -25],
        4,
        2.7,
        bean[2],
      ),
      stroke(curve([15, 33, 21, 30, 27, 33, 33, 34, 39, 30, 47, 32]), '#F2B83A', 2.4),
      dots([31, 23.5, 38, 26], 1.8, green[0]),
    ]),
  // Each ring is finished before the next one starts, so a later ring covers its neighbour cleanly
  // instead of mixing with it. The shade circle lies 0.7 right and 0.8 down, and the small cream
  // circle stands for the hole. The spoon is last because it lies on top: a wide dark stroke with
  // a narrower, lighter one moved slightly up and left.
  cereal: () =>
    inBowl(tealBowl, [
      E(32, 34.5, 23, 6, cream[0]),
      (
        [
          [15, 31, orange],
          [24, 28, yellow],
          [33, 25, pink],
          [42, 29, orange],
          [50, 32, yellow],
          [20, 36, yellow],
          [29, 34, orange],
          [37, 35.5, yellow],
          [45, 37, pink],
        ] as const
      ).flatMap(([x, y, color]) => [
        C(x + 0.7, y + 0.8, 5, color[1]),
        C(x, y, 4.8, color[0]),
        C(x, y, 1.8, cream[1]),
      ]),
      stroke('M44 30L57 8', metal[1], 5),
      stroke('M43.4 29.6L56.3 7.8', metal[0], 2.8),
    ]),
  // Both rectangles of a cube share their corner and angle. The lighter one is 1.6 smaller each
  // way, 10.4 by 9.4 against 12 by 11, which leaves the shade on two sides only. The red line
  // follows the cubes so that it runs over their lower parts.
  curry: () =>
    inBowl(metalBowl, [
      E(32, 34, 23, 7, '#E0832C'),
      E(28, 33, 15, 4, '#EC9B45'),
      triples([13, 25, -10, 25, 20, 15, 38, 24, -5, 27, 30, 20]).flatMap(([x, y, angle]) => [
        rect(x, y, 12, 11, 3.2, '#C48A45', angle),
        rect(x, y, 10.4, 9.4, 2.8, '#F3D29C', angle),
      ]),
      stroke('M13 36C17 33 22 38.5 27 36.5C33 33 40 39.5 49 35', red[0], 2.4),
      E(22, 20, 5.6, 2.6, green[0], -30),
      E(41, 20, 5.6, 2.6, green[0], 30),
    ]),
  // The bread comes first because the hummus has to cover its foot at y = 34 to 36; drawn later,
  // it would lie on the dip instead of standing in it. The swirl goes under the two ellipses of
  // the pool, and the dots are on top of everything.
  dip: () =>
    inBowl(clayBowl, [
      path('M38 34L47 7C54 9 59 15 60 22L52 36Z', bread[1]),
      path('M38 34L46 8.5C51 10 55 14 56.5 19L48 36Z', bread[0]),
      sh('M9 34C10 27 19 24 32 24C45 24 54 27 55 34C49 42 15 42 9 34Z', hummus),
      stroke('M17 34C17 28.5 27 27 35 27.5C44 28 49 31 47 34.5C45 38 34 39 27 37.5', hummus[1], 2.6),
      E(32, 33, 8.6, 3.4, '#E6A92A'),
      E(31, 32.4, 5.4, 1.8, '#F7CF62'),
      dots([21, 31, 43, 32, 26, 36.5], 1.4, paprika[0]),
      dots([38, 29, 36, 37], 1.6, green[1]),
    ]),
  // The layers follow the dish: mound, beans, pasta, sauce, then the dark curls. Pasta points are
  // centres, so half of the 7 by 3.2 size is taken off: (12, 33) gives a corner at (8.5, 31.4).
  // Sauce drawn earlier would let beans and pasta lie over it.
  koshari: () =>
    inBowl(blueBowl, [
      sh('M8 35C8 21 18 13 32 13C46 13 56 21 56 35C50 42 14 42 8 35Z', RICE_AND_PASTA),
      dots([15, 29, 21, 33, 27, 36, 36, 35, 43, 33, 49, 29, 17, 36], 1.9, bean[0]),
      triples([12, 33, 25, 22, 27, -30, 31, 32, 10, 39, 28, 35, 46, 35, -20]).map(([x, y, angle]) =>
        rect(x - 3.5, y - 1.6, 7, 3.2, 1.6, pasta[0], angle),
      ),
      dots([26, 31, 50, 34], 2.6, '#E6B76A'),
      sh(blob([18, 21, 23, 12, 32, 9, 41, 12, 46, 21, 43, 27, 38, 24, 33, 29, 27, 24, 21, 27]), tomato),
      stroke('M22 18C23 15 26 13 29 12.5', tomato[2], 2.4),
      stroke('M26 16C28 13 30 18 33 15', choc[1], 2.4),
      stroke('M34 11C36 8 38 13 41 11', choc[1], 2.4),
      stroke('M35 20C37 17 39 22 42 19', choc[1], 2.4),
      stroke('M26 9C28 6.5 31 11 33 8', choc[0], 2.4),
    ]),
  // The two sticks are listed before inBowl, so the broth hides their lower ends at (36, 32) and
  // (32, 31). Inside the bowl they would lie over the noodles. The two short strands come after
  // the long waves, so they seem to rise out of them.
  noodles: () => [
    stroke('M36 32L58 5', nut[1], 3),
    stroke('M32 31L52 3', nut[0], 3),
    inBowl(redBowl, [
      E(32, 34.5, 23, 6, '#F2B45A'),
      stroke(curve([10, 34, 16, 30, 22, 35, 28, 31, 34, 36, 40, 32, 46, 36, 53, 33]), pasta[0], 3.4),
      stroke(curve([13, 37, 19, 34, 25, 38, 31, 35, 37, 39, 43, 36, 48, 37]), pasta[1], 2.6),
      stroke('M33 34C31 27 36 22 40 19', pasta[0], 3.2),
      stroke('M39 35C37 29 41 24 44 20', pasta[0], 3.2),
      E(20, 29, 8.6, 6.6, WHITE),
      E(20, 29, 4.6, 3.5, yellow[0]),
      E(49, 31, 5.6, 2.8, green[0], 20),
    ]),
  ],
  // The grains use the shade tone because the mound below them is already in the base tone, where
  // grains of the same colour would vanish. Thirty numbers make ten grains; a number left out
  // would shift the x, y and angle of all that follow.
  rice: () =>
    inBowl(blueBowl, [
      sh(HEAP, cream),
      grains(
        [
          18, 30, 30, 24, 22, -40, 33, 18, 15, 42, 22, -20, 47, 30, 60, 30, 26, 75, 38, 29, -55, 24, 33, 5,
          33, 35, -10, 43, 36, 40,
        ],
        2.5,
        1.2,
        cream[1],
      ),
      stroke('M14 29C15.5 24 19 20 23.5 18', WHITE, 3),
      E(33, 12.5, 6.5, 3, green[0], -20),
    ]),
  // The leaves form the background and the slices overlap in list order. The tomato and the
  // cucumber have their centres about 14 apart while their radii add up to more than 17, so the
  // cucumber covers the tomato's edge. Swapping them would turn that round.
  salad: () =>
    inBowl(nutBowl, [
      path(
        blob([
          8, 35, 5, 28, 10, 23, 14, 15, 22, 15, 29, 8, 37, 13, 46, 12, 50, 20, 58, 25, 56, 35, 45, 40, 20, 40,
        ]),
        green[1],
      ),
      E(17, 25, 9, 5.5, green[0], -20),
      E(48, 26, 9, 5.5, green[0], 25),
      E(32, 16, 9, 5, green[2], -10),
      C(27, 28, 9.6, tomato[1]),
      C(26.6, 27.6, 8.6, tomato[0]),
      C(26.6, 27.6, 5, tomato[2]),
      C(41, 31, 8, dgreen[0]),
      C(41, 31, 6, '#D6F0B4'),
      rect(38, 17, 15, 5, 2, orange[0], 30),
    ]),
  // With a top of 6 each wisp runs from y = 20 up to y = 8, clear of the broth, whose upper edge
  // is at 28.5. The vegetables reach a little over that edge, so they seem to float.
  soup: () =>
    inBowl(tealBowl, [
      E(32, 34.5, 23, 6, '#F5B940'),
      E(30, 34, 16, 3.8, '#F8CA67'),
      rect(19, 30.5, 6.5, 6, 1.6, orange[0], 15),
      rect(30, 33, 6.5, 6, 1.6, orange[0], -10),
      rect(41, 30, 6.5, 6, 1.6, orange[0], 30),
      E(29, 31, 4.6, 2, green[0], 20),
      E(40, 37, 4.6, 2, green[0], -30),
      steam([21, 32, 43], 6),
    ]),
  // The position in the list picks the shape: even indexes become green balls, odd ones orange
  // cubes. Index 0 at (16, 31) is a ball, index 1 at (22, 22) a cube. Inserting one pair in the
  // middle therefore swaps the kind of all later ones; eight pairs give four of each.
  veggies: () =>
    inBowl(blueBowl, [
      path(HEAP, green[1]),
      pairs([16, 31, 22, 22, 30, 16, 38, 17.5, 46, 24, 32, 26, 26, 34, 43, 33]).flatMap(([x, y], index) =>
        index % 2 === 0
          ? [C(x, y, 5, green[1]), C(x - 0.7, y - 0.7, 4.4, green[0])]
          : [rect(x - 4.6, y - 4.6, 9.6, 9.6, 2, orange[1]), rect(x - 5, y - 5, 8.6, 8.6, 2, orange[0])],
      ),
      pairs([22, 29.5, 34, 20.5, 38, 27, 33, 34, 50, 31]).map(([x, y]) =>
        rect(x - 2.5, y - 2, 5, 4.4, 1.6, yellow[0]),
      ),
    ]),
  // The kernels climb the stalk in steps of 1.7 right and 6.5 up, which matches its slope, so a
  // change to the stalk's line means moving them too. Left ones are in the base tone and right
  // ones in the shade, with light from the left. The stalk's foot at (40, 36) is hidden by the
  // heap in the bowl.
  grain: () => [
    stroke('M40 36L47 9', gold[1], 2.8),
    pairs([42.5, 25, 44.2, 18.5, 45.9, 12]).flatMap(([x, y]) => [
      E(x - 4.6, y - 2, 2.8, 5, gold[0], -25),
      E(x + 4.6, y - 1, 2.8, 5, gold[1], 25),
    ]),
    E(48, 5.5, 2.8, 5, gold[0], 20),
    inBowl(nutBowl, [
      path('M8 35C10 25 20 20 32 20C44 20 54 25 56 35C50 42 14 42 8 35Z', burlap[1]),
      path('M11 33C13 26 21 22 31 22C42 22 50 26 52 33C46 39 17 39 11 33Z', burlap[0]),
      grains(
        [
          17, 31, 20, 22, 27, -35, 29, 25, 50, 36, 27, -15, 43, 29, 35, 47, 33, -50, 26, 32, 5, 34, 33, 70,
          40, 35, -25, 21, 35.5, -5,
        ],
        2.6,
        1.5,
        burlap[2],
      ),
    ]),
  ],
  // The berries are drawn without gloss. At radius 3.6 the wanted rim of 0.86 is raised to the
  // least width of 1.4, so the lit circle has a radius of about 2.7 and sits about 0.5 up and
  // left. They come after the banana-coloured discs and the handle, whose lower end at (41, 32)
  // the first berry partly covers.
  oats: () =>
    inBowl(orangeBowl, [
      E(32, 34.5, 23, 6, '#E9D2A6'),
      E(31, 34, 18, 4.2, '#F2E0BC'),
      grains([15, 33, 20, 22, 36.5, -30, 33, 38, 10, 43, 37, 45, 50, 34, -15], 2, 1.1, '#D4B47E'),
      stroke('M41 32L54 8', '#B08A52', 5.6),
      stroke('M40.5 31.5L53.5 7.5', '#D6B07A', 3.4),
      pairs([20, 27.5, 30, 30]).flatMap(([x, y]) => [
        C(x, y, 7.4, '#E8D28E'),
        C(x - 0.4, y - 0.4, 6.2, '#FFF1C4'),
        C(x - 0.4, y - 0.4, 1.5, '#D9BF7A'),
      ]),
      ball(40, 34, 3.6, berry, false),
      ball(47, 32, 3.6, berry, false),
      ball(44, 37, 3.2, berry, false),
    ]),
  // The lighter ellipse is off centre, which leaves 3 units of dark green at the left and 5 at the
  // right. The swirl stays within it, and the pale dots come last so that the swirl cannot cut
  // through them.
  molokhia: () =>
    inBowl(clayBowl, [
      E(32, 34, 23, 6.6, '#3E7A32'),
      E(31, 33.5, 19, 4.6, '#4F9440'),
      stroke(
        'M18 34C18 30.5 28 30 35 30.5C44 31 47 34 42 36C37 38 27 37 27 35C27 33.5 32 33.5 35 34',
        '#6DB255',
        2,
      ),
      dots([21, 36.5, 30, 32.4, 47, 33, 37, 38], 1.3, '#F3EBD3'),
    ]),
} satisfies Sketches;
