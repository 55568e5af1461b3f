import { type LocalizedText, sum } from '@velmo/contracts';
import {
  type DailyEnergyRange,
  type DeficiencyRisk,
  deficiencyRiskInsights,
  energyRangeForMeals,
  type FoodTip,
  type FoodTipsInput,
  foodImprovementTips,
  knownIntake,
  type MealEntry,
  type MicronutrientAssessment,
  type MissingMicroReport,
  missingMicroReport,
} from '@velmo/nutrition';
import { partsOf } from '../../../state/parts-of';
import { allowedFoods } from '../foods/allowed-foods';
import { findFood } from '../foods/app-foods';
import { nutritionPrefs } from '../preferences';
import { bodyForProtein } from '../targets/body-for-protein';
import { targetsForDay } from '../targets/planned-targets';
import { isStartingDay } from '../targets/starting-targets';
import { eatenAsPlanned, lacksToTell } from './eaten-as-planned';
import { assessLoggedDays, insightWeek, referencePerson } from './insight-week';
import { NUTRIENT_INFO } from './nutrient-info';
import { wholeDays } from './whole-days';

/** What the last seven full days of food say. */
export type WeeklyInsights = {
  /** The newest first. */
  readonly days: readonly string[];
  /** Those with food in them. */
  readonly loggedDays: number;
  readonly meals: readonly MealEntry[];
  /** Undefined before there is a target of their own. */
  readonly eaten: EatenADay | undefined;
  /** Empty where nobody knows what the user needs. */
  readonly adequacy: readonly MicronutrientAssessment[];
  readonly tips: readonly FoodTip[];
  /** Against the week before; the gravest first. */
  readonly risks: readonly DeficiencyRisk[];
  /** Per logged day. */
  readonly range: DailyEnergyRange;
  readonly missing: MissingMicroReport;
};

/** What a logged day had on average, beside its target. */
export type EatenADay = {
  readonly energyKcal: number;
  readonly targetKcal: number;
  /** Null where the log knows too little of it. */
  readonly proteinG: number | null;
  readonly targetProteinG: number;
};

/** What weekly insights are made of. */
export const insightParts = partsOf(
  'meals',
  'supplementLogs',
  'customSupplements',
  'nutritionPrefs',
  'nutritionBody',
  'profile',
  'nutritionPlan',
  'targets',
  'customFoods',
  'region',
  'allergies',
  'locale',
  'bodyweights',
  'nutritionFormula',
);
type Insightful = ReturnType<typeof insightParts>;

type Eaten = Pick<FoodTipsInput, 'meals' | 'days'>;

/**
 * Whole days alone tell what was too little; where there are none, the others still tell what was too much. To who ate as
 * planned only what no plan makes up for is news, such as a lack of vitamin D.
 */
function tipsFor(logged: Eaten, whole: readonly string[], input: Omit<FoodTipsInput, keyof Eaten>) {
  const isWhole = whole.length > 0;
  const ofWhole = logged.meals.filter(({ localDay }) => whole.includes(localDay));
  const judged: Eaten = isWhole ? { meals: ofWhole, days: whole.length } : logged;
  const isPlanned = eatenAsPlanned(logged.meals);
  return foodImprovementTips({ ...input, ...judged }).filter(
    ({ kind }) => (!isPlanned || kind === 'nutrient_gap') && (isWhole || TOO_MUCH.includes(kind)),
  );
}

const TOO_MUCH: readonly FoodTip['kind'][] = ['sugary_drinks', 'swap_low_grade', 'sodium'];

export function weeklyInsights(state: Insightful, today: string, now: string): WeeklyInsights {
  const days = insightWeek(today);
  const meals = state.meals.filter(({ localDay }) => days.includes(localDay));
  const daysWithFood = [
    ...new Set(meals.filter(({ components }) => components.length > 0).map(({ localDay }) => localDay)),
  ];
  const loggedDays = daysWithFood.length;
  const person = referencePerson(state, now);
  const adequacy = assessLoggedDays(state, days, person);
  const { country, budget } = nutritionPrefs(state, now);
  return {
    days,
    loggedDays,
    meals,
    eaten: eatenADay(state, daysWithFood),
    adequacy,
    tips: tipsFor({ meals, days: loggedDays }, wholeDays(state, days), {
      food: (id) => findFood(state, id),
      allowed: allowedFoods(state, now),
      adequacy: lacksToTell(adequacy, meals),
      proteinTargetG: isStartingDay(state, today) ? undefined : targetsForDay(state, today).proteinG,
      body: bodyForProtein(state),
      country,
      maxCostTier: budget.tier + 1,
      nutrientName: (nutrient) => NAMES[nutrient] ?? { ar: nutrient, en: nutrient },
      isStandardArabic: state.locale === 'ar',
    }),
    risks: deficiencyRiskInsights(adequacy, assessLoggedDays(state, insightWeek(today, 1), person)),
    range: energyRangeForMeals(meals, loggedDays),
    missing: missingMicroReport(meals),
  };
}

function eatenADay(state: Insightful, days: readonly string[]): EatenADay | undefined {
  if (days.length === 0 || days.some((day) => isStartingDay(state, day))) return undefined;
  const eaten = state.meals
    .filter(({ localDay }) => days.includes(localDay))
    .flatMap(({ components }) => components);
  const targets = days.map((day) => targetsForDay(state, day));
  const proteinG = knownIntake(eaten, 'proteinG');
  return {
    energyKcal: (knownIntake(eaten, 'energyKcal') ?? 0) / days.length,
    targetKcal: sum(targets.map(({ energyKcal }) => energyKcal)) / days.length,
    proteinG: proteinG === null ? null : proteinG / days.length,
    targetProteinG: sum(targets.map((target) => target.proteinG)) / days.length,
  };
}

const NAMES: Readonly<Record<string, LocalizedText>> = NUTRIENT_INFO;
