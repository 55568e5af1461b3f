import {
  type Allergen,
  allergenSchema,
  type FoodPlanTextIntent,
  foodPlanTextIntentSchema,
} from '@velmo/contracts';
import { foodCatalog } from '../built-in/base-foods';
import type { FoodRecord } from '../foods/food';
import { normalizeKeepingDecimals } from '../search/normalize-keeping-decimals';
import { allergensNamed } from './allergen-words';
import { speaksOfAllergy } from './allergy-words';
import { type FoodPhrase, foodPhraseAt } from './food-phrases';
import { cuisineIn, mealNumbers, mealTypeIn, safetyFlagsIn, wantsPantryOnly } from './meal-wishes';
import { walkPantry } from './pantry-walk';
import { parseNumber, unitOf } from './pantry-words';
import { withoutTomorrow } from './refusal-words';
import { refusedFoods } from './refusals';
import { statedAllergies } from './stated-allergies';

export type PantryTextReading = {
  readonly intent: FoodPlanTextIntent;
  /** Words that the reader couldn't place. */
  readonly unrecognized: readonly string[];
};

/** What is longer isn't read to its end. */
export const MAX_PANTRY_TEXT = 1000;
const MAX_NAMES = 20;
const WHICH_INGREDIENTS = 'Which ingredients do you have? / إيه المكونات اللي عندك؟';
const BREAD = 'عيش';
const LOAF = /^و?(?:رغيف|رغيفين|ارغفه)$/;
const FREE_FROM = /\b(?:gluten|wheat|dairy|milk|nut|peanut|egg|soy) free\b/g;
/** Whole groups of foods, which no single food stands for. */
const FOOD_GROUPS = /^(?:و?ال)?(?:gluten|dairy|lactose|nuts|seafood|جلوتين|البان|لاكتوز|مكسرات)$/;

/**
 * Reads what somebody has at home and wishes of a meal, as in "عندي ٢ كيلو رز و٣ بيضات، من غير لبن". Throws where an
 * amount or a name is beyond what the intent may hold.
 */
export function parsePantryTextLocal(
  text: string,
  { foods = foodCatalog }: { readonly foods?: readonly FoodRecord[] } = {},
): PantryTextReading {
  const said = withAmountsApart(withoutTomorrow(text.slice(0, MAX_PANTRY_TEXT)));
  const folded = normalizeKeepingDecimals(said);
  const { allergies, excluded, rest } = avoidedIn(said, folded, foods);
  const wishes = mealNumbers(rest);

  const { ingredients, unrecognized } = walkPantry({
    words: pantryWords(wishes.rest, foods),
    foods,
    isWanted: (food) => !excluded.includes(food.phrase) && isFreeOf(allergies, food, foods),
  });
  const needsClarification = ingredients.length === 0;
  const intent = foodPlanTextIntentSchema.parse({
    ingredients: ingredients.slice(0, MAX_NAMES),
    pantryOnly: wantsPantryOnly(folded),
    mealType: mealTypeIn(wishes.rest),
    ...wishes.numbers,
    allergies,
    excludedIngredients: excluded.slice(0, MAX_NAMES),
    cuisine: cuisineIn(wishes.rest),
    needsClarification,
    clarification: needsClarification ? WHICH_INGREDIENTS : null,
    safetyFlags: safetyFlagsIn(folded),
  });
  return { intent, unrecognized: [...new Set(unrecognized)].slice(0, MAX_NAMES) };
}

/** "بيض ٣، عيش ٢" and "tomatoes, 3 large eggs": folding loses the comma that keeps an amount with its food. */
function withAmountsApart(text: string): string {
  const parts = text.replace(/(?<=[\d٠-٩])[,،](?=[\d٠-٩]{1,2}(?![\d٠-٩]))/g, '.').split(/[,،\n]/);
  return parts.reduce((said, part) => {
    const besideComma = [/\S+\s*$/.exec(said), /^\s*\S+/.exec(part)];
    return `${said}${besideComma.some((word) => word && isOfAmount(word[0])) ? ' و ' : ', '}${part}`;
  });
}

const isOfAmount = (word: string): boolean => {
  const folded = normalizeKeepingDecimals(word);
  return /^\d/.test(folded) || parseNumber(folded) !== undefined || unitOf(folded) !== undefined;
};

type Avoided = {
  readonly allergies: readonly Allergen[];
  readonly excluded: readonly string[];
  /** The folded text without them. */
  readonly rest: string;
};

function avoidedIn(said: string, folded: string, foods: readonly FoodRecord[]): Avoided {
  const stated = statedAllergies(said);
  const { refused, rest } = refusedFoods(stated.rest, foods);
  // "عندي حساسية ومش باكل لبن" leaves it to what is refused.
  const isOpen = speaksOfAllergy(stated.rest);
  const groups = refused.filter((name) => isOpen || FOOD_GROUPS.test(name));
  const meant = allergensNamed([...groups, ...(folded.match(FREE_FROM) ?? [])].join(' … '));
  return {
    allergies: allergenSchema.options.filter(
      (allergen) => stated.allergens.includes(allergen) || meant.includes(allergen),
    ),
    excluded: [...new Set([...stated.foods, ...refused])],
    rest: rest.replace(FREE_FROM, ' '),
  };
}

/** "200g" are two words, and a loaf is one of bread. */
function pantryWords(text: string, foods: readonly FoodRecord[]): string[] {
  const words = text
    .replace(/(?<=\d)(?=[a-zء-ي])/g, ' ')
    .replace(/yoghurt/g, 'yogurt')
    .split(' ')
    .filter(Boolean);
  if (!foodPhraseAt([BREAD], 0, foods)) return words;
  return words.flatMap((word, at) =>
    LOAF.test(word) && foodPhraseAt(words, at + 1, foods) === undefined ? [word, BREAD] : [word],
  );
}

/** A food that says nothing of an allergen may hold it. */
function isFreeOf(
  allergies: readonly Allergen[],
  { foodId }: FoodPhrase,
  foods: readonly FoodRecord[],
): boolean {
  const food = allergies.length > 0 ? foods.find(({ id }) => id === foodId) : undefined;
  return !food || allergies.every((allergen) => food.allergens[allergen] === 'absent');
}
