import { clamp, type JobActivity, type NutritionFormula, type NutritionGoal } from '@velmo/contracts';
import { fiberTargetG } from '../intakes/reference-intakes';
import { estimateStepEnergyKcal } from './activity-energy';
import {
  energyFloorKcal,
  hasSupportedSize,
  isCoveredByEquation,
  isPositive,
  type MacroShares,
  macrosFor,
  moreForThin,
  proteinReferenceKg,
  restingEnergyKcal,
  roomToLose,
  SEX_COEFFICIENT,
  waterEstimateMl,
} from './body-rules';
import { type ActivityEvidence, exerciseKcalPerDay } from './exercise-energy';
import { resolveNutritionFormula } from './formula';
import type { NutritionBody } from './nutrition-body';
import type { NutritionTargets, ResolvedNutritionFormula } from './nutrition-targets';
import { dailyKcalOf, maxGoalRateKgPerWeek, nutritionPolicy, paceOf } from './policy';

export type SmartTargetsInput = {
  /** In whole years. */
  readonly age: number;
  readonly sex: NutritionBody['sex'];
  readonly heightCm: number;
  readonly weightKg: number;
  readonly goal: NutritionGoal;
  readonly job: JobActivity;
  readonly context?: NutritionBody['context'] | undefined;
  readonly evidence: ActivityEvidence;
  readonly formula?: NutritionFormula | undefined;
  /** 0 is Sunday. */
  readonly trainingWeekdays: readonly number[];
  /** The least that they were told to eat, where that still stands; else it is worked out. */
  readonly safeLimitKcal?: number | undefined;
};

export type DayTargets = NutritionTargets & { readonly fiberG: number };

export type SmartTargetsResult = {
  readonly status: 'ok' | 'needs_input' | 'review_required';
  readonly reasons: readonly string[];
  /** Energy at rest. */
  readonly bmrKcal: number;
  readonly maintenanceKcal: number;
  /** Nobody who loses weight is told to eat less; rounded as the targets are. */
  readonly floorKcal: number;
  readonly breakdown: EnergyBreakdown;
  /** What is left of the wanted weekly pace after all limits. */
  readonly appliedRateKgPerWeek: number;
  readonly average: DayTargets;
  readonly training: DayTargets;
  readonly rest: DayTargets;
  readonly proteinReferenceKg: number;
  readonly formula: ResolvedNutritionFormula;
  readonly waterMl: number;
};

export type EnergyBreakdown = {
  readonly baseKcal: number;
  readonly stepsKcal: number;
  readonly exerciseKcal: number;
  readonly wearableKcal: number | null;
  readonly blendNote: 'model' | 'blended_with_wearable';
};

/** A plan may take at most so much of the maintenance energy away, or add so much to it. */
const MAX_DEFICIT_FRACTION = 0.25;
const MAX_SURPLUS_FRACTION = 0.15;

/** The fastest weekly change of weight, in kilograms, that so much maintenance energy allows. */
export const fastestOfEnergyKg = (goal: NutritionGoal, maintenanceKcal: number): number =>
  paceOf(maintenanceKcal * (goal === 'lose' ? MAX_DEFICIT_FRACTION : MAX_SURPLUS_FRACTION));

const MIN_AGE = 14;
const MAX_AGE = 100;

/** Multiplies the resting energy; the first where no steps are known, the second on top of 1.2 where they are. */
const JOB_ACTIVITY: Readonly<Record<JobActivity, readonly [withoutSteps: number, besidesSteps: number]>> =
  Object.freeze({ desk: [1.2, 0], standing: [1.3, 0.05], active: [1.4, 0.1], manual: [1.55, 0.2] });
/** These belong to the job. */
const USUAL_STEPS = 4000;

const WEARABLE_RESTING_FACTOR = 1.1;
/** Wearables flatter. */
const WEARABLE_TRUST = 0.85;
const WEARABLE_WEIGHT = 0.4;
const WEARABLE_MAX_EFFECT = 0.15;

const OLDER_AGE = 60;
const MIN_OLDER_PROTEIN_G_PER_KG = 1.2;
const LOWER_CARB_MIN_FAT = 0.35;
const HIGHER_CARB_MAX_FAT = 0.22;

const RATE_CLAMPED = 'goal_rate_clamped_to_safe_bound';

/** The daily targets that body, job, training and steps call for; a refusal tells why and has no numbers. */
export function smartTargets(input: SmartTargetsInput): SmartTargetsResult {
  const formula = resolveNutritionFormula(input.formula, input.goal);
  const refuse = (status: 'needs_input' | 'review_required', reason: string, bmrKcal = 0) =>
    refusal(status, reason, { bmrKcal, weightKg: input.weightKg, formula });

  if (!isPossibleBody(input)) return refuse('needs_input', 'age_height_weight_required');
  const { age, weightKg, heightCm } = input;
  const coefficient = SEX_COEFFICIENT[input.sex];
  const restingKcal = restingEnergyKcal({ weightKg, heightCm, age, coefficient });
  if (input.context !== undefined && input.context !== 'none') {
    return refuse('review_required', 'clinician_targets_required_for_special_context', restingKcal);
  }
  if (!isCoveredByEquation(weightKg, heightCm, age)) {
    return refuse(
      'review_required',
      'starting_equation_policy_requires_review_for_this_profile',
      restingKcal,
    );
  }
  return targetsFor(input, formula, restingKcal, energyFloorKcal(restingKcal, coefficient));
}

/** A day. So little is lost in what the energy at rest is off by; who trains twice as much needs all of it. */
const HARDLY_TRAINS_KCAL = 50;

function targetsFor(
  input: SmartTargetsInput,
  formula: ResolvedNutritionFormula,
  restingKcal: number,
  leastKcal: number,
): SmartTargetsResult {
  const { maintenanceKcal, breakdown } = maintenance(input, restingKcal);
  // What training burns isn't taken out of what the body needs at rest, from the first planned week on.
  const exerciseKcal = lastingExerciseKcal(input.evidence, input.weightKg);
  const neededKcal = leastKcal + clamp(2 * (exerciseKcal - HARDLY_TRAINS_KCAL), 0, exerciseKcal);
  const floorKcal = input.safeLimitKcal ?? roundTo(5, Math.min(neededKcal, maintenanceKcal));
  const { energyKcal, reasons } = goalEnergy(input, formula, maintenanceKcal, floorKcal);
  const dayTargets = dayTargetsBy(input, formula);
  const { trainingKcal, restKcal } = cycledEnergy(energyKcal, floorKcal, input.trainingWeekdays, formula);
  return {
    status: 'ok',
    reasons,
    bmrKcal: restingKcal,
    maintenanceKcal,
    floorKcal,
    breakdown,
    appliedRateKgPerWeek: paceOf(energyKcal - maintenanceKcal),
    average: dayTargets(energyKcal),
    training: dayTargets(trainingKcal),
    rest: dayTargets(restKcal),
    proteinReferenceKg: proteinReferenceKg(input.weightKg, input.heightCm),
    formula,
    waterMl: roundTo(50, waterEstimateMl(input.weightKg)),
  };
}

/** What training burns a day: as planned, until a month tells more than a first week full of zeal. */
const lastingExerciseKcal = (evidence: ActivityEvidence, weightKg: number): number =>
  exerciseKcalPerDay(
    evidence.observedDays === undefined ? evidence : { ...evidence, liftingMinutes28d: [], cardio28d: [] },
    weightKg,
    1,
  );

/** The energy that keeps the weight: a model of the day, drawn a little towards what a wearable says. */
function maintenance({ evidence, job, sex, ...body }: SmartTargetsInput, restingKcal: number) {
  const { heightCm, weightKg } = body;
  const { avgSteps, avgActiveKcal } = evidence;
  const steps = avgSteps !== undefined && Number.isFinite(avgSteps) ? Math.max(0, avgSteps) : undefined;
  const [withoutSteps, besidesSteps] = JOB_ACTIVITY[job];
  const factor = steps === undefined ? withoutSteps : nutritionPolicy.sedentaryActivityFactor + besidesSteps;
  const leastKcal = energyFloorKcal(restingKcal, SEX_COEFFICIENT[sex]);
  const baseKcal = Math.max(restingKcal * (factor + moreForThin(body)), leastKcal);
  const stepsKcal = estimateStepEnergyKcal({
    steps: Math.max(0, (steps ?? 0) - USUAL_STEPS),
    heightCm,
    weightKg,
  });
  const exerciseKcal = exerciseKcalPerDay(evidence, weightKg);
  const modelKcal = baseKcal + stepsKcal + exerciseKcal;
  const model = { baseKcal, stepsKcal, exerciseKcal };
  if (!isPositive(avgActiveKcal)) {
    const breakdown: EnergyBreakdown = { ...model, wearableKcal: null, blendNote: 'model' };
    return { maintenanceKcal: modelKcal, breakdown };
  }
  const wearableKcal = restingKcal * WEARABLE_RESTING_FACTOR + avgActiveKcal * WEARABLE_TRUST;
  const breakdown: EnergyBreakdown = { ...model, wearableKcal, blendNote: 'blended_with_wearable' };
  const blendedKcal = (1 - WEARABLE_WEIGHT) * modelKcal + WEARABLE_WEIGHT * wearableKcal;
  const maintenanceKcal = clamp(
    blendedKcal,
    Math.max((1 - WEARABLE_MAX_EFFECT) * modelKcal, leastKcal),
    (1 + WEARABLE_MAX_EFFECT) * modelKcal,
  );
  return { maintenanceKcal, breakdown };
}

/** The maintenance energy less or plus what the goal takes, within its limits. */
function goalEnergy(
  { goal, ...body }: SmartTargetsInput,
  { rateKgPerWeek }: ResolvedNutritionFormula,
  maintenanceKcal: number,
  floorKcal: number,
): { readonly energyKcal: number; readonly reasons: readonly string[] } {
  if (goal === 'maintain') return { energyKcal: maintenanceKcal, reasons: [] };
  const maxRate = maxGoalRateKgPerWeek(goal, body.weightKg);
  const wantedKcal = dailyKcalOf(Math.min(rateKgPerWeek, maxRate));
  const room = goal === 'lose' ? roomToLose(body) : 1;
  const changeKcal = Math.min(wantedKcal, dailyKcalOf(fastestOfEnergyKg(goal, maintenanceKcal))) * room;
  const reasons = rateKgPerWeek > maxRate || changeKcal < wantedKcal - 1 ? [RATE_CLAMPED] : [];
  if (goal === 'gain') return { energyKcal: maintenanceKcal + changeKcal, reasons };
  const energyKcal = maintenanceKcal - changeKcal;
  if (energyKcal >= floorKcal) return { energyKcal, reasons };
  return { energyKcal: floorKcal, reasons: [...reasons, 'energy_floor_applied'] };
}

/** Where carbohydrates follow the training days, rest days give them energy; the week's sum stays. */
export function cycledEnergy(
  energyKcal: number,
  floorKcal: number,
  trainingWeekdays: readonly number[],
  { carbStyle, trainingDayKcalShift }: ResolvedNutritionFormula,
): { readonly trainingKcal: number; readonly restKcal: number } {
  const days = new Set(trainingWeekdays.filter((day) => Number.isInteger(day) && day >= 0 && day <= 6)).size;
  if (carbStyle !== 'cycle' || days === 0 || days === 7) {
    return { trainingKcal: energyKcal, restKcal: energyKcal };
  }
  const spareKcal = Math.max(0, ((energyKcal - floorKcal) * (7 - days)) / days);
  const shiftKcal = Math.min(trainingDayKcalShift, spareKcal);
  return { trainingKcal: energyKcal + shiftKcal, restKcal: energyKcal - (shiftKcal * days) / (7 - days) };
}

/** What somebody's day is made of, as they want to eat. */
export function macroSharesOf(
  { age, weightKg, heightCm }: Pick<SmartTargetsInput, 'age' | 'weightKg' | 'heightCm'>,
  formula: ResolvedNutritionFormula,
): MacroShares {
  const { proteinGPerKg } = formula;
  const gramsPerKg = age >= OLDER_AGE ? Math.max(MIN_OLDER_PROTEIN_G_PER_KG, proteinGPerKg) : proteinGPerKg;
  return {
    wantedProteinG: proteinReferenceKg(weightKg, heightCm) * gramsPerKg,
    fatEnergyFraction: fatShare(formula),
    weightKg,
  };
}

function dayTargetsBy(input: SmartTargetsInput, formula: ResolvedNutritionFormula) {
  const shares = macroSharesOf(input, formula);
  return (energyKcal: number): DayTargets => {
    const { proteinG, fatG, carbG } = macrosFor(energyKcal, shares);
    return {
      energyKcal: roundTo(5, energyKcal),
      proteinG: Math.round(proteinG),
      carbG: Math.round(Math.max(0, carbG)),
      fatG: Math.round(fatG),
      fiberG: fiberTargetG(energyKcal),
    };
  };
}

function fatShare({ carbStyle, fatEnergyFraction }: ResolvedNutritionFormula): number {
  if (carbStyle === 'lower') return Math.max(LOWER_CARB_MIN_FAT, fatEnergyFraction);
  if (carbStyle === 'higher') return Math.min(HIGHER_CARB_MAX_FAT, fatEnergyFraction);
  return fatEnergyFraction;
}

const isPossibleBody = ({ age, weightKg, heightCm }: SmartTargetsInput) =>
  age >= MIN_AGE && age <= MAX_AGE && hasSupportedSize(weightKg, heightCm);

const roundTo = (step: number, value: number) => Math.round(value / step) * step;

const NOTHING: DayTargets = Object.freeze({ energyKcal: 0, proteinG: 0, carbG: 0, fatG: 0, fiberG: 0 });

const refusal = (
  status: 'needs_input' | 'review_required',
  reason: string,
  known: { readonly bmrKcal: number; readonly weightKg: number; readonly formula: ResolvedNutritionFormula },
): SmartTargetsResult => ({
  status,
  reasons: [reason],
  bmrKcal: known.bmrKcal,
  maintenanceKcal: 0,
  floorKcal: 0,
  breakdown: { baseKcal: 0, stepsKcal: 0, exerciseKcal: 0, wearableKcal: null, blendNote: 'model' },
  appliedRateKgPerWeek: 0,
  average: NOTHING,
  training: NOTHING,
  rest: NOTHING,
  proteinReferenceKg: known.weightKg,
  formula: known.formula,
  waterMl: 0,
});
