import type { CareArea, CareMode } from '@velmo/contracts';
import {
  type CareStageAdvice,
  careAdvice,
  careRedFlagActive,
  isNextCareGentle,
} from '@velmo/training-engine';
import type { AppState } from '../../state/app-state';
import { useAppState } from '../../store/app-context';
import { useNow } from '../use-now';

const adviceParts = ({ careCheckIns, profile, sets }: AppState) => ({
  profile,
  sets,
  ...(careCheckIns && { careCheckIns }),
});

/** What to do about an area's stage; null while care mode is off. Nobody is told to go easy on a full session. */
export function useCareAdvice(area: CareArea): CareStageAdvice | null {
  const parts = useAppState(adviceParts);
  const advice = careAdvice(parts, area, useNow());
  return advice?.action === 'ease' && !isNextCareGentle(parts) ? { ...advice, action: 'stay' } : advice;
}

/** Whether any of the areas had better not be trained now. */
export function useIsAnyStopped(areas: readonly CareArea[]): boolean {
  const parts = useAppState(adviceParts);
  const now = useNow();
  return areas.some((area) => careAdvice(parts, area, now)?.action === 'stop');
}

/** Whether a new symptom keeps care paused until the safety questions are answered again. */
export const useIsPaused = (care: CareMode): boolean =>
  useAppState(({ careCheckIns }) => careRedFlagActive(care, careCheckIns));
