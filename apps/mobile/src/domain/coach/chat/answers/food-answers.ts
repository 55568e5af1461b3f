/*
 * Answers messages about food from three sides: advice that depends on the eater's health, figures
 * for a food that is asked about, and the way to the pantry or the meal plan. Each function folds
 * the message, runs its checks in a fixed order and returns undefined where it has nothing to say.
 * What comes out is a reply with a review that names a place or carries the message on as pantry
 * or meal plan text. The patterns at the end are what tells a question about a food from a wish to
 * change the meals.
 */
import type { LocalizedText } from '@velmo/contracts';
import { parsePantryTextLocal, statedAllergies } from '@velmo/nutrition';
import type { AppState } from '../../../../state/app-state';
import { TO_MEAL_PLAN } from '../actions/food-requests';
import { FOOD_SWAP } from '../actions/food-words';
import { OF_PREGNANCY } from '../figures/eater-told';
import {
  fastWhenNursing,
  foodForKidneys,
  foodInPregnancy,
  foodWhenIll,
  goodOfFood,
  insteadOfFood,
  rawFood,
} from '../figures/food-advice';
import { foodAsked } from '../figures/food-facts';
import { fiberEaten, saltEaten } from '../figures/food-figures';
import { foodWithGluten } from '../figures/food-judged';
import { foodsWithNutrient, supplementsForVegan } from '../figures/nutrient-foods';
import { mealAfter } from '../figures/used-up';
import { foldMessage } from '../fold-message';
import { ASKS } from '../heard/asks';
import { isNutritionRequest } from '../nutrition-words';
import { isQuestion } from '../questions';
import { MAY_BE_UNWELL } from '../readers/diary-words';
import { ASKS_WHY } from '../telling';
import { answerToPregnancy } from '../told-pregnancy';
import { asksWhatToCook } from '../wishes/meaning';
import { answer, type CoachAnswer, paragraphs, warn } from './coach-answer';
import type { Heard } from './heard';

/** What a body that is pregnant, ill or short of something should know of the food that is asked about. */
export function foodAdvice(
  { state: kept, eater: state, now }: Pick<Heard, 'state' | 'eater' | 'now'>,
  message: string,
  isOfHealth: boolean,
): CoachAnswer | undefined {
  const folded = foldMessage(message);
  // Kidneys come first, then pregnancy, then illness and gluten. The first that finds something
  // returns, so a message that touches two of them gets only the earlier text. All three go out
  // through warn, which keeps them when another answer takes the place of this one.
  const ofKidneys = foodForKidneys(state, folded, now);
  if (ofKidneys) return warn(ofKidneys, { place: '/food' });
  const ofPregnancy = foodInPregnancy(state, folded, now);
  if (ofPregnancy) {
    // This gets the state as it is kept, while the advice above judges by the eater as the message
    // tells of them. The line is added only where a place comes with it, and that place then goes
    // before /food.
    const told = answerToPregnancy(folded, kept);
    return warn(paragraphs(ofPregnancy, told?.place ? told.line : undefined), {
      place: told?.place ?? '/food',
    });
  }
  const whenIll = fastWhenNursing(state, folded) ?? foodWhenIll(state, folded, now) ?? foodWithGluten(folded);
  if (whenIll) return warn(whenIll, { place: '/food' });
  // An allergy that is told has to be kept, whatever is asked beside it.
  if (statedAllergies(folded).named) return undefined;
  // Where isOfHealth is set, only a message that matches OF_PREGNANCY may still ask for foods with
  // a nutrient. Any other leaves ofNutrient false, skips the chain below as well, and ends in
  // undefined.
  const isForHer = OF_PREGNANCY.test(folded);
  const ofNutrient = (isForHer || !isOfHealth) && foodsWithNutrient(state, folded, now);
  if (ofNutrient) return answer(ofNutrient, { place: '/nutrition-micros' });
  // The first reader with a text wins, so the order decides where a message fits several. These
  // are plain answers without a warning, and may be replaced as a whole.
  const said = isOfHealth
    ? undefined
    : (fiberEaten(state, folded, now) ??
      saltEaten(state, folded, now) ??
      supplementsForVegan(state, folded, now) ??
      rawFood(folded) ??
      mealAfter(state, folded, now) ??
      goodOfFood(state, folded, now) ??
      insteadOfFood(state, folded, now));
  return said && answer(said, { place: '/food' });
}

/** "Is kabsa ok for dinner?" changes no plan: what it holds, and what is left of the day. */
export function foodAsksAbout(message: string, state: AppState, now: string): CoachAnswer | undefined {
  const folded = foldMessage(message);
  // Words of a change win over words of a question: "is it ok without rice" matches both patterns,
  // and is left to other answers because of "without".
  if (MAY_BE_UNWELL.test(folded) || !ASKS_OF_FOOD.test(folded) || ASKS_FOR_FOOD.test(folded))
    return undefined;
  // Whose allergy it is, and what has it, no calories tell.
  if (statedAllergies(message).allergens.length > 0) return undefined;
  const namesFood = parsePantryTextLocal(folded).intent.ingredients.length > 0 || isNutritionRequest(message);
  // A measure is enough without any ingredient being found, as in "3 cups a day, how bad is it". A
  // food that is named counts only where nobody asks what to cook.
  const isAsked = HOW_MANY_OF_IT.test(folded) || (namesFood && !asksWhatToCook(folded));
  const told = isAsked ? foodAsked(state, message, now) : undefined;
  return told && answer(told, { place: '/food' });
}

/** Food has screens of its own. */
export function foodAnswer(message: string): CoachAnswer | undefined {
  const folded = foldMessage(message);
  if (MAY_BE_UNWELL.test(folded)) return undefined;
  const foods = parsePantryTextLocal(folded).intent.ingredients.length;
  const namesFood = foods > 0;
  // A question is no change of the meal plan; "why oats again?" wants one.
  if (isQuestion(folded) && !asksWhatToCook(folded) && !ASKS.test(folded) && !ASKS_WHY.test(folded))
    return undefined;
  const isSwap = FOOD_SWAP.test(folded);
  // Words of having or cooking settle it by themselves. Otherwise the message must be short for
  // the foods it names, and FOR_THE_PLAN guards only this second way.
  const isAtHand =
    AT_HOME.test(folded) ||
    (folded.split(' ').length <= MOST_WORDS_A_FOOD * foods && !FOR_THE_PLAN.test(folded));
  // Asking what to cook leads to the pantry even in a question or a swap. Foods at hand do so only
  // where neither is the case; all else that names food falls through to the meal plan.
  if (namesFood && ((isAtHand && !isSwap && !isQuestion(folded)) || asksWhatToCook(folded)))
    return answer(TO_PANTRY, { pantryText: message });
  return namesFood || isNutritionRequest(message)
    ? answer(TO_MEAL_PLAN, { mealPlanText: message })
    : undefined;
}

/** Who names foods without a word of having them wishes something of the meals. */
const AT_HOME =
  /(?<!\p{L})(?:i have|i'?ve got|i got|got|have|left|leftover|fridge|pantry|cook|make|using|with)(?!\p{L})|عند(?:ي|نا)|معا(?:ي|يا|نا)|لد(?:ي|ينا)|فاضل|باقي|التلاجه|الثلاجه|البيت|المطبخ|ا?طبخ|اعمل/u;
/**
 * "is" or "can i" counts only with a word such as "ok" or "eat" later on the same line, while "how
 * much" or "enough" is enough by itself.
 */
const ASKS_OF_FOOD =
  /(?<!\p{L})(?:(?:is|are|can i|could i|may i|should i)(?!\p{L}).*(?:ok|okay|fine|fit|bad|much|many|have|eat|drink|healthy|allowed)|how (?:much|many|bad)|too much|enough|كام|كم|قد ايه|شحال|قديش|ينفع|عادي|مسموح|كفايه|كتير|كثير|[يت]?بوظ\p{L}*|خرب\p{L}*|دايت(?= *[؟?]))(?!\p{L})/u;
/** "What should I eat with chicken?", "can you put fish in?" */
const ASKS_FOR_FOOD =
  /(?<!\p{L})(?:no|without|where|منين|وين|فين|(?:من غير|بدون)(?! ما)|بلاش|give|add|put|remove|swap|replace|suggest|recommend|what (?:\p{L}+ )?(?:can|could|should|do|to|shall) (?:i )?(?:eat|have|cook|make)|[اتن]?(?:خلي|حط|ضيف|زود|قلل|شيل|بدل|(?<!من )غير|اقترح)\p{L}*|(?:ا?كل|اتعشي|اتغدي|افطر) (?:ايه|ايش|وش|شو))(?!\p{L})/u;
export const HOW_MANY_OF_IT =
  /^\p{N}+ \p{L}{3,} [^\n]*(?:كام|كم) (?:سعر|كالور)|(?<!\p{L})(?:how (?:many|much)|كام|كم|شحال|قديش) (?:(?:cups?|glass(?:es)?|pieces?|slices?|spoons?|plates?) of |كوب|كوبايه|فنجان|استكانه|حته|قطعه|صباع|معلقه|ملعقه|طبق|صحن|رغيف)(?!\p{L})(?! (?:water|مي|ميه|ماء?|مويه))|(?:times|cups|spoons) a day(?!\p{L})[^\n]*how bad|(?<!\p{L})(?:معلقه|معلقتين|ملعقه|ملعقتين|حته|حتتين|قطعه|قطعتين|كوب|كوبين) (?:\p{L}+ ){1,4}?[يته]{0,2}(?:بوظ|خرب)\p{L}*/u;
/**
 * "more eggs" is two words for one food and would pass as a list of what is at home; "more" sends
 * it to the meal plan. No end of word is asked for, so "wants" and "gives" match too.
 */
const FOR_THE_PLAN = /(?<!\p{L})(?:خلي|حط|ضيف|زود|قلل|want|give|less|more)/u;
/**
 * With two foods found, up to six words still read as a bare list: "chicken and rice" has three
 * and passes, a sentence of seven doesn't.
 */
const MOST_WORDS_A_FOOD = 3;

/**
 * The promise to fill in the ingredients is kept by pantryText in the review, so this text has to
 * go out together with it.
 */
const TO_PANTRY: LocalizedText = {
  ar: 'ده سؤال عن الأكل! افتح «أطبخ إيه؟» وهكتبلك المكونات دي هناك.',
  en: "That's a food question! Open “What can I cook?” and I'll fill in these ingredients.",
};
