import { useAppState, useAppStatus } from './app-context';
import { services } from './services';

/** Whether the user must still be asked about usage stats, which this build could collect. */
export function useAnalyticsQuestion(): boolean {
  const ready = useAppStatus((status) => status.ready);
  const isUndecided = useAppState(
    // The setup's last page isn't covered.
    ({ onboardingDone, onboardingStep, analyticsConsent }) =>
      onboardingDone && !onboardingStep && analyticsConsent === undefined,
  );
  return ready && isUndecided && services.telemetryAvailable.analytics;
}
