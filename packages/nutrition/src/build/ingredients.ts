/*
 * Works out what one serving of a recipe is made of, as rows of names and grams. Names and the
 * foods cooked from dry are looked up once, and the function returned then serves any number of
 * recipes. Each ingredient is scaled to the serving, merged with others of its name and, if cooked
 * from dry, also given the weight to buy.
 */
import { dryWeight } from '../foods/dry-weight';
import type { IngredientRow } from '../foods/food-documents';
import { roundedTo } from './rounding';
import type { FoodTables, Recipe, UsdaFood } from './tables';

const WATER = 'Water';

/** Lists what is in one serving of a recipe, the heaviest first. Water isn't bought. */
export function ingredientLister(
  tables: Pick<FoodTables, 'foods' | 'ingredientNames' | 'usda'>,
): (recipe: Recipe, servingG: number) => IngredientRow[] {
  const namesById = namesOfIngredients(tables);
  const cookedFromDry = new Map(tables.usda.filter(isCookedFromDry).map((food) => [food.id, food]));
  return ({ items, yieldG }, servingG) => {
    const ingredients = new Map<string, Ingredient>();
    for (const [id, grams] of items) {
      const names = namesById.get(id);
      if (!names) throw new Error(`No ingredient name for USDA food ${id}`);
      // Two USDA foods with one English name become one line with their weights added.
      const listed = ingredients.get(names[0]);
      // Of 80 g in a dish of 200 g, a serving of 50 g holds 20 g.
      const g = (grams * servingG) / yieldG;
      const cooked = cookedFromDry.get(id);
      // The first value is the energy in 100 g, from which the dry weight is worked out.
      const boughtG = cooked ? dryWeight(g, cooked.v[0] ?? 0) : g;
      ingredients.set(names[0], {
        names,
        g: (listed?.g ?? 0) + g,
        boughtG: (listed?.boughtG ?? 0) + boughtG,
      });
    }
    // Sorted by the weight in the dish, not the weight bought. Where nothing was cooked from dry,
    // both sums are made of the same numbers and are exactly equal, so the second weight is left
    // out.
    return [...ingredients.values()]
      .filter(({ names: [name] }) => name !== WATER)
      .sort((one, other) => other.g - one.g)
      .map(({ names, g, boughtG }) =>
        boughtG === g ? [...names, weighed(g)] : [...names, weighed(g), weighed(boughtG)],
      );
  };
}

type Ingredient = {
  readonly names: readonly [string, string];
  readonly g: number;
  readonly boughtG: number;
};

/**
 * Small amounts keep one decimal: 4.26 g becomes 4.3, and 12.4 g becomes 12.
 */
const weighed = (grams: number): number => (grams < 10 ? roundedTo(1, grams) : Math.round(grams));

const DRY_GROUPS = ['Cereal Grains and Pasta', 'Legumes and Legume Products'];
const isCookedFromDry = ({ group, name }: UsdaFood): boolean =>
  DRY_GROUPS.includes(group) && /, cooked\b/.test(name);

/** A name of its own, else that of the commonest food with these values, without the state that it is sold in. */
function namesOfIngredients({ foods, ingredientNames }: Pick<FoodTables, 'foods' | 'ingredientNames'>) {
  const names = new Map<number, readonly [string, string]>();
  for (const [id, en, ar] of ingredientNames) names.set(id, [en, ar]);
  for (const { f, n } of foods) {
    // The first food in the table with these values gives the name, so the order of rows matters.
    // Its Egyptian name is preferred.
    if (f !== undefined && !names.has(f)) names.set(f, [plainEnglish(n[0]), plainArabic(n[2] ?? n[1])]);
  }
  return names;
}

/**
 * "Lentils (dry, split)" becomes "Lentils", and "Raw shrimp" becomes "Shrimp", with its capital
 * restored.
 */
function plainEnglish(name: string): string {
  const plain = name.replace(/ \((?:raw|dry|uncooked|fresh|dry, split|pulp)\)$/, '').replace(/^Raw /, '');
  return plain.charAt(0).toUpperCase() + plain.slice(1);
}

function plainArabic(name: string): string {
  return name.replace(/ (?:ني|نية|ناشف|ناشفة|جاف|جافة)$/, '');
}
