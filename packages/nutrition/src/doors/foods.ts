export { type Allergens, customFoodSchema, type FoodRecord, type FoodState } from '../food';
export type { FoodMeta } from '../food-meta';
export {
  type Nutrients,
  nutrientKeys,
  requireFinite,
  scaleAmino,
  scaleMicros,
  scaleNutrients,
  validateNutrients,
} from '../nutrients';
export { nutrientsForGrams, type Quantity, resolveQuantity } from '../quantity';
export { normalizeFoodSearch } from '../search/normalize-food-search';
