import type { MealSlot, NutritionPreferences } from '@velmo/contracts';
import type { FoodRecord } from '../foods/food';
import { isOfGroup } from '../foods/food-roles';
import { animalOf, mainIngredientOf } from '../foods/plate-traits';
import { cooksAtHome, isOrdered } from './bought-ready';

type Eater = Pick<NutritionPreferences, 'packedLunch' | 'eatingContext' | 'kitchen' | 'maxPrepMinutes'>;

/**
 * Whether the user can have a food where they eat a meal. Who takes lunch along eats it cold or warmed up among others, and
 * orders none.
 */
export const canBeThere = (food: FoodRecord, slot: MealSlot, eater: Eater): boolean =>
  slot !== 'lunch' ||
  !eater.packedLunch ||
  !(isForTheTable(food) || (cooksAtHome(eater) && isOrdered([food], eater)));

/** It spills, or everybody smells it. */
const isForTheTable = (food: FoodRecord): boolean =>
  isOfGroup(food, 'soup') ||
  (isOfGroup(food, 'stew') && isInBowl(food)) ||
  animalOf(food) === 'fish' ||
  mainIngredientOf(food) === 'liver';

const isInBowl = ({ portions }: FoodRecord): boolean => /\bbowl/i.test(portions[0]?.names.en ?? '');
