export { foodCatalog } from '../built-in/base-foods';
export { type RecipeEstimate, recipeCatalog, recipeFoods } from '../built-in/recipe-estimates';
export { nutritionCatalogCoverage, searchableFoods } from '../built-in/searchable-foods';
