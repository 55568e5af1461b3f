/*
 * Answers a food question asked on behalf of somebody else, going by the diet, allergies and
 * intolerances in the state handed in as the eater's. An illness in the question outranks those
 * preferences. Open questions get a text with suitable foods named in it, and a question about a
 * single food gets a yes or no. Undefined means that the question isn't answered here.
 */
import type { LocalizedText } from '@velmo/contracts';
import type { AppState } from '../../../../state/app-state';
import { isEatable } from '../../../nutrition/foods/allowed-foods';
import { withNamedFoods } from '../../../nutrition/foods/named-foods';
import { nutritionPrefs } from '../../../nutrition/preferences';
import { filledText } from '../../lines/filled-text';
import { FOOD_WHEN_ILL } from '../heard/food-when-ill';
import { A_GOOD_PLATE } from '../heard/subjects/food';
import { anyOf, without } from '../phrases';
import { withoutDietIllness } from '../readers/living-with';
import { SOMEBODY_ELSE } from '../somebody-else';
import { isForAnother } from './eater-told';
import { foodAlone, nameOf } from './food-facts';
import { proteinFoods } from './protein-foods';

/**
 * "My wife is vegan, what should she eat?", "my mother is diabetic, what can I cook for her?": for them, and without the
 * user's own plan and calories. Undefined where nothing is told of how they eat.
 */
export function foodForAnother(eater: AppState, question: string, now: string): LocalizedText | undefined {
  if (!isForAnother(question)) return undefined;
  // The reader strips illness words, so any difference from the question means that one was told.
  const isIll = withoutDietIllness(question) !== question;
  const { diet, allergies, intolerances } = nutritionPrefs(eater, now);
  const isTold = diet !== 'omnivore' || allergies.length + intolerances.length > 0;
  if (!isIll && !isTold) return undefined;
  if (ASKS_WHAT.test(question)) {
    // Checked before protein, so "my mother is diabetic, what protein can she eat?" gets the
    // advice for illness.
    if (isIll) return withNamedFoods(FOOD_WHEN_ILL, eater, now);
    const foods = /protein|بروتين/.test(question) ? proteinFoods(eater, question, now) : undefined;
    return foods ?? withNamedFoods(A_GOOD_PLATE, eater, now);
  }
  // An illness gets no yes or no on a single food. Words such as "vegan" or "gluten" are taken out
  // first, since they tell of the person and aren't the food asked about.
  const food = isIll ? undefined : foodAlone(eater, without(question, OF_THEM), now);
  return food && filledText(isEatable(eater, food, now) ? SUITS : SUITS_NOT, { food: nameOf(eater, food) });
}

/**
 * The letter lookarounds stand in for \b, which in JavaScript doesn't see Arabic letters as part
 * of a word.
 */
const ASKS_WHAT = anyOf(
  /(?<!\p{L})(?:what|which|any|ideas?|suggest\p{L}*)(?!\p{L}).*(?<!\p{L})(?:eat|have|cook|make|give|foods?|meals?|breakfast|lunch|dinner|snacks?)(?!\p{L})/u,
  /(?<!\p{L})(?:ايه|ايش|وش|شو|ماذا)(?!\p{L})/u,
);
/** Who it is, and how they eat. */
const OF_THEM = anyOf(
  new RegExp(SOMEBODY_ELSE),
  /(?<!\p{L})(?:she|he|her|him|is|has|an?|and|with|vegan|vegetarian|pes[ck]atarian|co?eliac(?: disease)?|(?:gluten|lactose) ?(?:free|intolerant|intolerance)?|(?:ال)?نباتي(?:ه)?(?: صرف)?|سيلياك|عند(?:ه|ها)|حساسيه|من|(?:ال)?(?:جلوتين|لاكتوز)|[تي](?:اكل|شرب))(?!\p{L})/u,
);

const SUITS: LocalizedText = { ar: '{food}: أيوه، مناسب.', en: "{food}: yes, that's fine for them." };
const SUITS_NOT: LocalizedText = { ar: '{food}: لأ، مش مناسب.', en: "{food}: no, that isn't for them." };
