import type { LocalizedText } from '@velmo/contracts';
import { isCoveredByEquation, type NutritionBody, type StatedCare, statedCare } from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';
import { STARTING_TARGETS } from '../../../state/initial-state';
import { ageFromBody, isMinorAge } from '../../person/body/age';
import { steadyWeightKg } from '../../person/body/bodyweight';
import { isPregnant, withPregnancyDates } from '../../person/body/pregnancy';
import { hasStartingTargets } from './starting-targets';
import { emptyNutritionReview, hasSmartTargets } from './trend-consent';

// Who is pregnant, breastfeeding, in a doctor's care or under age gets no target that the app worked out, nor does a
// body that its equation doesn't know.

/** Why they have none, and what they can do all the same. */
export const AGREED_TARGETS: LocalizedText = {
  ar: 'مش هنقدر نحسب سعراتك بأمان، فدي على دكتور أو أخصائي تغذية. بس تقدر من دلوقتي تسجّل أكلك وتشوف فيتاميناته ومعادنه.',
  en: "We can't calculate your calories safely, so a doctor or dietitian sets them. You can already log your food and see its vitamins and minerals.",
};

const AGREED_FOR_MOTHERS: LocalizedText = {
  ar: 'مع الحمل أو الرضاعة، سعراتك يحددها دكتور أو أخصائي تغذية. بس تقدري من دلوقتي تسجّلي أكلك وتشوفي الفيتامينات والمعادن اللي محتاجاها.',
  en: 'While you are pregnant or breastfeeding, a doctor or dietitian sets your calories. You can already log your food and see which vitamins and minerals you need.',
};

export const agreedTargets = (context: ToldCare['context']): LocalizedText =>
  context === 'none' ? AGREED_TARGETS : AGREED_FOR_MOTHERS;

type Known = Told & Pick<AppState, 'profile'>;
type Weighed = Known & Pick<AppState, 'bodyweights'>;

export function needsProfessional(state: Weighed, now: string): boolean {
  const { nutritionBody: body } = state;
  return isForProfessional({
    ...careOf(state, now),
    heightCm: body?.heightCm ?? null,
    weightKg: steadyWeightKg(state),
  });
}

/** Whether what the user told, or their age, leaves food and weight to a professional. */
export const isInCare = (state: Known, now: string): boolean => isCared(careOf(state, now));

export const careContext = (state: Told): ToldCare['context'] =>
  isPregnant(state) ? 'pregnancy' : (state.nutritionBody?.context ?? 'none');

const careOf = (state: Known, now: string): ToldCare => ({
  context: careContext(state),
  hasOtherCare: state.nutritionReview?.settings.specialContext === true,
  age: ageFromBody(state.nutritionBody, state, now),
});

/** What somebody told of themselves, be it kept or still in a form. */
export type ToldCare = {
  readonly context: NutritionBody['context'];
  readonly hasOtherCare: boolean;
  readonly age: number | null;
};

/** Unknown measures make nobody a case for one. */
export const isForProfessional = ({
  weightKg,
  heightCm,
  ...care
}: ToldCare & { readonly weightKg: number | null; readonly heightCm: number | null }): boolean =>
  isCared(care) ||
  (care.age !== null &&
    weightKg !== null &&
    heightCm !== null &&
    !isCoveredByEquation(weightKg, heightCm, care.age));

const isCared = ({ context, hasOtherCare, age }: ToldCare): boolean =>
  context !== 'none' || hasOtherCare || isMinorAge(age);

/** Whether a professional has to set the targets, and hasn't yet. */
export function awaitsTargets(state: Weighed & Pick<AppState, 'targets'>, now: string): boolean {
  if (!needsProfessional(state, now)) return false;
  const { nutritionBody: body, nutritionReview: review } = state;
  // The starting numbers are nobody's advice, and the user's own from before a pregnancy aren't made for it.
  const isNews = body !== undefined && body.context !== 'none' && !review?.settings.specialContext;
  return body?.targetsMode !== 'manual' || hasStartingTargets(state) || isNews;
}

/** "other_care" stands for what was said without naming it. */
export type SpecialContext =
  | 'pregnancy'
  | 'breastfeeding'
  | 'eating_disorder'
  | 'diabetes_medication'
  | 'kidney_disease'
  | 'bariatric'
  | 'other_care';

type Told = Pick<AppState, 'nutritionBody' | 'nutritionReview' | 'pregnancy'>;

/** What the user has told before. */
export function toldContexts(state: Told): SpecialContext[] {
  const { nutritionBody: body, nutritionReview: review } = state;
  return [
    ...(isPregnant(state) ? (['pregnancy'] as const) : []),
    ...(body?.context === 'lactation' ? (['breastfeeding'] as const) : []),
    ...(review?.settings.specialContext ? (['other_care'] as const) : []),
  ];
}

export function bodyContextOf(contexts: readonly SpecialContext[]): NutritionBody['context'] {
  if (contexts.includes('pregnancy')) return 'pregnancy';
  return contexts.includes('breastfeeding') ? 'lactation' : 'none';
}

/** Whether the user goes by numbers that the app worked out. */
export const hasComputedTargets = (state: AppState): boolean =>
  areComputed(state) && (state.nutritionPlan !== undefined || !hasStartingTargets(state));

/** Who switches smart targets off keeps the last ones, until others are typed. */
const areComputed = (state: Told): boolean =>
  hasSmartTargets(state) || state.nutritionReview?.settings.manualTargets === false;

/** Takes back what the app worked out: its meal plan, and its targets, but never those of the user or a clinician. */
export function withoutComputedTargets(state: AppState): AppState {
  const { nutritionPlan: _, ...rest } = state;
  return areComputed(state) ? { ...rest, targets: { ...STARTING_TARGETS } } : rest;
}

/** Keeps in mind what the user has just told, for whom the app must not work out targets. */
export function withToldContexts(state: AppState, contexts: readonly SpecialContext[]): AppState {
  const { nutritionBody: body, nutritionReview: review = emptyNutritionReview() } = state;
  // The body's record knows of a pregnancy and of breastfeeding alone.
  const isHeldByBody =
    body !== undefined &&
    contexts.length > 0 &&
    contexts.every((context) => context === 'pregnancy' || context === 'breastfeeding');
  const settings = { ...review.settings, specialContext: !isHeldByBody };
  const told = {
    ...withoutComputedTargets(state),
    nutritionReview: { ...review, settings },
    ...(body && { nutritionBody: { ...body, context: bodyContextOf(contexts) } }),
  };
  return withPregnancyDates(state, told, contexts.includes('pregnancy'));
}

const CONTEXTS: Readonly<Record<StatedCare, SpecialContext>> = Object.freeze({
  pregnancy: 'pregnancy',
  breastfeeding: 'breastfeeding',
  eating_disorder: 'eating_disorder',
  medical: 'other_care',
  minor: 'other_care',
});

/** What a typed request tells of the user that their targets don't know yet. */
export function newContextIn(request: string, state: Known, now: string): SpecialContext | undefined {
  const care = statedCare(request);
  if (!care || isInCare(state, now)) return undefined;
  // He speaks of his wife.
  const isOfAnother =
    state.nutritionBody?.sex === 'male' && (care === 'pregnancy' || care === 'breastfeeding');
  return isOfAnother ? undefined : CONTEXTS[care];
}
