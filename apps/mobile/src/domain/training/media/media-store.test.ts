// @vitest-environment jsdom
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { afterAll, afterEach, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { removeDocuments } from '../../../device/files.testing';
import { mediaFolder } from '../../../device/media-files.testing';
import { createMedia } from './create-media';
import { DEFAULT_MEDIA_PREFS } from './download-policy';
import { KELTO_V3_REMOTE } from './kelto-v3-remote';
import { type MediaHost, startMediaHost } from './media-host.testing';

let host: MediaHost;
beforeAll(async () => {
  host = await startMediaHost();
});
afterAll(() => host.stop());
beforeEach(() => {
  // The index follows two seconds later. The time of the server and of the files goes on as always.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'] });
});
// Each test must leave the shared host as it found it: a cut or hold left over would break the
// requests of the next test, and old paths would spoil its count.
afterEach(() => {
  vi.useRealTimers();
  host.reset();
  removeDocuments();
});

/** The media of the app after a start. */
const startApp = (baseUrl = host.url) => createMedia(baseUrl, KELTO_V3_REMOTE, new Set());

/**
 * The first four entries of the table. The cast tells the compiler that there are that many, which
 * the mapped array can't show.
 */
const [A, B, C, D] = Object.entries(KELTO_V3_REMOTE).map(([key, { motion, motionBytes }]) => ({
  key,
  path: motion,
  bytes: motionBytes,
})) as [Clip, Clip, Clip, Clip];
type Clip = { readonly key: string; readonly path: string; readonly bytes: number };

const onDisk = ({ path }: Clip) => join(mediaFolder, path);
const indexFile = join(mediaFolder, 'index.json');
/**
 * Reads the disk and not the memory of an app, so it throws until an index has been saved.
 */
const index = () => JSON.parse(readFileSync(indexFile, 'utf8'));

describe('a clip', () => {
  it('is fetched once, however many ask, and then plays without a network', async () => {
    const app = startApp();
    const seen: string[] = [];
    // Notes version and status at each call. The second caller joins the transfer under way, so it
    // adds no entry of its own to the two expected below.
    app.subscribeMedia(() => seen.push(`${app.mediaVersion()} ${app.mediaFetchStatus(A.path)}`));
    const addresses = await Promise.all([app.fetchMedia(A.path, A.bytes), app.fetchMedia(A.path, A.bytes)]);
    expect(addresses).toEqual([`file://${onDisk(A)}`, `file://${onDisk(A)}`]);
    expect(host.requests).toEqual([A.path]);
    expect(seen).toEqual(['1 loading', '2 ready']);
    // An MP4 file names its first box in bytes 4 to 7, so this tells a real clip from an error
    // page.
    expect(readFileSync(onDisk(A)).subarray(4, 8).toString()).toBe('ftyp');

    // The index reaches the disk 2000 ms after the change. Without this step the next app would
    // find no index and delete the clip as uncounted.
    vi.advanceTimersByTime(2000);
    const offline = startApp('');
    expect(offline.mediaConfigured()).toBe(false);
    expect(offline.mediaLocalUri(A.path)).toBe(addresses[0]);
    // Without a server the fetch gives null at once: B stays idle rather than failed, and the
    // version stays 0 since nothing changed for views.
    expect(await offline.fetchMedia(B.path, B.bytes)).toBeNull();
    expect([offline.mediaFetchStatus(B.path), offline.mediaVersion()]).toEqual(['idle', 0]);
  });

  // The first case is told one byte more than the server sends, so the size check fails after a
  // full download. In the second the host destroys the connection instead of answering.
  it.each<[string, number, () => void]>([
    ['of another size', A.bytes + 1, () => {}],
    ['that breaks off', A.bytes, () => host.cut(() => true)],
  ])('%s leaves nothing but its mark, which the next try clears', async (_case, bytes, spoil) => {
    const app = startApp();
    spoil();
    expect(await app.fetchMedia(A.path, bytes)).toBeNull();
    expect(app.mediaFetchStatus(A.path)).toBe('error');
    // The folder was made before the download, so it exists and is empty: the .part file is
    // deleted on failure, and nothing was moved to the final path.
    expect(readdirSync(join(mediaFolder, 'v3/clips'))).toEqual([]);
    host.reset();
    const release = host.hold();
    // A size of 0 switches the size check off. The usage below must still show A.bytes, which can
    // then only come from measuring the file.
    const retry = app.fetchMedia(A.path, 0);
    expect(app.mediaFetchStatus(A.path)).toBe('loading');
    release();
    expect(await retry).not.toBeNull();
    expect(app.mediaUsage()).toMatchObject({ files: 1, bytes: A.bytes });
  });
});

describe('the index', () => {
  it('follows views to the disk once in two seconds', async () => {
    const app = startApp();
    await app.fetchMedia(A.path, A.bytes);
    vi.advanceTimersByTime(2000);
    const saved = index()[A.path].lastUsed;

    vi.advanceTimersByTime(5000);
    const laterMs = [1, 2, 3].map(() => {
      app.mediaLocalUri(A.path);
      vi.advanceTimersByTime(900);
      return index()[A.path].lastUsed - saved;
    });
    // Counted from the fetch, the views come at 7000, 7900 and 8800 ms. The first one sets the
    // timer for 9000 and the others don't push it back. The first two reads, at 7900 and 8800,
    // still find the old index; the third, at 9700, finds the view of 8800 = 2000 + 5000 + 2 *
    // 900.
    expect(laterMs).toEqual([0, 0, 2000 + 5000 + 2 * 900]);
  });

  it('that could not be written is written the next time', async () => {
    const app = startApp();
    await app.fetchMedia(A.path, A.bytes);
    // A folder in the way under this name makes the write of the index fail.
    mkdirSync(`${indexFile}.new`);
    // The async variant lets the failed write be handled. Only then is the index marked unsaved
    // again; before that, save() would return without writing.
    await vi.advanceTimersByTimeAsync(2000);
    expect(existsSync(indexFile)).toBe(false);
    rmSync(`${indexFile}.new`, { recursive: true });
    await app.save();
    expect(Object.keys(index())).toEqual([A.path]);
  });

  it('forgets files that are gone', async () => {
    const app = startApp();
    await Promise.all([A, B].map(({ path, bytes }) => app.fetchMedia(path, bytes)));
    vi.advanceTimersByTime(2000);
    // The index still lists A. Reading it drops each entry whose file has no size on the disk, so
    // only B is left.
    rmSync(onDisk(A));
    const next = startApp();
    expect([next.hasMedia(A.path), next.hasMedia(B.path)]).toEqual([false, true]);
  });

  // Broken JSON, a list and null all count as no index, and then the whole folder goes. The clock
  // stands still here, so the pending save of the first app can't replace the text under test.
  it.each(['{"v3/cl', '[]', 'null'])('that says %s takes the uncounted files with it', async (text) => {
    await startApp().fetchMedia(A.path, A.bytes);
    writeFileSync(indexFile, text);
    const app = startApp();
    expect(app.mediaUsage().files).toBe(0);
    expect(existsSync(mediaFolder)).toBe(false);
    // The folder is gone by now, so this also shows that a fetch makes the folders it needs.
    expect(await app.fetchMedia(A.path, A.bytes)).not.toBeNull();
  });
});

describe('room for clips', () => {
  const megabytes = (...clips: Clip[]) => clips.reduce((sum, { bytes }) => sum + bytes, 0) / 1_000_000;

  /** An app with four clips, A used last and D about to be needed, and room for everything. */
  async function fullApp() {
    // The 10 ms steps give each clip its own time of use: A 0, B 10, C 20, D 30. The view at the
    // end moves A to 40, so the order of eviction is B, C, D, A.
    const app = startApp();
    for (const { path, bytes } of [A, B, C, D]) {
      await app.fetchMedia(path, bytes);
      vi.advanceTimersByTime(10);
    }
    app.mediaLocalUri(A.path);
    return app;
  }
  // One character for each clip in the order A to D, so 'x-xx' means that only B is gone.
  const left = (app: ReturnType<typeof startApp>) =>
    [A, B, C, D].map(({ path }) => (app.hasMedia(path) ? 'x' : '-')).join('');

  it('is made by deleting what was used least, and never what is coming', async () => {
    const app = await fullApp();
    app.setUpcoming(new Set([D.path]));
    // D is pinned and doesn't count toward the cap. A, B and C are over it by the size of B, the
    // least used; once B is gone the total equals the cap, which is enough.
    app.setMediaPrefs({ ...DEFAULT_MEDIA_PREFS, autoplayCellular: true, capMb: megabytes(A, C) });
    expect(left(app)).toBe('x-xx');
    expect(existsSync(onDisk(B))).toBe(false);
    expect(app.mediaUsage()).toEqual({
      files: 3,
      bytes: A.bytes + C.bytes + D.bytes,
      pinnedBytes: D.bytes,
      cacheBytes: A.bytes + C.bytes,
      freeBytes: 5_000_000_000,
    });
    // Even a cap of 0 leaves D, since pinned files are never candidates while a table names them.
    app.setMediaPrefs({ ...DEFAULT_MEDIA_PREFS, capMb: 0 });
    expect(left(app)).toBe('---x');
  });

  it('is not made before it is known what is coming', async () => {
    const app = await fullApp();
    // No setUpcoming came before this, so the app can't tell which files to spare and deletes
    // none, though all four are over the cap.
    app.setMediaPrefs({ ...DEFAULT_MEDIA_PREFS, capMb: 0 });
    expect(left(app)).toBe('xxxx');
  });

  it('is made of files that no table names any more, pinned or not', async () => {
    const old = { ...A, path: 'v3/clips/ab_wheel_rollout.00000000.mp4' };
    // Fetching A makes the folder that the old file is written to.
    await startApp().fetchMedia(A.path, A.bytes);
    writeFileSync(onDisk(old), 'old');
    // The pin is still good for a second, yet the file goes: files that no table names are picked
    // before pins are looked at.
    const entry = { bytes: 3, lastUsed: Date.now(), pinUntil: Date.now() + 1000 };
    writeFileSync(indexFile, JSON.stringify({ [old.path]: entry }));
    const app = startApp();
    app.setUpcoming(new Set());
    app.evictNow();
    expect([app.hasMedia(old.path), existsSync(onDisk(old))]).toEqual([false, false]);
  });

  it('is not taken from a file that someone else wants kept while it arrives', async () => {
    const app = startApp();
    app.setUpcoming(new Set());
    app.setMediaPrefs({ ...DEFAULT_MEDIA_PREFS, capMb: 0 });
    const viewed = app.fetchMedia(A.path, A.bytes);
    // Joins the transfer that the view began, but with a pin. With a cap of 0 the clip would be
    // deleted on arrival if the pin of the later caller were lost.
    const kept = app.download(A, Date.now() + 1000);
    expect([await viewed, await kept]).toEqual([`file://${onDisk(A)}`, true]);
    // The clock now stands exactly at the end of the pin, which no longer protects the file.
    vi.advanceTimersByTime(1000);
    app.evictNow();
    expect(app.hasMedia(A.path)).toBe(false);
  });
});

it('clears everything; what is on its way still arrives', async () => {
  const app = startApp();
  await app.fetchMedia(A.path, A.bytes);
  const release = host.hold();
  const coming = app.fetchMedia(B.path, B.bytes);
  // Clearing must happen while B is really under way, so the test waits until the host has its
  // request and holds it.
  await vi.waitFor(() => expect(host.requests).toContain(B.path));
  await app.clearDownloadedMedia();
  // The empty index is on the disk without the usual delay, because clearing saves at once.
  expect([app.mediaUsage().files, existsSync(onDisk(A)), index()]).toEqual([0, false, {}]);
  release();
  // Clearing makes the folder of B anew, so the transfer still has a place to end up.
  expect(await coming).not.toBeNull();
  expect(app.mediaUsage()).toMatchObject({ files: 1, bytes: B.bytes });
});
