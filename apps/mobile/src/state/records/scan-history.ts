import type { LocalizedText } from '@velmo/contracts';
import type { ResolvedEstimateItem } from '@velmo/nutrition';

/** A food of an estimate, with what the user made of it. */
export type ScannedItem = ResolvedEstimateItem & {
  /** The user set the grams. */
  readonly confirmed?: boolean;
  /** The estimated nutrients count, not those of the matched food. */
  readonly useEstimate?: boolean;
};

/** What a photo or a description of a meal holds. */
export type ResolvedMealEstimate = {
  readonly isFood: boolean;
  readonly dish: LocalizedText;
  readonly items: readonly ScannedItem[];
  /** What a photo can't show, such as oil. */
  readonly hiddenExtras: readonly string[];
  readonly question?: LocalizedText;
};

export type ScanHistoryEntry = {
  readonly id: string;
  readonly at: string;
  readonly result: ResolvedMealEstimate;
  /** The meal that was logged from it. */
  readonly loggedMealId?: string;
};
