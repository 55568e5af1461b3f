import type { IngredientRow } from '../foods/food-documents';
import { roundedTo } from './rounding';
import type { FoodTables, Recipe } from './tables';

const WATER = 'Water';

/** Lists what is in one serving of a recipe, the heaviest first. Water isn't bought. */
export function ingredientLister(
  tables: Pick<FoodTables, 'foods' | 'ingredientNames'>,
): (recipe: Recipe, servingG: number) => IngredientRow[] {
  const namesById = namesOfIngredients(tables);
  return ({ items, yieldG }, servingG) => {
    const ingredients = new Map<string, IngredientRow>();
    for (const [id, grams] of items) {
      const names = namesById.get(id);
      if (!names) throw new Error(`No ingredient name for USDA food ${id}`);
      const listed = ingredients.get(names[0])?.[2] ?? 0;
      ingredients.set(names[0], [...names, listed + (grams * servingG) / yieldG]);
    }
    return [...ingredients.values()]
      .filter(([name]) => name !== WATER)
      .sort((one, other) => other[2] - one[2])
      .map(([en, ar, grams]) => [en, ar, grams < 10 ? roundedTo(1, grams) : Math.round(grams)]);
  };
}

/** A name of its own, else that of the commonest food with these values, without the state that it is sold in. */
function namesOfIngredients({ foods, ingredientNames }: Pick<FoodTables, 'foods' | 'ingredientNames'>) {
  const names = new Map<number, readonly [string, string]>();
  for (const [id, en, ar] of ingredientNames) names.set(id, [en, ar]);
  for (const { f, n } of foods) {
    if (f !== undefined && !names.has(f)) names.set(f, [plainEnglish(n[0]), plainArabic(n[2] ?? n[1])]);
  }
  return names;
}

function plainEnglish(name: string): string {
  const plain = name.replace(/ \((?:raw|dry|uncooked|fresh|dry, split|pulp)\)$/, '').replace(/^Raw /, '');
  return plain.charAt(0).toUpperCase() + plain.slice(1);
}

function plainArabic(name: string): string {
  return name.replace(/ (?:ني|نية|ناشف|ناشفة|جاف|جافة)$/, '');
}
