import type { Intolerance, LocalizedText, NutritionChange, NutritionFormula } from '@velmo/contracts';
import { ALLERGEN_NAMES, databaseFood } from '@velmo/nutrition';
import { arabicNumber, asWritten, countedText } from '@velmo/training-engine';
import { type LineOf, listLines } from './named-lines';

type ValueOf<Field extends 'formula' | 'preferences'> = Extract<
  NutritionChange,
  { readonly field: Field }
>['value'];

/** What valid changes of nutrition do, line by line. */
export const describeNutritionChanges = (changes: readonly NutritionChange[]): LocalizedText[] =>
  changes.flatMap(linesOf);

function linesOf(change: NutritionChange): LocalizedText[] {
  switch (change.field) {
    case 'formula':
      return formulaLines(change.value);
    case 'preferences':
      return preferenceLines(change.value);
    case 'dislike':
      return removedLines(change.keywords, change.foodIds);
    case 'eatAgain':
      return listLines(
        [
          ...change.keywords.map(asWritten),
          ...change.foodIds.map((id) => databaseFood(id)?.names ?? asWritten(id)),
        ],
        BACK,
      );
    case 'regenerate':
      return [REBUILT[change.scope]];
  }
}

const removedLines = (keywords: readonly string[] = [], foodIds: readonly string[] = []): LocalizedText[] =>
  listLines([...keywords, ...foodIds].map(asWritten), REMOVED);

const formulaLines = (value: NutritionFormula): LocalizedText[] =>
  FORMULA.flatMap(([field, lineOf]) => {
    const { [field]: given } = value;
    return given === undefined ? [] : [lineOf(given)];
  });

function preferenceLines(value: ValueOf<'preferences'>): LocalizedText[] {
  const { mealsPerDay, snacks, budget, ...rest } = value;
  const { allergies = [], intolerances = [], dislikedKeywords, dislikedFoodIds, ...others } = rest;
  const lines: LocalizedText[] = [];
  if (mealsPerDay !== undefined) {
    lines.push({ ar: `${countedText(mealsPerDay, 'meals').ar} في اليوم`, en: `${mealsPerDay} meals a day` });
  }
  if (snacks !== undefined)
    lines.push({ ar: `${arabicNumber(snacks)} سناك`, en: snacks === 1 ? '1 snack' : `${snacks} snacks` });
  if (budget) lines.push({ ar: 'ميزانية الأكل اتغيّرت', en: 'Food budget updated' });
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

const percent = (share: string | number | boolean): number => Math.round(Number(share) * 100);

/** In the order in which they are told. */
const FORMULA: readonly (readonly [
  keyof NutritionFormula,
  (value: string | number | boolean) => LocalizedText,
])[] = [
  [
    'proteinGPerKg',
    (v) => ({ ar: `بروتين ${arabicNumber(`${v}`)} جم لكل كيلو`, en: `Protein ${v} g per kg` }),
  ],
  [
    'rateKgPerWeek',
    (v) => ({
      ar: `هدف ${arabicNumber(`${v}`)} كجم في الأسبوع (جوه الحد الآمن)`,
      en: `Aim for ${v} kg a week (kept to a safe pace)`,
    }),
  ],
  ['carbStyle', (v) => ({ ar: `توزيع الكارب: ${v}`, en: `Carbs: ${v}` })],
  [
    'fatEnergyFraction',
    (v) => ({ ar: `دهون ${arabicNumber(percent(v))}٪ من السعرات`, en: `Fat ${percent(v)}% of energy` }),
  ],
  [
    'trainingDayKcalShift',
    (v) => ({ ar: `+${arabicNumber(`${v}`)} سعرة أيام التمرين`, en: `+${v} kcal on training days` }),
  ],
  ['variety', (v) => ({ ar: `تنويع الأكل: ${v}`, en: `Meal variety: ${v}` })],
  [
    'mainMealShare',
    (v) => ({ ar: `الوجبة الرئيسية ${arabicNumber(percent(v))}٪`, en: `Main meal ${percent(v)}%` }),
  ],
];

const ALLERGIES_ADDED: LineOf = (names) => ({
  ar: `ضفنا حساسية: ${names.ar}`,
  en: `Allergies added: ${names.en}`,
});
const INTOLERANCES_ADDED: LineOf = (names) => ({
  ar: `ضفنا عدم تحمّل: ${names.ar}`,
  en: `Intolerances added: ${names.en}`,
});
const BACK: LineOf = (names) => ({
  ar: `هيرجع لأكلك: ${names.ar}`,
  en: `Back in your meals: ${names.en}`,
});
const MEAL_SETTINGS: LineOf = (names) => ({
  ar: `إعدادات الأكل: ${names.ar}`,
  en: `Meal settings: ${names.en}`,
});
const REMOVED: LineOf = (names) => ({ ar: `مش هيتحط: ${names.ar}`, en: `Removed: ${names.en}` });

const REBUILT: Readonly<Record<'today' | 'week' | 'meal', LocalizedText>> = {
  week: { ar: 'خطة أكل جديدة للأسبوع', en: 'A new week of meals' },
  today: { ar: 'خطة النهارده من جديد', en: "Today's meals rebuilt" },
  meal: { ar: 'وجبة جديدة', en: 'A different meal' },
};

const INTOLERANCE: Readonly<Record<Intolerance, LocalizedText>> = {
  lactose: { ar: 'لاكتوز', en: 'Lactose' },
  gluten: { ar: 'جلوتين', en: 'Gluten' },
};

/** The preferences that have no line of their own. */
const SETTINGS: Readonly<Record<string, LocalizedText>> = {
  diet: { ar: 'نوع الأكل', en: 'diet' },
  fasting: { ar: 'الصيام', en: 'fasting' },
  kitchen: { ar: 'المطبخ', en: 'kitchen' },
  maxPrepMinutes: { ar: 'وقت الطبخ', en: 'cooking time' },
  eatingContext: { ar: 'بتاكل فين', en: 'where you eat' },
  packedLunch: { ar: 'غدا في علبة', en: 'packed lunch' },
  shoppingReach: { ar: 'بتشتري منين', en: 'where you shop' },
  cuisines: { ar: 'المطابخ اللي بتحبها', en: 'cuisines' },
  likedFoodIds: { ar: 'الأكل اللي بتحبه', en: 'foods you like' },
  proteinPowder: { ar: 'واي بروتين', en: 'protein powder' },
  jobActivity: { ar: 'طبيعة شغلك', en: 'your job' },
};
