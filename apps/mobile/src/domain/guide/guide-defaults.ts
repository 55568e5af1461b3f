import type { AppState } from '../../state/app-state';
import type { TourProgress } from '../../state/records/tour-progress';

/** Gives a state the guide's records where it has none that this version can read. */
export function withGuideDefaults(state: AppState): AppState {
  const tour = state.tourProgress?.version === 1 ? state.tourProgress : undefined;
  const hasTips = state.seenTips === undefined || Array.isArray(state.seenTips);
  if (tour && hasTips) return state;
  return { ...state, tourProgress: tour ?? newTour(state), ...(!hasTips && { seenTips: [] }) };
}

const newTour = ({ onboardingDone, sessions }: AppState): TourProgress => ({
  version: 1,
  status: 'notStarted',
  step: 0,
  stops: [],
  postponedCount: 0,
  audience: onboardingDone && sessions.length > 0 ? 'existing' : 'new',
});
