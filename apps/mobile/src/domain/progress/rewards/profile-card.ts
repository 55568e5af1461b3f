import type { LocalizedText } from '@velmo/contracts';
import type { Achievement } from '@velmo/training-engine';
import { BADGES, newestFirst } from './badges';

const FIRST_CHOICES = 3;

/** The badges as the user's own page offers them: cardio comes sooner to most people than mobility. */
export const BADGE_ORDER: readonly { readonly id: string; readonly title: LocalizedText }[] = Object.freeze(
  BADGES.map((badge, place) => (place === 2 ? BADGES[3] : place === 3 ? BADGES[2] : badge) ?? badge),
);

/** As the user's own page calls it. */
export { gemsForLevel as levelFloorGems } from './engagement-rules';

/** One or two letters for an avatar. Two Arabic letters would join to a word. */
export function initialsOf(name: string | undefined, fallback: string): string {
  const [first, second] = (name ?? '').trim().split(/\s+/).filter(Boolean);
  if (first === undefined) return fallback;
  const words = second !== undefined && /[A-Za-z]/.test(first) ? [first, second] : [first];
  return words.map((word) => ([...word][0] ?? '').toUpperCase()).join('');
}

/** The newest badges, and the next ones to aim for. */
export function badgeShelf(
  achievements: readonly Achievement[],
  latest = 4,
  next = 1,
): { readonly latest: readonly Achievement[]; readonly next: typeof BADGE_ORDER } {
  const earned = new Set(achievements.map(({ id }) => id));
  const most = achievements.length > 0 ? next : Math.max(next, FIRST_CHOICES);
  return {
    latest: newestFirst(achievements).slice(0, latest),
    next: BADGE_ORDER.filter(({ id }) => !earned.has(id)).slice(0, most),
  };
}
