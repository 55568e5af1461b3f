import { MS_PER_DAY } from '@velmo/contracts';
import type { WorkoutSession } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';

/** Whether a workout from so many days ago had the weekdays of now: earlier ones say nothing of them. */
export function haveWeekdaysStood(
  { profile, sessions }: Pick<AppState, 'profile' | 'sessions'>,
  days: number,
  now: string,
): boolean {
  const current = sorted(profile.scheduledWeekdays);
  // Older records don't tell the weekdays, but which version of the program they were planned from.
  const hadThem = ({ weekdays, plan }: WorkoutSession): boolean =>
    weekdays ? sorted(weekdays) === current : plan.versions.preference === profile.preferenceVersion;
  return sessions.some(
    (session) => Date.parse(now) - Date.parse(session.startedAt) >= days * MS_PER_DAY && hadThem(session),
  );
}

const sorted = (weekdays: readonly number[]): string => [...weekdays].sort().join('');
