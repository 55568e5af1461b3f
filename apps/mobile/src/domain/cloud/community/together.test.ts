import type { SetEvent } from '@velmo/contracts';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { sampleId, sampleSession, sampleSet } from '../../../state/samples';
import type { CommunityAction } from './community';
import { createTogetherFeed } from './together-feed';
import { togetherProgressFor } from './together-progress';

const NOW_MS = Date.parse('2026-12-23T12:00:00.000Z');
const HOUR_MS = 3_600_000;
const ENDS_AT = new Date(NOW_MS + HOUR_MS).toISOString();

const workout = (sets: readonly Partial<SetEvent>[], finishedMsAgo?: number) => ({
  ...initialState(),
  sessions: [
    finishedMsAgo === undefined
      ? sampleSession(1, { status: 'active', finishedAt: null })
      : sampleSession(1, { finishedAt: new Date(NOW_MS - finishedMsAgo).toISOString() }),
  ],
  sets: sets.map((set, index) => sampleSet(index, 1, { completion: 'completed', ...set })),
});
const PLANNED = { completion: 'planned' } as const;

describe('the progress of a workout', () => {
  const cluster = { parentClusterId: sampleId(5, 1) };
  const pair = { pairedSetId: sampleId(6, 1) };

  it('counts a drop set and both sides of an exercise once, and no warm-up', () => {
    const sets = [
      { kind: 'warmup' } as const,
      cluster,
      cluster,
      { ...cluster, ...PLANNED },
      pair,
      pair,
      { deletedAtUtc: '2026-12-23T11:00:00.000Z' },
      { ...PLANNED, exerciseId: 'triceps_pushdown' },
    ];
    expect(togetherProgressFor(workout(sets), ENDS_AT)).toEqual({
      setsDone: 1,
      setsPlanned: 3,
      exerciseId: 'barbell_bench',
      finished: false,
    });
  });

  it.each([
    ['of care', 'diaphragmatic_breathing', 'legs'],
    ['of a care session', 'bird_dog', 'care'],
  ])('names no exercise %s', (_, exerciseId, focus) => {
    const state = workout([{ ...PLANNED, exerciseId }]);
    const sessions = state.sessions.map(({ plan, ...session }) => ({
      ...session,
      plan: { ...plan, focus, blocks: plan.blocks.slice(0, 1).map((block) => ({ ...block, exerciseId })) },
    }));
    expect(togetherProgressFor({ ...state, sessions }, ENDS_AT)).toMatchObject({
      setsPlanned: 1,
      exerciseId: null,
    });
  });

  it('is shown after its end, unless that was before they trained together', () => {
    const endedAgo = (ms: number) => togetherProgressFor(workout([{}, PLANNED], ms), ENDS_AT);
    const shown = { setsDone: 1, setsPlanned: 2, exerciseId: null, finished: true };
    expect(endedAgo(3 * HOUR_MS - 1)).toEqual(shown);
    expect(endedAgo(3 * HOUR_MS)).toBeNull();
  });
});

describe('the feed to friends', () => {
  let sent: CommunityAction[];
  let isOffline: boolean;
  let feed: ReturnType<typeof createTogetherFeed>;
  beforeEach(() => {
    vi.useFakeTimers({ now: NOW_MS });
    sent = [];
    isOffline = false;
    feed = createTogetherFeed(async (_, action) => {
      sent.push(action);
      if (isOffline) throw new Error('offline');
    });
  });
  afterEach(() => void vi.useRealTimers());

  const together = { togetherSessionId: 'run', cloudOwnerId: 'me' };
  const withDone = (count: number) => ({
    ...workout(Array.from({ length: count }, () => ({}))),
    ...together,
  });
  const setsSent = () => sent.map(({ progress }) => (progress as { setsDone: number }).setsDone);

  it('sends at once, and then every 15 seconds at most, with the newest', async () => {
    for (let count = 1; count <= 7; count++) {
      feed.follow(withDone(count));
      await vi.advanceTimersByTimeAsync(5000);
    }
    expect(setsSent()).toEqual([1, 3, 6]);
    await vi.advanceTimersByTimeAsync(10_000);
    feed.follow(withDone(7));
    await vi.advanceTimersByTimeAsync(60_000);
    expect(setsSent()).toEqual([1, 3, 6, 7]);
  });

  it('sends again after a failure once something changes, and nothing without friends', async () => {
    isOffline = true;
    feed.follow(withDone(1));
    await vi.advanceTimersByTimeAsync(60_000);
    expect(setsSent()).toEqual([1]);
    isOffline = false;
    feed.follow(withDone(2));
    await vi.advanceTimersByTimeAsync(0);
    expect(setsSent()).toEqual([1, 2]);
    feed.follow({ ...withDone(3), togetherSessionId: undefined } as never);
    await vi.advanceTimersByTimeAsync(60_000);
    expect(sent).toHaveLength(2);
  });

  it('tells each session how far the workout is, also one that the user comes back to', async () => {
    const inSession = (togetherSessionId?: string) => {
      feed.follow({ ...withDone(2), togetherSessionId } as never);
      return vi.advanceTimersByTimeAsync(15_000);
    };
    for (const id of ['run', 'lift', undefined, 'lift']) await inSession(id);
    expect(sent.map(({ id }) => id)).toEqual(['run', 'lift', 'lift']);
  });
});
