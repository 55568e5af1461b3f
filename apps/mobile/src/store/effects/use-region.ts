import { applyLocaleSettings, type RegionSignals, signalsKey } from '@velmo/localisation';
import { useCallback, useEffect, useState } from 'react';
import { onForeground } from '../../device/foreground';
import { deviceRegionSignals, readRegionSignals } from '../../device/region';
import type { AppState } from '../../state/app-state';
import { useAppActions } from '../app-context';
import { attempt } from '../attempt';
import { useStateEffect } from './use-state-effect';

/** Country, time zone, units and language follow the phone where the user hasn't chosen them, also on a journey. */
export function useRegion(): void {
  const signals = useRegionSignals();
  const { update } = useAppActions();
  const follow = useCallback(
    (state: AppState) => {
      if (applyLocaleSettings(state, signals) === state) return;
      attempt('region', () => update((latest) => applyLocaleSettings(latest, signals)));
    },
    [signals, update],
  );
  useStateEffect(follow);
}

/** What the phone says of where it is. It is asked again whenever the user returns to the app. */
function useRegionSignals(): RegionSignals {
  const [signals, setSignals] = useState<RegionSignals>(deviceRegionSignals);
  useEffect(() => {
    let isCurrent = true;
    const read = () =>
      attempt('region', async () => {
        const found = await readRegionSignals();
        if (isCurrent) setSignals((held) => (signalsKey(held) === signalsKey(found) ? held : found));
      });
    read();
    const stop = onForeground(read);
    return () => {
      isCurrent = false;
      stop();
    };
  }, []);
  return signals;
}
