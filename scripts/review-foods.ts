/**
 * Prints what a cook or a dietitian would doubt in the food database, then some dishes to read as a family would.
 *
 *   npx tsx scripts/review-foods.ts [HOW_MANY_DISHES]
 */
import {
  databaseFoods,
  type FoodRecord,
  foodCost,
  haramWithheld,
  referenceFoods,
} from '../packages/nutrition/src';
import { foodDoubts, recipesById } from '../packages/nutrition/src/build/food-doubts';
import { usdaFoodsById } from '../packages/nutrition/src/build/usda-foods';
import { foodTables } from './generators/food-database.mjs';

const tables = await foodTables();
const usdaFood = usdaFoodsById(tables);
const recipes = recipesById(tables.foods);

for (const food of [...databaseFoods(), ...referenceFoods()]) {
  for (const doubt of foodDoubts(food, recipes.get(food.id), usdaFood)) {
    console.log(`${food.id} (${food.names.en}): ${doubt}`);
  }
}
for (const [id, reason] of [...haramWithheld.database, ...haramWithheld.reference]) {
  console.log(`${id} is withheld: ${reason}`);
}

const dishes = databaseFoods().filter(({ meta }) => meta?.kind === 'dish');
const count = Math.min(dishes.length, Number(process.argv[2] ?? 100));
for (const dish of shuffled(dishes).slice(0, count)) console.log(line(dish));

function line(food: FoodRecord): string {
  const servingG = food.meta?.servingG ?? 100;
  const { energyKcal, proteinG, carbG, fatG } = food.nutrientsPer100g;
  const [kcal, protein, carb, fat] = [energyKcal, proteinG, carbG, fatG].map((value) =>
    value === null ? '?' : Math.round((value * servingG) / 100),
  );
  const portions = food.portions.map(({ names, grams }) => `${names.ar} ${grams}`).join('، ');
  const allergens = Object.entries(food.allergens).flatMap(([name, status]) => {
    if (status === 'absent') return [];
    return status === 'contains' ? name : `${name}?`;
  });
  const cost = foodCost(food, servingG, 'EG')?.toFixed(0);
  return [
    `\n${food.names.arEG ?? food.names.ar} (${food.names.en})`,
    `${servingG} g: ${kcal} kcal, protein ${protein}, carbohydrate ${carb}, fat ${fat}, ${cost} pounds`,
    portions,
    [...allergens, ...food.dietaryTags].join(', '),
  ].join('\n  ');
}

function shuffled<Item>(items: readonly Item[]): Item[] {
  const keyed = items.map((item) => ({ item, key: Math.random() }));
  return keyed.sort((one, other) => one.key - other.key).map(({ item }) => item);
}
