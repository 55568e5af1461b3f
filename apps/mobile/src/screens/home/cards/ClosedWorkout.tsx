import { countedText } from '@velmo/training-engine';
import { useDisplay } from '../../../display/display-context';
import { setsOfWorkout } from '../../../domain/basics/log/workout-in-log';
import { isDone, logicalSets } from '../../../domain/basics/log/workout-sets';
import { useAppState } from '../../../store/app-context';
import { forgetClosedWorkout, useClosedWorkout } from '../../../store/closed-workout';
import { Button } from '../../../ui/controls/Button';
import { Notice } from '../../../ui/controls/Notice';
import { openPath } from '../../../ui/open-path';

/** Tells once of a workout that was left open, which the app has closed by itself. */
export function ClosedWorkout() {
  const { text } = useDisplay();
  const session = useClosedWorkout();
  const sets = useAppState((state) => state.sets);
  if (!session) return null;
  const done = setsOfWorkout(sets, session.id).filter((set) => isDone(set) && set.kind !== 'warmup');
  const count = countedText(logicalSets(done), 'sets');
  const show = () => {
    forgetClosedWorkout();
    openPath('/session-history', { id: session.id });
  };
  return (
    <Notice
      tone="success"
      text={text(
        `آخر تمرين كان لسه مفتوح، فقفلناه. اتحفظ منه: ${count.ar}.`,
        `Your last workout was still open, so we closed it. Saved: ${count.en}.`,
      )}
    >
      <Button compact secondary title={text('شوف التمرين', 'See the workout')} onPress={show} />
    </Notice>
  );
}
