import type { JobActivity } from '@velmo/contracts';
import type { NutritionBody, NutritionTargets, SmartTargetsResult } from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';
import { type Bodied, roomToLoseNow } from './room-to-lose';

/** A height is rounded where it is shown, most in inches. */
const SAME_HEIGHT_CM = 1.5;
/** An age may tell either of two years. */
const SAME_AGE_YEARS = 1;

type Eater = Pick<AppState, 'nutritionBody' | 'nutritionPrefs'>;

/**
 * Whether what was accepted besides the app's own reckoning still holds. It tells what a body burns, and so goes with every goal and
 * pace; another body, another job or numbers that the app didn't work out are a new start.
 */
export function isAcceptedKept(
  { nutritionBody: old, nutritionPrefs }: Eater,
  body: NutritionBody | undefined,
  job: JobActivity | undefined,
): boolean {
  return (
    old !== undefined &&
    body !== undefined &&
    old.targetsMode === 'smart' &&
    body.targetsMode === 'smart' &&
    old.sex === body.sex &&
    old.context === body.context &&
    Math.abs(old.birthYear - body.birthYear) <= SAME_AGE_YEARS &&
    Math.abs(old.heightCm - body.heightCm) < SAME_HEIGHT_CM &&
    (nutritionPrefs?.jobActivity ?? 'desk') === (job ?? 'desk')
  );
}

/**
 * What the user has accepted besides what the app reckons from their body, in kilocalories: an estimate of their own,
 * and the weekly reviews since then. New targets keep it, but take nothing away from who is light by now, and lead nobody
 * below what the body needs.
 */
export function acceptedOffsetKcal(
  state: Bodied & Pick<AppState, 'nutritionReview'>,
  { average, floorKcal }: Pick<SmartTargetsResult, 'average' | 'floorKcal'>,
  now: string,
): number {
  const acceptedKcal = estimateOffsetKcal(state) + trendOffsetKcal(state);
  const offsetKcal = Math.max(acceptedKcal, Math.min(0, floorKcal - average.energyKcal));
  return offsetKcal >= 0 ? offsetKcal : Math.round(offsetKcal * roomToLoseNow(state, now));
}

/** What the user has accepted besides is eaten as more or less carbohydrate. */
export const withOffset = <Targets extends NutritionTargets>(
  targets: Targets,
  offsetKcal: number,
): Targets =>
  offsetKcal === 0
    ? targets
    : {
        ...targets,
        energyKcal: targets.energyKcal + offsetKcal,
        carbG: Math.max(0, Math.round(targets.carbG + offsetKcal / 4)),
      };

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
