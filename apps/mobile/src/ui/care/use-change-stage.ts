import type { CareArea } from '@velmo/contracts';
import { type CareStage, withStage } from '@velmo/training-engine';
import { useAppActions } from '../../store/app-context';
import { isSaved } from '../plan/is-saved';
import { track } from '../telemetry';

/** Moves an area from one stage to another, where its sessions and days are counted anew. */
export function useChangeStage(area: CareArea, from: CareStage) {
  const { update } = useAppActions();
  return (to: CareStage) => {
    if (to === from) return;
    track('care_stage_changed', { direction: to > from ? 'up' : 'down' });
    isSaved(update((state) => withStage(state, area, to, new Date().toISOString())));
  };
}
