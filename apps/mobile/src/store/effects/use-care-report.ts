import { useEffect, useMemo } from 'react';
import { onForeground } from '../../device/foreground';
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
  useStateEffect(useMemo(() => (state) => report(state), [report]));
  useEffect(() => onForeground(() => report(current(), true)), [report, current]);
}
