import { dayOrUtcDay, MS_PER_DAY } from '@velmo/contracts';
import type { AppState } from '../../state/app-state';

/** How the user's training stands today. */
export type TrainingToday = {
  readonly today: string;
  /** A workout that began today is complete. */
  readonly doneToday: boolean;
  /** Whole days since the latest complete workout began. */
  readonly daysSinceLast?: number;
};

export function trainingToday(
  { sessions, timezone }: Pick<AppState, 'sessions' | 'timezone'>,
  now: string,
): TrainingToday {
  const today = dayOrUtcDay(now, timezone);
  let lastStart = '';
  for (const { status, startedAt } of sessions) {
    if (status === 'completed' && startedAt > lastStart) lastStart = startedAt;
  }
  if (!lastStart) return { today, doneToday: false };
  return {
    today,
    doneToday: dayOrUtcDay(lastStart, timezone) === today,
    daysSinceLast: Math.floor((Date.parse(now) - Date.parse(lastStart)) / MS_PER_DAY),
  };
}
