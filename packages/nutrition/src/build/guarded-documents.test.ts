/*
 * Runs whole builds over small tables and checks what the guards leave in the documents. The tests
 * cover foods withheld for pork or alcohol, rows filled from recipes, allergens that are doubted
 * by name, group or relatives, and reference foods that repeat curated ones. Small builders supply
 * neutral rows, so each test spells out just the columns that its rule depends on.
 */
import { expect, it } from 'vitest';
import { foodDocumentsOf } from './guarded-documents';
import type { FoodTableRow, FoodTables, UsdaFood } from './tables';

const usda = (id: number, name: string, more?: string): UsdaFood => ({
  id,
  src: 'fndds',
  name,
  ...(more && { more }),
  group: 'Any',
  v: [100, 5, 10, 4, 1, 0],
});

/**
 * The id serves as both names, so a test can steer the guards that read names by choosing the id.
 */
const row = (i: string, source: Partial<FoodTableRow>): FoodTableRow => ({
  i,
  n: [i, i],
  g: 'main',
  $: 1,
  p: 1,
  ic: 'plate',
  ...source,
});

/**
 * Each USDA food gets an ingredient name and the same price, since a recipe's ingredients can't be
 * listed without names. `more` comes last and can replace any table.
 */
function documentsOf(foods: FoodTableRow[], usdaFoods: UsdaFood[], more: Partial<FoodTables> = {}) {
  return foodDocumentsOf({
    foods,
    usda: usdaFoods,
    meals: [],
    references: [],
    phrases: [],
    borrowed: [],
    ingredientNames: usdaFoods.map(({ id, name }) => [id, name, name]),
    products: [],
    prices: { foods: [], dishes: [], usda: usdaFoods.map(({ id }) => [id, 10, 1]) },
    ...more,
  });
}

it('withholds what only its source shows to be pork or alcohol', () => {
  const foods = [
    row('Breakfast biscuit', { f: 1 }),
    row('Party cake', { f: 2 }),
    row('Bean stew', {
      recipe: {
        yieldG: 100,
        items: [
          [3, 50],
          [4, 50],
        ],
      },
    }),
    row('Plain beans', { f: 4 }),
  ];
  // None of the curated names gives anything away: the sausage and the rum stand in other names,
  // and the frankfurter is an ingredient of the stew.
  const sources = [
    usda(1, 'Biscuit', 'biscuit with sausage'),
    usda(2, 'Cake', 'cake with rum'),
    usda(3, 'Frankfurter'),
    usda(4, 'Beans'),
  ];
  const { curated } = documentsOf(foods, sources);
  expect(curated.withheld).toEqual({
    'Breakfast biscuit': 'pork',
    'Party cake': 'alcohol',
    'Bean stew': 'pork',
  });
  expect(curated.foods.map(({ i }) => i)).toEqual(['Plain beans']);
});

it('writes rows with the price, allergens and ingredients of their recipes, and each name once', () => {
  const foods = [
    row('dish', {
      n: ['Buttered rice', 'أرز بالزبدة', 'رز بالزبدة'],
      a: 'رز بالزبده|رُز بزبدة|Buttered Rice|rice',
      sv: 50,
      sn: ['1 plate', 'طبق'],
      t: 'vegan,vegetarian',
      recipe: {
        yieldG: 200,
        items: [
          [1, 80],
          [2, 20],
        ],
      },
    }),
    row('butter', { f: 2, al: 'milk', g: 'dairy' }),
    row('sauce', { f: 3, al: 'soy?' }),
  ];
  const { curated } = documentsOf(foods, [usda(1, 'Rice'), usda(2, 'Butter'), usda(3, 'Sauce')]);
  // A serving is a quarter of the 200 g yield, so 80 g of rice becomes 20 and 20 g of butter
  // becomes 5. Ingredients weigh half of the yield, so the cost is half of their prices of 10 and
  // 1. Aliases that fold to one of the names are dropped, and the vegan tag can't stand beside
  // milk.
  expect(curated.foods[0]).toMatchObject({
    w: 'ارز بالزبده|buttered rice|رز بالزبده',
    a: 'رز بزبده|rice',
    t: 'vegetarian',
    al: 'milk',
    cost: { EG: 5, USD: 0.5 },
    ing: [
      ['Rice', 'Rice', 20],
      ['Butter', 'Butter', 5],
    ],
    po: [['serving', '1 plate', 'طبق', 50]],
    src: 'recipe',
  });
});

it('doubts what stands beside nuts or is often made with an allergen', () => {
  const foods = [
    row('Konafa with walnuts', { f: 1, g: 'dessert' }),
    row('Sweet biscuit', { f: 1, r: 'sweet' }),
    row('Bread', { f: 1 }),
    row('Kofta', { f: 1, al: 'wheat?', t: 'gluten_free,dairy_free' }),
    row('Pumpkin seeds', { f: 1, k: 'i', g: 'nuts_seeds', r: 'fat,snack' }),
    row('Roasted chickpeas', { f: 1, k: 'i', g: 'legumes', r: 'snack' }),
    row('Roasted pumpkin', { f: 1, k: 'i', g: 'vegetables' }),
  ];
  const { curated } = documentsOf(foods, [usda(1, 'Any')]);
  // A question mark means that the food may contain the allergen. A doubt about wheat is enough to
  // take the gluten-free tag from the kofta, while its dairy-free tag stays. Seeds and roasted
  // snacks are doubted for nuts, but the roasted pumpkin, a vegetable, isn't.
  expect(curated.foods.map(({ al, t }) => [al, t])).toEqual([
    ['wheat,peanut?,tree_nut', ''],
    ['wheat,peanut?,tree_nut?', ''],
    ['wheat', ''],
    ['wheat?', 'dairy_free'],
    ['peanut?,tree_nut?', ''],
    ['peanut?,tree_nut?', ''],
    ['', ''],
  ]);
});

it('doubts what all plain foods of a name may hold, though a dish has no recipe to tell it', () => {
  const foods = [
    row('Rolled oats (dry)', { f: 1, k: 'i', al: 'wheat?' }),
    row('Oat bran', { f: 1, k: 'i', al: 'wheat?,soy?' }),
    row('Tuna in water', { f: 1, k: 'i', al: 'fish' }),
    row('Oatmeal cooked in water', { f: 1, k: 'd' }),
    row('Cake without oats', { f: 1, k: 'd', g: 'side' }),
  ];
  const { curated } = documentsOf(foods, [usda(1, 'Any')]);
  // Both oat foods may hold wheat but just one may hold soy, so oatmeal is doubted for wheat
  // alone. The tuna's fish doesn't pass to it through the shared word "water", and a cake without
  // oats inherits no doubt.
  expect(curated.foods.slice(3).map(({ al }) => al)).toEqual(['wheat?', expect.not.stringContaining('?')]);
});

it('drops reference foods that are curated too, by their values or their name', () => {
  const references = [1, 2, 3].map((f) => ({ f, en: `Food ${f}`, g: 'fruits', st: 'raw', ic: 'apple' }));
  // One phrase for each fruit, so that every reference food gets an Arabic name; without one the
  // build throws.
  const phrases = ['تفاح', 'موز', 'كمثرى'].map((ar, at) => ({
    p: `fruit ${at + 1}`,
    ar,
    at: 'head' as const,
  }));
  const foods = [row('apple', { f: 1 }), row('banana', { f: 4, n: ['Banana', 'موز'] })];
  const sources = [1, 2, 3, 4].map((id) => usda(id, `Fruit ${id}`));
  const { reference } = documentsOf(foods, sources, { references, phrases });
  // The first reference shares USDA food 1 with the apple. The second has other values than the
  // banana but the same Arabic name. That leaves the third.
  expect(reference.foods.map(({ i, n }) => [i, ...n])).toEqual([['ref-3', 'Food 3', 'كمثرى']]);
});
