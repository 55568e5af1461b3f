/*
 * Turns a dietitian's suggested changes into sentences in the user's language and weight unit.
 * Each change goes through linesOf, which picks the wording by its field, and the results are
 * flattened into one list in the order of the changes. One change can give several lines, one or
 * none. Nothing is applied or checked against limits here.
 */
import type { AppLocale, ChooseText, NutritionFormula, NutritionReviewChange } from '@velmo/contracts';
import { interpolateMessage, number } from '@velmo/localisation';
import { databaseFood } from '@velmo/nutrition';
import { type LoadUnit, unitWord } from '../../../domain/basics/units/load-units';
import { CARB_STYLES, FOOD_VARIETIES } from '../../../domain/coach/actions/nutrition-lines';
import { paceIn } from '../../../domain/person/body/weight-pace';
import { foodName } from '../../../ui/food/food-name';

/** What a dietitian's changes come to, line by line. */
export const changeLines = (
  changes: readonly NutritionReviewChange[],
  text: ChooseText,
  locale: AppLocale,
  unit: LoadUnit,
): string[] => changes.flatMap((change) => linesOf(change, text, locale, unit));

function linesOf(
  change: NutritionReviewChange,
  text: ChooseText,
  locale: AppLocale,
  unit: LoadUnit,
): string[] {
  // No default branch: under strict type checks, a new kind of change fails to compile until it
  // has words here.
  switch (change.field) {
    case 'formula':
      return formulaLines(change.value, text, locale, unit);
    case 'dislike': {
      // An id the database doesn't know is shown as it is, so the user still sees that something
      // is to be avoided.
      const foods = (change.foodIds ?? []).map((id) => {
        const food = databaseFood(id);
        return food ? foodName(food, locale) : id;
      });
      // Keywords come before foods. With both missing or empty the join gives an empty string, and
      // no line is made instead of an "Avoid:" with nothing after it. The keyword mayo alone gives
      // "Avoid: mayo".
      const items = [...(change.keywords ?? []), ...foods].join(text('، ', ', '));
      return items ? [interpolateMessage(text('من غير: {items}', 'Avoid: {items}'), { items }, locale)] : [];
    }
    // Carries no values, so its line is fixed.
    case 'regenerate':
      return [text('خطة الأسبوع من جديد', "Rebuild this week's plan")];
  }
}

function formulaLines(
  formula: NutritionFormula,
  text: ChooseText,
  locale: AppLocale,
  unit: LoadUnit,
): string[] {
  const { proteinGPerKg, fatEnergyFraction, rateKgPerWeek, carbStyle, mainMealShare, trainingDayKcalShift } =
    formula;
  const { variety, allowLeftovers } = formula;
  // The unit is passed for each line, though only the weight change has a place for it.
  const line = (ar: string, en: string, value: string) =>
    interpolateMessage(text(ar, en), { value, unit: unitWord(unit, text) }, locale);
  // English takes the number as it stands, so digits matters only for other locales. 1.8 stays
  // "1.8" in English, while Arabic writes it in its own numerals with the digits given.
  const written = (value: number, digits = 0) =>
    locale === 'en' ? String(value) : number(value, locale, digits);
  // Rounded because a share times 100 can miss the whole number: 0.29 * 100 gives
  // 28.999999999999996, which becomes 29.
  const percent = (share: number) => written(Math.round(share * 100));
  // Compared with undefined rather than tested for truth, as a value of 0 or false is a change
  // too: allowLeftovers set to false must say "No leftovers". The order here is the order on
  // screen, whatever order the formula's own fields are in.
  const lines = [
    proteinGPerKg !== undefined &&
      line(
        'بروتين {value} جم لكل كيلو من وزنك',
        'Protein: {value} g per kg of your weight',
        written(proteinGPerKg, 1),
      ),
    fatEnergyFraction !== undefined &&
      line('الدهون {value}٪ من السعرات', 'Fat: {value}% of calories', percent(fatEnergyFraction)),
    rateKgPerWeek !== undefined &&
      line(
        'تغيّر الوزن: ⁦{value}⁩ {unit} في الأسبوع (جوه الحد الآمن)',
        'Weight change: {value} {unit} a week (within the safe limits)',
        written(paceIn(rateKgPerWeek, unit), 2),
      ),
    carbStyle !== undefined &&
      line('الكارب: {value}', 'Carbs: {value}', text(CARB_STYLES[carbStyle].ar, CARB_STYLES[carbStyle].en)),
    mainMealShare !== undefined &&
      line(
        'الوجبة الرئيسية: {value}٪ من سعرات اليوم',
        "Main meal: {value}% of the day's calories",
        percent(mainMealShare),
      ),
    trainingDayKcalShift !== undefined &&
      line('⁦+{value}⁩ سعرة في أيام التمرين', '+{value} kcal on training days', written(trainingDayKcalShift)),
    variety !== undefined &&
      line(
        'تنوّع الأكل: {value}',
        'Food variety: {value}',
        text(FOOD_VARIETIES[variety].ar, FOOD_VARIETIES[variety].en),
      ),
    allowLeftovers !== undefined &&
      (allowLeftovers
        ? text('أكل امبارح ينفع يتاكل النهارده', 'Leftovers are fine the next day')
        : text('من غير أكل بايت', 'No leftovers')),
  ];
  // Takes out the fields the dietitian left alone. A formula with only a variety ends up as one
  // line.
  return lines.filter((each) => each !== false);
}
