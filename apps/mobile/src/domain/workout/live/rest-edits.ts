import { exerciseById } from '@velmo/exercise-catalog';
import { estimateBlockSeconds, type SessionPlan, type WorkoutSession } from '@velmo/training-engine';
import { withGroupDuration } from '../../training/session-plan/exercise-groups';
import { extendRestDeadline } from '../rest';

/** Another rest between the sets of an exercise. One that is running goes on as it is. */
export const withRestSeconds = (plan: SessionPlan, exerciseId: string, restSeconds: number): SessionPlan =>
  withGroupDuration({
    ...plan,
    blocks: plan.blocks.map((block) => {
      const exercise = exerciseById(exerciseId);
      if (block.exerciseId !== exerciseId || !exercise) return block;
      const changed = { ...block, restSeconds };
      return { ...changed, estimatedSeconds: estimateBlockSeconds(changed, exercise) };
    }),
  });

/** The running rest ends later, or earlier; at the earliest now. */
export function withMovedRest(session: WorkoutSession, seconds: number, nowMs: number): WorkoutSession {
  const { restEndsAt, pausedAt } = session;
  if (seconds >= 0) {
    return { ...session, restEndsAt: extendRestDeadline(restEndsAt, pausedAt, nowMs, seconds) };
  }
  if (restEndsAt === null) return session;
  const fromMs = pausedAt === null ? nowMs : Date.parse(pausedAt);
  const endMs = Math.max(fromMs, Date.parse(restEndsAt) + seconds * 1000);
  return { ...session, restEndsAt: new Date(endMs).toISOString() };
}
