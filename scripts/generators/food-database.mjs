import { createHash } from 'node:crypto';
import { readdirSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { ROOT } from '../root.mjs';
import { FOLDING, load, sourceFiles } from './source-files.mjs';

const PACKAGE = 'packages/nutrition';
const DATA = `${PACKAGE}/data`;
/** The commonest foods first: an order that holds where nothing else decides. */
export const FOOD_TABLES = ['plants', 'animal-drinks-sweets', 'egypt-dishes', 'arab-dishes', 'world-dishes'];
/** What the build uses of the foods' own code. */
const RULES = ['decode-food', 'dry-weight', 'excluded-foods', 'food-documents', 'food-names'];

/** The food database, joined from hand-written tables and the USDA's values. */
export const foodDatabase = {
  name: 'food-database',
  inputs: () => [
    FOLDING,
    ...readdirSync(join(ROOT, DATA)).map((name) => `${DATA}/${name}`),
    ...['build', 'guards', 'search'].flatMap((room) => sourceFiles(`${PACKAGE}/src/${room}`)),
    ...RULES.map((name) => `${PACKAGE}/src/foods/${name}.ts`),
  ],
  async make() {
    const { foodModules } = await load(`${PACKAGE}/src/build/food-modules.ts`);
    const modules = foodModules(await foodTables(), digest);
    return Object.fromEntries(
      Object.entries(modules).map(([name, text]) => [`${PACKAGE}/src/foods/${name}`, text]),
    );
  },
};

export async function foodTables() {
  const [meals, references, phrases, ingredientNames, usda, borrowed, prices, products, ...foods] =
    await Promise.all(
      [
        'meal-templates',
        'reference-rows',
        'reference-names',
        'ingredient-names',
        'usda-foods',
        'borrowed-values',
        'prices',
        'products',
        ...FOOD_TABLES,
      ].map(table),
    );
  return {
    foods: foods.flat(),
    meals,
    references,
    phrases,
    ingredientNames,
    usda,
    borrowed,
    prices,
    products,
  };
}

async function table(name) {
  return JSON.parse(await readFile(join(ROOT, DATA, `${name}.json`), 'utf8'));
}

function digest(text) {
  return createHash('sha256').update(text).digest('hex');
}
