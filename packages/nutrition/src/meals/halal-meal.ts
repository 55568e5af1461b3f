import { onceEach } from '@velmo/contracts';
import { isHalalComponent } from '../guards/halal';
import type { MealComponent } from './meal-component';

export const isHalalMeal = (meal: { readonly components: readonly MealComponent[] }): boolean =>
  meal.components.every(isKnownHalal);

/** Judging a component takes a phone a millisecond or more, and the same meals are shown again and again. */
const isKnownHalal = onceEach(isHalalComponent);
