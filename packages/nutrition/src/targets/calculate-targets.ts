/*
 * Works out a day's energy and macros for one person, or returns a reason code for not doing so.
 * The age is checked first; typed targets then take a path of their own that never uses the
 * equation. Otherwise the body is checked, its resting energy is multiplied by an activity factor,
 * shifted by the goal, held at or above a floor and split into macros. Refusals are returned, not
 * thrown, so a caller has to look at `status` before it reads any targets.
 */
import type { NutritionGoal } from '@velmo/contracts';
import { macroEnergyKcal } from '../foods/energy';
import {
  ADULT_AGE,
  type BodyForEnergy,
  energyFloorKcal,
  hasSupportedSize,
  isCoveredByEquation,
  isPositive,
  macrosFor,
  moreForThin,
  proteinReferenceKg,
  restingEnergyKcal,
  roomToLose,
  SEX_COEFFICIENT,
} from './body-rules';
import { calculateExtraTargets, type ExtraTargets } from './extra-targets';
import type { NutritionTargets, ResolvedNutritionFormula } from './nutrition-targets';
import { dailyKcalOf, maxGoalRateKgPerWeek, nutritionPolicy, paceOf } from './policy';
import { macroSharesOf } from './smart-targets';

/**
 * Weight, height, coefficient and activity factor may be missing where manual targets are given;
 * an estimate that lacks one of them ends in `needs_input`.
 */
export type TargetsInput = {
  readonly age: number;
  readonly weightKg?: number | undefined;
  readonly heightCm?: number | undefined;
  /** The constant of the sex in the equation, 5 or -161. */
  readonly physiologicalCoefficient?: number | undefined;
  /** Multiplies the resting energy. */
  readonly activityFactor?: number | undefined;
  readonly goal: NutritionGoal;
  /** A weight that is to stay has none. */
  readonly goalRateKgPerWeek?: number | undefined;
  /** Any entry, such as a pregnancy, leaves the targets to a professional. */
  readonly specialContexts?: readonly string[] | undefined;
  readonly manualTargets?: ManualTargets | undefined;
  /** The least that they are told to eat, where more is known of them than their body. */
  readonly safeLimitKcal?: number | undefined;
  /** How they want to eat, where that is known. */
  readonly formula?: ResolvedNutritionFormula | undefined;
};

/**
 * The clinician's flag matters only for minors and special contexts, and it doesn't lift the
 * checks on the numbers themselves.
 */
export type ManualTargets = NutritionTargets & { readonly prescribedByClinician?: boolean };

export type TargetsRefusal = {
  /**
   * `needs_input` means that a value is absent, `conflict` that values are out of range or
   * disagree, and `review_required` that a professional has to decide.
   */
  readonly status: 'conflict' | 'review_required' | 'needs_input';
  readonly reasons: readonly string[];
};

export type TargetsWarningCode = 'goal_rate_clamped_to_safe_bound' | 'energy_floor_applied';

export type TargetsSuggestion = {
  readonly status: 'suggestion';
  readonly targets: NutritionTargets;
  /** Null for targets that were typed in. */
  readonly maintenanceKcal: number | null;
  readonly basis: 'manual' | 'mifflin_starting_estimate';
  readonly policyVersion: string;
  readonly warnings: readonly string[];
  /**
   * Absent, not empty, when no limit was applied.
   */
  readonly warningCodes?: readonly TargetsWarningCode[];
  /** What is left of the weekly pace after all limits. */
  readonly appliedRateKgPerWeek?: number;
  /**
   * Absent for manual targets of a minor or in a special context.
   */
  readonly extras?: ExtraTargets;
};

export type TargetsOutcome = TargetsRefusal | TargetsSuggestion;

const MAX_MACRO_GAP_KCAL = 100;
const MAX_MACRO_GAP_SHARE = 0.1;

/**
 * The eat-back base finds this warning by comparing its text, so the list below has to hold this
 * very constant.
 */
const ACTIVITY_WARNING =
  'Activity assumption already includes usual training; do not add exercise calories again.';
const SEDENTARY_WARNING = "Sedentary base; logged exercise is added to each day's budget separately.";
const ESTIMATE_WARNINGS: readonly string[] = Object.freeze([
  'Starting estimate, not measured metabolism.',
  'Goal pace uses a rough energy conversion, not a prediction of weight or muscle gain.',
  ACTIVITY_WARNING,
  'Nutrition policy and target ranges need dietitian review before release.',
]);

/** Daily targets from body data, or the user's own once they make sense; a refusal tells why in a code. */
export function calculateTargets(input: TargetsInput): TargetsOutcome {
  const { age, specialContexts = [], manualTargets } = input;
  if (!Number.isFinite(age) || age < 0 || age > 120) return refusal('conflict', 'invalid_age');
  const isSpecial = age < ADULT_AGE || specialContexts.length > 0;
  // Has to come before the next check, which would turn away a clinician's numbers for a child as
  // well.
  if (manualTargets) return manualOutcome(manualTargets, isSpecial, input.weightKg);
  if (isSpecial) {
    return refusal('review_required', 'automatic_energy_and_protein_targets_unavailable_for_special_context');
  }
  return estimate(input);
}

/** The targets of a day without exercise, for those who add what they burn to each day's budget. */
export function calculateEatBackBaseTargets(input: TargetsInput): TargetsOutcome {
  // Replaces whatever factor the input has, even a missing one, so that exercise added to the
  // budget later isn't counted twice.
  const outcome = calculateTargets({ ...input, activityFactor: nutritionPolicy.sedentaryActivityFactor });
  if (outcome.status !== 'suggestion' || outcome.basis === 'manual') return outcome;
  const warnings = outcome.warnings.map((warning) =>
    warning === ACTIVITY_WARNING ? SEDENTARY_WARNING : warning,
  );
  return { ...outcome, warnings };
}

function manualOutcome(
  { energyKcal, proteinG, fatG, carbG, prescribedByClinician }: ManualTargets,
  isSpecial: boolean,
  weightKg: number | undefined,
): TargetsOutcome {
  const typed = [energyKcal, proteinG, fatG, carbG];
  // A macro may be 0, but energy may not.
  if (energyKcal === 0 || typed.some((value) => !Number.isFinite(value) || value < 0)) {
    return refusal('conflict', 'invalid_manual_targets');
  }
  if (isSpecial && !prescribedByClinician) {
    return refusal('review_required', 'clinician_targets_required_for_special_context');
  }
  const gapKcal = Math.abs(macroEnergyKcal(proteinG, carbG, fatG) - energyKcal);
  // The wider bound counts: 100 kcal up to an energy of 1000, a tenth above that. At 2000 kcal the
  // macros may be off by 200.
  if (gapKcal > Math.max(MAX_MACRO_GAP_KCAL, energyKcal * MAX_MACRO_GAP_SHARE)) {
    return refusal('conflict', 'manual_calories_and_macros_conflict');
  }
  return {
    status: 'suggestion',
    targets: { energyKcal, proteinG, fatG, carbG },
    maintenanceKcal: null,
    basis: 'manual',
    policyVersion: nutritionPolicy.version,
    warnings: ['Manual targets remain unchanged until you edit them.'],
    ...(!isSpecial && { extras: calculateExtraTargets({ energyKcal, weightKg }) }),
  };
}

/** A body that the equation may speak for. */
type CoveredBody = BodyForEnergy & { readonly activityFactor: number };

function estimate(input: TargetsInput): TargetsOutcome {
  const body = coveredBody(input);
  // Only a refusal has a `status`, which tells it from a body.
  if ('status' in body) return body;
  // A pace that comes with `maintain` is dropped unchecked, so even an invalid one causes no
  // refusal.
  const rateKgPerWeek = input.goal === 'maintain' ? undefined : input.goalRateKgPerWeek;
  if (rateKgPerWeek !== undefined && !isPositive(rateKgPerWeek)) {
    return refusal('conflict', 'invalid_goal_rate');
  }
  return suggestion(body, rateKgPerWeek, input);
}

function coveredBody(input: TargetsInput): CoveredBody | TargetsRefusal {
  const { age, weightKg, heightCm, physiologicalCoefficient: coefficient, activityFactor } = input;
  if (
    weightKg === undefined ||
    heightCm === undefined ||
    coefficient === undefined ||
    activityFactor === undefined
  ) {
    return refusal(
      'needs_input',
      'weight_height_equation_coefficient_and_activity_required_or_choose_manual_targets',
    );
  }
  // NaN fails these comparisons and is refused with the rest. They come before the index is
  // checked: 800 kg is a conflict to correct, while 50 kg at 180 cm, an index of about 15.4, goes
  // to review.
  const isSupported =
    hasSupportedSize(weightKg, heightCm) &&
    (coefficient === SEX_COEFFICIENT.male || coefficient === SEX_COEFFICIENT.female) &&
    activityFactor >= 1.1 &&
    activityFactor <= 2.4;
  if (!isSupported) return refusal('conflict', 'profile_inputs_outside_supported_range');
  if (!isCoveredByEquation(weightKg, heightCm, age)) {
    return refusal('review_required', 'starting_equation_policy_requires_review_for_this_profile');
  }
  return { age, weightKg, heightCm, coefficient, activityFactor };
}

function suggestion(
  body: CoveredBody,
  rateKgPerWeek: number | undefined,
  { goal, safeLimitKcal, formula }: TargetsInput,
): TargetsOutcome {
  const { weightKg, heightCm } = body;
  const restingKcal = restingEnergyKcal(body);
  // A given safe limit replaces the usual floor, even where it is lower.
  const floorKcal = safeLimitKcal ?? energyFloorKcal(restingKcal, body.coefficient);
  // Who tells of a livelier life has this in their factor already.
  const idleFactor = Math.min(body.activityFactor, nutritionPolicy.sedentaryActivityFactor);
  // With a sedentary factor of 1.2 and the full 0.3 for a thin body, a stated factor of 1.2
  // becomes 1.5, while one of 1.7 stays as it is.
  const factor = Math.max(body.activityFactor, idleFactor + moreForThin(body));
  // Upkeep is lifted to the floor too; otherwise energy raised to the floor would look like a
  // surplus in the pace worked out below.
  const maintenanceKcal = Math.max(restingKcal * factor, floorKcal);
  const wantedKcal = maintenanceKcal + dailyChangeKcal(goal, rateKgPerWeek, body, maintenanceKcal);
  const isBelowFloor = wantedKcal < floorKcal;
  const energyKcal = Math.max(floorKcal, wantedKcal);

  const usualShares = {
    wantedProteinG: proteinReferenceKg(weightKg, heightCm) * nutritionPolicy.proteinGPerKgByGoal[goal],
    fatEnergyFraction: nutritionPolicy.fatEnergyFraction,
    weightKg,
  };
  // A formula replaces the usual shares of protein and fat, but the energy to be split stays the
  // same.
  const macros = macrosFor(energyKcal, formula ? macroSharesOf(body, formula) : usualShares);
  // Protein is capped by energy, but fat has a minimum by weight, so carbohydrate can fall below
  // 0. The negated test also catches NaN, which `carbG < 0` would let through.
  if (!(macros.carbG >= 0)) return refusal('conflict', 'macro_energy_conflict');

  // Compares the pace as it was asked for; the cut itself happens in `dailyChangeKcal`.
  const isTooFast = rateKgPerWeek !== undefined && rateKgPerWeek > maxGoalRateKgPerWeek(goal, weightKg);
  const warningCodes: TargetsWarningCode[] = [
    ...(isTooFast ? (['goal_rate_clamped_to_safe_bound'] as const) : []),
    ...(isBelowFloor ? (['energy_floor_applied'] as const) : []),
  ];
  return {
    status: 'suggestion',
    targets: { energyKcal, ...macros },
    maintenanceKcal,
    basis: 'mifflin_starting_estimate',
    policyVersion: nutritionPolicy.version,
    warnings: ESTIMATE_WARNINGS,
    ...(warningCodes.length > 0 && { warningCodes }),
    ...(rateKgPerWeek !== undefined && { appliedRateKgPerWeek: paceOf(energyKcal - maintenanceKcal) }),
    extras: calculateExtraTargets({ energyKcal, weightKg }),
  };
}

/** What a goal adds to a day's energy; below 0 for a weight that is to fall. */
function dailyChangeKcal(
  goal: NutritionGoal,
  rateKgPerWeek: number | undefined,
  body: CoveredBody,
  maintenanceKcal: number,
): number {
  if (goal === 'maintain') return 0;
  // Without a pace the change is a fixed share of upkeep; with one it follows the pace, up to the
  // highest allowed for this goal and weight.
  const sizeKcal =
    rateKgPerWeek === undefined
      ? maintenanceKcal * nutritionPolicy.energyChangeFraction
      : dailyKcalOf(Math.min(rateKgPerWeek, maxGoalRateKgPerWeek(goal, body.weightKg)));
  // Only a loss shrinks near thinness: it is whole from 1.5 points of the index above thin, half
  // at 1 point, and nothing at 0.5 or less.
  return goal === 'lose' ? -sizeKcal * roomToLose(body) : sizeKcal;
}

const refusal = (status: TargetsRefusal['status'], reason: string): TargetsRefusal => ({
  status,
  reasons: [reason],
});
