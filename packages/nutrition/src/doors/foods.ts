export { ALLERGEN_NAMES } from '../foods/allergen-names';
export { mergeAllergens } from '../foods/allergens';
export { type BudgetTier, type CountryInfo, countryInfo } from '../foods/countries';
export { dryWeight } from '../foods/dry-weight';
export { type EnergyDiagnostic, energyDiagnostic, kcalFromKj } from '../foods/energy';
export { excludedDatabaseFoods } from '../foods/excluded-foods';
export {
  type Allergens,
  customFoodSchema,
  defaultServingGrams,
  type FoodRecord,
  type FoodState,
  isReferenceFood,
} from '../foods/food';
export { foodCost, type UserFoodPrices } from '../foods/food-cost';
export {
  databaseFood,
  databaseFoods,
  foodDbSources,
  foodDbVersion,
  foodIconIds,
  gettingFoodsReady,
  haramWithheld,
  referenceFood,
  referenceFoods,
} from '../foods/food-database';
export { foodDescription, isStateTold, mainIngredients } from '../foods/food-description';
export { isEatenRaw } from '../foods/food-kinds';
export type { FoodMeta } from '../foods/food-meta';
export { CATEGORY_NAMES, CATEGORY_ORDER, CUISINE_NAMES, GROUP_NAMES, GROUP_ORDER } from '../foods/food-names';
export { parseLocalizedNumber } from '../foods/localized-number';
export { type MealTemplate, type MealTemplateItem, mealTemplates } from '../foods/meal-templates';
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
export { mainIngredientOf } from '../foods/plate-traits';
export { type FoodRegion, homeCuisines, orderedRegions, REGIONS, regionForCountry } from '../foods/regions';
export { groupFoods, type RegionShelf, regionShelves, shelfFoods } from '../foods/shelves';
