/*
 * Lists the badges that can be earned and splits them into earned and still locked ones. Titles
 * come from the training engine by achievement id, while the requirement texts are written here.
 * The order of BADGES is shared knowledge: badgeShelf takes the first locked entry as the next
 * one, and profile-card.ts swaps the third and fourth entries by position, so a badge moved there
 * changes that page too.
 */
import type { LocalizedText } from '@velmo/contracts';
import { ACHIEVEMENT_TITLES, type Achievement, type AchievementId } from '@velmo/training-engine';

export type BadgeDefinition = {
  /** Of the achievement that earns it. */
  readonly id: string;
  readonly title: LocalizedText;
  readonly requirement: LocalizedText;
};

/**
 * Typing the id as AchievementId makes a badge without a known achievement fail to compile,
 * although BadgeDefinition itself keeps a plain string.
 */
const badge = (id: AchievementId, requirement: LocalizedText): BadgeDefinition =>
  Object.freeze({ id, title: ACHIEVEMENT_TITLES[id], requirement });

/** In the order in which they are offered. */
export const BADGES: readonly BadgeDefinition[] = Object.freeze([
  badge('sessions-1', { ar: 'خلّص أول تمرين', en: 'Finish your first workout' }),
  badge('goal-week', {
    ar: 'اتمرن في كل أيام خطتك في أسبوع كامل',
    en: 'Train on every planned day for a whole week',
  }),
  badge('first-mobility', { ar: 'جلسة مرونة ١٠ دقايق', en: 'A 10-minute mobility session' }),
  badge('first-cardio', { ar: 'كارديو ٥ دقايق في تمرين', en: '5 minutes of cardio in a workout' }),
  badge('sessions-10', { ar: 'خلّصت ١٠ تمارين', en: '10 completed workouts' }),
  badge('four-consistent-weeks', {
    ar: 'حقّق هدف الأسبوع ٤ أسابيع ورا بعض',
    en: 'Reach your weekly goal 4 weeks in a row',
  }),
  badge('consistent-month', {
    ar: 'حقّق هدف الأسبوع في كل أسابيع الشهر',
    en: 'Reach your weekly goal in every week of a month',
  }),
  badge('cardio-150-week', { ar: '١٥٠ دقيقة كارديو في أسبوع', en: '150 cardio minutes in a week' }),
  badge('sessions-25', { ar: 'خلّصت ٢٥ تمرين', en: '25 completed workouts' }),
  badge('twelve-consistent-weeks', {
    ar: 'حقّق هدفك الأسبوعي ١٢ أسبوع ورا بعض',
    en: 'Reach your weekly goal 12 weeks in a row',
  }),
  badge('sessions-50', { ar: 'خلّصت ٥٠ تمرين', en: '50 completed workouts' }),
  badge('three-consistent-months', {
    ar: 'حقّق هدفك الأسبوعي ٣ شهور ورا بعض',
    en: 'Reach your weekly goal every week for 3 months',
  }),
  badge('sessions-100', { ar: 'خلّصت ١٠٠ تمرين', en: '100 completed workouts' }),
]);

/** All badges: those that are earned, the newest first, and those that are still to be. */
export function badgeShelf(achievements: readonly Achievement[]): {
  readonly unlocked: readonly Achievement[];
  /**
   * Keeps the order of BADGES, not that of earning.
   */
  readonly locked: readonly BadgeDefinition[];
  /**
   * Null once each badge is earned.
   */
  readonly next: BadgeDefinition | null;
} {
  // Matching is by id alone. An achievement that has no badge in BADGES still appears in unlocked
  // and removes nothing from locked.
  const earned = new Set(achievements.map(({ id }) => id));
  const locked = BADGES.filter(({ id }) => !earned.has(id));
  return { unlocked: newestFirst(achievements), locked, next: locked[0] ?? null };
}

/**
 * Compares the times as text, which follows the order of time as long as they share one ISO
 * format. Equal times give 0 and keep their given order. The copy is needed because sort changes
 * the array in place.
 */
export const newestFirst = (achievements: readonly Achievement[]): Achievement[] =>
  [...achievements].sort(
    (one, other) => Number(other.earnedAtUtc > one.earnedAtUtc) - Number(other.earnedAtUtc < one.earnedAtUtc),
  );
