import type { SetEvent } from '@velmo/contracts';
import type { WorkoutSession } from '@velmo/training-engine';
import { LONGEST_REST_MS, withoutIdleBreaks } from '../../basics/log/session-clock';
import { isDone } from '../../basics/log/workout-sets';
import { isWodMovement } from '../../training/session-plan/wod-rows';
import { performedIn } from '../performed';

/**
 * A running workout as its next set would leave it: after a break in which nobody trained its clock has stood still, and
 * whoever is back reads so at once. The very same session where there was none.
 */
export function sessionInBreak(
  session: WorkoutSession,
  sessionSets: readonly SetEvent[],
  nowMs: number,
): WorkoutSession {
  const next = sessionSets.find(({ completion, deletedAtUtc }) => completion === 'planned' && !deletedAtUtc);
  const block = session.plan.blocks.find(({ exerciseId }) => exerciseId === next?.exerciseId);
  // Its rounds are written down together at its end.
  if (session.pausedAt !== null || (block && isWodMovement(block))) return session;
  // A ride may be going on.
  const beganMs = nowMs - (next?.durationSeconds ?? 0) * 1000;
  const done = performedIn(sessionSets.filter(isDone), session.id);
  const lastMs = Math.max(Date.parse(session.startedAt), ...done.map(({ endedMs }) => endedMs));
  if (beganMs - lastMs <= LONGEST_REST_MS) return session;
  const left = withoutIdleBreaks(session, done, [...done, { beganMs, endedMs: nowMs }]);
  return { ...left, pausedAt: new Date(nowMs).toISOString() };
}
