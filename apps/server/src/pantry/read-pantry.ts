import {
  foodCatalog,
  type PantryReading,
  parsePantryTextLocal,
  resolveFoodPlanTextIntent,
  searchFoodsV2,
} from '@velmo/nutrition';

const MOST_NAMES = 20;
const MOST_CANDIDATES = 3;

/**
 * Reads what somebody has at home by the app's own rules, and looks once more at the words that these leave over: no
 * model, and nothing made up. What a misspelt word may mean is asked, not decided. Throws as the rules do.
 */
export function readPantry(prompt: string, now: string | undefined): PantryReading {
  const { intent, unrecognized } = parsePantryTextLocal(prompt);
  const more = unrecognized.map((word) => ({
    name: word.slice(0, 80),
    quantity: null,
    unit: null,
  }));
  const textIntent = { ...intent, ingredients: [...intent.ingredients, ...more].slice(0, MOST_NAMES) };
  const { resolved, unresolved, ambiguous, excludedFoodIds } = resolveFoodPlanTextIntent(
    textIntent,
    now === undefined ? {} : { now },
  );

  const isFree = (foodId: string) =>
    !excludedFoodIds.includes(foodId) &&
    foodCatalog.some(
      ({ id, allergens }) => id === foodId && intent.allergies.every((each) => allergens[each] === 'absent'),
    );
  const candidates = (name: string) =>
    searchFoodsV2(name, foodCatalog, { limit: MOST_CANDIDATES })
      .map(({ food }) => food.id)
      .filter(isFree);
  const guesses = unresolved.map((word) => {
    const name = [word, withoutAnd(word)].find((form) => candidates(form).length > 0) ?? word;
    return { name, candidateFoodIds: candidates(name) };
  });
  const isGuessed = ({ candidateFoodIds }: (typeof guesses)[number]) => candidateFoodIds.length > 0;
  const known = resolved.filter(({ foodId }) => isFree(foodId));
  return {
    textIntent: { ...textIntent, needsClarification: known.length === 0 },
    resolution: {
      resolved: known,
      unresolved: guesses.filter((guess) => !isGuessed(guess)).map(({ name }) => name),
      ambiguous: [...ambiguous, ...guesses.filter(isGuessed)],
      excludedFoodIds,
    },
  };
}

/** Arabic joins "and" to the next word. */
const withoutAnd = (word: string): string => word.replace(/^و(?=[ء-ي]{3})/, '');
