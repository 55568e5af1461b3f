/*
 * Turns the foods that somebody has at home into small ready-to-eat recipes and adds up their
 * nutrients. `createPantryPlates` narrows the pantry to a short list of known foods, walks their
 * combinations and amounts depth first, and passes each accepted one to `plateOf`, which shapes it
 * as a `RecipeEstimate`. The tables of amounts, sides and matching foods decide what is accepted,
 * so a new food needs an entry in the amounts and in at least one table before it can appear.
 * `plateNutrients` works later on a finished plate and needs its food records in the order of the
 * ingredients.
 */
import type { LocalizedText } from '@velmo/contracts';
import { IMPORTED_ON } from '../built-in/base-foods';
import type { RecipeEstimate } from '../built-in/recipe-estimates';
import type { FoodRecord, FoodSource } from '../foods/food';
import type { Nutrients } from '../foods/nutrients';
import { nutrientsForGrams } from '../meals/quantity';
import type { PantryRequest } from './pantry-request';

/** The foods that are ready to eat, with the grams that a plate may take of each. */
const PANTRY_PLATE_STEPS: ReadonlyMap<string, readonly number[]> = new Map([
  ['egg-boiled', [50, 100, 150]],
  ['cottage-lowfat', [100, 200, 300]],
  ['pita-wholewheat', [45, 90]],
  ['pita-white', [45, 90]],
  ['yogurt-plain', [100, 200, 300]],
  ['yogurt-lowfat', [100, 200, 300]],
  ['tuna-water', [65, 130]],
  ['fava-cooked', [100, 200, 300]],
  ['chickpeas-cooked', [100, 200]],
  ['lentils-cooked', [100, 200]],
  ['chicken-breast-cooked', [100, 150, 200]],
  ['beef-lean-cooked', [100, 150]],
  ['tilapia-cooked', [100, 150, 200]],
  ['liver-cooked', [100, 150]],
  ['rice-cooked', [100, 200]],
  ['pasta-cooked', [100, 200]],
  ['potato-boiled', [150, 250]],
  ['tomato', [100, 150]],
  ['cucumber', [100, 150]],
  ['carrot', [100]],
  ['zucchini-cooked', [150]],
  ['banana', [100]],
  ['apple', [150]],
]);

/** Nobody makes a meal of these alone. */
const SIDE_ONLY_IDS: ReadonlySet<string> = new Set([
  'tomato',
  'cucumber',
  'carrot',
  'zucchini-cooked',
  'banana',
  'apple',
]);

const VEGETABLES = ['tomato', 'cucumber', 'carrot'];
/**
 * Zucchini is kept out of the shorter list, so it appears only at the tables that spread this one.
 */
const WITH_LUNCH = [...VEGETABLES, 'zucchini-cooked'];
const BREAD = ['pita-wholewheat', 'pita-white'];
const YOGURT = ['yogurt-plain', 'yogurt-lowfat'];

/** What is eaten together: a plate holds foods of one of these tables, and nobody is served yogurt with tuna. */
const TABLES: readonly ReadonlySet<string>[] = [
  ['egg-boiled', 'cottage-lowfat', 'fava-cooked', ...YOGURT, ...BREAD, ...VEGETABLES],
  ['egg-boiled', 'tuna-water', 'chicken-breast-cooked', 'chickpeas-cooked', ...BREAD, ...VEGETABLES],
  ['lentils-cooked', 'chickpeas-cooked', ...BREAD, ...VEGETABLES],
  ['rice-cooked', 'pasta-cooked', 'lentils-cooked', 'chickpeas-cooked', ...WITH_LUNCH],
  ['rice-cooked', 'lentils-cooked', 'chickpeas-cooked', 'chicken-breast-cooked', ...YOGURT, ...WITH_LUNCH],
  ['rice-cooked', 'egg-boiled', 'tuna-water', ...WITH_LUNCH],
  ['pasta-cooked', 'tuna-water', ...WITH_LUNCH],
  ['pasta-cooked', 'chicken-breast-cooked', ...WITH_LUNCH],
  ['pasta-cooked', 'beef-lean-cooked', ...WITH_LUNCH],
  ['potato-boiled', 'chicken-breast-cooked', ...WITH_LUNCH],
  ['potato-boiled', 'egg-boiled', 'tuna-water', ...WITH_LUNCH],
  ...['beef-lean-cooked', 'tilapia-cooked', 'liver-cooked'].flatMap((main) => [
    [main, 'rice-cooked', 'potato-boiled', ...WITH_LUNCH],
    [main, ...BREAD, ...WITH_LUNCH],
  ]),
  ['cottage-lowfat', 'banana', 'apple', ...YOGURT],
].map((foodIds) => new Set(foodIds));

/** Three of eight foods make 1,788 plates at most. */
const MAX_PANTRY_FOODS = 8;
/**
 * With three amounts per food, eight foods give 24 plates of one, 252 of two and 1,512 of three,
 * which is the 1,788 above. A fourth food on the plate would add up to 5,670 more.
 */
const MAX_PLATE_FOODS = 3;

/**
 * `plateOf` writes this start and `isPantryPlate` looks for it, so ids of other recipes must not
 * begin with it.
 */
const PLATE_ID_START = 'pantry:';

const SOURCE: FoodSource = {
  id: 'deterministic-pantry-v1',
  url: 'https://fdc.nal.usda.gov/download-datasets',
  license: 'Original composition; USDA ingredients CC0-1.0',
  quality: 'recipe_estimate',
  importedAt: IMPORTED_ON,
};

const INSTRUCTION: LocalizedText = {
  ar: 'الأكل ده جاهز، اوزنه بس. ولو هتسخّنه، خلّيه يسخن من جوه كمان.',
  en: "This food is ready to eat: just weigh it. If you warm it up, make sure it's hot all the way through.",
};

const NOTE: LocalizedText = {
  ar: 'طبق من اللي عندك في البيت. غيّر الكميات لو تحب.',
  en: 'A meal from what you have at home. Change the amounts if you like.',
};

type Portion = { readonly food: FoodRecord; readonly grams: number };

export const isPantryPlate = ({ id }: Pick<RecipeEstimate, 'id'>): boolean => id.startsWith(PLATE_ID_START);

/** Simple plates of one to three ready foods of the pantry, each plate before those that add to it. */
export function createPantryPlates(
  { pantry }: Pick<PantryRequest, 'pantry'>,
  foods: ReadonlyMap<string, FoodRecord>,
): RecipeEstimate[] {
  // Only the ids are read, so the grams at home don't limit a plate. The set drops repeated ids
  // and keeps the first, and an id without a food record falls out. Sorting is stable, so among
  // main foods, and among sides, the order of the pantry decides who makes the cut.
  const plateFoods = [...new Set(pantry.map(({ foodId }) => foodId))]
    .filter((id) => PANTRY_PLATE_STEPS.has(id))
    .flatMap((id) => foods.get(id) ?? [])
    // What is only eaten beside others never takes their place.
    .sort((one, other) => Number(SIDE_ONLY_IDS.has(one.id)) - Number(SIDE_ONLY_IDS.has(other.id)))
    .slice(0, MAX_PANTRY_FOODS);
  const plates: RecipeEstimate[] = [];

  // Egg and tomato show the order: egg 50 g, then egg 50 g with tomato 100 g and with 150 g, then
  // egg 100 g, and so on, which makes nine plates.
  function enumerate(portions: readonly Portion[], next: number): void {
    // Adding foods can't mend a plate that fits no table, so the whole branch ends here. The empty
    // plate fits every table, which lets the walk start.
    if (!TABLES.some((table) => portions.every(({ food }) => table.has(food.id)))) return;
    // The empty plate and plates of sides alone fail this test and are not kept.
    if (portions.some(({ food }) => !SIDE_ONLY_IDS.has(food.id))) plates.push(plateOf(portions));
    if (portions.length === MAX_PLATE_FOODS) return;
    for (const [index, food] of plateFoods.entries()) {
      if (index < next) continue;
      for (const grams of PANTRY_PLATE_STEPS.get(food.id) ?? []) {
        // Going on from the next food keeps a food from being on a plate twice and a combination
        // from coming back in another order. The copied array leaves the portions of the other
        // branches alone.
        enumerate([...portions, { food, grams }], index + 1);
      }
    }
  }
  enumerate([], 0);
  return plates;
}

/** What `calculateRecipe` finds for a plate of these foods, without the snapshots that take ten times as long. */
export function plateNutrients({ ingredients }: RecipeEstimate, foods: readonly FoodRecord[]): Nutrients {
  // Foods and ingredients are paired by position, not by id. There is no starting value for the
  // sum, so an empty list of foods throws.
  return foods
    .map((food, index) => nutrientsForGrams(food, ingredients[index]?.grams ?? 0))
    .reduce((total, part) => ({
      energyKcal: sumOf(total.energyKcal, part.energyKcal),
      proteinG: sumOf(total.proteinG, part.proteinG),
      carbG: sumOf(total.carbG, part.carbG),
      fatG: sumOf(total.fatG, part.fatG),
      fiberG: sumOf(total.fiberG, part.fiberG),
      sodiumMg: sumOf(total.sodiumMg, part.sodiumMg),
    }));
}

/**
 * Null stands for an unknown amount, and one unknown part makes the whole sum unknown rather than
 * too low.
 */
const sumOf = (one: number | null, other: number | null): number | null =>
  one === null || other === null ? null : one + other;

/**
 * Egg at 100 g and tomato at 150 g get the id `pantry:egg-boiled:100+tomato:150` and a yield of
 * 250 g, all of it one serving. Foods and grams are both in the id, so plates that differ in
 * either never share one.
 */
function plateOf(portions: readonly Portion[]): RecipeEstimate {
  return {
    id: PLATE_ID_START + portions.map(({ food, grams }) => `${food.id}:${grams}`).join('+'),
    version: 'pantry-plate-v1',
    names: {
      ar: portions.map(({ food }) => food.names.ar).join(' + '),
      en: portions.map(({ food }) => food.names.en).join(' + '),
    },
    aliases: [],
    countryCodes: ['EG'],
    ingredients: portions.map(({ food, grams }) => ({ foodId: food.id, grams })),
    cookedYieldG: portions.reduce((sum, { grams }) => sum + grams, 0),
    servings: 1,
    prepMinutes: 5,
    equipment: [],
    instructions: [INSTRUCTION],
    reviewStatus: 'needs_local_review',
    source: SOURCE,
    note: NOTE,
  };
}
