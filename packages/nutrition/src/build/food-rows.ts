/*
 * Turns the food tables into draft rows for the curated and the reference document. Curated foods
 * take their values from a USDA food or from a recipe's ingredients, and gather price, density,
 * products and ingredients on the way. Reference foods take theirs from a USDA food and their
 * Arabic names from a phrasebook, and are dropped where a curated food already covers them. Each
 * draft carries its sources and possible allergens beside the row, for the guards to judge before
 * the row is final. A gap in the tables throws, so that no half-filled row is made.
 */
import type { Allergen } from '@velmo/contracts';
import type { FoodDbRow, PortionRow, ProductRow, ReferenceRow } from '../foods/food-documents';
import { normalizeFoodSearch } from '../search/normalize-food-search';
import { densityOf } from './density';
import { ingredientLister } from './ingredients';
import { foodPricesOf } from './prices';
import { type FoodValues, valuesOfFood, valuesOfRecipe } from './recipe';
import { arabicNamesOf, phrasebookOf } from './reference-names';
import { referencePortions } from './reference-portions';
import { roundedAmounts, roundedTo } from './rounding';
import type { FoodTableRow, FoodTables, ProductTableRow, UsdaFood } from './tables';
import { allergensInRecipes, allergensOftenIn } from './unsaid-allergens';
import { usdaFoodsById } from './usda-foods';

/** A row that no guard has seen, with what the guards want to know beside it. */
export type Draft<Row> = {
  /**
   * The folded search names are left out because they depend on the names that the guards settle.
   */
  readonly row: Omit<Row, 'w'>;
  /** The foods whose values these are: one, or the ingredients of a recipe. */
  readonly sources: readonly UsdaFood[];
  readonly mayContain: readonly Allergen[];
};

/** The curated foods with the values, prices and ingredients that their tables only point to. */
export function foodRows(tables: FoodTables): Draft<FoodDbRow>[] {
  const usdaFood = usdaFoodsById(tables);
  const priceOf = foodPricesOf(tables);
  const ingredientsOf = ingredientLister(tables);
  const allergensIn = allergensInRecipes(tables.foods);

  const productsOf = new Map<string, ProductTableRow[]>();
  for (const row of tables.products) productsOf.set(row[0], [...(productsOf.get(row[0]) ?? []), row]);
  const known = new Set(tables.foods.map(({ i }) => i));
  // A product row whose food id is misspelt would otherwise vanish without notice.
  const unknown = [...productsOf.keys()].find((food) => !known.has(food));
  if (unknown) throw new Error(`No food "${unknown}" for its products`);

  // The recipe is taken out of the food here, so it doesn't end up in the written row.
  return tables.foods.map(({ recipe, ...food }) => {
    const products = productsOf.get(food.i) ?? [];
    const source = food.f === undefined ? undefined : usdaFood(food.f);
    // A USDA food wins over a recipe where a row has both; the recipe still counts for price,
    // ingredients and allergens.
    const values = source ? valuesOfFood(source) : recipe && valuesOfRecipe(recipe, usdaFood);
    if (!values) throw new Error(`${food.i} has neither a USDA food nor a recipe`);
    const cost = priceOf(food.i, recipe);
    const density = food.d ?? (source && densityOf(source, food.g));
    // The table's own columns come first, so the keys after them replace them. Product names join
    // the aliases, which lets a food be found by what its products are called.
    const row = {
      ...food,
      po: portionsOf(food),
      a: [food.a, ...products.map(([, names]) => names)].filter(Boolean).join('|'),
      ...(products.length > 0 && { pr: products.map(productOf) }),
      ...valuesIn(values),
      src: source?.src ?? 'recipe',
      ...(density && { d: density }),
      ...(cost && { cost }),
      ...(recipe && food.sv && { ing: ingredientsOf(recipe, food.sv) }),
    };
    const sources = source ? [source] : (recipe?.items ?? []).map(([id]) => usdaFood(id));
    return { row, sources, mayContain: allergensIn(recipe) };
  });
}

/**
 * Drops the food id that leads the table row, and folds each name while keeping the bars between
 * them.
 */
const productOf = ([, names, ...grams]: ProductTableRow): ProductRow => [
  names.split('|').map(normalizeFoodSearch).join('|'),
  ...grams,
];

/** The reference foods that aren't curated too, be it by the same values or under the same name. */
export function referenceRows(tables: FoodTables, categories: readonly string[]): Draft<ReferenceRow>[] {
  const usdaFood = usdaFoodsById(tables);
  const book = phrasebookOf(tables.phrases);
  const curatedSources = new Set(tables.foods.map(({ f }) => f));
  // The Egyptian name is compared, or the standard Arabic one where there is no other, just as for
  // the reference foods below.
  const curatedNames = new Set(tables.foods.map(({ n: [, ar, arEG = ar] }) => normalizeFoodSearch(arEG)));

  return tables.references.flatMap(({ f, en, g, st, ic }) => {
    const source = usdaFood(f);
    const names = arabicNamesOf(source.name, g, book);
    // This comes before the check for duplicates, so even a food that would be dropped needs its
    // Arabic name.
    if (!names) throw new Error(`No Arabic name for "${source.name}"`);
    const { ar, arEG = ar } = names;
    if (curatedSources.has(f) || curatedNames.has(normalizeFoodSearch(arEG))) return [];
    const row: Omit<ReferenceRow, 'w'> = {
      i: `ref-${f}`,
      n: arEG === ar ? [en, ar] : [en, ar, arEG],
      g,
      st,
      ...valuesIn(valuesOfFood(source)),
      po: referencePortions(source),
      src: source.src,
      ic,
      uc: categories.indexOf(source.group),
    };
    return { row, sources: [source], mayContain: allergensOftenIn(g) };
  });
}

/** The portion that one eats at once is always among them. */
function portionsOf({ po = [], sv, sn }: Pick<FoodTableRow, 'po' | 'sv' | 'sn'>): readonly PortionRow[] {
  // With a serving of 50 g named "1 plate" and no portion of 50 g, a portion "serving" is put
  // first.
  if (!sv || !sn || po.some(([, , , grams]) => grams === sv)) return po;
  return [['serving', sn[0], sn[1], sv], ...po];
}

function valuesIn({ v, aa }: FoodValues) {
  const amounts = roundedAmounts(v);
  // Values are known by their place, so nulls inside the list stay and just those at its end are
  // cut: [360, null, 79, null] becomes [360, null, 79]. If all are null, the index is -1 and the
  // list is empty.
  const end = amounts.findLastIndex((value) => value !== null) + 1;
  return { v: amounts.slice(0, end), ...(aa && { aa: aa.map((grams) => roundedTo(3, grams)) }) };
}
