import { EXERCISES } from './catalog';
import type { ExerciseRecord } from './exercise';
import { nameText } from './name-text';
import { NAME_TEXTS } from './search-texts.generated';

/** Read when exercises are first looked for by their names. */
let texts: WeakMap<ExerciseRecord, string> | undefined;

/** The exercises whose names and aliases pass. They come as words folded by `normalizeSearch`, in no order. */
export function exercisesNamed(
  isFound: (nameWords: string) => boolean,
  exercises: readonly ExerciseRecord[] = EXERCISES,
): ExerciseRecord[] {
  const known = texts ?? shippedTexts();
  texts = known;
  return exercises.filter((exercise) => isFound(known.get(exercise) ?? nameText(exercise)));
}

function shippedTexts(): WeakMap<ExerciseRecord, string> {
  const lines = NAME_TEXTS.split('\n');
  return new WeakMap(EXERCISES.map((exercise, place) => [exercise, lines[place] ?? '']));
}
