import type { FoodRecord } from '../foods/food';
import { isOfGroup, suitsSlot } from '../foods/food-roles';
import { animalOf, mainIngredientOf } from '../foods/plate-traits';
import { isSweet } from './eaten-with';
import type { Opening } from './home-table';
import { canBeThere } from './packed-lunch';
import type { PlanSlot } from './plan-slots';
import type { PlannerKitchen } from './planner-kitchen';

/** What the meals of one slot are put together from; made once, since each day tries dozens of meals. */
export type SlotPantry = {
  /** What stands before everything else. */
  readonly opening: Opening | undefined;
  readonly snacks: readonly FoodRecord[];
  readonly fruits: readonly FoodRecord[];
  readonly breakfasts: readonly FoodRecord[];
  readonly breakfastStarches: readonly FoodRecord[];
  /** Whether there are any, if not for this meal. */
  readonly hasCompleteDishes: boolean;
  readonly completeDishes: readonly FoodRecord[];
  readonly hasMainDishes: boolean;
  readonly mainDishes: readonly FoodRecord[];
  readonly starches: readonly FoodRecord[];
  readonly sides: readonly FoodRecord[];
  readonly proteins: readonly FoodRecord[];
  readonly carbs: readonly FoodRecord[];
  readonly vegetables: readonly FoodRecord[];
  /** What stands beside meat: a salad, or vegetables where there is none. */
  readonly salads: readonly FoodRecord[];
};

const ENOUGH_DISHES = 10;

export function slotPantry({ pools, opening, prefs }: PlannerKitchen, { slot }: PlanSlot): SlotPantry {
  const suits = (food: FoodRecord) =>
    suitsSlot(food, slot) && (slot !== 'iftar' || isCooked(food)) && canBeThere(food, slot, prefs);
  const isBesides = (food: FoodRecord) => suits(food) && animalOf(food) === null;
  // Plain beans stand for meat where somebody can have hardly any dish.
  const hasDishes = pools.completeDish.length + pools.mainDish.length >= ENOUGH_DISHES;
  // Bean salad and the like are half a meal of their own.
  const sides = pools.side.filter(
    (food) =>
      isBesides(food) && !isOfGroup(food, 'rice_grain', 'pasta_noodle') && mainIngredientOf(food) === null,
  );
  const salads = sides.filter((food) => isOfGroup(food, 'salad'));
  const vegetables = pools.vegetable.filter(suits);
  return {
    opening: slot === 'iftar' ? opening : undefined,
    snacks: [...pools.snack, ...pools.fruit, ...pools.dairy].filter(suits),
    fruits: pools.fruit,
    breakfasts: [
      ...pools.protein.filter(suits),
      ...pools.completeDish.filter((food) => suits(food) && isOfGroup(food, 'breakfast')),
    ],
    breakfastStarches: [
      ...pools.bread,
      ...pools.carb.filter(
        (food) => suits(food) && isOfGroup(food, 'breakfast_cereals', 'bread') && !isCandy(food),
      ),
    ],
    hasCompleteDishes: pools.completeDish.length > 0,
    completeDishes: pools.completeDish.filter(suits),
    hasMainDishes: pools.mainDish.length > 0,
    mainDishes: pools.mainDish.filter(suits),
    starches: withoutToast([...pools.starchSide, ...pools.bread].filter(isBesides)),
    sides,
    proteins: pools.protein.filter(
      (food) => suits(food) && !isOfGroup(food, 'dairy', ...(hasDishes ? ['legumes'] : [])),
    ),
    carbs: withoutToast(
      [...pools.starchSide, ...pools.carb].filter(
        (food) =>
          isBesides(food) && !isSweet(food) && !isOfGroup(food, 'breakfast_cereals', 'fruits', 'legumes'),
      ),
    ),
    vegetables,
    salads: salads.length > 0 ? salads : vegetables,
  };
}

/** An iftar is a lunch that waited for the sun, not ful or eggs. */
const isCooked = ({ meta }: FoodRecord): boolean =>
  !meta || meta.slots.length === 0 || meta.slots.includes('iftar') || meta.slots.includes('lunch');

const TOAST_G = 40;
const isToast = (food: FoodRecord): boolean =>
  isOfGroup(food, 'bread') && (food.portions[0]?.grams ?? TOAST_G) < TOAST_G;

/** Toast is for eggs and cheese: what is cooked comes with rice or a loaf, unless there is neither. */
function withoutToast(starches: readonly FoodRecord[]): readonly FoodRecord[] {
  const others = starches.filter((food) => !isToast(food));
  return others.length > 0 ? others : starches;
}

const MOST_SUGAR_G = 20;
/** Chocolate cereal and the like. */
const isCandy = ({ micros }: FoodRecord): boolean => (micros?.sugarG ?? 0) > MOST_SUGAR_G;
