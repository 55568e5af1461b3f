/*
 * Draws fish and shellfish as lists of shapes, relying on paint order to hide joints: limbs, tails
 * and fins come early and the body is laid over their inner ends. The crab's limbs are described
 * for one side only and mirrored for the other. Outlines that are drawn more than once are kept as
 * path constants, so both copies change together. Eyes are stacked circles, white first and ink on
 * top.
 */
import { ball, C, E, oval, sh, tube } from '../builders';
import { group, mirrored, path, rect, type Sketches, stroke, turned } from '../icon-shape';
import { roundRect } from '../outlines';
import { EXTRA_PALETTE, INK, PALETTE, WHITE } from '../palettes';
import { dots, segmentLines } from '../pieces';

const { blue, cream, green, metal, salmon, yellow } = PALETTE;
const { crab, mussel, scallop, squid } = EXTRA_PALETTE;

/**
 * A three-tone set in the same order as the shared palettes, so it can be passed to the same
 * builders.
 */
const SEAWEED = ['#4D7356', '#36553E', '#7AA383'] as const;
const SHRIMP = '#FF8D5C';
const SHRIMP_SHADE = '#E0683A';

/**
 * An open centre line, not an outline: the body gets its thickness from the stroke width, so
 * changing that width fattens or thins the shrimp.
 */
const SHRIMP_BODY = 'M42 15C28 11 16 19 16 32C16 44 27 51 40 47';
/**
 * Left side only, three legs with x between 4 and 21. Their inner ends must lie under the shell,
 * which starts at x 12.
 */
const CRAB_LEGS = 'M16 40C10 39 6 41 4 45M17 45C12 46 9 49 8 53M21 50C18 52 16 55 16 59';
const PINCER = 'M12 23C5 22 2 15 5 9C7 5 11 3 15 4L12 11L20 7C23 13 20 22 12 23Z';

export const seafood = {
  fish: () => [
    sh('M43 32C48 25 53 19 61 16C58 26 58 38 61 48C53 45 48 39 43 32Z', blue),
    path('M20 19C25 10 36 9 43 14C41 17 40 20 40 23Z', blue[1]),
    sh('M3 33C9 22 20 16 31 17C41 18 47 25 51 32C47 40 41 47 31 48C20 49 9 43 3 33Z', blue),
    stroke('M20 22C24 28 24 37 20 43', blue[1], 2.6),
    stroke('M24 21.5C31 20.5 37 23 41 26.5', blue[2], 3.2),
    C(12.5, 29.5, 3.6, WHITE),
    C(12, 29.5, 1.9, INK),
    stroke('M29 34C33 34 36 36 37 40', blue[1], 2.8),
  ],
  // The tail goes first so the body covers its root. The body line is then stroked twice, dark at
  // width 18 and shifted by 1.5 both ways, then light at 16.5, which leaves a shaded edge along
  // the lower right. Segment lines and feelers follow on top.
  shrimp: () => [
    path('M42 46C44 38 51 32 59 32C60 37 58 41 55 43C58 46 59 50 57 54C50 55 44 52 42 46Z', SHRIMP_SHADE),
    path('M45 45C47 39 51 36 56 35.5C56 39 54 41.5 51 43.5C54 45.5 55 48 54.5 51C50 51 47 49 45 45Z', SHRIMP),
    group('translate(1.5 1.5)', [stroke(SHRIMP_BODY, SHRIMP_SHADE, 18)]),
    stroke(SHRIMP_BODY, SHRIMP, 16.5),
    stroke('M30 8L33 22M18 14L27 25M10 27L24 31M11 42L24 37M22 53L29 42M36 55L36 43', SHRIMP_SHADE, 2.2),
    stroke('M12 24C14 18 19 13 25 10', '#FFB892', 2.8),
    C(44, 13, 2.3, INK),
    stroke('M50 14C55 14 59 11 61 6', SHRIMP_SHADE, 2.2),
    stroke('M50 17C55 19 59 21 61 25', SHRIMP_SHADE, 2.2),
  ],
  salmon: () => [
    C(46, 19, 14, yellow[1]),
    C(45.5, 18.5, 13, yellow[0]),
    C(45.5, 18.5, 10.6, '#FFF3B0'),
    stroke(segmentLines(45.5, 18.5, 10.4, 2), yellow[0], 2),
    path('M4 42C14 30 32 24 52 28C58 30 61 35 60 40C58 51 34 60 15 57C7 55 3 49 4 42Z', '#8D96A8'),
    sh('M4 37C14 24 32 17 51 22C58 24 61 30 59 35C56 45 34 54 15 52C7 51 2 44 4 37Z', salmon),
    stroke(
      'M18 28C24 33 24 41 18 48M28 23.5C34 29 34 39 28 47M38 22C44 27 44 36 39 43M47 23C52 27 52 33 49 38',
      '#FFE3D3',
      2.6,
    ),
    stroke('M8.5 38C10 34.5 12 32 15 29.5', salmon[2], 3.2),
  ],
  // The open lid is drawn flat and turned about its own centre, (40, 17). The rim's half width of
  // 28 around x 32 reaches x 4 and 60, matching the can's sides, and it is painted after the can
  // so the opening covers the straight top edge.
  tin: () => [
    turned(
      -28,
      [
        E(40, 17, 20, 11, metal[1]),
        E(39.5, 16, 19, 10, metal[0]),
        C(39, 13, 4.6, metal[1]),
        C(39, 13, 2.4, metal[2]),
      ],
      40,
      17,
    ),
    sh('M4 35H60V49C60 55 47 59 32 59C17 59 4 55 4 49Z', metal),
    path('M4 40C10 46 20 48 32 48C44 48 54 46 60 40V50C54 55 44 57 32 57C20 57 10 55 4 50Z', blue[1]),
    path('M21 52.5C26 48.5 34 48.5 38 52L43 49V56L38 53C34 56.5 26 56.5 21 52.5Z', WHITE),
    C(26, 52, 1.1, blue[1]),
    E(32, 35, 28, 10, metal[1]),
    E(32, 34.5, 26.5, 8.8, metal[2]),
    E(32, 35, 23, 6.8, '#E8B49A'),
    E(22, 36, 8, 3, '#C98E72'),
    E(42, 36, 8, 3, '#C98E72'),
    E(24, 33, 8, 2.2, '#F6D2BE'),
    E(40, 33, 8, 2.2, '#F6D2BE'),
  ],
  // Legs, arms and pincers precede the shell so that it covers their inner ends. The eyes reuse x
  // 26 and 38, the positions of the stalks.
  crab: () => [
    stroke(CRAB_LEGS, crab[1], 4),
    mirrored([stroke(CRAB_LEGS, crab[1], 4)]),
    stroke('M17 32C10 29 8 25 10 20M47 32C54 29 56 25 54 20', crab[1], 5.6),
    sh(PINCER, crab),
    mirrored([sh(PINCER, crab)]),
    oval(32, 39, 20, 15, crab),
    stroke('M26 27V19M38 27V19', crab[1], 3),
    [26, 38].flatMap((x) => [C(x, 17, 4.2, WHITE), C(x, 17, 2.2, INK)]),
    dots([26, 44, 38, 44, 32, 48], 1.8, crab[1]),
  ],
  // Each arm expands to several shapes, hence the flattening map. The arms start at y 38 or 39,
  // above the mantle's lower edge at 42, so the mantle painted later hides their tops.
  squid: () => [
    [
      'M25 38C24 45 22 50 23 58',
      'M30 39C30 46 28 52 30 60',
      'M35 39C35 46 37 52 35 60',
      'M39 38C40 45 42 50 41 58',
    ].flatMap((arm) => tube(arm, squid, 4.8)),
    tube('M22 37C18 43 14 47 8 49', squid, 3.6),
    tube('M42 37C46 43 50 47 56 49', squid, 3.6),
    path('M24 8L8 22L22 26Z', squid[1]),
    path('M40 8L56 22L42 26Z', squid[1]),
    sh('M32 2C40 8 46 17 46 28C46 37 41 42 32 42C23 42 18 37 18 28C18 17 24 8 32 2Z', squid),
    [26, 38].flatMap((x) => [C(x, 33, 4, WHITE), C(x, 33.4, 2.2, INK)]),
    dots([32, 14, 37, 20, 30, 24, 38, 26], 1.4, squid[1]),
    stroke('M22.5 25C23 19 25.5 14.5 29 10.5', squid[2], 3),
  ],
  // The scallop's seven ribs fan out from (42, 54) within one translucent stroke. Split into
  // separate strokes, they would build up a dark patch where they meet.
  shell: () => [
    oval(21, 25, 14, 22, mussel, 22),
    stroke('M18 12C12 20 11 31 15 39', mussel[2], 2.4, 0.8),
    rect(34, 52, 16, 7, 2.5, scallop[1]),
    sh(
      'M42 56C35 53 25 46 21 38C19 33 23 30 26 30C26 25 31 23 34 25C36 21 41 20 43 23C46 20 51 21 52 25C56 24 60 27 59 31C63 33 62 38 60 41C56 48 49 54 42 56Z',
      scallop,
    ),
    stroke(
      'M42 54L25 36M42 54L30 30M42 54L36 27M42 54L43 26M42 54L50 27M42 54L56 32M42 54L59 38',
      scallop[1],
      2,
      0.8,
    ),
    stroke('M25 40C27 43 29 45 32 47', scallop[2], 2.8),
  ],
  // The roll is nested circles about (45, 45): seaweed 15, rice 11.4, filling 5.8. It comes after
  // the rice and fish so it stands in front.
  sushi: () => [
    sh(roundRect(4, 24, 42, 17, 8.5), cream),
    sh('M3 25C4 13 15 8 27 9C40 10 49 17 49 26C49 31 46 32 42 30C31 25 19 25 10 30C6 32 3 30 3 25Z', salmon),
    stroke('M15 14C18 17 19 20 18 25M26 13C29 16 30 19 29 24M37 15C40 18 41 21 40 26', '#FFD3BD', 2.8),
    ball(45, 45, 15, SEAWEED, false),
    C(45, 45, 11.4, cream[0]),
    C(45, 45, 5.8, salmon[0]),
    C(47.5, 43, 2.2, green[0]),
  ],
} satisfies Sketches;
