import { clamp, type NutritionGoal } from '@velmo/contracts';
import {
  ADULT_AGE,
  calculateTargets,
  completedTargets,
  fastestOfEnergyKg,
  isCoveredAge,
  type ManualTargets,
  type NutritionReviewState,
  type NutritionTargets,
  nutritionTargetsSchema,
  paceOf,
  parseLocalizedNumber,
  resolveNutritionFormula,
  SEX_COEFFICIENT,
  type TargetsInput,
  type TargetsOutcome,
} from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';
import { settledAge } from '../../person/body/age';
import { type BodyFields, parseBodyFields } from '../../person/body/body-fields';
import { withPregnancyDates } from '../../person/body/pregnancy';
import {
  birthYearOf,
  type PaceChoice,
  paceChoice,
  readSetup,
  type SetupForm,
  startingSetupForm,
} from '../setup/setup-form';
import { lowestReviewedKcal } from './lowest-reviewed-kcal';
import { computeSmartTargets } from './smart-targets';
import {
  bodyContextOf,
  isForProfessional,
  needsProfessional,
  type SpecialContext,
  toldContexts,
  withoutComputedTargets,
} from './special-care';
import { hasStartingTargets } from './starting-targets';
import { emptyNutritionReview } from './trend-consent';
import { estimateOffsetKcal, trendOffsetKcal } from './trend-offset';

/** What the user fills in to get new targets. */
export type TargetsForm = {
  readonly mode: 'estimated' | 'manual';
  readonly age: string;
  readonly body: BodyFields;
  /** The constant of the energy equation. */
  readonly coefficient: 5 | -161 | undefined;
  /** Multiplies the resting energy: one of `ACTIVITY_FACTORS`, or just what is known of them. */
  readonly activityFactor: number;
  readonly goal: NutritionGoal;
  readonly rateKgPerWeek: number | undefined;
  readonly contexts: readonly SpecialContext[];
  readonly manual: Readonly<Record<keyof NutritionTargets, string>>;
  readonly isFromClinician: boolean;
};

export function startingTargetsForm(state: AppState, now: string): TargetsForm {
  const { nutritionBody, nutritionFormula, targets } = state;
  const age = settledAge(nutritionBody, state, now);
  // What they have told already, to whichever page.
  const { sex, body, goal = 'maintain' } = startingSetupForm(state, now);
  const isCared = needsProfessional(state, now);
  // The starting numbers are nobody's advice, and no professional's either.
  const shown = (value: number) => (isCared && hasStartingTargets(state) ? '' : String(value));
  return {
    mode: isCared ? 'manual' : 'estimated',
    age: age === null ? '' : String(age),
    body,
    coefficient: sex && SEX_COEFFICIENT[sex],
    activityFactor: knownActivityFactor(state, now),
    goal,
    rateKgPerWeek: goal === nutritionBody?.goal ? nutritionFormula?.rateKgPerWeek : undefined,
    contexts: toldContexts(state),
    manual: {
      energyKcal: shown(targets.energyKcal),
      proteinG: shown(targets.proteinG),
      carbG: shown(targets.carbG),
      fatG: shown(targets.fatG),
    },
    isFromClinician: false,
  };
}

/** Multiply the resting energy, from hardly any activity to much. */
export const ACTIVITY_FACTORS = [1.2, 1.375, 1.55, 1.725] as const;

export const nearestActivity = (known: number): number =>
  ACTIVITY_FACTORS.reduce((nearest, factor) =>
    Math.abs(factor - known) < Math.abs(nearest - known) ? factor : nearest,
  );

/** What the body burns by all that is known of it, the weekly reviews too: who changes nothing gets no other numbers. */
function knownActivityFactor(state: AppState, now: string): number {
  const smart = state.nutritionBody?.targetsMode === 'smart' ? computeSmartTargets(state, now) : null;
  if (smart?.status !== 'ok') return 1.375;
  const acceptedKcal = estimateOffsetKcal(state) + trendOffsetKcal(state);
  return clamp((smart.maintenanceKcal + acceptedKcal) / smart.bmrKcal, 1.1, 2.4);
}

/** Whether only a professional can set these targets, so that nothing is worked out. */
export const isForClinician = (
  { age, contexts, body }: TargetsForm,
  state: Pick<AppState, 'unit' | 'lengthUnit'>,
): boolean =>
  isForProfessional({
    context: bodyContextOf(contexts),
    hasOtherCare: contexts.length > 0,
    age: parseLocalizedNumber(age),
    ...parseBodyFields(body, state),
  });

/** What the filled-in form comes to, or why it comes to nothing. */
export function targetsOfForm(form: TargetsForm, state: AppState, now: string): TargetsOutcome {
  const input = inputOfForm(form, state, now);
  if (!input) return { status: 'needs_input', reasons: ['invalid_age'] };
  const outcome = calculateTargets({
    ...input,
    goalRateKgPerWeek: form.goal === 'maintain' ? undefined : pacesOfForm(form, state, now).chosen,
    manualTargets: form.mode === 'manual' ? manualTargets(form, input.weightKg) : undefined,
  });
  if (outcome.status !== 'suggestion') return outcome;
  if (!areTargets(rounded(outcome.targets)))
    return { status: 'conflict', reasons: ['invalid_manual_targets'] };
  if (outcome.basis === 'manual') return outcome;
  // As all that the app works out.
  const energyKcal = 5 * Math.round(outcome.targets.energyKcal / 5);
  return { ...outcome, targets: { ...outcome.targets, energyKcal } };
}

/** The weekly changes of weight that the food can keep, and which of them is chosen; without one it is the usual. */
export function pacesOfForm(
  form: TargetsForm,
  state: AppState,
  now: string,
): Pick<PaceChoice, 'paces' | 'fastest'> & { readonly chosen: number | undefined } {
  const { goal, rateKgPerWeek } = form;
  const input = inputOfForm(form, state, now);
  const most = goal !== 'maintain' && input && calculateTargets({ ...input, goalRateKgPerWeek: 1 });
  const fastestKgPerWeek =
    most && most.status === 'suggestion' && most.maintenanceKcal !== null
      ? Math.min(most.appliedRateKgPerWeek ?? 0, fastestOfEnergyKg(goal, most.maintenanceKcal))
      : undefined;
  const choice = paceChoice(
    { goal, rateKgPerWeek: rateKgPerWeek ?? 0 },
    { fastestKgPerWeek, needsProfessional: false },
  );
  return rateKgPerWeek === undefined
    ? { ...choice, paces: choice.paces.filter((pace) => pace > 0), chosen: undefined }
    : choice;
}

function inputOfForm(form: TargetsForm, state: AppState, now: string): TargetsInput | undefined {
  const age = parseLocalizedNumber(form.age);
  if (age === null) return undefined;
  const { weightKg, heightCm } = parseBodyFields(form.body, state);
  return {
    age,
    weightKg: weightKg ?? undefined,
    heightCm: heightCm ?? undefined,
    physiologicalCoefficient: form.coefficient,
    activityFactor: form.activityFactor,
    goal: form.goal,
    specialContexts: form.contexts,
    safeLimitKcal: limitOfForm(form, state, now),
    formula: resolveNutritionFormula(state.nutritionFormula, form.goal),
  };
}

/** The least that the form's body is told to eat: that which stands, unless it is another body. */
function limitOfForm(form: TargetsForm, state: AppState, now: string): number | undefined {
  const told: SetupForm = {
    ...startingSetupForm(state, now),
    sex: form.coefficient && (form.coefficient === SEX_COEFFICIENT.male ? 'male' : 'female'),
    birthYear: birthYearOf(form.age, now),
    body: form.body,
    goal: 'maintain',
    context: 'none',
  };
  const { estimate } = readSetup(told, state, now);
  return estimate?.status === 'ok' ? estimate.floorKcal : undefined;
}

/** A doctor often names the calories alone: macros that are left empty, or all at 0, follow from them. */
function manualTargets(
  { manual, isFromClinician }: TargetsForm,
  weightKg: number | undefined,
): ManualTargets {
  const typed = (key: keyof NutritionTargets) =>
    manual[key].trim() === '' ? undefined : (parseLocalizedNumber(manual[key]) ?? Number.NaN);
  const energyKcal = typed('energyKcal') ?? Number.NaN;
  const macros = { proteinG: typed('proteinG'), carbG: typed('carbG'), fatG: typed('fatG') };
  const isNoneNamed = Object.values(macros).every((grams) => !grams && !Number.isNaN(grams));
  const targets = completedTargets({ energyKcal, ...(isNoneNamed ? {} : macros) }, weightKg);
  return { ...targets, prescribedByClinician: isFromClinician };
}

/** Whether a typed target can be one, while the others are still being typed. */
export function isPossibleTarget(key: keyof NutritionTargets, typed: string): boolean {
  const value = parseLocalizedNumber(typed);
  const others = { energyKcal: 1, proteinG: 0, carbG: 0, fatG: 0 };
  return value !== null && areTargets({ ...others, [key]: Math.round(value) });
}

/** A record with others would be refused by the backup. */
const areTargets = (targets: NutritionTargets): boolean =>
  targets.energyKcal >= 1 && nutritionTargetsSchema.safeParse(targets).success;

const rounded = ({ energyKcal, proteinG, carbG, fatG }: NutritionTargets): NutritionTargets => ({
  energyKcal: Math.round(energyKcal),
  proteinG: Math.round(proteinG),
  carbG: Math.round(carbG),
  fatG: Math.round(fatG),
});

/** Makes a suggestion the user's targets, from today's planned meals on. */
export function withTargetsOfForm(
  state: AppState,
  form: TargetsForm,
  suggestion: NutritionTargets,
  now: string,
): AppState {
  const targets = rounded(suggestion);
  const { nutritionBody: body } = state;
  const age = parseLocalizedNumber(form.age) ?? 0;
  const isRuledOut = form.contexts.length > 0 || !isCoveredAge(age);
  const told: AppState = {
    // A plan that was made for other circumstances goes.
    ...(isRuledOut ? withoutComputedTargets(state) : state),
    targets,
    nutritionReview: reviewOfForm(state, form, { energyKcal: targets.energyKcal, age, now }),
    ...(body && {
      nutritionBody: {
        ...body,
        targetsMode: form.mode === 'manual' ? 'manual' : 'smart',
        context: bodyContextOf(form.contexts),
      },
    }),
  };
  const aimed = form.mode === 'estimated' ? withEstimateKept(withGoalOfForm(told, form, now), now) : told;
  return withPregnancyDates(state, aimed, form.contexts.includes('pregnancy'));
}

/** The next meal plan aims where the accepted estimate does. */
function withGoalOfForm(state: AppState, form: TargetsForm, now: string): AppState {
  const { nutritionBody: body, nutritionFormula } = state;
  const outcome = targetsOfForm(form, state, now);
  if (!body || outcome.status !== 'suggestion' || outcome.maintenanceKcal === null) return state;
  const { goal } = form;
  const rateKgPerWeek = Number(paceOf(outcome.targets.energyKcal - outcome.maintenanceKcal).toFixed(2));
  return {
    ...state,
    nutritionBody: { ...body, goal },
    ...(goal !== 'maintain' && { nutritionFormula: { ...nutritionFormula, rateKgPerWeek } }),
  };
}

/** The next plans go by the body of their day, and keep what the estimate has besides. */
function withEstimateKept(state: AppState, now: string): AppState {
  const { nutritionReview: review, targets } = state;
  const smart = computeSmartTargets(state, now);
  if (!review || smart?.status !== 'ok') return state;
  const estimateOffsetKcal = targets.energyKcal - smart.average.energyKcal;
  return { ...state, nutritionReview: { ...review, settings: { ...review.settings, estimateOffsetKcal } } };
}

function reviewOfForm(
  state: AppState,
  form: TargetsForm,
  { energyKcal, age, now }: { readonly energyKcal: number; readonly age: number; readonly now: string },
): NutritionReviewState {
  const review = state.nutritionReview ?? emptyNutritionReview();
  const { minEnergyKcal: _lowest, estimateOffsetKcal: _estimate, ...settings } = review.settings;
  const isSpecial = form.contexts.length > 0;
  const isEligible = form.mode === 'estimated' && !isSpecial && isCoveredAge(age);
  const safeLimitKcal = isEligible ? limitOfForm(form, state, now) : undefined;
  const limited = { ...settings, ...(safeLimitKcal !== undefined && { safeLimitKcal }) };
  const reviewed = { ...state, nutritionReview: { ...review, settings: limited } };
  return {
    ...review,
    settings: {
      ...limited,
      goal: form.goal,
      manualTargets: form.mode === 'manual',
      specialContext: isSpecial || age < ADULT_AGE || (form.mode === 'manual' && form.isFromClinician),
      ...(isEligible && { minEnergyKcal: lowestReviewedKcal(reviewed, energyKcal, now) }),
      // What was accepted before is a part of these numbers, and isn't added to them again.
      trendBaselineAtUtc: now,
    },
  };
}
