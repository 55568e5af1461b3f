import { useEffect, useState } from 'react';
import { type WorkoutResult, workoutResult } from '../../domain/workout/result/workout-result';
import type { AppState } from '../../state/app-state';
import { useAppActions, useAppState } from '../../store/app-context';

/**
 * What a workout came to; absent until that is known, null when there is no such workout. It takes the whole log, so
 * the screen is drawn first, and a note or a rating asks nothing anew.
 */
export function useWorkoutResult(sessionId: string): WorkoutResult | null | undefined {
  const { current } = useAppActions();
  const basis = useAppState(resultBasis);
  const [result, setResult] = useState<WorkoutResult | null>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: what the result is made of
  useEffect(() => {
    const find = () => setResult(workoutResult(current(), sessionId, new Date().toISOString()));
    const timer = setTimeout(find, DRAWN_AFTER_MS);
    return () => clearTimeout(timer);
  }, [basis, sessionId, current]);
  return result;
}

const DRAWN_AFTER_MS = 30;

const resultBasis = (state: AppState) => ({
  id: state.id,
  // Workouts come and go; their notes change in between.
  workouts: state.sessions.length,
  sets: state.sets,
  profile: state.profile,
  bodyweights: state.bodyweights,
  liftGoals: state.liftGoals,
  muscleGoals: state.muscleGoals,
  strengthTable: state.strengthTable,
});
