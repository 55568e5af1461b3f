import type { LocalizedText } from '@velmo/contracts';
import {
  EXERCISES,
  englishGymTerms,
  exerciseById,
  exerciseNameCountry,
  exerciseNameForSource,
  exerciseNamesWithin,
} from '@velmo/exercise-catalog';
import { setExerciseNaming } from '@velmo/localisation';

const keyOf = ({ ar, en }: LocalizedText): string => `${ar}\n${en}`;

let names: ReadonlySet<string> | undefined;

/** Whether a text is the name of an exercise, in both languages. */
export function isExerciseName(name: LocalizedText): boolean {
  names ??= new Set(EXERCISES.map((exercise) => keyOf(exercise.name)));
  return names.has(keyOf(name));
}

/** An exercise as `name` puts it; its id when the catalog doesn't have it. */
export function exerciseTitle(exerciseId: string, name: (text: LocalizedText) => string): string {
  const exercise = exerciseById(exerciseId);
  return exercise ? name(exercise.name) : exerciseId;
}

let isNamed = false;

/**
 * Lets texts name exercises as the user's country does. The catalog is read only here: after the first screen, or before
 * one that is full of them.
 */
export function nameExercisesByCountry(): void {
  // Another naming would have every text made anew.
  if (isNamed) return;
  isNamed = true;
  setExerciseNaming({ exerciseNameCountry, exerciseNameForSource, exerciseNamesWithin, englishGymTerms });
}
