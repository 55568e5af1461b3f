/** What opens by itself over the page that the user came for, the first in line first. */
const SELF_OPENING = ['tour', 'usageStats', 'username'] as const;
export type SelfOpening = (typeof SELF_OPENING)[number];

/**
 * What may come up by itself now: one at a time, and no other until the app is started again. Before the first workout
 * only the tour may keep anybody from it.
 */
export function comesUpNow(
  wanting: ReadonlySet<SelfOpening>,
  shownSinceStart: SelfOpening | undefined,
  hasTrained: boolean,
): SelfOpening | undefined {
  const inLine = SELF_OPENING.filter((each) => wanting.has(each) && (each === 'tour' || hasTrained));
  return shownSinceStart === undefined ? inLine[0] : inLine.find((each) => each === shownSinceStart);
}
