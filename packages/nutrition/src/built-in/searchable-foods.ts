import type { FoodRecord } from '../foods/food';
import { foodCatalog } from './base-foods';
import { recipeFoods } from './recipe-estimates';

/** All that the app knows without its food documents: the staples, then the dishes. */
export const searchableFoods: readonly FoodRecord[] = Object.freeze([...foodCatalog, ...recipeFoods]);

/** What these foods are, and what nobody has checked. */
export const nutritionCatalogCoverage = Object.freeze({
  ingredientRecords: foodCatalog.length,
  recipeEstimates: recipeFoods.length,
  humanReviewedRegionalRecipes: 0,
  sourceRelease: 'USDA SR Legacy April 2018',
  photoAccuracyValidated: false,
  crossContactCertified: false,
  limitations: Object.freeze([
    'Egyptian equivalents and portions need native/dietitian review.',
    'Regional recipes are illustrative, not verified authentic coverage.',
    'Generic ingredient allergen absence cannot certify packaged foods or cross-contact.',
  ]),
});
