import type { AppState } from '../../../state/app-state';
import type { CommunityAction } from './community';
import { togetherProgressFor } from './together-progress';

type Send = (ownerId: string, action: CommunityAction) => Promise<unknown>;

const PAUSE_MS = 15_000;

/** Tells the friends who train with the user how far the workout is, at most four times a minute. */
export function createTogetherFeed(send: Send) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let scheduledFor = '';
  let sentKey = '';
  let sentAtMs = 0;
  let latest: AppState | undefined;

  async function sendLatest(key: string): Promise<void> {
    const { togetherSessionId: id, cloudOwnerId } = latest ?? {};
    const progress = latest && togetherProgressFor(latest, latest.togetherEndsAt);
    if (!id || !cloudOwnerId || !progress) return;
    sentKey = key;
    sentAtMs = Date.now();
    try {
      await send(cloudOwnerId, { action: 'togetherProgress', id, progress });
    } catch {
      // The next change tries again.
      sentKey = '';
      sentAtMs = Date.now();
    }
  }

  return {
    follow(state: AppState): void {
      const { togetherSessionId, togetherEndsAt, cloudOwnerId } = state;
      latest = state;
      const progress = togetherSessionId && cloudOwnerId ? togetherProgressFor(state, togetherEndsAt) : null;
      // Each session starts without anybody's progress, and so does whoever comes back to one.
      const key = progress ? JSON.stringify([togetherSessionId, cloudOwnerId, progress]) : '';
      if (key === scheduledFor) return;
      scheduledFor = key;
      clearTimeout(timer);
      if (!togetherSessionId) sentKey = '';
      if (!key || key === sentKey) return;
      timer = setTimeout(() => sendLatest(key), Math.max(0, PAUSE_MS - (Date.now() - sentAtMs)));
    },

    stop: () => clearTimeout(timer),
  };
}
