import { localDay } from '@velmo/localisation';
import type { AppState } from '../../state/app-state';
import { sessionOverrideFor } from '../workout/session-override';
import { defaultDurationChange } from './todays-plan';

/** How long the lifting lasts today, in minutes. */
export const todaysLength = (
  state: Pick<AppState, 'nextSessionOverride' | 'upcomingSessionOverride' | 'profile'>,
  today: string,
): number => sessionOverrideFor(state, today)?.durationMinutes ?? state.profile.durationMinutes;

/** For this day alone. What else was changed for it stays. */
export function withTodaysLength(state: AppState, minutes: number, now: string): AppState {
  const today = localDay(now, state.timezone);
  const { nextSessionOverride } = state;
  const others = nextSessionOverride?.localDay === today ? nextSessionOverride : undefined;
  return { ...state, nextSessionOverride: { ...others, localDay: today, durationMinutes: minutes } };
}

/** From now on. A length that was set for today alone gives way to it. */
export function withUsualLength(state: AppState, minutes: number, now: string): AppState {
  const change = defaultDurationChange(state, minutes);
  if (!change.ok) return state;
  const { nextSessionOverride } = state;
  const changed = { ...state, profile: change.profile };
  if (nextSessionOverride?.localDay !== localDay(now, state.timezone)) return changed;
  const { durationMinutes: _todays, ...others } = nextSessionOverride;
  return { ...changed, nextSessionOverride: others };
}
