import type { LocalizedText } from '@velmo/contracts';
import {
  EXERCISES,
  englishGymTerms,
  exerciseNameCountry,
  exerciseNameForSource,
} from '@velmo/exercise-catalog';
import { setExerciseNaming } from '@velmo/localisation';

const keyOf = ({ ar, en }: LocalizedText): string => `${ar}\n${en}`;

let names: ReadonlySet<string> | undefined;

/** Whether a text is the name of an exercise, in both languages. */
export function isExerciseName(name: LocalizedText): boolean {
  names ??= new Set(EXERCISES.map((exercise) => keyOf(exercise.name)));
  return names.has(keyOf(name));
}

/** Lets texts name exercises as the user's country does. The catalog is read only here, after the first screen. */
export const nameExercisesByCountry = (): void =>
  setExerciseNaming({ exerciseNameCountry, exerciseNameForSource, englishGymTerms });
