import { type RunningChange, runningChanges } from '../../../domain/coach/actions/running-changes';
import { useAppState } from '../../../store/app-context';
import { useNow } from '../../../ui/use-now';

/** What runs in the program now. Drawn anew now and then, so that what has ended leaves the list. */
export function useRunningChanges(): readonly RunningChange[] {
  const profile = useAppState((state) => state.profile);
  const changedByCoach = useAppState((state) => state.changedByCoach);
  const sets = useAppState((state) => state.sets);
  useNow();
  const now = new Date().toISOString();
  return runningChanges({ profile, sets, ...(changedByCoach && { changedByCoach }) }, now);
}
