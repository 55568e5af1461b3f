import { useEffect } from 'react';
import { nameExercisesByCountry } from '../../domain/exercise-names';
import { useApp } from '../app-context';

/** The catalog is large, so its names are read once the first screen stands. */
export function useExerciseNames(): void {
  const { ready } = useApp();
  useEffect(() => {
    if (!ready) return;
    const later = setTimeout(nameExercisesByCountry);
    return () => clearTimeout(later);
  }, [ready]);
}
