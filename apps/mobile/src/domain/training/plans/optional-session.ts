import { isLightPlan, resolveTrainingMix, type SessionPlan } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';

/**
 * Whether a planned session may as well be left out: the cardio and mobility between two workouts, but not what somebody
 * trains for, be it care or running.
 */
export function isOptional(plan: SessionPlan, profile: AppState['profile'], now: string): boolean {
  if (!isLightPlan(plan) || plan.focus === 'care') return false;
  return plan.focus !== 'cardio' || isCardioOptional(profile, now);
}

export const isCardioOptional = (profile: AppState['profile'], now: string): boolean =>
  profile.goal !== 'cardio' && resolveTrainingMix(profile, now).running === undefined;
