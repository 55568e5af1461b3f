/*
 * Checks the way to the watch and back: which state it is shown, which of its messages are read
 * and logged as sets, and when the publisher sends at all. `training` builds the workout that the
 * cases then change by copies, and the fixed `NOW` makes rests and logged times predictable. The
 * device module is mocked, so what would go to the watch ends up in `watch.publish`. The publisher
 * remembers what it last sent, so it is loaded anew before each of its cases.
 */
import type { SetEvent } from '@velmo/contracts';
import type { WorkoutSession } from '@velmo/training-engine';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { plannedSessionEvents } from '../planned-sets';
import { countedIds, TEST_SESSION, TEST_START, testBlock, testPlan } from '../sample-workout.testing';
import { nextTrainingSet } from '../set-order';
import { decodeWearEvent, wearSetDoneEvent } from './watch-events';
import { buildWearState, type WearSet } from './watch-state';

/**
 * Hoisted because `vi.mock` runs before the imports, and its factory needs this object by then.
 */
const watch = vi.hoisted(() => ({ publish: vi.fn<(state: string) => Promise<void>>() }));
// `hasWatch` has to be true, or the publisher returns before it sends anything. `onWatchMessage`
// can be left out as long as no case here calls `subscribeWearEvents`.
vi.mock('../../../device/watch', () => ({ hasWatch: () => true, publishToWatch: watch.publish }));

const NOW = '2026-03-02T17:10:00.000Z';
const NOW_MS = Date.parse(NOW);

/** A user in the middle of a workout of three exercises. */
function training(changes: Partial<AppState> = {}, sessionChanges: Partial<WorkoutSession> = {}) {
  const fresh = initialState();
  // One exercise with an external load, one done side by side and one timed, so that each branch
  // of `wearSet` has its example.
  const plan = testPlan([
    testBlock('barbell_bench', { suggestedLoadKg: 100, sets: 2 }),
    testBlock('single_leg_rdl', { sets: 2 }),
    testBlock('plank', { durationSeconds: 40, repRange: [1, 1], sets: 1 }),
  ]);
  const session: WorkoutSession = {
    id: TEST_SESSION,
    plan,
    startedAt: TEST_START,
    finishedAt: null,
    status: 'active',
    restEndsAt: null,
    pausedAt: null,
    note: '',
    ...sessionChanges,
  };
  // The sets are planned in kg whatever `changes` say, so a case with `unit: 'lb'` gets stored
  // loads that must be converted.
  const sets = plannedSessionEvents(plan, {
    userId: fresh.id,
    sessionId: TEST_SESSION,
    now: TEST_START,
    unit: 'kg',
    id: countedIds(),
  });
  const state: AppState = {
    ...fresh,
    locale: 'en',
    languageTag: 'en',
    unit: 'kg',
    sessions: [session],
    sets,
  };
  // `changes` come last and win. The session returned is the one built above, even where a case
  // puts others into the state.
  return { state: { ...state, ...changes }, session };
}

/**
 * Completes each set of the exercise at once, on both sides, and leaves the state it was given as
 * it is.
 */
const done = (state: AppState, exerciseId: string): AppState => ({
  ...state,
  sets: state.sets.map((set) => (set.exerciseId === exerciseId ? { ...set, completion: 'completed' } : set)),
});
/**
 * Null stands for two things here: an inactive watch, or an active one with no set left.
 */
const shownSet = (state: AppState, session: WorkoutSession): WearSet | null => {
  const shown = buildWearState(state, session, NOW_MS);
  return shown.active ? shown.set : null;
};

describe('the watch shows', () => {
  it('the next set, in the user’s unit', () => {
    const { state, session } = training({ unit: 'lb' });
    // The bench is planned with 100 kg, which is 220.46 lb and shown as 220.
    expect(buildWearState(state, session, NOW_MS)).toMatchObject({
      active: true,
      title: 'Full body',
      locale: 'en',
      arabicDigits: false,
      set: {
        index: 1,
        count: 2,
        side: null,
        load: 220,
        unit: 'lb',
        loadStep: 5,
        takesLoad: true,
        timed: false,
      },
      restEndsAtMs: null,
    });
  });

  it('each side by itself, and a timed exercise in seconds', () => {
    const { state, session } = training();
    const second = done(state, 'barbell_bench');
    // The count is that of the left side alone; the right one has its own two sets.
    expect(shownSet(second, session)).toMatchObject({ side: 'left', index: 1, count: 2 });
    const third = done(second, 'single_leg_rdl');
    expect(shownSet(third, session)).toMatchObject({ timed: true, seconds: 40, reps: null, load: null });
    // An inactive state has no `set` at all, so a null one also tells that the workout is still
    // shown.
    expect(buildWearState(done(third, 'plank'), session, NOW_MS)).toMatchObject({
      set: null,
      nextExercise: null,
    });
  });

  it('the set that comes next on the phone, also after one of a superset was deleted', () => {
    const { state, session } = training();
    const group = { kind: 'superset' as const, transitionSeconds: 0, roundRestSeconds: 60 };
    const exerciseIds = ['barbell_bench', 'plank'];
    const plan = { ...session.plan, exerciseGroups: [{ ...group, id: 'a', exerciseIds }] };
    const [first, ...others] = state.sets;
    if (!first) throw new Error('The workout has sets');
    // The deleted bench set still fills its place in the first round, so the plank comes next.
    // Were it dropped before the sets are ordered, the second bench set would move up and come
    // first.
    const sets = [{ ...first, deletedAtUtc: NOW }, ...others];
    expect(nextTrainingSet(plan, sets)?.event.exerciseId).toBe('plank');
    const shown = shownSet({ ...state, sets }, { ...session, plan });
    expect(shown?.eventId).toBe(nextTrainingSet(plan, sets)?.event.id);
    // With the plank done, the second bench set is next. It reads 1 of 1, since the deleted one
    // isn't counted among its peers.
    const later = { ...state, sets: done({ ...state, sets }, 'plank').sets };
    expect(shownSet(later, { ...session, plan })).toMatchObject({ index: 1, count: 1 });
  });

  // Seen from `NOW`, 17:10, the first rest has a minute to go and the second ended a minute ago.
  // The third was paused with 40.2 seconds left, which makes 41, and the five minutes since then
  // take nothing off.
  it.each<[string, Partial<WorkoutSession>, object]>([
    ['a running rest', { restEndsAt: '2026-03-02T17:11:00.000Z' }, { restEndsAtMs: NOW_MS + 60_000 }],
    ['no rest that is over', { restEndsAt: '2026-03-02T17:09:00.000Z' }, { restEndsAtMs: null }],
    [
      'what is left of it in a pause',
      { restEndsAt: '2026-03-02T17:05:40.200Z', pausedAt: '2026-03-02T17:05:00.000Z' },
      { restEndsAtMs: null, restPausedSeconds: 41 },
    ],
  ])('%s', (_case, rest, expected) => {
    const { state, session } = training({}, rest);
    expect(buildWearState(state, session, NOW_MS)).toMatchObject(expected);
  });
});

describe('a message of the watch', () => {
  // Has neither `seconds` nor `load`: a missing number is read as null, which is allowed as long
  // as reps or seconds are there.
  const message = { v: 1, type: 'setDone', sessionId: TEST_SESSION, eventId: 'a', reps: 8, sentAtMs: 1 };
  const decode = (changes: object) => decodeWearEvent(JSON.stringify({ ...message, ...changes }));

  // Most cases stand at a limit: ids may have 128 characters, and `sentAtMs` may go up to 2 ** 53
  // - 1, the largest safe integer. Unknown fields are ignored, as `extra` shows, but they count
  // towards the length of the message, so the long `note` makes it unreadable.
  it.each<[object, boolean]>([
    [{}, true],
    [{ load: 0, extra: 1 }, true],
    [{ v: 2 }, false],
    [{ type: 'setGone' }, false],
    [{ reps: 0 }, false],
    [{ reps: 2.5 }, false],
    [{ reps: '8' }, false],
    [{ reps: null }, false],
    [{ reps: null, seconds: 30 }, true],
    [{ seconds: 0 }, false],
    [{ load: -1 }, false],
    [{ sentAtMs: null }, false],
    [{ sentAtMs: 2 ** 53 - 1 }, true],
    [{ sentAtMs: 2 ** 53 }, false],
    [{ eventId: 'x'.repeat(129) }, false],
    [{ note: 'x'.repeat(2048) }, false],
  ])('with %j is read: %s', (changes, isRead) => {
    expect(decode(changes) !== null).toBe(isRead);
  });

  it('that isn’t a record at all is none', () => {
    // Covers the ways to fail: no string, a string that isn't JSON, and JSON that holds null or a
    // bare number.
    expect([null, 7, '', '[', 'null', '3'].map(decodeWearEvent)).toEqual(Array(6).fill(null));
  });

  // Goes through JSON and the decoder as a real message does. Without a set the id is missing, so
  // the message isn't read and null comes back.
  const send = (state: AppState, set: SetEvent | undefined, changes: object) => {
    const event = decode({ eventId: set?.id, ...changes });
    return event && wearSetDoneEvent(state, event, NOW);
  };

  it('logs the planned set once, with its rest', () => {
    const { state } = training();
    const [set] = state.sets;
    const logged = send(state, set, { load: 90 });
    expect(logged).toMatchObject({
      event: {
        id: set?.id,
        revision: 2,
        completion: 'completed',
        source: 'wearable',
        reps: 8,
        load: { value: 90 },
      },
      restSeconds: 90,
    });
    // No load in the message means that it wasn't touched, so the planned one stays whole, with
    // its unit.
    expect(send(state, set, {})?.event.load).toEqual(set?.load);
    // The same message a second time finds the set completed and no longer planned, so nothing is
    // logged twice.
    expect(send(done(state, 'barbell_bench'), set, {})).toBeNull();
    expect(send({ ...state, sessions: [] }, set, {})).toBeNull();
  });

  it('of care is none before the question about pain, and the watch shows no set by then', () => {
    const { state, session } = training();
    const care = { ...session, plan: { ...session.plan, focus: 'care' as const } };
    const checkIn = { sessionId: care.id, atUtc: NOW, painBefore: 2, painAfter: null, redFlag: false };
    // The session has to be in the state as well: `wearSetDoneEvent` looks it up there, while
    // `buildWearState` is handed it.
    const asked = { ...state, sessions: [care] };
    const answered = { ...asked, careCheckIns: [checkIn] };
    const [set] = state.sets;
    expect([asked, answered].map((each) => send(each, set, {}) !== null)).toEqual([false, true]);
    expect([asked, answered].map((each) => buildWearState(each, care).active)).toEqual([false, true]);
  });

  it('counts seconds for a timed exercise, and no load where there is none', () => {
    const { state } = training();
    const plank = state.sets.find(({ exerciseId }) => exerciseId === 'plank');
    // The message brings 8 reps but no seconds, and reps alone don't finish a timed set.
    expect(send(state, plank, {})).toBeNull();
    expect(send(state, plank, { seconds: 45, load: 10 })?.event).toMatchObject({
      reps: null,
      durationSeconds: 45,
      load: { value: null },
    });
  });
});

describe('publishing', () => {
  let publish: typeof import('./watch-publisher').publishWatchSnapshot;
  const sent = () => watch.publish.mock.calls.map(([state]) => JSON.parse(state).active);

  beforeEach(async () => {
    // Identity, last state and queue live in variables of the publisher's module. Without the
    // reset and the new import, one case would start with what another had sent.
    vi.resetModules();
    watch.publish.mockReset().mockResolvedValue();
    publish = (await import('./watch-publisher')).publishWatchSnapshot;
  });

  it('sends only what is new, and nothing of another user', async () => {
    const { state, session } = training({ watchCompanionEnabled: true });
    await publish(state, session);
    await publish({ ...state, seenTips: ['a'] }, session);
    expect(sent()).toEqual([true]);
    // Another owner makes another identity. The first call for it clears the watch, and only the
    // second shows the workout.
    const other = { ...state, cloudOwnerId: TEST_SESSION };
    await publish(other, session);
    await publish(other, session);
    await publish(other, session, true);
    // Switched off gives the same inactive state as the `clear` before it, so there is no fifth
    // message.
    await publish({ ...other, watchCompanionEnabled: false }, session);
    expect(sent()).toEqual([true, false, true, false]);
  });

  it('goes on after a failure', async () => {
    const { state, session } = training({ watchCompanionEnabled: true });
    // Only the first send fails. The caller is told, and the next state still goes out, because
    // the queue goes on after a rejection as after a success.
    watch.publish.mockRejectedValueOnce(new Error('no watch near'));
    await expect(publish(state, session)).rejects.toThrow('no watch near');
    await publish(state, undefined);
    expect(sent()).toEqual([true, false]);
  });
});
