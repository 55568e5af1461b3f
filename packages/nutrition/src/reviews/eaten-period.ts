/*
 * Boils the meals of a period down to one summary: energy, known foods, how often each was eaten,
 * and the sugar from drinks. `foodOf` decides what is known; a component whose food it can't find
 * still adds its energy, but is missing from the foods, uses and drinks.
 */
import { sum } from '@velmo/contracts';
import type { FoodRecord } from '../foods/food';
import { isDrink } from '../foods/food-kinds';
import type { MealComponent } from '../meals/meal-component';
import type { MealEntry } from '../meals/meal-entry';

/** What was eaten over some days, as the tips need it. */
export type EatenPeriod = {
  readonly components: readonly MealComponent[];
  /**
   * Of the whole period, not per day.
   */
  readonly energyKcal: number;
  /** The components whose food is known. */
  readonly foods: readonly {
    readonly component: MealComponent;
    readonly food: FoodRecord;
    readonly grams: number;
  }[];
  /** By food id. */
  readonly uses: ReadonlyMap<string, number>;
  readonly drinkSugarKcal: number;
  /** Each once, the first drunk first. */
  readonly sugaryDrinks: readonly FoodRecord[];
};

const KCAL_PER_SUGAR_G = 4;
/** A drop of milk makes no sugary drink. */
const MIN_SUGAR_KCAL = 20;

export function readPeriod(
  meals: readonly MealEntry[],
  foodOf: (id: string) => FoodRecord | undefined,
): EatenPeriod {
  const components = meals.flatMap((meal) => meal.components);
  const known = components.flatMap((component) => {
    const food = foodOf(component.foodId);
    return food ? [{ component, food, grams: component.quantity.resolvedEdibleGrams }] : [];
  });
  const uses = new Map<string, number>();
  for (const { food } of known) uses.set(food.id, (uses.get(food.id) ?? 0) + 1);
  // The limit holds for each component, before anything is summed: 5 g of sugar make 20 kcal and
  // count, 4 g make 16 and don't. Sugar that isn't recorded counts as none.
  const sugary = known
    .filter(({ food }) => isDrink(food))
    .map(({ component, food }) => ({
      food,
      kcal: (component.microSnapshot?.sugarG ?? 0) * KCAL_PER_SUGAR_G,
    }))
    .filter(({ kcal }) => kcal >= MIN_SUGAR_KCAL);
  return {
    components,
    energyKcal: sum(components.map(({ nutrientSnapshot }) => nutrientSnapshot.energyKcal ?? 0)),
    foods: known,
    uses,
    drinkSugarKcal: sum(sugary.map(({ kcal }) => kcal)),
    sugaryDrinks: [...new Map(sugary.map(({ food }) => [food.id, food])).values()],
  };
}
