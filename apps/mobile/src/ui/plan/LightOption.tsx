/*
 * Turns a rest option into one button. A care session is planned at the tap and started as a
 * workout; every other option starts as a light session with its source set to the rest day.
 */
import type { RestOption } from '@velmo/training-engine';
import { useDisplay } from '../../display/display-context';
import { lightSession, walkSession } from '../../domain/training/mix/rest-options';
import { careSessionPlan } from '../../domain/training/plans/care-session-plan';
import { useAppActions } from '../../store/app-context';
import { Button } from '../controls/Button';
import { openPath } from '../open-path';
import { track } from '../telemetry';
import { useStartSession } from './use-start-session';
import { useStartWorkout } from './use-start-workout';

/** Starts something light in place of a workout. */
export function LightOption({ option }: { readonly option: RestOption }) {
  const { name } = useDisplay();
  const { current } = useAppActions();
  const startSession = useStartSession('rest_day');
  const startWorkout = useStartWorkout();
  const { activityId, minutes, title } = option;
  const isCare = activityId === 'care_session';
  // An option without a light session of its own becomes a walk of the same length.
  const session = lightSession(option) ?? walkSession(minutes);
  // The plan is made from the state and the time at the tap, not at the render. Where none can be
  // made, the care page opens instead, and no start is reported.
  const startCare = async () => {
    const plan = careSessionPlan(current(), new Date().toISOString(), minutes);
    if (!plan) return openPath('/care');
    track('care_session_started', { minutes, source: 'rest_day' });
    await startWorkout(plan);
  };
  return (
    <Button
      secondary
      icon={isCare ? 'medkit' : session.glyph}
      title={name(title)}
      style={{ alignSelf: 'stretch' }}
      onPress={isCare ? startCare : () => startSession(session)}
    />
  );
}
