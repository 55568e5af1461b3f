import type { CareMode } from '@velmo/contracts';
import { useDisplay } from '../../display/display-context';
import { activeWorkout } from '../../domain/workout/active-workout';
import { useAppState } from '../../store/app-context';
import { Button } from '../../ui/controls/Button';
import { ResumeButton } from '../../ui/page/ResumeButton';
import { useIsAnyStopped, useIsPaused } from './area/use-care-advice';
import { useLatestCarePlan } from './use-care-plan';
import { useStartCare } from './use-start-care';

const useHasWorkout = (): boolean => useAppState((state) => activeWorkout(state) !== undefined);

/** Whether a button that starts has its place: while care is paused, only a running workout can be gone on with. */
export function useCanStartCare(care: CareMode): boolean {
  const isPaused = useIsPaused(care);
  return useHasWorkout() || !isPaused;
}

/** Starts today's care session, or leads back to the running workout. It doesn't call out beside advice to stop. */
export function StartCareButton({ care }: { readonly care: CareMode }) {
  const { text } = useDisplay();
  const hasWorkout = useHasWorkout();
  const variant = useIsAnyStopped(care.areas) ? 'secondary' : 'accent';
  const isComing = useLatestCarePlan(care);
  const start = useStartCare();
  if (hasWorkout) {
    return <ResumeButton variant={variant} title={text('كمّل التمرين الشغّال', 'Resume current workout')} />;
  }
  return (
    <Button
      variant={variant}
      icon="play"
      title={text('ابدأ جلسة العناية', 'Start the care session')}
      busy={isComing}
      onPress={start}
    />
  );
}
