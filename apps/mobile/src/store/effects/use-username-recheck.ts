/*
 * Looks up the drafted username again when the identity in the state changes and when the app
 * returns to the foreground. Both ways lead to one recheck, which asks the server and merges the
 * answer into the state as it is by then.
 */
import { useCallback, useEffect, useRef } from 'react';
import { onForeground } from '../../device/foreground';
import { draftNeedsRecheck, withRecheckedUsername } from '../../domain/person/username/username-recheck';
import type { AppState } from '../../state/app-state';
import { useAppActions, useAppStatus } from '../app-context';
import { attempt } from '../attempt';
import { fetchUsernameAvailability } from '../cloud';
import { useStateEffect } from './use-state-effect';

/** Asks again about a username that was chosen while the server couldn't be reached. */
export function useUsernameDraftRecheck(): void {
  const { current, update } = useAppActions();
  const ready = useAppStatus((status) => status.ready);
  const isAsking = useRef(false);
  const seen = useRef<AppState['identity']>(undefined);

  const recheck = useCallback(async () => {
    const { identity } = current();
    const username = identity?.usernameDraft;
    // The flag keeps a second question from starting while one is open, since both triggers may
    // come close together.
    if (isAsking.current || !username || !draftNeedsRecheck(identity, Date.now())) return;
    isAsking.current = true;
    await attempt('username', async () => {
      const answer = await fetchUsernameAvailability(username);
      const now = new Date().toISOString();
      await update((state) => withRecheckedUsername(state, username, answer, now));
    });
    isAsking.current = false;
  }, [current, update]);

  const follow = useCallback(
    ({ identity }: AppState) => {
      // Compared by reference, so a change elsewhere in the state that keeps this object asks
      // nothing.
      if (identity === seen.current) return;
      seen.current = identity;
      recheck();
    },
    [recheck],
  );
  useStateEffect(follow);
  useEffect(() => (ready ? onForeground(recheck) : undefined), [ready, recheck]);
}
