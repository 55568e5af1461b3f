import { MS_PER_DAY } from '@velmo/contracts';
import type { AppState } from '../../state/app-state';

/** Whether a workout from so many days ago was planned from the program as it is now: earlier ones say nothing of it. */
export const hasStood = (
  { profile, sessions }: Pick<AppState, 'profile' | 'sessions'>,
  days: number,
  now: string,
): boolean =>
  sessions.some(
    ({ plan, startedAt }) =>
      plan.versions.preference === profile.preferenceVersion &&
      Date.parse(now) - Date.parse(startedAt) >= days * MS_PER_DAY,
  );
