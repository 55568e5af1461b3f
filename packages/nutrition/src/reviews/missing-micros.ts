/*
 * Tells how much of the logged energy comes from foods that lack a value for a micronutrient, and
 * names the largest of them. missingMicroReport drops components with next to no energy, weighs
 * the rest by their calories for each nutrient, and keeps the nutrients whose unknown share is
 * large enough.
 */
import { round2 } from '@velmo/contracts';
import { DRI_NUTRIENTS } from '../intakes/reference-intakes';
import type { MealComponent } from '../meals/meal-component';
import type { MealEntry } from '../meals/meal-entry';
import { componentKey } from '../meals/quick-add';

/** Which micronutrients the logged foods don't tell. */
export type MissingMicroReport = {
  /** The least known first. */
  readonly entries: readonly MissingMicro[];
  /** Foods that tell none. */
  readonly noMicroFoods: readonly UntoldFood[];
  readonly totalKcal: number;
};

export type MissingMicro = {
  readonly nutrient: string;
  /** The share of the energy that comes from foods without a value. */
  readonly unknownShare: number;
  readonly foods: readonly UntoldFood[];
};

export type UntoldFood = {
  readonly foodId: string;
  readonly names: MealComponent['names'];
  readonly kcal: number;
};

/**
 * Components below this, such as plain tea, are left out of the shares, the food lists and the
 * total alike.
 */
const MIN_KCAL = 3;
const MAX_FOODS = 3;

export function missingMicroReport(
  meals: readonly MealEntry[],
  {
    nutrients = DRI_NUTRIENTS,
    minShare = 0.15,
  }: { readonly nutrients?: readonly string[]; readonly minShare?: number } = {},
): MissingMicroReport {
  const components = meals
    .flatMap((meal) => meal.components)
    .filter((component) => energyOf(component) >= MIN_KCAL);
  const totalKcal = sumKcal(components);
  const entries = nutrients
    .filter((nutrient) => nutrient !== 'omega3Ala')
    .map((nutrient) => {
      const untold = components.filter((component) => !tells(component, nutrient));
      // Rounded before it is compared, so 0.146 becomes 0.15 and reaches the default limit.
      // Without any energy the share is 0.
      const unknownShare = totalKcal > 0 ? round2(sumKcal(untold) / totalKcal) : 0;
      return { nutrient, unknownShare, foods: largestFoods(untold) };
    })
    .filter(({ unknownShare }) => unknownShare >= minShare)
    .sort((one, other) => other.unknownShare - one.unknownShare);
  const blank = components.filter(({ microSnapshot }) => Object.keys(microSnapshot ?? {}).length === 0);
  return { entries, noMicroFoods: largestFoods(blank), totalKcal: Math.round(totalKcal) };
}

/**
 * Sodium is kept with the main nutrients, where null means unknown. For the others a missing key
 * does, so a stored 0 counts as told.
 */
const tells = ({ nutrientSnapshot, microSnapshot }: MealComponent, nutrient: string): boolean =>
  nutrient === 'sodiumMg' ? nutrientSnapshot.sodiumMg !== null : microSnapshot?.[nutrient] !== undefined;

/** The foods that bring most of the components' energy, each once. */
function largestFoods(components: readonly MealComponent[]): UntoldFood[] {
  const foods = new Map<string, UntoldFood>();
  for (const component of components) {
    const key = componentKey(component);
    const { foodId, names } = component;
    // Adds up the portions of a food unrounded. Rounding waits until after the sort, so small
    // portions don't add up their errors.
    foods.set(key, { foodId, names, kcal: (foods.get(key)?.kcal ?? 0) + energyOf(component) });
  }
  return [...foods.values()]
    .sort((one, other) => other.kcal - one.kcal)
    .slice(0, MAX_FOODS)
    .map((food) => ({ ...food, kcal: Math.round(food.kcal) }));
}

/**
 * Unknown energy counts as 0, which puts the component below MIN_KCAL and out of the report.
 */
const energyOf = ({ nutrientSnapshot }: MealComponent): number => nutrientSnapshot.energyKcal ?? 0;
const sumKcal = (components: readonly MealComponent[]): number =>
  components.reduce((sum, component) => sum + energyOf(component), 0);
