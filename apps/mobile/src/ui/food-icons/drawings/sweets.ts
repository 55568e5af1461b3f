/*
 * Draws the sweets as lists of shapes on a canvas of 64 by 64 units. Each entry is a function, so
 * nothing is built until food-icons.ts first asks for that icon, and the result is then kept. A
 * list runs from back to front: a shape hides what comes before it, so the order of lines is part
 * of the picture. The keys are icon ids, and `satisfies` checks the entries without losing those
 * exact keys.
 */
import { ball, C, E, platter, sh } from '../builders';
import { path, rect, type Sketches, softPath, stroke, turned } from '../icon-shape';
import { curve, ellipse, roundRect, ruffled } from '../outlines';
import { EXTRA_PALETTE, PALETTE, WHITE } from '../palettes';
import { cube, dots } from '../pieces';
import { pairs } from '../points';

const { berry, blue, bread, choc, cream, dgreen, gold, green, honey, metal, nut, orange, pink, red, yellow } =
  PALETTE;
/**
 * The names `basbousa` and `kunafa` are also keys of `sweets`, but a key makes no variable, so
 * `kunafa[0]` inside that drawing still reads this colour.
 */
const { basbousa, custard, kunafa } = EXTRA_PALETTE;

export const sweets = {
  // The blue wrapper comes after the bar and covers its right part. Its left edge zigzags between
  // x 24 and 29, which makes the tear.
  bar: () => [
    turned(-28, [
      sh(roundRect(3, 20, 40, 25, 7), choc),
      dots([9, 28, 16, 36, 19, 26], 2.6, nut[2]),
      sh('M25 17H53V48H25L29 43L24 38L29 33L24 28L29 22Z', blue),
      rect(51.5, 16, 7.5, 33, 2, blue[1]),
      rect(32, 27, 16, 12, 3, gold[0]),
      stroke('M33 21.5H46', blue[2], 2.8),
    ]),
  ],
  cake: () => [
    sh('M7 30H57V48C57 55 46 59 32 59C18 59 7 55 7 48Z', pink),
    path(
      'M7 29H57V37C57 41 51 42 50 38C49 36 46 37 46 40C46 46 38 46 38 41C38 38 34 38 33 41C32 46 25 45 25 40C25 37 21 37 20 40C19 44 13 43 13 39C12 36 7 37 7 33Z',
      cream[0],
    ),
    E(32, 29, 25, 9.5, cream[0]),
    E(32, 28.5, 19, 6.4, WHITE),
    stroke('M12 45V49C12 51 14 52.5 16 53.5', pink[2], 3.2),
    stroke('M33 17C33 12 35 8 39 5', dgreen[0], 2.8),
    ball(32, 21, 7, red),
  ],
  // The two lists of corners give four squares: x 15 and 33 with a width of 16 leave a gap of 2,
  // as do y 8 and 22 with a height of 12. In each, the upper rect is 1.8 smaller both ways from
  // the same corner, so the lower one shows as an edge at the right and foot. The red wrapper must
  // follow them, as it covers the tablet's lower end.
  chocolate: () => [
    turned(-12, [
      sh(roundRect(11, 4, 42, 52, 6), choc),
      [15, 33].flatMap((x) =>
        [8, 22].flatMap((y) => [
          rect(x, y, 16, 12, 2.5, choc[1]),
          rect(x, y, 14.2, 10.2, 2.2, choc[0]),
          stroke(`M${x + 3} ${y + 3}H${x + 8}`, choc[2], 2),
        ]),
      ),
      sh(
        'M8 34L14 38L20 33L26 38L32 33L38 38L44 33L50 38L56 34V56C56 58 55 59 53 59H11C9 59 8 58 8 56Z',
        red,
      ),
      rect(8, 44, 48, 7, 0, gold[0]),
    ]),
  ],
  // The three faces meet at 32,38 and share their edges. Each softPath has a round of 2 and so
  // grows by 1, which makes neighbours overlap and leaves no seam. The top face comes last and
  // wins along the shared edges.
  dessert: () => [
    platter(32, 45, 28, 10),
    softPath('M8 27L32 38V52L8 41Z', '#E0962E', 2),
    softPath('M32 38L56 27V41L32 52Z', '#B86E18', 2),
    softPath('M32 15L56 27L32 38L8 27Z', '#F5B24A', 2),
    stroke('M15 26L30 19', '#FFD98A', 3),
    stroke('M11.5 34L27 41', '#F0B04F', 2.4, 0.8),
    E(33, 27.5, 8, 4.4, cream[1], -10),
    E(32.4, 26.5, 7.2, 3.7, cream[0], -10),
  ],
  // The waffle lines are mirrored by hand, x becoming 64 - x: 20 to 39 on one side is 44 to 25 on
  // the other. The scoop follows the cone to cover its straight top at y 30.
  icecream: () => [
    sh('M15 30H49L35 59C33.5 62 30.5 62 29 59Z', bread),
    stroke('M20 39L39 51', bread[1], 2),
    stroke('M30 33L43 42', bread[1], 2),
    stroke('M44 39L25 51', bread[1], 2),
    stroke('M34 33L21 42', bread[1], 2),
    sh(
      'M10 25C9 12 19 3 32 3C45 3 55 12 54 25C54 32 48 34 45 31C42 37 35 37 32 32C29 37 22 37 19 31C16 34 10 32 10 25Z',
      pink,
    ),
    stroke('M15 21C16 14.5 20 10 26 8', pink[2], 3.8),
    rect(27, 14, 6, 2.6, 1.3, yellow[0], 30),
    rect(37, 11, 6, 2.6, 1.3, blue[0], -30),
    rect(40, 21, 6, 2.6, 1.3, WHITE, 10),
    rect(24, 24, 6, 2.6, 1.3, yellow[0], 60),
  ],
  donut: () => [
    sh(ellipse(32, 32, 28, 27) + ellipse(32, 32, 8.5, 7.5, true), bread, [4, 5, 60, 59]),
    path(ruffled(31, 30, 25.5, 24.5, 8, 3.2) + ellipse(31.5, 31, 10.5, 9.5, true), pink[0]),
    stroke('M10.5 29C11.5 20 17 13.5 24 11', pink[2], 3.6),
    stroke('M23.5 30C25 22.5 38 22.5 39.5 30', bread[1], 2.6),
    (
      [
        [17, 24, 40, yellow[0]],
        [28, 14.5, -20, WHITE],
        [39, 13, 35, blue[0]],
        [48, 22, -50, yellow[0]],
        [48, 35, 70, blue[0]],
        [41, 45, -15, WHITE],
        [29, 47, 25, green[0]],
        [17, 41, -60, green[0]],
        [33, 19, 80, yellow[0]],
      ] as const
    ).map(([x, y, angle, color]) => turned(angle, [stroke(`M${x - 2} ${y}H${x + 2}`, color, 2.4)], x, y)),
  ],
  // The dots hold two points for each ball, in the order of the balls: 20,17 and 26,25 belong to
  // the one at 21,23. Moving a ball means moving its pair.
  fritter: () => [
    platter(32, 46, 28, 10),
    ball(21, 23, 12, honey),
    ball(43, 23, 12, honey),
    ball(14.5, 39, 12, honey),
    ball(49.5, 39, 12, honey),
    ball(32, 38, 14.5, honey),
    dots([20, 17, 26, 25, 43, 17, 48, 25, 13, 42, 19, 35, 50, 35, 54, 42, 33, 32, 37, 41], 1.3, WHITE, 0.9),
  ],
  candy: () => [
    turned(-22, [
      path('M20 32L4 18C1 22 3 26 1 32C3 38 1 42 4 46Z', pink[1]),
      path('M44 32L60 18C63 22 61 26 63 32C61 38 63 42 60 46Z', pink[1]),
      stroke('M15 30L6 25M15 34L6 39M49 30L58 25M49 34L58 39', pink[2], 2.2),
      ball(32, 32, 17.5, pink),
      stroke('M22 20C18 28 19 37 25 45', WHITE, 3.6, 0.85),
      stroke('M31 16C28 26 29 38 34 48', WHITE, 3.6, 0.85),
      stroke('M41 18C39 26 40 36 44 43', WHITE, 3.6, 0.85),
    ]),
  ],
  // The three cuts start at 32,31, and the green heap is painted last, with its first piece on
  // that same point, so it hides where they meet.
  kunafa: () => [
    E(32, 40, 29, 19, metal[1]),
    E(32, 38, 29, 19, metal[0]),
    E(32, 37.5, 25, 16.5, kunafa[1]),
    E(32, 31, 25, 16, kunafa[0]),
    stroke(squiggles([14, 27, 21, 21, 30, 18, 40, 20, 48, 25, 44, 37, 23, 41, 14, 35]), kunafa[2], 1.5),
    stroke(squiggles([24, 25, 41, 27, 40, 42, 50, 32]), kunafa[1], 1.5),
    stroke('M32 31L9 27M32 31L55 27M32 31V52', kunafa[1], 2.8, 0.7),
    pairs([32, 31, 27, 33, 37, 33, 32, 35.5, 35.5, 27.5, 28, 28, 23, 29]).flatMap(([x, y]) => [
      C(x, y, 2.5, '#5F9E3A'),
      C(x - 0.4, y - 0.4, 1.5, '#9ED46A'),
    ]),
  ],
  basbousa: () => [
    sh(roundRect(3, 9, 58, 46, 7), metal),
    path(roundRect(7, 13, 49, 37, 4), basbousa[1]),
    [0, 1, 2].flatMap((column) =>
      [0, 1].flatMap((row) => {
        // Columns start at 8.5, 24.5 and 40.5. Pieces 14 wide leave gaps of 2 and end at 54.5,
        // inside the tray's inner edge at 56.
        const x = 8.5 + 16 * column;
        // Rows start at 14.5 and 32. Pieces 16 high leave a gap of 1.5 and end at 48, above the
        // inner edge at 50.
        const y = 14.5 + 17.5 * row;
        return [
          rect(x, y, 14, 16, 2.5, basbousa[0]),
          rect(x, y, 14, 4, 2, basbousa[2]),
          E(x + 7, y + 9.5, 2.6, 4.2, '#E6D3B0', 20),
          E(x + 6.6, y + 9.1, 1.9, 3.4, '#FFF4DE', 20),
        ];
      }),
    ),
  ],
  pudding: () => [
    platter(32, 47, 28, 10),
    E(32, 47, 25, 7.5, '#C9782A'),
    sh('M16 19C17 16 47 16 48 19C50 28 54 37 56 45C56 52 8 52 8 45C10 37 14 28 16 19Z', custard),
    E(32, 18.5, 17, 6.5, '#A85A16'),
    E(31.5, 17.5, 15.5, 5.2, '#C8742A'),
    path('M15.2 20H22V29C22 33.5 16.5 33.5 16.5 29Z', '#B5651D'),
    path('M28 23H36V35C36 40 28 40 28 35Z', '#B5651D'),
    path('M42 20H48.8L48.5 27C48 31.5 42 31.5 42 27Z', '#B5651D'),
    stroke('M13.5 42C14 39.5 15 37 16 34.5', custard[2], 3.2),
  ],
  // The orange band ends at y 36 and the yellow one starts at 35, so no red shows between them.
  // The black at 0.12 opacity has to follow the bands: it darkens whichever colour lies beneath,
  // so one shape shades all three.
  popsicle: () => [
    rect(27.5, 40, 9, 22, 4.5, '#C9A46A'),
    rect(27.5, 40, 7, 21, 3.5, '#E2C08A'),
    sh('M14 21C14 10 21 2 32 2C43 2 50 10 50 21V43C50 47 48 49 44 49H20C16 49 14 47 14 43Z', red),
    path('M15 24C19 20 23 20 26.5 23C30 26 34 26 37.5 23C41 20 45 20 48.5 23V36H15Z', orange[0]),
    path('M15 35H48.5V43C48.5 46 47 47.5 44 47.5H20C17 47.5 15 46 15 43Z', yellow[0]),
    path(
      'M43 6C47.5 9.5 50 14.5 50 21V43C50 47 48 49 44 49H41C43.5 48 44.5 46 44.5 43V18C44.5 13 44 9 43 6Z',
      '#000000',
      0.12,
    ),
    stroke('M19.5 21C19.5 15 22 10.5 26.5 8.5', red[2], 3.4, 0.9),
  ],
  whipped_cream: () => [
    sh('M11 37H53L47 56C46 59 45 60 42 60H22C19 60 18 59 17 56Z', berry),
    stroke('M17.5 43L20.5 53', berry[2], 3),
    sh('M6 35C6 28 12 25 18 26H46C52 25 58 28 58 35C58 41 52 43 46 41H18C12 43 6 41 6 35Z', cream),
    sh('M13 25C13 19 18 17 23 18H41C46 17 51 19 51 25C51 30 46 31 41 30H23C18 31 13 30 13 25Z', cream),
    sh('M20 17C21 12 27 11 30 8C31 6 31 4 33 3C40 5 45 12 44 17C43 21 38 21 32 21C26 21 19 21 20 17Z', cream),
    stroke('M15 36C25 39 40 38 50 31M20 26C28 28 38 26 45 21.5M27 16.5C32 17 36 15 38 12', cream[1], 2.6),
  ],
  sugar: () => [
    cube(22, 36, 11),
    cube(42, 36, 11),
    cube(32, 18.5, 11),
    dots([11, 56, 32, 58, 53, 55], 1.7, '#CDB892'),
  ],
} satisfies Sketches;

/**
 * Gives one path text with a separate small wave for each place, so that a single stroke draws
 * them all. A wave is 8 wide and swings 1 up, then 1 down: 14,27 passes through 10,27, 12.5,26,
 * 15.5,28 and 18,27.
 */
function squiggles(places: readonly number[]): string {
  return pairs(places)
    .map(([x, y]) => curve([x - 4, y, x - 1.5, y - 1, x + 1.5, y + 1, x + 4, y]))
    .join('');
}
