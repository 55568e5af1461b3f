import { type SmartTargetsResult, smartTargets } from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';
import { ageFromBody, gateAge } from '../../person/body/age';
import { steadyWeightKg } from '../../person/body/bodyweight';
import { activityEvidence } from './activity-evidence';

export type SmartTargetsState = Pick<
  AppState,
  | 'profile'
  | 'sessions'
  | 'sets'
  | 'healthImports'
  | 'timezone'
  | 'bodyweights'
  | 'nutritionBody'
  | 'nutritionFormula'
  | 'nutritionPrefs'
  | 'nutritionReview'
>;

/** The user's daily targets by body and activity; null while body, age or weight is missing. */
export function computeSmartTargets(state: SmartTargetsState, now: string): SmartTargetsResult | null {
  const { nutritionBody: body, nutritionPrefs, nutritionFormula, nutritionReview, profile } = state;
  const age = ageFromBody(body, state, now);
  const weightKg = steadyWeightKg(state);
  if (!body || age === null || weightKg === null) return null;
  const { sex, heightCm, goal, context } = body;
  return smartTargets({
    age: gateAge(age),
    sex,
    heightCm,
    weightKg,
    goal,
    context,
    job: nutritionPrefs?.jobActivity ?? 'desk',
    evidence: activityEvidence(state, now),
    formula: nutritionFormula,
    trainingWeekdays: profile.scheduledWeekdays,
    safeLimitKcal: nutritionReview?.settings.safeLimitKcal,
  });
}
