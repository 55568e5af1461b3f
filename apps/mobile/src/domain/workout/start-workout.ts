import { localDay } from '@velmo/contracts';
import type { SessionPlan, WorkoutSession } from '@velmo/training-engine';
import type { AppState } from '../../state/app-state';
import { bindBusyToWorkout } from '../person/places/equipment-status';
import { refuseWhenStopped } from '../training/care/safety-stop';
import { workoutOfDay } from '../training/plans/plan-of-day';
import { planWithTrainingModes } from '../training/session-plan/ramadan-plan';
import { WorkoutPast } from './live/workout-past';
import { plannedSessionEvents } from './planned-sets';
import { withRepsOfLastTime } from './reps-of-last-time';
import { withWarmupsInOrder } from './warmups-in-order';

type Start = {
  readonly sessionId: string;
  readonly now: string;
  readonly newId: () => string;
};

/** The plan becomes a workout, with all its sets ready to be done; after a warning sign it throws. */
export function withStartedWorkout(
  state: AppState,
  plan: SessionPlan,
  { sessionId, now, newId }: Start,
): AppState {
  refuseWhenStopped(state);
  const { editedPlan } = state;
  // A week that goes on without a network has the same plan on another day.
  const isEdited = editedPlan?.plan.id === plan.id && editedPlan.localDay === localDay(now, state.timezone);
  // What the user has changed by hand stays so.
  const todays = isEdited
    ? planWithTrainingModes(plan, state, now)
    : workoutOfDay({ plan, reasons: [] }, state, now).plan;
  const sessionPlan = { ...withWarmupsInOrder(todays, state.equipment, state.unit), id: sessionId };
  const planned = plannedSessionEvents(sessionPlan, {
    userId: state.id,
    sessionId,
    now,
    unit: state.unit,
    id: newId,
  });
  const standIns = isEdited ? editedPlan.standIns : undefined;
  const own = state.sets.filter(({ userId }) => userId === state.id);
  const sets = withRepsOfLastTime(
    planned,
    sessionPlan.blocks,
    new WorkoutPast(own, sessionId, now),
    state.sessions,
  );
  const session: WorkoutSession = {
    id: sessionId,
    plan: sessionPlan,
    startedAt: now,
    finishedAt: null,
    status: 'active',
    restEndsAt: null,
    pausedAt: null,
    note: '',
    weekdays: [...state.profile.scheduledWeekdays],
    ...(standIns && { standIns }),
  };
  return {
    ...state,
    equipment: bindBusyToWorkout(state.equipment, sessionId, now, state.timezone),
    sessions: [...state.sessions, session],
    sets: [...state.sets, ...sets],
  };
}
