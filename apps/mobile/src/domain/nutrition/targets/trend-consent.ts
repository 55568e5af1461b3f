import { isCoveredAge, type NutritionBody, type NutritionReviewState } from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';
import { ageFromBody, gateAge } from '../../person/body/age';
import { lowestReviewedKcal } from './lowest-reviewed-kcal';
import { hasStartingTargets } from './starting-targets';

/** The weekly review before the user has had any part in it. */
export const emptyNutritionReview = (): NutritionReviewState => ({
  confirmations: {},
  settings: {
    goal: 'maintain',
    pause: false,
    fasting: false,
    specialContext: false,
    manualTargets: true,
    eligibleAdult: false,
  },
  adjustments: [],
});

export type TrendCandidate = {
  /** The targets follow body and activity. */
  readonly smart: boolean;
  readonly age: number | null;
  readonly context?: NutritionBody['context'] | undefined;
  readonly specialContext: boolean;
  /** The user's word that they are 18 or older. */
  readonly adult?: boolean | undefined;
};

/** Whether somebody may be offered calorie changes by their weight's trend. */
export const trendConsentEligible = ({
  smart,
  age,
  context = 'none',
  specialContext,
  adult,
}: TrendCandidate): boolean =>
  smart &&
  age !== null &&
  isCoveredAge(gateAge(age)) &&
  context === 'none' &&
  !specialContext &&
  adult !== false;

type Eligible = Pick<AppState, 'profile' | 'nutritionBody' | 'nutritionReview' | 'targets'>;

/** Whether the targets are the app's own work, not the user's or a clinician's. */
export const hasSmartTargets = ({
  nutritionBody: body,
  nutritionReview: review,
}: Pick<AppState, 'nutritionBody' | 'nutritionReview'>): boolean =>
  body ? body.targetsMode === 'smart' : review?.settings.manualTargets === false;

export function trendEligibleState(state: Eligible, now: string): boolean {
  const { nutritionBody: body, nutritionReview: review, profile } = state;
  return trendConsentEligible({
    // The numbers that everybody begins with are nobody's to go on from.
    smart: hasSmartTargets(state) && !hasStartingTargets(state),
    age: ageFromBody(body, state, now),
    context: body?.context,
    specialContext: review?.settings.specialContext ?? false,
    adult: profile.adult,
  });
}

/** Whether the user has agreed to such changes and still may. */
export const trendAllowed = (state: Eligible, now: string): boolean =>
  state.nutritionReview?.settings.trendConsent?.status === 'granted' && trendEligibleState(state, now);

/** Either answer ends the question. */
export const needsTrendConsentPrompt = (
  state: Eligible & Pick<AppState, 'nutritionEnabled'>,
  now: string,
): boolean =>
  state.nutritionEnabled !== false &&
  trendEligibleState(state, now) &&
  !state.nutritionReview?.settings.trendConsent;

export function setTrendConsent(state: AppState, granted: boolean, atUtc: string): AppState {
  const review = state.nutritionReview ?? emptyNutritionReview();
  const eligibleAdult = granted && trendEligibleState(state, atUtc);
  const settings: NutritionReviewState['settings'] = {
    ...review.settings,
    trendConsent: { status: granted ? 'granted' : 'declined', atUtc },
    eligibleAdult,
    ...(eligibleAdult && startingPoint(state, review.settings, atUtc)),
  };
  return { ...state, nutritionReview: { ...review, settings } };
}

/** How low the reviews may go belongs to the targets and the goal that they begin with. */
export function withReviewBounds(state: AppState, now: string): AppState {
  const { nutritionReview: review } = state;
  if (!review) return state;
  const { minEnergyKcal: _lowest, ...settings } = review.settings;
  const start = settings.trendConsent?.status === 'granted' && startingPoint(state, settings, now);
  return { ...state, nutritionReview: { ...review, settings: { ...settings, ...start } } };
}

/** Where the changes begin, and how low they may go. */
function startingPoint(
  state: AppState,
  { minEnergyKcal, trendBaselineAtUtc }: NutritionReviewState['settings'],
  atUtc: string,
): Partial<NutritionReviewState['settings']> {
  const { nutritionBody: body, targets } = state;
  return {
    ...(body && { goal: body.goal, manualTargets: body.targetsMode === 'manual' }),
    minEnergyKcal: minEnergyKcal ?? lowestReviewedKcal(state, targets.energyKcal, atUtc),
    trendBaselineAtUtc: trendBaselineAtUtc ?? atUtc,
  };
}
