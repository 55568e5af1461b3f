import { isQuickAdd, type MealEntry } from '@velmo/nutrition';
import { openPath } from '../../ui/open-path';

/** Opens the screen that changes what a meal holds. */
export const editMeal = (meal: MealEntry): void =>
  openPath(isQuickAdd(meal) ? '/quick-add' : '/meal-edit', { id: meal.id });
