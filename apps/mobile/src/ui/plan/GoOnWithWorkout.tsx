import { useDisplay } from '../../display/display-context';
import { workoutToGoOnWith } from '../../domain/workout/reopen-workout';
import { useAppActions, useAppState } from '../../store/app-context';
import { Button, type ButtonProps } from '../controls/Button';
import { openInPlace, openPath } from '../open-path';
import { trackControl } from '../telemetry';
import { useNow } from '../use-now';
import { isSaved } from './is-saved';

type GoOnWithWorkoutProps = Pick<ButtonProps, 'style'> & {
  /** The recap tells of this workout, and gives its place to it. */
  readonly recapOf?: string;
};

/** Leads back into a workout that was finished a moment ago with sets left. */
export function GoOnWithWorkout({ recapOf, style }: GoOnWithWorkoutProps) {
  const { text } = useDisplay();
  const { reopenWorkout } = useAppActions();
  const now = useNow();
  const sessionId = useAppState((state) => workoutToGoOnWith(state, Date.parse(now))?.id);
  if (!sessionId || (recapOf ?? sessionId) !== sessionId) return null;
  const goOn = async () => {
    trackControl('workout_reopened');
    if (await isSaved(reopenWorkout(sessionId))) (recapOf ? openInPlace : openPath)('/workout');
  };
  return (
    <Button
      secondary
      icon="play"
      title={text('كمّل التمرين ده', 'Continue this workout')}
      onPress={goOn}
      style={style}
    />
  );
}
