import type { SocialAction } from '@velmo/contracts';
import { useCallback, useEffect, useRef, useState } from 'react';
import { onForeground } from '../../device/foreground';
import { ApiClientError } from '../../domain/cloud/api/api-client-error';
import { type CommunitySnapshot, readSnapshot } from '../../domain/cloud/community/snapshot';
import { withCommunity } from '../../domain/cloud/community/social-state';
import { useAppActions } from '../../store/app-context';
import { api, community } from '../../store/cloud';
import { isSaved } from '../plan/is-saved';
import { useOnce } from '../use-once';
import { useScreenFocus } from '../use-screen-focus';

type Known = {
  readonly snapshot: CommunitySnapshot;
  readonly loadedAtMs: number;
  /** Which request it answers. */
  readonly request: number;
};

/** The last answer for each account, for as long as the app runs. */
const known = new Map<string, Known>();
let requests = 0;

/** What became of an action: whether the people whom it is about were told, or why it failed. */
export type ActionOutcome =
  | { readonly isDone: true; readonly isTold: boolean }
  | { readonly isDone: false; readonly code?: string | undefined };

export type SocialSnapshot = {
  readonly enabled: boolean;
  readonly data: CommunitySnapshot | null;
  /** When the answer came. */
  readonly loadedAtMs: number;
  /** Why the latest fetch failed: the server's code, or "UNKNOWN". */
  readonly failure: string | undefined;
  /** An action runs. */
  readonly busy: boolean;
  readonly refresh: () => Promise<void>;
  /**
   * Nothing comes back where another action still ran, or where the screen belongs to somebody else by now. `onDone` is
   * called before the friends are asked for anew.
   */
  readonly act: (action: SocialAction, onDone?: () => void) => Promise<ActionOutcome | undefined> | undefined;
};

/** The user's friends, as the service knows them. They are asked for each time that the screen comes to the front. */
export function useSocialSnapshot(ownerId: string | null): SocialSnapshot {
  const { update } = useAppActions();
  const enabled = ownerId !== null && api.getApiConfiguration().configured;
  const [answer, setAnswer] = useState<{ readonly ownerId: string; readonly failure: string | undefined }>();
  const owner = useRef(ownerId);
  useEffect(() => {
    owner.current = ownerId;
    return () => {
      owner.current = null;
    };
  }, [ownerId]);

  const refresh = useCallback(async () => {
    if (!enabled || ownerId === null) return;
    const request = ++requests;
    let failure: string | undefined;
    try {
      const snapshot = readSnapshot(await community.getCommunity(ownerId));
      // An answer that was overtaken would bring back what has changed since.
      if ((known.get(ownerId)?.request ?? 0) > request) return;
      known.set(ownerId, { snapshot, loadedAtMs: Date.now(), request });
      const now = new Date().toISOString();
      isSaved(update((state) => withCommunity(state, ownerId, snapshot, now)));
    } catch (error) {
      // What is shown stays; the next look at the screen asks again.
      failure = codeOf(error) ?? 'UNKNOWN';
    }
    if (owner.current === ownerId) setAnswer({ ownerId, failure });
  }, [enabled, ownerId, update]);

  const isFocused = useScreenFocus();
  useEffect(() => {
    if (!isFocused) return;
    refresh();
    return onForeground(refresh);
  }, [isFocused, refresh]);

  const [act, busy] = useOnce(async (action: SocialAction, onDone?: () => void) => {
    if (ownerId === null) return undefined;
    try {
      const reply = (await community.communityAction(ownerId, action)) as { pushSubmitted?: unknown } | null;
      if (owner.current !== ownerId) return undefined;
      onDone?.();
      await refresh();
      return { isDone: true, isTold: reply?.pushSubmitted === true } satisfies ActionOutcome;
    } catch (error) {
      if (owner.current !== ownerId) return undefined;
      return { isDone: false, code: codeOf(error) } satisfies ActionOutcome;
    }
  });
  const latest = enabled ? known.get(ownerId) : undefined;
  return {
    enabled,
    data: latest?.snapshot ?? null,
    loadedAtMs: latest?.loadedAtMs ?? 0,
    failure: answer?.ownerId === ownerId ? answer.failure : undefined,
    busy,
    refresh,
    act,
  };
}

const codeOf = (error: unknown): string | undefined =>
  error instanceof ApiClientError ? error.code : undefined;
