import { weekStartsIn } from '@velmo/localisation';
import type { AppState } from './app-state';

/** The engine reads the training profile alone: with where the user lives, their days and weeks are others. */
export function withPlaceOfState(state: AppState, now: string): AppState {
  const { profile, timezone, region, sessions } = state;
  const placed = profile.timezone === timezone ? profile : { ...profile, timezone };
  const weekStarts = weekStartsIn({
    country: region?.country,
    hasTrained: sessions.length > 0,
    profile: placed,
    now,
  });
  const isNew = weekStarts !== undefined && weekStarts !== placed.weekStarts;
  // A clock that is behind the log, as after an empty battery, would count all its weeks anew.
  if (isNew && !sessions.some(({ startedAt }) => startedAt > now)) {
    return { ...state, profile: { ...placed, weekStarts } };
  }
  return placed === profile ? state : { ...state, profile: placed };
}
