import type { AppState } from '../../../state/app-state';
import type { TourProgress } from '../../../state/records/tour-progress';
import { postponeTour, tourProgressOf } from '../tour-progress';

/** What the user does first in the new app. */
export type Handoff = NonNullable<TourProgress['handoff']>;

/** The setup is behind the user, and its offer of the tour answered. */
export function withHandoff(state: AppState, handoff: Handoff, nowUtc: string): AppState {
  const progress = tourProgressOf(state);
  const tour = handoff === 'tour' ? progress : postponeTour(progress, nowUtc);
  return { ...withoutSetupStep(state), tourProgress: { ...tour, handoff } };
}

export function withoutSetupStep(state: AppState): AppState {
  const { onboardingStep: _left, ...rest } = state;
  return rest;
}
