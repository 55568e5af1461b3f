import { createMediaStore } from './create-media-store';
import type { RemoteTable } from './download-policy';
import { createMediaSync } from './download-sync';
import { createWeekDownload } from './download-week';
import { createConnectionReader } from './network-connection';

/**
 * The exercise pictures and clips on this phone: one store, what fills it, and the connection that it comes over.
 * What is built in already is never fetched.
 */
export function createMedia(baseUrl: string, remote: RemoteTable, builtIn: ReadonlySet<string>) {
  const store = createMediaStore(baseUrl, remote, builtIn);
  const network = createConnectionReader();
  const week = createWeekDownload(store, network, remote);
  const sync = createMediaSync(store, network, week, remote);
  return {
    ...store,
    ...network,
    ...week,
    ...sync,

    /** Deletes every downloaded file. */
    clearDownloadedMedia(): Promise<void> {
      week.cancelWeekDownload();
      return store.clear();
    },
  };
}
