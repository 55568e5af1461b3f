import { expect, it } from 'vitest';
import { type AppState, STATE_KEYS } from '../state/app-state';
import { initialState } from '../state/initial-state';
import { sampleId, sampleSet } from '../state/samples';
import { isSoundRow, soundState } from '../state/sound-state';
import { applyJob } from './apply-job';

/** Equipment without its fields stops the start of the app, which changes nothing then. */
const SOUND = ['id', 'cloudOwnerId', 'equipment'];

it.each([[null], [5], ['UTC'], [true], [[]], [[null]], [[{}]], [{}], [{ a: null }]])(
  'logs a set, and sends it to the account, though all else holds %j',
  (value) => {
    const fresh: AppState = { ...initialState(), cloudOwnerId: sampleId(7, 1) };
    // Rows are looked at one by one when they are read.
    const read = (key: string, isInRows: boolean) =>
      isInRows && Array.isArray(value) ? value.filter((row) => isSoundRow(key, row)) : value;
    const damage = Object.entries(STATE_KEYS).flatMap(([key, { stored }]) =>
      SOUND.includes(key) ? [] : [[key, read(key, stored === 'rows')]],
    );
    const state = soundState({ ...fresh, ...Object.fromEntries(damage) }, fresh);
    const mutator = (before: AppState) => ({ ...before, sets: [sampleSet(1)] });
    const { operations } = applyJob(state, { mutator, syncChange: true });
    expect(operations.map(({ entityId }) => entityId)).toContain(sampleSet(1).id);
  },
);
