import { localDay, shiftDate } from '@velmo/contracts';
import {
  cycledEnergy,
  foodUseCounts,
  generateNutritionPlan,
  mainIngredientOf,
  mealTemplates,
  type NutritionPlan,
  type NutritionPlanDay,
  type NutritionTargets,
  type PlannedDay,
  type ReferencePerson,
  resolveNutritionFormula,
  totalCost,
} from '@velmo/nutrition';
import { isPlanned } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { ageFromBody } from '../../person/body/age';
import { appFoods, findFood } from '../foods/app-foods';
import { fastsOn } from '../meals/slot-now';
import { nutritionPrefs } from '../preferences';
import { averageTargets } from '../targets/average-targets';
import { bodyForProtein } from '../targets/body-for-protein';
import { computeSmartTargets } from '../targets/smart-targets';
import { needsProfessional } from '../targets/special-care';
import { hasStartingTargets } from '../targets/starting-targets';
import { withOffset } from '../targets/trend-offset';

export type WeekPlanOptions = {
  readonly id: string;
  /** Decides what is left to chance; the id without one. */
  readonly seed?: string;
  /** Today without one. */
  readonly startDay?: string;
  readonly days?: number;
};

/** "special_context" where targets need somebody who looks at them, as in a pregnancy. */
export type WeekPlanRefusal = 'special_context' | 'needs_profile' | 'no_foods';
export type WeekPlanResult =
  | { readonly ok: true; readonly plan: NutritionPlan }
  | { readonly ok: false; readonly reason: WeekPlanRefusal };

const MEALS_LOOKED_AT = 60;
const OFTEN = 4;
const YOUNGEST_WITH_REFERENCES = 14;

/** Plans the meals of the days to come from all that the app knows of the user. */
export function buildWeekPlan(state: AppState, now: string, options: WeekPlanOptions): WeekPlanResult {
  const targets = targetsFor(state, now);
  if (typeof targets === 'string') return { ok: false, reason: targets };
  const { id, seed = id, startDay = localDay(now, state.timezone), days: wanted = 7 } = options;
  const stored = nutritionPrefs(state, now);
  const isFast = (day: string) => fastsOn(state, day, now);
  const prefs: typeof stored = isFast(startDay) ? { ...stored, fasting: 'ramadan' } : stored;
  // Days of fasting have meals of their own: the plan ends where they begin or end.
  const ahead = Array.from({ length: wanted }, (_, index) => shiftDate(startDay, index));
  const change = ahead.findIndex((day) => isFast(day) !== isFast(startDay));
  const days = change < 0 ? ahead : ahead.slice(0, change);
  const plan = generateNutritionPlan({
    planId: id,
    now,
    seed,
    foods: appFoods(state),
    templates: mealTemplates(),
    prefs,
    formula: resolveNutritionFormula(state.nutritionFormula, state.nutritionBody?.goal ?? 'maintain'),
    days: days.map((day): PlannedDay => {
      const dayType = isPlanned(day, state.profile) ? 'training' : 'rest';
      return { day, dayType, targets: targets[dayType] };
    }),
    person: personOf(state, now),
    body: bodyForProtein(state),
    priceOverrides: state.priceOverrides,
    recentFoodIds: [...foodUseCounts(state.meals.slice(-MEALS_LOOKED_AT))]
      .filter(([, uses]) => uses >= OFTEN)
      .map(([foodId]) => foodId),
    lastLiverDay: lastLiverDay(state, shiftDate(startDay, -7)),
  });
  const hasFood = plan.days.some(({ meals }) => meals.some(({ items }) => items.length > 0));
  return hasFood ? { ok: true, plan } : { ok: false, reason: 'no_foods' };
}

function lastLiverDay(state: AppState, since: string): string | undefined {
  const isLiver = (foodId: string) => {
    const food = findFood(state, foodId);
    return food !== undefined && mainIngredientOf(food) === 'liver';
  };
  return state.meals
    .filter(({ localDay }) => localDay >= since)
    .filter(({ components }) => components.some(({ foodId }) => isLiver(foodId)))
    .map(({ localDay }) => localDay)
    .sort()
    .at(-1);
}

type DayTargets = Readonly<Record<NutritionPlanDay['dayType'], NutritionTargets>>;

/** By the goal that stands: a plan never changes it. */
function targetsFor(state: AppState, now: string): DayTargets | WeekPlanRefusal {
  const { nutritionBody: body, profile } = state;
  if (body?.targetsMode === 'manual') return { training: state.targets, rest: state.targets };
  if (body && needsProfessional(state, now)) return 'special_context';
  const smart = computeSmartTargets(state, now);
  if (!smart) return 'needs_profile';
  if (smart.status !== 'ok') return 'special_context';
  const targets = (hasStartingTargets(state) && averageTargets(state, now)) || state.targets;
  const { energyKcal } = targets;
  const { trainingKcal, restKcal } = cycledEnergy(
    energyKcal,
    smart.floorKcal,
    profile.scheduledWeekdays,
    smart.formula,
  );
  const at = (kcal: number) => withOffset(targets, 5 * Math.round((kcal - energyKcal) / 5));
  return { training: at(trainingKcal), rest: at(restKcal) };
}

/** Nobody gives reference intakes for children under 14: their plans don't count micronutrients. */
function personOf(state: AppState, now: string): ReferencePerson | undefined {
  const { nutritionBody: body } = state;
  const age = ageFromBody(body, state, now);
  return body && age !== null && age >= YOUNGEST_WITH_REFERENCES
    ? { age, sex: body.sex, context: body.context }
    : undefined;
}

export function replacePlanDay(plan: NutritionPlan, changed: NutritionPlanDay): NutritionPlan {
  const days = plan.days.map((day) => (day.day === changed.day ? changed : day));
  return { ...plan, days, weekCost: totalCost(days) };
}
