import { EXERCISES } from './catalog';
import type { ExerciseRecord } from './exercise';
import { nameText } from './name-text';
import { normalizeSearch } from './normalize-search';
import { NAME_TEXTS } from './search-texts.generated';
import { readingsOf } from './typed-words';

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

/** The exercises of a list whose names have every typed word, or another one for the same. */
export function exercisesCalled(query: string, exercises: readonly ExerciseRecord[]): ExerciseRecord[] {
  const [reading] = readingsOf(normalizeSearch(query));
  if (!reading) return [...exercises];
  const sought = reading.map(({ typed, forms }) =>
    [...forms.keys()].filter((form) => form === typed || form.length > 2),
  );
  return exercisesNamed(
    (words) => sought.every((forms) => forms.some((form) => words.includes(form))),
    exercises,
  );
}

function shippedTexts(): WeakMap<ExerciseRecord, string> {
  const lines = NAME_TEXTS.split('\n');
  return new WeakMap(EXERCISES.map((exercise, place) => [exercise, lines[place] ?? '']));
}
