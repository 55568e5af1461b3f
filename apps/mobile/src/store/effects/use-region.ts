import { applyLocaleSettings, type RegionSignals, signalsKey } from '@velmo/localisation';
import { useEffect, useState } from 'react';
import { onForeground } from '../../device/foreground';
import { deviceRegionSignals, readRegionSignals } from '../../device/region';
import { useApp } from '../app-context';

/** Country, time zone, units and language follow the phone where the user hasn't chosen them, also on a journey. */
export function useRegion(): void {
  const { ready, state, update } = useApp();
  const [signals, setSignals] = useState<RegionSignals>(deviceRegionSignals);

  useEffect(() => {
    let isCurrent = true;
    const read = async () => {
      const found = await readRegionSignals();
      if (isCurrent) setSignals((held) => (signalsKey(held) === signalsKey(found) ? held : found));
    };
    read();
    const stop = onForeground(read);
    return () => {
      isCurrent = false;
      stop();
    };
  }, []);

  useEffect(() => {
    if (!ready || applyLocaleSettings(state, signals) === state) return;
    // The store tells of a failed save, and the next change tries again.
    update((latest) => applyLocaleSettings(latest, signals), false).catch(() => undefined);
  }, [ready, state, signals, update]);
}
