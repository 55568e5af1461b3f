import { MS_PER_DAY } from '@velmo/contracts';
import type { WorkoutSession } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';

type Scheduled = Pick<AppState, 'profile' | 'sessions'>;

/** Whether a workout from so many days ago had the weekdays of now, and none since had others. */
export function haveWeekdaysStood(state: Scheduled, days: number, now: string): boolean {
  const { profile, sessions } = state;
  const current = sorted(profile.scheduledWeekdays);
  // Older records don't tell the weekdays, but which version of the program they were planned from.
  const hadThem = ({ weekdays, plan }: WorkoutSession): boolean =>
    weekdays ? sorted(weekdays) === current : plan.versions.preference === profile.preferenceVersion;
  return (
    !haveWeekdaysChanged(state, days, now) &&
    sessions.some((session) => !isWithin(session, days, now) && hadThem(session))
  );
}

/** Whether a workout of the last days was planned for other weekdays: what was missed on these says little. */
export const haveWeekdaysChanged = ({ profile, sessions }: Scheduled, days: number, now: string): boolean =>
  sessions.some(
    (session) =>
      session.weekdays !== undefined &&
      isWithin(session, days, now) &&
      sorted(session.weekdays) !== sorted(profile.scheduledWeekdays),
  );

const isWithin = ({ startedAt }: WorkoutSession, days: number, now: string): boolean =>
  Date.parse(now) - Date.parse(startedAt) < days * MS_PER_DAY;

const sorted = (weekdays: readonly number[]): string => [...weekdays].sort().join('');
