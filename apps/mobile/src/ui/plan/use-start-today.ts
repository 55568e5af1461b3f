import { localDay } from '@velmo/contracts';
import { useEffect, useRef, useState } from 'react';
import { withinTime } from '../../domain/basics/within-time';
import { asEdited } from '../../domain/training/plans/edited-plan';
import { isPlanNeeded } from '../../domain/training/plans/plan-needed';
import { decisionOfDay } from '../../domain/training/plans/plan-of-day';
import { isPlanOutdated } from '../../domain/training/plans/todays-plan';
import { useAppActions } from '../../store/app-context';
import { planFetcher } from '../../store/cloud';
import { openPath } from '../open-path';
import { useStartWorkout } from './use-start-workout';

/** Whoever has a plan needn't stand in a gym with a weak network and wait for a newer one. */
export const LONGEST_WAIT_MS = 8000;

/**
 * Starts what the plan has for today, and waits for a plan that is still on its way. On a day without a workout there is
 * something to choose. `leave` closes the page before it goes on; whoever
 * has left it meanwhile wants something else by now.
 */
export function useStartToday(leave: (goOn: () => Promise<void>) => unknown): {
  readonly startToday: () => Promise<void>;
  readonly isWaiting: boolean;
} {
  const { current } = useAppActions();
  const startWorkout = useStartWorkout();
  const [isWaiting, setIsWaiting] = useState(false);
  const isHere = useRef(false);
  useEffect(() => {
    isHere.current = true;
    return () => {
      isHere.current = false;
    };
  }, []);
  const goOn = async () => {
    const state = current();
    const now = new Date().toISOString();
    const today = decisionOfDay(state, now);
    if (today.kind === 'workout')
      await startWorkout(asEdited(today.plan, state.editedPlan, localDay(now, state.timezone)));
    else openPath('/generate');
  };
  const startToday = async () => {
    const state = current();
    const isMissing = isPlanNeeded(decisionOfDay(state, new Date().toISOString()));
    const isOutdated = isPlanOutdated(state, new Date().toISOString());
    // One that is on its way knows what has been told since the last.
    if (isMissing || isOutdated || planFetcher.isFetching(state.cloudOwnerId)) {
      setIsWaiting(true);
      const coming = planFetcher.fetchLatestPlan(current);
      await (isMissing ? coming : withinTime(coming, LONGEST_WAIT_MS));
      if (!isHere.current) return;
      setIsWaiting(false);
    }
    await leave(goOn);
  };
  return { startToday, isWaiting };
}
