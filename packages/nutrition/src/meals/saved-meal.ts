import type { LocalizedText, MealSlot } from '@velmo/contracts';
import type { MealComponent } from './meal-component';

/** A meal that logs again in one tap. */
export type SavedMeal = {
  readonly id: string;
  /** Both hold the name that the user typed. */
  readonly names: LocalizedText;
  readonly slot?: MealSlot;
  readonly components: readonly MealComponent[];
  readonly createdAtUtc: string;
  readonly uses: number;
  readonly lastUsedAtUtc?: string;
};
