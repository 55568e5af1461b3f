import { existsSync } from 'node:fs';
import type { SetEvent } from '@velmo/contracts';
import { withCareCheckIn } from '@velmo/training-engine';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { removeDatabases } from '../device/database.testing';
import { createFolder, documentsFolder, removeDocuments } from '../device/files.testing';
import * as haptics from '../device/haptics';
import { testBlock, testPlan } from '../domain/workout/sample-workout.testing';
import type { AppState } from '../state/app-state';
import { sampleFood, sampleId } from '../state/samples';
import { type StoreActions, storeActions } from './actions';
import { services } from './services';
import { closeStorage } from './storage';
import { createStore, type Store } from './store';

const START = '2026-03-02T17:00:00.000Z';
const buzz = vi.spyOn(haptics, 'savedSetFeedback').mockReturnValue();
const track = vi.spyOn(services, 'track');
const communityAction = vi.spyOn(services, 'communityAction').mockResolvedValue(undefined);
const plan = testPlan([testBlock('barbell_bench', { sets: 2, suggestedLoadKg: 60 })]);
let store: Store;
let actions: StoreActions;

const state = () => store.view().state;
const later = (seconds: number) => vi.setSystemTime(Date.parse(START) + seconds * 1000);
const done = (set: SetEvent | undefined, changes: Partial<SetEvent> = {}): SetEvent => {
  if (!set) throw new Error('No such set');
  const now = new Date().toISOString();
  return {
    ...set,
    revision: set.revision + 1,
    completion: 'completed',
    occurredAtUtc: now,
    recordedAtUtc: now,
    ...changes,
  };
};

beforeEach(async () => {
  vi.useFakeTimers({ toFake: ['Date'], now: Date.parse(START) });
  store = createStore();
  actions = storeActions(store);
  await store.load();
  await store.update((before) => ({ ...before, workoutHaptics: true, timezone: 'Africa/Cairo' }));
});
afterEach(async () => {
  vi.useRealTimers();
  vi.clearAllMocks();
  await closeStorage();
  removeDatabases();
  removeDocuments();
});

describe('a workout', () => {
  it('starts once, with all its sets, and tells of it when it is saved', async () => {
    await store.update((before) => ({
      ...before,
      cloudOwnerId: sampleId(7, 1),
      nextSessionOverride: { localDay: '2026-03-02', durationMinutes: 30 },
    }));
    const id = await actions.startWorkout(plan);
    expect(state()).toMatchObject({ sessions: [{ id, status: 'active', plan: { id } }], sets: [{}, {}] });
    expect(track).toHaveBeenCalledWith('workout_started', {
      source: 'full_body',
      exercises: 1,
      planned_minutes: 60,
    });
    expect(communityAction).toHaveBeenCalledWith(sampleId(7, 1), { action: 'started', sessionId: id });
    expect(await actions.startWorkout(plan)).toBe(id);
    expect([state().sessions.length, track.mock.calls.length]).toEqual([1, 1]);
    // Whoever started by mistake still has only half an hour.
    expect(state().nextSessionOverride).toBeDefined();
    await actions.finishWorkout(id);
    expect(state().nextSessionOverride).toBeUndefined();
  });

  it('never starts after a warning sign', async () => {
    const chestPain = { sessionId: 'before', atUtc: START, painBefore: 0, painAfter: null, redFlag: true };
    await store.update((before) => ({ ...before, careCheckIns: [chestPain] }));
    await expect(actions.startWorkout(plan)).rejects.toThrow('SAFETY_STOP');
    expect(state().sessions).toEqual([]);
  });

  it('starts nothing after a warning sign during a workout, which can still be logged and finished', async () => {
    const id = await actions.startWorkout(plan);
    const chestPain = { sessionId: id, atUtc: START, painBefore: 0, painAfter: null, redFlag: true };
    await store.update((before) => withCareCheckIn(before, chestPain));
    await expect(actions.startWorkout(plan)).rejects.toThrow('SAFETY_STOP');
    await actions.logSet(done(state().sets[0]), 90);
    await actions.finishWorkout(id);
    expect(state()).toMatchObject({
      sessions: [{ id, status: 'completed' }],
      sets: [{ completion: 'completed' }, {}],
    });
  });

  it('logs its sets with the rest before and after them', async () => {
    const id = await actions.startWorkout(plan);
    const [first, second] = state().sets;
    later(60);
    await actions.logSet(done(first), 90);
    expect(state().sets[0]?.restBeforeSeconds).toBeNull();
    expect(state().sessions[0]?.restEndsAt).toBe('2026-03-02T17:02:30.000Z');
    later(200);
    await actions.logSet(done(second), 0);
    expect(state().sets[1]?.restBeforeSeconds).toBe(140);
    expect(buzz).toHaveBeenCalledTimes(2);

    await actions.logSet(done(state().sets[1], { reps: 5 }), 0);
    await actions.logSet(done(state().sets[1], { deletedAtUtc: START }), 90);
    expect(state().sessions[0]?.restEndsAt).toBeNull();
    expect(buzz).toHaveBeenCalledTimes(2);

    await actions.finishWorkout(id);
    expect(state().sessions[0]).toMatchObject({
      status: 'completed',
      finishedAt: '2026-03-02T17:03:20.000Z',
    });
    await actions.logSet(done(state().sets[0], { reps: 6 }), 90);
    expect(state()).toMatchObject({ sets: [{ reps: 6 }, {}], sessions: [{ restEndsAt: null }] });
  });

  it('counts the rest from the pause while it is paused', async () => {
    await actions.startWorkout(plan);
    const pausedAt = '2026-03-02T17:00:30.000Z';
    const pause = (before: AppState) => ({
      ...before,
      sessions: before.sessions.map((session) => ({ ...session, pausedAt })),
    });
    await store.update(pause);
    later(600);
    await actions.logSet(done(state().sets[0]), 90);
    expect(state().sessions[0]?.restEndsAt).toBe('2026-03-02T17:02:00.000Z');
  });

  it('can be thrown away only while nothing was done in it', async () => {
    const id = await actions.startWorkout(plan);
    await actions.logSet(done(state().sets[0]), 90);
    const before = state();
    await expect(actions.discardWorkout(id)).rejects.toThrow('SESSION_HAS_SETS');
    expect(state()).toBe(before);
    await actions.logSet(done(state().sets[0], { deletedAtUtc: START }), 90);
    await actions.discardWorkout(id);
    expect([state().sessions, state().sets]).toEqual([[], []]);
  });
});

it('logs food now, or at noon of another day', async () => {
  await actions.addFood(sampleFood, 350, 'lunch');
  await actions.addFood(sampleFood, 100, undefined, '2026-02-28');
  expect(state().meals).toMatchObject([
    { occurredAt: START, localDay: '2026-03-02', slot: 'lunch', userConfirmed: true },
    { occurredAt: '2026-02-28T10:00:00.000Z', localDay: '2026-02-28' },
  ]);
  expect(track).toHaveBeenLastCalledWith('food_logged', { kind: 'custom', source: 'search', slot: 'auto' });
  await expect(actions.addFood(sampleFood, 100, undefined, 'yesterday')).rejects.toThrow(
    'Meal date is invalid',
  );
});

describe('starting afresh', () => {
  it('forgets everything, photos too', async () => {
    const cancelNotifications = vi.spyOn(services, 'cancelNotifications');
    const clearFormCheckMemory = vi.spyOn(services, 'clearFormCheckMemory');
    const clearCoachThread = vi.spyOn(services, 'clearCoachThread');
    await createFolder('progress-photos');
    await actions.startWorkout(plan);
    await actions.reset();
    expect([state().sessions, state().sets]).toEqual([[], []]);
    expect(cancelNotifications).toHaveBeenCalledOnce();
    expect(clearFormCheckMemory).toHaveBeenCalledOnce();
    expect(clearCoachThread).toHaveBeenCalledOnce();
    expect(existsSync(`${documentsFolder}/progress-photos`)).toBe(false);
  });

  it('waits only so long for notices that never answer, and reports them', async () => {
    vi.useFakeTimers({ toFake: ['Date', 'setTimeout', 'clearTimeout'], now: Date.parse(START) });
    vi.spyOn(services, 'cancelNotifications').mockReturnValueOnce(new Promise(() => {}));
    const reportError = vi.spyOn(services, 'reportError').mockReturnValueOnce();
    await createFolder('progress-photos');
    await actions.startWorkout(plan);
    const done = actions.reset();
    await vi.advanceTimersByTimeAsync(3000);
    await done;
    expect(state().sessions).toEqual([]);
    expect(existsSync(`${documentsFolder}/progress-photos`)).toBe(false);
    expect(reportError).toHaveBeenCalledExactlyOnceWith(expect.any(Error), 'reset_notices');
  });
});
