import type { MealSlot } from '@velmo/contracts';
import type { FoodRecord } from '../foods/food';
import { isSoyMilk } from '../foods/food-kinds';
import { isDish, isOfGroup } from '../foods/food-roles';
import { animalOf, mainIngredientOf } from '../foods/plate-traits';
import { isSweet } from './eaten-with';
import type { PlannerKitchen } from './planner-kitchen';

type Plate = readonly FoodRecord[];
type Beside = {
  /** The first that the user may have is taken. */
  readonly foodIds: readonly string[];
  readonly grams: number;
  readonly suits: (plate: Plate, slot: MealSlot) => boolean;
};

const isIn = (plate: Plate, ...groups: readonly string[]) => plate.some((food) => isOfGroup(food, ...groups));
const isOf = (plate: Plate, ...mains: readonly string[]) =>
  plate.some((food) => mains.includes(mainIngredientOf(food) ?? ''));
const isSweetTable = (plate: Plate) => plate.some((food) => isSweet(food) && !isOfGroup(food, 'fruits'));

const TABLES_WITH_BREAD: readonly MealSlot[] = ['breakfast', 'suhoor', 'dinner'];
/** Ful, cheese or eggs with bread, where each has some of whatever else is there. */
const isTableWithBread = (plate: Plate, slot: MealSlot): boolean =>
  TABLES_WITH_BREAD.includes(slot) &&
  !isSweetTable(plate) &&
  isOf(plate, 'fava', 'egg', 'cheese') &&
  plate.every((food) => animalOf(food) === null);

/** Rice, stews and stuffed vegetables, but neither fish nor liver, nor what is eaten out of one's hand. */
const isCookedTable = (plate: Plate, slot: MealSlot): boolean =>
  slot !== 'breakfast' &&
  slot !== 'snack' &&
  isIn(plate, 'stew', 'rice_grain', 'main', 'meat', 'poultry') &&
  !isIn(plate, 'sandwich', 'street_food', 'fast_food', 'pastry', 'breakfast') &&
  !plate.some((food) => animalOf(food) === 'fish' || mainIngredientOf(food) === 'liver');

const hasMilk = (plate: Plate): boolean =>
  isIn(plate, 'dairy', 'cheese') ||
  plate.some((food) => food.allergens.milk === 'contains' || isSoyMilk(food));

/** What people put on the table where a meal has little protein, the most usual first. */
const BESIDES: readonly Beside[] = [
  {
    foodIds: ['egg-hard-boiled'],
    grams: 100,
    suits: (plate, slot) => isTableWithBread(plate, slot) && !isOf(plate, 'egg'),
  },
  {
    foodIds: ['cheese-qarish', 'cheese-cottage', 'cheese-white-light'],
    grams: 100,
    suits: (plate, slot) => isTableWithBread(plate, slot) && !isOf(plate, 'cheese') && !isIn(plate, 'dairy'),
  },
  {
    foodIds: ['milk-half-cream', 'milk-full-cream', 'milk-soy'],
    grams: 245,
    suits: (plate, slot) =>
      (slot === 'breakfast' || slot === 'suhoor') && isSweetTable(plate) && !hasMilk(plate),
  },
  {
    foodIds: ['yogurt-light', 'yogurt-full-cream'],
    grams: 125,
    suits: (plate, slot) => isCookedTable(plate, slot) && !hasMilk(plate),
  },
  {
    foodIds: ['yogurt-greek-light', 'yogurt-greek', 'yogurt-light', 'lupin-boiled'],
    grams: 125,
    suits: (plate, slot) => slot === 'snack' && !hasMilk(plate) && !isIn(plate, 'legumes'),
  },
];

/** What would go with a meal for its protein; nothing that the day has already. */
export function laidBeside(
  plate: Plate,
  slot: MealSlot,
  ofDay: Plate,
  { allowed }: PlannerKitchen,
): { readonly food: FoodRecord; readonly grams: number } | undefined {
  for (const { foodIds, grams, suits } of BESIDES) {
    if (!suits(plate, slot) || ofDay.some((food) => !isDish(food) && foodIds.includes(food.id))) continue;
    const id = foodIds.find((each) => allowed.has(each));
    const food = id && allowed.get(id);
    if (food) return { food, grams };
  }
  return undefined;
}
