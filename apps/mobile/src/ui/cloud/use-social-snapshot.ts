import { useCallback, useEffect, useRef, useState } from 'react';
import type { CommunityAction } from '../../domain/cloud/community/community';
import { type CommunitySnapshot, readSnapshot } from '../../domain/cloud/community/snapshot';
import { api, community } from '../../store/cloud';
import { useScreenFocus } from '../use-screen-focus';

/** The last answer for each account, for as long as the app runs. */
const known = new Map<string, CommunitySnapshot>();

export type SocialSnapshot = {
  readonly enabled: boolean;
  readonly data: CommunitySnapshot | null;
  /** The latest fetch failed. */
  readonly failed: boolean;
  /** An action runs. */
  readonly busy: boolean;
  readonly refresh: () => Promise<void>;
  /** Whether it was done. */
  readonly act: (action: CommunityAction) => Promise<boolean>;
};

/** The user's friends, as the service knows them. They are asked for each time that the screen comes to the front. */
export function useSocialSnapshot(ownerId: string | null): SocialSnapshot {
  const enabled = ownerId !== null && api.getApiConfiguration().configured;
  const [answer, setAnswer] = useState<{ readonly ownerId: string; readonly failed: boolean }>();
  const [busy, setBusy] = useState(false);
  const isActing = useRef(false);
  const owner = useRef(ownerId);
  useEffect(() => {
    owner.current = ownerId;
  }, [ownerId]);

  const refresh = useCallback(async () => {
    if (!enabled || ownerId === null) return;
    let failed = false;
    try {
      known.set(ownerId, readSnapshot(await community.getCommunity(ownerId)));
    } catch {
      // What is shown stays; the next look at the screen asks again.
      failed = true;
    }
    if (owner.current === ownerId) setAnswer({ ownerId, failed });
  }, [enabled, ownerId]);

  const isFocused = useScreenFocus();
  useEffect(() => {
    if (isFocused) refresh();
  }, [isFocused, refresh]);

  const act = async (action: CommunityAction): Promise<boolean> => {
    if (ownerId === null || isActing.current) return false;
    isActing.current = true;
    setBusy(true);
    try {
      await community.communityAction(ownerId, action);
      await refresh();
      return true;
    } catch {
      return false;
    } finally {
      isActing.current = false;
      setBusy(false);
    }
  };
  return {
    enabled,
    data: enabled ? (known.get(ownerId) ?? null) : null,
    failed: answer?.ownerId === ownerId && answer.failed,
    busy,
    refresh,
    act,
  };
}
