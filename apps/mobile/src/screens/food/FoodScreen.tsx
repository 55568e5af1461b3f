import { useAppState } from '../../store/app-context';
import { FoodDay } from './FoodDay';
import { NutritionOff } from './NutritionOff';

/** What the user eats, unless they don't want to see it. */
export function Food() {
  const isOff = useAppState(({ nutritionEnabled }) => nutritionEnabled === false);
  return isOff ? <NutritionOff /> : <FoodDay />;
}
