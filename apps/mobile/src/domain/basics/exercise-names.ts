import type { LocalizedText } from '@velmo/contracts';
import {
  ENGLISH_TERMINOLOGY_REGIONS,
  EXERCISES,
  englishGymTerms,
  exerciseById,
  exerciseNameCountry,
  exerciseNameForSource,
  exerciseNamesWithin,
} from '@velmo/exercise-catalog';
import { languageParts, setExerciseNaming } from '@velmo/localisation';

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

/** Whether the user's English has words of its own for exercises: a push-up is a press-up in Britain. */
export function hasEnglishOfItsOwn({
  languageTag = 'en',
  region,
}: {
  readonly languageTag?: string | undefined;
  readonly region?: { readonly country: string } | undefined;
}): boolean {
  const country = languageParts(languageTag).region ?? region?.country;
  return country !== undefined && ENGLISH_TERMINOLOGY_REGIONS.includes(country);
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
