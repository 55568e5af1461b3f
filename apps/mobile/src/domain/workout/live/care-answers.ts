/*
 * Stores a care check-in, then either turns the session into its gentle form or hands the state to
 * withoutForgottenWorkout, which closes a workout that can't go on.
 */
import type { CareCheckIn } from '@velmo/contracts';
import { careTodayAdjustment, withCareCheckIn, withGentleCareDay } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { isGentlePlan } from '../../training/care/care-session-advice';
import { withoutForgottenWorkout } from './forgotten-workout';

/** Stores the answers before a care session, and makes of it what they ask for. */
export function withCareAnswers(before: AppState, checkIn: CareCheckIn): AppState {
  const { atUtc, sessionId } = checkIn;
  const state = withCareCheckIn(before, checkIn);
  const plan = state.sessions.find(({ id }) => id === sessionId)?.plan;
  // Asked of the state that has the answers in it, as they decide the level. A plan that is gentle
  // already isn't eased again.
  const isGentle = careTodayAdjustment(state, sessionId, atUtc)?.level === 'gentle';
  return isGentle && plan && !isGentlePlan(plan)
    ? withGentleCareDay(state, sessionId, atUtc)
    : withoutForgottenWorkout(state, Date.parse(atUtc));
}
