/*
 * Turns a plan's flags, its days and the person's data into a column of notices, or into nothing
 * when no condition holds. `PlanNotes` first gathers its facts through hooks, then builds one
 * array whose entries are either a text or a falsy value, and renders the texts in that order.
 * Calories, protein and salt are judged on the days that `daysAhead` returns, while budget,
 * calcium and empty meals are read from the plan as a whole. A protein shortage gets one of three
 * texts, chosen by diet and budget.
 */
import { localDay } from '@velmo/contracts';
import { countMessage, number } from '@velmo/localisation';
import { leastProteinG, type NutritionPlan, saltyDays } from '@velmo/nutrition';
import { useDisplay } from '../../../display/display-context';
import { findFood } from '../../../domain/nutrition/foods/app-foods';
import { daysAhead, daysOffKcal, daysShortOfProtein } from '../../../domain/nutrition/planning/plan-checks';
import { bodyForProtein } from '../../../domain/nutrition/targets/body-for-protein';
import { isPregnant } from '../../../domain/person/body/pregnancy';
import { isUnderweight, LOW_WEIGHT } from '../../../domain/person/body/weight-goal';
import { partsOf } from '../../../state/parts-of';
import { useAppState } from '../../../store/app-context';
import { Notice } from '../../../ui/controls/Notice';
import { foodName } from '../../../ui/food/food-name';
import { useNamedFoods } from '../../../ui/food/use-named-foods';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useListed } from '../../../ui/text/use-listed';
import { useWeekdayNames } from './use-weekday-names';

/** The least money buys no day with much protein and few calories. */
const CHEAPEST = 1;
/**
 * Up to three days are named one by one; from four on, only their count is given.
 */
const MOST_NAMED = 3;
const CHEAP_PROTEIN = { ar: 'أو زوّد {cheapFoods}.', en: 'Or add {cheapFoods}.' };
const CALCIUM = {
  ar: 'بالميزانية دي الكالسيوم أقل من احتياجك. زوّد {calciumFoods} لما تقدر.',
  en: 'On this budget, the plan has less calcium than you need. Add {calciumFoods} when you can.',
};

/**
 * Made once, outside the component, so that each render passes the store the same selector.
 */
const PARTS = partsOf('meals', 'timezone', 'bodyweights', 'nutritionBody', 'nutritionFormula');

/** What the planner couldn't bring about, with what helps. */
export function PlanNotes({ plan }: { readonly plan: NutritionPlan }) {
  const { locale, name, text } = useDisplay();
  const filled = useFilledText();
  // `person` is whatever remains of `PARTS` once meals and timezone are taken out. A part added
  // there ends up in `person`, and so in `bodyForProtein`, unless it is named here as well.
  const { meals, timezone, ...person } = useAppState(PARTS);
  // Today is taken in the stored timezone, not in UTC, so the day changes at the person's own
  // midnight.
  const days = daysAhead(plan, meals, localDay(new Date().toISOString(), timezone));
  // The flag belongs to the plan, the list to `days`. Both must hold: a flagged plan with none of
  // these days off target gives no note.
  const offKcal = plan.notes.includes('kcal_off_target') ? daysOffKcal(days) : [];
  const body = bodyForProtein(person);
  const shortDays = plan.notes.includes('protein_short') ? daysShortOfProtein(days, body) : [];
  // The very figure that the day shows.
  const leastG = Math.max(
    ...days.map(({ day, targets }) => (shortDays.includes(day) ? leastProteinG(targets.proteinG, body) : 0)),
  );
  // A function, since `daysText` is a `const` declared further down and calling it here at once
  // would throw. It is called only when `shortDays` has entries, which also keeps out the
  // -Infinity that `Math.max` gives for no days. The figure is the greatest among the short days:
  // with least amounts of 70 and 82 g it says 82, which is also true of a day below 70.
  const short = () => ({ ...daysText(shortDays), grams: number(Math.round(leastG), locale) });
  const customFoods = useAppState((state) => state.customFoods);
  const salty = saltyDays(days, (id) => findFood({ customFoods }, id));
  const listed = useListed();
  const weekday = useWeekdayNames();
  // Returns an object with the key `days`, so that it can serve as the values of a text by itself
  // or be spread among others, as the salt note does.
  const daysText = (those: readonly string[]) => ({
    days:
      those.length > MOST_NAMED
        ? filled('{days} من الأسبوع', '{days} of the week', {
            days: countMessage('days', those.length, locale),
          })
        : // «الاتنين» alone would also mean "both".
          filled('يوم {days}', '{days}', { days: listed(those.map(weekday.full)) }),
  });
  // Without stored preferences this and `isVegan` are both false, so a protein shortage then gets
  // the text about swapping a food.
  const isCheapest = useAppState((state) => state.nutritionPrefs?.budget.tier === CHEAPEST);
  const isVegan = useAppState((state) => state.nutritionPrefs?.diet === 'vegan');
  const lacksCalcium = plan.gaps.some(({ nutrient }) => nutrient === 'calciumMg');
  // Both texts are prepared on every render, even if no note uses them, because hooks can't be
  // called under a condition.
  const cheapProtein = useNamedFoods(CHEAP_PROTEIN);
  const calcium = useNamedFoods(CALCIUM);
  const isPregnantNow = useAppState(isPregnant);
  const isThin = useAppState(isUnderweight);
  // The three protein notes exclude each other: vegan comes first whatever the budget, then the
  // cheapest tier, then everyone else. A vegan on tier 1 thus reads about plants, not about
  // raising the budget. A change to one condition has to be matched in the other two.
  const notes = [
    isThin && name(LOW_WEIGHT),
    isPregnantNow &&
      text(
        'اختاري لبن وجبنة مكتوب عليهم «مبستر».',
        'Choose milk and cheese that say “pasteurised” on the pack.',
      ),
    offKcal.length > 0 &&
      filled(
        'السعرات بعيدة عن هدفك بأكتر من ١٠٪ في {days}. «خطة جديدة» تحت بتقرّبها.',
        'Calories are more than 10% off your target on {days}. “New plan” below brings them closer.',
        daysText(offKcal),
      ),
    shortDays.length > 0 &&
      isCheapest &&
      !isVegan &&
      [
        filled(
          'بالميزانية دي البروتين أقل من {grams} جم في {days}، وده مش كفاية ليك. زوّد الميزانية درجة.',
          "On this budget, the plan has less than {grams} g of protein on {days}, which isn't enough for you. Choose the next higher budget.",
          short(),
        ),
        cheapProtein,
      ]
        .filter(Boolean)
        .join(' '),
    isCheapest && lacksCalcium && calcium,
    shortDays.length > 0 &&
      isVegan &&
      filled(
        'صعب تاخد بروتين كفاية من الأكل النباتي لوحده: الخطة فيها أقل من {grams} جم في {days}.',
        "It's hard to get enough protein from plants alone: the plan has less than {grams} g on {days}.",
        short(),
      ),
    shortDays.length > 0 &&
      !isCheapest &&
      !isVegan &&
      filled(
        'البروتين أقل من {grams} جم في {days}، وده مش كفاية ليك. بدّل أكلة بواحدة فيها بروتين أكتر، أو اطلب «بروتين أكتر» من «عدّل بالكلام».',
        "The plan has less than {grams} g of protein on {days}, which isn't enough for you. Swap a food for one with more protein, or ask for “more protein” in “Change it in your own words”.",
        short(),
      ),
    salty.days.length > 0 &&
      filled(
        'فيه ملح كتير في {days}. أكتر أكل مالح: {foods}. بدّله، أو خد منه أقل.',
        'There is a lot of salt on {days}. The saltiest food: {foods}. Swap it, or have less of it.',
        {
          ...daysText(salty.days),
          foods: salty.foods.map((food) => foodName(food, locale)).join(text('، ', ', ')),
        },
      ),
    plan.notes.includes('over_budget') &&
      text(
        'الخطة في المتوسط أغلى من ميزانيتك اليومية. جرّب «خلّيها أرخص» تحت.',
        'The plan is over your daily budget on average. Try “Make it cheaper” below.',
      ),
    plan.notes.includes('empty_meal_constraints_too_strict') &&
      text(
        'فيه وجبات فاضية: الحساسيات والتفضيلات ضيّقت الاختيارات أوي. غيّر حاجة من تفضيلاتك في «عدّل بالكلام» تحت.',
        'Some meals are empty: your allergies and preferences leave too few foods. To change a preference, use “Change it in your own words” below.',
      ),
  ];
  // Falsy entries render nothing. The text is its own key, so no two notes may read the same.
  return notes.map((note) => note && <Notice key={note} text={note} />);
}
