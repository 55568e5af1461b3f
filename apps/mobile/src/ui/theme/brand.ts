// The two shapes of the app's mark, as vector paths on one grid of 1024 units.

/** A band that climbs in two steps; it is 80 units wide all along. */
export const velmoRibbon = 'M16 264H104L184 184H264L344 104H520V184H377L297 264H217L137 344H16Z';

/** Stands above the ribbon's end. */
export const velmoSquare = 'M548 16H628V96H548Z';

/** The name's letters: the first one's outline, and the middle line of the others, which are 24 units wide. */
export const velmoLetterV = 'M0 50H27L51 116L75 50H102L65 150H37Z';
export const velmoLetterLines = [
  // e, l, m, o
  'M118 100H192A37 37 0 1 0 180 127',
  'M224 8V150',
  'M258 150V50M258 87A25 25 0 0 1 308 87V150M308 87A25 25 0 0 1 358 87V150',
  'M386 100A38 38 0 1 0 462 100A38 38 0 1 0 386 100Z',
].join('');
