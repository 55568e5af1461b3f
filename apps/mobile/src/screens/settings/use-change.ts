/*
 * Merges the given fields over the state that the updater receives, leaving the others alone, and
 * resolves to isSaved's verdict.
 */
import type { AppState } from '../../state/app-state';
import { useAppActions } from '../../store/app-context';
import { isSaved } from '../../ui/plan/is-saved';

/** Gives what changes fields of the state. */
export function useChange(): (changes: Partial<AppState>) => Promise<boolean> {
  const { update } = useAppActions();
  return (changes) => isSaved(update((state) => ({ ...state, ...changes })));
}
