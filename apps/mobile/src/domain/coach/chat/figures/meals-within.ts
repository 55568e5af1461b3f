/*
 * Suggests up to three foods that fit a calorie limit. The limit is a number from the question or,
 * where none is told, what is left of today. The question and the hour choose the meal slot; the
 * allowed foods are then filtered by slot, cuisine, energy, protein and grade, sorted, and thinned
 * to one per main ingredient. It gives undefined when the question is about something else or
 * nothing fits.
 */
import type { LocalizedText, MealSlot } from '@velmo/contracts';
import { defaultServingGrams, type FoodRecord, gradeFood, mainIngredientOf } from '@velmo/nutrition';
import type { AppState } from '../../../../state/app-state';
import { allowedFoods } from '../../../nutrition/foods/allowed-foods';
import { slotNow } from '../../../nutrition/meals/slot-now';
import { nutritionPrefs } from '../../../nutrition/preferences';
import { filledText } from '../../lines/filled-text';
import { anyOf } from '../phrases';
import { COMMAS, joinTexts } from '../reading';
import { nameOf } from './food-facts';
import { kcalLeftToday } from './food-figures';
import { WHAT_TO_EAT } from './used-up';

/** "I have 320 kcal left, what's for lunch?", "a dinner of 400 calories": what people eat there that holds no more. */
export function mealsWithin(eater: AppState, question: string, now: string): LocalizedText | undefined {
  // Zero stands for "no number told", which the next line relies on.
  const told = Number(KCAL.exec(question)?.[1] ?? 0);
  // A told number wins: what is left of the day is worked out only without one.
  const leftKcal = told === 0 && WHAT_IS_LEFT.test(question) ? kcalLeftToday(eater, now) : undefined;
  const limitKcal = Math.round(leftKcal ?? told);
  const isOfMeal = [WHAT_TO_EAT, A_MEAL, WANTS_TO_EAT].some((said) => said.test(question));
  if (!eater.nutritionEnabled || !isOfMeal || OF_ANOTHER_MATTER.test(question)) return undefined;
  // The lower bound also catches questions with neither a number nor a known remainder, as their
  // limit is 0. The upper bound looks at the told number alone, so a large remainder of the day
  // still gets an answer.
  if (limitKcal < LEAST_KCAL || told > MOST_KCAL) return undefined;
  const asked = SLOTS.find(([said]) => said.test(question))?.[1] ?? slotNow(eater, now);
  // A lunch of 150 kcal is looked for among the snacks, with their roles and no protein minimum.
  const slot = limitKcal < LEAST_MEAL_KCAL ? 'snack' : asked;
  const { roles, proteinG: leastProteinG } = slot === 'snack' ? SNACK : MEAL;
  const { country, cuisines } = nutritionPrefs(eater, now);
  // A food without meta drops out here. One that has a cuisine must belong to a cuisine of the
  // user's or to their country; one without a cuisine passes for everybody.
  const isMeal = ({ meta, countryCodes }: FoodRecord) =>
    meta?.slots.includes(slot) &&
    (!meta.cuisine || cuisines.includes(meta.cuisine) || countryCodes.includes(country)) &&
    meta.roles.some((role) => roles.includes(role));
  // The energy has a floor as well as a ceiling. For 320 kcal it runs from 192 to 320. For 1100
  // kcal the floor is taken from 800, so it runs from 480 to 1100 and ordinary plates still
  // qualify.
  const meals = allowedFoods(eater, now)
    .filter(isMeal)
    .map((food) => ({
      food,
      energyKcal: inServing(food, 'energyKcal'),
      proteinG: inServing(food, 'proteinG'),
    }))
    .filter(
      ({ energyKcal, proteinG }) =>
        energyKcal <= limitKcal &&
        energyKcal >= LEAST_SHARE * Math.min(limitKcal, LARGE_MEAL_KCAL) &&
        proteinG >= leastProteinG,
    )
    .filter(({ food }) => ['A', 'B'].includes(gradeFood(food).grade ?? ''))
    .sort(
      (one, other) =>
        (other.food.meta?.popular ?? 0) - (one.food.meta?.popular ?? 0) || other.proteinG - one.proteinG,
    );
  // Runs parallel to meals, place by place, so neither list may be sorted or filtered on its own
  // before the next line.
  const kinds = meals.map(({ food }) => mainIngredientOf(food) ?? food.meta?.group);
  // Keeps the first food of each kind. As the list is sorted by now, that is the most popular one,
  // or the one with more protein among equals. Foods without a kind share one place.
  const named = meals.filter((_, place) => kinds.indexOf(kinds[place]) === place).slice(0, MOST_NAMED);
  if (named.length === 0) return undefined;
  return filledText(leftKcal === undefined ? WITHIN : WITHIN_LEFT, {
    limitKcal,
    meals: joinTexts(
      named.map(({ food, energyKcal }) => filledText(SO_MUCH, { food: nameOf(eater, food), energyKcal })),
      COMMAS,
    ),
  });
}

/**
 * 150 kcal per 100 g in a serving of 250 g makes 375. A missing nutrient counts as 0; for energy
 * that fails the floor above.
 */
const inServing = (food: FoodRecord, nutrient: 'energyKcal' | 'proteinG'): number =>
  ((food.nutrientsPer100g[nutrient] ?? 0) * defaultServingGrams(food)) / 100;

/**
 * The lookbehind refuses a number that starts inside another: "1,200 calories" gives no match
 * here, instead of 200.
 */
const KCAL =
  /(?<![\p{N}.,])(\p{N}{2,4}) ?(?:k?cals?|calories?|calorie|(?:ال)?سعر\p{L}*|كالوري\p{L}*)(?!\p{L})/u;
/** "With the calories I have left". */
const WHAT_IS_LEFT =
  /(?<!\p{L})(?:(?:calories|kcals?) (?:\p{L}+ ){0,3}(?:left|remaining)|(?:remaining|rest of my) (?:calories|kcals?)|ب?(?:ال)?سعرات\p{L}* (?:اللي |ال)?(?:فاضل|باقي|متبقي)\p{L}*|ب?(?:فاضل|باقي|متبقي)\p{L}* (?:من )?(?:ال)?سعرات\p{L}*)(?!\p{L})/u;
/** "A lunch of", "dinner under". */
const A_MEAL = anyOf(
  /(?<!\p{L})(?:breakfast|lunch|dinner|supper|snack|meal|dish|recipe)s?(?: idea| ideas)?(?: (?:of|with|under|below|within|for|around|about|at|most|max|less|than|only|up|to|that|has|is))* \p{N}|\p{N} ?(?:k?cal|calories?)(?: \p{L}+)? (?:breakfast|lunch|dinner|supper|snack|meal)/u,
  /(?<!\p{L})(?:ال)?(?:فطار|فطور|غدا|غداء|عشا|عشاء|سناك|وجبه|ا?كله|حاجه)(?: (?:خفيفه?|فيها?|ب|اقل|من|تحت|في|حدود|حوالي|مش|اكتر|بس|ما|يزيد|تزيد|عن|علي|قد))* ?ب?\p{N}/u,
);
/** "What do I make of them for dinner?", and who is hungry. */
const WANTS_TO_EAT =
  /(?<!\p{L})(?:hungry|starving|و?جعانه?|[انب]?(?:كل|اكل|تعشي|تغدي|فطر|تسحر) \p{L}+ (?:ايه|ايش|وش|شو|شنو))(?!\p{L})/u;
/** What is eaten already, what a day should hold, and what is burned. */
const OF_ANOTHER_MATTER = anyOf(
  /(?<!\p{L})(?:ate|had|eaten|burn\p{L}*|(?:a|per|every|each) day|daily|target|goal|how many)(?!\p{L})/u,
  /(?<!\p{L})(?:[اي]?كلت|اتغديت|اتعشيت|فطرت|[اتني]?حرق\p{L}*|في اليوم|باليوم|كل يوم|يوميا|هدف\p{L}*|كام|كم)(?!\p{L})/u,
);
/**
 * The first match counts, so "lunch or dinner" is answered for lunch.
 */
const SLOTS: readonly (readonly [RegExp, MealSlot])[] = [
  [/breakfast|(?<!\p{L})[اتن]?(?:ال)?(?:فطر|فطار|فطور)(?!\p{L})/u, 'breakfast'],
  [/lunch|(?<!\p{L})[اتن]?(?:ال)?(?:تغدي|غدا)(?!\p{L})/u, 'lunch'],
  [/dinner|supper|(?<!\p{L})[اتن]?(?:ال)?(?:تعشي|عشا)(?!\p{L})/u, 'dinner'],
  [/snack|سناك/u, 'snack'],
];

/**
 * What a food must be for its slot: one of the roles, and at least this much protein in a serving.
 */
type Kind = { readonly roles: readonly string[]; readonly proteinG: number };
const MEAL: Kind = { roles: ['complete', 'main', 'soup'], proteinG: 10 };
const SNACK: Kind = { roles: ['snack', 'fruit', 'dairy'], proteinG: 0 };
/** What has fewer is a snack at any hour. */
const LEAST_MEAL_KCAL = 200;
/**
 * Above this a told number is taken for no single meal.
 */
const MOST_KCAL = 1200;
const LEAST_KCAL = 50;
/**
 * Stops the energy floor from growing with the limit; it never rises above 0.6 × 800 = 480 kcal.
 */
const LARGE_MEAL_KCAL = 800;
/** Nobody is full of a tenth of it. */
const LEAST_SHARE = 0.6;
const MOST_NAMED = 3;

const WITHIN: LocalizedText = {
  ar: 'في حدود {limitKcal} سعرة: {meals}. لو لسه جعان، زوّد خضار.',
  en: 'Within {limitKcal} kcal: {meals}. Still hungry? Add vegetables.',
};
const WITHIN_LEFT: LocalizedText = {
  ar: 'فاضلك النهارده {limitKcal} سعرة. مثلاً: {meals}. لو لسه جعان، زوّد خضار.',
  en: 'You have {limitKcal} kcal left today. For example: {meals}. Still hungry? Add vegetables.',
};
/**
 * Filled once for each named food, before the results are joined with commas into {meals}.
 */
const SO_MUCH: LocalizedText = { ar: '{food} ({energyKcal})', en: '{food} ({energyKcal})' };
