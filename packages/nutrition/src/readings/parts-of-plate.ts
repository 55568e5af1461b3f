import type { FoodRecord } from '../foods/food';
import { animalOf } from '../foods/plate-traits';
import { isUnit, oneOfTwo, saysHowMany } from '../search/typed-amount';
import { foodNamed, type Pantry } from './food-named';
import { foodNames, foodWordKind } from './food-names';
import { textOf } from './joints';
import { amountIn } from './match-food';
import type { MealPhrase } from './meal-phrases';

/**
 * "صينية بطاطس بالفراخ، وركين وبطاطستين" is no plate with two thighs beside it: who tells behind a plate how many they had
 * of each thing on it had just those.
 */
export function withPartsAlone(phrases: readonly MealPhrase[], pantry: Pantry): readonly MealPhrase[] {
  const begins = phrases.flatMap(({ joint }, at) => (at === 0 || joint === undefined ? at : []));
  for (const [at, start] of begins.entries()) {
    const next = begins[at + 1] ?? phrases.length;
    const plate = phrases.slice(start, next);
    const rest = phrases.slice(next, begins[at + 2]);
    // The next line may tell of another meal.
    if (rest.length < 2 || rest[0]?.isLine || plate.some(isCounted) || !rest.every(isCounted)) continue;
    const [parts, wholes] = [rest, plate].map((all) => all.map((phrase) => told(phrase, pantry)));
    const isOf = (part: Told, whole: Told) =>
      part.animal ? part.animal === whole.animal : part.roots.some((root) => whole.roots.includes(root));
    const areParts = parts?.every((part) => wholes?.some((whole) => isOf(part, whole)));
    const isAll = wholes?.every((whole) => parts?.some((part) => isOf(part, whole)));
    if (areParts && isAll) return [...phrases.slice(0, start), ...phrases.slice(next)];
  }
  return phrases;
}

/** One of what else would be any amount */
const ONE = /^(?:ورك|دبوس|جناح|فخد|سمكه)$/;

const isCounted = ({ words }: MealPhrase): boolean =>
  !words.some(({ isAnew }) => isAnew) &&
  words.some(
    ({ text }) => saysHowMany(text) || isUnit(text) || oneOfTwo(text) !== undefined || ONE.test(text),
  );

type Told = { readonly animal: ReturnType<typeof animalOf>; readonly roots: readonly string[] };

/** The animal that a phrase is of, and the foods that it names. */
function told({ words }: MealPhrase, pantry: Pantry): Told {
  const { rootOf } = foodNames(pantry.foods);
  const food: FoodRecord | undefined = foodNamed(amountIn(textOf(words)).query, pantry)?.food;
  return {
    animal: food ? animalOf(food) : null,
    roots: words.flatMap(({ text }) => (foodWordKind(text, pantry.foods) === 'food' ? rootOf(text) : [])),
  };
}
