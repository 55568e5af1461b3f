import { localDay, type SetEvent } from '@velmo/contracts';
import type { PlanBlock, SessionPlan, WorkoutSession } from '@velmo/training-engine';
import type { AppState } from '../../state/app-state';
import { bindBusyToWorkout } from '../person/places/equipment-status';
import { withOnlyWeight } from '../person/places/own-weights';
import { refuseWhenStopped } from '../training/care/safety-stop';
import { workoutOfDay } from '../training/plans/plan-of-day';
import { planWithTrainingModes } from '../training/session-plan/ramadan-plan';
import { isWodMovement } from '../training/session-plan/wod-rows';
import { WorkoutPast } from './live/workout-past';
import { plannedSessionEvents } from './planned-sets';
import { withRepsAsked } from './reps-of-last-time';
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
  const inOrder = withWarmupsInOrder(todays, state.equipment, state.unit);
  const blocks = inOrder.blocks.map((block) => withOnlyWeight(block, state.equipment));
  const sessionPlan = { ...inOrder, blocks, id: sessionId };
  const sets = setsToBegin(sessionPlan, state, { sessionId, now, newId });
  const fewestAsked = fewerThanPlanned(blocks, sets);
  const standIns = isEdited ? editedPlan.standIns : undefined;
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
    timezone: state.timezone,
    ...(standIns && { standIns }),
    ...(Object.keys(fewestAsked).length > 0 && { fewestAsked }),
  };
  return {
    ...state,
    equipment: bindBusyToWorkout(state.equipment, sessionId, now, state.timezone),
    sessions: [...state.sessions, session],
    sets: [...state.sets, ...sets],
  };
}

/** The fewest reps that a set asks for, by exercise, where those are fewer than planned. */
function fewerThanPlanned(
  blocks: readonly PlanBlock[],
  sets: readonly SetEvent[],
): Readonly<Record<string, number>> {
  const fewer = blocks.flatMap((block) => {
    const asked = sets.flatMap(({ exerciseId, kind, reps }) =>
      exerciseId === block.exerciseId && kind === 'working' && reps ? reps : [],
    );
    const fewest = Math.min(...asked);
    const isByRule = !block.setPlan && !isWodMovement(block);
    return isByRule && fewest < block.repRange[0] ? [[block.exerciseId, fewest] as const] : [];
  });
  return Object.fromEntries(fewer);
}

/** All sets of a workout as they stand there before the first one is done. */
export function setsToBegin(
  plan: SessionPlan,
  state: Pick<AppState, 'equipment' | 'id' | 'sessions' | 'sets' | 'unit'>,
  { sessionId, now, newId }: Start,
): readonly SetEvent[] {
  const { id: userId, sets, unit } = state;
  const planned = plannedSessionEvents(plan, { userId, sessionId, now, unit, id: newId });
  const past = new WorkoutPast(sets, sessionId, now);
  return withRepsAsked(planned, plan.blocks, past, state);
}
