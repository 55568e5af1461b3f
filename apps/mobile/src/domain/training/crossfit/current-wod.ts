/*
 * Picks one workout by precedence: the running session, else the latest completed one of the last
 * 18 hours, else the preview. Each candidate plan goes through `wodOf`, whose null lets the choice
 * fall through to the next source. The result is null when no source holds a WOD.
 */
import { type Wod, type WorkoutSession, wodOfPlan } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { activeWorkout } from '../../basics/log/active-workout';

/** The workout of the day that counts now. */
export type CurrentWod = {
  readonly wod: Wod;
  readonly planId: string;
  /** From the running workout, from one done a few hours ago, or from the next one. */
  readonly source: 'active' | 'done' | 'preview';
};

const DONE_LASTS_MS = 18 * 60 * 60 * 1000;

export function currentWod(
  state: Pick<AppState, 'sessions' | 'nextWorkoutPreview'>,
  now: string,
): CurrentWod | null {
  const running = activeWorkout(state);
  return (
    wodOf(running?.plan, 'active') ??
    latestDone(state.sessions, Date.parse(now)) ??
    wodOf(state.nextWorkoutPreview?.plan, 'preview')
  );
}

function latestDone(sessions: readonly WorkoutSession[], nowMs: number): CurrentWod | null {
  const finished = sessions
    .filter(({ status, finishedAt }) => status === 'completed' && isRecent(finishedAt, nowMs))
    .sort((one, other) => Date.parse(other.finishedAt ?? '') - Date.parse(one.finishedAt ?? ''));
  // The newest session may have a plan without a WOD; an older one inside the window then counts.
  for (const { plan } of finished) {
    const found = wodOf(plan, 'done');
    if (found) return found;
  }
  return null;
}

/**
 * Exactly 18 hours is already too old. An unreadable date gives NaN, which compares as false.
 */
const isRecent = (finishedAt: string | null | undefined, nowMs: number): boolean =>
  finishedAt != null && nowMs - Date.parse(finishedAt) < DONE_LASTS_MS;

function wodOf(plan: WorkoutSession['plan'] | undefined, source: CurrentWod['source']): CurrentWod | null {
  const wod = plan ? wodOfPlan(plan) : null;
  return wod && plan ? { wod, planId: plan.id, source } : null;
}
