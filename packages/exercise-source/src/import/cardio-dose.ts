import type { ExerciseDraft } from '@velmo/exercise-catalog/making';

/** As long as the project's own steady cardio goes on when nobody says otherwise. */
const STEADY_SECONDS = 600;

/** Imported cardio goes by the clock, and a run lasts longer than a set; the sources tell neither. */
export function withCardioDose(exercise: ExerciseDraft): ExerciseDraft {
  const { modality, progressionFamily, reviewStatus } = exercise;
  const isUntold =
    reviewStatus === 'sourceImported' && modality === 'cardio' && progressionFamily !== 'crossfit';
  if (!isUntold) return exercise;

  const logging = loggingOf(exercise);
  const isSteady =
    logging === 'distanceDuration' || exercise.pattern === 'cycling' || ON_THE_SPOT.test(exercise.name.en);
  return { ...exercise, logging, ...(isSteady && { defaultDurationSeconds: STEADY_SECONDS }) };
}

/** There is no way to measure. */
const ON_THE_SPOT = /on the spot$/i;

function loggingOf({ logging, name }: ExerciseDraft): ExerciseDraft['logging'] {
  if (ON_THE_SPOT.test(name.en)) return 'duration';
  if (logging === 'duration' || logging === 'distanceDuration') return logging;
  return /^(?:walking$|run\b)/i.test(name.en) ? 'distanceDuration' : 'duration';
}
