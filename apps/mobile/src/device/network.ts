import { requireOptionalNativeModule } from 'expo';
import {
  addNetworkStateListener,
  getNetworkStateAsync,
  type NetworkState,
  NetworkStateType,
} from 'expo-network';
import { changesOfKind } from './network-changes';

export type NetworkKind = 'none' | 'wifi' | 'cellular' | 'unknown';

/** What a connection costs the user; null where the phone can't tell. */
export type NetworkSignals = { readonly metered: boolean | null; readonly dataSaver: boolean | null };

/** The app's own native module. */
type VelmoNetwork = {
  readonly state?: () => Promise<Partial<NetworkSignals>>;
  readonly addListener?: (event: 'onDataSaverChanged', listener: () => void) => { remove: () => void };
};

/** How the phone is connected now; "unknown" too when it can't tell. */
export async function networkKind(): Promise<NetworkKind> {
  try {
    const kind = kindOf(await getNetworkStateAsync());
    return Date.now() - lostAtMs < LOSS_SETTLES_MS ? 'none' : kind;
  } catch {
    return 'unknown';
  }
}

/** Since version 13 Android names a lost network for a while when it is asked. What it reports by itself is right. */
let lostAtMs = Number.NEGATIVE_INFINITY;
const LOSS_SETTLES_MS = 5000;

export async function readNetworkSignals(): Promise<NetworkSignals> {
  try {
    const state = await requireOptionalNativeModule<VelmoNetwork>('VelmoNetwork')?.state?.();
    return { metered: state?.metered ?? null, dataSaver: state?.dataSaver ?? null };
  } catch {
    return { metered: null, dataSaver: null };
  }
}

/** Calls back at each report of the phone, also when only the cost has changed or nothing. Returns what ends it. */
export function onNetworkReport(listener: (kind: NetworkKind) => void): () => void {
  const ofNetwork = addNetworkStateListener((state) => {
    const kind = kindOf(state);
    lostAtMs = kind === 'none' ? Date.now() : Number.NEGATIVE_INFINITY;
    listener(kind);
  });
  const ofDataSaver = requireOptionalNativeModule<VelmoNetwork>('VelmoNetwork')?.addListener?.(
    'onDataSaverChanged',
    () => networkKind().then(listener),
  );
  return () => {
    ofNetwork.remove();
    ofDataSaver?.remove();
  };
}

/** Calls back each time the phone reports another kind of connection. Returns what ends it. */
export const onNetworkChange = changesOfKind(networkKind, onNetworkReport);

function kindOf({ isConnected, isInternetReachable, type }: NetworkState): NetworkKind {
  if (isConnected === false || isInternetReachable === false) return 'none';
  switch (type) {
    case NetworkStateType.WIFI:
    case NetworkStateType.ETHERNET:
      return 'wifi';
    case NetworkStateType.CELLULAR:
      return 'cellular';
    case NetworkStateType.NONE:
      return 'none';
    default:
      return 'unknown';
  }
}
