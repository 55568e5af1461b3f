/*
 * Spots a question from someone who has used up a nutrient for the day and wants to know whether
 * or what to eat next, and answers with a fitting kind of meal. Two things have to be in the text:
 * a phrase that matches USED_UP and a question about eating. The phrase then picks the meal from
 * MEALS, and a yes or no goes before it where one was asked for. Undefined means that the question
 * is about something else.
 */
import type { LocalizedText } from '@velmo/contracts';
import type { AppState } from '../../../../state/app-state';
import { withNamedFoods } from '../../../nutrition/foods/named-foods';
import { LIGHT_MEAL } from '../../../nutrition/targets/past-target';
import { joinTexts } from '../reading';

/** "I finished my carbs at breakfast, what's for lunch?": what the next meal is made of then. */
export function mealAfter(state: AppState, question: string, now: string): LocalizedText | undefined {
  const used = USED_UP.exec(question);
  const isWhether = WHETHER_TO_EAT.test(question) && /[?؟]|(?<!\p{L})(?:ولا|or)(?!\p{L})/u.test(question);
  if (!used || !(isWhether || WHAT_TO_EAT.test(question))) return undefined;
  const [, meal] = MEALS.find(([nutrient]) => nutrient.test(used[0])) ?? [];
  if (!meal) return undefined;
  const verdict = isWhether && !WHAT_TO_EAT.test(question) ? [WITHOUT.test(question) ? DO_EAT : YES] : [];
  // The line for carbs still has {lowCarbFoods} in it at this point, so the text goes through
  // withNamedFoods last.
  return withNamedFoods(joinTexts([...verdict, meal]), state, now);
}

/** "So no dinner?", "can I still eat?" Whoever names a food asks about that. */
const WHETHER_TO_EAT =
  /(?<!\p{L})(?:dinner|supper|lunch|snack|hungry|starve|[هح]?[اتن]?(?:تعش[يا]|تغد[يا]|تسحر)ش?|عشا|غدا|جعانه?)(?!\p{L})|(?<!\p{L})(?:eat|[هح]?[اتن]?ا?كلش?)(?: (?:something|anything|more|again|today|now|حاجه|تاني|النهارده|دلوقتي))*(?= *(?:[?؟,،.]|$|ولا|or))/u;
const WITHOUT =
  /(?<!\p{L})(?:no|not|skip|without|starve|مش|مو|ما|من غير|بدون|بلا|بلاش|[اتن]?فوت|جعانه?)(?!\p{L})(?! لا)/u;
const YES: LocalizedText = { ar: 'أيوه.', en: 'Yes.' };
const DO_EAT: LocalizedText = { ar: 'لأ، ما تفوّتش أكلك.', en: "No, don't skip it." };

/**
 * Kept raw because it is pasted into USED_UP as source, where the backslashes have to survive. The
 * lookahead at its end keeps "fat" from matching in "fatty". A word added here needs a row in
 * MEALS that matches it, or mealAfter gives up.
 */
const NUTRIENT = String.raw`(?:carbs?|carbohydrates?|fats?|protein|calories|kcal|(?:ال)?(?:كارب|كربوهيدرات|نشويات|دهون|بروتين|سعرات)ي?)(?!\p{L})`;
/** What the day's target held of a nutrient is eaten. */
export const USED_UP = new RegExp(
  String.raw`(?<!\p{L})(?:(?:finished|hit|reached|ate|eaten|used(?: up)?|out of|over|no more)(?: (?:all|up|of|my|the|for|today'?s))* ${NUTRIENT}|${NUTRIENT}(?: \p{L}+)? (?:are|is) (?:finished|used up|done|full|gone)|(?:خلصت|خلص|كملت|كمل|عديت|قفلت|وصلت)(?: (?:كل|هدف))* ${NUTRIENT}|${NUTRIENT}(?: (?:بتاعي|حقي|تبعي|النهارده|اليوم))* (?:خلصت?|كملت?))`,
  'u',
);
/**
 * Like the other patterns, it is written in lower case and has no flag for case, so the question
 * has to come in lower case. Without a g flag it keeps no position between calls and can be
 * shared.
 */
export const WHAT_TO_EAT =
  /(?<!\p{L})(?:what|which)(?!\p{L}).*(?:eat|have|breakfast|lunch|dinner|snack)|(?<!\p{L})[انب]?(?:كل|اكل|تعشي|تغدي|فطر|تسحر) (?:ايه|ايش|وش|شو|شنو)(?!\p{L})|(?<!\p{L})(?:ايش|وش|شو|شنو|ماذا) (?:ا?كل|ا?تعشي|ا?تغدي|ا?فطر)(?!\p{L})/u;

const MEALS: readonly (readonly [RegExp, LocalizedText])[] = [
  [
    /carb|كارب|كربوهيدرات|نشويات/,
    {
      ar: 'طالما الكارب خلص، كمّل يومك بخضار وبروتين، وخفّف العيش والرز. مثلاً: {lowCarbFoods}.',
      en: 'With your carbs used up, have mostly vegetables and protein for the rest of the day, and go easy on bread and rice. For example: {lowCarbFoods}.',
    },
  ],
  [
    /fat|دهون/,
    {
      ar: 'طالما الدهون خلصت، كُل حاجة مسلوقة أو مشوية من غير زيت ولا سمنة، وجنبها خضار.',
      en: 'With your fat used up, have something boiled or grilled without oil or ghee, and vegetables with it.',
    },
  ],
  [
    /protein|بروتين/,
    {
      ar: 'طالما البروتين كمل، كُل اللي نفسك فيه على قد السعرات الفاضلة، وكتّر الخضار.',
      en: 'With your protein done, eat what you like within the calories you have left, with plenty of vegetables.',
    },
  ],
  [/calorie|kcal|سعرات/, LIGHT_MEAL],
];
