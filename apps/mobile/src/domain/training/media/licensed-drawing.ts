/** A drawing of the source: its number and title there, the exercises that it shows, and those that it only resembles. */
export type LicensedDrawing = readonly [
  num: string,
  title: string,
  fits: readonly string[],
  similar: readonly string[],
];
