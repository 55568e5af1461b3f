import type { Allergen } from '@velmo/contracts';
import type { Allergens, FoodRecord } from '../foods/food';
import { isOfLupin } from '../guards/diet-evidence';
import { holds, words } from '../guards/terms';
import type { FoodTableRow, Recipe } from './tables';

const IN_BAKING: readonly Allergen[] = ['milk', 'egg', 'wheat', 'soy', 'tree_nut', 'peanut', 'sesame'];
const IN_COOKING: readonly Allergen[] = ['milk', 'egg', 'wheat', 'soy'];
const NUTS: readonly Allergen[] = ['tree_nut', 'peanut'];
const SWEET_ROLES: readonly string[] = ['sweet', 'dessert'];
const FREE_OF: ReadonlyMap<string, Allergen> = new Map([
  ['gluten_free', 'wheat'],
  ['dairy_free', 'milk'],
]);

/** What foods of a group are often made with; a name such as "Granola bar" doesn't say it. Plain foods aren't here. */
const OFTEN_IN: Readonly<Record<string, readonly Allergen[]>> = {
  bread: IN_BAKING,
  breakfast_cereals: IN_BAKING,
  dessert: IN_BAKING,
  pastry: IN_BAKING,
  snacks: IN_BAKING,
  sweets: IN_BAKING,
  breakfast: IN_COOKING,
  condiments: IN_COOKING,
  fast_food: IN_COOKING,
  main: IN_COOKING,
  pasta_noodle: IN_COOKING,
  protein_products: IN_COOKING,
  rice_grain: IN_COOKING,
  salad: IN_COOKING,
  sandwich: IN_COOKING,
  sauce_dip: IN_COOKING,
  side: IN_COOKING,
  soup: IN_COOKING,
  street_food: IN_COOKING,
};

/** What a reference food may contain, since its source says nothing of allergens. */
export function allergensOftenIn(group: string): readonly Allergen[] {
  return OFTEN_IN[group] ?? [];
}

/** What stands in recipes for a food of ours that is made with more than its source says: rolls, and rice cakes. */
const ALSO_IN_RECIPES: ReadonlyMap<number, readonly Allergen[]> = new Map([
  [172675, ['milk']],
  [170250, ['wheat', 'soy', 'sesame']],
]);

/** What is or may be in the ingredients of a dish, and so in the dish. */
export function allergensInRecipes(
  foods: readonly FoodTableRow[],
): (recipe: Recipe | undefined) => readonly Allergen[] {
  const byUsdaFood = new Map<number, readonly Allergen[]>();
  for (const { f, al = '' } of foods) {
    if (f === undefined || byUsdaFood.has(f)) continue;
    byUsdaFood.set(f, al.replaceAll('?', '').split(',').filter(Boolean) as Allergen[]);
  }
  return (recipe) =>
    recipe?.items.flatMap(([id]) => [...(byUsdaFood.get(id) ?? []), ...(ALSO_IN_RECIPES.get(id) ?? [])]) ??
    [];
}

/** These tell how a food looks: a roll of sushi has nothing of a bread roll. */
const SHAPES: readonly string[] = ['cake', 'chip', 'cracker', 'filled', 'roll', 'shake', 'tortilla'];

/** What a food holds is told by the words before these. */
const LEFT_OUT = /\([^)]*\)|\b(?:no|without|with|and)\b.*/g;

const namingWords = ({ names }: FoodRecord): Set<string> =>
  new Set(
    (
      names.en
        .toLowerCase()
        .replace(LEFT_OUT, '')
        .match(/[a-z]{3,}/g) ?? []
    )
      .map((word) => word.replace(/meal$/, '').replace(/s$/, ''))
      .filter((word) => !SHAPES.includes(word)),
  );

/**
 * What a food may hold by its name: if all plain foods called "oats" may have wheat in them, so may porridge of oats,
 * whatever its own row says.
 */
export function allergensByName(
  plainFoods: readonly FoodRecord[],
): (food: FoodRecord) => readonly Allergen[] {
  const heldBy = new Map<string, Allergen[][]>();
  for (const food of plainFoods) {
    const held = (Object.keys(food.allergens) as Allergen[]).filter(
      (name) => food.allergens[name] !== 'absent',
    );
    for (const word of namingWords(food)) heldBy.set(word, [...(heldBy.get(word) ?? []), held]);
  }
  return (food) =>
    [...namingWords(food)].flatMap((word) => {
      const [first = [], ...others] = heldBy.get(word) ?? [];
      // A single food tells nothing of a word: "canned" isn't fish.
      return others.length > 0 ? first.filter((name) => others.every((held) => held.includes(name))) : [];
    });
}

/** The food with a doubt wherever an allergen would be called absent, and without the claims that a doubt refutes. */
export function withDoubts(food: FoodRecord, doubtful: readonly Allergen[]): FoodRecord {
  // Many who are allergic to peanuts react to lupin as they do to those.
  const alike: readonly Allergen[] = isOfLupin(food) ? ['peanut'] : [];
  const unsaid = [...doubtful, ...nutsBeside(food, doubtful), ...alike].filter(
    (name) => food.allergens[name] === 'absent',
  );
  const doubts = Object.fromEntries(unsaid.map((name) => [name, 'may_contain']));
  const allergens: Allergens = { ...food.allergens, ...doubts };
  const isRefuted = (tag: string) => {
    const refuting = FREE_OF.get(tag);
    return refuting !== undefined && allergens[refuting] !== 'absent';
  };
  return { ...food, allergens, dietaryTags: food.dietaryTags.filter((tag) => !isRefuted(tag)) };
}

/**
 * Roasteries and pastry shops handle peanuts and tree nuts side by side, and what a sweet calls nuts is often peanuts,
 * which are cheaper.
 */
function nutsBeside(food: FoodRecord, doubtful: readonly Allergen[]): readonly Allergen[] {
  const { allergens, meta } = food;
  const hasNuts = NUTS.some((nut) => allergens[nut] !== 'absent' || doubtful.includes(nut));
  const isPastry = allergens.wheat === 'contains' && meta?.roles.some((role) => SWEET_ROLES.includes(role));
  return hasNuts || isPastry || isFromRoastery(food) ? NUTS : [];
}

const isRoasted = holds(words('roasted|toasted'));

/** Seeds, chickpeas and corn are roasted in the pans of the nuts, and sold with the same scoop. */
function isFromRoastery({ names, meta }: FoodRecord): boolean {
  const { group = '', roles = [] } = meta ?? {};
  const isSnack = roles.includes('snack');
  return group === 'nuts_seeds'
    ? isSnack || isRoasted(names.en)
    : (isSnack || group === 'legumes') && isRoasted(names.en);
}
