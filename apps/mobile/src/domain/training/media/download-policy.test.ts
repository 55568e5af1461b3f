/*
 * Exercises the rules behind media downloads as plain functions, without a network or a file
 * system. Two table rows, one with a small clip and one without, serve nearly all the cases, so
 * the expected paths and byte counts can be worked out from them. The cases follow a file's life:
 * what a connection permits, which clip is picked, what the view offers, where the file is and in
 * which order it is fetched, and finally what is deleted.
 */
import { describe, expect, it } from 'vitest';
import { manifestHasVersion, mediaMapVersion, mediaUrlFor } from './download-host';
import { downloadQueue, weekDownloadPlan } from './download-jobs';
import { DEFAULT_MEDIA_PREFS, pickMotion, remoteClipView } from './download-policy';
import { upcomingExerciseIds } from './download-upcoming';
import { evictions, pinnedPaths } from './media-store-rules';
import {
  type Connection,
  isUnmetered,
  mayAutoplayRemote,
  mayDownload,
  mayRunUserDownload,
} from './network-rules';

/**
 * This row has no small clip, so the full one is picked on every connection.
 */
const a = { still: 's.webp', motion: 'm.mp4', stillBytes: 10, motionBytes: 20 };
const b = {
  still: 'b.webp',
  motion: 'b.mp4',
  stillBytes: 3,
  motionBytes: 4,
  motionSmall: 'bs.mp4',
  motionSmallBytes: 2,
};
const remote = { a, b };
const prefs = DEFAULT_MEDIA_PREFS;
/**
 * Opens both switches, since downloads ahead of time and autoplay are allowed by separate
 * preferences.
 */
const generous = { ...prefs, mobileData: true, autoplayCellular: true };
const savingCellular = { kind: 'cellular', dataSaver: true } as const;
const have = new Set<string>();
const paths = (jobs: readonly { path: string }[]) => jobs.map(({ path }) => path);

describe('what a connection allows', () => {
  // The columns after the connection are: unmetered, allowed with the default preferences, allowed
  // with both switches on, and allowed for a download that the user starts with mobile data
  // permitted. An unknown connection counts as metered, while a null answer about Wi-Fi doesn't.
  // Data saver overrules the switches, but not the user's own download.
  it.each<[Connection, unmetered: boolean, byItself: boolean, ifAllowed: boolean, userDownload: boolean]>([
    ['none', false, false, false, false],
    ['wifi', true, true, true, true],
    [{ kind: 'wifi', metered: null, dataSaver: null }, true, true, true, true],
    [{ kind: 'wifi', metered: true }, false, false, true, true],
    [{ kind: 'wifi', dataSaver: true }, false, false, false, true],
    ['cellular', false, false, true, true],
    [savingCellular, false, false, false, true],
    ['unknown', false, false, true, true],
  ])('%j', (connection, unmetered, byItself, ifAllowed, userDownload) => {
    expect(isUnmetered(connection)).toBe(unmetered);
    for (const may of [mayDownload, mayAutoplayRemote]) {
      expect([may(connection, prefs), may(connection, generous)]).toEqual([byItself, ifAllowed]);
    }
    expect(mayRunUserDownload(connection, true)).toBe(userDownload);
    // Without that permission, the user's own download needs an unmetered connection.
    expect(mayRunUserDownload(connection, false)).toBe(unmetered);
  });

  it('decides on the size of a clip', () => {
    expect(pickMotion(b, 'wifi')).toEqual({ path: 'b.mp4', bytes: 4 });
    expect(pickMotion(b, 'unknown')).toEqual({ path: 'bs.mp4', bytes: 2 });
    expect(pickMotion(a, 'cellular')).toEqual({ path: 'm.mp4', bytes: 20 });
  });
});

describe('remoteClipView', () => {
  // Lists the actions that are on, in a fixed order, and then the note; `[null]` therefore means
  // that there is nothing to do or say.
  const view = (change: Partial<Parameters<typeof remoteClipView>[0]>) => {
    const { fetch, tapToPlay, retry, note } = remoteClipView({
      remote: true,
      connection: { kind: 'wifi' },
      prefs,
      status: 'idle',
      requested: false,
      motionAllowed: true,
      ...change,
    });
    const actions = { fetch, tapToPlay, retry };
    return [...Object.entries(actions).flatMap(([name, isOn]) => (isOn ? [name] : [])), note];
  };
  const cellular = { kind: 'cellular' } as const;

  // Where several conditions hold, the order of the checks decides. Offline comes before a
  // failure, so the note says "offline" although retry stays on. Wi-Fi without motion has no note,
  // because the connection isn't what holds the clip back.
  it.each<[string, Parameters<typeof view>[0], unknown[]]>([
    ['nothing to fetch', { remote: false, connection: { kind: 'none' } }, [null]],
    ['it has arrived', { status: 'ready' }, [null]],
    ['offline', { connection: { kind: 'none' } }, ['offline']],
    ['offline after a failure', { connection: { kind: 'none' }, status: 'error' }, ['retry', 'offline']],
    ['it is coming', { status: 'loading' }, ['loading']],
    ['it failed', { status: 'error' }, ['retry', 'error']],
    ['Wi-Fi', {}, ['fetch', 'loading']],
    ['Wi-Fi, but no motion now', { motionAllowed: false }, ['tapToPlay', null]],
    ['mobile data', { connection: cellular }, ['tapToPlay', 'tapOnData']],
    ['mobile data, asked for', { connection: cellular, requested: true }, ['fetch', 'loading']],
    ['mobile data, allowed', { connection: cellular, prefs: generous }, ['fetch', 'loading']],
    ['data saver', { connection: savingCellular, prefs: generous }, ['tapToPlay', 'dataSaver']],
  ])('%s', (_case, change, expected) => {
    expect(view(change)).toEqual(expected);
  });
});

describe('the media host', () => {
  // Outer spaces and the slashes where base and path meet are dropped, so that one slash joins
  // them. Segments are encoded one by one, which keeps the slashes between them.
  it.each([
    [undefined, 'x', null],
    ['  ', 'x', null],
    ['https://host.example', '', null],
    [' https://host.example/media// ', '/v3/clips/a b.mp4', 'https://host.example/media/v3/clips/a%20b.mp4'],
  ])('%j has %j at %j', (base, path, url) => {
    expect(mediaUrlFor(base, path)).toBe(url);
  });

  it('is asked for a table by its fingerprint', () => {
    // The literal hashes pin the text that is hashed: another field order or separator would
    // change the versions, and a manifest that lists the earlier ones would no longer match.
    expect(mediaMapVersion({})).toBe('811c9dc5');
    expect(mediaMapVersion({ a })).toBe('274a8fd8');
    // Keys are sorted before hashing, so the order in which a table is written doesn't matter.
    expect(mediaMapVersion({ b, a })).toBe('7dc29e84');
    expect(manifestHasVersion({ maps: { '7dc29e84': {} } }, '7dc29e84')).toBe(true);
    // An inherited property name must not pass for a listed version.
    expect(manifestHasVersion({ maps: {} }, 'toString')).toBe(false);
    // Null means that the manifest can't tell, as opposed to false, which means that it lists
    // other versions.
    for (const manifest of [null, 'text', {}, { maps: ['7dc29e84'] }]) {
      expect(manifestHasVersion(manifest, '7dc29e84')).toBeNull();
    }
  });
});

describe('downloadQueue', () => {
  const queue = (change: Partial<Parameters<typeof downloadQueue>[0]>) =>
    paths(
      downloadQueue({ upcomingSpecs: ['b', 'lost', 'b'], remote, have, network: 'wifi', prefs, ...change }),
    );

  it('has what is coming first, each file once', () => {
    expect(queue({})).toEqual(['b.mp4', 'b.webp']);
    expect(queue({ have: new Set(['b.mp4']) })).toEqual(['b.webp']);
    // The stills of the whole table come last; b.webp is among them, but was already queued for
    // the coming exercise.
    expect(queue({ prefs: { ...prefs, allStills: true } })).toEqual(['b.mp4', 'b.webp', 's.webp']);
  });

  it('has small clips on mobile data, and nothing that the user did not allow', () => {
    expect(queue({ network: 'cellular' })).toEqual([]);
    expect(queue({ network: savingCellular, prefs: generous })).toEqual([]);
    // Stills of the whole table need an unmetered connection as well, so s.webp is left out even
    // where mobile data is allowed.
    const allowed = { ...generous, allStills: true };
    expect(queue({ network: 'cellular', prefs: allowed })).toEqual(['bs.mp4', 'b.webp']);
  });
});

it('plans the download of a week', () => {
  const specs = ['b', 'a', 'b', 'lost'];
  // The repeated key and the one without a row drop out, leaving two movements. Their files come
  // to 4 + 3 + 20 + 10 = 37 bytes; just the still of 10 is missing, so one movement of the two is
  // ready.
  const plan = weekDownloadPlan({ specs, remote, have: new Set(['b.mp4', 'b.webp', 'm.mp4']) });
  expect(plan).toEqual({
    jobs: [{ spec: 'a', kind: 'still', path: 's.webp', bytes: 10, pinned: true }],
    movements: 2,
    ready: 1,
    bytesToGet: 10,
    bytesAll: 37,
  });
  expect(paths(weekDownloadPlan({ specs: ['b'], remote, have, connection: 'cellular' }).jobs)).toEqual([
    'bs.mp4',
    'b.webp',
  ]);
});

it('expects the exercises of the plans, of the last weeks, and those that the user likes', () => {
  const plan = (...ids: string[]) => ({ blocks: ids.map((exerciseId) => ({ exerciseId })) });
  const session = (startedAt: string, id: string) => ({ startedAt, plan: plan(id) });
  // The window includes a session of exactly 28 days ago and excludes one a millisecond older.
  // Times are compared as instants: 23:00 at -02:00 is 01:00 UTC on the next day, hence later than
  // 00:30, though its text sorts earlier. An unreadable time, an empty id and a missing plan are
  // passed over, and a repeated id keeps its first place.
  const ids = upcomingExerciseIds({
    now: '2026-03-29T10:00:00.000Z',
    plans: [undefined, plan('today', 'squat')],
    sessions: [
      session('2026-03-01T10:00:00.000Z', 'four weeks ago'),
      session('2026-03-01T09:59:59.999Z', 'too long ago'),
      session('2026-03-28T23:00:00.000-02:00', 'last'),
      session('2026-03-29T00:30:00.000Z', 'the one before'),
      session('not a time', 'never'),
    ],
    locked: ['locked', ''],
    favorites: ['squat', 'favourite'],
    routines: [plan('routine')],
  });
  expect(ids).toEqual([
    'today',
    'squat',
    'last',
    'the one before',
    'four weeks ago',
    'locked',
    'favourite',
    'routine',
  ]);
});

describe('evictions', () => {
  const file = (path: string, lastUsed: number, bytes = 10) => ({ path, lastUsed, bytes });
  const files = [file('old table', 9), file('new', 3), file('b', 1), file('a', 1), file('kept', 0, 1000)];
  const live = new Set(['new', 'a', 'b', 'kept']);

  // A file outside the live set goes first, although it is pinned and the most recently used. The
  // pinned 1000 bytes don't count against the cap: the other three files make 30, which fits the
  // first row, and a cap of 29 costs one more. Equal times are settled by path, so "a" goes before
  // "b".
  it.each([
    [30, ['old table']],
    [29, ['old table', 'a']],
    [10, ['old table', 'a', 'b']],
    [0, ['old table', 'a', 'b', 'new']],
  ])('under a cap of %i bytes deletes the least used first', (capBytes, expected) => {
    expect(evictions({ files, live, pinned: new Set(['kept', 'old table']), capBytes })).toEqual(expected);
  });

  it('keeps both sizes of a coming clip', () => {
    // The size that was fetched depended on the connection at that time, so either file may be the
    // one on the phone.
    expect([...pinnedPaths(['b', 'lost', 'a'], remote)]).toEqual([
      'b.mp4',
      'b.webp',
      'bs.mp4',
      'm.mp4',
      's.webp',
    ]);
  });
});
