/*
 * Hands consent, identity, locale, unit, the current path and each move to or from the background
 * to the telemetry services, and draws nothing. React runs the effects in the order they stand
 * here, so on the first render the services are configured before the first screen is told.
 */
import { usePathname } from 'expo-router';
import { useEffect, useRef } from 'react';
import { onAppActivity } from '../../device/foreground';
import type { AppState } from '../../state/app-state';
import { useAppState } from '../../store/app-context';
import { services } from '../../store/services';

/** Tells the app's telemetry who uses it and where they are. It records what the user has agreed to. */
export function Telemetry(): null {
  const user = useAppState(telemetryUser);
  const pathname = usePathname();
  const hasToldStart = useRef(false);

  useEffect(() => {
    const { locale, unit, ...settings } = user;
    services.configureTelemetry({ ...settings, context: { locale, unit } });
    // The ref outlives changes of the user: a new unit configures again, but the cold start is
    // told once per mount, at the latest when consent comes.
    if (!user.analytics || hasToldStart.current) return;
    hasToldStart.current = true;
    services.track('app_opened', { cold: true });
  }, [user]);

  useEffect(() => {
    if (user.analytics) services.screen(pathname);
  }, [user.analytics, pathname]);

  useEffect(() => {
    let activeSinceMs = Date.now();
    return onAppActivity((isActive) => {
      if (isActive) {
        activeSinceMs = Date.now();
        services.track('app_opened', { cold: false });
      } else {
        // Counted from the mount or the last return: 90,400 ms become 90 seconds.
        services.track('app_backgrounded', { seconds: Math.round((Date.now() - activeSinceMs) / 1000) });
      }
      services.flushTelemetry();
    });
  }, []);
  return null;
}

/**
 * Analytics needs a clear 'granted', while crash reports count as agreed until they are false.
 */
const telemetryUser = ({ analyticsConsent, crashReports, cloudOwnerId, id, locale, unit }: AppState) => ({
  analytics: analyticsConsent === 'granted',
  crashReports: crashReports !== false,
  distinctId: cloudOwnerId ?? id,
  locale,
  unit,
});
