/** Distances along a strip, from the side on which one begins to read. In layout pixels. */
export type StripSpan = { readonly start: number; readonly width: number };

export type StripWidths = { readonly view: number; readonly content: number };

/** How far the strip is scrolled so that a child stands in its middle, as near as the ends allow. */
export function scrollToMiddle({ start, width }: StripSpan, { view, content }: StripWidths): number {
  return Math.max(0, Math.min(content - view, start + width / 2 - view / 2));
}

/**
 * Between a distance from the reading side and the scroller's own offset; it goes both ways. From right to left
 * a browser counts down from zero, a phone from the left end.
 */
export function stripOffset(distance: number, { view, content }: StripWidths, rtl: boolean, isWeb: boolean) {
  if (!rtl) return distance;
  return isWeb ? -distance : content - view - distance;
}
