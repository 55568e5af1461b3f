import { isQuickAdd, type MealEntry } from '@velmo/nutrition';
import { isBuilt } from '../../domain/navigation/paths';
import { openPath } from '../../ui/open-path';

const editPath = (meal: MealEntry) => (isQuickAdd(meal) ? '/quick-add' : '/meal-edit');

/** Opens the screen that changes what a meal holds. */
export const editMeal = (meal: MealEntry): void => openPath(editPath(meal), { id: meal.id });
export const canEditMeal = (meal: MealEntry): boolean => isBuilt(editPath(meal));
