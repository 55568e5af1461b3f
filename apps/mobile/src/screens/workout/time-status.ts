/*
 * Estimates whether the workout will end in time, looking again at each tick of the clock. No
 * estimate is given for a paused workout or a plan without blocks.
 */
import type { SetEvent } from '@velmo/contracts';
import { type SessionTimeStatus, sessionTimeStatus, type WorkoutSession } from '@velmo/training-engine';
import { activeDurationMs } from '../../domain/basics/log/session-clock';
import { planAsItStands, withTimeBetweenSets } from '../../domain/workout/live/plan-as-it-stands';
import { sessionInBreak } from '../../domain/workout/live/session-in-break';
import { useAppState } from '../../store/app-context';
import { useNow } from '../../ui/use-now';

/** How often the workout's page looks whether time has run away. */
export const REFRESH_MS = 15_000;

/** Whether the workout will end in time; undefined where that can't be told. */
export function useTimeStatus(
  session: WorkoutSession,
  sessionSets: readonly SetEvent[],
): SessionTimeStatus | undefined {
  const now = useNow(REFRESH_MS);
  const countExtras = useAppState(({ profile }) => profile.trainingMix?.extrasInsideDuration === true);
  const { id, plan, pausedAt } = session;
  const nowMs = Date.parse(now);
  const activeMs = activeDurationMs(sessionInBreak(session, sessionSets, nowMs), nowMs);
  if (plan.blocks.length === 0 || pausedAt !== null) return undefined;
  // Time in breaks must not count as time used, so the start is moved: with 50 minutes since the
  // real start and 40 of them active, the start passed on is 40 minutes before now. That keeps
  // `now` itself true.
  const status = sessionTimeStatus({
    plan: planAsItStands(plan, sessionSets),
    events: sessionSets,
    sessionId: id,
    startedAtUtc: new Date(nowMs - activeMs).toISOString(),
    now,
    countExtras,
  });
  return { ...status, remainingSeconds: withTimeBetweenSets(status.remainingSeconds, plan, sessionSets) };
}
