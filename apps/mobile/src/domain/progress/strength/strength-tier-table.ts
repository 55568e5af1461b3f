import type { LocalizedText } from '@velmo/contracts';

/** Goes with every rating, so that one made by other tables is told apart. */
export const STRENGTH_RULES_VERSION = 'strength-tiers-v1';

export type StrengthTable = 'men' | 'women';

export type StrengthTier = { readonly key: string; readonly name: LocalizedText; readonly color: string };

/** The lowest first; the place of a tier is its number. */
export const TIERS: readonly StrengthTier[] = Object.freeze([
  { key: 'bronze', name: { ar: 'برونز', en: 'Bronze' }, color: '#C98A55' },
  { key: 'silver', name: { ar: 'فضة', en: 'Silver' }, color: '#B8C2CC' },
  { key: 'gold', name: { ar: 'دهب', en: 'Gold' }, color: '#F2C14E' },
  { key: 'platinum', name: { ar: 'بلاتين', en: 'Platinum' }, color: '#7FD6C2' },
  { key: 'diamond', name: { ar: 'ماس', en: 'Diamond' }, color: '#8EB8FF' },
]);

/** What can be lifted once, as a multiple of the bodyweight, where each tier begins. */
export type TierThresholds = readonly [number, number, number, number, number];

const STRENGTH_THRESHOLDS = {
  barbell_bench: { men: [0.5, 0.75, 1, 1.5, 1.9], women: [0.25, 0.4, 0.6, 0.9, 1.2] },
  barbell_squat: { men: [0.75, 1, 1.5, 2, 2.5], women: [0.5, 0.75, 1.1, 1.5, 1.9] },
  barbell_deadlift: { men: [1, 1.25, 1.75, 2.5, 3], women: [0.6, 0.9, 1.25, 1.75, 2.25] },
  barbell_ohp: { men: [0.35, 0.5, 0.7, 0.95, 1.2], women: [0.2, 0.3, 0.45, 0.65, 0.85] },
  barbell_row: { men: [0.5, 0.65, 0.9, 1.2, 1.5], women: [0.3, 0.4, 0.6, 0.85, 1.05] },
} as const satisfies Record<string, Readonly<Record<StrengthTable, TierThresholds>>>;

/** The lifts that are rated, in the order in which they are listed. */
export const RANKED_EXERCISE_IDS: readonly string[] = Object.freeze(Object.keys(STRENGTH_THRESHOLDS));

export const thresholdsOf = (
  exerciseId: string,
): Readonly<Record<StrengthTable, TierThresholds>> | undefined =>
  Object.entries(STRENGTH_THRESHOLDS).find(([id]) => id === exerciseId)?.[1];
