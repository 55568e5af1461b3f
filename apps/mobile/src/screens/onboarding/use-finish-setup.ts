import { finishSetup, setupSecondsBucket } from '../../domain/guide/onboarding/finish-setup';
import { saysPain } from '../../domain/training/care/told-pain';
import type { AppState } from '../../state/app-state';
import { useAppActions } from '../../store/app-context';
import { isSaved } from '../../ui/plan/is-saved';
import { track } from '../../ui/telemetry';
import type { Setup } from './use-setup';

/** Ends the questions, after a last change to what was answered. Tells whether that is saved. */
export function useFinishSetup({
  held: { weekdaysPicked, fitnessChecked },
  skippedCount,
}: Setup): (change?: (state: AppState, nowUtc: string) => AppState) => Promise<boolean> {
  const { current, update } = useAppActions();
  return (change = (state) => state) => {
    const { onboardingStartedAtUtc, profile } = current();
    const nowUtc = new Date().toISOString();
    track('onboarding_completed', {
      seconds_bucket: sentBucket(setupSecondsBucket(onboardingStartedAtUtc, nowUtc)),
      skipped_count: skippedCount,
      lifts_count: profile.startingLifts?.length ?? 0,
      fitness_check: fitnessChecked,
      pain: saysPain(current(), nowUtc),
    });
    return isSaved(
      update((state) =>
        finishSetup(change(state, nowUtc), { weekdaysPicked, pain: state.feedback.restRequested, nowUtc }),
      ),
    );
  };
}

/** Statistics take no "<" and no "+". */
const sentBucket = (bucket: string): string => bucket.replace('<60', '0-59').replace('300+', '300-up');
