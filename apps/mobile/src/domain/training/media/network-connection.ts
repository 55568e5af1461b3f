import { networkKind, readNetworkSignals } from '../../../device/network';
import { createWatchers } from '../../basics/watchers';
import type { MediaConnection } from './network-rules';

export type ConnectionReader = ReturnType<typeof createConnectionReader>;

/** The phone's connection as it was read last, for whoever shows it. */
export function createConnectionReader() {
  const watchers = createWatchers();
  let snapshot: MediaConnection = { kind: 'unknown' };

  return {
    connectionSnapshot: (): MediaConnection => snapshot,
    subscribeConnection: watchers.subscribe,

    /** Reads its kind anew. */
    currentNetwork: networkKind,

    /** Reads all of it anew; gives the same record while nothing has changed. */
    async currentConnection(): Promise<MediaConnection> {
      const [kind, { metered, dataSaver }] = await Promise.all([networkKind(), readNetworkSignals()]);
      const isSame =
        snapshot.kind === kind && snapshot.metered === metered && snapshot.dataSaver === dataSaver;
      if (!isSame) {
        snapshot = { kind, metered, dataSaver };
        watchers.tell();
      }
      return snapshot;
    },
  };
}
