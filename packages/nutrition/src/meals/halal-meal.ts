import { isHalalComponent } from '../guards/halal';
import type { MealComponent } from './meal-component';

/** Judging a component takes a phone a millisecond or more, and the same meals are shown again and again. */
const verdicts = new WeakMap<MealComponent, boolean>();

export const isHalalMeal = (meal: { readonly components: readonly MealComponent[] }): boolean =>
  meal.components.every(isKnownHalal);

function isKnownHalal(component: MealComponent): boolean {
  const known = verdicts.get(component);
  if (known !== undefined) return known;
  const verdict = isHalalComponent(component);
  verdicts.set(component, verdict);
  return verdict;
}
