export { type Allergens, customFoodSchema, type FoodRecord, type FoodState } from '../food';
export type { FoodMeta } from '../food-meta';
export { type BudgetTier, type CountryInfo, countryInfo } from '../foods/countries';
export { excludedDatabaseFoods } from '../foods/excluded-foods';
export { foodCost, type UserFoodPrices } from '../foods/food-cost';
export {
  databaseFood,
  databaseFoods,
  foodDbSources,
  foodDbVersion,
  foodIconIds,
  haramWithheld,
  referenceFood,
  referenceFoods,
} from '../foods/food-database';
export { foodDescription } from '../foods/food-description';
export { CATEGORY_NAMES, CATEGORY_ORDER, CUISINE_NAMES, GROUP_NAMES, GROUP_ORDER } from '../foods/food-names';
export { type MealTemplate, type MealTemplateItem, mealTemplates } from '../foods/meal-templates';
export { type FoodRegion, homeCuisines, orderedRegions, REGIONS, regionForCountry } from '../foods/regions';
export { groupFoods, type RegionShelf, regionShelves, shelfFoods } from '../foods/shelves';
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
