import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { sampleId, sampleMeal, sampleSession } from '../../../state/samples';
import { ApiClientError } from '../api/api-client-error';
import { createAutoSync, markCloudSynced } from './auto-sync';
import { autoSyncDelayMs, backoffMs, type SyncTrigger } from './auto-sync-delay';
import type { Commit } from './commit';
import { SyncError } from './sync-error';

const OWNER = sampleId(7, 1);
const MINUTE = 60_000;
const NOW = Date.parse('2026-03-01T10:00:00.000Z');

describe('the time until the next sync', () => {
  it.each<[string, SyncTrigger, number | null, number | null, number, number]>([
    ['a start long after the last success', 'startup', 10, null, 0, 3000],
    ['a return a minute after a success', 'foreground', 1, null, 0, 4 * MINUTE],
    ['a change ten seconds after a success', 'change', 1 / 6, null, 0, 2 * MINUTE - 10_000],
    ['a change without any success', 'change', null, null, 0, 30_000],
    ['a change after the clock was set back by a day', 'change', -1440, -1440, 3, 30_000],
    ['the third failure in a row', 'retry', null, 0, 3, 4 * MINUTE],
    ['a return during the wait after failures', 'foreground', null, 1, 3, 3 * MINUTE],
  ])('follows %s', (_name, trigger, successMinutesAgo, attemptMinutesAgo, failures, delay) => {
    const ago = (minutes: number | null) => (minutes === null ? null : NOW - minutes * MINUTE);
    const delayed = (signedIn: boolean, enabled: boolean, training: boolean) =>
      autoSyncDelayMs(
        signedIn,
        enabled,
        training,
        trigger,
        NOW,
        ago(successMinutesAgo),
        ago(attemptMinutesAgo),
        failures,
      );
    expect(delayed(true, true, false)).toBe(delay);
    expect([delayed(false, true, false), delayed(true, false, false), delayed(true, true, true)]).toEqual([
      null,
      null,
      null,
    ]);
  });

  it('doubles with each failure, up to an hour', () => {
    expect([0, 1, 2, 6, 7, 40].map((failures) => backoffMs(failures) / MINUTE)).toEqual([
      0, 1, 2, 32, 60, 60,
    ]);
  });
});

describe('the automatic sync', () => {
  let state: AppState;
  let syncs: string[];
  let fail: (() => Promise<unknown>) | undefined;
  let autoSync: ReturnType<typeof createAutoSync>;
  const track = vi.fn();

  const commit: Commit = async (mutator) => {
    state = mutator(state);
    autoSync.follow();
  };
  const change = (part: Partial<AppState>) => commit((before) => ({ ...before, ...part }));
  const seconds = (count: number) => vi.advanceTimersByTimeAsync(count * 1000);

  beforeEach(() => {
    vi.useFakeTimers({ now: NOW });
    track.mockClear();
    syncs = [];
    fail = undefined;
    state = { ...initialState(), cloudOwnerId: OWNER };
    autoSync = createAutoSync({
      current: () => state,
      commit,
      syncAccount: async () => {
        syncs.push(`${(Date.now() - NOW) / 1000} s`);
        await fail?.();
      },
      track,
    });
    autoSync.follow();
  });
  afterEach(() => {
    autoSync.stop();
    vi.useRealTimers();
  });

  it('follows the start, and then a burst of changes once', async () => {
    await seconds(3);
    expect(state.lastCloudSyncAtUtc).toBe('2026-03-01T10:00:03.000Z');
    await seconds(200);
    for (const number of [1, 2, 3, 4, 5]) {
      await change({ meals: [sampleMeal(number)] });
      await seconds(10);
    }
    await seconds(60);
    expect(syncs).toEqual(['3 s', '273 s']);
    expect(track).toHaveBeenLastCalledWith('cloud_sync_auto', { outcome: 'ok', trigger: 'change' });
  });

  it('waits for the end of a workout', async () => {
    await change({ sessions: [sampleSession(1, { status: 'active', finishedAt: null })] });
    await seconds(1000);
    expect(vi.getTimerCount()).toBe(0);
    await change({ sessions: [sampleSession(1)] });
    await seconds(5);
    expect(syncs).toEqual(['1005 s']);
  });

  it('tries again after failures, ever later, and tells their code until one succeeds', async () => {
    fail = () => Promise.reject(new ApiClientError('X'.repeat(300), 500));
    await seconds(3 + 60 + 120);
    expect(syncs).toEqual(['3 s', '63 s', '183 s']);
    expect(state.lastCloudSyncError).toBe('X'.repeat(200));
    fail = undefined;
    await seconds(240);
    expect(syncs).toHaveLength(4);
    expect(state).not.toHaveProperty('lastCloudSyncError');
  });

  it('leaves a sync that somebody asked for its time, and counts no failure', async () => {
    fail = () => Promise.reject(new SyncError('SYNC_RUNNING'));
    await seconds(14);
    expect(syncs).toEqual(['3 s', '8 s', '13 s']);
    expect(state).not.toHaveProperty('lastCloudSyncError');
    expect(track).not.toHaveBeenCalled();
  });

  it('takes what changed during a long sync with the next one', async () => {
    fail = () => new Promise((resolve) => setTimeout(resolve, 100_000));
    await seconds(4);
    await change({ meals: [sampleMeal(1)] });
    fail = undefined;
    await seconds(400);
    expect(syncs).toEqual(['3 s', '223 s']);
  });

  it('stops when it is switched off, and notes no success of another account', async () => {
    await change({ autoSync: false });
    await seconds(1000);
    expect(syncs).toEqual([]);
    await markCloudSynced(commit, sampleId(7, 2));
    expect(state).not.toHaveProperty('lastCloudSyncAtUtc');
  });
});
