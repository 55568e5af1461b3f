/*
 * Tells whether a rest has overrun by its planned length, or by 30 seconds if that is longer. The
 * answer is worked out at each render from the clock, and a timer forces the render at which it
 * turns true.
 */
import type { WorkoutSession } from '@velmo/training-engine';
import { useEffect, useReducer } from 'react';
import { setsOfWorkout } from '../../domain/basics/log/workout-in-log';
import { restClock } from '../../domain/workout/games/rest-clock';
import { restTotalSeconds } from '../../domain/workout/live/workout-moment';
import { useAppActions, useAppState } from '../../store/app-context';

const SOONEST_SECONDS = 30;

/** Whether the rest has become twice as long as planned, for whoever wants to be told. */
export function useLongRest(session: WorkoutSession | undefined): boolean {
  const { current } = useAppActions();
  // Only an explicit false turns the reminder off; a setting never made counts as on.
  const isWanted = useAppState((state) => state.restGamesOverrunTips !== false) && session !== undefined;
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const { restEndsAt = null, pausedAt = null } = session ?? {};
  const planned = session ? restTotalSeconds(session.plan, setsOfWorkout(current().sets, session.id)) : 0;
  // A planned 90 seconds is due 90 seconds past its end; a planned 10 waits for 30.
  const after = Math.max(SOONEST_SECONDS, planned);
  const isDue = restEndsAt !== null && restClock(restEndsAt, pausedAt, Date.now()).overrun >= after;
  useEffect(() => {
    if (!restEndsAt || pausedAt || isDue || !isWanted) return;
    // The extra 50 ms put the redraw past the threshold, so that isDue holds by then. A moment
    // already gone by gives a negative delay, which fires at once.
    const timer = setTimeout(redraw, Date.parse(restEndsAt) + after * 1000 + 50 - Date.now());
    return () => clearTimeout(timer);
  }, [restEndsAt, pausedAt, after, isDue, isWanted]);
  return isWanted && isDue;
}
