import { remembered } from '@velmo/contracts';
import { EXERCISES } from './catalog';
import type { ExerciseModality, ExerciseRecord } from './exercise';
import { PLACES, WORDS } from './search-texts.generated';
import { indexWords, type Places, type WordIndex } from './word-index';

/** A list of exercises, ready to be searched, without those that only repeat a name and aren't trained. */
export type SearchedList = {
  readonly exercises: readonly ExerciseRecord[];
  /** How far each stands behind another one that is called as it is. */
  readonly remoteness: readonly number[];
  /** Where the index has each. */
  readonly places: readonly number[];
  readonly index: WordIndex;
};

/** The app searches the same few lists at each key press. */
export const searchedList = remembered(
  (list: readonly ExerciseRecord[], trainedIds: ReadonlySet<string>): SearchedList => {
    const exercises = list.filter(({ id, doubleOf }) => !doubleOf || trainedIds.has(id));
    const remoteness = exercises.map((exercise) => (exercise.doubleOf ? 0 : remotenessOf(exercise)));
    const placeOf = new Map(EXERCISES.map((exercise, place) => [exercise, place]));
    const places = exercises.map((exercise) => placeOf.get(exercise) ?? -1);
    if (!places.includes(-1)) return { exercises, remoteness, places, index: shippedIndex() };
    return {
      exercises,
      remoteness,
      places: exercises.map((_, place) => place),
      index: indexWords(exercises),
    };
  },
);

const DRILLS: readonly ExerciseModality[] = ['mobility', 'stretch', 'balance', 'rehab'];

const DRILL = 3;
export const IMPORTED = 7;

const remotenessOf = ({ modality, provenance }: ExerciseRecord): number =>
  (DRILLS.includes(modality) ? DRILL : 0) + (provenance.sourceId ? IMPORTED : 0);

let shipped: WordIndex | undefined;

/** The index that the build has made, read on the first search. */
function shippedIndex(): WordIndex {
  shipped ??= { count: EXERCISES.length, words: WORDS, byWord: readPlaces() };
  return shipped;
}

function readPlaces(): ReadonlyMap<string, Places> {
  const places = PLACES.split('\n');
  const byWord = new Map<string, Places>();
  WORDS.trim()
    .split(' ')
    .forEach((word, nth) => {
      byWord.set(word, [places[3 * nth] ?? '', places[3 * nth + 1] ?? '', places[3 * nth + 2] ?? '']);
    });
  return byWord;
}
