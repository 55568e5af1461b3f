/** Steps of spacing, in layout pixels. */
export const space = Object.freeze({ xs: 4, sm: 8, md: 12, lg: 16, xl: 24, xxl: 32 });

/** Corner radii, in layout pixels. `pill` rounds the ends of a control of any height. */
export const radius = Object.freeze({ sm: 12, md: 16, lg: 22, pill: 999 });

/** How much larger texts are in large-text mode. */
export const LARGE_TEXT_SCALE = 1.18;

/** The size at which a text of the given size is drawn, and its line height. */
export function textSize(size: number, largeMode: boolean): { fontSize: number; lineHeight: number } {
  const fontSize = largeMode ? Math.round(size * LARGE_TEXT_SCALE) : size;
  return { fontSize, lineHeight: Math.round(fontSize * LINE_HEIGHT) };
}

const LINE_HEIGHT = 1.4;
