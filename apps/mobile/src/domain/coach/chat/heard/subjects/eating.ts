/*
 * Turns what people say about eating, shopping and cooking into changes of their meal plan or into
 * a plain reply. A wish finds its Way by id, handles the cases that must not touch the plan, and
 * then lets eating choose between the way and its opposite. The general reader of food wishes is
 * asked first where a way names a field, and the way's own otherwise steps in where that reader
 * falls short. At the end withWhatElse adds other changes found in the same message. A Reading
 * with nutrition changes something; one with just a reply or lines doesn't.
 */
import { arabicDigits, clamp, type LocalizedText, type NutritionChange } from '@velmo/contracts';
import { countMessage } from '@velmo/localisation';
import { eatenAgain, FAVISM, isChurchFast } from '@velmo/nutrition';
import { otherFoodRequest } from '../../actions/food-requests';
import { AT_HAND } from '../../actions/food-words';
import type { Reading } from '../../actions/reading';
import { trainsOnTheOthers } from '../../actions/weekday-requests';
import { says } from '../../denials';
import { equipmentIn } from '../../equipment-names';
import { countOf } from '../../number-words';
import { foundAt, placeWith } from '../../readers/app-places';
import { explained } from '../../readers/questions';
import { joinTexts } from '../../reading';
import { type Detail, type Details, TOO_FEW, TOO_MANY } from '../details';
import { ALLOWED } from '../directions';
import { knownFoodsIn } from '../foods';
import { type Wish, wish } from '../wish';
import {
  bothOf,
  type Eater,
  eatsWithCare,
  exchanged,
  FOR_MEAL_PLAN,
  fed,
  foodWays,
  lessStarch,
  moreOften,
  NO_LAHMA,
  NO_PORK,
  ofFoods,
  WHICH_MEAT,
  withoutOneMeat,
} from './food';

/**
 * The value of the one kind of change whose field is "preferences", taken from the shared union so
 * that it follows when that changes.
 */
type Preferences = Extract<NutritionChange, { field: 'preferences' }>['value'];
/**
 * Derived from USED, so a detail added to that list is available to each way at once. The const
 * stands further down, which is fine for a type.
 */
type Named = Pick<Details, (typeof USED)[number]>;
/**
 * One way to eat, as data. With a field, the general reader is tried first and its result counts
 * if it touches that field; without one, otherwise decides alone. A way with neither accepts any
 * change that the reader finds.
 */
type Way = {
  readonly id: string;
  readonly name: LocalizedText;
  /** What the reader of food wishes must have understood, so that no other word of the message was taken for it. */
  readonly field?: string;
  /** What comes of it where that reader doesn't know the words. */
  readonly otherwise?: (eater: Eater, named: Named, text: string) => Reading | undefined;
};

/**
 * As const keeps the exact names for the type Named, while satisfies checks each of them against
 * Detail. The same list is what the wishes below declare as used.
 */
const USED = ['foods', 'amount', 'change', 'days', 'minutes'] as const satisfies readonly Detail[];

/**
 * Carries just the preferences that change, together with the line that confirms them in both
 * languages.
 */
const preferring = (value: Preferences, ar: string, en: string): Reading => ({
  nutrition: [{ field: 'preferences', value }],
  lines: [{ ar, en }],
});
/**
 * A reply without nutrition: the plan stays as it is, and withWhatElse passes it on without
 * looking for more.
 */
const told = (ar: string, en: string): Reading => ({ reply: { ar, en } });

const CHEAPEST = 1;
const DEAREST = 5;
/**
 * The middle of the scale from 1 to 5. Below it, going back to normal means this tier; from here
 * on it means one tier more.
 */
const USUAL_BUDGET = 3;
const USUAL_COOKING_MINUTES = 45;
const QUICK_MINUTES = 20;
/**
 * Limits for clamp: eight meals become six. One meal a day is answered with words before it gets
 * that far.
 */
const [FEWEST_MEALS, MOST_MEALS] = [2, 6];
const MOST_SNACKS = 3;

/**
 * Catches "no meat, only chicken", which is a wish against some kinds of meat and not for a
 * vegetarian plan.
 */
const LIKES_CHICKEN =
  /(?:but|still|only|just|keep|eat)(?: \S+)? (?:chicken|poultry)|(?:chicken|poultry)(?:'?s| is| are)? (?:fine|ok|okay|good|allowed)|(?:بس|لكن|الا|غير|باكل|اكل)(?: \S+)? (?:ال)?(?:فراخ|دجاج|دياي)|(?:فراخ|دجاج|دياي) (?:عادي|تمام|ماشي|اوكي|مسموح)/;
/**
 * The lookbehinds keep out "no fish" and "nor seafood", where the fish is refused along with the
 * meat. It serves three ways: vegetarian food, a church fast and the general diet.
 */
const LIKES_FISH =
  /pes[ck]atarian|بيسك[اي]?تاريان|(?<!no |or |nor )(?:fish|seafood)(?:'?s| is| are)? (?:still )?(?:fine|ok|okay|good|allowed)|(?<!\p{L})(?:ال)?سمك (?:عادي|تمام|ماشي|اوكي|مسموح|اه|لسه)|(?<!no |not |or |nor |never )(?:but|still|only|just) (?:i )?(?:still |sometimes )?(?:eat |do )?(?:fish|seafood)|(?:بس|لكن) (?:ب|با|آ|ا)?(?:كل|اكل) (?:ال)?سمك/u;
const PESCATARIAN = preferring({ diet: 'pescatarian' }, 'سمك من غير لحوم', 'Fish, but no meat');
const CERTAIN_MEAT = /(?:frozen|processed|canned|raw) meat|(?:لحوم|لحمه|لحم) (?:ال)?(?:مجمد|مصنع|معلب)/;
const SNACK = /snack|something small|سناك|تصبير|خفيف|صغير\S* بين/;
/**
 * Lets the way back to usual food tell the end of a low-carb diet from the end of a vegetarian
 * one.
 */
const CARBS = /carb|keto|كارب|نشويات|كربوهيدرات|كيتو/;
const RAMADAN = /ramadan|iftar|suhoo?r|رمضان|سحور|فطور وسحور/;

/** "300 pounds a week for food." */
const MONEY =
  /([0-9]+) ?(?:جنيه\p{L}*|ج|ريال|درهم|دينار|ليره|دولار|يورو|dollars?|bucks|egp|le|pounds?|euros?|riyals?|dirhams?|sar|aed|usd)(?!\p{L})/u;
/**
 * Smaller daily sums are not taken for a food budget, and the wish falls back to a cheaper tier.
 */
const LEAST_A_DAY = 5;

/**
 * Reads a sum of money as a daily food budget. For "300 pounds a week" it is 300 / 7, rounded to
 * 43.
 */
function spending(text: string, budget: Eater['prefs']['budget']): Reading | undefined {
  // "I bought a bike for 200": that is no food.
  if (equipmentIn(text).length > 0) return undefined;
  // Without a match this is NaN. It stays NaN through the division, and the comparison with
  // LEAST_A_DAY is then false, so the result is undefined without a check of its own.
  const amount = Number(MONEY.exec(text)?.[1]);
  // A week is looked for before a month, and a month counts as 30 days. With neither word the sum
  // is taken as the amount for one day.
  const days = /week|اسبوع/.test(text) ? 7 : /month|شهر/.test(text) ? 30 : 1;
  const perDay = Math.round(amount / days);
  return perDay >= LEAST_A_DAY
    ? preferring(
        { budget: { ...budget, perDay } },
        `ميزانية الأكل: ${arabicDigits(perDay)} في اليوم`,
        `Food budget: ${perDay} a day`,
      )
    : undefined;
}

/** Who asks whether they can wants to hear yes or no, before any change. */
const ASKS_IF =
  /(?<!\p{L})(?:(?:can|could|may|should) i|(?:is|does) |worth|ينفع\p{L}*|ممكن|هل|كويس|مفيد|يصلح|احسن|yenfa3|momken)(?!\p{L})/u;
/**
 * Put before the line about the hours when the message asks whether fasting is all right, so the
 * answer comes ahead of the change.
 */
const MAY_FAST: LocalizedText = {
  ar: 'أيوه، لو مريّحك، بس الصيام المتقطع مش بيخسّس أكتر من أكل عادي بنفس السعرات. لو سنك أقل من ١٨، أو عندك سكر أو بتاخد دوا كل يوم، أو فيه حمل أو رضاعة، أو عندك اضطراب أكل أو كان عندك قبل كده، اسأل دكتور الأول.',
  en: "Yes, if it suits you. But intermittent fasting doesn't make you lose more weight than regular meals with the same calories. If you're under 18, have diabetes, take a daily medicine, are pregnant or breastfeeding, or have ever had an eating disorder, ask a doctor first.",
};

const WITHIN_8_HOURS: LocalizedText = {
  ar: 'أكل في ٨ ساعات وصيام ١٦ ساعة',
  en: 'Eat within 8 hours and fast for the other 16',
};

/**
 * Given in place of the change to minors and to those whom eatsWithCare picks out; their plan
 * isn't touched.
 */
const NO_FASTING: LocalizedText = {
  ar: 'الصيام المتقطع مش مناسب ليك دلوقتي: جسمك محتاج أكل على مدار اليوم. لو عايز تصوم، اسأل دكتورك الأول.',
  en: "Intermittent fasting isn't right for you now: your body needs food throughout the day. If you want to fast, ask your doctor first.",
};

const YOUR_WAY: LocalizedText = { ar: 'نظام أكلك', en: 'your way of eating' };

/** How somebody eats, shops and cooks. */
const WAYS: readonly Way[] = [
  {
    id: 'cheapfood',
    name: { ar: 'أكل أرخص', en: 'cheaper food' },
    field: 'budget',
    // A named sum wins over a lower tier. Without one the tier drops by one and stops at 1: from 3
    // to 2, and from 1 to 1. The rest of the budget is copied, so a daily sum set earlier is kept.
    otherwise: ({ prefs: { budget } }, _, text) =>
      spending(text, budget) ??
      preferring(
        { budget: { ...budget, tier: Math.max(CHEAPEST, budget.tier - 1) } },
        'خطة بأكلات أرخص',
        'A plan with cheaper foods',
      ),
  },
  {
    id: 'usualbudget',
    name: { ar: 'ميزانية الأكل ترجع عادية', en: 'going back to your usual food budget' },
    // Tiers 1 and 2 go to 3; from 3 up it is one more, at most 5. A daily sum grows by a quarter,
    // so 40 becomes 50, and it is left out if none was set.
    otherwise({ prefs: { budget } }) {
      const { tier, perDay } = budget;
      const wider = tier < USUAL_BUDGET ? USUAL_BUDGET : Math.min(DEAREST, tier + 1);
      return preferring(
        { budget: { ...budget, tier: wider, ...(perDay && { perDay: Math.round(1.25 * perDay) }) } },
        tier < USUAL_BUDGET ? 'ميزانية الأكل العادية' : 'ميزانية أكبر للأكل',
        tier < USUAL_BUDGET ? 'The usual food budget' : 'A bigger food budget',
      );
    },
  },
  {
    id: 'quickfood',
    name: { ar: 'أكل بيجهز بسرعة', en: 'quick meals' },
    // Without a number the limit is 20 minutes, and a named one counts as the new limit. The
    // exception is a complaint: an hour called too long is what they have now, so 60 becomes 20,
    // while a plain wish for 30 stays 30.
    otherwise(_, { minutes: named = QUICK_MINUTES }, text) {
      // "They all take an hour, that's too long."
      const minutes = named > QUICK_MINUTES && TOO_LONG.test(text) ? QUICK_MINUTES : named;
      return preferring(
        { maxPrepMinutes: minutes },
        `أكل سريع التحضير (${countMessage('minutes', minutes, 'ar-EG')})`,
        `Quick meals (${minutes} min)`,
      );
    },
  },
  {
    id: 'usualcooking',
    name: { ar: 'أكل ياخد وقته في الطبخ', en: 'meals that take longer to cook' },
    // If the limit is high enough and there is a kitchen, nothing has to change and a reply says
    // so. Somebody without a kitchen also gets a basic one, because a longer cooking time would
    // mean nothing without it.
    otherwise: ({ prefs }, { minutes = USUAL_COOKING_MINUTES }) =>
      prefs.maxPrepMinutes >= minutes && prefs.kitchen !== 'none'
        ? told(
            'خطتك فيها أصلاً أكل بياخد وقته في الطبخ.',
            'Your plan already has meals that take time to cook.',
          )
        : preferring(
            { maxPrepMinutes: minutes, ...(prefs.kitchen === 'none' && { kitchen: 'basic' }) },
            `أكل بيتطبخ في ${countMessage('minutes', minutes, 'ar-EG')} بالكتير`,
            `Meals that take up to ${minutes} min to cook`,
          ),
  },
  {
    id: 'vegetarian',
    name: { ar: 'أكل نباتي', en: 'food without meat' },
    // Goes from the exceptions to the plain case: wanting meat, less meat, all but chicken, one
    // kind of meat, certain products, fish. Whatever is left is a wish for no meat at all, so a
    // new exception has to stand above the last lines.
    otherwise(eater, _, text) {
      if (says(text, WANTS_MEAT)) return undefined;
      // "Less meat" is no wish to go without.
      if (FEWER_OF.test(text)) return ALL_OR_NONE;
      if (LIKES_CHICKEN.test(text)) return ofFoods('no beef, no lamb', eater);
      const ofOneKind = withoutOneMeat(text, eater);
      if (ofOneKind) return ofOneKind;
      // Who buys no frozen meat eats the fresh.
      if (CERTAIN_MEAT.test(text)) return undefined;
      if (LIKES_FISH.test(text)) return PESCATARIAN;
      // Read here for the last line, which prefers a diet that the reader found itself over the
      // plain vegetarian one.
      const read = otherFoodRequest(text, eater);
      // Leaving out milk as well as meat makes it vegan, unless the message says that they eat
      // eggs or dairy.
      if (NO_DAIRY_EITHER.test(text) && !EATS_EGGS.test(text))
        return preferring({ diet: 'vegan' }, 'نباتي صرف', 'Vegan');
      // Changes come in several shapes, so value has to be checked before diet is looked for in
      // it.
      const isDiet = read?.nutrition?.some((change) => 'value' in change && 'diet' in change.value);
      return isDiet ? read : preferring({ diet: 'vegetarian' }, 'نباتي', 'Vegetarian');
    },
  },
  {
    id: 'usualdiet',
    name: { ar: 'ترجع تاكل من كله', en: 'eating all kinds of food again' },
    otherwise({ prefs, formula }, _, text) {
      // Comes before the diet, so that the end of keto doesn't bring meat back to somebody who
      // eats none. A formula without a carb style counts as balanced.
      if (CARBS.test(text))
        return (formula?.carbStyle ?? 'balanced') === 'balanced'
          ? told('تمام، الكارب في أكلك زي ما هو.', 'All right, the carbs in your meals stay as they are.')
          : {
              nutrition: [{ field: 'formula', value: { carbStyle: 'balanced' } }],
              lines: [{ ar: 'الكارب يرجع زي المعتاد', en: 'Back to the usual carbs' }],
            };
      // Needs a word that something is over. Merely naming a diet isn't enough to lift it.
      if (!NOT_ANY_MORE.test(text)) return undefined;
      return prefs.diet === 'omnivore'
        ? told('تمام، خطتك فيها كل أنواع الأكل.', 'All right, your plan has all kinds of food.')
        : preferring({ diet: 'omnivore' }, 'كل أنواع الأكل', 'All kinds of food');
    },
  },
  {
    id: 'nodairy',
    name: { ar: 'أكل من غير لبن', en: 'food without milk' },
    field: 'intolerances',
    otherwise(eater, _, text) {
      // Splits the foods into those they want and those they don't, so that "no cheese, milk is
      // fine" leaves out cheese alone.
      const { wanted, unwanted } = foodWays(text, 'unwanted');
      // "No cheese, milk is fine."
      if (unwanted.length > 0 && !unwanted.some((food) => MILK.test(food)))
        return exchanged(unwanted, wanted, eater);
      // Disliking all dairy and not tolerating lactose lead to different plans. Here milk, cheese
      // and yogurt are left out by name, in the script of the message; complaints of the stomach
      // go on to the intolerance below.
      if (ALL_DAIRY.test(text) && !UPSETS.test(text))
        return ofFoods(
          /[ء-ي]/.test(text) ? 'no لبن, no جبنه, no زبادي' : 'no milk, no cheese, no yogurt',
          eater,
        );
      // The Set keeps lactose from being listed twice when the wish is repeated, and the
      // intolerances already known are kept.
      return preferring(
        { intolerances: [...new Set([...eater.prefs.intolerances, 'lactose' as const])] },
        'حساسية لاكتوز: من غير لبن عادي',
        'Lactose intolerance: no regular milk',
      );
    },
  },
  {
    id: 'fasts',
    name: { ar: 'صيام: متقطع أو رمضان', en: 'fasting: intermittent or Ramadan' },
    // Ramadan first, then a church fast, and eating within hours for all other fasting. A church
    // fast is about which foods are eaten, so it sets a diet: with fish if the message allows it,
    // otherwise vegan.
    otherwise: (_, _named, text) =>
      RAMADAN.test(text)
        ? preferring({ fasting: 'ramadan' }, 'خطة رمضان: فطار وسحور', 'Ramadan plan: iftar and suhoor')
        : isChurchFast(text)
          ? LIKES_FISH.test(text)
            ? PESCATARIAN
            : preferring({ diet: 'vegan' }, 'نباتي صرف', 'Vegan')
          : {
              nutrition: [{ field: 'preferences', value: { fasting: 'window_16_8' } }],
              lines: [...(ASKS_IF.test(text) ? [MAY_FAST] : []), WITHIN_8_HOURS],
            },
  },
  {
    id: 'nofasting',
    name: { ar: 'وجبات من غير صيام', en: "meals for when you aren't fasting" },
    // If no fasting is set, a reply is enough and the plan isn't changed.
    otherwise: ({ prefs }) =>
      prefs.fasting === 'none'
        ? told('تمام، وجباتك ماشية عادي من غير صيام.', 'All right, your meals are planned without fasting.')
        : preferring(
            { fasting: 'none' },
            'رجوع للأكل العادي من غير صيام',
            'Back to regular meals, no fasting',
          ),
  },
  {
    id: 'mealsaday',
    name: { ar: 'عدد الوجبات في اليوم', en: 'how many meals a day' },
    otherwise: ({ prefs }, { days, change }, text) => mealsOf(prefs, days, change, text),
  },
  {
    id: 'protein',
    name: { ar: 'البروتين في وجباتك', en: 'the protein in your meals' },
    field: 'proteinGPerKg',
    // Gives the reader a fixed phrase instead of the user's words, which it didn't understand.
    // Without a direction, more protein is assumed.
    otherwise: (eater, { change }) =>
      otherFoodRequest(change === 'less' ? 'less protein' : 'more protein', eater),
  },
  {
    id: 'carbs',
    name: { ar: 'الكارب في وجباتك', en: 'the carbs in your meals' },
    field: 'carbStyle',
    // The default is the other way round from protein: unless the message asks for more, the carbs
    // go down.
    otherwise: (eater, { change }) =>
      otherFoodRequest(change === 'more' ? 'more carbs' : 'less carbs', eater),
  },
  {
    id: 'kitchen',
    name: { ar: 'بتطبخ فين وبتاكل فين', en: 'where you cook and eat' },
    // The text is first put into words that the reader of food wishes knows; if that yields
    // nothing, no change is made.
    otherwise: (eater, _, text) => {
      const said = kitchenIn(text);
      return said === undefined ? undefined : otherFoodRequest(said, eater);
    },
  },
  {
    id: 'morefoodvariety',
    name: { ar: 'تنويع أكتر في الأكل', en: 'more variety in your meals' },
    // Variety can be wanted or refused. SAME_FOOD decides, and a complaint about repeated meals
    // counts as a wish for more.
    otherwise: (eater, _, text) =>
      otherFoodRequest(
        SAME_FOOD.test(text) ? 'the same meals please, less variety' : 'more variety of food',
        eater,
      ),
  },
  {
    id: 'diet',
    name: YOUR_WAY,
    // The tests run from gluten over salt and sweets to fish. The general reader comes last and
    // counts if it found at least one change.
    otherwise(eater, _, text) {
      const { intolerances } = eater.prefs;
      if (GLUTEN.test(text))
        return preferring(
          { intolerances: [...new Set([...intolerances, 'gluten' as const])] },
          'أكل من غير جلوتين',
          'Gluten-free food',
        );
      // Salt gets advice and no change of the plan. If sweets are named too, bothOf joins the
      // advice with their removal, so neither half is lost.
      if (SALT.test(text))
        return SWEETS.test(text) ? bothOf(LESS_SALT, withoutSweets(eater, text)) : LESS_SALT;
      if (SWEETS.test(text)) return withoutSweets(eater, text);
      if (LIKES_FISH.test(text)) return PESCATARIAN;
      const read = otherFoodRequest(text, eater);
      return read?.nutrition?.length ? read : undefined;
    },
  },
  {
    id: 'halal',
    name: { ar: 'أكل حلال', en: 'halal food' },
    otherwise: () => ({ reply: NO_PORK }),
  },
  { id: 'mealsize', name: { ar: 'وجبة أكبر أو أصغر من التانية', en: 'one meal bigger than another' } },
  {
    id: 'wantfood',
    name: { ar: 'أكلة عايزها تيجي أكتر', en: 'a food you want more often' },
    field: 'cuisines',
    otherwise(eater, { foods }, text) {
      // "I'd die for kunafa, what's the alternative?"
      if (ASKS_FOR_OTHER.test(text)) return undefined;
      // Asked before the foods are sorted, because less rice or bread can be met, unlike less of
      // other foods.
      const fewer = lessStarch(text, eater);
      if (fewer) return fewer;
      const { wanted, unwanted } = foodWays(text, 'wanted');
      // "More fish and less meat": a food can't come less often.
      if (unwanted.length > 0 && FEWER_OF.test(text))
        return bothOf(moreOften(wanted, eater) ?? {}, ALL_OR_NONE);
      if (unwanted.length > 0) return exchanged(unwanted, wanted, eater);
      // A wanted food may have been left out before, so that is undone first. If it wasn't, the
      // true makes broughtBack return undefined, and the food is asked for more often instead.
      return broughtBack(foods, eater, true) ?? moreOften(foods, eater);
    },
  },
  {
    id: 'foodback',
    name: { ar: 'رجوع أكلة لوجباتك', en: 'a food you want back in your meals' },
    otherwise(eater, { foods }, text) {
      const { wanted, unwanted } = foodWays(text, 'wanted');
      // Calls broughtBack without the third argument, so a food that belongs to a wider group left
      // out gets an explanation.
      return unwanted.length > 0 ? exchanged(unwanted, wanted, eater) : broughtBack(foods, eater);
    },
  },
];
const ASKS_FOR_OTHER = /alternative|substitute|(?<!\p{L})و?(?:ال)?(?:بديل\p{L}*|بدله|بدلها)(?!\p{L})/u;
/**
 * Tells a complaint about cooking time from a wish for that time.
 */
const TOO_LONG = /too (?:long|much)|takes? (?:ages|forever)|كتير|كثير|وايد|واجد|طويل/;
const DRINKS_MILK =
  /(?<!(?:not|never|n't|no longer|مش|ما|لا|مو|بطلت) (?:\p{L}+ )?)(?:(?:still|but i|and i) (?:drink|have|eat)|(?<!\p{L})(?:و)?(?:اشرب|بشرب|باكل|اكل)) (?:ال)?(?:milk|dairy|cheese|حليب|لبن|البان|جبن\p{L}*)/u;
/**
 * Wider than MILK, with butter, cream and whey in it: it checks whether the foods in a message
 * have to do with dairy at all.
 */
const DAIRY =
  /milk|dairy|lactose|cheese|yogh?urt|cream|butter|whey|latte|لبن|حليب|البان|لاكتوز|جبن|زبادي|قشط|زبد|روب|لبنه|laban|gebna|zabady|7aleeb/;
/** In the words of the reader of food wishes. */
const KITCHENS: readonly (readonly [words: RegExp, said: string])[] = [
  [
    /lunch ?box|(?:take|pack|carry) .*(?:work|school|uni|with me)|(?:اخده?|باخد|احمل|اخذه?|اشيل)\S* (?:\S+ ){0,2}(?:معايا|معي|وياي|الشغل|للشغل|الدوام|للدوام)/,
    'packed lunch',
  ],
  [/microwave|kettle|ما?يكرويف|كاتل|غلايه/, 'microwave only'],
  [
    /famil|mo?u?m|parents|wife cooks|husband cooks|اهلي|عيله|عايله|ماما|امي|والدت|مراتي بتطبخ|البيت/,
    'family cooks food',
  ],
  [/oven|stove|hob(?!\p{L})|فرن|بوتاجاز|(?<!\p{L})forn/u, 'no oven'],
  [/restaurant|take ?away|deliver|eat(?:ing)? out|بره|برا|مطعم|مطاعم|دليفري|طلبات/, 'eating out'],
  [
    /(?:no|without|can'?t|don'?t|hate) (?:a )?(?:kitchen|cook)|(?:مش|ما|لا|مفيش|معنديش|من غير|بدون) (?:\p{L}+ )?(?:ا?طبخ|مطبخ)/u,
    'no cooking',
  ],
];
/** "No microwave", "ما عندي فرن", "I don't eat out". */
const LACKS =
  "(?<!\\p{L})(?:no|not|without|never|[a-z]+n't|dont|cannot|مفيش|مافيش|مافي|ماكو|معنديش|معندناش|مش|مو|ما|لا|بدون|من غير|بلا|بلاش)(?: (?:an?|the|any|my|have|has|got|own|use|like|want|عندي|عندنا|عندهم|فيه|في|معي|معايا|عايز|ابي|بستخدم|باكل|اكل|من)){0,4} (?:ال)?";
const HAS_OVEN =
  /(?<!\p{L})(?:have|got|bought|عندي|اشتريت|جبت)(?: (?:an?|the|new|my))* (?:ال)?(?:oven|فرن)(?! (?:only|بس|فقط))/u;
const AWAY =
  /(?<!\p{L})(?:work|job|office|uni|university|college|school|there|(?:ال|ب|بال)?(?:شغل|دوام|مكتب|جامعه|كليه|مدرسه)|هناك)(?!\p{L})/u;

/**
 * Finds a phrase for the kitchen that the reader of food wishes understands. The first entry of
 * KITCHENS that matches is used, so their order matters.
 */
function kitchenIn(text: string): string | undefined {
  // Without a match both names are undefined, and the next test then returns undefined as well.
  const [words, said] = KITCHENS.find(([words]) => words.test(text)) ?? [];
  const isOven = said === 'no oven';
  // True unless the thing is denied. A match means that they have it, so its phrase is used as it
  // stands, apart from an oven they own. The phrase for not cooking has its denial within its own
  // pattern and comes out here too.
  if (!words || !new RegExp(`${LACKS}(?:${words.source})`, 'u').test(text))
    return isOven && HAS_OVEN.test(text) ? 'full kitchen' : said;
  // Where nothing can be warmed up, they eat what they bring.
  if ((isOven || said === 'microwave only') && AWAY.test(text)) return 'packed lunch';
  return isOven ? said : undefined;
}

/** "Vegetarian, but I have eggs and milk." */
const EATS_EGGS =
  /(?<!(?:مش|ما|لا|مو|مب|not|n't) )(?<!\p{L})(?:ب?[ات]?ا?كل|i (?:do |still )?(?:eat|have)) (?:\p{L}+ )?(?:ال)?(?:بيض|لبن|حليب|جبن\p{L}*|زبادي|eggs?|milk|cheese|dairy)(?!\p{L})/u;
/**
 * Wishes for less of a food end in ALL_OR_NONE, except for starch, which is handled before.
 */
const FEWER_OF = /(?<!\p{L})(?:less|fewer|اقل|قلل\p{L}*|خفف\p{L}*)(?!\p{L})/u;
const ALL_OR_NONE: Reading = {
  lines: [
    {
      ar: 'مقدرش أخلّي أكلة تتكرر أقل. أقدر أشيلها خالص لو قلتلي «بلاش» واسمها.',
      en: "I can't make a food come up less often, but I can leave it out: say “no” and its name.",
    },
  ],
};
/**
 * The lookahead at the start scans the whole text for signs of a complaint. "The same meals
 * please" passes, and "sick of the same food" doesn't.
 */
const SAME_FOOD =
  /^(?!.*(?:bor|sick of|tired of|fed up|again|why|always|hate|i eat|eating|باكل|زهق|مليت|طفش|مل(?:ل|يت)|دايما|ليه|ليش|keep (?:giv|gett|serv)ing|كل مره|(?<!\p{L})بت(?:دي|جيب|حط))).*(?<!\p{L})(?:same|repeat|نفس|كرر)(?!\p{L})/u;
const MILK = /milk|dairy|lactose|لبن|حليب|البان|لاكتوز/;
/** Who leaves out all of it eats no cheese either; whose stomach it upsets may. */
const ALL_DAIRY = /dairy|(?<!\p{L})(?:ال|لل|بال)?البان(?!\p{L})/u;
/**
 * Words of the body rather than of taste. With one of them, a wish without dairy is treated as
 * lactose intolerance.
 */
const UPSETS =
  /lactose|intoleran|allerg|stomach|tummy|gut|bloat|gas|hurts?|sick|ill(?!\p{L})|upset|digest|cramp|لاكتوز|حساسي|بطن|معد|قولون|انتفاخ|غازات|هضم|استحمل|تحمل|تعب|وجع|يضر|يناسب/u;
const SWEETS =
  /(?<!\p{L})(?:sugar|sweets?|desserts?|candy)(?!\p{L})|(?<!\p{L})(?:ال)?(?:سكر|سكريات|حلويات|حلو|حلي)(?!\p{L})/u;
/**
 * The phrase is chosen by the script of the message. The empty Reading stands in when ofFoods
 * finds nothing, because bothOf needs two.
 */
const withoutSweets = (eater: Eater, text: string) =>
  ofFoods(/\p{Script=Arabic}/u.test(text) ? 'بدون حلويات' : 'no sweets', eater) ?? {};
const GLUTEN = /gluten|[جغق]لوتين/;
const SALT = /(?<!\p{L})(?:salt|sodium)(?!\p{L})|(?<!\p{L})(?:ال)?(?:ملح|صوديوم)(?!\p{L})/u;
/**
 * Meant as a reply alone, since the plan has no value for salt that could be changed.
 */
const LESS_SALT = told(
  'الخطة مش بتحسب الملح. قلّله وانت بتطبخ، وابعد عن المخللات واللحوم المصنّعة والشوربة الجاهزة. ولو الدكتور حدّدلك كمية، امشي عليها.',
  "Your plan doesn't count salt. Use just a little when you cook, and keep away from pickles, processed meat and instant soup. If your doctor gave you a limit, keep to it.",
);
const YOUR_PLAN: LocalizedText = { ar: 'خطة أكلك هنا: {path}.', en: 'Your meal plan is here: {path}.' };
const SHOPPING: LocalizedText = {
  ar: 'قايمة المشتريات في خطة الأكل: {path} ← المشتريات.',
  en: 'Your shopping list is part of the meal plan: {path} → Shopping.',
};

/** Questions about eating whose answer is the same for everybody, and names no food. */
const ASKED: readonly (readonly [id: string, ar: string, en: string, line: LocalizedText])[] = [
  [
    'fastdays',
    'الأكل في يوم صيام',
    'eating on a fasting day',
    {
      ar: 'يوم الصيام كُل نفس وجباتك بين المغرب والفجر؛ الخطة مش بتتغيّر عشان يوم واحد. ولو هتتمرن، بعد الفطار أريح.',
      en: "On a fasting day, eat the same meals between sunset and dawn; the plan doesn't change for single days. Training is easier once you've broken the fast.",
    },
  ],
];

const OF_EXERCISES = /exercis|workout|تمارين|تمرين|حركات/;
/**
 * From this amount on, a number next to protein is taken as grams a day, such as 150, and leads to
 * the page for targets. Smaller ones go on as an ordinary wish.
 */
const LEAST_GRAMS = 40;
/**
 * With foods named but none of these words, a wish about carbs is limited to those foods.
 */
const OF_CARBS = /carb|starch|كارب|نشوي|كربوه/;
const DISLIKES =
  /(?<!\p{L})(?:(?:don'?t|do not|never) (?:really )?(?:like|love|fancy)|hate|dislike|can'?t stand|مبحبش|مابحبش|(?:ما|لا|مش) ?ب?ا?حب|ب?ا?كره)(?!\p{L})/u;
const INTOLERANCE = /gluten|lactose|allerg|جلوتين|لاكتوز|حساسي/;
const MEAL = /meal|وجب|اكل/;
/** "Neither meat nor dairy". */
const NO_DAIRY_EITHER =
  /(?:no|nor|or|and|without|لا|ولا|او|و|من غير|بدون|(?<=(?:meat|fish|chicken|لحمه?|لحوم|سمك|فراخ))[,،]) ?(?:any )?(?:dairy|milk|animal|البان|الالبان|لبن)(?!\p{L})/u;
/**
 * The lookahead after the Arabic stem for "cancel" keeps out the word for lunch, which begins with
 * the same letters.
 */
const NOT_ANY_MORE =
  /(?<!\p{L})(?:no|not|never|any ?more|again|back|stop\p{L}*|quit|done|normal|everything|over|off|end\p{L}*|was|gave up|مش|مو|مب|لا|لم|لست|بطل\p{L}*|رجع\p{L}*|خلص\p{L}*|خلاص|كفايه|سبت|سيبت|ترك\p{L}*|وقف\p{L}*|كل|كله|عادي|طبيعي|عدت|الغ(?!دا|ذا)\p{L}*|شيل|كنت|مبقتش|mesh|msh|sebt|reg3t|kefaya|bakol)(?!\p{L})/u;
/**
 * Makes a number of snacks zero when none is named. It has the same guard against the Arabic word
 * for lunch.
 */
const NONE =
  /(?<!\p{L})(?:no|zero|don'?t want|(?:لا|ما) (?:اريد|ارغب|ا?ب[يغ]ي)|مفيش|مافيش|معنديش|drop|without|stop|من غير|بدون|دون|بلاش|شيل\p{L}*|الغ(?!دا|ذا)\p{L}*|احذف\p{L}*|مش)(?!\p{L})/u;

/** "Three meals and two snacks", "one snack less", "six are too many, make it four". */
/** "Cut my snacks to one." */
const TO_ONE =
  /(?<!\p{L})(?:to|just|only) (?:just )?one(?: (?:a|per) day)? *$|(?<!\p{L})(?:واحد|واحده) (?:بس|فقط) *$/u;
/**
 * Works out meals and snacks a day from numbers, directions and words. "Three meals and two
 * snacks", read as 3 and 2, sets both. "Six are too many, make it four", read as 6 and 4, takes
 * the last, which is 4.
 */
function mealsOf(
  prefs: Eater['prefs'],
  days: readonly number[],
  change: Named['change'],
  text: string,
): Reading | undefined {
  // One step up or down, used where no target number is named.
  const step = change === 'more' ? 1 : change === 'less' ? -1 : 0;
  const hasSnacks = SNACK.test(text);
  // Comes before any counting, because clamp would otherwise turn one meal silently into two.
  if (ONE_MEAL.test(text)) return AT_LEAST_TWO;
  // "For a family of six" counts no meals.
  if (EATERS.test(text)) return undefined;
  // Who wants a snack is hungry: that changes no plan.
  if (WANTS_A_SNACK.test(text)) return A_SNACK;
  // Numbers that were read win over the Arabic dual for two meals, and that wins over "to one" at
  // the end of the text.
  const counts = days.length > 0 ? days : TWO_MEALS.test(text) ? [2] : TO_ONE.test(text) ? [1] : [];
  // The message is about snacks alone if no number is named, or if one is and no word for a meal
  // stands beside it. "Cut my snacks to one" then sets one snack and leaves the meals alone.
  if (hasSnacks && (counts.length === 0 || (counts.length === 1 && !MEAL.test(text)))) {
    // A number comes first, then a word for none, then the present count plus the step. With three
    // snacks, "more" gives 4, which clamp brings back to 3.
    const wanted = counts[0] ?? (NONE.test(text) ? 0 : prefs.snacks + step);
    const snacks = clamp(wanted, 0, MOST_SNACKS);
    return preferring({ snacks }, `السناكس في اليوم: ${arabicDigits(snacks)}`, `Snacks a day: ${snacks}`);
  }
  // Neither a number nor a direction: there is nothing to set.
  if (counts.length === 0 && step === 0) return undefined;
  // With snacks in the message the first number is for the meals and the second for the snacks.
  // Without them, the last number is the one they want in the end.
  const named = hasSnacks ? counts[0] : counts.at(-1);
  // "5 meals are too many, take one off" counts from those that are named.
  const [, known = ''] = (TOO_FEW.exec(text) ?? TOO_MANY.exec(text)) || [];
  // The base for a step: with "5 meals are too many" and no target it is 5 - 1 = 4, whatever the
  // plan has now. Otherwise the present number of meals is used.
  const now = countOf(known, MOST_MEALS) ?? prefs.mealsPerDay;
  const mealsPerDay = clamp(named ?? now + step, FEWEST_MEALS, MOST_MEALS);
  // Undefined means that snacks aren't to change, while 0 takes them away, so the check below
  // compares with undefined and not for a falsy value.
  const second = hasSnacks
    ? (counts[1] ??
      (TWO_SNACKS.test(text) ? 2 : ONE_BETWEEN.test(text) ? 1 : NONE.test(text) ? 0 : undefined))
    : undefined;
  const meals = { ar: `الوجبات في اليوم: ${arabicDigits(mealsPerDay)}`, en: `${mealsPerDay} meals a day` };
  if (second === undefined) return preferring({ mealsPerDay }, meals.ar, meals.en);
  const snacks = clamp(second, 0, MOST_SNACKS);
  return preferring(
    { mealsPerDay, snacks },
    `${meals.ar}، والسناكس: ${arabicDigits(snacks)}`,
    `${meals.en}, snacks: ${snacks}`,
  );
}
const WANTS_A_SNACK =
  /^ *(?:(?:انا|i|i'd like) )?(?:عا[يو]زه?|محتاجه?|نفسي في|ا?ب[يغ]ي|بدي|want|need)? ?(?:a |اي )?(?:snack|سناك)(?: (?:خفيف|صحي|حلو|دلوقتي|الحين|now|(?:بعد|قبل) (?:ال)?تمرين))* *[.!؟?]*$/u;
const A_SNACK = told('سناك خفيف: {snackFoods}.', 'A light snack: {snackFoods}.');
const EATERS = /family|people|persons|for one|عيله|عايله|افراد|انفار|اشخاص/;
/**
 * "One meal less" is a step and not a total, so the lookahead leaves it out.
 */
const ONE_MEAL = /(?<!\p{L})(?:one|1|a single) (?:big )?meal(?! less| more)|(?<!\p{L})وجبه واحده|omad/u;
const AT_LEAST_TWO = told(
  'الخطة فيها وجبتين في اليوم على الأقل، عشان أكلك يكفيك. عايزها وجبتين؟ قولّي «وجبتين».',
  'A plan has at least two meals a day, so that you eat enough. Want two? Say “two meals”.',
);
/**
 * Two "light meals" in Arabic are snacks, and the lookahead keeps them from being counted as
 * meals.
 */
const TWO_MEALS = /وجبت(?:ين|ان)(?! خفيف)|(?<!\p{L})(?:مرتين|twice)(?!\p{L})/u;
const TWO_SNACKS = /سناكين|تصبيرتين|وجبتين خفيف/;
const ONE_BETWEEN = /small between|صغير\S* بين/;

/** "I have time to cook again": in the words of a wish somebody may say that it is over. */
const OVER: Readonly<Record<string, readonly [over: string, words: RegExp]>> = {
  cheapfood: [
    'usualbudget',
    /(?:budget|money|prices?|salary)(?:'s| is| are)? (?:\p{L}+ )?(?:normal|fine|ok|okay|back)|no longer (?:broke|tight)|(?:any ?more|no need).*(?:cheap|broke|budget)|(?:cheap|broke|budget).*any ?more|(?:ميزاني|فلوس)\p{L}* (?:رجعت|بقت|صارت) (?:عادي|طبيعي|كويس|تمام|زينه|مثل|زي)|(?:مش|مو|ما عاد) (?:\p{L}+ )?(?:محتاج|لازم|احتاج|ابي) (?:\p{L}+ )?(?:ارخص|رخيص)|(?:ميزاني\p{L}*|budget) (?:\p{L}+ )?(?:اعلي|اكبر|اوسع|bigger|larger|higher)|(?:bigger|larger|higher) (?:food )?budget/u,
  ],
  usualbudget: [
    'cheapfood',
    /(?<!\p{L})(?:مش|ما|مو|ليس) (?:مع(?:ايا|اي|ي)|عندي|لدي) (?:\S+ )?(?:فلوس|مال|مصاري)(?!\p{L})|(?<!\p{L})(?:no|not enough|don'?t have(?: the| any)?) money(?!\p{L})|(?:can'?t|cannot) afford|(?:ميزاني\p{L}*|budget) (?:\p{L}+ )?(?:اقل|اصغر|اضيق|less|lower|smaller|tighter)|(?:قلل|نزل|خفض|صغر|lower|reduce|cut|shrink)\p{L}* (?:من |my |the |our )?(?:food )?(?:ال)?(?:ميزاني|budget)|(?:less|lower|smaller|tighter) (?:food )?budget/u,
  ],
  quickfood: [
    'usualcooking',
    /(?<!(?:no|not|n't|dont|doesnt|never) (?:\p{L}+ )?)(?:have|got|is|'s) (?:\p{L}+ )?time (?:to|for) cook|(?:^|[^شا] |صار |بقي )(?:عندي|لدي|معايا) وقت|(?:any ?more|no need).*(?:quick|fast)|(?:quick|fast).*any ?more|(?:مش|مو|مب|لا|ما عاد) (?:\p{L}+ ){0,3}سريع/u,
  ],
  vegetarian: [
    'usualdiet',
    /(?:no longer|not|stopped|quit|gave up|لم اعد|ما عدت|بطلت?|مبقتش|معدتش|مش|مو|مب|لست|تركت) (?:(?:a|an|being|اكون|ابقي|اصير) )?(?:ال)?(?:نباتي|فيج|veg)|veg(?:an|etarian).* any ?more/u,
  ],
  nodairy: [
    'foodback',
    /(?<!\p{L})(?:bring|put) .*back|(?<!\p{L})(?:رجع|ارجع|اعد|raga3|raj\p{L}*3\p{L}*)\p{L}*(?!\p{L})/u,
  ],
  carbs: [
    'usualdiet',
    /(?:no|not|quit|stop(?:ped)?|without|done with) (?:\p{L}+ )?keto|(?:بلاش|مش|مو|ما ابي|وقف|وقفت|بطلت|خلصت|لا اريد) (?:\p{L}+ )?(?:ال)?كيتو/u,
  ],
  fasts: [
    'nofasting',
    /(?:stop|no more|quit|cancel|end|done|turn off|not) (?:\p{L}+ ){0,3}fast|(?:وقف|بطلت|الغي?|شيل|ما عاد|مش|لم اعد) (?:ال|نظام ال)?(?:صيام|صايم|اصوم|بصوم)/u,
  ],
};

/**
 * Turns a wish into its opposite when the message says that it is over: "my budget is back"
 * arrives as cheap food and becomes the usual budget. It goes one step and no further, so the two
 * budget ways, which point at each other, can't loop.
 */
function eating(way: Way, named: Named, text: string, eater: Eater): Reading | undefined {
  const [over, words] = OVER[way.id] ?? [];
  const meant = words?.test(text) ? WAYS.find(({ id }) => id === over) : way;
  return meant && wished(meant, named, text, eater);
}

/** The change of the meal plan that a way to eat asks for. */
function wished({ field, otherwise }: Way, named: Named, text: string, eater: Eater): Reading | undefined {
  // The general reader is skipped for a way that has no field but an answer of its own, as nothing
  // would show that the reader had understood the same wish.
  const read = field === undefined && otherwise ? undefined : otherFoodRequest(text, eater);
  // A change counts if it sets the field of this way. Allergies count for each way, so that one
  // named in passing isn't dropped in favour of the fallback.
  const saysSo = read?.nutrition?.some(
    (change) =>
      field === undefined || ('value' in change && (field in change.value || 'allergies' in change.value)),
  );
  return saysSo ? read : otherwise?.(eater, named, text);
}

/** "No fish, I want meat." */
const WANTS_MEAT =
  /(?<!\p{L})(?:want|give me|prefer|love|عا[يو]زه?|ابي|ابغي|بدي|اريد|هات|[اب]حب) (?:more |some |only )?(?:ال)?(?:meat|beef|steak|لحمه?|لحوم)(?!\p{L})/u;

const ANY_KIND = /^(?:dairy|meat|milk|لحم|لحوم|لحمه|لبن|حليب|البان)$/;

/** "I don't want chicken every day": on some days they do. */
const NOT_DAILY =
  /(?<!\p{L})(?:(?:مش|مو|مب|ما|لا) (?:(?:عا[يو]زه?|ا?ب[يغ][يا]?|بدي|ودي|ا?ريد) )?|(?:i )?(?:don'?t want|not|no) )(?:\p{L}+ ){1,3}(?:كل (?:يوم|مره|وجبه)|دايما|every (?:day|time|meal)|all the time|daily)(?!\p{L})/gu;

/** "Quick meals without meat", "more protein and no nuts": what a way to eat has no use for is done as well. */
function withWhatElse(asked: Reading | undefined, text: string, eater: Eater): Reading | undefined {
  // Reduces changes to names that can be compared: the keys of the value where there is one, the
  // field otherwise.
  const keysOf = ({ nutrition = [] }: Reading) =>
    nutrition.flatMap((change) => ('value' in change ? Object.keys(change.value) : change.field));
  // An answer that changes nothing is passed on untouched, so a plain reply doesn't set off other
  // changes.
  if (!asked?.nutrition) return asked;
  // Foods that are allowed, or merely not wanted daily, are blanked first; otherwise the reader
  // could take them for foods to leave out.
  const other = otherFoodRequest(text.replace(ALLOWED, ' ').replace(NOT_DAILY, ' '), eater);
  // A regenerated plan can go along with any change, so it says nothing about what the two
  // readings share.
  const own = keysOf(asked).filter((key) => key !== 'regenerate');
  const keys = keysOf(other ?? {}).filter((key) => key !== 'regenerate');
  // "No dairy" names no food.
  const isNamed = !keys.includes('dislike') || knownFoodsIn(text).some((food) => !ANY_KIND.test(food));
  // A dislike found here needs a food more exact than "milk" or "meat"; those words are mostly the
  // wish itself in other words.
  if (!other || keys.length === 0 || !isNamed) return asked;
  // If the second reading covers all of the first and more, it replaces it: cooking time against
  // cooking time and diet gives the latter.
  if (keys.length > own.length && own.every((key) => keys.includes(key))) return other;
  // If they share some keys, the first is kept, since joining them could set one thing twice. With
  // none in common, as with cooking time and a dislike, both are done.
  return keys.some((key) => own.includes(key)) ? asked : bothOf(asked, other);
}

/** "Tuna is fine again": what was left out may come back, an allergy never. */
function broughtBack(
  names: readonly string[],
  { prefs }: Eater,
  isOnlyIfLeftOut = false,
): Reading | undefined {
  // No names, no answer: the callers then go on to their own fallback.
  if (names.length === 0) return undefined;
  // Splits what is left out into single foods, keywords and wider groups that cover the food. The
  // first two can be undone here, a whole group can't.
  const { foodIds, keywords, wider } = eatenAgain(names, prefs);
  const listed = { ar: names.join('، '), en: names.join(', ') };
  if (foodIds.length + keywords.length > 0) {
    return {
      nutrition: [{ field: 'eatAgain', foodIds, keywords }],
      lines: [{ ar: `هيرجع لأكلك: ${listed.ar}`, en: `Back in your meals: ${listed.en}` }],
    };
  }
  // Without a group there is nothing to explain. A caller that merely checks whether the food was
  // left out gets no explanation either.
  if (wider.length === 0 || isOnlyIfLeftOut) return undefined;
  // Favism is looked at before other groups, so that nobody is offered to bring fava beans back.
  if (wider.includes(FAVISM))
    return told(
      'قلتلي إن عندك أنيميا الفول، فالفول هيفضل برا أكلك.',
      'You told me that you have favism, so fava beans stay out of your meals.',
    );
  // Names the group in the reply, together with the sentence that brings all of it back: one food
  // isn't taken out of a group without asking.
  const group = { ar: wider.join('، '), en: wider.join(', ') };
  return told(
    `انت استبعدت كل أنواع «${group.ar}». لو عايزها ترجع كلها، قولّي «رجّع ${group.ar}».`,
    `You left out all of “${group.en}”. To have all of it back, say “bring back ${group.en}”.`,
  );
}

/**
 * The last answer to a wish to have a food back, when a food is named and nothing was found to
 * undo.
 */
const NOT_LEFT_OUT: LocalizedText = {
  ar: 'الأكلة دي مش متشالة من خطتك، إلا لو مكتوبة في الحساسية عندك. لو مكتوبة هناك بالغلط، شيلها في الإعدادات.',
  en: "That food isn't left out of your plan, unless it's on your list of allergies. If it's there by mistake, take it off the list in Settings.",
};

const EACH_AS_LARGE: LocalizedText = {
  ar: 'الخطة بتحسب حجم كل وجبة من هدفك. تقدر تغيّر عدد الوجبات، أو تبدّل وجبة بأخف منها، هنا: {path}.',
  en: 'The plan works out the size of each meal from your goal. You can change the number of meals, or swap a meal for a lighter one, here: {path}.',
};

/** One reader reads all of these, so that of two neither is lost. */
const DIET = 'diet kitchen mealsize protein carbs'.split(' ');
const isOfDiet = ({ id }: Way): boolean => DIET.includes(id);
const diet = WAYS.filter(isOfDiet);

/**
 * Builds the wishes from WAYS: the ids in DIET share one, and each other way gets its own. The
 * comparison with diet works by identity, so the same array has to be passed on, not a copy.
 */
export const EATING: readonly Wish[] = [
  ...[diet, ...WAYS.filter((way) => !isOfDiet(way)).map((way) => [way])].map((ways) =>
    wish({
      ids: ways.map(({ id }) => id),
      name: ways === diet ? YOUR_WAY : (ways[0]?.name ?? YOUR_WAY),
      uses: USED,
      does(named, message, id) {
        const { text } = message;
        // A wish can stand for several ways, so the id that was recognised picks the one that is
        // meant.
        const way = ways.find((each) => each.id === id);
        if (!way) return undefined;
        // The Arabic word can mean one meat or all of it, so this asks before any diet is set.
        if (id === 'vegetarian' && NO_LAHMA.test(text)) return WHICH_MEAT;
        // Ramadan and church fasts are left out here; the refusal below is for fasting by the
        // hour.
        const isByHours = id === 'fasts' && !RAMADAN.test(text) && !isChurchFast(text);
        // Has to come before fed, which would otherwise change the plan to a 16-hour fast.
        if (isByHours && (message.context.isMinor || eatsWithCare(message))) return explained(NO_FASTING);
        // So many grams a day are set on a page of their own.
        const targets = placeWith('targets');
        // The same words can ask for an exercise back, which is no matter of food.
        if (id === 'foodback' && OF_EXERCISES.test(text)) return undefined;
        if (id === 'protein' && (named.amount ?? 0) >= LEAST_GRAMS) return targets && foundAt(targets);
        // What a body can't take is put away and taken back on one page.
        const allergies = placeWith('allergies');
        if (id === 'foodback' && INTOLERANCE.test(text)) return allergies && foundAt(allergies);
        // "Fish upsets my stomach" is no wish to go without milk.
        if (id === 'nodairy' && (DRINKS_MILK.test(text) || (named.foods.length > 0 && !DAIRY.test(text))))
          return undefined;
        // "Rice out, potatoes in" is about these foods alone.
        if (id === 'carbs' && named.foods.length > 0 && !OF_CARBS.test(text))
          return fed(message, (eater) => lessStarch(text, eater));
        // Whoever only dislikes milk needs no plan without all that has lactose.
        if (id === 'nodairy' && DISLIKES.test(text) && !INTOLERANCE.test(text)) return undefined;
        // "I only have chicken and rice" asks what to cook.
        const isOfFoods = !['foodback', 'cheapfood'].includes(way.id);
        // Two or more foods at hand sound like a question of what to cook. Wishes for cheap food
        // or for a food back are exempt, as they name foods for their own reasons, and so is an
        // intolerance.
        if (isOfFoods && named.foods.length > 1 && AT_HAND.test(text) && !INTOLERANCE.test(text))
          return undefined;
        // Fed supplies the eater. The change is found first and then completed with whatever else
        // the message asks for.
        const done = fed(message, (eater) => withWhatElse(eating(way, named, text, eater), text, eater));
        if (done) return done;
        const plan = placeWith('foodPlan');
        if (plan && way.id === 'mealsize') return foundAt(plan, EACH_AS_LARGE);
        // Reached when nothing could be changed. A named food that was wanted back gets its own
        // explanation, the others the general line about the meal plan.
        return way.id === 'foodback' && named.foods.length > 0 ? explained(NOT_LEFT_OUT) : FOR_MEAL_PLAN;
      },
    }),
  ),
  ...ASKED.map(([id, ar, en, line]) =>
    wish({
      ids: [id],
      name: { ar, en },
      uses: ['foods', 'when', 'hours', 'weekdays', 'minutes', 'days', 'weeks', 'exercises', 'muscles'],
      does(_, { text }) {
        // "I fast on Mondays, train me on the other days."
        if (trainsOnTheOthers(text)) return undefined;
        const place = placeWith('foodPlan');
        // Joins the answer with the line that holds {path}, so the page is named after it. Without
        // such a page the result is undefined.
        return place && foundAt(place, joinTexts([line, YOUR_PLAN]));
      },
    }),
  ),
  wish({
    ids: ['shopping'],
    name: { ar: 'قايمة المشتريات', en: 'your shopping list' },
    uses: ['foods', 'when', 'weeks'],
    // Changes nothing and reads no detail of the message: the shopping list is reached through the
    // page of the meal plan.
    does() {
      const place = placeWith('foodPlan');
      return place && foundAt(place, SHOPPING);
    },
  }),
];
