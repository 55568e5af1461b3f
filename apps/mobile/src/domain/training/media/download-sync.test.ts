// @vitest-environment jsdom
import { afterAll, afterEach, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { removeDocuments } from '../../../device/files.testing';
import { createMedia } from './create-media';
import { DEFAULT_MEDIA_PREFS, type RemoteTable } from './download-policy';
import { KELTO_V3_REMOTE } from './kelto-v3-remote';
import { type MediaHost, startMediaHost } from './media-host.testing';

const MANIFEST = 'v3/manifest.json';
const DAY_MS = 86_400_000;
const prefs = DEFAULT_MEDIA_PREFS;
/**
 * Twelve keys are enough for six batches of two, so a pass that gives up early can be told from
 * one that ran through.
 */
const specs = Object.keys(KELTO_V3_REMOTE).slice(0, 12);
/**
 * Has the order of specs, so clips[i] is the file of specs[i] and the tests can check the order of
 * transfers by index.
 */
const clips = specs.map((spec) => KELTO_V3_REMOTE[spec]?.motion ?? '');
const stills = new Set(Object.values(KELTO_V3_REMOTE).map(({ still }) => still));

let host: MediaHost;
beforeAll(async () => {
  host = await startMediaHost();
});
afterAll(() => host.stop());
beforeEach(() => {
  // The apps of earlier tests still listen to the last one.
  connection = new EventTarget();
  // Being configurable lets each test put a new connection in place of the last; a second
  // defineProperty would throw otherwise.
  Object.defineProperty(navigator, 'connection', { value: connection, configurable: true });
  connect('wifi');
});
afterEach(() => {
  host.reset();
  removeDocuments();
});

/** The media of the app after a start. As in the app, the stills are built in. */
const startApp = (remote: RemoteTable = KELTO_V3_REMOTE, baseUrl = host.url) =>
  createMedia(baseUrl, remote, stills);

/** The browser is on another network from now on, and tells so. */
function connect(type: 'wifi' | 'cellular' | 'none', saveData = false): void {
  Object.defineProperty(navigator, 'onLine', { value: type !== 'none', configurable: true });
  Object.assign(connection, { type, saveData });
  // Comes after the values are set, since a listener that reads them during the event must find
  // the new network.
  connection.dispatchEvent(new Event('change'));
}
/**
 * Declared below the hooks that assign it, which works because they run only after the whole
 * module has been evaluated.
 */
let connection: EventTarget;

const openAgain = () => document.dispatchEvent(new Event('visibilitychange'));
/**
 * The manifest is asked for on its own schedule, so it is kept out of the lists of clips that the
 * tests compare.
 */
const fetched = () => host.requests.filter((path) => path !== MANIFEST);
const asked = () => host.requests.length - fetched().length;

describe('what is coming', () => {
  it('is fetched on Wi-Fi, as far as it is missing, and then stays whatever the cap', async () => {
    const app = startApp();
    await app.fetchMedia(clips[1] ?? '', 0);
    await app.syncMedia({ upcomingSpecs: specs.slice(0, 3), prefs: { ...prefs, capMb: 0 } });
    // Clip 1 was there before the sync, so only clips 0 and 2 are added, in the order of the
    // request.
    expect(fetched()).toEqual([clips[1], clips[0], clips[2]]);
    // With a cap of 0 all three files survive, because files of coming exercises don't count as
    // cache.
    expect(app.mediaUsage()).toMatchObject({ files: 3, cacheBytes: 0 });

    await app.syncMedia({ upcomingSpecs: specs.slice(2, 4), prefs: { ...prefs, capMb: 0 } });
    // Clips 0 and 1 are no longer coming and fall to the cap of 0. Clip 2 is in both requests and
    // stays; clip 3 is new.
    expect(clips.filter(app.hasMedia)).toEqual([clips[2], clips[3]]);
  });

  it('comes over mobile data only if the user allows it', async () => {
    connect('cellular');
    const app = startApp();
    const upcomingSpecs = specs.slice(0, 2);
    await app.syncMedia({ upcomingSpecs, prefs });
    // The data saver outweighs the user's permission: mobileData is true here, and still nothing
    // is fetched.
    connect('cellular', true);
    await app.syncMedia({ upcomingSpecs, prefs: { ...prefs, mobileData: true } });
    expect(fetched()).toEqual([]);
    connect('cellular');
    await app.syncMedia({ upcomingSpecs, prefs: { ...prefs, mobileData: true } });
    expect(fetched()).toHaveLength(2);
  });

  it('changes while it is fetched: the newest wish counts, before the next files', async () => {
    const app = startApp();
    const release = host.hold();
    const first = app.syncMedia({ upcomingSpecs: specs.slice(0, 6), prefs });
    // Six files are wanted, but a batch has two, so the held host sees just two requests until it
    // lets go.
    await vi.waitFor(() => expect(fetched()).toHaveLength(2));
    const second = app.syncMedia({ upcomingSpecs: specs.slice(6, 8), prefs });
    // Takes the place of the second request, which is still waiting; the files of specs 6 and 7
    // are therefore not fetched.
    const third = app.syncMedia({ upcomingSpecs: specs.slice(10, 12), prefs });
    const seen: boolean[] = [];
    app.subscribePrefetch(() => seen.push(app.hasPrefetched(specs.slice(10, 12))));
    release();
    await Promise.all([first, second, third]);
    // Watchers are told once, when the last pass has ended, and by then specs 10 and 11 count as
    // tried. All twelve together don't, as only the newest request is recorded.
    expect([seen, app.hasPrefetched(specs)]).toEqual([[true], false]);
    expect(fetched()).toEqual([clips[0], clips[1], clips[10], clips[11]]);
  });

  it('is given up after five failures, until the network changes', async () => {
    const app = startApp();
    host.cut(() => true);
    await app.syncMedia({ upcomingSpecs: specs, prefs });
    // Failures are counted after each batch of two: 2, 4, then 6, which reaches the limit of five.
    // So six requests go out, not five.
    expect(fetched()).toHaveLength(6);

    app.watchNetworkForMedia();
    // Starting to watch repeats the last request with a fresh count of failures, which adds six
    // more: 6 + 6 = 12.
    await vi.waitFor(() => expect(fetched()).toHaveLength(12));
    // True though no clip has arrived: it tells that the files were tried, not that they are
    // there.
    await vi.waitFor(() => expect(app.hasPrefetched(specs)).toBe(true));

    host.reset();
    // A report of the network as it was is no change.
    connect('wifi');
    // Leaves a wrongly started pass time to reach the host; without the wait the empty list would
    // prove nothing.
    await new Promise((resolve) => setTimeout(resolve, 20));
    expect(fetched()).toEqual([]);
    connect('none');
    await vi.waitFor(() => expect(app.connectionSnapshot().kind).toBe('none'));
    // The pass without a network has to end first, so that the false below can only come from the
    // change of connection.
    await vi.waitFor(() => expect(app.hasPrefetched(specs)).toBe(true));
    // Over the new connection nothing has been tried, from the moment on which it is known.
    const settled: boolean[] = [];
    app.subscribeConnection(() => settled.push(app.hasPrefetched(specs)));
    connect('wifi');
    await vi.waitFor(() => expect(clips.every(app.hasMedia)).toBe(true));
    // One call of the watcher, and at that moment the last pass still belongs to the old
    // connection, so it no longer counts.
    expect(settled).toEqual([false]);
  });

  it('is remembered, but not fetched, without a host', async () => {
    const app = startApp(KELTO_V3_REMOTE, '');
    await app.syncMedia({ upcomingSpecs: specs, prefs: { ...prefs, capMb: 150 } });
    // syncMedia stores the preferences before it looks whether media is configured, so the cap of
    // 150 is kept although it returns early.
    expect([host.requests, app.mediaPrefsSnapshot().capMb]).toEqual([[], 150]);
  });
});

describe("the host's list", () => {
  it('has the files of this build', async () => {
    const app = startApp();
    app.watchNetworkForMedia();
    await vi.waitFor(() => expect(asked()).toBe(1));
    await app.syncMedia({ upcomingSpecs: specs.slice(0, 2), prefs });
    expect([app.mediaConfigured(), app.mediaServerMissingBuild()]).toEqual([true, false]);
  });

  it('turns clips off for an app that it lacks the files of', async () => {
    const [spec = ''] = specs;
    // A table with one key has another version than the full one, so the host's manifest doesn't
    // list it.
    const app = startApp({ [spec]: KELTO_V3_REMOTE[spec] } as RemoteTable);
    let changes = 0;
    app.subscribeMedia(() => {
      changes += 1;
    });
    app.watchNetworkForMedia();
    await vi.waitFor(() => expect(app.mediaServerMissingBuild()).toBe(true));
    await app.syncMedia({ upcomingSpecs: [spec], prefs });
    expect((await app.startWeekDownload([spec], false)).state).toBe('failed');
    openAgain();
    // In order: clips are off, watchers heard of it once, no clip was requested, and the return to
    // the app didn't ask for the manifest again.
    expect([app.mediaConfigured(), changes, fetched(), asked()]).toEqual([false, 1, [], 1]);
  });

  it('is asked for until there is an answer', async () => {
    connect('none');
    const app = startApp();
    app.watchNetworkForMedia();
    await vi.waitFor(() => expect(app.connectionSnapshot().kind).toBe('none'));
    expect(asked()).toBe(0);
    host.cut(() => true);
    connect('wifi');
    await vi.waitFor(() => expect(asked()).toBe(1));
    host.cut(() => false);
    // The return is repeated because a check that is still under way blocks a new one until its
    // failure has been handled. Once the second request is out, further returns add none.
    await vi.waitFor(() => {
      openAgain();
      expect(asked()).toBe(2);
    });
    // Time for the manifest's answer to arrive; the return after it must then find the question
    // settled.
    await new Promise((resolve) => setTimeout(resolve, 50));
    openAgain();
    // The response to a return awaits the connection before it could ask, so the test waits for
    // the same thing before it counts.
    await app.currentConnection();
    expect(asked()).toBe(2);
  });
});

describe('the download of a week', () => {
  const week = specs.slice(0, 4);

  it('waits for Wi-Fi, or until the user allows mobile data', async () => {
    connect('cellular');
    const app = startApp();
    // Without this nothing would resume the waiting download when the network changes.
    app.watchNetworkForMedia();
    expect((await app.startWeekDownload(week, false)).state).toBe('waiting');
    connect('cellular', true);
    await vi.waitFor(() => expect(app.connectionSnapshot().dataSaver).toBe(true));
    expect([app.weekDownloadProgress().state, fetched()]).toEqual(['waiting', []]);
    app.setWeekDownloadMobileData(true);
    // The user's permission holds even with the data saver on, unlike for files that are fetched
    // ahead.
    await vi.waitFor(() => expect(app.weekDownloadProgress()).toMatchObject({ state: 'done', done: 4 }));

    // The new start passes false, which ends the permission given for the download before.
    expect((await app.startWeekDownload(specs.slice(4, 6), false)).state).toBe('waiting');
    connect('wifi');
    await vi.waitFor(() => expect(app.weekDownloadProgress()).toMatchObject({ state: 'done', done: 2 }));
  });

  it('keeps its files for eight days, those that were there too', async () => {
    const app = startApp();
    // Nothing is coming, so only the week's own pins can protect the files from the cap below.
    await app.syncMedia({ upcomingSpecs: [], prefs });
    await app.fetchMedia(clips[0] ?? '', 0);
    expect(app.weekDownloadSummary(week)).toMatchObject({ movements: 4, ready: 1 });
    const { state, total, bytesDone, bytesTotal } = await app.startWeekDownload(week, false);
    // Clip 0 is already there, which leaves 4 - 1 = 3 files to fetch.
    expect([state, total, bytesDone]).toEqual(['done', 3, bytesTotal]);
    expect((await app.startWeekDownload(week, false)).state).toBe('done');
    app.setMediaPrefs({ ...prefs, capMb: 0 });
    // Clip 0 was not part of the transfer, yet it outlives a cap of 0 because the start pins the
    // whole week.
    expect(app.mediaUsage()).toMatchObject({ files: 4, cacheBytes: 0 });

    // Only Date is faked, so timers and promises go on as usual. Counting from now puts the clock
    // at or past the end of every pin set above.
    vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 8 * DAY_MS });
    app.evictNow();
    vi.useRealTimers();
    expect(app.mediaUsage().files).toBe(0);
  });

  it('shares each transfer with views and with what is fetched ahead', async () => {
    const app = startApp();
    const release = host.hold();
    const all = [
      app.syncMedia({ upcomingSpecs: week, prefs }),
      app.startWeekDownload(week, false),
      app.fetchMedia(clips[0] ?? '', 0),
    ];
    await vi.waitFor(() => expect(fetched()).toHaveLength(2));
    release();
    await Promise.all(all);
    // Nine wishes, 4 + 4 + 1, lead to four transfers. Both sides are sorted because the three
    // callers may interleave.
    expect(fetched().sort()).toEqual(clips.slice(0, 4).sort());
  });

  it('ends when the downloads are cleared, and tries again what failed', async () => {
    const app = startApp();
    host.cut((path) => path === clips[2]);
    expect(await app.startWeekDownload(week, false)).toMatchObject({ state: 'failed', done: 3, failed: 1 });
    const release = host.hold();
    const retry = app.retryWeekDownload();
    await vi.waitFor(() => expect(app.weekDownloadProgress().state).toBe('running'));
    // Clears while the retry is held at the host, so the download is still running when it is
    // cancelled; the release then lets the open request end.
    await app.clearDownloadedMedia();
    release();
    expect((await retry).state).toBe('cancelled');
  });
});
