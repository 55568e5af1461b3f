/*
 * Fetches friends' free hours and caches them in the state when notifications and the friends
 * category are on, an account is known and the cache is missing or at least a day old. Age is
 * checked when the effect runs, not by a timer; saving a new time runs it again, and the freshness
 * check then ends it.
 */
import { MS_PER_DAY } from '@velmo/contracts';
import { useEffect } from 'react';
import { readSnapshot } from '../../domain/cloud/community/snapshot';
import { noticePrefs } from '../../domain/coach/notices/notice-prefs';
import { friendAvailabilityCache } from '../../domain/coach/notices/partner-notice';
import { useAppActions, useAppState } from '../../store/app-context';
import { community } from '../../store/cloud';

const FRESH_MS = MS_PER_DAY;

/** Keeps the hours of friends fresh, of which a notice tells. */
export function useFriendTimes(isOn: boolean): void {
  const { update } = useAppActions();
  const ownerId = useAppState((state) => state.cloudOwnerId);
  const isWanted = useAppState((state) => noticePrefs(state).social);
  const savedAt = useAppState((state) => state.friendAvailabilityCache?.savedAtUtc);
  useEffect(() => {
    if (!isOn || !isWanted || !ownerId) return;
    if (savedAt && Date.now() - Date.parse(savedAt) < FRESH_MS) return;
    // Turned false by the cleanup, so an answer arriving after a change or unmount is dropped.
    let isCurrent = true;
    const refresh = async () => {
      const snapshot = readSnapshot(await community.getCommunity(ownerId));
      if (!isCurrent) return;
      const cache = friendAvailabilityCache(snapshot, new Date().toISOString());
      // The owner is compared again inside the update, so hours fetched for one account do not
      // land in another's state.
      await update((state) =>
        state.cloudOwnerId === ownerId ? { ...state, friendAvailabilityCache: cache } : state,
      );
    };
    // Without an answer the hours that are known go on holding.
    refresh().catch(() => undefined);
    return () => {
      isCurrent = false;
    };
  }, [isOn, isWanted, ownerId, savedAt, update]);
}
