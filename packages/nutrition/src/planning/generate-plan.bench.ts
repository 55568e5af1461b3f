/*
 * Times one eater's plan against copying the nutrients of all the foods in its input, after one
 * run at load.
 */
import { generateNutritionPlan } from './generate-plan';
import { EATERS } from './people.testing';

const [input] = Object.values(EATERS);
if (!input) throw new Error('Nobody eats');
generateNutritionPlan(input);

export default [
  {
    name: 'a week of meals',
    run: () => generateNutritionPlan(input),
    yardstick: () => input.foods.map(({ nutrientsPer100g }) => ({ ...nutrientsPer100g })),
    limit: 400,
  },
];
