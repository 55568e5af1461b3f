import { findFood } from '../../../domain/nutrition/foods/app-foods';
import { useAppState } from '../../../store/app-context';
import { useTextParam } from '../../../ui/use-text-param';
import { FoodPage } from './FoodPage';
import { NoFood } from './NoFood';

/** A food, for the amount that one eats of it, and the way to log it. */
export function FoodDetail() {
  const id = useTextParam('id');
  const customFoods = useAppState((state) => state.customFoods);
  const food = findFood({ customFoods }, id);
  return food ? <FoodPage key={id} food={food} /> : <NoFood />;
}
