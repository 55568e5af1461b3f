import { useEffect, useState } from 'react';
import { type NetworkKind, networkKind, onNetworkReport } from '../device/network';

/** Whether the phone says that it has no network; one that can't tell has. */
export function useIsOffline(): boolean {
  const [kind, setKind] = useState<NetworkKind>('unknown');
  useEffect(() => {
    networkKind().then(setKind);
    return onNetworkReport(setKind);
  }, []);
  return kind === 'none';
}
