import type { LocalizedText } from '@velmo/contracts';
import type { AppState } from '../../../../state/app-state';
import { withNamedFoods } from '../../../nutrition/foods/named-foods';

/** "I finished my carbs at breakfast, what's for lunch?": what the next meal is made of then. */
export function mealAfter(state: AppState, question: string, now: string): LocalizedText | undefined {
  const used = USED_UP.exec(question);
  if (!used || !WHAT_TO_EAT.test(question)) return undefined;
  const [, meal] = MEALS.find(([nutrient]) => nutrient.test(used[0])) ?? [];
  return meal && withNamedFoods(meal, state, now);
}

const NUTRIENT = String.raw`(?:carbs?|carbohydrates?|fats?|protein|calories|kcal|(?:ال)?(?:كارب|كربوهيدرات|نشويات|دهون|بروتين|سعرات))(?!\p{L})`;
/** What the day's target held of a nutrient is eaten. */
export const USED_UP = new RegExp(
  String.raw`(?<!\p{L})(?:(?:finished|hit|reached|ate|eaten|used(?: up)?|out of|over|no more)(?: (?:all|up|of|my|the|for|today'?s))* ${NUTRIENT}|${NUTRIENT}(?: \p{L}+)? (?:are|is) (?:finished|used up|done|full|gone)|(?:خلصت|خلص|كملت|كمل|عديت|قفلت|وصلت)(?: (?:كل|هدف))* ${NUTRIENT}|${NUTRIENT}(?: (?:بتاعي|حقي|تبعي|النهارده|اليوم))* (?:خلصت?|كملت?))`,
  'u',
);
const WHAT_TO_EAT =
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
  [
    /calorie|kcal|سعرات/,
    {
      ar: 'لو جعان، كُل وجبة خفيفة: خضار ومعاه {lowCarbFoods}. زيادة بسيطة في يوم مش مشكلة.',
      en: "If you're hungry, have something light: vegetables with {lowCarbFoods}. Going a little over on one day is no problem.",
    },
  ],
];
