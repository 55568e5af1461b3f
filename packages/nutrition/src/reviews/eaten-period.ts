import { sum } from '@velmo/contracts';
import type { FoodRecord } from '../foods/food';
import { isDrink } from '../foods/food-kinds';
import type { MealComponent } from '../meals/meal-component';
import type { MealEntry } from '../meals/meal-entry';

/** What was eaten over some days, as the tips need it. */
export type EatenPeriod = {
  readonly components: readonly MealComponent[];
  readonly energyKcal: number;
  readonly fiberG: number;
  /** The energy of what tells its fibre. */
  readonly fiberKnownKcal: number;
  /** The components whose food is known. */
  readonly foods: readonly { readonly food: FoodRecord; readonly grams: number }[];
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
  const sugary = known
    .filter(({ food }) => isDrink(food))
    .map(({ component, food }) => ({
      food,
      kcal: (component.microSnapshot?.sugarG ?? 0) * KCAL_PER_SUGAR_G,
    }))
    .filter(({ kcal }) => kcal >= MIN_SUGAR_KCAL);
  const tellsFiber = components.filter(({ nutrientSnapshot }) => nutrientSnapshot.fiberG !== null);
  return {
    components,
    energyKcal: sum(components.map(energyOf)),
    fiberG: sum(tellsFiber.map(({ nutrientSnapshot }) => nutrientSnapshot.fiberG ?? 0)),
    fiberKnownKcal: sum(tellsFiber.map(energyOf)),
    foods: known,
    uses,
    drinkSugarKcal: sum(sugary.map(({ kcal }) => kcal)),
    sugaryDrinks: [...new Map(sugary.map(({ food }) => [food.id, food])).values()],
  };
}

const energyOf = ({ nutrientSnapshot }: MealComponent): number => nutrientSnapshot.energyKcal ?? 0;
