import type { CareMode } from '@velmo/contracts';
import { localDay } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { activeWorkout } from '../../domain/basics/log/active-workout';
import { accountNeeded } from '../../domain/training/plans/plan-needed';
import { finishedOn } from '../../domain/training/week/today';
import { useAppState } from '../../store/app-context';
import { useAccountId } from '../../store/use-account-id';
import { useIsAnyStopped, useIsPaused } from '../../ui/care/use-care-advice';
import { Button } from '../../ui/controls/Button';
import { openPath } from '../../ui/open-path';
import { ResumeButton } from '../../ui/page/ResumeButton';
import { Label } from '../../ui/text/Label';
import { useHour } from '../../ui/use-hour';
import { useCarePlan, useLatestCarePlan } from './use-care-plan';
import { useStartCare } from './use-start-care';

const useHasWorkout = (): boolean => useAppState((state) => activeWorkout(state) !== undefined);

/** Whether today's care session is behind the user, and no workout is running. */
export function useIsCareDone(): boolean {
  const now = useHour();
  return useAppState(
    (state) =>
      activeWorkout(state) === undefined &&
      finishedOn(state, localDay(now, state.timezone)).some(({ plan }) => plan.focus === 'care'),
  );
}

/** Whether a button that starts has its place: while care is paused, only a running workout can be gone on with. */
export function useCanStartCare(care: CareMode): boolean {
  const isPaused = useIsPaused(care);
  const isDone = useIsCareDone();
  return useHasWorkout() || !(isPaused || isDone);
}

/** Starts today's care session, or leads back to the running workout. It doesn't call out beside advice to stop. */
export function StartCareButton({
  care,
  isQuiet = false,
}: {
  readonly care: CareMode;
  /** On a day that is better spent resting. */
  readonly isQuiet?: boolean;
}) {
  const { name, text } = useDisplay();
  const hasWorkout = useHasWorkout();
  const isSignedIn = useAccountId() !== null;
  const isStopped = useIsAnyStopped(care.areas);
  const variant = isQuiet || isStopped ? 'secondary' : 'accent';
  const isComing = useLatestCarePlan(care);
  // Without an account the phone has made it, or nothing suits the user.
  const hasOwner = useAppState(({ cloudOwnerId }) => cloudOwnerId !== null);
  const needsAccount = useCarePlan(care) === null && !isSignedIn && hasOwner;
  const account = useAppState(accountNeeded);
  const start = useStartCare();
  if (hasWorkout) {
    return (
      <ResumeButton variant={variant} title={text('كمّل التمرين اللي بدأته', 'Resume current workout')} />
    );
  }
  return (
    <View style={{ gap: 8 }}>
      {needsAccount && (
        <Label subtle size={14}>
          {name(account.body)}
        </Label>
      )}
      <Button
        variant={variant}
        icon={needsAccount ? 'person' : 'play'}
        title={needsAccount ? name(account.button) : text('ابدأ جلسة العناية', 'Start the care session')}
        busy={isComing}
        onPress={needsAccount ? () => openPath('/account', { new: 1 }) : start}
      />
    </View>
  );
}
