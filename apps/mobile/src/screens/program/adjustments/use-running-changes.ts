/*
 * Works out which changes are in force at this moment, from the parts of the app state they can
 * live in. The list is computed on each render, since a change can run out by time alone, with no
 * update to the state.
 */
import { type RunningChange, runningChanges } from '../../../domain/coach/actions/running-changes';
import type { AppState } from '../../../state/app-state';
import { useAppState } from '../../../store/app-context';
import { useNow } from '../../../ui/use-now';

/** What runs in the program now. Drawn anew now and then, so that what has ended leaves the list. */
export function useRunningChanges(): readonly RunningChange[] {
  const state = useAppState(whatRuns);
  useNow();
  return runningChanges(state, new Date().toISOString());
}

/**
 * Leaves an optional part out altogether when it has no value, rather than passing it as
 * undefined.
 */
const whatRuns = ({
  profile,
  changedByCoach,
  sets,
  changedForNow,
  nutritionPrefs,
  nutritionFormula,
  nutritionBody,
  targets,
  notificationPrefs,
  notifications,
}: AppState) => ({
  profile,
  sets,
  targets,
  notifications,
  ...(changedByCoach && { changedByCoach }),
  ...(changedForNow && { changedForNow }),
  ...(nutritionPrefs && { nutritionPrefs }),
  ...(nutritionFormula && { nutritionFormula }),
  ...(nutritionBody && { nutritionBody }),
  ...(notificationPrefs && { notificationPrefs }),
});
