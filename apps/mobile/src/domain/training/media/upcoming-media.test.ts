/*
 * Checks which media clips are fetched ahead of time and when the request for them goes out. One
 * state holds an active workout, two finished ones and favourites, and the specs drawn from it are
 * compared in order, since the order is part of the result. The follower then runs on fake time,
 * reading the current state through a callback and handing its requests to an array. Noted plans
 * live outside the state, so they are set anew before each test.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { sampleSession } from '../../../state/samples';
import type { SyncRequest } from './download-sync';
import { KELTO_V3_BUNDLED } from './kelto-v3-pictures';
import { KELTO_V3_REMOTE } from './kelto-v3-remote';
import { createMediaFollower } from './media-follower';
import { noteUpcomingPlans } from './noted-plans';
import { upcomingRemoteSpecs, weekRemoteSpecs } from './upcoming-media';

const NOW = '2026-03-29T10:00:00.000Z';
/**
 * The media keys serve as exercise ids too, so the expected lists hold only while the rows of
 * these exercises name a spec equal to their id.
 */
const [first, second, third, fourth, fifth] = Object.keys(KELTO_V3_REMOTE) as [string, ...string[]];

/**
 * Copies the sample plan's first block once per id, in the order given, so that a plan differs
 * from another only in its exercises.
 */
const planOf = (...exerciseIds: (string | undefined)[]) => {
  const { plan } = sampleSession(0);
  const blocks = exerciseIds.flatMap((exerciseId) =>
    plan.blocks.slice(0, 1).map((block) => ({ ...block, exerciseId: exerciseId ?? '' })),
  );
  return { ...plan, blocks };
};
const session = (daysAgo: number, exerciseId: string | undefined, status: 'completed' | 'active') => {
  const startedAt = new Date(Date.parse(NOW) - daysAgo * 86_400_000).toISOString();
  return sampleSession(daysAgo, { startedAt, status, plan: planOf(exerciseId) });
};
const fresh = initialState();
/**
 * The finished sessions lie on either side of the ten days that weekExerciseIds asks for: 9 days
 * ago is inside, 11 is outside.
 */
const state: AppState = {
  ...fresh,
  sessions: [session(11, third, 'completed'), session(9, second, 'completed'), session(0, first, 'active')],
  profile: { ...fresh.profile, favoriteExerciseIds: [fifth ?? '', 'no such exercise'] },
};

beforeEach(() => {
  vi.useFakeTimers({ now: new Date(NOW) });
  noteUpcomingPlans([undefined, planOf(fourth, 'no such exercise', first)]);
});
afterEach(() => {
  vi.useRealTimers();
});

it('wants the clips of the workout that is on, of what is planned and of the last days', () => {
  // The unknown id has no row and drops out, and the first key, which is both active and planned,
  // appears once.
  expect(weekRemoteSpecs(state, NOW)).toEqual([first, fourth, second]);
  // Plans passed in come after the active workout and before the noted ones.
  expect(weekRemoteSpecs(state, NOW, [planOf(fifth)])).toEqual([first, fifth, fourth, second]);
  // Without the ten-day limit the session of 11 days ago counts as well, and the favourite comes
  // last.
  expect(upcomingRemoteSpecs(state, NOW)).toEqual([first, fourth, second, third, fifth]);
});

it('asks for them once, three seconds after the last of several changes', () => {
  let current = state;
  const requests: SyncRequest[] = [];
  const follower = createMediaFollower(
    () => current,
    (request) => requests.push(request),
  );
  const change = (part: Partial<AppState>) => {
    current = { ...current, ...part };
    follower.follow(current);
  };
  change({});
  vi.advanceTimersByTime(2900);
  change({ profile: { ...current.profile, favoriteExerciseIds: [] } });
  vi.advanceTimersByTime(2900);
  expect(requests).toEqual([]);
  change({ mediaDownloads: { autoplayCellular: true } });
  // These 100 ms complete 3000 since the favourites changed, so the change of mediaDownloads
  // didn't restart the wait. The request still carries its new value, because the state is read
  // when the request is made.
  vi.advanceTimersByTime(100);
  expect(requests).toEqual([
    {
      upcomingSpecs: [first, fourth, second, third],
      prefs: { mobileData: false, capMb: 300, autoplayCellular: true, allStills: false },
    },
  ]);

  change({ unit: 'lb' });
  // A new plan object with the same exercises leads to the same specs, so no second request
  // follows. Emptying the noted plans below does change them.
  noteUpcomingPlans([planOf(fourth, 'no such exercise', first)]);
  change({});
  vi.advanceTimersByTime(3000);
  expect(requests).toHaveLength(1);
  noteUpcomingPlans([]);
  change({});
  vi.advanceTimersByTime(3000);
  expect(requests).toHaveLength(2);
  change({ mediaDownloads: { capMb: 150 } });
  // Stopping before the wait is over means that nothing is sent afterwards.
  follower.stop();
  vi.advanceTimersByTime(3000);
  expect(requests).toHaveLength(2);
});

it('needs no stills from the host, since each of them is built in', () => {
  expect(Object.keys(KELTO_V3_BUNDLED).sort()).toEqual(Object.keys(KELTO_V3_REMOTE).sort());
});
