import { localDay } from '@velmo/localisation';
import { isCareFirst } from '@velmo/training-engine';
import type { AppState } from '../../state/app-state';
import { finishedOn } from '../training/week/today';
import { hasWorkoutWithoutPlan } from './starter-workout';

/**
 * What the phone has for who trains without an account: a session of care, or a workout; `done` once there was one today.
 * Who told of pain in the set-up, and hasn't trained since, is led to care mode first.
 */
export type OwnTraining = 'pain' | 'care' | 'starter' | 'done' | 'none';

export function ownTraining(state: AppState, now: string): OwnTraining {
  const { cloudOwnerId, feedback, profile, timezone } = state;
  if (feedback.restRequested && !profile.careMode?.enabled && workoutsDone(state) === 0) return 'pain';
  if (cloudOwnerId || !hasWorkoutWithoutPlan(state, now)) return 'none';
  if (finishedOn(state, localDay(now, timezone)).length > 0) return 'done';
  return isCareFirst(profile) ? 'care' : 'starter';
}

export const workoutsDone = ({ sessions }: Pick<AppState, 'sessions'>): number =>
  sessions.filter(({ status, plan }) => status === 'completed' && plan.focus !== 'imported').length;

/** An account is worth a word once there is something to lose, and again when there is much more. */
export const isAccountOffered = (state: Pick<AppState, 'sessions'>): boolean =>
  workoutsDone(state) % WORKOUTS_BETWEEN_OFFERS === 1;
const WORKOUTS_BETWEEN_OFFERS = 12;
