import { localDay } from '@velmo/localisation';
import type { AppState } from '../../../state/app-state';
import type { SessionOverride } from '../../../state/records/session-override';
import { withWishForToday } from '../wish-for-today';
import { sessionOverrideFor } from './session-override';
import { defaultDurationChange } from './todays-plan';

/** How long the lifting lasts today, in minutes. */
export const todaysLength = (
  state: Pick<AppState, 'nextSessionOverride' | 'upcomingSessionOverride' | 'profile'>,
  today: string,
): number => sessionOverrideFor(state, today)?.durationMinutes ?? state.profile.durationMinutes;

/** For this day alone. What else was changed for it stays. */
export const withTodaysLength = (state: AppState, durationMinutes: number, now: string): AppState =>
  withWishForToday(state, { durationMinutes }, now);

/** From now on. A length that was set for today alone gives way to it. */
export function withUsualLength(state: AppState, minutes: number, now: string): AppState {
  const change = defaultDurationChange(state, minutes);
  if (!change.ok) return state;
  const today = localDay(now, state.timezone);
  // It may have been wished for yesterday too.
  const { nextSessionOverride: next, upcomingSessionOverride: upcoming } = state;
  return {
    ...state,
    profile: change.profile,
    ...(next?.localDay === today && { nextSessionOverride: withoutLength(next) }),
    ...(upcoming?.localDay === today && { upcomingSessionOverride: withoutLength(upcoming) }),
  };
}

function withoutLength({ durationMinutes: _todays, ...others }: SessionOverride): SessionOverride {
  return others;
}
