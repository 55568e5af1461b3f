/*
 * Reads the training limits from the profile and hands out two ways to change them, one limit or
 * the whole set, both written to the app state through store.
 */
import type { AdaptiveLimits } from '@velmo/contracts';
import { withAdaptiveLimits } from '@velmo/training-engine';
import { NO_LIMITS, withLimit } from '../../domain/training/care/adaptive-limits';
import { useAppActions, useAppState } from '../../store/app-context';
import { isSaved } from '../plan/is-saved';

/** What training leaves out for the user's body. Each change holds at once. */
export function useAdaptiveLimits() {
  const { update } = useAppActions();
  const limits = useAppState(({ profile }) => profile.adaptiveLimits) ?? NO_LIMITS;
  // Starts from the limits in the state at the time of the update, not from those last rendered,
  // so two quick changes do not undo one another.
  const store = (changed: (before: AdaptiveLimits) => AdaptiveLimits | undefined) => {
    isSaved(update((state) => withAdaptiveLimits(state, changed(state.profile.adaptiveLimits ?? NO_LIMITS))));
  };
  return {
    limits,
    change: (key: keyof AdaptiveLimits, value: boolean | 'left' | 'right' | undefined) =>
      store((before) => withLimit(before, key, value)),
    // Undefined stands for having no limits; the hook reads that as NO_LIMITS.
    clear: () => store(() => undefined),
  };
}
