import type { AppState } from '../../state/app-state';
import { useAppActions } from '../../store/app-context';
import { isSaved } from '../../ui/plan/is-saved';

/** Gives what changes fields of the state. Those that stay on this phone aren't marked for the backup. */
export function useChange(): (changes: Partial<AppState>, isBackedUp: boolean) => Promise<boolean> {
  const { update } = useAppActions();
  return (changes, isBackedUp) => isSaved(update((state) => ({ ...state, ...changes }), isBackedUp));
}
