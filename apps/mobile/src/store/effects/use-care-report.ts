import { useEffect, useMemo } from 'react';
import { onAppActivity } from '../../device/foreground';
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
    return () => {
      stopListening();
      report.stop();
    };
  }, [report, current]);
}
