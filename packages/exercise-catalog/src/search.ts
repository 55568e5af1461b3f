import { EXERCISES } from './catalog';
import type { ExerciseRecord } from './exercise';
import { normalizeSearch } from './normalize-search';
import { NAMES_END, searchText } from './search-text';
import { SEARCH_TEXTS } from './search-texts.generated';
import { FILLER_WORDS, formsOf } from './typed-words';

/** What each exercise is found by, read on the first search. */
let searchTexts: WeakMap<ExerciseRecord, string> | undefined;

/**
 * The exercises of a list that match every typed word, in Arabic or English, by name, muscle or equipment. Of those
 * with one and the same name, only the best.
 */
export const searchExercises = (
  query: string,
  exercises: readonly ExerciseRecord[] = EXERCISES,
): ExerciseRecord[] => exercisesWith(hasWordsOf(query), exercises).filter(({ isRepeated }) => !isRepeated);

/** Tells whether folded words hold every typed one, or what the catalog has for it. */
export function hasWordsOf(query: string): (words: string) => boolean {
  const typed = normalizeSearch(query).split(/\s+/).filter(Boolean);
  const telling = typed.filter((word) => !FILLER_WORDS.has(word));
  const sought = (telling.length > 0 ? telling : typed).flatMap(formsOf);
  return (words) => sought.every((forms) => forms.some((form) => words.includes(form)));
}

/** The exercises whose names and aliases pass. They come as words folded by `normalizeSearch`, in no order. */
export const exercisesNamed = (
  isFound: (nameWords: string) => boolean,
  exercises: readonly ExerciseRecord[] = EXERCISES,
): ExerciseRecord[] => exercisesWith((text) => isFound(text.slice(0, text.indexOf(NAMES_END))), exercises);

function exercisesWith(
  isFound: (searchText: string) => boolean,
  exercises: readonly ExerciseRecord[],
): ExerciseRecord[] {
  searchTexts ??= shippedTexts();
  const texts = searchTexts;
  return exercises.filter((exercise) => isFound(texts.get(exercise) ?? remember(texts, exercise)));
}

function shippedTexts(): WeakMap<ExerciseRecord, string> {
  const lines = SEARCH_TEXTS.split('\n');
  return new WeakMap(EXERCISES.map((exercise, place) => [exercise, lines[place] ?? '']));
}

/** An exercise that the shipped catalog doesn't have. */
function remember(texts: WeakMap<ExerciseRecord, string>, exercise: ExerciseRecord): string {
  const text = searchText(exercise);
  texts.set(exercise, text);
  return text;
}
