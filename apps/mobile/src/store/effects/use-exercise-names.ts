import { useEffect } from 'react';
import { nameExercisesByCountry } from '../../domain/basics/exercise-names';
import { useAppStatus } from '../app-context';
import { attempt } from '../attempt';

/** The catalog is large, so its names are read once the first screen stands. */
export function useExerciseNames(): void {
  const ready = useAppStatus((status) => status.ready);
  useEffect(() => {
    if (!ready) return;
    const later = setTimeout(() => attempt('exercise_names', nameExercisesByCountry));
    return () => clearTimeout(later);
  }, [ready]);
}
