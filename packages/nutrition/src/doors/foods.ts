export { mergeAllergens } from '../foods/allergens';
export { type EnergyDiagnostic, energyDiagnostic, kcalFromKj } from '../foods/energy';
export {
  type Allergens,
  customFoodSchema,
  defaultServingGrams,
  type FoodRecord,
  type FoodState,
  isReferenceFood,
} from '../foods/food';
export type { FoodMeta } from '../foods/food-meta';
export { parseLocalizedNumber } from '../foods/localized-number';
export {
  emptyNutrients,
  type Nutrients,
  nutrientKeys,
  requireFinite,
  scaleAmino,
  scaleMicros,
  scaleNutrients,
  validateNutrients,
} from '../foods/nutrients';
export { normalizeFoodSearch } from '../search/normalize-food-search';
