import type { LocalizedText } from '@velmo/contracts';
import type { AppState } from '../../../../state/app-state';
import { usualExercisesIn } from '../exercise-nicknames';
import { anyOf, everywhere } from '../phrases';
import { livingWith } from '../readers/living-with';
import { joinTexts } from '../reading';
import { likeliestWish } from '../wishes/likeliest-wish';
import { eatenIn, mealFacts } from './food-facts';

/**
 * "Is a bowl of harees too much for dinner?", "does shawarma make you fat?": what the food holds that somebody asks about,
 * and how that counts. Undefined where no food is surely named, and where something else is asked.
 */
export function foodJudged(state: AppState, question: string, now: string): LocalizedText | undefined {
  const isOfWeight = MAKES_FAT.test(question);
  const isOfAmount = IS_IT_FINE.test(question);
  if (!isOfWeight && !isOfAmount) return undefined;
  if (OF_ANOTHER_MATTER.test(question) || hasOwnAnswer(question)) return undefined;
  if (livingWith(question).length > 0 || usualExercisesIn(question).length > 0) return undefined;
  const eaten = eatenAsked(
    state,
    question.replace(everywhere(HOW_OFTEN), ' ').replace(everywhere(MAKES_FAT), ' '),
    now,
  );
  const facts = mealFacts(state, question, now, eaten);
  if (!facts) return undefined;
  if (isOfWeight) return joinTexts([facts, NO_FOOD_ALONE]);
  const energyKcal = eaten.reduce((sum, each) => sum + each.energyKcal, 0);
  // How much water or coffee is enough isn't told by what it holds.
  if (energyKcal < LEAST_KCAL) return undefined;
  if (IS_EATEN.test(question)) return joinTexts([facts, IS_OVER]);
  return joinTexts([facts, energyKcal <= KCAL_OF_MEAL ? AS_A_MEAL : MORE_THAN_A_MEAL]);
}

/** Talk around a question may hide its food: then each sentence is read by itself. */
function eatenAsked(state: AppState, question: string, now: string): ReturnType<typeof eatenIn> {
  const all = eatenIn(state, question, now);
  const sentences = question.split(/[.؟?!\n،,]+/).filter((each) => each.trim() !== '');
  if (all.length > 0 || sentences.length < 2) return all;
  return sentences.map((each) => eatenIn(state, each, now)).find((eaten) => eaten.length > 0) ?? [];
}

const LEAST_KCAL = 20;
const KCAL_OF_MEAL = 750;

const MAKES_FAT =
  /(?<!\p{L})(?:fattening|(?:make|makes|making|get|gain) (?:\p{L}+ )?(?:fat|weight)|ك?[بيتن]{0,2}(?:تخن|سمن|غلظ)(?:ني|ش)?)(?!\p{L})/u;
const TOO_MUCH =
  /(?<!\p{L})(?:too (?:much|many)|enough|كتيره?|كثيره?|وايد|واجد|بزاف|هواي|[بيت]{0,2}كفي|كفايه)(?!\p{L})/u;
const IS_IT_FINE = anyOf(
  TOO_MUCH,
  /(?<!\p{L})(?:(?:is|are|was|it'?s|that)(?!\p{L})[^.,\n]* (?:ok|okay|fine|bad|allowed|good)|how bad|(?:ruin|destroy|break|mess)(?:s|ed|ing|es)?|(?:can|could|may|should) i (?:still |just )?(?:eat|have|drink|get))(?!\p{L})/u,
  /(?<!\p{L})(?:ينفع|عادي|مسموح\p{L}*|غلط|تمام|ب?[يت]?(?:بوظ|خرب)\p{L}*|بوظت|خربت|[انب]{0,2}قدر (?:ا|ن)(?:ا?كل|شرب))(?!\p{L})/u,
);
const IS_EATEN =
  /(?<!\p{L})(?:i (?:just )?(?:ate|had|drank)|^(?:just )?(?:ate|had|drank)|و?(?:ا?كلت|شربت|تغديت|تعشيت|فطرت|ضربت))(?!\p{L})/u;
const HOW_OFTEN =
  /(?<!\p{L})(?:(?:once|twice|\p{N} times|one time|every|each)(?: (?:a|per|every|each|one|in|the))* (?:week|day|month|morning|night)|(?:كل|مره|مرتين|\p{N} مرات)(?: (?:في|ف|كل))* (?:ال|بال|فال)?(?:اسبوع|يوم|شهر))(?!\p{L})/u;
/** What to eat and how to cook it, who has to ask a doctor, and who wants to make up for a meal. */
const OF_ANOTHER_MATTER = anyOf(
  /(?<!\p{L})(?:make up for|skip\p{L}*|starv\p{L}*|compensat\p{L}*|burn\p{L}*|punish\p{L}*|guilt\p{L}*|hate|asham\p{L}*|puk\p{L}*)(?!\p{L})|(?:بدون|من غير|بلا) اكل|(?<!\p{L})(?:[اهب]{0,2}(?:عوض|حرق|عاقب)\p{L}*|[بم]{0,2}[اي]?كره\p{L}*|ذنب|م[اه]?ا?كلش)(?!\p{L})/u,
  /(?<!\p{L})(?:diabet\p{L}*|metformin|pregnan\p{L}*|breastfeed\p{L}*|allerg\p{L}*|intoleran\p{L}*|baby|kids?|son|daughter|raw|salt\p{L}*|sodium|kidneys?|expired|spoiled|medicine|pills?|instead|replace|swap|recipe|cook|fast(?:ing)?|what (?:\p{L}+ )?(?:can|could|should|do|to|shall) (?:i )?(?:eat|have|cook|make))(?!\p{L})/u,
  /(?<!\p{L})(?:سكري|سكر نوع|جلوكوفاج|انسولين|حامل|رضاعه|حساسي\p{L}*|ابني|بنتي|طفلي?|رضيع\p{L}*|(?:ال)?بيبي|ني|نيه|ملح|مالحه?|(?:ال)?كل(?:ي|يه|يتي|اوي)|منتهي\p{L}*|دوا\p{L}*|بدل|بدال|مكان|[اتن]?طبخ|وصفه|صايمه?|صيام|(?:ا?كل|اتعشي|اتغدي|افطر) (?:ايه|ايش|وش|شو))(?!\p{L})/u,
);

/** Coffee, fruit, eggs and the like have answers of their own, and so has when to eat. */
function hasOwnAnswer(question: string): boolean {
  const { wish, score } = likeliestWish(question);
  const least = TOO_MUCH.test(question) ? AS_EXAMPLES_ARE : NEARLY_SO;
  return /^talk:ask:/.test(wish) && !OF_ANY_FOOD.test(wish) && score >= least;
}
const OF_ANY_FOOD = /^talk:ask:(?:fattening|cheatday|eatout|healthyfood|logging|lighterfood|lateeating)$/;
const AS_EXAMPLES_ARE = 0;
const NEARLY_SO = -0.3;

const NO_FOOD_ALONE: LocalizedText = {
  ar: 'مفيش أكلة بتزوّد الوزن لوحدها، المهم أكل اليوم كله.',
  en: 'No single food makes you gain weight: what counts is the whole day.',
};
const AS_A_MEAL: LocalizedText = {
  ar: 'عادي، دي كمية وجبة أو أقل.',
  en: "That's fine: it's no more than a normal meal.",
};
const MORE_THAN_A_MEAL: LocalizedText = {
  ar: 'دي أكتر من وجبة عادية: خد نص الكمية، أو خلّي الوجبة اللي بعدها أخف.',
  en: "That's more than a normal meal: have half of it, or make your next meal lighter.",
};
const IS_OVER: LocalizedText = {
  ar: 'مفيش وجبة بتبوّظ حاجة لوحدها. كمّل أكلك عادي.',
  en: 'No single meal ruins anything. Eat your next one as usual.',
};
