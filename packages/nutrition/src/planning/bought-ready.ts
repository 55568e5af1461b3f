import type { NutritionPreferences } from '@velmo/contracts';
import type { FoodRecord } from '../foods/food';
import { isSoldReady } from '../foods/food-kinds';
import { hasRole, isDish } from '../foods/food-roles';
import { cookingNeeds } from './cooking-needs';
import type { NutritionPlan } from './meal-plan';

type Household = Pick<NutritionPreferences, 'eatingContext' | 'kitchen' | 'maxPrepMinutes'>;

/** Whether somebody has what restaurants and street stalls sell, and not only what is cooked at home. */
export const eatsOut = ({ eatingContext }: Household): boolean =>
  eatingContext === 'eat_out' || eatingContext === 'mixed';

/** Whether somebody has a stove, and means to use it. */
export const cooksAtHome = ({ eatingContext, kitchen }: Household): boolean =>
  eatingContext !== 'eat_out' && (kitchen === 'basic' || kitchen === 'full');

/** What keeps a food off the user's table: nobody there can cook it, and it isn't bought ready either. */
export const cookingReason = (food: FoodRecord, household: Household): 'kitchen' | 'time' | null =>
  isSoldReady(food) && eatsOut(household) ? null : obstacleTo(food, household);

/** Whether the user has a dish from a restaurant or the street; all others are cooked at home, or are groceries. */
export function isBoughtReady(food: FoodRecord, household: Household): boolean {
  if (!isSoldReady(food)) return false;
  const isLeftToCooks = household.eatingContext === 'mixed' && !food.dietaryTags.includes('home_cooked');
  return (
    household.eatingContext === 'eat_out' ||
    isLeftToCooks ||
    !hasRecipe(food) ||
    obstacleTo(food, household) !== null
  );
}

/** Whether a meal is one to order: a dish of it that could stand alone is bought ready. */
export const isOrdered = (foods: readonly FoodRecord[], household: Household): boolean =>
  foods.some((food) => hasRole(food, 'main', 'complete') && isBoughtReady(food, household));

/**
 * The foods of a meal that are bought ready. Nobody cooks rice for the kofta that they order, nor orders the tahini for
 * the fish that they fry.
 */
export function boughtReadyIn(foods: readonly FoodRecord[], household: Household): readonly FoodRecord[] {
  const comesAlong = isOrdered(foods, household);
  const isBought = (food: FoodRecord) => {
    if (!isSide(food)) return isBoughtReady(food, household);
    if (comesAlong) return isBoughtReady(food, household) || isHot(food);
    return isBoughtReady(food, { ...household, eatingContext: 'mixed' });
  };
  return foods.filter(isBought);
}

const isSide = (food: FoodRecord): boolean =>
  isDish(food) && hasRole(food, 'side', 'carb', 'salad', 'condiment') && !hasRole(food, 'main', 'complete');

/** A dish that the user has from a restaurant or the street, and how often the plan has it. */
export type BoughtDish = { readonly food: FoodRecord; readonly meals: number };

/** What of a plan is bought ready, and what is left to shop and cook for. */
export function partedPlan(
  plan: Pick<NutritionPlan, 'days'>,
  find: (foodId: string) => FoodRecord | undefined,
  household: Household,
): { readonly bought: readonly BoughtDish[]; readonly cooked: Pick<NutritionPlan, 'days'> } {
  const counts = new Map<FoodRecord, number>();
  const days = plan.days.map((day) => ({
    ...day,
    meals: day.meals.map((meal) => {
      const bought = boughtReadyIn(
        meal.items.flatMap(({ foodId }) => find(foodId) ?? []),
        household,
      );
      for (const food of bought) counts.set(food, (counts.get(food) ?? 0) + 1);
      return { ...meal, items: meal.items.filter(({ foodId }) => bought.every(({ id }) => id !== foodId)) };
    }),
  }));
  return { bought: [...counts].map(([food, meals]) => ({ food, meals })), cooked: { days } };
}

const isHot = (food: FoodRecord): boolean => cookingNeeds(food).equipment.some((tool) => tool !== 'none');

const hasRecipe = ({ meta }: FoodRecord): boolean =>
  meta?.prepMinutes !== undefined && (meta.ingredients ?? []).length > 0;

/** What the user's kitchen or time doesn't allow. Nobody needs either for what the family cooks anyway. */
function obstacleTo(
  food: FoodRecord,
  { eatingContext, kitchen, maxPrepMinutes }: Household,
): 'kitchen' | 'time' | null {
  const { minutes, equipment, isPot } = cookingNeeds(food);
  if (isPot && eatingContext === 'family_home') return null;

  const needed = equipment.filter((tool) => tool !== 'none' && tool !== 'kettle');
  if (kitchen === 'none' && needed.length > 0) return 'kitchen';
  if (kitchen === 'microwave' && needed.some((tool) => tool !== 'microwave')) return 'kitchen';
  if (kitchen === 'basic' && needed.includes('fryer')) return 'kitchen';
  return minutes > maxPrepMinutes * (isPot ? 2 : 1) ? 'time' : null;
}
