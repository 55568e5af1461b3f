import { useEffect, useMemo } from 'react';
import { onAppActivity } from '../../device/foreground';
import { onNetworkChange } from '../../device/network';
import { createCareReport } from '../../domain/cloud/community/care-report';
import { useAppActions } from '../app-context';
import { services } from '../services';
import { useStateEffect } from './use-state-effect';

export function useCareReport(): void {
  const { current, update } = useAppActions();
  const report = useMemo(
    () => createCareReport({ send: (...action) => services.communityAction(...action), commit: update }),
    [update],
  );
  useStateEffect(report.follow);
  useEffect(() => {
    const stopListening = onAppActivity(() => report.catchUp(current()));
    const stopWaiting = onNetworkChange((kind) => {
      if (kind !== 'none') report.tryAgain(current());
    });
    return () => {
      stopListening();
      stopWaiting();
      report.stop();
    };
  }, [report, current]);
}
