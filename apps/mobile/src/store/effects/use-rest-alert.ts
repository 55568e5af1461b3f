/*
 * Schedules an alert for the end of the active workout's rest, or cancels it when notifications
 * are off, the workout is paused or no time is left. A change of any value it reads from the state
 * runs the choice again.
 */
import { formatLocale, localized } from '@velmo/localisation';
import { useEffect } from 'react';
import { activeWorkout } from '../../domain/basics/log/active-workout';
import { cancelRestAlert, scheduleRestAlert } from '../../domain/coach/notices/scheduled-notices';
import { useAppState } from '../app-context';

/** Tells when a rest is over, also from behind another app. */
export function useRestAlert(): void {
  const notifications = useAppState((state) => state.notifications);
  const locale = useAppState((state) => state.locale);
  const languageTag = useAppState((state) => state.languageTag ?? formatLocale(state.locale));
  const endsAt = useAppState((state) => activeWorkout(state)?.restEndsAt ?? null);
  const isPaused = useAppState((state) => Boolean(activeWorkout(state)?.pausedAt));

  useEffect(() => {
    // Rounded up, so 89.2 seconds become 90 and the alert doesn't come early. Without a rest it is
    // 0, which cancels.
    const seconds = endsAt ? Math.ceil((Date.parse(endsAt) - Date.now()) / 1000) : 0;
    if (!notifications || isPaused || seconds <= 0) cancelRestAlert();
    else scheduleRestAlert(seconds, localized('الراحة خلصت', 'Your rest is over', locale, languageTag));
  }, [notifications, locale, languageTag, endsAt, isPaused]);
}
