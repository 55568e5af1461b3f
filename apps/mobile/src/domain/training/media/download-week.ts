/*
 * Runs the download of a week's exercises on a queue that asks before it goes on whether the
 * network and the user allow it. A start pins the files of the week, queues the missing ones, and
 * at the end evicts and saves. The permission for mobile data is shared by the start, the setter
 * and the queue's check.
 */
import { MS_PER_DAY } from '@velmo/contracts';
import type { MediaStore } from './create-media-store';
import { type DownloadJob, type WeekDownloadPlan, weekDownloadPlan } from './download-jobs';
import type { RemoteTable } from './download-policy';
import { createDownloadQueue, type DownloadProgress } from './download-queue';
import { pinnedPaths } from './media-store-rules';
import type { ConnectionReader } from './network-connection';
import { mayRunUserDownload } from './network-rules';

/** A week, and a day to train late. */
const PIN_MS = 8 * MS_PER_DAY;

export type WeekDownload = ReturnType<typeof createWeekDownload>;

/** The download of the week's exercises that the user starts. What it brings stays for eight days, whatever the cap. */
export function createWeekDownload(store: MediaStore, network: ConnectionReader, remote: RemoteTable) {
  let usesMobileData = false;

  const queue = createDownloadQueue<DownloadJob>({
    // The pin is counted from the moment of each transfer, so a file that had to wait still gets
    // its full eight days.
    fetch: (job) => store.download(job, Date.now() + PIN_MS),
    // The permission is read after the connection is known, so a change made in between counts.
    canRun: async () => mayRunUserDownload(await network.currentConnection(), usesMobileData),
  });

  const weekDownloadSummary = (specs: readonly string[]): WeekDownloadPlan =>
    weekDownloadPlan({
      specs,
      remote,
      have: store.pathsOnPhone(),
      connection: network.connectionSnapshot(),
    });

  return {
    weekDownloadSummary,

    async startWeekDownload(specs: readonly string[], mobileData: boolean): Promise<DownloadProgress> {
      usesMobileData = mobileData;
      const pinUntil = Date.now() + PIN_MS;
      // Pins files that are already on the phone too; the queue gets only the missing ones and
      // would leave these to the cap.
      for (const path of pinnedPaths(specs, remote)) store.pin(path, pinUntil);
      try {
        return await queue.start(weekDownloadSummary(specs).jobs);
      } finally {
        store.evictNow();
        await store.save();
      }
    },
    /** For this download alone. */
    setWeekDownloadMobileData(mobileData: boolean): void {
      usesMobileData = mobileData;
      if (mobileData) queue.resume();
    },
    cancelWeekDownload: queue.cancel,
    retryWeekDownload: queue.retry,
    resumeWeekDownload: queue.resume,
    weekDownloadProgress: queue.progress,
    subscribeWeekDownload: queue.subscribe,
  };
}
