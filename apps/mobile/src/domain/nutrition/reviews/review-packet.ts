import { clamp, cutText, type NutritionReviewPacket, round2 } from '@velmo/contracts';
import {
  componentKey,
  dietQualitySummary,
  fiberTargetG,
  gradeFood,
  knownIntake,
  type MealComponent,
  summarizeMeals,
} from '@velmo/nutrition';
import { partsOf } from '../../../state/parts-of';
import { weightTrend } from '../../person/body/weight-log';
import { findFood } from '../foods/app-foods';
import { nutritionPrefs } from '../preferences';
import { targetsForDay } from '../targets/planned-targets';
import { isStartingDay } from '../targets/starting-targets';
import { nutritionReviewProposal } from './trend-review';
import type { WeeklyInsights } from './weekly-insights';

/** What a packet is made of beside the week's insights. */
export const packetParts = partsOf(
  'nutritionReview',
  'nutritionBody',
  'nutritionEnabled',
  'profile',
  'timezone',
  'meals',
  'bodyweights',
  'sessions',
  'sets',
  'healthImports',
  'targets',
  'ramadan',
  'nutritionPlan',
  'nutritionPrefs',
  'nutritionFormula',
  'customFoods',
  'region',
  'allergies',
);
type Reviewable = ReturnType<typeof packetParts>;

const MAX_ROWS = 25;
const MAX_FOODS = 15;
const MAX_ALLERGIES = 12;
const MAX_NAME = 120;
const MAX_TREND = 5;
const NO_TARGETS = { energyKcal: 0, proteinG: 0, carbG: 0, fatG: 0 };

/** The week as a dietitian gets to see it: amounts and names, no photos, times or notes. */
export function buildReviewPacket(
  state: Reviewable,
  { loggedDays, meals, risks, range, missing }: WeeklyInsights,
  today: string,
  generatedAt: string,
): NutritionReviewPacket {
  const days = Math.max(1, loggedDays);
  const perDay = (total: number | null) => Math.round((total ?? 0) / days);
  const { knownTotals } = summarizeMeals(meals);
  // 0 where the user has no target yet.
  const targets = isStartingDay(state, today) ? NO_TARGETS : targetsForDay(state, today);
  const { diet, allergies, intolerances, budget } = nutritionPrefs(state, generatedAt);
  const components = meals.flatMap((meal) => meal.components);
  const knownPerDay = (nutrient: 'proteinG' | 'carbG' | 'fatG' | 'fiberG') => {
    const eaten = knownIntake(components, nutrient);
    return eaten === null ? null : perDay(eaten);
  };
  // The review only judges a weight beside food logs that were confirmed; a dietitian can read it without them.
  const trend =
    nutritionReviewProposal(state, generatedAt).weightTrendKgPerWeek ??
    weightTrend(state.bodyweights, generatedAt);
  return {
    generatedAt,
    days: 7,
    loggedDays,
    goal: state.nutritionBody?.goal ?? 'maintain',
    targets: {
      energyKcal: Math.round(targets.energyKcal),
      proteinG: Math.round(targets.proteinG),
      carbG: Math.round(targets.carbG),
      fatG: Math.round(targets.fatG),
      fiberG: targets.energyKcal && fiberTargetG(targets.energyKcal),
    },
    averages: {
      energyKcal: perDay(knownTotals.energyKcal),
      energyLow: range.low,
      energyHigh: range.high,
      proteinG: knownPerDay('proteinG'),
      carbG: knownPerDay('carbG'),
      fatG: knownPerDay('fatG'),
      fiberG: knownPerDay('fiberG'),
    },
    weightTrendKgPerWeek: trend === null ? null : clamp(round2(trend), -MAX_TREND, MAX_TREND),
    diet: {
      pattern: diet,
      halal: true,
      allergies: [...allergies, ...intolerances].slice(0, MAX_ALLERGIES),
      budgetPerDay: budget.perDay ?? null,
      currency: budget.currency,
    },
    risks: risks.slice(0, MAX_ROWS).map(({ nutrient, risk, percentOfTarget, coverage }) => ({
      nutrient,
      risk,
      percentOfTarget: clamp(percentOfTarget, 0, 10_000),
      coverage,
    })),
    missingData: missing.entries
      .slice(0, MAX_ROWS)
      .map(({ nutrient, unknownShare }) => ({ nutrient, unknownShare })),
    topFoods: topFoods(state, components, days),
    gradeShare: gradeShare(state, components, days),
    formula: state.nutritionFormula ?? {},
  };
}

/** The foods that brought most of the energy. */
function topFoods(
  state: Reviewable,
  components: readonly MealComponent[],
  days: number,
): NutritionReviewPacket['topFoods'] {
  const foods = new Map<string, { kcal: number; times: number; names: MealComponent['names'] }>();
  for (const component of components) {
    const key = componentKey(component);
    const { kcal, times } = foods.get(key) ?? { kcal: 0, times: 0 };
    foods.set(key, {
      kcal: kcal + (component.nutrientSnapshot.energyKcal ?? 0),
      times: times + 1,
      names: component.names,
    });
  }
  return [...foods]
    .sort(([, one], [, other]) => other.kcal - one.kcal)
    .slice(0, MAX_FOODS)
    .map(([key, { kcal, times, names }]) => {
      const food = findFood(state, key);
      return {
        name: { ar: cutText(names.ar, MAX_NAME), en: cutText(names.en, MAX_NAME) },
        kcalPerDay: Math.round(kcal / days),
        grade: food ? gradeFood(food).grade : null,
        times,
      };
    });
}

function gradeShare(
  state: Reviewable,
  components: readonly MealComponent[],
  days: number,
): NutritionReviewPacket['gradeShare'] {
  const eaten = components.flatMap(({ foodId, quantity }) => {
    const food = findFood(state, foodId);
    return food ? [{ food, grams: quantity.resolvedEdibleGrams }] : [];
  });
  return dietQualitySummary(eaten, days).energyShare;
}
