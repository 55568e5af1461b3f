import type { AppState } from '../../state/app-state';
import type { TourProgress } from '../../state/records/tour-progress';

// How far the user has come with the tour, and what leads from one status to the next.

export const defaultTourProgress = (audience: TourProgress['audience'] = 'new'): TourProgress => ({
  version: 1,
  status: 'notStarted',
  step: 0,
  stops: [],
  postponedCount: 0,
  audience,
});

export const tourProgressOf = ({ tourProgress }: Pick<AppState, 'tourProgress'>): TourProgress =>
  tourProgress ?? defaultTourProgress();

/** Gives a state the guide's records where it has none that this version can read. */
export function withGuideDefaults(state: AppState): AppState {
  const tour = state.tourProgress?.version === 1 ? state.tourProgress : undefined;
  const hasTips = state.seenTips === undefined || Array.isArray(state.seenTips);
  if (tour && hasTips) return state;
  const hasTrained = state.onboardingDone && state.sessions.length > 0;
  return {
    ...state,
    tourProgress: tour ?? defaultTourProgress(hasTrained ? 'existing' : 'new'),
    ...(!hasTips && { seenTips: [] }),
  };
}

/** Begins the tour, also one that was finished before; its first finish stays known. */
export const startTour = (progress: TourProgress, startedAtUtc: string): TourProgress => ({
  ...progress,
  status: 'inProgress',
  step: 1,
  stops: [],
  startedAtUtc,
  resumeOffered: false,
});

/** The user has come to a stop of the tour; the step is its place among those that are shown. */
export const advanceTour = (
  progress: TourProgress,
  stopId: string,
  step = progress.step + 1,
): TourProgress => ({
  ...progress,
  status: 'inProgress',
  step,
  stops: progress.stops.includes(stopId) ? progress.stops : [...progress.stops, stopId],
});

/** "Later": the user will find the tour, and isn't asked again. */
export const postponeTour = (progress: TourProgress, postponedAtUtc: string): TourProgress => ({
  ...progress,
  status: 'postponed',
  postponedCount: progress.postponedCount + 1,
  postponedAtUtc,
});

export const skipTour = (progress: TourProgress): TourProgress => ({ ...progress, status: 'skipped' });

export const finishTour = (progress: TourProgress, now: string): TourProgress => ({
  ...progress,
  status: 'done',
  finishedAtUtc: progress.finishedAtUtc ?? now,
});

export const markWhatsNewOffered = (progress: TourProgress, now: string): TourProgress => ({
  ...progress,
  whatsNewOfferedAtUtc: progress.whatsNewOfferedAtUtc ?? now,
});

/** The second "no" to going on ends the tour. */
export const declineResume = (progress: TourProgress): TourProgress =>
  progress.resumeOffered ? skipTour(progress) : { ...progress, resumeOffered: true };

export const markSetupDone = (progress: TourProgress, now: string): TourProgress => ({
  ...progress,
  setupDoneAtUtc: progress.setupDoneAtUtc ?? now,
});

/** Whether the keepsake for the first steps stands on the shelf. */
export const firstStepBadgeEarned = (state: Guided): boolean =>
  hasBadgeOfSetup(state) || tourProgressOf(state).finishedAtUtc !== undefined;

type Guided = Pick<AppState, 'onboardingDone' | 'tourProgress'>;

/** Whether the setup has given it. Who has their backup back did that on another phone. */
export function hasBadgeOfSetup(state: Guided): boolean {
  const { audience, setupDoneAtUtc } = tourProgressOf(state);
  return setupDoneAtUtc !== undefined || (state.onboardingDone && audience === 'new');
}
