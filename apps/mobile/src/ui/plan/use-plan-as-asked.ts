/*
 * Hands a plan and five parts of the state to `planAsAsked` and keeps the result, with the time it
 * was reckoned at, until either comes as another record.
 */
import type { SessionPlan } from '@velmo/training-engine';
import { useMemo } from 'react';
import { planAsAsked } from '../../domain/workout/asked-dose';
import { useAppState } from '../../store/app-context';

/** A plan with what its sets will ask for. */
export function usePlanAsAsked(plan: SessionPlan): ReturnType<typeof planAsAsked> {
  const state = useAppState(({ equipment, id, sessions, sets, unit }) => ({
    equipment,
    id,
    sessions,
    sets,
    unit,
  }));
  return useMemo(() => planAsAsked(plan, state, new Date().toISOString()), [plan, state]);
}
