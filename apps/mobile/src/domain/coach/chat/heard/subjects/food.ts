import type { Allergen, LocalizedText, NutritionGoal } from '@velmo/contracts';
import {
  allergensNamed,
  dislikeName,
  exclusionReason,
  foodsCalled,
  interpretNutritionRequest,
  longFoodNameAt,
  normalizeFoodSearch,
  shortagesIn,
} from '@velmo/nutrition';
import { AGREED_WEIGHT } from '../../../../person/body/weight-goal';
import { careIssue } from '../../../actions/nutrition-actions';
import {
  asReading,
  forFullness,
  forGoal,
  forHunger,
  formulaOf,
  otherFoodRequest,
  SET_UP_FIRST,
} from '../../actions/food-requests';
import { FOODS } from '../../actions/food-words';
import type { Reading, RequestContext } from '../../actions/reading';
import { ANY_WEEKDAY } from '../../actions/weekday-requests';
import { clauseSpans, clausesOf, leftOver } from '../../clauses';
import { tellsOfReaction } from '../../danger/ate-allergen';
import { TOO_SOON } from '../../figures/weight-figures';
import { losesTooSoon } from '../../figures/weight-words';
import { everywhere } from '../../phrases';
import { foundAt, type Place, placeWith } from '../../readers/app-places';
import { explained } from '../../readers/questions';
import { type Finding, joinTexts, type Message } from '../../reading';
import { ALLOWED, type Directions, directions, withoutKept } from '../directions';
import { foodsIn, knownFoodsIn } from '../foods';
import { type Done, idWithPart, question, wish } from '../wish';
import { answerAbout } from './common-questions';
import { excluded } from './exercises';
import { NEWCOMERS_QUESTIONS } from './newcomers-questions';

type Nutrition = NonNullable<NonNullable<RequestContext['state']>['nutrition']>;
export type Eater = Nutrition & { readonly prefs: NonNullable<Nutrition['prefs']> };

/** "Shrimp and all shellfish." */
const AND_ALL = / وكل (?:ال)?/gu;

/** "We eat rice and fish every day, I can't do quinoa": of these only the quinoa. */
function withoutEaten(foods: readonly string[], text: string): readonly string[] {
  const eaten = clausesOf(text).filter(
    (clause) => (EATS_DAILY.test(clause) || ONLY_ASKS.test(clause)) && !REFUSES.test(clause),
  );
  const others = foods.filter((food) => !eaten.some((clause) => clause.includes(food)));
  return others.length > 0 ? others : foods;
}
/** "I don't like okra, is molokhia good?" leaves out the first alone. */
const ONLY_ASKS = /^(?:is|are|does|do) \p{L}+ (?!not(?!\p{L}))/u;
const withoutAsked = (text: string): string =>
  leftOver(text, clauseSpans(text), (clause) => ONLY_ASKS.test(clause.text)) || text;
const EATS_DAILY =
  /(?<!\p{L})(?:(?:we|i) (?:always |usually )?eat|our food is|و?(?:ب|ن|بن)?اكل(?:نا)?)(?!\p{L})[^\n]*(?:every day|daily|always|كل يوم|دايما|يوميا)/u;
/** The foods that are to come instead of those that are named. */
const wantedInstead = (text: string): readonly string[] =>
  text.match(everywhere(INSTEAD_OF_IT))?.flatMap(knownFoodsIn) ?? [];
/** "Can I change the chicken to tofu?", "oats? I'm one for beans": what is to come, or is liked. */
const INSTEAD_OF_IT =
  /(?<=(?<!\p{L})(?:change|swap|switch|replace)(?: \p{L}+){1,4} )(?:to|for|with) (?:the |some )?\p{L}+|(?<!\p{L})(?:من (?:اهل|بتوع|جماعه|محبي)|بدال(?:ه|ها|هم)|مكان(?:ه|ها|هم)) (?:ال)?\p{L}+|(?<!\p{L})(?:one for|rather have) \p{L}+/u;
const REFUSES =
  /(?<!\p{L})(?:no|not|stop|hate|without|(?:don|can)'?t|مش|مو|ما|لا|بدون|من غير|بلاش|شيل\p{L}*|زهقت|مليت)(?!\p{L})/u;

/** Food can change only for who has set it up; an allergy counts for everybody who ever sees a food here. */
export function fed(message: Message, change: (nutrition: Eater) => Reading | undefined): Done | undefined {
  const nutrition = message.context.actionState?.().nutrition;
  if (!nutrition?.prefs) {
    const allergies = ALLERGIC.test(message.text) ? placeWith('allergies') : undefined;
    return allergies ? foundAt(allergies, ADD_ALLERGY) : { asks: { reply: SET_UP_FIRST }, place: '/food' };
  }
  const asks = change(nutrition as Eater);
  return asks && { asks };
}

/** In a pregnancy, too light, or with targets from a professional nobody is helped to eat less. */
export function eatsWithCare({ context }: Pick<Message, 'context'>): boolean {
  const state = context.actionState?.();
  return state !== undefined && careIssue(state, state.nutrition ?? {}) !== undefined;
}

const ADD_ALLERGY: LocalizedText = {
  ar: 'ضيف حساسيتك هنا: {path}، عشان أبعد اللي بيسببها عن اقتراحاتي.',
  en: "Add your allergies here: {path}. I'll keep those foods out of what I suggest.",
};

/** What the reader of food wishes makes of a food by its name. */
export function ofFoods(words: string, { prefs, ...nutrition }: Eater): Reading | undefined {
  return asReading(interpretNutritionRequest(words, prefs, formulaOf(nutrition)));
}

const GOALS: Readonly<Record<string, NutritionGoal>> = { lose: 'lose', gain: 'gain', maintain: 'maintain' };
const GOAL_NAMES: Readonly<Record<string, LocalizedText>> = {
  lose: { ar: 'وزنك ينزل', en: 'losing weight' },
  gain: { ar: 'وزنك يزيد', en: 'gaining weight' },
  maintain: { ar: 'وزنك يثبت', en: 'keeping your weight' },
};

const GOAL_WORDS: readonly (readonly [NutritionGoal, string])[] = [
  [
    'lose',
    'cut(?:ting)?|losing(?: weight| fat)?|(?:weight|fat) loss|تنشيف|تخسيس|نزول(?: وزن)?|(?:خساره|حرق|فقدان) (?:ال)?(?:دهون|وزن)',
  ],
  ['gain', 'bulk(?:ing)?|gaining(?: weight)?|تضخيم|زياده(?: وزن)?'],
  ['maintain', 'maintain(?:ing|enance)?|تثبيت|ثبات|محافظه'],
];
const ANY_GOAL = GOAL_WORDS.map(([, words]) => words).join('|');
const GIVEN_UP_GOAL = new RegExp(
  `(?<!\\p{L})(?:from|inste?a?d of|rather than|من|بدلا?(?: من)?|بدال) ?(?:a |the |ال)?(?:${ANY_GOAL})(?!\\p{L})`,
  'u',
);
/** Of "from cutting to bulking" the second. */
function changedGoal(text: string): NutritionGoal | 'unclear' | undefined {
  if (!GIVEN_UP_GOAL.test(text)) return undefined;
  const wanted = text.replace(GIVEN_UP_GOAL, ' ');
  const [named, ...others] = GOAL_WORDS.filter(([, words]) =>
    new RegExp(`(?<!\\p{L})(?:ال|لل|ل)?(?:${words})(?!\\p{L})`, 'u').test(wanted),
  );
  return named && others.length === 0 ? named[0] : 'unclear';
}
/** Whoever aims at it already wants to know what to do for it: what to eat, and when to train. */
function wayToGoal({ context }: Message): Done | undefined {
  const place = placeWith('food');
  const food = context.foodToday?.();
  const told = [food, context.nextWorkout?.()].filter((line) => line !== undefined);
  return food && place && { kind: 'explain', lines: [ON_THE_WAY, ...told], place: place.href };
}
const ON_THE_WAY: LocalizedText = {
  ar: 'خطتك ماشية على الهدف ده.',
  en: 'Your plan is made for that goal.',
};
/** "I want to lose 5 kg by June." */
const A_FIGURE =
  /[0-9]+(?:\.[0-9]+)? ?(?:kgs?|kilos?|pounds|lbs?|كيلو(?:[غج]راما?)?|كجم|ك|رطل|باوند)(?!\p{L})/u;
/** "I weigh 71 and want to get to 65." */
const A_WEIGHT_TO_REACH =
  /(?<!\p{L})(?:(?:get|go|be|drop|come)(?: back)?(?: down| up)? to|reach|[اتن]?(?:نزل|وصل|رجع|زيد|خس) (?:ل|لل|الي|لحد|لغايه)) ?(?:[4-9]\d|1[0-4]\d)(?![\d%]| ?(?:%|\p{L}))/u;
const ASKS_HOW =
  /what (?:should|do|can) i|how|(?:ا?عمل|ا?سوي|افعل) (?:ايه|ايش|شو)|(?:ايش|وش|شو|ماذا) (?:ا?سوي|ا?عمل|افعل)|ازاي|كيف/;
const GOAL_IN_FIGURES: LocalizedText = {
  ar: 'حط هنا الوزن اللي عايز توصله وإمتى: {path}، وهظبط سعراتك عليه. في الأسبوع، وزنك ينزل ١٪ أو يزيد ٠٫٥٪ بالكتير. لو فيه حمل أو رضاعة أو مرض، اسأل دكتور الأول.',
  en: "Set the weight you want to reach, and the date, here: {path}, and I'll set your calories to match. Lose at most 1% of your weight a week, or gain at most 0.5%. If you're pregnant, breastfeeding or ill, ask a doctor first.",
};
/** "I want to be 70 kg by June" is set on a page of its own. */
export function weightInFigures(page: Place, { text, context }: Pick<Message, 'text' | 'context'>): Done {
  if (context.actionState?.().needsProfessional || context.wantsTooLight?.(text))
    return explained(AGREED_WEIGHT);
  if (!losesTooSoon(text)) return foundAt(page, GOAL_IN_FIGURES);
  const own = context.figure?.({ kind: 'plannedLoss' }, text);
  return foundAt(page, joinTexts([TOO_SOON, own ?? SAFE_PACE, CLOSER_WEIGHT]));
}

const SAFE_PACE: LocalizedText = {
  ar: 'الآمن للكبار لحد ١٪ من وزنك في الأسبوع، يعني حوالي ٥ كيلو في شهرين لو وزنك ٦٠. لو فيه حمل أو رضاعة أو مرض، اسأل دكتور الأول.',
  en: "For adults, up to 1% of your weight a week is fine: about 5 kg (11 pounds) in two months if you weigh 60 kg. If you're pregnant, breastfeeding or ill, ask a doctor first.",
};
const CLOSER_WEIGHT: LocalizedText = {
  ar: 'حط هنا هدف أقرب لوزنك الحالي: {path}، وهظبط سعراتك عليه.',
  en: "Set a goal weight closer to your current one here: {path}. I'll match your calories to it.",
};

const { losefast } = NEWCOMERS_QUESTIONS;
/** "The wedding is on Thursday, and the dress won't close": a goal for months is no help. */
const FOR_A_PARTY_IN_DAYS = new RegExp(
  `^(?=.*(?:wedding|party|prom(?!\\p{L})|engagement|(?<!\\p{L})(?:ال)?(?:فرح|عرس|زفاف|خطوب|حفل)))(?=.*(?:${ANY_WEEKDAY.source}|tomorrow|tonight|(?<!\\p{L})(?:بكره|بكرا|باجر|غدا)(?!\\p{L})))(?!.*(?:weeks|months?|شهر|شهور|اشهر|اسابيع|اسبوعين))`,
  'u',
);

const WHICH_GOAL = question(
  'عايز وزنك ينزل ولا يزيد ولا يثبت؟',
  'Do you want to lose weight, gain weight or stay as you are?',
);

const PORK = /pork|bacon|ham(?!\p{L})|خنزير/u;
export const NO_PORK: LocalizedText = {
  ar: 'الوجبات اللي بقترحها كلها من غير خنزير ولا كحول. واللحمة والفراخ، اتأكد إنها حلال وانت بتشتريها.',
  en: "None of the meals I suggest has pork or alcohol. When you buy meat or chicken, check that it's halal.",
};

export const EATEN = /(?<!\p{L})(?:i |just )?(?:ate|had|drank|اكلت|كلت|شربت)(?!\p{L})/u;
/** "I'm full all the time" speaks like "I'm hungry all the time". */
const IS_FULL =
  /(?<!(?:not|never|n't|مش|ما|لا|مو) (?:\p{L}+ )?)(?:(?<!\p{L})(?:full|stuffed)(?!\p{L})|شبعان)|too much food|(?:ال)?اكل (?:زايد|زياده|كتير|كثير|وايد)/u;
/** Whoever knows that their lips swell may need help the next time. */
export const withWarningSigns = (found: Done, text: string): Done =>
  tellsOfReaction(text) ? { ...found, lines: [...(found.lines ?? []), CALL_IF] } : found;

/** "Allergic to peanuts, but almonds are fine." */
export const withoutAllowed = (text: string): string =>
  text.replace(IS_IT_FINE, ' ').replace(ALLOWED, ' ').replace(AND_ALL, ' و');
/** "Is fish oil ok?" */
const IS_IT_FINE = /(?<!\p{L})(?:is|are) (?:\p{L}+ ){1,3}(?:ok|okay|fine|good|safe)(?!\p{L})/gu;

function allergyTo(foods: readonly string[], message: Message, text: string): Done | undefined {
  const named = foods.flatMap((food) => (text.includes(food) ? `allergic to ${food}` : [])).join(', ');
  const found = fed(
    message,
    (nutrition) =>
      otherFoodRequest(text, nutrition) ?? (ALLERGIC.test(text) ? ofFoods(named, nutrition) : undefined),
  );
  return found && withWarningSigns(found, text);
}
const CALL_IF: LocalizedText = {
  ar: 'لو لسانك أو زورك وارم أو نفسك ضاق، كلّم الإسعاف حالاً.',
  en: 'If your tongue or throat swells or breathing gets hard, call an ambulance right away.',
};
const ALLERGIC = /allerg|react|intoleran|hives|itch|swell|rash|حساسي|تحسس|حسسني|هرش|طفح|يورم/;

const MEATS: readonly (readonly [food: string, words: RegExp])[] = [
  [
    'beef',
    /(?<!\p{L})(?:red meat|(?:ال)?(?:لحوم|لحم|لحمه) (?:ال)?(?:حمرا|حمراء|احمر)|beef|veal|(?:ال)?(?:بقر|بقري|بتلو|كندوز|عجل|عجالي))(?!\p{L})/u,
  ],
  [
    'lamb',
    /(?<!\p{L})(?:red meat|(?:ال)?(?:لحوم|لحم|لحمه) (?:ال)?(?:حمرا|حمراء|احمر)|lamb|mutton|(?:ال)?(?:غنم|خروف|ضاني|ضان|نعيمي))(?!\p{L})/u,
  ],
];
const OTHER_MEAT =
  /chicken|poultry|fish|(?:any|all) meat|فراخ|دجاج|دياي|سمك|(?<!\p{L})(?:كل|اي) (?:ال)?لحوم/u;

/** «مش باكل لحمة» is said of beef and lamb by many, and of all meat by some. */
export const NO_LAHMA =
  /^(?:انا )?(?:(?:مش|ما|لا|مو|مب) (?:عم )?(?:[بت]?ا?كل|ا?حب|بحب)|مبا?كلش|مبحبش|بطلت(?: ا?كل)?|ا?كره) (?:ال)?(?:لحمه?|لحوم)(?: (?:خلاص|من (?:زمان|(?:\p{L}+ )?(?:شهر|سنه|اسبوع)\p{L}*)))?$/u;
export const WHICH_MEAT: Done = {
  kind: 'clarify',
  clarification: { ar: 'اللحمة الحمرا بس، ولا كل اللحوم؟', en: 'Red meat only, or all meat?' },
  choices: [
    {
      id: idWithPart('avoidfood', 'من غير لحمه حمرا'),
      name: { ar: 'من غير لحمة حمرا', en: 'No red meat' },
    },
    { id: idWithPart('vegetarian', 'اكل نباتي'), name: { ar: 'أكل نباتي', en: 'Vegetarian food' } },
  ],
};

/** Who eats no lamb eats other meat. */
export function withoutOneMeat(text: string, eater: Eater): Reading | undefined {
  const left = text.replace(ALLOWED, ' ');
  const named = OTHER_MEAT.test(left) ? [] : MEATS.filter(([, words]) => words.test(left));
  return named.length > 0 ? ofFoods(named.map(([food]) => `no ${food}`).join(', '), eater) : undefined;
}

/** "No broccoli but cucumber": beside a food that is surely one, what goes out is one as well. */
export function foodWays(text: string, usual: keyof Directions<string>): Directions<string> {
  const known = directions(text, usual, knownFoodsIn);
  if (known.unwanted.length > 0) return known;
  const likely = directions(text, usual, foodsIn);
  return known.wanted.length > 0 ? { ...likely, wanted: known.wanted } : likely;
}

/** The allergens among the foods that are to be left out. */
const allergensOut = (reading: Reading | undefined): readonly Allergen[] =>
  allergensNamed(
    (reading?.nutrition ?? [])
      .flatMap((change) => (change.field === 'dislike' ? (change.keywords ?? []) : []))
      .join(' '),
  );

/** Whoever leaves out cottage cheese, or "جبنة قريش", still eats the others. */
function wholeNames(foods: readonly string[], text: string): readonly string[] {
  const words = normalizeFoodSearch(text).split(' ');
  const names = words.flatMap((_, place) => longFoodNameAt(words, place) ?? []);
  return [...new Set(foods.map((food) => names.find((name) => name.includes(food)) ?? food))];
}

/** One food out and another in. */
export function exchanged(
  unwanted: readonly string[],
  wanted: readonly string[],
  eater: Eater,
): Reading | undefined {
  const out =
    unwanted.length > 0 ? ofFoods(unwanted.map((food) => `no ${food}`).join(', '), eater) : undefined;
  return bothOf(out ?? {}, moreOften(wanted, eater));
}

const MOST_LIKED = 300;

export function moreOften(names: readonly string[], { prefs }: Eater): Reading | undefined {
  const called = foodsCalled(names, prefs)
    .filter((food) => !['allergy', 'intolerance', 'diet'].includes(exclusionReason(food, prefs) ?? ''))
    .map(({ id }) => id);
  if (called.length === 0) return undefined;
  const shown = names.map(dislikeName);
  const likedFoodIds = [...new Set([...called, ...prefs.likedFoodIds])].slice(0, MOST_LIKED);
  return {
    nutrition: [{ field: 'preferences', value: { likedFoodIds } }],
    lines: [
      {
        ar: `يظهر أكتر في وجباتك: ${shown.map(({ ar }) => ar).join('، ')}`,
        en: `More often in your meals: ${shown.map(({ en }) => en).join(', ')}`,
      },
    ],
  };
}

/** What the reader of food wishes doesn't know, the page of the plan can't read either: there only the AI may. */
export const FOR_MEAL_PLAN: Done = {
  kind: 'explain',
  lines: [
    {
      ar: 'مقدرش أغيّر ده في خطة الأكل بنفسي. كيفو الذكي ممكن يعملها: جرّبه من «عدّل خطتك».',
      en: "I can't change that in your meal plan myself. Smart Kivo may know how: ask under “Adjust your plan”.",
    },
  ],
  isForMealPlan: true,
};

/** "Red meat at most once a week." */
function onlyOut(foods: readonly string[], text: string): Done {
  const meat = MEATS.flatMap(([, words]) => words.exec(text)?.[0] ?? [])[0];
  const name = { ar: 'شيلها خالص', en: 'Leave it out altogether' };
  return {
    kind: 'clarify',
    clarification: {
      ar: 'مقدرش أحدد أكلة معيّنة تيجي كام مرة، بس أقدر أشيلها خالص. أشيلها؟',
      en: "I can't set how often a single food comes up, but I can leave it out. Shall I?",
    },
    choices: [{ id: idWithPart('avoidfood', `no ${meat ?? foods.join(' and ')}`), name }],
  };
}

/** "I can't remove rice, just make it smaller." */
const KEEPS_IT =
  /(?<!\p{L})(?:can'?t|cannot|don'?t|won'?t|not) (?:\p{L}+ )?(?:remove|drop|cut|leave|take) (?:it|them|\p{L}+)(?: out)?(?!\p{L})|(?<!\p{L})(?:ما|مش|متش|لا) ?(?:ت?[هح]?ا?(?:شيل|بطل|قطع)|تحيد)\p{L}*/u;
const LESS_ON_PLATE: LocalizedText = {
  ar: 'مقدرش أحدد في الخطة كمية أكلة معيّنة. خد منها أقل في طبقك، وسجّل اللي أكلته فعلاً.',
  en: "I can't set the amount of a single food. Put less of it on your plate, and log what you really ate.",
};

const CERTAIN_KIND = new RegExp(
  `(?:${FOODS.source}) ال(?!\\p{L}*(?:جدول|خطه|نهارده|يوم|ليله|صبح|مساء|اكل|وجب|فطار|فطور|غدا|عشا|نظام))\\p{L}{3,}`,
  'u',
);
export const LESS_OF_IT =
  /(?<!\p{L}|(?:ميزاني\p{L}*|budget) )(?:less|fewer|smaller|reduc(?:e|ing)|cut(?:ting)? (?:down|back)|not (?:so|every)|too much|every day|once a week|twice a week|[اتن]?قلل\p{L}*|[اتن]?خفف\p{L}*|اقل|كل يوم|مره (?:في|ب)ال?اسبوع)(?!\p{L})/u;

/** "Tuna every day, take it out." */
const TAKES_IT_OUT =
  /(?<!\p{L})(?:(?:take|leave|cut|keep) (?:it|them|\p{L}+) out|(?:remove|drop|ditch) (?:it|them)|no more|و?[اتن]?(?:شيل|لغي|حذف)(?:ه|ها|هم|ي|يها|يه|يهم|هالي|هولي)?|و?(?:شل|احذف|الغ)(?:ه|ها|هم)?)(?!\p{L})/u;

const STARCHES =
  /rice|bread|pasta|potato|noodle|(?<!\p{L})(?:ال)?(?:رز|ارز|عيش|خبز|مكرون\p{L}*|معكرون\p{L}*|بطاطس|شعريه)(?!\p{L})/u;

/** "Less rice, more vegetables": the plan can't have less of one food, but fewer carbs in all. */
export function lessStarch(text: string, eater: Eater): Reading | undefined {
  // Who wants "less bread" wants no bread.
  const { wanted, unwanted } = directions(text.replace(WANTS_LESS, ' '), 'unwanted', knownFoodsIn);
  const isOfStarch = unwanted.length > 0 && unwanted.every((food) => STARCHES.test(food));
  const less = LESS_OF_IT.test(text) && isOfStarch ? otherFoodRequest('less carbs', eater) : undefined;
  const more = less && moreOften(wanted, eater);
  const changes = less?.nutrition && less.nutrition.length > 0;
  return less && bothOf(changes ? bothOf(less, { lines: [OF_ALL_CARBS] }) : less, more);
}
const OF_ALL_CARBS: LocalizedText = {
  ar: 'ده على الكارب كله: مقدرش أقلّل أكلة واحدة لوحدها.',
  en: "That changes all your carbs: I can't reduce just one food.",
};

const WANTS_LESS =
  /(?<!\p{L})(?:i )?(?:want|need|would like|عا[يو]زه?|محتاجه?|ا?ب[يغ][يا]?|بدي|ودي|اريد)(?= (?:(?:less|fewer)(?!\p{L})|\S+ اقل(?!\p{L})))/gu;

export const bothOf = (one: Reading, other: Reading = {}): Reading => ({
  nutrition: [...(one.nutrition ?? []), ...(other.nutrition ?? [])],
  lines: [...(one.lines ?? []), ...(other.lines ?? [])],
});

const EATS_OTHERS =
  /(?<!\p{L})(?:(?:مش|ما|لا|مو|مب) (?:عم )?[بت]?ا?كل|مبا?كلش) (?:ال)?لحوم?ه?(?: (?:ال)?حمرا\p{L}*)? ?[،,]? ?(?:بس|لكن|و|انما) ?(?:انا )?[بت]?ا?كل (?:ال)?(?:سمك|فراخ|دجاج|جمبري|تونه)(?!\p{L})/u;

/** "Without meat" in Arabic is without beef and lamb. */
const withoutMeat = (message: Message): Done | undefined =>
  /(?<!\p{L})(?:ال)?لحم(?:ه|ا)?(?!\p{L})/u.test(message.text)
    ? fed(message, (nutrition) => ofFoods('no بقري, no ضاني', nutrition))
    : undefined;

/** "I want to slim my belly down." */
const ONE_PLACE =
  /(?<!\p{L})(?:belly|tummy|stomach|waist|thighs?|hips|face|love handles|(?:ال)?(?:بطن|كرش|كروش|خصر|وسط|فخاد|فخود|افخاد|ارداف|وش|خدود|جناب)(?:ي|تي)?)(?!\p{L})/u;
const spotReduced = ({ profile }: Message): readonly LocalizedText[] =>
  answerAbout('belly', profile)?.lines ?? [];

export const FOOD = [
  ...Object.entries(GOAL_NAMES).map(([goalId, name]) =>
    wish({
      ids: [goalId],
      name,
      uses: ['amount', 'weeks', 'change', 'muscles'],
      // "Take me off the bulk."
      turnedDown: ({ context }, id) =>
        context.actionState?.().nutrition?.goal === GOALS[id] ? WHICH_GOAL : undefined,
      does(_, message, id) {
        const goal = changedGoal(message.text) ?? GOALS[id] ?? 'maintain';
        if (goal === 'unclear') return WHICH_GOAL;
        const isSame = message.context.actionState?.().nutrition?.goal === goal;
        const weight = placeWith('weight');
        const namesWeight = A_FIGURE.test(message.text) || A_WEIGHT_TO_REACH.test(message.text);
        const isTooLight = namesWeight && message.context.wantsTooLight?.(message.text);
        if (isTooLight || (goal === 'lose' && eatsWithCare(message))) return explained(AGREED_WEIGHT);
        const food = placeWith('food');
        if (goal === 'lose' && !namesWeight && food && losefast && FOR_A_PARTY_IN_DAYS.test(message.text))
          return foundAt(food, losefast.answer);
        if (isSame && weight && namesWeight && !ASKS_HOW.test(message.text))
          return weightInFigures(weight, message);
        const fedSo = (isSame && wayToGoal(message)) || fed(message, (nutrition) => forGoal(goal, nutrition));
        const ofOnePlace = goal === 'lose' && ONE_PLACE.test(message.text) ? spotReduced(message) : [];
        const done = fedSo && { ...fedSo, lines: [...ofOnePlace, ...(fedSo.lines ?? [])] };
        if (!done?.asks?.actions || !weight || !namesWeight) return done;
        const { lines = [], place } = weightInFigures(weight, message);
        return { ...done, lines, ...(place && { place }) };
      },
    }),
  ),
  wish({
    ids: ['avoidfood'],
    name: { ar: 'أكلة مش بتحبها', en: 'a food you dislike' },
    uses: ['foods', 'exercises', 'weeks'],
    needs: 'foods',
    does({ foods: all, exercises, weeks }, message) {
      const foods = withoutEaten(all, message.text);
      if (NO_LAHMA.test(message.text)) return WHICH_MEAT;
      // "Fish gives me a rash, leave it out."
      const allergy = tellsOfReaction(message.text) ? allergyTo(foods, message, message.text) : undefined;
      if (allergy) return allergy;
      // "No meat, but I eat fish."
      if (EATS_OTHERS.test(message.text)) {
        const other = withoutMeat(message);
        if (other) return other;
      }
      // "Take it out, I can't stand it" is said of an exercise as well.
      if (foods.length === 0) return excluded(exercises, weeks, undefined, message);
      const named = withoutKept(message.text);
      const isNamed = (food: string) => named.includes(food) || foodsIn(named).includes(food);
      // "There is no local food here" misses it.
      if (!foods.some(isNamed) || shortagesIn(message.text) !== '') return undefined;
      // Pork is in no meal anyway.
      if (PORK.test(message.text) && foods.every((food) => PORK.test(food))) return explained(NO_PORK);
      if (LESS_OF_IT.test(message.text) && KEEPS_IT.test(message.text)) return explained(LESS_ON_PLATE);
      // The plan can leave a food out, but not have less of it.
      if (LESS_OF_IT.test(message.text) && !TAKES_IT_OUT.test(message.text))
        return (
          fed(message, (nutrition) => lessStarch(message.text, nutrition)) ?? onlyOut(foods, message.text)
        );
      const done = fed(message, (nutrition) => {
        // "The imported cheese" isn't all of it.
        const [kind] = CERTAIN_KIND.exec(message.text) ?? [];
        if (kind && foodsCalled([kind.replace(/(?<!\p{L})ال/gu, '')], nutrition.prefs).length === 0)
          return undefined;
        const ways = foodWays(withoutAsked(message.text), 'unwanted');
        const wanted = [...new Set([...ways.wanted, ...wantedInstead(message.text)])];
        const unwanted = (ways.unwanted.length > 0 || wanted.length === 0 ? ways.unwanted : foods).filter(
          (food) => !wanted.includes(food),
        );
        if (wanted.length > 0) return exchanged(unwanted, wanted, nutrition);
        const named = unwanted.length > 0 ? unwanted : foods;
        const ofOneKind = withoutOneMeat(message.text, nutrition);
        if (ofOneKind) return ofOneKind;
        const read = otherFoodRequest(message.text, nutrition);
        const isOfHealth = read?.nutrition?.some(
          (change) =>
            change.field === 'preferences' &&
            ('allergies' in change.value ||
              'intolerances' in change.value ||
              'diet' in change.value ||
              'budget' in change.value),
        );
        // "No salt" leaves out what is salty, which has no such name.
        const isNamed = knownFoodsIn(message.text).length > 0;
        const own = ofFoods(
          wholeNames(named, message.text)
            .map((food) => `no ${food}`)
            .join(', '),
          nutrition,
        );
        const isMore = allergensOut(read).some((allergen) => !allergensOut(own).includes(allergen));
        return isOfHealth || isMore || (read && !isNamed) ? read : own;
      });
      return done ? withWarningSigns(done, message.text) : (withoutMeat(message) ?? FOR_MEAL_PLAN);
    },
  }),
  wish({
    ids: ['place:allergies'],
    name: { ar: 'حساسية من أكلة', en: 'a food allergy' },
    uses: ['foods', 'when'],
    does({ foods }, message) {
      const text = withoutAllowed(message.text);
      // Who has just eaten it needs more than a setting.
      if (EATEN.test(text)) return undefined;
      const place = placeWith('allergies');
      if (HAS_NO_ALLERGY.test(text)) return place && foundAt(place);
      // "Fish upsets my stomach, chicken instead."
      const { wanted, unwanted } = foodWays(text, 'unwanted');
      if (wanted.length > 0 && unwanted.length > 0 && !ALLERGIC.test(text)) return undefined;
      return allergyTo(foods, message, text) ?? (place && withWarningSigns(foundAt(place), text));
    },
  }),
  wish({
    ids: ['hungry', 'toofull'],
    name: { ar: 'كمية الأكل', en: 'how much you eat' },
    uses: ['change', 'when'],
    isTold: true,
    does(_, message, id) {
      const isNow =
        HUNGRY_NOW.test(message.text) || (STARVES.test(message.text) && !OFTEN.test(message.text));
      const plate = isNow && id === 'hungry' ? goodPlate(message.context) : undefined;
      if (plate) return plate;
      return fed(message, (nutrition) => {
        const isHungry = id === 'hungry' && !IS_FULL.test(message.text);
        return otherFoodRequest(message.text, nutrition) ?? (isHungry ? forHunger : forFullness)(nutrition);
      });
    },
  }),
];

/** "I'm not allergic to eggs any more": the list of allergies is on a page of its own. */
export const HAS_NO_ALLERGY =
  /(?<!\p{L})(?:not|never|no longer|isn'?t|wasn'?t|aren'?t|no|don'?t have(?: an?| any)?) (?:\p{L}+ )?allerg\p{L}+|(?<!\p{L})(?:معنديش|ما ?عنديش?|مفيش|مش عندي|(?:مبقاش|مبقتش|ما عاد|ما عادت|لم يعد|لم تعد|ما بقي) (?:عندي|لدي)|ليس لدي|خفيت من|راحت|خفت) (?:اي )?(?:ال)?حساسي\p{L}*/u;

/** "I'm starving" wants something to eat, and no other plan. */
const HUNGRY_NOW =
  /^(?:(?:and|so|i'?m|im|i am|really|super|absolutely|ana|انا|والله|يا \p{L}+) )*(?:(?:starving|famished|hungry|جعانه?|جوعانه?|جايعه?|جائعه?|(?:ميته?|هموت) (?:من (?:ال)?)?جوع)(?: (?:now|right now|today|rn|اوي|جدا|موت|الحين|دلوقتي|الان|النهارده|اليوم))*)$/u;

/** "Just back from the gym and starving" is over after a meal. */
const STARVES =
  /(?<!\p{L})و?(?:starv(?:ing|ed)|famished|so hungry|dying of hunger|(?:هموت|[هح]اموت|ميته?|موت|مت|بموت) (?:من )?(?:ال)?جوع|(?:جعانه?|جوعانه?) (?:اوي|موت|جدا|حيل|وايد))(?!\p{L})/u;
const OFTEN =
  /(?<!\p{L})(?:always|all (?:the time|day)|every|constantly|still|after (?:meals|eating|lunch|dinner)|diet|cut(?:ting)?|deficit|calories|portions?|دايما?|طول (?:ال)?(?:يوم|وقت)|كل (?:يوم|شويه|وقت)|علي طول|بعد (?:ال)?(?:اكل|غدا|عشا|فطار|وجب)\p{L}*|دايت|رجيم|سعرات|خطه|كميه|كميات)(?!\p{L})/u;

/** Where dishes are suggested: in the meal plan, or by what is at home as long as there is none. */
export const placeOfDishes = ({ hasMealPlan }: Pick<Message['context'], 'hasMealPlan'>): Place | undefined =>
  placeWith(hasMealPlan?.() === false ? 'pantry' : 'foodPlan');

/** What a plate holds for who wants to gain weight, and for everybody else, and where dishes for it are. */
export function goodPlate(context: Message['context']): Finding | undefined {
  const isPlanned = context.hasMealPlan?.() !== false;
  const place = placeOfDishes(context);
  const plate = context.wantsToGain?.() ? A_FULL_PLATE : A_GOOD_PLATE;
  const dishes = place && foundAt(place, isPlanned ? DISHES_OF_PLAN : DISHES_AT_HOME);
  return dishes && { ...dishes, lines: [plate, ...dishes.lines] };
}

const A_FULL_PLATE: LocalizedText = {
  ar: 'عشان وزنك يزيد: بروتين في كل وجبة، ورز أو بطاطس أكتر وعليهم معلقة زيت زيتون، وسناك بين الوجبات.',
  en: 'To gain weight, have protein in each meal, a bigger helping of rice or potatoes with a spoonful of olive oil, and a snack between meals.',
};

export const A_GOOD_PLATE: LocalizedText = {
  ar: 'نص طبقك خضار، وربعه بروتين، وربعه نشويات: كده تشبع من غير سعرات زيادة. البروتين: {plateFoods}. النشويات: {energyFoods}.',
  en: 'Make half your plate vegetables, a quarter protein and a quarter starch: that fills you up without too many calories. For protein, have {plateFoods}. For starch, {energyFoods}.',
};

const DISHES_OF_PLAN: LocalizedText = {
  ar: 'أكلات تناسبك هنا: {path}.',
  en: 'Dishes that suit you are here: {path}.',
};

const DISHES_AT_HOME: LocalizedText = {
  ar: 'وشوف أكلات من اللي عندك في البيت هنا: {path}.',
  en: 'Find dishes with what you have at home here: {path}.',
};
