/*
 * Shows a one-time message once any set is done, and remembers through the seen tips that it was
 * shown. When that mark is in place, isDue turns false and later sets pass in silence.
 */
import { useEffect } from 'react';
import { useDisplay } from '../../display/display-context';
import { useSeenTips } from '../../ui/guide/use-seen-tips';
import { isSaved } from '../../ui/plan/is-saved';
import { useWorkoutActions } from './live-workout';

const FIRST_SAVE = 'workout.firstSave';

/** Tells once, after the very first set, that it is safe. */
export function useFirstSaveMessage(isAnyDone: boolean, restEndsAt: string | null): void {
  const { text } = useDisplay();
  const { tell } = useWorkoutActions();
  const { isSeen, markSeen } = useSeenTips();
  const isDue = isAnyDone && !isSeen(FIRST_SAVE);
  useEffect(() => {
    if (!isDue) return;
    // A rest that has already run out counts as no rest, so the message doesn't claim that one
    // began.
    const isResting = restEndsAt !== null && Date.parse(restEndsAt) > Date.now();
    tell(
      isResting
        ? text('اتحفظت على موبايلك. الراحة بدأت.', 'Saved on your device. Rest started.')
        : text('اتحفظت على موبايلك.', 'Saved on your device.'),
    );
    isSaved(markSeen(FIRST_SAVE));
  }, [isDue, restEndsAt, tell, text, markSeen]);
}
