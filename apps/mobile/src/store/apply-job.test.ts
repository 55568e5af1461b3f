/*
 * Checks which operations `applyJob` queues for the account. One test spoils nearly the whole
 * state and still expects a logged set to get through; the other compares changes that the account
 * keeps with one that it doesn't. Both states have an account owner.
 */
import { expect, it } from 'vitest';
import { type AppState, STATE_KEYS } from '../state/app-state';
import { initialState } from '../state/initial-state';
import { sampleId, sampleSet } from '../state/samples';
import { soundState } from '../state/sound-state';
import { applyJob } from './apply-job';

/** Equipment without its fields stops the start of the app, which changes nothing then. */
const SOUND = ['id', 'cloudOwnerId', 'equipment'];
/** Damaged rows don't get so far: each is looked at when it is read. */
const isOfRows = (key: string) => STATE_KEYS[key as keyof AppState].stored === 'rows';

// An inner list holds the arguments of one run: `[[null]]` passes the list `[null]`, while
// `[null]` passes plain null.
it.each([[null], [5], ['UTC'], [true], [[]], [[null]], [[{}]], [{}], [{ a: null }]])(
  'logs a set, and sends it to the account, though all else holds %j',
  (value) => {
    const fresh: AppState = { ...initialState(), cloudOwnerId: sampleId(7, 1) };
    // With 5, fields stored as rows are damaged too; with `[{}]` they are spared, since bad rows
    // are dropped on reading.
    const damaged = Object.keys(STATE_KEYS).filter(
      (key) => !SOUND.includes(key) && !(Array.isArray(value) && isOfRows(key)),
    );
    const damage = damaged.map((key) => [key, value]);
    const state = soundState({ ...fresh, ...Object.fromEntries(damage) }, fresh);
    const mutator = (before: AppState) => ({ ...before, sets: [sampleSet(1)] });
    // Queueing is forced, so the outcome doesn't hang on comparing damaged fields.
    const { operations } = applyJob(state, { mutator, syncChange: true });
    expect(operations.map(({ entityId }) => entityId)).toContain(sampleSet(1).id);
  },
);

it('queues for the account what that keeps, and nothing that only this phone does', () => {
  const state: AppState = { ...initialState(), cloudOwnerId: sampleId(7, 1) };
  const queued = (change: Partial<AppState>, syncChange?: boolean) =>
    applyJob(state, { mutator: (before) => ({ ...before, ...change }), syncChange }).operations;
  expect(queued({ seenTips: ['a'] })).toEqual([]);
  expect(queued({ bodyFacts: { sex: 'female' } }, false)).toEqual([]);
  // The same change as above, now without the flag, gives two operations, the first for the
  // profile.
  expect(queued({ bodyFacts: { sex: 'female' } })).toMatchObject([{ entityType: 'profile' }, {}]);
});
