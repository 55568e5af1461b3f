import { MS_PER_HOUR } from '@velmo/contracts';
import { useEffect } from 'react';
import { onForeground } from '../../device/foreground';
import { readSnapshot } from '../../domain/cloud/community/snapshot';
import { withCommunity } from '../../domain/cloud/community/social-state';
import { useAppActions, useAppState, useAppStatus } from '../app-context';
import { api, community } from '../cloud';

/** An app may stay open for days. */
const HOLDS_MS = MS_PER_HOUR;

/**
 * Asks at the start, and when the user comes back later, who helps them and who trains with them: somebody may have
 * said yes since, and expects to hear of a warning sign.
 */
export function useCommunity(): void {
  const { update } = useAppActions();
  const isReady = useAppStatus(({ ready }) => ready);
  const ownerId = useAppState(({ cloudOwnerId }) => cloudOwnerId);
  useEffect(() => {
    if (!isReady || !ownerId || !api.getApiConfiguration().configured) return;
    let answeredAtMs: number | undefined;
    const ask = async () => {
      if (answeredAtMs !== undefined && Date.now() - answeredAtMs < HOLDS_MS) return;
      try {
        const snapshot = readSnapshot(await community.getCommunity(ownerId));
        answeredAtMs = Date.now();
        const now = new Date().toISOString();
        await update((state) => withCommunity(state, ownerId, snapshot, now));
      } catch {
        // The next look at the app asks again.
      }
    };
    ask();
    return onForeground(ask);
  }, [isReady, ownerId, update]);
}
