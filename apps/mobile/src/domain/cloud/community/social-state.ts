import { MS_PER_HOUR } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import { friendAvailabilityCache } from '../../coach/notices/partner-notice';
import { withReservedUsername } from '../../person/username/reserve-username';
import type { CommunitySnapshot } from './snapshot';

const CACHE_LASTS_MS = MS_PER_HOUR;

/** Keeps what the phone needs of the community without a network; nothing once somebody else's account is signed in. */
export function withCommunity(
  state: AppState,
  ownerId: string,
  snapshot: CommunitySnapshot,
  now: string,
): AppState {
  if (state.cloudOwnerId !== ownerId) return state;
  return [withUsername, withHelpers, withTogether, withFriendTimes].reduce(
    (next, keep) => keep(next, snapshot, now),
    state,
  );
}

/** The account may have got its name on another phone. */
const withUsername = (state: AppState, { profile }: CommunitySnapshot): AppState =>
  profile ? withReservedUsername(state, profile.username) : state;

/** The next helper gets the whole summary again, so that what was sent to the last one is forgotten. */
function withHelpers(state: AppState, { care }: CommunitySnapshot): AppState {
  const careHelpersLinked = care?.helpers.some(({ status }) => status === 'accepted') ?? false;
  if (careHelpersLinked === (state.careHelpersLinked ?? false)) return state;
  if (careHelpersLinked) return { ...state, careHelpersLinked };
  const { careStatusSentKey: _, ...rest } = state;
  return { ...rest, careHelpersLinked };
}

function withTogether(state: AppState, { together }: CommunitySnapshot): AppState {
  const shown = together?.find(({ status, shareProgress }) => status === 'joined' && shareProgress);
  const { togetherSessionId, togetherEndsAt, ...rest } = state;
  if (shown?.id === togetherSessionId && shown?.endsAt === togetherEndsAt) return state;
  return shown ? { ...rest, togetherSessionId: shown.id, togetherEndsAt: shown.endsAt } : rest;
}

function withFriendTimes(state: AppState, snapshot: CommunitySnapshot, now: string): AppState {
  const { friendAvailabilityCache: kept } = state;
  const cache = friendAvailabilityCache(snapshot, now);
  const isFresh =
    kept !== undefined &&
    Date.parse(now) - Date.parse(kept.savedAtUtc) < CACHE_LASTS_MS &&
    JSON.stringify(kept.friends) === JSON.stringify(cache.friends);
  return isFresh ? state : { ...state, friendAvailabilityCache: cache };
}
