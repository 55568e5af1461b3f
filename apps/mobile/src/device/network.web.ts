import type { NetworkKind, NetworkSignals } from './network';
import { changesOfKind } from './network-changes';

/** What some browsers tell of the connection; others have none of it. */
type BrowserConnection = EventTarget & { readonly type?: string; readonly saveData?: boolean };

const connection = () => (navigator as { readonly connection?: BrowserConnection }).connection;

/** Connections that are slow or cost money. Of others a browser only tells whether there is one. */
const KINDS: Readonly<Record<string, NetworkKind>> = {
  cellular: 'cellular',
  bluetooth: 'unknown',
  wimax: 'unknown',
};

export const networkKind = async (): Promise<NetworkKind> => kindNow();

function kindNow(): NetworkKind {
  if (!navigator.onLine) return 'none';
  return KINDS[connection()?.type ?? ''] ?? 'wifi';
}

export const readNetworkSignals = async (): Promise<NetworkSignals> => ({
  metered: null,
  dataSaver: connection()?.saveData ?? null,
});

export function onNetworkReport(listener: (kind: NetworkKind) => void): () => void {
  const report = () => listener(kindNow());
  const ending = new AbortController();
  const { signal } = ending;
  window.addEventListener('online', report, { signal });
  window.addEventListener('offline', report, { signal });
  connection()?.addEventListener('change', report, { signal });
  return () => ending.abort();
}

export const onNetworkChange = changesOfKind(networkKind, onNetworkReport);
