import { useEffect } from 'react';
import { onForeground } from '../../device/foreground';
import { readSnapshot } from '../../domain/cloud/community/snapshot';
import { withCommunity } from '../../domain/cloud/community/social-state';
import { useAppActions, useAppState, useAppStatus } from '../app-context';
import { api, community } from '../cloud';

/** Asks once a start who helps the user and who trains with them: somebody may have said yes since. */
export function useCommunity(): void {
  const { update } = useAppActions();
  const isReady = useAppStatus(({ ready }) => ready);
  const ownerId = useAppState(({ cloudOwnerId }) => cloudOwnerId);
  useEffect(() => {
    if (!isReady || !ownerId || !api.getApiConfiguration().configured) return;
    let isAnswered = false;
    const ask = async () => {
      if (isAnswered) return;
      try {
        const snapshot = readSnapshot(await community.getCommunity(ownerId));
        isAnswered = true;
        const now = new Date().toISOString();
        await update((state) => withCommunity(state, ownerId, snapshot, now), false);
      } catch {
        // The next look at the app asks again.
      }
    };
    ask();
    return onForeground(ask);
  }, [isReady, ownerId, update]);
}
