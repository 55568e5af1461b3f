import type { SessionPlan } from '@velmo/training-engine';
import type { AppState } from '../../state/app-state';
import { ownDay } from '../training/plans/own-day';
import { PLAN_NEEDED_TEXT } from '../training/plans/plan-needed';
import { emptyPlan } from './live/plan-edits';

/** For who is without their plan and won't wait for it: what this phone would have them do today, whatever the day. */
export function workoutWithoutPlan(state: AppState, now: string): SessionPlan {
  const { decision } = ownDay(state, now, { force: true });
  return decision.kind === 'workout'
    ? decision.plan
    : emptyPlan(state, now, PLAN_NEEDED_TEXT.ownWorkoutTitle);
}

/** Who told of pain in the set-up, and hasn't trained since, is led to care mode first. */
export const beginsWithCare = (state: Pick<AppState, 'feedback' | 'profile' | 'sessions'>): boolean =>
  state.feedback.restRequested && !state.profile.careMode?.enabled && workoutsDone(state) === 0;

export const workoutsDone = ({ sessions }: Pick<AppState, 'sessions'>): number =>
  sessions.filter(({ status, plan }) => status === 'completed' && plan.focus !== 'imported').length;

/** Whether a workout, under way or done, is the very first of who has only just begun. */
export const isBeginnersFirst = (
  { profile, sessions }: Pick<AppState, 'profile' | 'sessions'>,
  sessionId: string,
): boolean =>
  profile.experience === 'beginner' &&
  workoutsDone({ sessions: sessions.filter(({ id }) => id !== sessionId) }) === 0;

/** An account is worth a word once there is something to lose, and again when there is much more. */
export const isAccountOffered = (state: Pick<AppState, 'cloudOwnerId' | 'sessions'>): boolean =>
  state.cloudOwnerId === null && workoutsDone(state) % WORKOUTS_BETWEEN_OFFERS === 1;
const WORKOUTS_BETWEEN_OFFERS = 12;
