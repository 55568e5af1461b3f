import { onceEach } from '@velmo/contracts';
import { evidenceText } from '../guards/diet-evidence';
import { holds, words } from '../guards/terms';
import type { FoodRecord } from './food';

export type Animal = 'poultry' | 'meat' | 'fish';

/** What people would say a meal is: "chicken again?" */
export type MainIngredient =
  Animal | 'liver' | 'soy' | 'egg' | 'cheese' | 'fava' | 'lentil' | 'chickpea' | 'bean';

/** What decides whether two foods go on one plate, or two meals into one day. */
type PlateTraits = {
  readonly animal: Animal | null;
  readonly hasBread: boolean;
  readonly main: MainIngredient | null;
};

/** The animal that a food is mostly of: no cook puts two on one plate. Null for eggs, cheese and plants. */
export const animalOf = (food: FoodRecord): Animal | null => traitsOf(food).animal;

/** Whether a food brings its own bread or grain: ful and eggs don't. */
export const hasBread = (food: FoodRecord): boolean => traitsOf(food).hasBread;

/** What a food is mostly of; null for rice, bread, salads and the like. */
export const mainIngredientOf = (food: FoodRecord): MainIngredient | null => traitsOf(food).main;

const traitsOf = onceEach((food: FoodRecord): PlateTraits => {
  const animal = animalIn(food);
  // Beans in a tin may have wheat in their sauce, and still need bread.
  const hasBread = !food.dietaryTags.includes('gluten_free') && food.meta?.group !== 'legumes';
  // Eggs with a little basterma are eggs.
  const isBreakfast = food.meta?.group === 'breakfast';
  const plant = animal && !isBreakfast ? null : plantOrDairyIn(food);
  const main = animal && namesLiver(food.names.en) ? 'liver' : (plant ?? animal);
  return { animal, hasBread, main };
});

const BY_GROUP: Readonly<Record<string, Animal>> = { poultry: 'poultry', meat: 'meat', fish_seafood: 'fish' };
const namesLiver = holds(words('livers?'));
const isPoultry = holds(words('chickens?|hen|hens|turkey|ducks?|pigeons?|quails?|shish tawook'));

/** The database tells who may eat a food; that is cheaper to ask than its names. */
function animalIn(food: FoodRecord): Animal | null {
  const { meta, dietaryTags, allergens } = food;
  const has = (tag: string) => dietaryTags.includes(tag);
  const group = meta?.group ?? '';
  const known = BY_GROUP[group];
  if (known) return known;
  if (has('vegetarian') || has('vegan') || group === 'cheese') return null;
  if (has('pescatarian') || allergens.fish === 'contains' || allergens.shellfish === 'contains')
    return 'fish';
  return isPoultry(evidenceText(food)) ? 'poultry' : 'meat';
}

const MEATLESS_MAINS: readonly (readonly [MainIngredient, (text: string) => boolean])[] = [
  ['soy', holds(words('soy mince|soy kofta'))],
  ['fava', holds(words('fava|ful|taameya|besara'))],
  ['lentil', holds(words('lentils?'))],
  ['chickpea', holds(words('chickpeas?|hummus|falafel'))],
  ['egg', holds(words('eggs?|omelette'))],
  ['cheese', holds(words('cheese|labneh'))],
  ['bean', holds(words('beans|black-eyed peas|cowpeas?'))],
];
const isGreenBean = holds(words('green beans'));

/** The heaviest ingredient that makes a meal of a food. */
function plantOrDairyIn({ names, meta }: FoodRecord): MainIngredient | null {
  const parts = [names.en, ...(meta?.ingredients ?? []).map((each) => each.names.en)];
  for (const part of parts) {
    const main = isGreenBean(part) ? undefined : MEATLESS_MAINS.find(([, isIn]) => isIn(part));
    if (main) return main[0];
  }
  return null;
}
