import { careMode } from '@velmo/training-engine';
import { showAlert } from '../../device/alert';
import { useDisplay } from '../../display/display-context';
import { careSessionPlan } from '../../domain/care/care-session-plan';
import { noSessionText } from '../../domain/week/light-sessions';
import { useAppActions } from '../../store/app-context';
import { useStartWorkout } from '../../ui/plan/use-start-workout';
import { track } from '../../ui/telemetry';

/** Starts today's care session, or tells why there is none. */
export function useStartCare(): () => void {
  const { current } = useAppActions();
  const { name } = useDisplay();
  const startWorkout = useStartWorkout();
  return () => {
    const state = current();
    const now = new Date().toISOString();
    const plan = careSessionPlan(state, now, careMode(state)?.sessionMinutes);
    if (!plan) {
      const { title, body } = noSessionText(state, now);
      return showAlert(name(title), name(body));
    }
    track('care_session_started', {
      minutes: Math.ceil(plan.estimatedSeconds / 60),
      source: 'care_screen',
    });
    startWorkout(plan);
  };
}
