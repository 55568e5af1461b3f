/*
 * Answers chat questions about food with ready bilingual texts: raw food, eating with an illness
 * or weak kidneys, pregnancy and nursing, what a food is good for, and what to have in its place.
 * Each answering function tests the question against word patterns, cuts out the words that named
 * the situation, and looks for a food in what is left. An undefined result means the question
 * isn't for that function. The patterns are lower case with no i flag, so a question has to arrive
 * folded to lower case. Inside a function the order of the checks decides which answer wins where
 * several would fit.
 */
import type { LocalizedText } from '@velmo/contracts';
import { inSentence } from '@velmo/exercise-catalog';
import {
  databaseFood,
  defaultServingGrams,
  dietaryReferenceIntakes,
  type FoodRecord,
  mainIngredientOf,
} from '@velmo/nutrition';
import type { AppState } from '../../../../state/app-state';
import { isEatable, type NamedFood, nameableList, whyNotEaten } from '../../../nutrition/foods/allowed-foods';
import { NAMED_FOODS, withNamedFoods } from '../../../nutrition/foods/named-foods';
import { nutritionPrefs } from '../../../nutrition/preferences';
import { NUTRIENT_INFO } from '../../../nutrition/reviews/nutrient-info';
import { lifeContext } from '../../../person/body/pregnancy';
import { filledText } from '../../lines/filled-text';
import { foldMessage } from '../fold-message';
import { FOOD_WHEN_ILL } from '../heard/food-when-ill';
import { anyOf, without } from '../phrases';
import { isQuestion } from '../questions';
import { MAY_BE_UNWELL } from '../readers/diary-words';
import { slimsForTwo, withoutDietIllness } from '../readers/living-with';
import { COMMAS, joinTexts } from '../reading';
import { withoutRefused } from './allergies-told';
import { FEELS_SICK, OF_PREGNANCY } from './eater-told';
import {
  eatenIn,
  foodAlone,
  foodGrade,
  IS_EATEN,
  isRawAnimal,
  nameOf,
  notForYou,
  ONLY_COOKED,
} from './food-facts';
import { ENERGY_DRINK } from './food-judged';

/** What is eaten raw by some, whatever food it is; undefined where nobody asks. */
export function rawFood(question: string): LocalizedText | undefined {
  // Voice messages often lack a question mark, so "is it safe" wording counts as asking too. A
  // plain statement about raw food gets no answer.
  if (!isQuestion(question) && !ASKS_IF_FINE.test(question)) return undefined;
  // Milk goes first because its answer is to boil it or buy it pasteurised, not the one for meat
  // and fish.
  if (RAW_MILK.test(question)) return ONLY_BOILED;
  const isEatenRaw = RAW_ANIMAL.test(question) && ASKS_IF_FINE.test(question) && !IN_KITCHEN.test(question);
  return RAW_MEAT.test(question) || isEatenRaw ? ONLY_COOKED : undefined;
}
/**
 * The letter lookarounds stand in for \b, which in JavaScript knows only ASCII word characters and
 * would misjudge the edges of Arabic words. They also keep "safe" from matching inside "unsafe".
 */
const ASKS_IF_FINE =
  /(?<!\p{L})(?:ok|okay|safe|fine|healthy|good|build|(?:can|may|could|should) (?:i|he|she|they|we)|امان|امنه?|صحي|مفيد|عادي|[يت]نفع|ممكن|يمكن(?:ني|ها)?|[اتي]قدر|بيبني)(?!\p{L})/u;
/**
 * One word may stand between "raw" and the animal, as in "raw minced beef". In Arabic the word for
 * raw follows the noun, so that branch runs the other way round.
 */
const RAW_ANIMAL =
  /(?<!\p{L})(?:raw (?:\p{L}+ )?(?:fish|salmon|tuna|meat|beef|kibb\p{L}*|liver|eggs?|chicken|oysters?|shellfish)|(?:ال)?(?:سمك|لحم\p{L}*|كبده|كبه|بيض|فراخ) (?:ال)?(?:ني[ءيئ]?ه?))(?!\p{L})/u;
/** Whoever weighs, keeps or cooks it doesn't eat it raw. */
const IN_KITCHEN =
  /weigh|log|gram|freez|fridge|cook|marinat|calor|[اتن]?وزن|سجل|جرام|فريزر|تلاجه|طبخ|تتبيل|سعر/;
const RAW_MILK =
  /(?<!\p{L})(?:raw milk|(?:un|not |non.?)pasteuri[sz]ed|farm milk|(?:ال)?(?:لبن|حليب) (?:ال)?(?:خام|فلاحي|ني)|(?:مش|غير|مو) مبستر\p{L}*)(?!\p{L})/u;
const RAW_MEAT =
  /(?<!\p{L})(?:tartare?|carpaccio|raw kibb\p{L}*|kibb\p{L}* na[iy]\p{L}*|تارتار|كارباتشيو|(?:ال)?كبه (?:ال)?ني(?:ه|يه))(?!\p{L})/u;

/** "I have diabetes, is honey ok?": what suits whoever has to mind what they eat; undefined where no food is asked about. */
export function foodWhenIll(state: AppState, question: string, now: string): LocalizedText | undefined {
  if (HAS_DIABETES.test(question) && KETO.test(question)) return NO_KETO;
  if (!isQuestion(question) && !ASKS_IF_FINE.test(question) && !EATS_IT.test(question)) return undefined;
  // "Blood pressure" and "blood sugar" are blanked out first, since naming the illness shouldn't
  // by itself count as feeling unwell. Real complaints, and food that was already eaten, get no
  // answer from here.
  if (MAY_BE_UNWELL.test(question.replace(/blood (?:pressure|sugar)/g, ' ')) || IS_EATEN.test(question))
    return undefined;
  // Needs a medicine but no illness, so it has to come before the check below, which gives up when
  // no illness was named.
  if (GRAPEFRUIT.test(question) && TAKES_MEDICINE.test(question)) return NO_GRAPEFRUIT;
  if (HAS_DIABETES.test(question) && SKIPS_MEALS.test(question)) return EATS_REGULARLY;
  // The cut also serves as the test: when the text comes back unchanged, no illness was named and
  // the next check returns undefined.
  const asked = withoutDietIllness(question);
  // The reading is looked for in the uncut question, because a word such as "sugar" in front of
  // the number may have been cut along with the illness. Body and fasting words are looked for in
  // what is left.
  if (asked === question || HAS_READING.test(question) || OF_BODY.test(asked) || FASTS.test(asked))
    return undefined;
  // One food in the uncut question proves little, as it may be the very word that named the
  // illness. More than one means that something else to eat was named as well.
  const namesFood = eatenIn(state, asked, now).length > 0 || eatenIn(state, question, now).length > 1;
  if (!namesFood) return undefined;
  return /gout|نقرس/.test(question) ? WITH_GOUT : withNamedFoods(FOOD_WHEN_ILL, state, now);
}

/**
 * "No carbs" and "zero carbs" count as keto, and so do their Arabic forms.
 */
const KETO = /(?<!\p{L})(?:keto|(?:no|zero) carbs?|(?:ال)?كيتو|(?:من غير|بدون) (?:كارب|نشويات))(?!\p{L})/u;
const GRAPEFRUIT = /grapefruit|جريب ?فروت|قريب ?فروت|كريفون|جريفون/;
/**
 * Naming blood pressure, or cholesterol in Arabic, is enough without naming a medicine for it. The
 * grapefruit answer speaks of medicines for both.
 */
const TAKES_MEDICINE =
  /(?<!\p{L})(?:statins?|atorvastatin|lipitor|medicines?|medications?|meds|pills?|tablets?|blood pressure|(?:ال|لل)?(?:دوا\p{L}*|ادويه|علاج|برشام|ضغط|كوليسترول)|ستاتين|ليبيتور)(?!\p{L})/u;
/**
 * The Arabic word for sugar is also the food, so it counts as the illness only after a word for
 * having it or being a patient. The longer form that means diabetes counts alone.
 */
const HAS_DIABETES =
  /diabet|insulin|metformin|انسولين|(?<!\p{L})(?:(?:ال)?سكري|(?:عند|معا|مريض)\p{L}* (?:ال|ب|بال)?سكر)(?!\p{L})/u;
/** "مراتي عندها سكر تاكل بطيخ": the voice alone asks. */
const EATS_IT = /(?<!\p{L})[تي]اكل(?!\p{L})/u;

const WITH_GOUT: LocalizedText = {
  ar: 'مع النقرس بلاش الكبدة والكوارع وكل الأحشاء، وقلّل اللحمة الحمرا والسردين والجمبري. وعن أي حاجة تانية اسأل دكتورك أو أخصائي تغذية.',
  en: 'With gout, leave out liver and other organ meat, and have less red meat, sardines and shellfish. For anything else, ask your doctor or a dietitian.',
};

/** "I'm on dialysis, which foods have potassium?": of healthy foods, some may stop a heart. */
export function foodForKidneys(state: AppState, question: string, now: string): LocalizedText | undefined {
  // Stones are looked for first and win at the end: whoever names both stones and weak kidneys
  // gets WITH_STONES.
  const hasStones = KIDNEY_STONES.test(question);
  if (!hasStones && !WEAK_KIDNEYS.test(question)) return undefined;
  const isAsked = isQuestion(question) || ASKS_IF_FINE.test(question);
  // A general food or nutrient word is enough even in a statement. A particular food counts only
  // when something is asked, and is looked for after the kidney words are cut, so that none of
  // them is taken for a food.
  const isOfFood =
    OF_FOOD.test(question) || (isAsked && eatenIn(state, without(question, WEAK_KIDNEYS), now).length > 0);
  return isOfFood ? (hasStones ? WITH_STONES : FOOD_FOR_KIDNEYS) : undefined;
}
const KIDNEY_STONES =
  /(?<!\p{L})kidney stones?(?!\p{L})|(?<!\p{L})(?:عند|معا)(?:ي|ه|ها|يا) املاح(?!\p{L})|(?:حص[او]ات?|حصوه|حصوات|املاح) (?:(?:في|علي|ع) )?(?:ال)?كل[يا]/u;
/** "I have kidney stones, can I eat spinach?": the answer itself tells when they are a danger. */
export const withoutStones = (message: string): string => {
  // The result is the folded text with the stones cut out when both patterns match, and the
  // message exactly as it came otherwise. Callers can't count on the result being folded.
  const folded = foldMessage(message);
  return KIDNEY_STONES.test(folded) && OF_FOOD.test(folded) ? without(folded, KIDNEY_STONES) : message;
};
/**
 * High creatinine and high potassium count as weak kidneys even when the kidneys aren't mentioned.
 */
const WEAK_KIDNEYS = anyOf(
  /(?<!\p{L})(?:dialysis|ckd|(?:high )?creatinine|(?:have|has|had|got) high potassium|potassium is (?:too )?high|(?:kidney|renal) (?:disease|failure|problems?|trouble|transplant|patients?)|(?:weak|bad|sick|failing|damaged) kidneys?|kidneys? (?:(?:are|is) )?(?:\p{L}+ )?(?:weak|bad|sick|failing|damaged))(?!\p{L})/u,
  /(?:فشل|قصور|مرض|مريضه?|ضعف|زراعه|زارعه?) (?:في )?(?:ال)?كلي?(?:ه|وي|تي|ا)?(?!\p{L})|(?<!\p{L})(?:[اب]?غسل|بيغسل|غسيل) (?:ال)?(?:كلي|كلوي|كلاوي)(?!\p{L})|كر[يا]+ت[يا]?نين|بوتاسيوم\p{L}* (?:عندي )?(?:عالي|مرتفع)|وظا[يئ]ف (?:ال)?كلي|(?<!\p{L})(?:كليتي|(?:ال)?كلي عندي|كلاوي) (?:تعبان|ضعيف|مريض)\p{L}*/u,
);
const OF_FOOD =
  /(?<!\p{L})(?:foods?|eat\p{L}*|drinks?|diets?|meals?|protein|whey|creatine|potassium|magnesium|salt|iron|calcium|vitamins?|supplements?)(?!\p{L})|اكل|وجب|بروتين|كرياتين|بوتاسيوم|م[ا]?[غج]نسيوم|ملح|حديد|كالسيوم|فيتامين|مكمل|[اب]?شرب/u;

/** "My sugar is 400": what was measured may be a danger, whatever is to be eaten. */
const HAS_READING =
  /(?<!\p{L})(?:pressure|bp|sugar|(?:ال)?(?:ضغط|سكر)\p{L}*)(?!\p{L})[^\n\p{N}]{0,25}\p{N}{2}(?!\p{N}* ?(?:g|grams?|years?|جم|جرام|سنه)(?!\p{L}))/u;

/** "Can I eat liver while pregnant?": what holds for that food; undefined where the question is about anything else. */
export function foodInPregnancy(state: AppState, question: string, now: string): LocalizedText | undefined {
  // Pregnancy can be told in the question or be known from the state. The two are kept apart,
  // because a question that names it is answered more readily than one that doesn't.
  const isNamed = OF_PREGNANCY.test(question);
  // The pregnancy words and what withoutRefused takes away are gone from this text. Checks on what
  // is eaten use it, while checks on how the person feels use the full question.
  const asked = withoutRefused(without(question, OF_PREGNANCY));
  const isEaten = IS_EATEN.test(asked);
  const isAsked = isEaten || ASKS_IF_FINE.test(question);
  const isKnown = lifeContext(state) === 'pregnancy';
  // Goes by the stored context and not by the question's words. Any context but 'none' counts,
  // which is why the text speaks of pregnancy and breastfeeding together.
  if (lifeContext(state) !== 'none' && KETO.test(question)) return NO_STRICT_DIET;
  // "A medium rare burger?", "I want sushi today".
  if (isKnown && !isNamed && !isAsked && WANTS_IT.test(question)) return harmfulToBaby(state, question, now);
  // With a pregnancy known only from the state, the question has to ask about food being fine, or
  // tell of food eaten. Otherwise every message from this person would be read as one about the
  // pregnancy.
  const isHers = isNamed || (isKnown && isAsked);
  // The fixed warnings below are for food not yet eaten. Food already eaten has its own branch
  // further down, and signs of illness or a wish to slim are kept out of these answers.
  const isOfBaby = isHers && !isEaten && !MAY_BE_UNWELL.test(question) && !slimsForTwo(question);
  // From here to the raw food check, the words alone decide, without looking up a food. The
  // warnings therefore hold for things that no food record covers, such as fasting or pills.
  if (isOfBaby && FASTS.test(asked)) return ON_FASTING;
  if (isOfBaby && ENERGY_DRINK.test(asked)) return NO_ENERGY_DRINK;
  if (isOfBaby && ALCOHOL.test(asked)) return NO_ALCOHOL;
  if (isOfBaby && LARGE_FISH.test(asked)) return NO_LARGE_FISH;
  if (isOfBaby && MUCH_VITAMIN_A.test(asked)) return NO_VITAMIN_A;
  // Pâté and foie gras share the answer for liver, since the word "liver" need not appear in the
  // question.
  if (isOfBaby && PATE.test(asked)) return NO_LIVER;
  if (isOfBaby && (UNDERDONE.test(asked) || (RAW_ANIMAL.test(asked) && !IN_KITCHEN.test(asked))))
    return ONLY_COOKED;
  if (!isHers) return undefined;
  // Stays empty for a question that names a pregnancy without asking if something is fine, so the
  // single-food fallback below can't fire on a food mentioned in passing.
  const foods = isAsked ? eatenIn(state, asked, now).map(({ food }) => food) : [];
  // The context is fixed to 'pregnancy' instead of read from the state: the pregnancy may be told
  // only in the question, or be somebody else's, as in "my wife is pregnant".
  const whyNot = (food: FoodRecord) =>
    whyNotEaten(food, { prefs: nutritionPrefs(state, now), context: 'pregnancy' });
  if (isEaten) {
    // The first food ruled out for pregnancy names the answer, even if several were eaten. Foods
    // ruled out for an allergy or diet are passed over.
    const harmful = foods.find((food) => whyNot(food) === 'pregnancy');
    if (harmful) return filledText(ATE_IT, { food: nameOf(state, harmful) });
    // Sushi, raw or underdone food is a concern even when no single food was ruled out, so the
    // sentence is filled with a general phrase. If nothing harmful was eaten, the result is
    // undefined.
    return EATEN_RAW.test(asked) || UNDERDONE.test(asked)
      ? filledText(ATE_IT, { food: RAW_FOOD })
      : undefined;
  }
  // A function and not a value, so that the food names are gathered only on the paths that return
  // this text.
  const inGeneral = () => withNamedFoods(IN_GENERAL, state, now);
  // What else is told with it, a fever or a high pressure, is no usual sickness.
  const isAlone =
    !MAY_BE_UNWELL.test([FEELS_SICK, VOMITS].reduce(without, question)) && !/\p{N}{3}/u.test(question);
  // Three ways out: asking what to eat gets the sickness advice followed by the general advice,
  // another question about food being fine gets undefined, and merely telling of the sickness gets
  // the sickness advice alone.
  if ((FEELS_SICK.test(asked) || VOMITS.test(asked)) && isAlone)
    return asksWhatToEat(asked) ? joinTexts([ON_NAUSEA, inGeneral()]) : isAsked ? undefined : ON_NAUSEA;
  if (isOfBaby && isAsked && SPICY.test(asked)) return SPICY_FOOD;
  if (isOfBaby && SKIPS_MEALS.test(asked)) return inGeneral();
  // Weight and training questions end here. Only gaining weight leads to the general advice;
  // anything else about the body gets undefined, even if a food is named.
  if (OF_BODY.test(asked)) return isOfBaby && GAINS.test(asked) ? inGeneral() : undefined;
  // The filler words are cut so that the food may stand alone. Failing that, a single food found
  // in the sentence will do. With two or more, such as "cheese and shrimp", one answer can't speak
  // for both, so none is picked.
  const food = foodAlone(state, without(asked, FOR_HER), now) ?? (foods.length === 1 ? foods[0] : undefined);
  // Without a food, general advice needs the pregnancy to be named in this very question.
  // Calories, slimming or an illness such as diabetes keep it back, as those depend on the person.
  if (!food)
    return isNamed && asksWhatToEat(asked) && !OF_ANOTHER_MATTER.test(asked) ? inGeneral() : undefined;
  const why = whyNot(food);
  // Comes before the allergy and diet reasons, so a raw animal food is answered as raw whatever
  // else rules it out.
  if (isRawAnimal(food)) return ONLY_COOKED;
  // The eater's own allergy or diet goes before the pregnancy, or careWith and the texts below
  // could speak of a food this person doesn't eat at all.
  if (why === 'allergy' || why === 'diet') return notForYou(state, now, [food]);
  const isLiver = mainIngredientOf(food) === 'liver';
  // careWith is reached only when nothing rules the food out, so it can assume the food is
  // allowed. NO_LIVER has no {food} in it and reads the same whatever name is passed.
  const text = why === undefined ? careWith(food) : isLiver ? NO_LIVER : RISKY;
  return filledText(text, { food: nameOf(state, food) });
}

/** Nobody who longs for something hears that it's fine, only what isn't. */
function harmfulToBaby(state: AppState, question: string, now: string): LocalizedText | undefined {
  // A sign of illness is left unanswered here, so that a craving doesn't hide it.
  if (MAY_BE_UNWELL.test(question)) return undefined;
  if (UNDERDONE.test(question)) return ONLY_COOKED;
  if (ALCOHOL.test(question)) return NO_ALCOHOL;
  if (LARGE_FISH.test(question)) return NO_LARGE_FISH;
  const prefs = nutritionPrefs(state, now);
  // Only the reason 'pregnancy' counts. A food ruled out for an allergy or diet is skipped, and
  // the first harmful one is named.
  const harmful = eatenIn(state, question, now).find(
    ({ food }) => whyNotEaten(food, { prefs, context: 'pregnancy' }) === 'pregnancy',
  )?.food;
  if (!harmful) return undefined;
  return filledText(mainIngredientOf(harmful) === 'liver' ? NO_LIVER : RISKY, {
    food: nameOf(state, harmful),
  });
}
/**
 * A question mark at the very end is enough, since "A medium rare burger?" holds no verb. Without
 * one, a word of wanting or being about to eat is needed.
 */
const WANTS_IT =
  /[?؟]\s*$|(?<!\p{L})(?:i want|i'?ll (?:have|eat)|craving|having|عا[يو]زه?|نفسي|مشتهيه?|ابي|ابغي|بدي|ودي|[هح]اكل|راح اكل|خليني اكل)(?!\p{L})/u;

/** "I'm breastfeeding, can I fast?" */
export const fastWhenNursing = (state: AppState, question: string): LocalizedText | undefined =>
  FASTS.test(question) &&
  (NURSES.test(question) || lifeContext(state) === 'lactation') &&
  !OF_BODY.test(question) &&
  !MAY_BE_UNWELL.test(question) &&
  !slimsForTwo(question)
    ? NURSING_AND_FASTING
    : undefined;
/**
 * "Nursing my knee" is no breastfeeding: after "a", "my" or "the", only baby, son or daughter may
 * follow. "Nursing" with no such word after it counts.
 */
export const NURSES =
  /(?<!\p{L})(?:breast.?feed\p{L}*|nursing(?! (?:an?|my|the) (?!baby|son|daughter))|[وب]?[اتم]?رضعه?|(?:ال)?رضاعه)(?!\p{L})/u;

/** Of these a baby gets some with the milk. */
export const harmsWhileNursing = (question: string): boolean =>
  ALCOHOL.test(question) ||
  LARGE_FISH.test(question) ||
  ENERGY_DRINK.test(question) ||
  /coffee|caffeine|قهوه|كافيين/.test(question);
/**
 * The lookarounds keep out what only sounds like alcohol: "alcohol-free", "non-alcoholic beer",
 * "root beer", "ginger beer" and "wine vinegar" don't match.
 */
const ALCOHOL =
  /(?<!\p{L})(?:(?<!(?:non|no|without|zero)[- ]?)alcohol(?!.?free)|(?<!(?:alcoholic|free|root|ginger|malt) )beers?|wines?(?! vinegar)|vodka|whiske?y|champagne|cocktails?|(?<!(?:غير|بدون|بلا) )(?:ال)?(?:كحول|خمره?|نبيذ|فودكا|ويسكي|بيره(?! (?:من غير|بدون|بلا))))(?!\p{L})/u;
/** They hold the most mercury, and are found as a smaller fish or none. */
const LARGE_FISH =
  /(?<!\p{L})(?:sharks?|marlin|king mackerel|tilefish|سمك (?:ال)?قرش|(?:ال)?مارلين)(?!\p{L})/u;
const PATE = /(?<!\p{L})(?:p[aâ]t[eé]|foie gras)(?!\p{L})|فوا ?جرا/u;
/**
 * The letter check after "vitamin a" keeps "vitamin and mineral" from matching.
 */
const MUCH_VITAMIN_A =
  /cod.?liver|(?<!\p{L})(?:vitamin a(?!\p{L})|retinol)|زيت كبد|(?:ال)?فيتامين (?:ا|اي)(?!\p{L})|ريتينول/u;
/**
 * One word may stand between the verb and the meal, as in "skip my breakfast".
 */
const SKIPS_MEALS =
  /(?<!\p{L})(?:skip\p{L}*|miss\p{L}*) (?:\p{L}+ )?(?:breakfast|lunch|dinner|meals?)(?!\p{L})|(?<!\p{L})[اتنبه]?(?:فوت|سيب|لغي) (?:\p{L}+ )?(?:ال)?(?:فطار|غدا|عشا|وجب)/u;
/** "How fast", "fast food" and "lose weight fast" are no fast. */
const FASTS =
  /(?<!\p{L})fasting(?!\p{L})|(?:^|(?<!\p{L})(?:can|could|may|should|to|i|she|we|ok|safe)) *fast(?= *(?:$|[?!.,]|in |during |ramadan|on |for |this |today|tomorrow|with |if |now))|(?<!\p{L})[وهب]?[اتن]?(?:صوم|صايمه?|(?:ال)?صيام)(?!\p{L})/u;
/**
 * Words such as "rare" or "pink" count only with an animal food on the same line, in either order:
 * "rare steak" and "steak, rare" both match, "a rare fruit" doesn't. Sashimi is enough alone.
 */
const UNDERDONE =
  /(?<!\p{L})sashimi|(?<!\p{L})(?:runny|rare|pink|(?:soft|medium|half).?boiled|undercooked)(?!\p{L}).*(?<!\p{L})(?:eggs?|yolks?|steaks?|meat|beef|lamb|burgers?|fish|salmon|tuna|chicken)(?!\p{L})|(?<!\p{L})(?:eggs?|yolks?|steaks?|meat|beef|lamb|burgers?|fish|salmon|tuna|chicken)(?!\p{L}).*(?<!\p{L})(?:runny|rare|pink|(?:soft|medium|half).?boiled|undercooked)(?!\p{L})|ساشيمي|(?:ستيك|لحم\p{L}*|برجر|بيض\p{L}*) (?:\p{L}+ )?(?:نص سوا|نص استوا|مش مستوي\p{L}*|سايل\p{L}*)/u;
/**
 * Sushi is added here because it is seldom called raw by those who ate it. RAW_ANIMAL is read
 * while the module loads, so it has to stay declared above this line.
 */
const EATEN_RAW = anyOf(/(?<!\p{L})(?:sushi|سوشي)(?!\p{L})/u, RAW_ANIMAL);
const RAW_FOOD: LocalizedText = { ar: 'السمك أو اللحمة أو البيض الني', en: 'Raw fish, meat or egg' };
/** What she weighs and how she trains, unless a food goes before or after it. */
const OF_BODY =
  /(?<!\p{L})(?<!(?:after|before) (?:\p{L}+ )?)(?:weight|workouts?|train\p{L}*|exercis\p{L}*|moves?|movements?)(?!\p{L})|(?<!\p{L})(?<!(?:بعد|قبل) )(?:ال)?(?:تمرين|تمارين|حركات|وزن\p{L}*)(?!\p{L})/u;
/**
 * The verb and the weight may come in either order, in both languages.
 */
const GAINS = /gain\p{L}* .*weight|weight .*gain|(?<!\p{L})[اتي]?زيد .*وزن|وزن.* [اتي]زيد/u;
/**
 * Words that surround a food in questions about oneself or a wife. Cutting them turns "my wife is
 * craving mango" into little more than "mango", which foodAlone can take.
 */
const FOR_HER =
  /(?<!\p{L})(?:my|wife|keeps?|craving|craves?|that|is|she|her|and|but|i|drink|vegan|vegetarian|(?:ال)?نباتي(?:ه)?|مراتي|زوجتي|[تا]شرب|تاكل|تتناول|(?:ال)?ست(?:ات)?|خطر)(?!\p{L})/u;

/** What is told before it is no part of the question: "I'm pregnant, what should I eat?" */
const asksWhatToEat = (asked: string): boolean =>
  asked.split(/[.,،؟?!\n]+/).some((part) => WHAT_TO_EAT.test(part.trim()));
/**
 * Several branches are tied to the start of the text, which works only because the question is
 * split at its punctuation first. In "my back hurts, what should i eat?" the second part begins
 * with "what"; unsplit, the text begins with "my" and that branch fails.
 */
const WHAT_TO_EAT = anyOf(
  /^(?:(?:so|and|hi|hey|please) )*(?:what|which|whats|any)(?!\p{L}).*(?<!\p{L})(?:eat|cook|foods?|diet|avoid|meals?|breakfast|lunch|dinner|snacks?)(?!\p{L})|(?:meal|diet|food) plan|^ *(?:(?:good|best|healthy|a|the) )*(?:diet|foods?|meals?|nutrition)(?: (?:for|to (?:eat|avoid)))*[ ?.,]*$/u,
  /(?<!\p{L})(?:ا?كل|تاكل|[ات]?(?:فطر|تغدي|تعشي)|[اه]?(?:طبخ|عمل)ل?ها|ا?تجنب|امنع) (?:ايه|شو|وش|ايش)(?!\p{L})|(?:نظام|خطه|جدول) (?:ال)?(?:اكل|وجبات|غذايي)|(?<!\p{L})(?:ايه|شو|وش|ايش|ما|ماذا) (?:\p{L}+ ){0,2}(?:ال)?(?:ممنوع\p{L}*|ت?ا?كل\p{L}*)(?!\p{L})|^ *(?:(?:ال)?(?:ا?كل|تغذيه|نظام غذايي|ممنوعات)(?: +|$))+[؟?.,]*$/u,
);
/** How much, and who has to ask a doctor anyway. */
const OF_ANOTHER_MATTER =
  /(?<!\p{L})(?:los(?:e|ing)|weight|slim\p{L}*|calories|diabet\p{L}*|pressure|anaemi\p{L}*|anemi\p{L}*|before|after|train\p{L}*|workout|exercis\p{L}*|moves?|movements?|(?:ا|ال)?(?:خس|تخسيس|وزن|نزل|سكر|سكري|ضغط|انيميا|تمرين|تمارين|حركات|سعرات))(?!\p{L})/u;

/**
 * Matched against food ids, not names, so a new ready-made meat needs one of these pieces in its
 * id to get the advice on heating.
 */
const READY_MEAT = /luncheon|salami|turkey-(?:smoked|bacon|cheese)|hot-dog|sausage/;
/** How a food that is fine in a pregnancy has to be. */
function careWith(food: FoodRecord): LocalizedText {
  // The checks run from the special to the general, and the first that fits answers. Moving one
  // changes the advice: a sausage has to meet READY_MEAT before its main ingredient, or it would
  // be told to be cooked through instead of heated until it steams.
  const main = mainIngredientOf(food);
  const group = food.meta?.group ?? '';
  if (food.id === 'licorice-drink') return SELDOM;
  if (READY_MEAT.test(food.id)) return HEATED;
  if (food.id.startsWith('sprouts')) return COOKED_THROUGH;
  const isDrink = group.startsWith('drink');
  // Caffeine counts only in drinks, and a missing figure counts as none. It is checked before
  // milk, so a coffee with milk gets the limit on cups and not the advice on pasteurised milk.
  if (isDrink && (food.micros?.caffeineMg ?? 0) > 0) return TWO_CUPS;
  if (main === 'fish') return TWICE_A_WEEK;
  if (main === 'poultry' || main === 'meat' || main === 'egg') return COOKED_THROUGH;
  // Reached only by food whose main ingredient isn't fish, poultry, meat or egg. A chicken dish
  // with cream has already been told to be cooked through.
  if (food.allergens.milk === 'contains') return PASTEURISED;
  // The name is searched as well, to catch herbal drinks that are filed under another group.
  if (group === 'spices_herbs' || /herbal/i.test(food.names.en)) return AS_A_SPICE;
  return ['fruits', 'vegetables', 'salad'].includes(group) ? WASHED : FINE;
}

/** "Benefits of yogurt", "what's ful good for?": what a serving has much of. */
export function goodOfFood(state: AppState, question: string, now: string): LocalizedText | undefined {
  if (!BENEFITS.test(question)) return undefined;
  // Works only if a single food is left once the "benefits of" wording is cut.
  const food = foodAlone(state, without(question, BENEFITS), now);
  if (!food) return undefined;
  if (isRawAnimal(food)) return ONLY_COOKED;
  // Checked before any praise, so that nobody hears the benefits of a food that an allergy, diet
  // or other reason rules out for them.
  if (!isEatable(state, food, now)) return notForYou(state, now, [food]);
  const nutrients = muchIn(food);
  const isDrink = food.meta?.group.startsWith('drink');
  // With no nutrient to boast of, a food falls back to its general grade, while a drink gets
  // undefined.
  if (nutrients.length === 0) return isDrink ? undefined : foodGrade(state, without(question, BENEFITS), now);
  return filledText(HAS_MUCH, {
    food: nameOf(state, food),
    grams: defaultServingGrams(food),
    nutrients: joinTexts(nutrients, COMMAS),
  });
}
/**
 * In "what's ful good for", the lookahead only checks that "good for" follows. It isn't part of
 * the match, so cutting the pattern removes "what's" and leaves the rest.
 */
const BENEFITS = anyOf(
  /(?<!\p{L})(?:(?:what|whats|what's|are|the|health|some) )*(?:benefits?|advantages?) (?:of|in|from)(?: (?:eating|drinking|having))?(?!\p{L})|(?<!\p{L})what(?:'?s| is| are) (?=.* good for)/u,
  /(?<!\p{L})(?:(?:ايه|ما|شو|وش|هي) )*ف(?:وا[يئ]د|ا[يئ]د[هة])(?!\p{L})|(?<!\p{L})ب?[يت]فيد(?:ني)?(?: (?:في|ف|ب))? ?(?:ايه|شو|وش|ايش)(?!\p{L})/u,
);

/**
 * A vitamin or mineral is worth naming when one serving covers at least this part of a day's need.
 */
const MUCH_SHARE = 0.15;
/**
 * Protein and fibre are judged by the grams in a serving, not by a share of the need.
 */
const MUCH_PROTEIN_G = 8;
const MUCH_FIBER_G = 4;
const MOST_NAMED = 4;
/**
 * One set of needs serves everybody who asks, whatever their age or sex, and is worked out once
 * when the module loads. The same food therefore has the same good points for each person.
 */
const NEEDS = dietaryReferenceIntakes({ age: 30, sex: 'female' });

function muchIn(food: FoodRecord): LocalizedText[] {
  const { nutrientsPer100g, micros } = food;
  // Turns figures per 100 g into figures per serving. At 150 g the share is 1.5, so 6 g of protein
  // per 100 g becomes 9 g and passes the limit of 8, while 5 g becomes 7.5 g and doesn't.
  const share = defaultServingGrams(food) / 100;
  const proteinG = (nutrientsPer100g.proteinG ?? 0) * share;
  const fiberG = (nutrientsPer100g.fiberG ?? 0) * share;
  const found = Object.entries(NUTRIENT_INFO)
    .map(([nutrient, { ar, en }]) => {
      const { rda, ai } = NEEDS.get(nutrient as Parameters<typeof NEEDS.get>[0]) ?? {};
      // Sodium gets a need of 0 so that it is never praised. A nutrient with neither an rda nor an
      // ai ends at 0 too, and the next line then gives it a part of 0 instead of dividing by zero.
      const needed = nutrient === 'sodiumMg' ? 0 : (rda ?? ai ?? 0);
      // With a need of 18, 2 per 100 g and a share of 1.5, the part is 3 / 18, about 0.17, which
      // passes MUCH_SHARE. A figure missing from the food counts as 0 and drops out.
      return { name: { ar, en }, part: needed > 0 ? ((micros?.[nutrient] ?? 0) * share) / needed : 0 };
    })
    .filter(({ part }) => part >= MUCH_SHARE)
    .sort((one, other) => other.part - one.part);
  // Protein and fibre stand first, so the cut to MOST_NAMED falls on the vitamins and minerals
  // with the smallest parts. If both are there, two places are left for those.
  return [
    ...(proteinG >= MUCH_PROTEIN_G ? [{ ar: 'بروتين', en: 'protein' }] : []),
    ...(fiberG >= MUCH_FIBER_G ? [{ ar: 'ألياف', en: 'fibre' }] : []),
    ...found.map(({ name }) => inSentence(name)),
  ].slice(0, MOST_NAMED);
}

/** "What can I eat instead of meat?": other foods that do the same for a meal. */
export function insteadOfFood(state: AppState, question: string, now: string): LocalizedText | undefined {
  const hasQuit = QUIT.test(question) && EAT_WHAT.test(question);
  if (!hasQuit && !INSTEAD.test(question)) return undefined;
  // Cuts just the patterns that matched, so that the food stands alone: "i stopped eating meat,
  // what do i eat now" is left with "meat".
  const food = foodAlone(state, (hasQuit ? [QUIT, EAT_WHAT] : [INSTEAD]).reduce(without, question), now);
  const foods = food && nameableList(state, now, othersLike(food));
  return foods && filledText(HAVE_INSTEAD, { foods });
}
/**
 * The helper words around "alternative" or "instead of" are part of the match on purpose. This
 * pattern is also used for cutting, and any word left behind could keep the food from standing
 * alone.
 */
const INSTEAD = anyOf(
  /(?<!\p{L})(?:(?:any|good|a|an|the|best|healthy|what|whats|what's|is) )*(?:alternatives?|substitutes?|replacements?) (?:to|for|of)(?!\p{L})|(?<!\p{L})what (?:(?:can|could|should|do|to|i|you|we|eat|have|use|cook|else) )+(?:instead of|in place of)(?!\p{L})|(?<!\p{L})what (?:can |could )?replaces?(?!\p{L})/u,
  /(?<!\p{L})(?:(?:ايه|ما|شو|وش|ايش|هو|هي|عا[يو]زه?|احسن|افضل) )*(?:ال)?بد(?:يل|ايل|ائل)(?: (?:عن|ل))?(?!\p{L})|(?<!\p{L})(?:اكل|اجيب|احط) (?:ايه|شو|وش|ايش) (?:بدل|مكان|بدال)(?!\p{L})/u,
);
/** "I stopped eating meat, what do I eat now?" */
const QUIT = anyOf(
  /(?<!\p{L})i (?:(?:have|just|'?ve) )*(?:stopped|quit|gave up|given up)(?: eating| having)?(?!\p{L})/u,
  /(?<!\p{L})بطلت(?: ا?كل)?(?!\p{L})/u,
);
/**
 * "Instead" and "now" at the end are taken into the match so that they are cut too.
 */
const EAT_WHAT = anyOf(
  /(?<!\p{L})what (?:(?:can|could|should|do|to|i) )+(?:eat|have)(?: instead| now)?(?!\p{L})/u,
  /(?<!\p{L})(?:ا?كل|اتغدي|اتعشي) (?:ايه|شو|وش|ايش)(?: بدال?ها?)?(?!\p{L})/u,
);

/** What stands for the food in a meal, without what is the same again. */
function othersLike(food: FoodRecord): readonly NamedFood[] {
  const main = mainIngredientOf(food);
  const { group = '', roles = [] } = food.meta ?? {};
  const { mainFoods, starchFoods, milkFoods } = NAMED_FOODS;
  // Dairy is decided first, by group, so it gets other milk foods whatever its main ingredient.
  // Next comes any food with a main ingredient, then those that serve as the carb of a meal. Food
  // that is none of these, a fruit for instance, gets an empty list.
  const foods: readonly NamedFood[] =
    group === 'dairy' ? milkFoods : main !== null ? mainFoods : roles.includes('carb') ? starchFoods : [];
  return foods.filter(({ id }) => {
    // A named food without a record in the database is left out, since it can't be compared.
    const other = databaseFood(id);
    return other && !isMuchTheSame(food, other);
  });
}

/** Two kinds of rice, or of chicken; soy milk isn't milk. */
const isMuchTheSame = (one: FoodRecord, other: FoodRecord): boolean =>
  mainIngredientOf(one) !== null
    ? mainIngredientOf(one) === mainIngredientOf(other)
    : one.meta?.icon === other.meta?.icon && one.allergens.milk === other.allergens.milk;

const ONLY_BOILED: LocalizedText = {
  ar: 'اللبن يتشرب مغلي أو مبستر بس: الخام ممكن يجيب تسمم. وفي الحمل بلاش كمان جبنة من لبن خام.',
  en: "Only drink milk that's boiled or pasteurised: raw milk can give you food poisoning. In pregnancy, don't eat cheese made from raw milk either.",
};
const WITH_STONES: LocalizedText = {
  ar: 'مع حصوات الكلى اشرب مية كتير على مدار اليوم وقلّل الملح. وباقي اللي تبعد عنه بيختلف حسب نوع الحصوة، فاسأل دكتورك. لو عندك سخونية أو وجع جامد أو مش قادر تتبوّل، روح الطوارئ حالاً.',
  en: "With kidney stones, drink plenty of water all day and have less salt. What else to leave out depends on the kind of stone, so ask your doctor. If you have a fever or strong pain, or can't pass urine, go to an emergency department now.",
};
const NO_GRAPEFRUIT: LocalizedText = {
  ar: 'بلاش جريب فروت ولا عصيره لحد ما تسأل الصيدلي: بيخلّي أدوية كتير أقوى من اللازم، زي بعض أدوية الكوليسترول والضغط.',
  en: 'No grapefruit or its juice until you have asked your pharmacist: it makes many medicines too strong, such as some for cholesterol and blood pressure.',
};
const NO_KETO: LocalizedText = {
  ar: 'مع السكر بلاش كيتو قبل ما دكتورك يوافق: ممكن ينزّل سكرك أو يحمّض دمك، وأدويتك لازم تتظبط الأول. لو جالك ترجيع أو وجع بطن أو نفس سريع، روح الطوارئ حالاً.',
  en: 'With diabetes, no keto before your doctor agrees: it can drop your blood sugar or turn your blood acid, and your medicines have to be adjusted first. If you vomit, your belly hurts or you breathe fast, go to an emergency department now.',
};
const EATS_REGULARLY: LocalizedText = {
  ar: 'مع السكر ما تفوّتش وجبة قبل ما تسأل دكتورك: مع الأنسولين أو حبوب بتنزّل السكر، سكرك ممكن ينزل لدرجة خطر. لو حسيت برعشة أو عرق أو لخبطة، خد عصير أو سكر حالاً وقيس.',
  en: "With diabetes, don't skip a meal before you have asked your doctor: with insulin or tablets that lower it, your blood sugar can drop dangerously. If you feel shaky, sweaty or confused, have juice or sugar at once, then measure.",
};
const FOOD_FOR_KIDNEYS: LocalizedText = {
  ar: 'مع مرض الكلى، الدكتور هو اللي يحدد البروتين والبوتاسيوم والملح والمية المناسبين ليك. اسأله قبل ما تزوّد أي أكل أو تاخد مكمّل.',
  en: 'With kidney disease, your doctor decides how much protein, potassium, salt and water is right for you. Ask before you eat more of anything or take a supplement.',
};
/**
 * The names are filled in by withNamedFoods, so {mainFoods} and {dairyFoods} have to keep their
 * spelling in both languages.
 */
const IN_GENERAL: LocalizedText = {
  ar: 'في الحمل نوّعي أكلك، واغسلي الخضار والفاكهة كويس. البروتين هتلاقيه في {mainFoods}، بس يكون مستوي كويس. ومن منتجات الألبان، خدي المبستر بس: {dairyFoods}. وبلاش الكبدة، والفسيخ والرنجة، والسوشي، والبيض البرشت، والجبنة المِش. الكميات والفيتامينات تحددها الدكتورة.',
  en: 'In pregnancy, eat a bit of everything, and wash fruit and vegetables well. For protein, have {mainFoods}, always cooked through. Of dairy foods, have only pasteurised ones: {dairyFoods}. Leave out liver, soft eggs, mish (old, salty cheese), and fish that is raw, salted or smoked. Your doctor tells you how much you need, and which vitamins.',
};
/**
 * {food} takes either the name of one food or the general phrase in RAW_FOOD, so the sentence has
 * to read well with both.
 */
const ATE_IT: LocalizedText = {
  ar: 'بلاش {food} في الحمل، ولو حصل وأكلتي، قولي لدكتورتك النهارده. لو جالك سخونية أو ترجيع أو مغص جامد، أو حركة البيبي قلّت، روحي الطوارئ حالاً.',
  en: "{food} isn't safe in pregnancy: if you've had any, tell your doctor today. With a fever, vomiting or bad cramps, or if the baby moves less, go to an emergency department at once.",
};
const ON_FASTING: LocalizedText = {
  ar: 'قبل الصيام في الحمل، اسألي دكتورتك: ده بيفرق من حمل لحمل. لو وافقت، كُلي واشربي كفاية بين المغرب والفجر. ومع دوخة أو عطش شديد أو ترجيع، افطري على طول وكلّميها. ولو حركة البيبي قلّت، روحي الطوارئ حالاً.',
  en: 'Ask your doctor before you fast in pregnancy: it depends on how yours is going. If they agree, eat and drink enough between sunset and dawn. If you feel dizzy or very thirsty, or vomit, break the fast at once and call them. If the baby moves less, go to an emergency department right away.',
};
const NURSING_AND_FASTING: LocalizedText = {
  ar: 'اسألي دكتورتك قبل ما تصومي وانتي بترضّعي، خصوصاً في أول ٦ شهور. لو وافقت، كُلي واشربي كفاية بين المغرب والفجر. لو دختي أو عطشتي أوي، افطري على طول. ولو اللبن قل أو البيبي بيبلّ حفاضات أقل، بطّلي صيام وكلّميها.',
  en: 'Ask your doctor before you fast while breastfeeding, most of all in the first 6 months. If they agree, eat and drink enough between sunset and dawn. If you feel dizzy or very thirsty, break the fast at once. If you have less milk, or the baby wets fewer nappies, stop fasting and call them.',
};
const NO_ALCOHOL: LocalizedText = {
  ar: 'في الحمل بلاش كحول خالص: أقل كمية منه ممكن تضر البيبي.',
  en: 'No alcohol at all in pregnancy: even a little may harm the baby.',
};
/**
 * Says "that fish" because this answer is chosen from the words of the question, with no food
 * record to take a name from.
 */
const NO_LARGE_FISH: LocalizedText = {
  ar: 'في الحمل بلاش السمك ده: السمك الكبير زي القرش فيه زئبق كتير ممكن يضر البيبي. خدي بداله سمك صغير مستوي كويس.',
  en: 'Not that fish in pregnancy: large ones such as shark have a lot of mercury, which can harm the baby. Have a small fish instead, cooked through.',
};
const NO_ENERGY_DRINK: LocalizedText = {
  ar: 'مشروبات الطاقة لأ في الحمل: فيها كافيين كتير ومنبّهات تانية.',
  en: 'No energy drinks in pregnancy: they have a lot of caffeine and other stimulants.',
};
const NO_LIVER: LocalizedText = {
  ar: 'الكبدة لأ في الحمل: فيها فيتامين أ كتير أوي، وده ممكن يضر البيبي.',
  en: 'No liver in pregnancy: it has so much vitamin A that it can harm the baby.',
};
/**
 * Used for different foods ruled out in pregnancy, so it names both germs and mercury without
 * saying which applies.
 */
const RISKY: LocalizedText = {
  ar: '{food}: لأ في الحمل. ممكن يكون فيه جراثيم أو زئبق يضرّوا البيبي.',
  en: '{food}: not in pregnancy. It may contain germs or mercury that can harm the baby.',
};
const VOMITS =
  /(?<!\p{L})(?:vomit\p{L}*|throw(?:ing)? up|و?ب(?:رجع|ستفرغ|طرش)|و?(?:ترجيع|استفراغ))(?!\p{L})/u;
const SPICY = /(?<!\p{L})(?:spicy|chill?i|hot sauce|(?:ال)?(?:حراق|حار|شطه))(?!\p{L})/u;
const SPICY_FOOD: LocalizedText = {
  ar: 'الأكل الحراق مش بيضر البيبي. لو بيجيبلك حموضة، قلّليه.',
  en: "Spicy food doesn't harm the baby. If it gives you heartburn, have less of it.",
};
const ON_NAUSEA: LocalizedText = {
  ar: 'الغثيان شائع في الحمل، وغالباً بيخف بعد الشهور الأولى. كلي كميات صغيرة كل شوية، وحاجة ناشفة قبل ما تقومي من السرير، واشربي على رشفات بين الوجبات. لو حتى المية بترجّعيها، أو بولك بقى قليل وغامق، كلّمي دكتورتك النهارده.',
  en: "Feeling sick is common in pregnancy, and usually eases after the first months. Eat little and often, have something dry before you get out of bed, and sip drinks between meals. If you can't even keep water down, or you pass little urine and it's dark, call your doctor today.",
};
const TWO_CUPS: LocalizedText = {
  ar: '{food}: في الحمل كوبايتين في اليوم بالكتير، القهوة والشاي كلهم مع بعض.',
  en: '{food}: in pregnancy, no more than 2 cups a day, all coffee and tea together.',
};
const TWICE_A_WEEK: LocalizedText = {
  ar: '{food}: كويس في الحمل لو مستوي كويس، وحوالي مرتين في الأسبوع.',
  en: '{food}: good in pregnancy, cooked through and about twice a week.',
};
const COOKED_THROUGH: LocalizedText = {
  ar: '{food}: مفيش مشكلة في الحمل لو الأكل مستوي كويس، من جوه كمان.',
  en: '{food}: fine in pregnancy when cooked through.',
};
const HEATED: LocalizedText = {
  ar: '{food}: في الحمل سخّنه لحد ما يطلّع بخار، وما تاكليهوش ساقع.',
  en: '{food}: in pregnancy, heat it until it steams, and never eat it cold.',
};
const SELDOM: LocalizedText = {
  ar: '{food}: في الحمل الأحسن بلاش، أو كوباية صغيرة كل فين وفين. ولو ضغطك عالي، بلاش خالص.',
  en: '{food}: in pregnancy, best left out, or a small glass now and then. With high blood pressure, have none.',
};
const NO_VITAMIN_A: LocalizedText = {
  ar: 'في الحمل بلاش زيت كبد الحوت ولا حبوب فيتامين أ: الكمية الكبيرة منه ممكن تضر البيبي. لو فيتامينات الحمل بتاعتك فيها منه، اسألي دكتورتك.',
  en: 'No cod liver oil or vitamin A pills in pregnancy: a lot of it can harm the baby. If your pregnancy vitamins have some, ask your doctor.',
};
const NO_STRICT_DIET: LocalizedText = {
  ar: 'في الحمل والرضاعة بلاش كيتو ولا صيام طويل ولا نظام أكل قاسي: ممكن يضروكي ويضروا البيبي. كُلي كفاية، ودكتورتك تتابع وزنك.',
  en: 'No keto, long fasts or strict diets in pregnancy or while breastfeeding: they can harm you and the baby. Eat enough, and let your doctor keep an eye on your weight.',
};
const PASTEURISED: LocalizedText = {
  ar: '{food}: تمام في الحمل لو مكتوب على العبوة «مبستر».',
  en: '{food}: fine in pregnancy if the pack says “pasteurised”.',
};
const AS_A_SPICE: LocalizedText = {
  ar: '{food}: في الحمل، الرشة المعتادة في الأكل مفيهاش مشكلة. ولو مشروب كل يوم، اسألي دكتورتك الأول.',
  en: '{food}: in pregnancy, the usual pinch in food is fine. Before you drink it every day, ask your doctor.',
};
const WASHED: LocalizedText = {
  ar: '{food}: كويس في الحمل، بعد ما يتغسل كويس.',
  en: '{food}: good in pregnancy, washed well.',
};
const FINE: LocalizedText = {
  ar: '{food}: عادي في الحمل، بالكمية المعتادة.',
  en: '{food}: fine in pregnancy, in a normal portion.',
};
/**
 * The grams are the default serving that muchIn used for its sums, so the amount shown and the
 * nutrients named belong together.
 */
const HAS_MUCH: LocalizedText = {
  ar: '{food}: الحصة ({grams} جم) فيها كمية كويسة من {nutrients}.',
  en: '{food}: a serving ({grams} g) is a good source of {nutrients}.',
};
const HAVE_INSTEAD: LocalizedText = {
  ar: 'بدايل كويسة: {foods}.',
  en: 'Good alternatives: {foods}.',
};
