/** Where a speech bubble stands beside a highlighted rectangle, the hole, on a screen. All in layout pixels. */
export type BubbleRoom = {
  readonly below: boolean;
  readonly holeTop: number;
  readonly holeBottom: number;
  readonly bubbleHeight: number;
  readonly height: number;
  readonly safeTop: number;
  readonly safeBottom: number;
};

/** The bubble's top edge: beside the hole, but never past the safe area. On a screen too short for both, the top holds. */
export function bubblePosition({
  below,
  holeTop,
  holeBottom,
  bubbleHeight,
  height,
  safeTop,
  safeBottom,
}: BubbleRoom): number {
  const wanted = below ? holeBottom + HOLE_GAP : holeTop - HOLE_GAP - bubbleHeight;
  const lowest = safeTop + EDGE_GAP;
  const highest = Math.max(lowest, height - safeBottom - EDGE_GAP - bubbleHeight);
  return Math.round(Math.min(highest, Math.max(lowest, wanted)));
}

const HOLE_GAP = 14;
const EDGE_GAP = 8;
