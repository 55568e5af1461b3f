import {
  addNetworkStateListener,
  getNetworkStateAsync,
  type NetworkState,
  NetworkStateType,
} from 'expo-network';

export type NetworkKind = 'none' | 'wifi' | 'cellular' | 'unknown';

/** How the phone is connected now; "unknown" too when it can't tell. */
export async function networkKind(): Promise<NetworkKind> {
  try {
    return kindOf(await getNetworkStateAsync());
  } catch {
    return 'unknown';
  }
}

/** Calls back each time the phone reports another kind of connection. Returns what ends it. */
export function onNetworkChange(listener: (kind: NetworkKind) => void): () => void {
  // Android also reports how things stand when the listening starts; that is no change.
  let known: NetworkKind | undefined;
  networkKind().then((kind) => {
    known ??= kind;
  });
  const subscription = addNetworkStateListener((state) => {
    const kind = kindOf(state);
    const isChange = known !== undefined && kind !== known;
    known = kind;
    if (isChange) listener(kind);
  });
  return () => subscription.remove();
}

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
