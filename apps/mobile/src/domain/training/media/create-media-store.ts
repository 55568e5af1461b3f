import { mediaFiles } from '../../../device/media-files';
import type { MediaPrefs } from '../../../state/records/media-prefs';
import { createWatchers } from '../../basics/watchers';
import { mediaUrlFor } from './download-host';
import {
  DEFAULT_MEDIA_PREFS,
  type MediaFetchStatus,
  type RemoteFile,
  type RemoteTable,
} from './download-policy';
import { clearFolder, deleteIfPossible, fetchMediaFile } from './media-store-files';
import { createMediaIndex } from './media-store-index';
import { evictions, pinnedPaths } from './media-store-rules';

export type MediaUsage = {
  readonly files: number;
  readonly bytes: number;
  /** Of files that stay whatever the cap. */
  readonly pinnedBytes: number;
  readonly cacheBytes: number;
  /** Null when the phone can't tell. */
  readonly freeBytes: number | null;
};

export type MediaStore = ReturnType<typeof createMediaStore>;

type Transfer = { readonly result: Promise<boolean>; pinUntil: number };

const BYTES_PER_MB = 1_000_000;
const CHOICES = ['mobileData', 'capMb', 'autoplayCellular', 'allStills'] as const;

/** The downloaded pictures and clips. Without a base address nothing is fetched, and what is there still serves. */
export function createMediaStore(baseUrl: string, remote: RemoteTable, builtIn: ReadonlySet<string>) {
  const index = createMediaIndex();
  const watchers = createWatchers();
  const live = pinnedPaths(Object.keys(remote), remote);
  const transfers = new Map<string, Transfer>();
  const failed = new Set<string>();
  let version = 0;
  let prefs = DEFAULT_MEDIA_PREFS;
  /** Whether the host has this build's files; null while nobody knows. */
  let hostHasBuild: boolean | null = null;
  /** The files of the coming exercises, once they are known. */
  let upcoming: ReadonlySet<string> | undefined;

  function tell(): void {
    version += 1;
    watchers.tell();
  }

  const mediaUrl = (path: string): string | null => mediaUrlFor(baseUrl, path);
  const mediaConfigured = (): boolean => baseUrl.trim() !== '' && hostHasBuild !== false;

  function mediaLocalUri(path: string): string | null {
    if (!index.has(path)) return null;
    index.markUsed(path);
    return mediaFiles.address(path);
  }

  /** Gets a file, unless it is there or coming already. It can be kept until some time whatever the cap. */
  async function download(file: RemoteFile, pinUntil = 0): Promise<boolean> {
    const { path } = file;
    if (index.has(path)) {
      index.pin(path, pinUntil);
      return true;
    }
    const running = transfers.get(path);
    if (running) {
      running.pinUntil = Math.max(running.pinUntil, pinUntil);
      return running.result;
    }
    const url = mediaConfigured() ? mediaUrl(path) : null;
    if (url === null) return false;
    failed.delete(path);
    const result = transfer(url, file);
    transfers.set(path, { result, pinUntil });
    tell();
    return result;
  }

  async function transfer(url: string, file: RemoteFile): Promise<boolean> {
    const { path } = file;
    const bytes = await fetchMediaFile(url, file).catch(() => null);
    const pinUntil = transfers.get(path)?.pinUntil;
    transfers.delete(path);
    if (bytes === null) failed.add(path);
    else index.add(path, { bytes, lastUsed: Date.now(), ...(pinUntil && { pinUntil }) });
    tell();
    return bytes !== null;
  }

  function pinnedNow(): ReadonlySet<string> {
    const now = Date.now();
    const kept = index.files().filter(({ pinUntil = 0 }) => pinUntil > now);
    const stills = prefs.allStills ? Object.values(remote).map(({ still }) => still) : [];
    return new Set([...(upcoming ?? []), ...kept.map(({ path }) => path), ...stills]);
  }

  /** Makes room, but not before it is known what is coming: that would go, and be fetched again. */
  function evictNow(): void {
    if (!upcoming) return;
    const capBytes = prefs.capMb * BYTES_PER_MB;
    const evicted = evictions({ files: index.files(), live, pinned: pinnedNow(), capBytes });
    for (const path of evicted) {
      deleteIfPossible(path);
      index.remove(path);
    }
    if (evicted.length > 0) tell();
  }

  return {
    mediaConfigured,
    /** The host has other files than this build's. */
    mediaServerMissingBuild: (): boolean => hostHasBuild === false,
    mediaUrl,
    /** Where a view finds a stored file, which counts as a use of it; null when it isn't on the phone. */
    mediaLocalUri,
    hasMedia: index.has,
    mediaFetchStatus(path: string): MediaFetchStatus {
      if (index.has(path)) return 'ready';
      if (transfers.has(path)) return 'loading';
      return failed.has(path) ? 'error' : 'idle';
    },
    /** Fetches a file now, whatever the network: the caller has asked `remoteClipView`. */
    async fetchMedia(path: string, bytes: number): Promise<string | null> {
      if (!(await download({ path, bytes }))) return null;
      evictNow();
      return mediaLocalUri(path);
    },

    subscribeMedia: watchers.subscribe,
    /** Changes with whatever a view may show of the files. */
    mediaVersion: (): number => version,

    mediaPrefsSnapshot: (): MediaPrefs => prefs,
    setMediaPrefs(next: MediaPrefs): void {
      const changed = CHOICES.filter((choice) => next[choice] !== prefs[choice]);
      if (changed.length === 0) return;
      prefs = next;
      tell();
      if (changed.includes('capMb') || changed.includes('allStills')) evictNow();
    },

    mediaUsage(): MediaUsage {
      const files = index.files();
      const pinned = pinnedNow();
      const bytes = bytesOf(files);
      const pinnedBytes = bytesOf(files.filter(({ path }) => pinned.has(path)));
      return {
        files: files.length,
        bytes,
        pinnedBytes,
        cacheBytes: bytes - pinnedBytes,
        freeBytes: mediaFiles.freeSpace(),
      };
    },

    /** Deletes everything. A file that is on its way still arrives. */
    async clear(): Promise<void> {
      clearFolder([...transfers.keys()]);
      failed.clear();
      const saved = index.clear();
      tell();
      await saved;
    },

    download,
    evictNow,
    save: index.save,
    /** The files that needn't be fetched. */
    pathsOnPhone: (): ReadonlySet<string> => new Set([...builtIn, ...index.files().map(({ path }) => path)]),
    pin: index.pin,
    setUpcoming(paths: ReadonlySet<string>): void {
      upcoming = paths;
    },
    setHostAnswer(hasBuild: boolean | null): void {
      hostHasBuild = hasBuild;
      if (hasBuild === false) tell();
    },
  };
}

const bytesOf = (files: readonly { readonly bytes: number }[]): number =>
  files.reduce((sum, { bytes }) => sum + bytes, 0);
