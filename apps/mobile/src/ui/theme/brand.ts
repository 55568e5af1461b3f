// The two shapes of the app's mark, as vector paths on one grid of 1024 units.

/** A band that climbs in two steps; it is 80 units wide all along. */
export const velmoRibbon = 'M16 264H104L184 184H264L344 104H520V184H377L297 264H217L137 344H16Z';

/** Stands above the ribbon's end. */
export const velmoSquare = 'M548 16H628V96H548Z';
