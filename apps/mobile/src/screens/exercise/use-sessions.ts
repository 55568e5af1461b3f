import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { useEffect, useState } from 'react';
import { type ExerciseSessionStats, exerciseSessions } from '../../domain/progress/history/exercise-history';
import { useAppState } from '../../store/app-context';

export type Sessions = readonly ExerciseSessionStats[];

/** The workouts in which the user did an exercise, newest first; nothing until they are worked out. */
export function useSessions(exercise: ExerciseRecord): Sessions | undefined {
  const log = useAppState(({ id, sets, sessions, bodyweights }) => ({ id, sets, sessions, bodyweights }));
  const [found, setFound] = useState<Sessions>();
  useEffect(() => {
    // The page stands first: to go through years of sets takes a phone a moment.
    const timer = setTimeout(() => setFound(exerciseSessions(log, exercise, new Date().toISOString())));
    return () => clearTimeout(timer);
  }, [log, exercise]);
  return found;
}
