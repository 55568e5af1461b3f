import { formatLocale } from '@velmo/localisation';
import { activeReminderTimes, pelvicSettings, reminderClock } from '@velmo/training-engine';
import { useEffect } from 'react';
import { schedulePelvicFloorReminders } from '../../domain/coach/notices/scheduled-notices';
import type { AppState } from '../../state/app-state';
import { useAppState, useAppStatus } from '../app-context';
import { attempt } from '../attempt';

/** Keeps the daily reminders of the quiet practice as its settings are, in the language in use. */
export function usePelvicFloorReminders(): void {
  const isReady = useAppStatus(({ ready }) => ready);
  const times = useAppState(reminderTimes);
  const locale = useAppState((state) => state.locale);
  const languageTag = useAppState((state) => state.languageTag ?? formatLocale(state.locale));
  useEffect(() => {
    if (!isReady) return;
    const clocks = times.split(',').flatMap((time) => reminderClock(time) ?? []);
    attempt('pelvic-floor-reminders', () =>
      schedulePelvicFloorReminders(clocks, clocks.length > 0, locale, languageTag),
    );
  }, [isReady, times, locale, languageTag]);
}

/** As one text, which stays the same while the times do. */
function reminderTimes(state: Pick<AppState, 'pelvicFloor'>): string {
  const settings = pelvicSettings(state);
  return settings.enabled && settings.reminders ? activeReminderTimes(settings).join(',') : '';
}
