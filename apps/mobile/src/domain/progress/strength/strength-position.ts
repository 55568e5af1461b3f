import type { LocalizedText } from '@velmo/contracts';
import { TIERS, type TierThresholds } from './strength-tier-table';

/** Where a lift stands: "Gold II". */
export type StrengthPosition = {
  /** From 0 for Bronze to 4 for Diamond. */
  readonly tier: number;
  /** From 3 up to 1; null in Diamond, which has none. */
  readonly division: 1 | 2 | 3 | null;
  /** One for each division below it. */
  readonly points: number;
};

/** What two equal ratios can differ by, since they are computed in other ways. */
export const RATIO_TOLERANCE = 0.000000001;
export const MOST_POINTS = 12;

const DIVISIONS_IN_TIER = 3;
export const DIVISION_NUMERALS: Readonly<Record<1 | 2 | 3, LocalizedText>> = {
  1: { ar: '١', en: 'I' },
  2: { ar: '٢', en: 'II' },
  3: { ar: '٣', en: 'III' },
};

/** The position of a lift that is `ratio` times the bodyweight. */
export function positionForRatio(ratio: number, thresholds: TierThresholds): StrengthPosition {
  let points = MOST_POINTS;
  while (points > 0 && ratio < ratioForPoints(points, thresholds) - RATIO_TOLERANCE) points--;
  return positionOfPoints(points);
}

export function positionOfPoints(points: number): StrengthPosition {
  if (points >= MOST_POINTS) return { tier: TIERS.length - 1, division: null, points };
  const step = points % DIVISIONS_IN_TIER;
  return {
    tier: Math.floor(points / DIVISIONS_IN_TIER),
    division: step === 0 ? 3 : step === 1 ? 2 : 1,
    points,
  };
}

/** The ratio at which a division begins. */
export function ratioForPoints(points: number, thresholds: TierThresholds): number {
  const tier = Math.floor(points / DIVISIONS_IN_TIER);
  const from = thresholds[tier] ?? 0;
  const to = thresholds[tier + 1] ?? from;
  return from + ((to - from) * (points % DIVISIONS_IN_TIER)) / DIVISIONS_IN_TIER;
}

/** Such as "Gold II". */
export function tierLabel(
  { tier, division }: StrengthPosition,
  localize: (text: LocalizedText) => string,
): string {
  const name = TIERS[tier]?.name;
  const shown = name ? localize(name) : '';
  return division === null ? shown : `${shown} ${localize(DIVISION_NUMERALS[division])}`;
}
