import { onceEach } from '@velmo/contracts';
import { databaseFood, databaseFoods, type FoodRecord, foodsFor, getFood } from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';
import { lifeContext, type ToldPregnancy } from '../../person/body/pregnancy';

type FoodState = Pick<AppState, 'customFoods'>;

/** All foods that the app plans with, the user's own last. The same list while these don't change. */
export const appFoods = ({ customFoods }: FoodState): readonly FoodRecord[] => withDatabase(customFoods);

const withDatabase = onceEach((customFoods: readonly FoodRecord[]): readonly FoodRecord[] => [
  ...databaseFoods(),
  ...customFoods,
]);

/** Those of them that may be put before the user, on a plan or as an idea. */
export const foodsToSuggest = (state: FoodState & ToldPregnancy): readonly FoodRecord[] =>
  foodsFor(lifeContext(state), appFoods(state));

export const findFood = ({ customFoods }: FoodState, id: string): FoodRecord | undefined =>
  databaseFood(id) ?? customFoods.find((food) => food.id === id) ?? getFood(id);
