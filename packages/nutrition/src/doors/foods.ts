export { type Allergens, customFoodSchema, type FoodRecord, type FoodState } from '../foods/food';
export type { FoodMeta } from '../foods/food-meta';
export {
  type Nutrients,
  nutrientKeys,
  requireFinite,
  scaleAmino,
  scaleMicros,
  scaleNutrients,
  validateNutrients,
} from '../foods/nutrients';
