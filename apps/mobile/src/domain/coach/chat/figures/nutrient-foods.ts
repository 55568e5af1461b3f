/*
 * Tells which foods bring a nutrient, and which supplements matter to a vegan. Each nutrient has a
 * pattern and its texts in one table; the texts of those that a question names are joined, and
 * withNamedFoods gets them together with the user's state to deal with the gaps for foods. Protein
 * goes to a function of its own. Questions about pills, amounts or the gym are turned away first.
 */
import type { LocalizedText } from '@velmo/contracts';
import type { AppState } from '../../../../state/app-state';
import { withNamedFoods } from '../../../nutrition/foods/named-foods';
import { nutritionPrefs } from '../../../nutrition/preferences';
import { NO_B12_IN_PLANTS, VITAMIN_D_FROM_SUN } from '../../../nutrition/reviews/nutrient-notes';
import { FIRST_MONTHS_QUESTIONS } from '../heard/subjects/first-months-questions';
import { CALCIUM_FOODS, FIBER_FOODS, IRON_FOODS } from '../heard/subjects/first-week-questions';
import { PRACTICAL_QUESTIONS } from '../heard/subjects/practical-questions';
import { anyOf } from '../phrases';
import { joinTexts } from '../reading';
import { likeliestWish } from '../wishes/likeliest-wish';
import { proteinFoods } from './protein-foods';

/** "Where do I get B12?": foods with the nutrient that is asked about, of those that the user may eat. */
export function foodsWithNutrient(state: AppState, question: string, now: string): LocalizedText | undefined {
  // Has to come first: "how much iron" and "iron plates" name a nutrient too, and would otherwise
  // get a list of foods.
  if (OF_ANOTHER_MATTER.test(question)) return undefined;
  // Protein has no entry in the table below, so such a question would end as undefined further
  // down.
  if (PROTEIN_FOODS_ALONE.test(question)) return proteinFoods(state, question, now);
  // A message that is nothing but the nutrient, such as "zinc?", needs no words that ask for
  // sources. "Zinc and iron" is not alone, since taking out either one leaves letters behind.
  const isAlone = NUTRIENTS.some(([nutrient]) => !/\p{L}/u.test(question.replace(nutrient, ' ')));
  if (!ASKS_FOR_SOURCES.test(question) && !isAlone) return undefined;
  // Several nutrients may be asked about at once. Their texts follow the order of the table, not
  // that of the question.
  const asked = NUTRIENTS.filter(([nutrient]) => nutrient.test(question)).flatMap(([, ...texts]) => texts);
  return asked.length === 0 ? undefined : withNamedFoods(joinTexts(asked), state, now);
}

/** "What supplements do I need?", from somebody who eats nothing of animals. */
export function supplementsForVegan(
  state: AppState,
  question: string,
  now: string,
): LocalizedText | undefined {
  // The question's own words are enough, even where the saved diet is another one.
  const isVegan = VEGAN.test(question) || nutritionPrefs(state, now).diet === 'vegan';
  const usual = FIRST_MONTHS_QUESTIONS.whichsupps?.answer;
  // The cheap checks come before likeliestWish, which runs just for vegans who mention
  // supplements.
  if (!isVegan || !usual || !SUPPLEMENTS.test(question)) return undefined;
  // The note on B12 goes in front of the usual answer only if that answer is what the question
  // would lead to.
  return likeliestWish(question).wish === 'talk:ask:whichsupps'
    ? withNamedFoods(joinTexts([NO_B12_IN_PLANTS, usual]), state, now)
    : undefined;
}
const VEGAN = /(?<!\p{L})(?:vegans?|plant.?based|(?:ال)?نباتي(?:ه|ين)?|صيامي)(?!\p{L})/u;
/**
 * Without word boundaries on purpose of matching: plurals and Arabic prefixes pass as well.
 */
const SUPPLEMENTS = /supplement|supps|vitamin|مكمل|فيتامين/;

const ASKS_FOR_SOURCES = anyOf(
  /(?<!\p{L})(?:where|how) (?:do|can|could|should|to) (?:(?:i|you|we) )?(?:get|find)(?!\p{L})|(?<!\p{L})(?:sources?|foods?|fruits?|vegetables|rich|(?:what|which)(?: \p{L}+){0,2} (?:has|have|contains?))(?!\p{L})/u,
  /(?<!\p{L})(?:(?:ا?جيب|الاقي|القي|اخد|احصل|بيجي|موجود)\p{L}* .*(?:منين|فين|وين|ايه|ازاي)|(?:من|في|ف) (?:ايه|وين|شو|وش|ايش)|منين|مصدر|مصادر\p{L}*|غني\p{L}*|(?:ا?كل|ا?كلات|ماكولات|اطعمه|فاكهه|خضار) (?:فيه?ا?|ب\p{L}+)|(?:ايه|شو|وش) .*(?:فيه|فيها))(?!\p{L})/u,
);
/** "High protein foods" asks which they are, and for no more of them in the plan. */
const PROTEIN_FOODS_ALONE = anyOf(
  /^ *(?:(?:i (?:want|need)|give me|suggest|some|a|good|best|cheap|list of|the) )*(?:(?:(?:high|rich)(?: in)?[ -]protein|protein[ -]rich) (?:foods?|meals?|snacks?|breakfasts?|lunch(?:es)?|dinners?|suhoor)|(?:foods?|meals?|snacks?) (?:that are )?(?:high|rich) in protein)(?: (?:ideas?|please|pls))*[ .?!]*$/,
  /^ *(?:(?:عا[يو]زه?|اب[يغ][يا]?|بدي|ودي|اريد|ا?عطيني|ا?عطني|اديني|هات(?:لي)?|اقترح(?:لي)?|قول(?:ي|لي)) )*(?:ال)?(?:ا?كل|ا?كلات|اطعمه|ماكولات|وجبات|وجبه|فطار|فطور|غدا|عشا|سناك) (?:(?:عالي|غني)\p{L}* (?:في |ب)?(?:ال)?بروتين|فيه?ا? بروتين(?: (?:عالي|علي|كتير|كثير))?|بروتين (?:عالي|كتير|كثير))[ .؟!]*$/u,
);
/** Pills, amounts, pages, and who has to eat less of it. In a gym, iron is lifted. */
const OF_ANOTHER_MATTER = anyOf(
  /(?<!\p{L})(?:pills?|tablets?|capsules?|injections?|buy|how (?:much|many)|low|less|avoid|without|too much|kidneys?|app|page|pump\p{L}*|\p{L}*lift\p{L}*|squats?|exercises?|plates|weights|gym)(?!\p{L})/u,
  /(?<!\p{L})(?:حبوب|حبايه|اقراص|كبسول\p{L}*|حقن\p{L}*|اشتري|كام|قد ايه|قليل\p{L}*|اقل|اقلل|اتجنب|من غير|بدون|ممنوع\p{L}*|(?:ال)?كلي\p{L}*|[ابن]?لعب|[ابن]?شيل|(?:ال)?(?:جيم|اوزان|وزن|جهاز|اجهزه|تطبيق|برنامج|صفحه)|تمرين\p{L}*)(?!\p{L})/u,
);

/**
 * The inner braces are kept as text: 'Zinc' with 'zincFoods' becomes "Zinc: {zincFoods}.", a gap
 * that is filled later.
 */
const named = (ar: string, en: string, gap: string): LocalizedText => ({
  ar: `${ar}: {${gap}}.`,
  en: `${en}: {${gap}}.`,
});

/**
 * Built while the module loads, so `named` and the imported texts must exist by then; `named`
 * can't move below it. An entry may hold several texts, which are all told in this order. In short
 * names, lookarounds keep the pattern out of longer words: "vitamin d" doesn't match in "vitamin
 * deficiency".
 */
const NUTRIENTS: readonly (readonly [RegExp, ...LocalizedText[]])[] = [
  [
    /(?<!\p{L})b ?12(?!\p{N})|(?<!\p{L})بي? ?12(?!\p{N})/u,
    named('فيتامين ب١٢', 'Vitamin B12', 'b12Foods'),
    NO_B12_IN_PLANTS,
  ],
  [/(?<!\p{L})iron(?!\p{L})|(?<!\p{L})(?:ال|لل)?حديد(?!\p{L})/u, IRON_FOODS],
  [/calcium|كالسيوم/u, CALCIUM_FOODS],
  [
    /vitamin d(?!\p{L})|فيتامين (?:د|دال)(?!\p{L})/u,
    named('فيتامين د', 'Vitamin D', 'vitaminDFoods'),
    VITAMIN_D_FROM_SUN,
  ],
  [
    /omega|اوميجا|اوميغا/u,
    ...(PRACTICAL_QUESTIONS.omega3 ? [PRACTICAL_QUESTIONS.omega3.answer] : []),
    { ar: 'وفيه نوع تاني في {plantOmegaFoods}.', en: "There's another kind in {plantOmegaFoods}." },
  ],
  [/fib(?:re|er)(?!\p{L})|(?<!\p{L})(?:ال)?الياف/u, FIBER_FOODS],
  [/zinc|(?<!\p{L})(?:ال)?زنك(?!\p{L})/u, named('زنك', 'Zinc', 'zincFoods')],
  [/magnesium|ما?[غج]نسيوم|ماغنيسيوم/u, named('ماغنسيوم', 'Magnesium', 'magnesiumFoods')],
  [/potassium|بوتاسيوم/u, named('بوتاسيوم', 'Potassium', 'potassiumFoods')],
  [/folate|folic|فوليك/u, named('حمض الفوليك', 'Folate', 'folateFoods')],
  [/vitamin a(?!\p{L})|فيتامين ا(?!\p{L})/u, named('فيتامين أ', 'Vitamin A', 'vitaminAFoods')],
  [/vitamin c(?!\p{L})|فيتامين (?:سي|ج)(?!\p{L})/u, named('فيتامين سي', 'Vitamin C', 'vitaminCFoods')],
];
