/*
 * Pins down the table of state keys and the mending of a stored state that is built on it. The
 * damaged states are fresh ones with wrong values spread over them, cast because the types would
 * refuse them. `soundState` gets such a state with a fresh one to draw on, while `upgradedPart`
 * and `soundRowOf` deal with the rows of a single key.
 */
import { expect, it } from 'vitest';
import { type AppState, STATE_KEYS } from './app-state';
import { identityKeys } from './identity';
import { initialState } from './initial-state';
import { sampleSession } from './samples';
import { soundRowOf, soundState, upgradedPart } from './sound-state';
import { stateKeys } from './state-key';

type Part = { readonly weeks?: number; readonly names: readonly string[] };

it('has an entry for every key, of its very kind', () => {
  expect(STATE_KEYS).toMatchObject(identityKeys.keys);
  expect(Object.keys(initialState()).filter((key) => !(key in STATE_KEYS))).toEqual([]);
  // The type check does the work from here on: a directive that finds no error below it is an
  // error itself, so a looser `stateKeys` fails to compile.
  stateKeys<Part>({ weeks: { kind: 'number?' }, names: { kind: 'texts' } });
  // @ts-expect-error A key without an entry.
  stateKeys<Part>({ names: { kind: 'texts' } });
  // @ts-expect-error An optional key as a required one.
  stateKeys<Part>({ weeks: { kind: 'number' }, names: { kind: 'texts' } });
  // @ts-expect-error A list as a text.
  stateKeys<Part>({ weeks: { kind: 'number?' }, names: { kind: 'text' } });
});

it('leaves out what is of another kind, and puts a fresh value where one must be', () => {
  const fresh = initialState();
  // Identity, not equality: a sound state must come back as the same object, or the store would
  // see a change at every start.
  expect(soundState(fresh, initialState())).toBe(fresh);
  const weight = { id: 'a', date: '2026-03-01T10:00:00.000Z', kg: 80 };
  // `cloudOwnerId`, `allergies`, `nutritionEnabled` and the missing `targets` are required, so
  // they come from `fresh`; optional keys of a wrong kind vanish. Of the three bodyweights only
  // the record stays, and a key without an entry passes through.
  const { targets: _missing, ...damaged } = {
    ...fresh,
    cloudOwnerId: 5,
    bodyweights: [weight, null, 80],
    syncWarnings: 'all',
    allergies: { milk: true },
    nutritionEnabled: 'yes',
    liftGoals: [],
    changedByCoach: { was: {}, became: {}, earlier: {} },
    ofALaterVersion: { kept: true },
  };
  const sound = soundState(damaged as unknown as AppState, fresh);
  expect(sound).toEqual({ ...fresh, bodyweights: [weight], liftGoals: [], ofALaterVersion: { kept: true } });
});

it('fills in what a record that must be there lacks, and keeps the rest', () => {
  const fresh = initialState();
  const { availability, ...rest } = fresh.equipment;
  const damaged = { ...fresh, equipment: { ...rest, availability: null, name: 'Home' }, profile: {} };
  const sound = soundState(damaged as unknown as AppState, fresh);
  expect(sound.equipment).toEqual({ ...rest, availability, name: 'Home' });
  expect(sound.profile.weeklyTargets).toEqual(fresh.profile.weeklyTargets);
});

it('keeps the workouts of early versions, which had no titles', () => {
  const today = sampleSession(1);
  const { title: _title, ...early } = { ...today.plan, focus: 'upper' };
  // The `null` is still in the list after the upgrade; it's `soundRowOf` that turns it down.
  const read = upgradedPart('sessions', [today, { ...today, plan: early }, null]) as (typeof today)[];
  expect(read[0]).toBe(today);
  expect(read[1]?.plan.title.en).toBe('Upper body');
  expect(read.map(soundRowOf('sessions'))).toEqual([true, true, false]);
});
