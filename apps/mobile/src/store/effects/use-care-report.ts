import { useMemo } from 'react';
import { createCareReport } from '../../domain/cloud/community/care-report';
import { useAppActions } from '../app-context';
import { services } from '../services';
import { useStateEffect } from './use-state-effect';

export function useCareReport(): void {
  const { update } = useAppActions();
  const report = useMemo(
    () => createCareReport({ send: (...action) => services.communityAction(...action), commit: update }),
    [update],
  );
  useStateEffect(report);
}
