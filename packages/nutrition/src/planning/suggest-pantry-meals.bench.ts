/*
 * Times suggestPantryMeals on eight foods listed without grams, next to a JSON copy of the whole
 * food catalog as the yardstick.
 */
import { foodCatalog } from '../built-in/base-foods';
import { suggestPantryMeals } from './suggest-pantry-meals';

/** A breakfast table, of which nearly everything goes with everything. */
const pantry = [
  'egg-boiled',
  'cottage-lowfat',
  'yogurt-plain',
  'yogurt-lowfat',
  'fava-cooked',
  'pita-white',
  'pita-wholewheat',
  'tomato',
].map((foodId) => ({ foodId }));

export default [
  {
    name: 'meals from a full pantry',
    run: () => suggestPantryMeals({ pantry, targetCalories: 600, targetProteinG: 35 }),
    // Parsing and printing JSON does not depend on how meals are chosen.
    yardstick: () => JSON.parse(JSON.stringify(foodCatalog)),
    limit: 60,
  },
];
