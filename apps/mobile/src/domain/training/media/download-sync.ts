import { onForeground } from '../../../device/foreground';
import { onNetworkReport } from '../../../device/network';
import type { MediaPrefs } from '../../../state/records/media-prefs';
import { sendJson } from '../../basics/send-json';
import { createWatchers } from '../../basics/watchers';
import type { MediaStore } from './create-media-store';
import { MANIFEST_PATH, manifestHasVersion, mediaMapVersion } from './download-host';
import { downloadQueue } from './download-jobs';
import type { RemoteTable } from './download-policy';
import type { WeekDownload } from './download-week';
import { pinnedPaths } from './media-store-rules';
import type { ConnectionReader } from './network-connection';
import type { MediaConnection } from './network-rules';

export type SyncRequest = {
  /** Media keys of the coming exercises, the next first. */
  readonly upcomingSpecs: readonly string[];
  readonly prefs: MediaPrefs;
};

const MANIFEST_TIMEOUT_MS = 8000;
const BATCH = 2;
const MAX_FAILURES = 5;

/** Fetches the files of the coming exercises ahead of time, as far as the network and the user allow. */
export function createMediaSync(
  store: MediaStore,
  network: ConnectionReader,
  week: WeekDownload,
  remote: RemoteTable,
) {
  let isManifestAsked = false;
  let isWatching = false;
  let last: SyncRequest | undefined;
  let waiting: SyncRequest | undefined;
  let running: Promise<void> | undefined;
  /** What the last pass has tried to fetch, and over which connection; undefined while one is running. */
  let prefetched: { readonly specs: ReadonlySet<string>; readonly connection: MediaConnection } | undefined;
  const prefetchWatchers = createWatchers();
  /** The connection that was responded to last. */
  let answered: MediaConnection | undefined;

  /** Whether the host has this build's files. One answer is enough for a run of the app. */
  async function checkManifest(): Promise<void> {
    const url = store.mediaUrl(MANIFEST_PATH);
    if (url === null || isManifestAsked) return;
    isManifestAsked = true;
    const answer = await sendJson({ url, method: 'GET', timeoutMs: MANIFEST_TIMEOUT_MS }).catch(() => null);
    if (answer?.ok && answer.body !== null) {
      store.setHostAnswer(manifestHasVersion(answer.body, mediaMapVersion(remote)));
    }
    // Nothing came, or the page of a Wi-Fi that wants a login.
    if (!answer || (answer.ok && answer.body === null)) isManifestAsked = false;
  }

  /** Of the requests that come while one is worked on, the newest counts, and it doesn't wait for long. */
  function syncMedia(request: SyncRequest): Promise<void> {
    last = request;
    store.setUpcoming(pinnedPaths(request.upcomingSpecs, remote));
    store.setMediaPrefs(request.prefs);
    if (!store.mediaConfigured()) return Promise.resolve();
    if (running) {
      waiting = request;
      return running;
    }
    running = run(request);
    setPrefetched(undefined);
    return running;
  }

  async function run(first: SyncRequest): Promise<void> {
    let ended: typeof prefetched;
    try {
      for (let request: SyncRequest | undefined = first; request; request = takeWaiting()) {
        const connection = await syncOnce(request);
        ended = { specs: new Set(request.upcomingSpecs), connection };
      }
    } finally {
      running = undefined;
      setPrefetched(ended);
      await store.save();
    }
  }

  function setPrefetched(next: typeof prefetched): void {
    if (next === prefetched) return;
    prefetched = next;
    prefetchWatchers.tell();
  }

  function takeWaiting(): SyncRequest | undefined {
    const next = waiting;
    waiting = undefined;
    return next;
  }

  /** Gives the connection that was used. */
  async function syncOnce({ upcomingSpecs, prefs }: SyncRequest): Promise<MediaConnection> {
    const connection = await network.currentConnection();
    const have = store.pathsOnPhone();
    const jobs = downloadQueue({ upcomingSpecs, remote, have, network: connection, prefs });
    let failures = 0;
    for (let next = 0; next < jobs.length && failures < MAX_FAILURES; next += BATCH) {
      if (waiting) return connection;
      const results = await Promise.all(jobs.slice(next, next + BATCH).map((job) => store.download(job)));
      failures += results.filter((hasArrived) => !hasArrived).length;
    }
    store.evictNow();
    return connection;
  }

  async function respond(): Promise<void> {
    answered = await network.currentConnection();
    if (answered.kind !== 'none') checkManifest();
    if (last) syncMedia(last);
    if (week.weekDownloadProgress().state === 'waiting') week.resumeWeekDownload();
  }

  /** Phones also report, every few seconds, a network that is as it was. */
  async function respondToNews(): Promise<void> {
    if ((await network.currentConnection()) !== answered) await respond();
  }

  return {
    syncMedia,
    /**
     * Whether what may come by itself of these media keys has been tried, over the connection of now: what is missing
     * after that, the user may want to fetch.
     */
    hasPrefetched: (specs: readonly string[]): boolean =>
      prefetched !== undefined &&
      prefetched.connection === network.connectionSnapshot() &&
      specs.every((spec) => prefetched?.specs.has(spec)),
    subscribePrefetch: prefetchWatchers.subscribe,
    /** Goes on whenever the network changes or the user returns to the app. One call is for a whole run of it. */
    watchNetworkForMedia(): void {
      if (isWatching) return;
      isWatching = true;
      onNetworkReport(respondToNews);
      onForeground(respond);
      respond();
    },
  };
}
