import {
  MS_PER_DAY,
  type NutritionGoal,
  type NutritionPreferences,
  namedGoal,
  nutritionPreferencesSchema,
} from '@velmo/contracts';
import {
  type ActivityEvidence,
  bodyMassIndex,
  countryInfo,
  maxGoalRateKgPerWeek,
  type NutritionBody,
  nutritionBodySchema,
  parseLocalizedNumber,
  type SmartTargetsInput,
  type SmartTargetsResult,
  smartTargets,
} from '@velmo/nutrition';
import { isCareFirst } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { withHeld } from '../../basics/with-held';
import { gateAge } from '../../person/body/age';
import { type BodyFields, initialBodyFields, parseBodyFields } from '../../person/body/body-fields';
import { latestWeightKg } from '../../person/body/bodyweight';
import { isAgeForPregnancy, lifeContext } from '../../person/body/pregnancy';
import { mayAimAtWeight, weightGoalNow } from '../../person/body/weight-goal';
import { nutritionPrefs } from '../preferences';
import { activityEvidence } from '../targets/activity-evidence';
import { knownLimitKcal, settledLimitKcal } from '../targets/safe-limit';
import { isForProfessional, isInCare, type SpecialContext } from '../targets/special-care';
import { hasStartingTargets } from '../targets/starting-targets';
import { hasSmartTargets, trendConsentEligible } from '../targets/trend-consent';
import { acceptedOffsetKcal, isAcceptedKept } from '../targets/trend-offset';

export const SETUP_STEPS = ['body', 'diet', 'life', 'budget', 'trend', 'review'] as const;
export type SetupStep = (typeof SETUP_STEPS)[number];

/** What the user fills in before the first meal plan, and changes later. */
export type SetupForm = {
  readonly prefs: NutritionPreferences;
  /** What the user is typing that they don't eat. */
  readonly dislike: string;
  /** Nobody has to tell. */
  readonly sex: NutritionBody['sex'] | undefined;
  readonly birthYear: string;
  readonly body: BodyFields;
  /** Nothing until it is chosen, here or before: what is typed beside it never decides it. */
  readonly goal: NutritionGoal | undefined;
  readonly rateKgPerWeek: number;
  readonly context: NutritionBody['context'];
  /** What else leaves the targets to a professional. */
  readonly otherCare: readonly SpecialContext[];
  /** It was told in the talk with the coach, and not here. */
  readonly isCareHeard?: boolean;
  readonly targetsMode: NutritionBody['targetsMode'];
  /** A day's budget as it is typed. */
  readonly budget: string;
  /** Whether the weight's trend may lead to suggestions. */
  readonly trend: boolean | undefined;
};

/** Whoever has told of a pregnancy is asked how long it lasts. */
export function asksForPregnancy(form: SetupForm, now: string): boolean {
  return form.sex === 'female' && (form.context !== 'none' || isAgeForPregnancy(ageIn(form, now)));
}

export function ageIn({ birthYear }: Pick<SetupForm, 'birthYear'>, now: string): number | null {
  const year = parseLocalizedNumber(birthYear);
  return year === null ? null : new Date(now).getUTCFullYear() - year;
}

/** Who tells how old they are is kept as a year of birth. */
export function birthYearOf(typedAge: string, now: string): string {
  const age = parseLocalizedNumber(typedAge);
  return age === null ? '' : String(new Date(now).getUTCFullYear() - age);
}

/** The weekly changes of weight to choose from, in kilograms. */
export const GOAL_PACES: Readonly<Record<NutritionGoal, readonly number[]>> = Object.freeze({
  lose: [0.25, 0.5, 0.75, 1],
  maintain: [],
  gain: [0.1, 0.25, 0.5],
});
/** Nobody can choose between a pace and one so little faster. */
const NEAR_SHARE = 1.3;
const LEAST_TOLD_KG = 0.01;
/** Calories are whole, so that the pace which they come to is a trifle off. */
const ROUNDED = 0.1;

/** None is offered that the food can't keep: the fastest that it can stands in place of the faster ones. */
export function pacesUpTo(fastestKg: number, goal: NutritionGoal): readonly number[] {
  const paces = GOAL_PACES[goal];
  // Rounded up it would be called too fast.
  const fastest = Math.floor(100 * fastestKg + ROUNDED) / 100;
  const kept = paces.filter((pace) => pace <= fastest);
  const isOwnChoice = kept.length < paces.length && fastest >= NEAR_SHARE * (kept.at(-1) ?? 0);
  return isOwnChoice && fastest >= LEAST_TOLD_KG ? [...kept, fastest] : kept;
}

export type PaceChoice = {
  readonly paces: readonly number[];
  readonly chosen: number;
  /** The fastest that is safe, where that is slower than others choose. */
  readonly fastest?: number | undefined;
};

/** What can be chosen, and what of it is. Nobody keeps a wish that they weren't shown, and that would grow with their training. */
export function paceChoice(
  { goal, rateKgPerWeek }: Pick<SetupForm, 'goal' | 'rateKgPerWeek'>,
  { fastestKgPerWeek, needsProfessional }: Pick<ReadSetup, 'fastestKgPerWeek' | 'needsProfessional'>,
): PaceChoice {
  // No pace is called safe in a pregnancy, or for a minor.
  if (needsProfessional || goal === undefined) return { paces: [], chosen: rateKgPerWeek };
  const offered = fastestKgPerWeek === undefined ? GOAL_PACES[goal] : pacesUpTo(fastestKgPerWeek, goal);
  const chosen = Math.min(rateKgPerWeek, offered.at(-1) ?? rateKgPerWeek);
  const fastest = offered.at(-1);
  return {
    paces: offered.length > 0 ? withHeld(offered, chosen) : offered,
    chosen,
    ...(fastest !== GOAL_PACES[goal].at(-1) && { fastest }),
  };
}

const USUAL_PACE: Readonly<Record<NutritionGoal, number>> = { lose: 0.5, maintain: 0.5, gain: 0.25 };
const NOTABLE_KG = 0.5;
const OVERWEIGHT_BMI = 25;
const AGES = { least: 14, most: 100 };
const WEIGHTS_KG = { least: 30, most: 250 };
const MAX_BUDGET = 100_000;
const MAX_DISLIKES = 60;

export function startingSetupForm(state: AppState, now: string): SetupForm {
  const { nutritionBody: body, bodyFacts, profile, nutritionFormula, nutritionReview } = state;
  const prefs = nutritionPrefs(state, now);
  const wished = wishedByWeight(state, now);
  const goal = usualGoal(state, now);
  const consent = nutritionReview?.settings.trendConsent;
  return {
    prefs,
    dislike: '',
    sex: body?.sex ?? (bodyFacts?.sex === 'unspecified' ? undefined : bodyFacts?.sex),
    birthYear: String(body?.birthYear ?? profile.birthYear ?? ''),
    body: startingBodyFields(state),
    goal,
    rateKgPerWeek: nutritionFormula?.rateKgPerWeek ?? wished?.rateKgPerWeek ?? USUAL_PACE[goal ?? 'maintain'],
    context: lifeContext(state),
    otherCare: nutritionReview?.settings.specialContext ? ['other_care'] : [],
    // Numbers that were typed before there was a body stay.
    targetsMode:
      body?.targetsMode ?? (hasStartingTargets(state) || hasSmartTargets(state) ? 'smart' : 'manual'),
    budget: String(prefs.budget.perDay ?? ''),
    trend: consent && consent.status === 'granted',
  };
}

export const startingBodyFields = (state: AppState): BodyFields =>
  initialBodyFields(state, latestWeightKg(state), state.nutritionBody?.heightCm ?? state.bodyFacts?.heightCm);

/** What the food is for: as it was set, else as the weight or the training wants it. */
export const usualGoal = (state: AppState, now: string): NutritionGoal | undefined =>
  statedGoal(state, now) ?? goalOfTraining(state, now);

/** What the user has said of their food or weight: who builds muscle may want to weigh less. */
export const statedGoal = (state: AppState, now: string): NutritionGoal | undefined =>
  state.nutritionBody?.goal ?? wishedByWeight(state, now)?.goal;

/** Who trains for general fitness was told that this is for losing weight, which not every body should. */
function goalOfTraining(state: AppState, now: string): NutritionGoal | undefined {
  const { bodyFacts, profile } = state;
  const goal = namedGoal(profile);
  if (goal === 'hypertrophy') return 'gain';
  if (goal !== 'general' || !mayAimAtWeight(state) || isInCare(state, now)) return 'maintain';
  // Who began with care mode was asked for no goal.
  if (isCareFirst(profile)) return undefined;
  const weightKg = latestWeightKg(state);
  if (weightKg === null || !bodyFacts?.heightCm || !profile.birthYear) return undefined;
  return bodyMassIndex(weightKg, bodyFacts.heightCm) >= OVERWEIGHT_BMI ? 'lose' : 'maintain';
}

/** What a weight goal asks of the food, at the nearest pace that can be chosen. */
function wishedByWeight(state: AppState, now: string): Pick<SetupForm, 'goal' | 'rateKgPerWeek'> | undefined {
  const weightGoal = weightGoalNow(state);
  const weightKg = latestWeightKg(state);
  if (!weightGoal || weightKg === null) return undefined;
  const changeKg = weightGoal.targetKg - weightKg;
  if (Math.abs(changeKg) < NOTABLE_KG) return { goal: 'maintain', rateKgPerWeek: USUAL_PACE.maintain };
  const goal = changeKg < 0 ? 'lose' : 'gain';
  const weeks = (Date.parse(weightGoal.targetDate) - Date.parse(now)) / (7 * MS_PER_DAY);
  const wanted = weeks > 0 ? Math.abs(changeKg) / weeks : USUAL_PACE[goal];
  const [nearest = wanted] = [...GOAL_PACES[goal]].sort(
    (one, other) => Math.abs(one - wanted) - Math.abs(other - wanted),
  );
  return { goal, rateKgPerWeek: nearest };
}

/** With a goal goes a pace that suits it. */
export const withGoal = (goal: NutritionGoal): Partial<SetupForm> => ({
  goal,
  rateKgPerWeek: USUAL_PACE[goal],
});

/** What a form says. */
export type ReadSetup = {
  /** Absent while something of it is missing or impossible. */
  readonly body: NutritionBody | undefined;
  readonly weightKg: number;
  /** What the app would work out. */
  readonly estimate: SmartTargetsResult | undefined;
  /** What the user has accepted besides, in kilocalories a day. */
  readonly acceptedKcal: number;
  /** All that is asked about the body is told, whatever the goal. */
  readonly isMeasured: boolean;
  /** The fastest change of weight that the app would work out, where it may. */
  readonly fastestKgPerWeek: number | undefined;
  /** The app may not work out anything: a professional has to. */
  readonly needsProfessional: boolean;
  /** The fastest change of weight that is safe. */
  readonly maxRateKgPerWeek: number;
  readonly asksTrend: boolean;
  /** A day's budget; undefined for none, null for what can't be one. */
  readonly perDay: number | undefined | null;
};

export function readSetup(
  form: SetupForm,
  state: AppState,
  now: string,
  evidence: ActivityEvidence = activityEvidence(state, now),
): ReadSetup {
  const { weightKg, heightCm } = parseBodyFields(form.body, state);
  const birthYear = parseLocalizedNumber(form.birthYear);
  const age = ageIn(form, now) ?? Number.POSITIVE_INFINITY;
  const context = form.sex === 'female' ? form.context : 'none';
  const { sex, goal, targetsMode } = form;
  const told = { sex, heightCm, birthYear, context, targetsMode };
  const record = nutritionBodySchema.safeParse({ ...told, goal });
  const perDay = readBudget(form.budget);
  const hasOtherCare = form.otherCare.length > 0;
  const isPossible =
    age >= AGES.least &&
    age <= AGES.most &&
    weightKg !== null &&
    weightKg >= WEIGHTS_KG.least &&
    weightKg <= WEIGHTS_KG.most;
  const isMeasured = isPossible && nutritionBodySchema.safeParse({ ...told, goal: 'maintain' }).success;
  if (!record.success || !isPossible) {
    return {
      body: undefined,
      weightKg: 0,
      estimate: undefined,
      acceptedKcal: 0,
      needsProfessional: isForProfessional({
        context,
        hasOtherCare,
        age: null,
        weightKg: null,
        heightCm: null,
      }),
      isMeasured,
      maxRateKgPerWeek: 1,
      fastestKgPerWeek: undefined,
      asksTrend: false,
      perDay,
    };
  }
  const body = record.data;
  const needsProfessional = isForProfessional({
    context,
    hasOtherCare,
    age,
    weightKg,
    heightCm: body.heightCm,
  });
  const smart = targetsMode === 'smart';
  const estimateAt = (rateKgPerWeek: number) =>
    estimateFor({ ...form, rateKgPerWeek }, body, { weightKg, age, evidence }, state);
  const fastest = estimateAt(1);
  const fastestKgPerWeek = smart && fastest.status === 'ok' ? fastest.appliedRateKgPerWeek : undefined;
  // At the pace that is kept, so that the numbers stay those that were shown.
  const estimate = estimateAt(paceChoice(form, { fastestKgPerWeek, needsProfessional }).chosen);
  return {
    body,
    weightKg,
    estimate,
    acceptedKcal:
      estimate.status === 'ok' && isAcceptedKept(state, body, form.prefs.jobActivity)
        ? acceptedOffsetKcal({ ...state, nutritionBody: body }, estimate, now)
        : 0,
    needsProfessional,
    isMeasured,
    fastestKgPerWeek,
    maxRateKgPerWeek: body.goal === 'maintain' ? 1 : maxGoalRateKgPerWeek(body.goal, weightKg),
    asksTrend:
      estimate.status === 'ok' &&
      trendConsentEligible({ smart, age, context, specialContext: hasOtherCare, adult: state.profile.adult }),
    perDay,
  };
}

/** Kilograms a week that the app's food targets could take off or put on at most; undefined where it may not work any out. */
export const fastestByFoodKg = (state: AppState, goal: NutritionGoal, now: string): number | undefined =>
  readSetup({ ...startingSetupForm(state, now), ...withGoal(goal), targetsMode: 'smart' }, state, now)
    .fastestKgPerWeek;

const estimateFor = (
  { prefs, rateKgPerWeek }: SetupForm,
  { sex, heightCm, goal, context }: NutritionBody,
  { weightKg, age, evidence }: Pick<SmartTargetsInput, 'weightKg' | 'age' | 'evidence'>,
  state: AppState,
): SmartTargetsResult => {
  const estimateBy = (safeLimitKcal: number | undefined) =>
    smartTargets({
      age: gateAge(age),
      sex,
      heightCm,
      weightKg,
      goal,
      context,
      job: prefs.jobActivity,
      evidence,
      formula: { ...state.nutritionFormula, rateKgPerWeek },
      trainingWeekdays: state.profile.scheduledWeekdays,
      safeLimitKcal,
    });
  const known = knownLimitKcal(state);
  const estimate = estimateBy(undefined);
  return known === undefined || estimate.status !== 'ok'
    ? estimate
    : estimateBy(settledLimitKcal(known, estimate.floorKcal));
};

function readBudget(typed: string): number | undefined | null {
  if (typed.trim() === '') return undefined;
  const value = parseLocalizedNumber(typed);
  if (value === 0) return undefined;
  return value === null || value > MAX_BUDGET ? null : value;
}

/** The disliked foods with the one in the field, which who goes on without "Add" means too. */
export function dislikedKeywords({ prefs, dislike }: Pick<SetupForm, 'prefs' | 'dislike'>): string[] {
  const words = new Set([...prefs.dislikedKeywords, dislike.trim()].filter((word) => word !== ''));
  return [...words].slice(0, MAX_DISLIKES);
}

/** The preferences as they are kept, or null where one of them can't be. */
export function prefsOfSetup(
  { prefs, dislike }: Pick<SetupForm, 'prefs' | 'dislike'>,
  perDay: number | undefined,
  now: string,
): NutritionPreferences | null {
  const { tier, currency } = prefs.budget;
  const budget = {
    tier,
    currency: countryInfo[prefs.country]?.currency ?? currency,
    ...(perDay !== undefined && { perDay }),
  };
  const kept = nutritionPreferencesSchema.safeParse({
    ...prefs,
    dislikedKeywords: dislikedKeywords({ prefs, dislike }),
    budget,
    updatedAtUtc: now,
  });
  return kept.success ? kept.data : null;
}
