import type { FoodRecord } from '../foods/food';
import { dietEvidence, evidenceText } from '../guards/diet-evidence';
import { holds, words } from '../guards/terms';

export type Animal = 'poultry' | 'meat' | 'fish';

/** What decides whether two foods go on one plate. */
type PlateTraits = { readonly animal: Animal | null; readonly hasBread: boolean };

const traits = new WeakMap<FoodRecord, PlateTraits>();

/** The animal that a food is mostly of: no cook puts two on one plate. Null for eggs, cheese and plants. */
export const animalOf = (food: FoodRecord): Animal | null => traitsOf(food).animal;

/** Whether a food brings its own bread or grain: ful and eggs don't. */
export const hasBread = (food: FoodRecord): boolean => traitsOf(food).hasBread;

function traitsOf(food: FoodRecord): PlateTraits {
  const known = traits.get(food);
  if (known) return known;
  const { gluten, meat, fish, shellfish } = dietEvidence(food);
  const found = {
    animal: BY_GROUP[food.meta?.group ?? ''] ?? animalIn(food, { meat, fish: fish || shellfish }),
    hasBread: gluten,
  };
  traits.set(food, found);
  return found;
}

const BY_GROUP: Readonly<Record<string, Animal>> = { poultry: 'poultry', meat: 'meat', fish_seafood: 'fish' };
const isPoultry = holds(words('chickens?|hen|hens|turkey|ducks?|pigeons?|quails?|shish tawook'));

function animalIn(
  food: FoodRecord,
  { meat, fish }: { readonly meat: boolean; readonly fish: boolean },
): Animal | null {
  if (fish) return 'fish';
  if (!meat) return null;
  return isPoultry(evidenceText(food)) ? 'poultry' : 'meat';
}
