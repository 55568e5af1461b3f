import type { MealSlot } from '@velmo/contracts';
import type { MealEntry } from '@velmo/nutrition';

/** The sheet that lies over the food tab, with what it is about. */
export type OpenSheet =
  | { readonly kind: 'log'; readonly slot: MealSlot; readonly view: 'methods' | 'saved' }
  | { readonly kind: 'meal'; readonly meal: MealEntry }
  | { readonly kind: 'copy'; readonly source: CopySource }
  | { readonly kind: 'savedMeal'; readonly id: string };

/** Meals to copy or to save: a whole day, a slot of it, or one. */
export type CopySource = {
  readonly meals: readonly MealEntry[];
  readonly title: string;
  readonly day: string;
  readonly slot?: MealSlot | undefined;
};
