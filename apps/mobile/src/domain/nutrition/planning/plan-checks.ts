import {
  lacksProtein,
  type MealEntry,
  mealsOfDay,
  type NutritionPlan,
  type NutritionPlanDay,
  type SizedBody,
} from '@velmo/nutrition';

const MAX_KCAL_GAP = 0.1;
const MAX_BUDGET_SHARE = 1.05;

type Energy = Pick<NutritionPlanDay['totals'], 'energyKcal'>;

export const isOffKcal = ({ energyKcal }: Energy, targets: Energy): boolean =>
  Math.abs(energyKcal - targets.energyKcal) > MAX_KCAL_GAP * targets.energyKcal;

/** The days that another plan could still change, and that go by the plan alone: not one that was planned from noon on. */
export const daysAhead = (
  { days }: Pick<NutritionPlan, 'days'>,
  meals: readonly MealEntry[],
  today: string,
): readonly NutritionPlanDay[] =>
  days.filter(
    (planDay, place) =>
      planDay.day >= today &&
      mealsOfDay(meals, planDay.day).every(({ planRef }) => planRef) &&
      !(place === 0 && days[1] && firstSlot(planDay) !== firstSlot(days[1])),
  );

const firstSlot = ({ meals }: NutritionPlanDay) => meals[0]?.slot;

/** The days whose planned energy lies far from their target, as the plan is now. */
export const daysOffKcal = (days: readonly NutritionPlanDay[]): readonly string[] =>
  days.filter(({ totals, targets }) => isOffKcal(totals, targets)).map(({ day }) => day);

export const daysShortOfProtein = (
  days: readonly NutritionPlanDay[],
  body: SizedBody | undefined,
): readonly string[] =>
  days
    .filter(({ totals, targets }) => lacksProtein(totals.proteinG, targets.proteinG, body))
    .map(({ day }) => day);

export const isOverBudget = ({ cost }: Pick<NutritionPlanDay, 'cost'>, budget: number | null): boolean =>
  cost !== null && budget !== null && cost > MAX_BUDGET_SHARE * budget;

/** Whether all days of the plan lie behind. */
export const hasEnded = ({ days }: Pick<NutritionPlan, 'days'>, today: string): boolean =>
  !days.some(({ day }) => day >= today);
