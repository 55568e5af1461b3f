import type { MealEstimateItem } from '@velmo/contracts';

/** One food of an estimated meal, matched with the food database. */
export type ResolvedEstimateItem = {
  readonly key: string;
  readonly nameEn: string;
  readonly nameAr: string;
  readonly grams: number;
  /** Low and high grams. */
  readonly range: readonly [number, number];
  readonly preparation: MealEstimateItem['preparation'];
  readonly confidence: MealEstimateItem['confidence'];
  /** Null when no food fits. */
  readonly foodId: string | null;
  readonly source: 'database' | 'estimate';
  readonly estimatePer100: MealEstimateItem['per100'];
  /** Other foods that it may be. */
  readonly alternatives: readonly string[];
};
