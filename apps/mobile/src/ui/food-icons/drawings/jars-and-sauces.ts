/*
 * Draws jars, bottles and condiment vessels as functions that return lists of shapes in a space
 * about 64 units square. Later entries are painted over earlier ones, so list order alone puts
 * contents behind glass, labels on jars and lids on top. Several sketches share one jar outline
 * and one lid outline, and differ in palette, label and contents. A sketch builds its shapes when
 * it is called and keeps no state between calls.
 */
import { ball, C, E, sh, shadedGroup } from '../builders';
import { path, rect, type Sketches, softPath, stroke } from '../icon-shape';
import { leaf, roundRect } from '../outlines';
import { EXTRA_PALETTE, PALETTE, WHITE } from '../palettes';
import { dots, peanutShell, placed } from '../pieces';
import { pairs, triples } from '../points';

const { blue, choc, cream, dgreen, green, honey, metal, olive, orange, paprika, peel, plate, red, teal } =
  PALETTE;
const { tomato, turnip, yellow } = PALETTE;
const { jam, mayo, pb, saltGlass } = EXTRA_PALETTE;

/**
 * Spans x 9 to 55 and y 17 to 60, centred on x 32. With a corner radius of 10 the sides are
 * straight from y 27 to 50, which is where a full-width band fits without poking past the outline.
 */
const JAR = roundRect(9, 17, 46, 43, 10);
/**
 * Ends at y 17, exactly where the jar begins, so moving one without the other opens a gap or an
 * overlap.
 */
const LID = roundRect(11, 5, 42, 12, 4.5);
/**
 * Tones are read by position: base, darker shade, lighter highlight.
 */
const OLIVE_OIL = ['#D9C239', '#B09A1E', '#F0E27E'] as const;

export const jarsAndSauces = {
  honey: () => [
    sh(JAR, honey),
    path(
      'M13 18H50V24C50 29 44 29 44 25C44 23 41 23 41 26C41 32 34 32 34 26C34 23 30 23 30 25C30 28 25 28 25 25C24 23 21 23 21 27C21 32 13 31 13 25Z',
      honey[2],
    ),
    sh(LID, choc),
    stroke('M17 9.5H33', choc[2], 2.8),
    rect(18, 32, 28, 21, 5, cream[0]),
    softPath('M32 35.5L38.5 39V46L32 49.5L25.5 46V39Z', honey[0], 1.8),
    stroke('M13.5 35V48', honey[2], 3),
  ],
  oil: () => [
    sh(
      'M26 11H38V19C38 25 48 26 48 36V54C48 58 46 60 42 60H22C18 60 16 58 16 54V36C16 26 26 25 26 19Z',
      OLIVE_OIL,
    ),
    sh(roundRect(24, 3, 16, 11, 3.5), dgreen),
    rect(20, 36, 23, 18, 4, cream[0]),
    E(30, 46.5, 4.4, 5.6, olive[0], -20),
    E(36.5, 41.5, 5, 2.3, green[0], 40),
    stroke('M21.5 33C22 30.5 24 29 26 27.5', '#F7EDA6', 2.8),
  ],
  // The half-opaque glass goes down first, the pieces sit on it at full strength, and the
  // translucent white streak comes near the end so it reads as a reflection in front of them.
  pickle: () => [
    path(JAR, '#E3F2B5', 0.5),
    sh(roundRect(13, 24, 13, 13, 3), turnip),
    sh(roundRect(37, 43, 13, 13, 3), turnip),
    rect(29, 22, 6, 24, 2.5, orange[0], 10),
    rect(40, 21, 6, 22, 2.5, orange[0], -12),
    E(20, 47, 8.5, 7, olive[0], -25),
    E(32, 51, 6.5, 5, olive[1], 20),
    stroke('M14 40C20 43 26 42 31 37', red[0], 4),
    sh(LID, teal),
    stroke('M17 9.5H33', teal[2], 2.8),
    stroke('M13 30V49', WHITE, 3, 0.55),
  ],
  spices: () => [
    path(roundRect(5, 18, 32, 42, 7), '#BFE2FF', 0.45),
    sh('M8 31H34V52C34 56 32 57 29 57H13C10 57 8 56 8 52Z', paprika),
    E(21, 31, 13, 3.4, paprika[2]),
    sh(roundRect(5, 5, 32, 15, 6), metal),
    dots([14, 11, 21, 10, 28, 11], 1.7, metal[1]),
    stroke('M9.5 25V46', WHITE, 2.6, 0.55),
    stroke('M53 20C53 15 55 12 58 9', dgreen[0], 4.2),
    sh('M46 23C46 17 60 17 60 24C60 39 53 52 39 60C37 61 36 59.5 37 58C44 49 46 37 46 23Z', red),
    stroke('M50 25C50 34 49 41 46 47', red[2], 2.6),
  ],
  bottle: () => [
    rect(39, 14, 16, 8, 2.5, yellow[1]),
    path('M43 15L46 3H48L51 15Z', yellow[1]),
    sh(roundRect(33, 20, 27, 40, 8), yellow),
    stroke('M47 26H51', yellow[2], 2.8),
    rect(12, 14, 18, 9, 2.5, cream[1]),
    path('M17 15L20 2H22L25 15Z', red[1]),
    sh('M12 21H30C36 22 39 26 39 32V53C39 58 37 61 32 61H10C5 61 3 58 3 53V32C3 26 6 22 12 21Z', red),
    rect(7, 34, 27, 17, 4, WHITE),
    ball(20.5, 43, 5.4, tomato, false),
    path(leaf(20.5, 38.5, 28, 35.5, 4), green[0]),
    stroke('M8.5 30C9.5 27.5 11 26.5 13 26M8 54.5V55.5', red[2], 2.8),
  ],
  // A cloth replaces the shared lid. Its checks are laid by hand: pairs give x and y of 8 by 6
  // cells, with the row at y 8 shifted 7 units from the one at y 3, while triples add a width for
  // the hanging edge. The red band comes last to cover the pinch at y 14.
  jam: () => [
    sh(JAR, jam),
    stroke('M13.5 30V49', jam[2], 3, 0.8),
    rect(18, 30, 28, 22, 5, cream[0]),
    ball(32, 42.5, 6.5, red, false),
    path(leaf(32, 37.5, 40, 33.5, 5), green[0]),
    path(
      'M14 4C20 1 44 1 50 4L52 14L59 23C56 27 52 23 48 25C44 28 40 24 36 26C33 28 30 26 27 26C23 27 21 24 17 25C13 27 9 26 5 23L12 14Z',
      WHITE,
    ),
    pairs([14, 3, 28, 2, 42, 3, 21, 8, 35, 8]).map(([x, y]) => rect(x, y, 8, 6, 1, '#E25555')),
    triples([7, 18, 8, 18, 18, 6, 29, 18, 6, 40, 18, 6, 50, 18, 8]).map(([x, y, width]) =>
      rect(x, y, width, 6, 1, '#E25555'),
    ),
    stroke('M12 15C22 17 42 17 52 15', red[1], 2.8),
  ],
  // The label covers x 17 to 47 and y 27 to 52, so the peanut is placed at its centre, (32, 39.5),
  // and shrunk to 0.42 to fit.
  peanut_butter: () => [
    sh(JAR, pb),
    stroke('M13.5 30V49', pb[2], 3, 0.8),
    sh(LID, red),
    stroke('M17 9.5H33', red[2], 2.8),
    rect(17, 27, 30, 25, 5, cream[0]),
    placed(32, 39.5, -62, [shadedGroup(peanutShell, peel, [-11, -21, 11, 22.5])], 0.42),
  ],
  // The yellow band runs the jar's full width with square corners. Its y range, 28 to 49, must
  // stay inside the straight part of the sides.
  mayo: () => [
    sh(JAR, mayo),
    sh(LID, blue),
    stroke('M17 9.5H33', blue[2], 2.8),
    rect(9, 28, 46, 21, 0, yellow[0]),
    E(32, 39, 11.5, 8, mayo[1]),
    E(31.5, 38.3, 11, 7.4, WHITE),
    C(32, 38, 4.2, orange[0]),
    stroke('M15 23.5H23M15 54H23', mayo[1], 2.2),
  ],
  salt: () => [
    sh('M19 20H45L51 53C51.5 58 49 60 45 60H19C15 60 12.5 58 13 53Z', saltGlass),
    path(
      'M16.5 35C22 32.5 27 37 33 35C38 33 42 33.5 46 35L48.5 52C49 55.5 47 57 44 57H19.5C16.5 57 15 55.5 15.3 52Z',
      WHITE,
    ),
    dots([22, 41, 29, 45, 37, 40, 43, 46, 20, 50, 34, 52, 41, 53, 27, 38], 1.2, '#C9D1E2'),
    sh('M17 20C17 9 23 3 32 3C41 3 47 9 47 20C47 23 45 24 43 24H21C19 24 17 23 17 20Z', metal),
    dots([32, 7.5, 26, 11, 38, 11, 29, 15.5, 35, 15.5], 1.5, metal[1]),
    stroke('M20.5 27L19 33', WHITE, 2.6),
    rect(4, 54, 4, 4, 0.8, '#D5DBE8', 20),
    rect(55, 50, 4, 4, 0.8, '#D5DBE8', -15),
    rect(56, 57, 4, 4, 0.8, '#D5DBE8', 40),
  ],
  // The foot and handle are painted before the hull, which hides their joints.
  sauce_boat: () => [
    rect(21, 50, 24, 7, 3, plate[1]),
    stroke('M50 24C60 17 64 28 59 34C56 38 52 40 48 41', plate[1], 5),
    sh('M2 20C7 18 12 20 16 24H55C57 39 49 52 34 52C19 52 12 42 10 32C9 27 6 24 2 20Z', plate),
    E(34, 25.5, 20, 5.5, choc[0]),
    path('M20 22C14 20 8 18 4 19.5C2 21 3 24 3 28C3 33 8 33 8 28C8 25 13 26.5 19 28Z', choc[0]),
    stroke('M17 37C19 42 22 45 26 47', plate[2], 3.2),
  ],
} satisfies Sketches;
