import { sum } from '@velmo/contracts';
import type { nutrientKeys } from '../foods/nutrients';
import type { MealComponent } from '../meals/meal-component';

/** With less of the energy known than this, nobody can say that something was lacking. */
const ENOUGH_KNOWN = 0.7;

/**
 * How much of a nutrient was eaten, as far as the log knows it: what it doesn't know is reckoned like the rest. Null where
 * it knows too little: a typed number of calories tells nothing of their protein, and that isn't none.
 */
export function knownIntake(
  components: readonly MealComponent[],
  nutrient: (typeof nutrientKeys)[number],
): number | null {
  const known = components.filter(({ nutrientSnapshot }) => nutrientSnapshot[nutrient] !== null);
  const share = energyShare(known, components);
  return share < ENOUGH_KNOWN
    ? null
    : sum(known.map(({ nutrientSnapshot }) => nutrientSnapshot[nutrient] ?? 0)) / share;
}

/** At least so much was eaten, for who sees that it is incomplete. Null where the log knows of none, and can't say that it was none. */
export function intakeSoFar(
  components: readonly MealComponent[],
  nutrient: (typeof nutrientKeys)[number],
): number | null {
  const amounts = components.map(({ nutrientSnapshot }) => nutrientSnapshot[nutrient]);
  const eaten = sum(amounts.map((amount) => amount ?? 0));
  return eaten > 0 || !amounts.includes(null) ? eaten : knownIntake(components, nutrient);
}

/** Whether the log tells enough of what was eaten to miss a kind of food in it. */
export const knowsFoods = (known: readonly MealComponent[], components: readonly MealComponent[]): boolean =>
  energyShare(known, components) >= ENOUGH_KNOWN;

function energyShare(part: readonly MealComponent[], whole: readonly MealComponent[]): number {
  const kcalOf = (components: readonly MealComponent[]) =>
    sum(components.map(({ nutrientSnapshot }) => nutrientSnapshot.energyKcal ?? 0));
  const wholeKcal = kcalOf(whole);
  return wholeKcal > 0 ? kcalOf(part) / wholeKcal : 0;
}
