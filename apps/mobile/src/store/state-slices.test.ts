/*
 * Checks which writes a change of state causes, and that these writes, read back, give the same
 * state again. `stored` saves a first state against an empty snapshot and keeps `next`; a second
 * state is then compared with that, and its writes are checked or read back through `readList` and
 * `assembleState`. No database takes part: rows stay plain objects. Items are compared by
 * identity, so the samples are shared between states, and a spread copy counts as a change even
 * with equal contents.
 */
import fc from 'fast-check';
import { expect, it } from 'vitest';
import { preferencesEntity } from '../domain/cloud/entities';
import { readContents } from '../domain/cloud/snapshots';
import { TRAINING_SETTINGS } from '../state/account-samples.testing';
import type { AppState } from '../state/app-state';
import { initialState } from '../state/initial-state';
import { sampleSet } from '../state/samples';
import {
  assembleState,
  coreOf,
  emptyPersisted,
  hasWrites,
  readList,
  type StoredRow,
  sliceWrites,
} from './state-slices';

type Item = AppState['sets'][number];

const stateOf = (sets: readonly Item[], more: Partial<AppState> = {}) =>
  ({ id: 'me', sets, sessions: [], meals: [], ...more }) as unknown as AppState;

/** The list that the database's answer for these rows of sets makes. */
const setsOf = (rows: readonly StoredRow[]) => {
  // Callers pass rows in the order they were written, in which a moved row keeps its old place.
  // Only `ord` tells the order of the list. The copy is needed because `sort` works in place.
  const inOrder = [...rows].sort((one, other) => one.ord - other.ord);
  const sets = readList({
    kind: 'sets',
    items: `[${inOrder.map(({ payload }) => payload).join()}]`,
    keys: JSON.stringify(inOrder.map(({ key }) => key)),
    ords: JSON.stringify(inOrder.map(({ ord }) => ord)),
  });
  return { sets };
};

const stored = (state: AppState) => sliceWrites(state, emptyPersisted()).next;
const item = (id: string) => ({ id, load: {} }) as Item;
/**
 * The same four objects stand in the lists before and after, so an item that isn't touched is
 * passed over.
 */
const [a, b, c, d] = ['a', 'b', 'c', 'd'].map(item) as [Item, Item, Item, Item];

// Expected writes read `key:ord`. For another order, c keeps its 2 because that is above the start
// of -1; a had 0 and b had 1, which are now too low, so they move to 3 and 4. A removed item
// leaves a gap, and its followers aren't written.
it.each<[string, Item[], Item[], { upserts?: string[]; moves?: string[]; deletes?: string[] }]>([
  ['an added item', [a, b], [a, b, c], { upserts: ['c:2'] }],
  ['a changed item', [a, b, c], [a, { ...b }, c], { upserts: ['b:1'] }],
  ['a removed item', [a, b, c, d], [a, c, d], { deletes: ['b'] }],
  ['an item in front', [a, b], [c, a, b], { upserts: ['c:0'], moves: ['a:1', 'b:2'] }],
  ['two items of one id', [], [a, { ...a }], { upserts: ['a:0', 'a#1:1'] }],
  ['an id like a made-up key', [], [a, { ...a }, item('a#1')], { upserts: ['a:0', 'a#1:1', 'a#1#1:2'] }],
  ['another order', [a, b, c], [c, a, b], { moves: ['a:3', 'b:4'] }],
])('writes no more than %s', (_case, before, after, expected) => {
  const { core, blobs, upserts, moves, deletes } = sliceWrites(stateOf(after), stored(stateOf(before)));
  expect([core, blobs]).toEqual([null, []]);
  expect({
    upserts: upserts.map(({ key, ord }) => `${key}:${ord}`),
    moves: moves.map(({ key, ord }) => `${key}:${ord}`),
    deletes: deletes.map(({ key }) => key),
  }).toEqual({ upserts: [], moves: [], deletes: [], ...expected });
});

it('writes a setting with the core, a large record by itself, and nothing for the same state', () => {
  const state = stateOf([a], { seenTips: ['home'], unit: 'kg' });
  const persisted = stored(state);
  expect(hasWrites(sliceWrites({ ...state }, persisted))).toBe(false);
  expect(sliceWrites({ ...state, unit: 'lb' }, persisted)).toMatchObject({
    core: '{"id":"me","unit":"lb"}',
    blobs: [],
    upserts: [],
  });
  const { seenTips: _seen, ...rest } = state;
  expect(sliceWrites(rest, persisted)).toMatchObject({
    core: null,
    blobs: [{ key: 'seenTips', payload: null }],
  });
});

// An undefined member has to be left out before the comparison. If `largeMode` counted, both cores
// would have three keys, the undefined one would equal the missing `theme`, and the removed theme
// would stay stored.
it('forgets a removed setting, also when another one was emptied in the same go', () => {
  const persisted = stored(stateOf([], { theme: 'light', unit: 'kg' }));
  const { theme: _theme, ...rest } = stateOf([], { unit: 'kg' });
  const emptied = { ...rest, largeMode: undefined } as unknown as AppState;
  expect(sliceWrites(emptied, persisted).core).toBe('{"id":"me","unit":"kg"}');
});

it('moves a key that an earlier version stored in another way', () => {
  const core = { id: 'me', seenTips: ['home'], meals: [a] };
  const { state, persisted } = assembleState(core, [{ key: 'theme', payload: '"light"' }])({});
  expect(state).toMatchObject({ theme: 'light', seenTips: ['home'], meals: [a] });
  // The snapshot keeps the core and records as they were found, not where they belong today. So
  // one save writes the core without `seenTips` and `meals`, stores these in their new places, and
  // deletes the old record of `theme`.
  expect(sliceWrites(state, persisted)).toMatchObject({
    core: '{"id":"me","theme":"light"}',
    blobs: [
      { key: 'seenTips', payload: '["home"]' },
      { key: 'theme', payload: null },
    ],
    upserts: [{ kind: 'meals', key: 'a' }],
  });
});

it('brings an old form into that of today, whether it was stored here or comes from the account', () => {
  const fresh = initialState();
  const careMode = TRAINING_SETTINGS.careMode(1);
  const today = { ...fresh, profile: { ...fresh.profile, careMode } };
  const areas = [...careMode.areas, 'pelvic_floor'];
  const old = { ...today, profile: { ...today.profile, careMode: { ...careMode, areas } } } as AppState;
  const { state, persisted } = assembleState(coreOf(old), [])({});
  expect(state.profile).toEqual(today.profile);
  // The snapshot remembers the profile as it was stored, and the upgraded one is another object.
  // That difference is what gets the new form written by the next save.
  expect(hasWrites(sliceWrites(state, persisted))).toBe(true);
  const sent = readContents('preferences', preferencesEntity(old).payload);
  expect(sent?.snapshot.profile).toEqual(today.profile);
});

it('brings rows to any list by what it writes, however often the list changes', () => {
  const ids = fc.constantFrom('a', 'b', 'c', 'd', 'e', 'a#1');
  const pool = new Map<string, Item>();
  // One object for each id and copy: `b1` is the same item in every version, while `b2` is another
  // item with the id `b`. Without the pool, unchanged items would look replaced and moves would
  // hardly be tried.
  const pooled = (key: string) => pool.get(key) ?? pool.set(key, item(key.slice(0, -1))).get(key);
  const lists = fc.array(fc.array(fc.tuple(ids, fc.constantFrom('1', '2')), { maxLength: 8 }), {
    maxLength: 6,
  });
  fc.assert(
    fc.property(lists, (versions) => {
      let persisted = emptyPersisted();
      const rows = new Map<string, StoredRow>();
      for (const version of versions) {
        const sets = version.map(([id, copy]) => pooled(id + copy) as Item);
        const writes = sliceWrites(stateOf(sets), persisted);
        // `rows` plays the database table. A move carries no payload, so its row must be there
        // already and keeps what it holds.
        for (const row of writes.upserts) rows.set(row.key, row);
        for (const { key, ord } of writes.moves) rows.set(key, { ...(rows.get(key) as StoredRow), ord });
        for (const { key } of writes.deletes) rows.delete(key);
        persisted = writes.next;
        // Rows are read back by `ord` alone, so two rows with one number would leave their order
        // open.
        expect(new Set([...rows.values()].map(({ ord }) => ord)).size).toBe(rows.size);
        expect(assembleState({}, [])(setsOf([...rows.values()])).state.sets).toEqual(sets);
      }
    }),
  );
});

it('finds nothing to write in what it has just read', () => {
  const { core, upserts } = sliceWrites(stateOf([sampleSet(1), sampleSet(2)]), emptyPersisted());
  const { state, persisted } = assembleState(JSON.parse(core ?? ''), [])(setsOf(upserts));
  expect(hasWrites(sliceWrites(state, persisted))).toBe(false);
});
