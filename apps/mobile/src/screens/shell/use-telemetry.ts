import { usePathname } from 'expo-router';
import { useEffect, useRef } from 'react';
import { onAppActivity } from '../../device/foreground';
import { useApp } from '../../store/app-context';
import { services } from '../../store/services';

/** Tells the app's telemetry who uses it and where they are. It records what the user has agreed to. */
export function useTelemetry(): void {
  const { ready, state } = useApp();
  const { analyticsConsent, crashReports, cloudOwnerId, id, locale, unit } = state;
  const isGranted = ready && analyticsConsent === 'granted';
  const pathname = usePathname();
  const hasToldStart = useRef(false);

  useEffect(() => {
    if (!ready) return;
    services.telemetry?.configure({
      analytics: isGranted,
      crashReports: crashReports !== false,
      distinctId: cloudOwnerId ?? id,
      context: { locale, unit },
    });
    if (!isGranted || hasToldStart.current) return;
    hasToldStart.current = true;
    services.track?.('app_opened', { cold: true });
  }, [ready, isGranted, crashReports, cloudOwnerId, id, locale, unit]);

  useEffect(() => {
    if (isGranted) services.telemetry?.screen(pathname);
  }, [isGranted, pathname]);

  useEffect(() => {
    let activeSinceMs = Date.now();
    return onAppActivity((isActive) => {
      if (isActive) {
        activeSinceMs = Date.now();
        services.track?.('app_opened', { cold: false });
      } else {
        services.track?.('app_backgrounded', { seconds: Math.round((Date.now() - activeSinceMs) / 1000) });
      }
      services.telemetry?.flush();
    });
  }, []);
}
