import type { AppState } from '../../../state/app-state';
import { type Bodied, roomToLoseNow } from './room-to-lose';

/**
 * What the user has accepted besides what the app reckons from their body, in kilocalories: an estimate of their own,
 * and the weekly reviews since then. Each new plan keeps it, but takes nothing away from who is light by now.
 */
export function acceptedOffsetKcal(state: Bodied & Pick<AppState, 'nutritionReview'>, now: string): number {
  const offsetKcal = estimateOffsetKcal(state) + trendOffsetKcal(state);
  return offsetKcal >= 0 ? offsetKcal : Math.round(offsetKcal * roomToLoseNow(state, now));
}

export const estimateOffsetKcal = ({ nutritionReview }: Pick<AppState, 'nutritionReview'>): number =>
  nutritionReview?.settings.estimateOffsetKcal ?? 0;

/** What the accepted weekly reviews have added to the smart targets since these were last set, in kilocalories. */
export function trendOffsetKcal({ nutritionReview }: Pick<AppState, 'nutritionReview'>): number {
  if (!nutritionReview) return 0;
  const { trendBaselineAtUtc = '' } = nutritionReview.settings;
  return nutritionReview.adjustments
    .filter(({ undoneAtUtc, acceptedAtUtc }) => !undoneAtUtc && acceptedAtUtc >= trendBaselineAtUtc)
    .reduce((sum, { before, after }) => sum + after.energyKcal - before.energyKcal, 0);
}
