import type { Allergen, LocalizedText } from '@velmo/contracts';
import { inSentence } from '@velmo/exercise-catalog';
import {
  ALLERGEN_NAMES,
  databaseFood,
  defaultServingGrams,
  exclusionReason,
  type FoodRecord,
  gradeFood,
  isEatenRaw,
  normalizeFoodSearch,
  parseMealTextLocal,
  searchFoodsV2,
} from '@velmo/nutrition';
import type { AppState } from '../../../../state/app-state';
import { isEatable, whyNotEaten } from '../../../nutrition/foods/allowed-foods';
import { appFoods } from '../../../nutrition/foods/app-foods';
import { withNamedFoods } from '../../../nutrition/foods/named-foods';
import { nutritionPrefs } from '../../../nutrition/preferences';
import { lifeContext } from '../../../person/body/pregnancy';
import { filledText } from '../../lines/filled-text';
import { foldMessage } from '../fold-message';
import { knownFoodsIn } from '../heard/foods';
import { OF_WHEY } from '../heard/subjects/common-questions';
import { anyOf, without } from '../phrases';
import { COMMAS, joinTexts, LINES } from '../reading';
import { CARBS_OR_FAT, kcalLeftToday } from './food-figures';

/** What a question for a food's calories says beside the food. */
const ASKING = anyOf(
  /(?<!\p{L})(?:how (?:many|much)|what(?:'?s| is| are)?|are|is|there|my|does|do|have|has|in|of|a|an|the|one|per|plate|bowl|cup|piece|glass|slice|serving|roughly|about|approx\p{L}*|calories|calorie|cals?|kcals?|protein|carbs?|fats?|grams?|g|tell me|pls|please|i|just|ate|had|drank|eaten|that|this|big|large|small|many)(?!\p{L})/u,
  /(?<!\p{L})(?:هو|هل|وش|شو|كام|كم|مصدر|جيده?|غنيه?|قديش|قداش|شحال|قد ايه|ايه|فيه|فيها|فيهم|في|ف|من|بي|ب?(?:طبق|صحن)|كوبايه|كوب|حته|حبه|رغيف|وجبه|الواحده?|واحده?|(?:ال)?سعر\p{L}*|(?:ال)?حراريه?|كالوري\p{L}*|(?:ال)?بروتين\p{L}*|(?:ال)?كارب\p{L}*|(?:ال)?دهون|جرام\p{L}*|غرام\p{L}*|ما|عدد|كميه|مقدار|يوجد|[يت]حتوي|علي|تقريبا|عندك|يا|كابتن|كوتش|لو سمحت|ا?كلت|شربت|ده|دي|كبيره?|صغيره?)(?!\p{L})/u,
);
const SURE = 1.2;

const EITHER = / (?:ولا|ام|او|والا|or|vs\.?|versus) /;
const BETTER = anyOf(
  /(?<!\p{L})(?:which|better|healthier|healthiest|best|good|bad|worse|more|less|fewer|lower|higher|for|fat loss|weight loss|(?:to )?los(?:e|ing)(?: weight| fat)?|slimming|diet|cutting|at night|protein-?rich|(?:real |normal )?food|whats|to eat|i want to know|tell me)(?!\p{L})/u,
  /(?<!\p{L})(?:انهي|ايهما|اي|ا?حسن|افضل|انفع|اخف|اصح|اكتر|اكثر|اقل|اغني|بال|لل?دايت|لل?رجيم|لل?(?:تخسيس|تنحيف|تنشيف|خساره|نزول)|(?:ال)?وزن|صحي|مفيد|ايهم|وش|شو|عايزه?|اعرف|قولي|(?:ال)?(?:اكل|طعام))(?!\p{L})/u,
);

/** "Rice or bread?": what both hold; undefined where not both are surely foods. */
export function foodsCompared(state: AppState, question: string, now: string): LocalizedText | undefined {
  const [one, other, ...others] = question.split(EITHER).map((side) => foodNamedIn(without(side, BETTER)));
  if (!one || !other || others.length > 0) return undefined;
  const told = [whole(one, other), whole(other, one)]
    .map((food) => factsOf(state, food, now))
    .filter((fact) => fact !== undefined);
  const areTwo = told.length === 2 && told[0]?.en !== told[1]?.en;
  return areTwo ? joinTexts(told, LINES) : undefined;
}

/** "White or brown bread": the kind alone names no food. */
function whole(food: string, other: string): string {
  if (!KIND.test(food)) return food;
  const words = other.split(' ');
  return /[ء-ي]/.test(food) ? `${words[0]} ${food}` : `${food} ${words.at(-1)}`;
}
const KIND =
  /^(?:white|brown|whole ?(?:grain|meal|wheat)|plain|(?:full|low)[ -]?fat|skimmed|raw|boiled|fried|ابيض|اسمر|بني|بلدي|سن|مقلي|مسلوق|مشوي|ني|(?:كامل|خالي|قليل) دسم)$/;

/**
 * What a food holds that is asked about; undefined where none is surely meant, or where the user sees no such figures. Who
 * counts several in a message (`said`) hears of all, and as many.
 */
export function foodFacts(
  state: AppState,
  question: string,
  now: string,
  said = question,
): LocalizedText | undefined {
  const counted = /\p{N}/u.test(said) ? eatenIn(state, said, now) : [];
  if (counted.length > 1) return mealFacts(state, said, now, counted);
  const amount = AMOUNT.exec(question);
  return (
    factsOf(state, foodNamedIn(question.replace(AMOUNT, ' ')), now, Number(amount?.[1] ?? 0), question) ??
    mealFacts(state, question, now)
  );
}

type Eaten = {
  readonly food: FoodRecord;
  readonly grams: number;
  readonly energyKcal: number;
  readonly proteinG: number;
};

/** "A plate of ful with 2 eggs": the foods that a question surely names, as one logs them. */
export function eatenIn(state: AppState, question: string, now: string): readonly Eaten[] {
  if (!state.nutritionEnabled) return [];
  const { country } = nutritionPrefs(state, now);
  const { items } = parseMealTextLocal(without(question, NO_FOOD), appFoods(state), { country });
  return items.flatMap(({ food, grams: told, confidence, phrase }) => {
    if (confidence === 'low' && !isCalledIn(foldMessage(phrase), food)) return [];
    const grams = isTray(told, food, question) ? defaultServingGrams(food) : told;
    const { energyKcal, proteinG } = food.nutrientsPer100g;
    // Nobody asks what water holds.
    return !energyKcal || proteinG === null
      ? []
      : [{ food, grams, energyKcal: (energyKcal * grams) / 100, proteinG: (proteinG * grams) / 100 }];
  });
}

/** "How many can I" only sounds like a rice dish. */
const isCalledIn = (phrase: string, { names, aliases = [] }: FoodRecord): boolean =>
  knownFoodsIn(phrase).length > 0 ||
  (foldMessage([...Object.values(names), ...aliases].join(' ')).match(/\p{L}{4,}/gu) ?? []).some((word) =>
    phrase.includes(word),
  );

/** What a meal holds that is told as one logs it. */
export function mealFacts(
  state: AppState,
  question: string,
  now: string,
  eaten = eatenIn(state, question, now),
): LocalizedText | undefined {
  if (eaten.length === 0) return undefined;
  const facts = filledText(OF_MEAL, {
    foods: joinTexts(
      eaten.map(({ food, grams }, place) => {
        const name = nameOf(state, food);
        return filledText(SO_MUCH, { food: place === 0 ? name : inSentence(name), grams });
      }),
      COMMAS,
    ),
    energyKcal: eaten.reduce((sum, each) => sum + each.energyKcal, 0),
    proteinG: eaten.reduce((sum, each) => sum + each.proteinG, 0),
  });
  const notEaten = eaten.map(({ food }) => food).filter((food) => !isEatable(state, food, now));
  return notEaten.length === 0 ? facts : joinTexts([notForYou(state, now, notEaten), facts]);
}
/** What is asked about foods, and small words that sound like one: "ديال" is no dal. */
const NO_FOOD =
  /(?<!\p{L})(?:protein|calories|calorie|cals?|kcals?|carbs?|fats?|(?:ال)?(?:بروتين|سعر\p{L}*|كالوري\p{L}*|دهون|كارب)|ديال\p{L}*|[اتني]?قول\p{L}*|[يت]نفع|[تي]اكل|عا[يو]زه?|(?:مرات|زوجت|جوز|زوج|ابن|بنت|ام|والد|والدت)ي|ابويا|مسموح\p{L}*|مناسبه?|هل|ليا?)(?!\p{L})/u;

/** "How many dates can I have?": as many as make a snack. */
export function foodADay(state: AppState, question: string, now: string): LocalizedText | undefined {
  if (!HOW_MANY.test(question) || !MAY_I_EAT.test(question) || ALLERGIC.test(question)) return undefined;
  const [asked = ''] = question.replace(HOW_MANY, '').split(BESIDE);
  const food = foodCalled(state, foodNamedIn(without(without(asked, DAILY), LONGING)), now);
  const kcal = food?.nutrientsPer100g.energyKcal;
  if (!food || !kcal) return undefined;
  const [one] = parseMealTextLocal(`1 ${food.names.en}`, [food]).items;
  const grams = one && one.confidence !== 'low' ? one.grams : defaultServingGrams(food);
  const kcalOfOne = (kcal * grams) / 100;
  const count = Math.max(1, Math.floor(KCAL_OF_SNACK / kcalOfOne));
  const isSnack =
    kcalOfOne <= 2 * KCAL_OF_SNACK && grams * count <= MOST_SERVINGS * defaultServingGrams(food);
  const { seleniumUg = 0, vitAUg = 0 } = food.micros ?? {};
  const isHarmful =
    seleniumUg * grams * count > 100 * MOST_SELENIUM_UG || vitAUg * grams * count > 100 * MOST_VIT_A_UG;
  if (!isSnack || isHarmful || NO_SNACK.has(food.meta?.group ?? '')) return undefined;
  const told = filledText(count > 1 ? SO_MANY_A_DAY : A_DAY, {
    ...{ food: nameOf(state, food), count, grams: grams * count },
    energyKcal: kcalOfOne * count,
  });
  return ifEatable(state, food, now, told);
}
const HOW_MANY =
  /(?<!\p{L})(?:how (?:many|much)|كام|كم|شحال|قديش|قد ايه)(?!\p{L}| (?:calories?|protein|سعر|بروتين))/u;
const MAY_I_EAT =
  /(?<!\p{L})(?:is|are) too (?:much|many)(?= *(?:$|[?؟.,]))|(?<!\p{L})(?:can|could|should|may) i (?:\p{L}+ )?(?:eat|have|drink|chop)(?!\p{L})|(?<!\p{L})(?:ا?قدر|ينفع|ممكن|مسموح لي|مسموحلي|اخري|نقدر|فيني) (?:ان )?(?:(?:ا|ن)(?:اكل|كل|شرب)|كام|كم)?(?!\p{L})/u;
const ALLERGIC = /allerg|حساسي/;
/** "With coffee", and what else is told. */
const BESIDE = / (?:with|if|when|after|before|مع|لو|بعد|قبل) |[،,.؟?!]/;
const DAILY =
  /(?<!\p{L})(?:(?:is|are) too (?:much|many)|(?:a|per|each|every|in one) (?:day|meal)|daily|(?:في |ف|ب)?(?:ال)?(?:يوم|نهارده|نهار|مره|وجبه)|يوميا|(?:حب(?:ه|ات|ايه)|قطعه|slices?|pieces?|spoons?) (?:of |من )?)(?!\p{L})/u;
const KCAL_OF_SNACK = 200;
/** What would take more to fill anybody, such as nutmeg, soy sauce or black coffee, harms long before. */
const MOST_SERVINGS = 4;
/** Every day more than this is too much: it is in a few Brazil nuts, and in a little liver. */
const MOST_SELENIUM_UG = 400;
const MOST_VIT_A_UG = 3000;
const NO_SNACK: ReadonlySet<string> = new Set(['drinks', 'drink', 'spices_herbs', 'condiments']);

/** What somebody asks about who names foods: what they hold, beside what is left of the day. */
export function foodAsked(state: AppState, question: string, now: string): LocalizedText | undefined {
  const told = foodFits(state, question, now);
  if (told) return told;
  const facts = foodFacts(state, question, now);
  const leftKcal = kcalLeftToday(state, now);
  if (!facts || leftKcal === undefined) return facts;
  return joinTexts([facts, filledText(LEFT, { leftKcal: Math.max(0, leftKcal) })]);
}
/** "200 g of chicken". */
const AMOUNT = /(?<!\p{N})(\p{N}{1,4}) ?(?:g|gr|grams?|جم|جرام\p{L}*|غرام\p{L}*|غم)(?!\p{L})/u;

/** Whether a food that somebody longs for fits into what is left of the day: "can I eat pizza today?" */
export function foodFits(state: AppState, question: string, now: string): LocalizedText | undefined {
  if (!ASKS_TO_EAT.test(question) || OF_ANOTHER_MATTER.test(question)) return undefined;
  const food = foodCalled(state, foodNamedIn(without(question, LONGING)), now);
  const leftKcal = kcalLeftToday(state, now);
  const kcal = food?.nutrientsPer100g.energyKcal;
  if (!food || leftKcal === undefined || kcal === null || kcal === undefined) return undefined;
  const energyKcal = (kcal * defaultServingGrams(food)) / 100;
  const values = { food: nameOf(state, food), energyKcal, leftKcal: Math.max(0, leftKcal) };
  return ifEatable(state, food, now, filledText(energyKcal <= leftKcal ? FITS : TOO_MUCH, values));
}
/** Whether those foods fit, with what they hold: "can I have more bread?" */
export function verdictOn(
  { state, question, now }: { readonly state: AppState; readonly question: string; readonly now: string },
  energyKcal: number,
  facts: LocalizedText,
): LocalizedText {
  if (ASKS_TO_EAT.test(question) && EVERY_DAY.test(question)) return joinTexts([facts, VARIED]);
  const isAsked = ASKS_TO_EAT.test(question) && !OF_ANOTHER_MATTER.test(question);
  const leftKcal = isAsked ? kcalLeftToday(state, now) : undefined;
  if (leftKcal === undefined) return facts;
  const left = filledText(LEFT, { leftKcal: Math.max(0, leftKcal) });
  return joinTexts([energyKcal <= leftKcal ? YES : YES_BUT_LESS, facts, left]);
}
const EVERY_DAY = /(?<!\p{L})(?:every ?day|daily|كل يوم|يوميا)(?!\p{L})/u;
const VARIED: LocalizedText = {
  ar: 'ولو كل يوم، نوّع معاه: مفيش أكلة لوحدها فيها كل اللي جسمك محتاجه.',
  en: 'If you have it every day, vary what you eat with it: no dish alone has all that your body needs.',
};
const YES: LocalizedText = { ar: 'أيوه.', en: 'Yes.' };
const YES_BUT_LESS: LocalizedText = { ar: 'أيوه، بس حصة أصغر.', en: 'Yes, but a smaller serving.' };

const ASKS_TO_EAT = anyOf(
  /(?:can|could|may|should) i (?:still |just )?(?:eat|have|get)(?!\p{L})|(?<!\p{L})(?:does|will|would) (?:\p{L}+ ){1,3}fit(?!\p{L})|is (?:it|that|one) (?:ok|okay|fine|allowed)/u,
  /(?<!\p{L})(?:i'?m|im) craving(?!\p{L})|(?<!\p{L})if i (?:eat|have|get)(?!\p{L})|(?<!\p{L})(?:لو|اذا) (?:ا?كلت|ا?كل)(?!\p{L})/u,
  /(?<!\p{L})(?:ينفع|ممكن|عادي|اقدر|يصير|يجوز|هل يمكنني|عا[يو]زه?|نفسي|مشتهيه?) (?:ان )?(?:ا|ات)(?:كل|ناول)(?:ها|ه)?(?!\p{L})/u,
);
/** "I want a burger", which belongs to that question. */
export const longsForFood = (part: string): boolean =>
  ASKS_TO_EAT.test(part) || (CRAVES.test(part) && !OF_ANOTHER_MATTER.test(part));
const CRAVES = /(?<!\p{L})(?:i want|i could (?:murder|kill)|craving|عا[يو]زه?|نفسي|مشتهي)(?!\p{L})/u;
/** When and how often to eat something has answers of its own. */
const OF_ANOTHER_MATTER = anyOf(
  /(?<!\p{L})(?:what|before|after|night|late|every|daily|instead|diabet\p{L}*|pregnan\p{L}*|fasting|allerg\p{L}*|raw|more|less|often)(?!\p{L})/u,
  /(?<!\p{L})(?:قبل|بعد|بليل|بالليل|الليل|كل يوم|يوميا|بدل|بدال|سكري|حامل|صايمه?|حساسي\p{L}*|ني|اكتر|اكثر|اقل|دايما|الفتره)(?!\p{L})/u,
);
const LONGING = anyOf(
  /(?<!\p{L})(?:i want|more|please|some|drink|i could (?:murder|kill)|i'?m craving|craving|if|i|go|over|too much|could|may|should|can|it|still|eat|have|get|does|will|would|fit|in|today|tonight|now|ok|okay|fine|allowed|on|my|cut|diet|plan)(?!\p{L})/u,
  /(?<!\p{L})(?:عا[يو]زه?|نفسي|مشتهي|ينفع|ممكن|عادي|اقدر|يصير|يجوز|هل|يمكنني|و?انا|ان|(?:ا(?:كل|تناول|شرب)|تناول)(?:ها|ه)?|زود(?:لي)?|ا?كتر|اكثر|ا?كلت|اذا|[هب]?ا?(?:عدي|تعدي|زيد)|سعراتي?|السعرات|هدفي|النهارده|اليوم|الليله|دلوقتي|الحين|علي|مع|(?:ال)?(?:دايت|رجيم)|لو)(?!\p{L})/u,
);

/** How often the food deserves to be eaten that a question names: "is peanut butter healthy?" */
export function foodGrade(state: AppState, question: string, now: string): LocalizedText | undefined {
  const food = foodCalled(state, foodNamedIn(without(question, HEALTHY)), now);
  if (!food) return undefined;
  if (isRawAnimal(food)) return ONLY_COOKED;
  const graded = gradeFood(food);
  if (!graded.grade) return undefined;
  const { grade, label } = graded;
  const told = filledText(GRADED, { food: nameOf(state, food), grade: { ar: grade, en: grade }, label });
  return ifEatable(state, food, now, told);
}
export const isRawAnimal = (food: FoodRecord): boolean =>
  isEatenRaw(food) ||
  (food.state === 'raw' && ['meat', 'poultry', 'fish_seafood', 'eggs'].includes(food.meta?.group ?? ''));
export const ONLY_COOKED: LocalizedText = {
  ar: 'اللحوم والفراخ والسمك والبيض تتاكل مستوية بس: الني منهم ممكن يجيب تسمم.',
  en: 'Eat meat, poultry, fish and eggs only when they are cooked through: raw, they can give you food poisoning.',
};
const HEALTHY = anyOf(
  /(?<!\p{L})(?:is|are|really|actually|that|so|healthy|unhealthy|healthier|good|bad|for|you|me|or|not|just|okay|ok|every ?day|on a diet|snack|breakfast)(?!\p{L})/u,
  /(?<!\p{L})(?:هل|هي|امنه?|صحي[هين]?|مفيده?|مضره?|وحشه?|كويسه?|زينه?|مزيانه?|مليحه?|ولا|لا|غير|واش|كل يوم|للي بيتمرن|بت?ضر|يضر|تضر|فيها?|ضرر|فعلا|بجد|ليا?|عليا)(?!\p{L})/u,
);

/**
 * Whatever is asked about a food alone, from whoever mustn't eat it. It goes before all answers that are the same for
 * everybody, which may praise it.
 */
export function foodNotEaten(state: AppState, question: string, now: string): LocalizedText | undefined {
  if (asksOfWhey(question) && isWithoutWhey(state, now)) return withNamedFoods(NO_WHEY, state, now);
  const food = foodAlone(state, question, now);
  if (!food) return undefined;
  if (!isEatable(state, food, now)) return factsAbout(state, food, now);
  return exclusionReason(food, nutritionPrefs(state, now)) === 'disliked' ? LEFT_OUT : undefined;
}
/** Nobody can tell who dislikes bananas from who is allergic to them. */
const LEFT_OUT: LocalizedText = {
  ar: 'ده من الأكل اللي طلبت أشيله من وجباتك. لو عندك حساسية منه أو دكتورك منعه، ما تاكلوش.',
  en: "You asked me to leave that out of your meals. If you're allergic to it, or your doctor ruled it out, don't eat it.",
};

const isWithoutWhey = (state: AppState, now: string): boolean => {
  const whey = databaseFood('whey-protein');
  return whey !== undefined && !isEatable(state, whey, now);
};

/** What is said to everybody, with foods that this user may eat. */
export function toldTo(state: AppState, text: LocalizedText, now: string): LocalizedText {
  const praise = OF_WHEY.find((each) => each && text.en.includes(each.en));
  if (!praise || !isWithoutWhey(state, now)) return withNamedFoods(text, state, now);
  const told = { ar: text.ar.replace(praise.ar, NO_WHEY.ar), en: text.en.replace(praise.en, NO_WHEY.en) };
  return withNamedFoods(told, state, now);
}

/** Protein powder is whey, unless somebody names another. */
export const asksOfWhey = (question: string): boolean =>
  POWDER.test(question) && !OTHER_POWDER.test(question) && !IS_EATEN.test(question);
const POWDER = anyOf(
  /(?<!\p{L})(?:whey|casein|protein (?:powders?|shakes?|isolate)|drink (?:my |the |some )?protein)(?!\p{L})|(?<!\p{L})when (?:\p{L}+ ){1,2}(?:take|have) (?:my |the )?protein(?!\p{L})/u,
  /(?<!\p{L})(?:(?:ال)?(?:واي(?! فاي)|كازين|ايزوليت)|(?:ال)?بروتين (?:ال)?(?:بودره?|باودر|شيك)|(?:بودره|باودر|مسحوق|مخفوق|شيك) (?:ال)?بروتين|[اتن]?شرب (?:ال)?بروتين|(?:امتي|متي) (?:\p{L}+ )?(?:ال)?بروتين)(?!\p{L})/u,
);
const OTHER_POWDER = /(?<!\p{L})(?:pea|soya?|vegan|plant|rice|hemp|beef|egg)(?!\p{L})|نباتي|صويا|بازلا|بسله/u;

/** The food that a question is about, and about nothing else. */
export function foodAlone(state: AppState, question: string, now: string): FoodRecord | undefined {
  if (IS_EATEN.test(question)) return undefined;
  const words = foodNamedIn([HEALTHY, LONGING, DAILY, GOOD_FOR].reduce(without, question));
  if (words.split(' ').length > MOST_WORDS) return undefined;
  // "Hot dogs" are called "hot dog".
  const food =
    foodCalled(state, words, now) ?? foodCalled(state, words.replace(/^([a-z]+ [a-z]{2,})s$/, '$1'), now);
  if (food) return food;
  // No search is sure which cake "cake" is; whoever logs it means one.
  const [eaten] = eatenIn(state, words, now);
  return eaten && ` ${foldMessage(eaten.food.names.en)} `.includes(` ${words} `) ? eaten.food : undefined;
}

/** A short word that only begins like a food is something else: «جري» is a run, and no grapefruit. */
function isNamedBy(words: string, { names, aliases = [] }: FoodRecord): boolean {
  const known = normalizeFoodSearch([...Object.values(names), ...aliases].join(' ')).split(' ');
  return words
    .split(' ')
    .some(
      (word) => word.length > 4 || known.includes(normalizeFoodSearch(word).replace(/(?<=[a-z]{3})s$/, '')),
    );
}
const GOOD_FOR = anyOf(
  /(?<!\p{L})(?:benefits?|useful|safe|source|build(?:ing)?|gain(?:ing)?|muscles?|before|after|with|training|workouts?|gym|often|week|times|night|bed|morning|lunch|dinner|meal)(?!\p{L})/u,
  /(?<!\p{L})(?:ف(?:وا[يئ]د|ا[يئ]د[هة])|(?:ل|ال|لل)?عضل(?:ات)?|(?:ل|ال)?بناء|قبل|بعد|(?:ال|لل)?(?:تمرين|جيم|فطار|غدا|عشا)|امان|بليل|بالليل|الصبح|(?:في |ف)?(?:ال)?اسبوع|مر(?:ه|تين|ات))(?!\p{L})/u,
);
const MOST_WORDS = 4;
/** What is told of a meal that is over. */
export const IS_EATEN =
  /(?<!\p{L})(?:i (?:just )?(?:ate|had|drank)|^(?:just )?(?:ate|had|drank)|و?(?:ا?كلت|شربت|تغديت|تعشيت|فطرت|ضربت))(?!\p{L})/u;

/** Whether somebody tells that they have eaten what they are allergic to. */
export function ateAllergen(state: AppState, message: string, now: string): boolean {
  const prefs = nutritionPrefs(state, now);
  if (prefs.allergies.length === 0 || !IS_EATEN.test(foldMessage(message))) return false;
  return eatenIn(state, message, now).some(({ food }) => exclusionReason(food, prefs) === 'allergy');
}

export const ILL_FROM_ALLERGEN: LocalizedText = {
  ar: 'انت قلتلي إن عندك حساسية من الأكل ده. لو وشك أو زورك ورم، أو نفسك ضاق، أو بترجّع كتير، أو دايخ: كلّم الإسعاف حالاً، ولو معاك قلم أدرينالين استخدمه. ولو راح لوحده، روح لدكتور النهارده برضه.',
  en: "You've told me that you're allergic to this. If your face or throat swells, breathing gets hard, you keep vomiting or feel faint: call an ambulance at once, and use your adrenaline pen if you have one. Even if it passes, see a doctor today.",
};

/** What praises a food is for whoever may eat it; others hear what it holds. */
const ifEatable = (state: AppState, food: FoodRecord, now: string, praise: LocalizedText) =>
  isEatable(state, food, now) ? praise : factsAbout(state, food, now);

const foodNamedIn = (question: string): string =>
  without(question, ASKING)
    .replace(/[؟?!.,،]/g, ' ')
    .replace(/(?<!\p{L})(?:ال|بال)(?=\p{L}{2})/gu, '')
    .replace(/ {2,}/g, ' ')
    .trim();

/** Undefined where none is surely meant, or where the user sees nothing of food. */
function foodCalled(state: AppState, words: string, now: string): FoodRecord | undefined {
  if (!state.nutritionEnabled || words === '') return undefined;
  const { country } = nutritionPrefs(state, now);
  // A kind of meat alone is no dish with it: a search in the Gulf begins with kabsa.
  const [plain] = KIND_OF_MEAT.test(words)
    ? parseMealTextLocal(words, appFoods(state), { country }).items
    : [];
  if (plain) return plain.food;
  const [hit] = searchFoodsV2(words, appFoods(state), { country, limit: 1 });
  return hit && hit.score >= SURE && isNamedBy(words, hit.food) ? hit.food : undefined;
}
const KIND_OF_MEAT = /^(?:chicken|fish|meat|beef|lamb|دجاج|فراخ|سمك|لحمه?|لحم)$/;

/** Standard Arabic has names of its own. */
export const nameOf = ({ locale }: AppState, { names }: FoodRecord): LocalizedText => ({
  ar: locale === 'ar' ? names.ar : (names.arEG ?? names.ar),
  en: names.en,
});

function factsOf(
  state: AppState,
  words: string,
  now: string,
  amount = 0,
  question = '',
): LocalizedText | undefined {
  const food = foodCalled(state, words, now);
  return food && factsAbout(state, food, now, amount, question);
}

function factsAbout(
  state: AppState,
  food: FoodRecord,
  now: string,
  amount = 0,
  question = '',
): LocalizedText | undefined {
  const { energyKcal, proteinG } = food.nutrientsPer100g;
  if (energyKcal === null || proteinG === null) return undefined;
  const usual = defaultServingGrams(food);
  const grams = amount || (gramsAsked(question, food) ?? usual);
  const facts = filledText(amount ? OF_AMOUNT : grams === usual ? FACTS : OF_ASKED, {
    food: nameOf(state, food),
    grams,
    energyKcal: (energyKcal * grams) / 100,
    proteinG: (proteinG * grams) / 100,
  });
  const told = isEatable(state, food, now) ? facts : joinTexts([notForYou(state, now, [food]), facts]);
  const { carbG, fatG } = food.nutrientsPer100g;
  if (!CARBS_OR_FAT.test(question) || carbG === null || fatG === null) return told;
  const others = filledText(OTHERS, { carbG: (carbG * grams) / 100, fatG: (fatG * grams) / 100 });
  return joinTexts([told, others]);
}

/** What "3 eggs", "half a chicken" or "a large plate" of the food that is asked about weighs. */
function gramsAsked(question: string, food: FoodRecord): number | undefined {
  const [asked] = parseMealTextLocal(question, [food]).items;
  if (!asked || asked.confidence === 'low' || isTray(asked.grams, food, question)) return undefined;
  return asked.grams;
}

/** Nobody who names no number asks about a whole tray of it. */
const isTray = (grams: number, food: FoodRecord, question: string): boolean =>
  !/\p{N}/u.test(question) && grams > 2 * defaultServingGrams(food);

/** Whether somebody may eat the one food that is asked about, who has just told what they don't eat. */
export function foodForEater(state: AppState, question: string, now: string): LocalizedText | undefined {
  const known = foodNotEaten(state, question, now) ?? foodFits(state, question, now);
  const food = known || ASKS_WHICH.test(question) ? undefined : foodAlone(state, question, now);
  const facts = food && factsAbout(state, food, now);
  return known ?? (facts && joinTexts([YES, facts]));
}

/** "What can I have with oats?" */
export const ASKS_WHICH = /(?<!\p{L})(?:what|which|where|ايه|ايش|وش|شو|ماذا|منين)(?!\p{L})/u;

/** Why foods aren't for the user, who may have named an allergen beside them. */
export function notForYou(
  state: AppState,
  now: string,
  foods: readonly FoodRecord[],
  named: readonly Allergen[] = [],
): LocalizedText {
  const prefs = nutritionPrefs(state, now);
  const allergens = prefs.allergies.filter(
    (allergen) => named.includes(allergen) || foods.some((food) => food.allergens[allergen] !== 'absent'),
  );
  if (allergens.length > 0)
    return filledText(NOT_WITH_ALLERGY, {
      allergen: joinTexts(
        allergens.map((allergen) => inSentence(ALLERGEN_NAMES[allergen])),
        COMMAS,
      ),
    });
  const eater = { prefs, context: lifeContext(state) };
  return foods.some((food) => whyNotEaten(food, eater) === 'diet') ? NOT_IN_DIET : NOT_FOR_YOU;
}
const NOT_WITH_ALLERGY: LocalizedText = {
  ar: 'الأكل ده مش مناسب ليك: فيه {allergen}، أو ممكن يكون فيه.',
  en: "That food isn't for you: it has, or may have, {allergen} in it.",
};
const NOT_IN_DIET: LocalizedText = {
  ar: 'الأكل ده مش مناسب ليك: مش من نظام أكلك.',
  en: "That food isn't for you: it doesn't fit the way you eat.",
};
const NOT_FOR_YOU: LocalizedText = {
  ar: 'الأكل ده مش مناسب ليك، حسب اللي قلته عن حساسيتك وصحتك ونظام أكلك.',
  en: "That food isn't for you, going by what you've told me about your allergies, your health and what you eat.",
};
const NO_WHEY: LocalizedText = {
  ar: 'بروتين الواي والكازين مش مناسبين ليك، حسب اللي قلته عن حساسيتك وصحتك ونظام أكلك. ولو هتشتري بودرة تانية، اقرا مكوّناتها الأول. البودرة أصلاً مش لازم: هتلاقي بروتين كتير في {proteinFoods}.',
  en: "Whey and casein protein aren't for you, going by what you've told me about your allergies, your health and what you eat. Before you buy another powder, read what's in it. You don't need one anyway: you get plenty of protein from {proteinFoods}.",
};
const FACTS: LocalizedText = {
  ar: '{food}: الحصة حوالي {grams} جم، وفيها {energyKcal} سعرة و{proteinG} جم بروتين.',
  en: '{food}: a serving of about {grams} g has {energyKcal} kcal and {proteinG} g of protein.',
};
const OF_AMOUNT: LocalizedText = {
  ar: '{food}: {grams} جم فيهم {energyKcal} سعرة و{proteinG} جم بروتين.',
  en: '{food}: {grams} g has {energyKcal} kcal and {proteinG} g of protein.',
};
const OF_ASKED: LocalizedText = {
  ar: '{food}: حوالي {grams} جم، وفيهم {energyKcal} سعرة و{proteinG} جم بروتين.',
  en: '{food}: about {grams} g, with {energyKcal} kcal and {proteinG} g of protein.',
};
const OTHERS: LocalizedText = {
  ar: 'وكمان {carbG} جم كارب و{fatG} جم دهون.',
  en: 'Carbs: {carbG} g. Fat: {fatG} g.',
};
const OF_MEAL: LocalizedText = {
  ar: '{foods}: حوالي {energyKcal} سعرة و{proteinG} جم بروتين.',
  en: '{foods}: about {energyKcal} kcal and {proteinG} g of protein.',
};
const SO_MUCH: LocalizedText = { ar: '{food} ({grams} جم)', en: '{food} ({grams} g)' };
const SO_MANY_A_DAY: LocalizedText = {
  ar: '{food}: لحد {count} في اليوم كمية معقولة، يعني {grams} جم فيهم {energyKcal} سعرة.',
  en: '{food}: up to {count} a day is sensible. That is {grams} g, with {energyKcal} kcal.',
};
const A_DAY: LocalizedText = {
  ar: '{food}: حوالي {grams} جم في اليوم كمية معقولة، وفيهم {energyKcal} سعرة.',
  en: '{food}: about {grams} g a day is a sensible amount, with {energyKcal} kcal.',
};
const LEFT: LocalizedText = {
  ar: 'وفاضلك النهارده {leftKcal} سعرة.',
  en: 'You have {leftKcal} kcal left today.',
};
const FITS: LocalizedText = {
  ar: 'ينفع. {food}: الحصة فيها {energyKcal} سعرة، وفاضلك النهارده {leftKcal}.',
  en: 'Yes. {food}: a serving has {energyKcal} kcal, and you have {leftKcal} left today.',
};
const TOO_MUCH: LocalizedText = {
  ar: 'ينفع، بس حصة أصغر. {food}: الحصة فيها {energyKcal} سعرة، وفاضلك النهارده {leftKcal}.',
  en: 'Yes, but a smaller serving. {food}: a serving has {energyKcal} kcal, and you have {leftKcal} left today.',
};
const GRADED: LocalizedText = {
  ar: '{food}، تقييم {grade}: {label}.',
  en: '{food}, grade {grade}: {label}.',
};
