import { useEffect, useReducer } from 'react';
import type { DisplaySettings } from '../../display/display-context';
import { useSoon } from '../../display/use-soon';
import { hasEnglishOfItsOwn, nameExercisesByCountry } from '../../domain/basics/exercise-names';
import { useAppStatus } from '../app-context';
import { attempt } from '../attempt';

/**
 * The catalog is large, so its names are read once the first screen stands. Where English has other words for exercises,
 * the caller is drawn anew with them.
 */
export function useExerciseNames(settings: DisplaySettings): void {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const isSoon = useSoon(useAppStatus(({ ready }) => ready));
  const isRenamed = settings.locale === 'en' && hasEnglishOfItsOwn(settings);
  useEffect(() => {
    if (!isSoon) return;
    const later = setTimeout(() => {
      attempt('exercise_names', nameExercisesByCountry);
      if (isRenamed) redraw();
    });
    return () => clearTimeout(later);
  }, [isSoon, isRenamed]);
}
