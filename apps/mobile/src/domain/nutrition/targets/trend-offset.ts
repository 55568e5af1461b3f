import type { AppState } from '../../../state/app-state';

/** What the accepted weekly reviews have added to the smart targets since these were last set, in kilocalories. */
export function trendOffsetKcal({ nutritionReview }: Pick<AppState, 'nutritionReview'>): number {
  if (nutritionReview?.settings.trendConsent?.status !== 'granted') return 0;
  const { trendBaselineAtUtc = '' } = nutritionReview.settings;
  return nutritionReview.adjustments
    .filter(({ undoneAtUtc, acceptedAtUtc }) => !undoneAtUtc && acceptedAtUtc >= trendBaselineAtUtc)
    .reduce((sum, { before, after }) => sum + after.energyKcal - before.energyKcal, 0);
}
