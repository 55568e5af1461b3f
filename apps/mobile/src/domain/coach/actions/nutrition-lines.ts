import type {
  Intolerance,
  LocalizedText,
  NutritionChange,
  NutritionFormula,
  NutritionPreferences,
} from '@velmo/contracts';
import { ALLERGEN_NAMES, databaseFood, dislikeName } from '@velmo/nutrition';
import { arabicNumber, asWritten, countedText } from '@velmo/training-engine';
import type { LoadUnit } from '../../basics/units/load-units';
import { paceText } from '../../person/body/weight-pace';
import { type LineOf, listLines, OTHER_SETTINGS } from './named-lines';

type ValueOf<Field extends 'formula' | 'preferences'> = Extract<
  NutritionChange,
  { readonly field: Field }
>['value'];

/** What valid changes of nutrition do, line by line. */
export const describeNutritionChanges = (
  changes: readonly NutritionChange[],
  unit: LoadUnit,
): LocalizedText[] => [
  ...changes.flatMap((change) => linesOf(change, unit)),
  ...(changes.some(isLeftoverRule) ? [OTHER_SETTINGS] : []),
];

const isLeftoverRule = (change: NutritionChange): boolean =>
  change.field === 'formula' && change.value.allowLeftovers !== undefined;

function linesOf(change: NutritionChange, unit: LoadUnit): LocalizedText[] {
  switch (change.field) {
    case 'formula':
      return formulaLines(change.value, unit);
    case 'preferences':
      return preferenceLines(change.value);
    case 'dislike':
      return removedLines(change.keywords, change.foodIds);
    case 'eatAgain':
      return listLines(
        [
          ...change.keywords.map(dislikeName),
          ...change.foodIds.map((id) => databaseFood(id)?.names ?? asWritten(id)),
        ],
        BACK,
      );
    case 'regenerate':
      return [REBUILT[change.scope]];
  }
}

const removedLines = (keywords: readonly string[] = [], foodIds: readonly string[] = []): LocalizedText[] =>
  listLines([...keywords.map(dislikeName), ...foodIds.map(asWritten)], REMOVED);

function formulaLines(value: NutritionFormula, unit: LoadUnit): LocalizedText[] {
  const { proteinGPerKg, rateKgPerWeek, carbStyle, fatEnergyFraction, trainingDayKcalShift } = value;
  const { variety, mainMealShare } = value;
  const pace = paceText(rateKgPerWeek ?? 0, unit);
  const lines = [
    proteinGPerKg !== undefined && {
      ar: `بروتين ${arabicNumber(proteinGPerKg)} جم لكل كيلو من وزنك`,
      en: `Protein: ${proteinGPerKg} g per kg of your weight`,
    },
    rateKgPerWeek !== undefined && {
      ar: `تغيّر الوزن: ${pace.ar} في الأسبوع (جوه الحد الآمن)`,
      en: `Weight change: ${pace.en} a week (kept to a safe pace)`,
    },
    carbStyle !== undefined && {
      ar: `الكارب: ${CARB_STYLES[carbStyle].ar}`,
      en: `Carbs: ${CARB_STYLES[carbStyle].en}`,
    },
    fatEnergyFraction !== undefined && {
      ar: `دهون ${arabicNumber(percent(fatEnergyFraction))}٪ من السعرات`,
      en: `Fat: ${percent(fatEnergyFraction)}% of calories`,
    },
    trainingDayKcalShift !== undefined && {
      ar: `⁦+${arabicNumber(trainingDayKcalShift)}⁩ سعرة في أيام التمرين`,
      en: `+${trainingDayKcalShift} kcal on training days`,
    },
    variety !== undefined && {
      ar: `تنويع الأكل: ${FOOD_VARIETIES[variety].ar}`,
      en: `Meal variety: ${FOOD_VARIETIES[variety].en}`,
    },
    mainMealShare !== undefined && {
      ar: `الوجبة الرئيسية ${arabicNumber(percent(mainMealShare))}٪ من سعرات اليوم`,
      en: `Main meal: ${percent(mainMealShare)}% of the day's calories`,
    },
  ];
  return lines.filter((each) => each !== false);
}

function preferenceLines(value: ValueOf<'preferences'>): LocalizedText[] {
  const { diet, mealsPerDay, snacks, budget, ...rest } = value;
  const { allergies = [], intolerances = [], dislikedKeywords, dislikedFoodIds, ...others } = rest;
  const lines: LocalizedText[] = [];
  if (diet) lines.push({ ar: `نظام الأكل: ${DIETS[diet].ar}`, en: `Way of eating: ${DIETS[diet].en}` });
  if (mealsPerDay !== undefined) {
    lines.push({ ar: `${countedText(mealsPerDay, 'meals').ar} في اليوم`, en: `Meals a day: ${mealsPerDay}` });
  }
  if (snacks !== undefined) {
    lines.push({ ar: `السناكس في اليوم: ${arabicNumber(snacks)}`, en: `Snacks a day: ${snacks}` });
  }
  if (budget) lines.push({ ar: 'ميزانية أكل جديدة', en: 'A new food budget' });
  return [
    ...lines,
    ...listLines(
      allergies.map((allergen) => ALLERGEN_NAMES[allergen]),
      ALLERGIES_ADDED,
    ),
    ...listLines(
      intolerances.map((each) => INTOLERANCE[each]),
      INTOLERANCES_ADDED,
    ),
    ...removedLines(dislikedKeywords, dislikedFoodIds),
    ...listLines(
      Object.keys(others).map((name) => SETTINGS[name] ?? asWritten(name)),
      MEAL_SETTINGS,
    ),
  ];
}

const percent = (share: number): number => Math.round(share * 100);

export const FOOD_VARIETIES: Readonly<Record<NonNullable<NutritionFormula['variety']>, LocalizedText>> = {
  low: { ar: 'قليل', en: 'low' },
  medium: { ar: 'متوسط', en: 'medium' },
  high: { ar: 'كبير', en: 'high' },
};

export const CARB_STYLES: Readonly<Record<NonNullable<NutritionFormula['carbStyle']>, LocalizedText>> = {
  balanced: { ar: 'متوازن', en: 'balanced' },
  lower: { ar: 'أقل', en: 'lower' },
  higher: { ar: 'أعلى', en: 'higher' },
  cycle: { ar: 'أكتر في أيام التمرين', en: 'more on training days' },
};

const ALLERGIES_ADDED: LineOf = (names) => ({
  ar: `هنسجّل حساسيتك: ${names.ar}`,
  en: `Allergies to add: ${names.en}`,
});
const INTOLERANCES_ADDED: LineOf = (names) => ({
  ar: `هنسجّل اللي بيتعب بطنك: ${names.ar}`,
  en: `We'll note what upsets your stomach: ${names.en}`,
});
const BACK: LineOf = (names) => ({
  ar: `هيرجع لأكلك: ${names.ar}`,
  en: `Back in your meals: ${names.en}`,
});
const MEAL_SETTINGS: LineOf = (names) => ({
  ar: `إعدادات الأكل: ${names.ar}`,
  en: `Meal settings: ${names.en}`,
});
const REMOVED: LineOf = (names) => ({
  ar: `مش هيتحط في أكلك: ${names.ar}`,
  en: `Left out of your meals: ${names.en}`,
});

/** New meals are there at once: nothing of them goes on. */
export const tellsOfNewMeals = ({ en }: LocalizedText): boolean =>
  Object.values(REBUILT).some((line) => line.en === en);

const REBUILT: Readonly<Record<'today' | 'week' | 'meal', LocalizedText>> = {
  week: { ar: 'خطة أكل جديدة للأسبوع', en: 'A new week of meals' },
  today: { ar: 'خطة أكل جديدة للنهارده', en: 'New meals for today' },
  meal: { ar: 'وجبة مختلفة', en: 'A different meal' },
};

const INTOLERANCE: Readonly<Record<Intolerance, LocalizedText>> = {
  lactose: { ar: 'لاكتوز', en: 'Lactose' },
  gluten: { ar: 'جلوتين', en: 'Gluten' },
};

const DIETS: Readonly<Record<NutritionPreferences['diet'], LocalizedText>> = {
  omnivore: { ar: 'كل حاجة', en: 'everything' },
  vegetarian: { ar: 'نباتي', en: 'vegetarian' },
  vegan: { ar: 'فيجان', en: 'vegan' },
  pescatarian: { ar: 'سمك من غير لحوم', en: 'fish, but no meat' },
};

/** The preferences that have no line of their own. */
const SETTINGS: Readonly<Record<string, LocalizedText>> = {
  excludePork: { ar: 'لحم الخنزير', en: 'pork' },
  excludeAlcohol: { ar: 'الكحول', en: 'alcohol' },
  country: { ar: 'البلد', en: 'country' },
  fasting: { ar: 'الصيام', en: 'fasting' },
  kitchen: { ar: 'المطبخ', en: 'kitchen' },
  maxPrepMinutes: { ar: 'وقت الطبخ', en: 'cooking time' },
  eatingContext: { ar: 'مكان الأكل', en: 'where you eat' },
  packedLunch: { ar: 'غدا تاخده معاك', en: 'packed lunch' },
  shoppingReach: { ar: 'بتشتري منين', en: 'where you shop' },
  cuisines: { ar: 'مطابخ البلاد اللي بتحبها', en: 'cuisines' },
  likedFoodIds: { ar: 'الأكل اللي بتحبه', en: 'foods you like' },
  proteinPowder: { ar: 'بودرة البروتين', en: 'protein powder' },
  jobActivity: { ar: 'طبيعة شغلك', en: 'your job' },
};
