import type { NutritionChange, NutritionGoal } from '@velmo/contracts';
import {
  type InterpretedRequest,
  interpretNutritionRequest,
  resolveNutritionFormula,
  statedAllergies,
} from '@velmo/nutrition';
import { paceText } from '../../../person/body/weight-pace';
import type { Nutrition } from '../../actions/action-check';
import { says } from '../denials';
import { joinTexts } from '../reading';
import { sessionDayIn } from '../session-day';
import {
  AVOIDANCE_WORDS,
  FOOD_WORDS,
  GAIN_PHRASES,
  HUNGRY_PHRASES,
  LOSE_PHRASES,
  MAINTAIN_PHRASES,
  NOT_ABLE,
  OTHER_PRICES,
  TOO_FULL_PHRASES,
  TRAINS_IN_RAMADAN,
} from './food-words';
import { NOTIFICATION_WORDS } from './notice-words';
import type { ClauseReader, Reading } from './reading';

const MOST_PROTEIN_G_PER_KG = 2.6;
const ENOUGH_PROTEIN_G_PER_KG = 2.4;
const SLOWEST_KG_PER_WEEK = 0.25;
const FAST_KG_PER_WEEK = 0.4;
const MOST_ADDED_SNACKS = 2;
const LONGEST_LISTED_FOOD = 4;

/** Hunger, meals that are too big, the goal of eating, and whatever the reader of food requests knows. */
export const foodRequest: ClauseReader = (clause, { state }) => {
  if (NOTIFICATION_WORDS.test(clause)) return undefined;
  const nutrition = state?.nutrition;
  const isHungry = says(clause, HUNGRY_PHRASES);
  const isFull = says(clause, TOO_FULL_PHRASES);
  const goal = goalIn(clause);
  const isAboutPlan = isHungry || isFull || goal !== undefined;
  if (!nutrition?.prefs) return isAboutPlan ? { reply: SET_UP_FIRST } : undefined;
  // "I can't have milk and want to lose weight" is both.
  const other = otherFoodRequest(clause, nutrition);
  const own = isHungry
    ? forHunger(nutrition)
    : isFull
      ? forFullness(nutrition)
      : goal && forGoal(goal, nutrition);
  return [own ?? [], other ?? []].flat();
};

/** Whether a clause only goes on with the foods that the one before began to list. */
export function goesOnListingFoods(
  clause: string,
  before: string,
  nutrition: Nutrition | undefined,
): boolean {
  const isShort = clause.split(' ').length <= LONGEST_LISTED_FOOD;
  if (!nutrition || !isShort || !FOOD_WORDS.test(before) || !AVOIDANCE_WORDS.test(before)) return false;
  return otherFoodRequest(`allergic to ${clause}`, nutrition) !== undefined;
}

function goalIn(clause: string): NutritionGoal | undefined {
  const wished = clause.replace(NOT_ABLE, 'to');
  if (says(wished, LOSE_PHRASES)) return 'lose';
  if (says(wished, GAIN_PHRASES)) return 'gain';
  return says(wished, MAINTAIN_PHRASES) ? 'maintain' : undefined;
}

export function otherFoodRequest(clause: string, nutrition: Nutrition): Reading | undefined {
  const isOfFood = FOOD_WORDS.test(clause) || statedAllergies(clause).named !== '';
  if (!nutrition.prefs || !isOfFood) return undefined;
  if (TRAINS_IN_RAMADAN.test(clause) || OTHER_PRICES.test(clause)) return undefined;
  const understood = interpretNutritionRequest(clause, nutrition.prefs, formulaOf(nutrition), (rate) =>
    paceText(rate, nutrition.unit ?? 'kg'),
  );
  // One day without meat makes nobody a vegetarian.
  const isNewDiet = understood?.changes.some(
    (change) => change.field === 'preferences' && 'diet' in change.value,
  );
  if (isNewDiet && sessionDayIn(clause) !== null) return undefined;
  return asReading(understood);
}

export function asReading(understood: InterpretedRequest | null): Reading | undefined {
  if (!understood) return undefined;
  const { changes, ar, en } = understood;
  return { nutrition: changes, lines: ar.map((line, place) => ({ ar: line, en: en[place] ?? line })) };
}

export const formulaOf = ({ formula, goal = 'maintain' }: Nutrition) =>
  resolveNutritionFormula(formula, goal);

/** More protein and a snack; who loses weight fast loses it more slowly. */
export function forHunger(nutrition: Nutrition): Reading {
  const { proteinGPerKg, rateKgPerWeek } = formulaOf(nutrition);
  const snacks = nutrition.prefs?.snacks ?? 0;
  const isFast = nutrition.goal === 'lose' && rateKgPerWeek > FAST_KG_PER_WEEK;
  const formula = {
    ...(proteinGPerKg < ENOUGH_PROTEIN_G_PER_KG && {
      proteinGPerKg: rounded(Math.min(MOST_PROTEIN_G_PER_KG, proteinGPerKg + 0.2), 1),
    }),
    ...(isFast && { rateKgPerWeek: rounded(Math.max(SLOWEST_KG_PER_WEEK, rateKgPerWeek - 0.25), 2) }),
  };
  const changes: NutritionChange[] = [
    ...(Object.keys(formula).length > 0 ? [{ field: 'formula', value: formula } as const] : []),
    ...(snacks < MOST_ADDED_SNACKS ? [snackChange(snacks + 1)] : []),
  ];
  return changes.length > 0 ? { nutrition: changes, lines: [HUNGRY] } : { reply: AT_THE_TOP };
}

export function forFullness({ prefs }: Nutrition): Reading {
  const snacks = prefs?.snacks ?? 0;
  return snacks > 0 ? { nutrition: [snackChange(snacks - 1)], lines: [FEWER_SNACKS] } : { reply: NO_SNACKS };
}

export const forGoal = (goal: NutritionGoal, nutrition: Nutrition): Reading =>
  goal === nutrition.goal
    ? { reply: SAME_GOAL }
    : { actions: [{ kind: 'nutritionGoal', goal, targetsMode: null }] };

const snackChange = (snacks: number) => ({ field: 'preferences', value: { snacks } }) as const;

const rounded = (value: number, digits: number): number => Number(value.toFixed(digits));

export const SET_UP_FIRST = {
  ar: 'عشان أظبط الأكل محتاج بياناتك الأول: افتح «الأكل» وخلّص الإعداد، دقيقة واحدة بس.',
  en: 'To adjust your food, I need your details first: open “Food” and finish the one-minute setup.',
};
export const TO_MEAL_PLAN = {
  ar: 'الطلب ده مكانه خطة الأكل. افتح «عدّل خطتك» وأنا أحط طلبك هناك.',
  en: "That's a change to your meal plan. Open “Adjust your plan”, and your request will be there.",
};
const HUNGRY = joinTexts([
  {
    ar: 'بتجوع على طول؟ التغييرات دي هتشبّعك أكتر.',
    en: 'Always hungry? These changes help you stay full for longer.',
  },
  { ar: 'وركّز على أكل بيشبّع، زي {fillingFoods}.', en: 'Choose filling foods, such as {fillingFoods}.' },
]);
const AT_THE_TOP = joinTexts([
  {
    ar: 'خطتك وصلت لأقصى حد في البروتين والسناكس.',
    en: 'Your plan is already at its limit for protein and snacks.',
  },
  { ar: 'وركّز على أكل بيشبّع، زي {fillingFoods}.', en: 'Choose filling foods, such as {fillingFoods}.' },
  { ar: 'ولو لسه بتجوع، اتكلم مع أخصائي تغذية.', en: "If you're still hungry, talk to a dietitian." },
]);
const FEWER_SNACKS = {
  ar: 'نشيل سناك واحد، عشان الأكل ما يبقاش كتير عليك',
  en: "One fewer snack, so that the food isn't too much for you",
};
const NO_SNACKS = {
  ar: 'مفيش سناكس في خطتك. لو الوجبات كبيرة، نزوّد عدد الوجبات ونصغّرها: قولّي «٤ وجبات».',
  en: 'There are no snacks in your plan. If your meals feel too big, split them: say “4 meals”.',
};
const SAME_GOAL = { ar: 'ده هدفك في الأكل أصلاً.', en: "That's already your food goal." };
