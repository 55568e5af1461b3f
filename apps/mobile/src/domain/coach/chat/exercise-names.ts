import { EXERCISES, type ExerciseRecord, exercisesNamed } from '@velmo/exercise-catalog';
import { matchExercisesByName } from '@velmo/training-engine';
import { MUSCLE_TERMS } from './body-words';
import { usualExercisesIn } from './exercise-nicknames';
import { MOST_REMEMBERED, remembering } from './remembering';

const MOST_MEANT = 3;
/** Who avoids what is called so means no more than these. */
export const MOST_CALLED_SO = 10;

/** The exercises that a text names, each with all that are called so: the one that most people mean comes first. */
export const exercisesNamedIn = remembering((text): readonly (readonly string[])[] => {
  const usual = usualExercisesIn(text);
  if (usual.length === 0) return [searched(text)].filter((ids) => ids.length > 0);
  const named = usual.map(({ id, kind }) => [...new Set([id, ...idsOf(kind)])]);
  return named.filter(([id], place) => named.findIndex(([other]) => other === id) === place);
});

/** The likeliest that a clause may mean. */
export const exercisesIn = (clause: string): readonly string[] =>
  exercisesNamedIn(clause)[0]?.slice(0, MOST_MEANT) ?? [];

const LONGEST_NAME = 4;
const SHORTEST_NAME = 4;

const listOf = (words: string): ReadonlySet<string> => new Set(words.split(' '));

/** They belong to the sentence about an exercise, never to its name. */
const NO_NAMES = listOf(
  'of on in to and with it its is are for me my this that too so doing do did should go the a an love like want give bring keep' +
    ' never always every again please normal usual program plan routine workout workouts training gym day days session' +
    ' today tomorrow ال في علي بعمل بلعب اعمل العب بحب احب عايز عاوز رجع رجعلي دايما تاني خالص عادي عاديه طبيعي' +
    ' البرنامج برنامج التمرين تمرين التمارين تمارين الجيم جيم يوم ايام النهارده بكره بكره',
);
/** They stand in many a name, and mean no exercise alone. */
const NONE_ALONE = listOf(
  'session sessions rest lift lifts press machine machines off skip raise row hold train stop cardio body weight' +
    ' weights heavy set sets reps new back ever morning evening night time good hard easy your from when more most' +
    ' home music closed open house eyes near dumbbell dumbbells barbell barbells bands cable cables kettlebell' +
    ' kettlebells ساعه راحه جهاز ضغط رفع كارديو وزن كلام دمبل دمبلز بار كيبل الوزن الصبح جامد كتير البيت' +
    ' اسفل اعلي فوق تحت قدام',
);

const isMuscle = (token: string) => MUSCLE_TERMS.some(({ phrase }) => phrase.test(token));

/** Rare exercises by the names of the catalog: the longest name counts, then the first. */
function searched(text: string): readonly string[] {
  const words = text
    .replace(/[^\p{L}\p{N}]+/gu, ' ')
    .split(' ')
    .filter((word) => word.length > 1 && !NO_NAMES.has(word));
  const isKnown = words.map(beginsSomeWord);
  for (let length = Math.min(LONGEST_NAME, words.length); length > 0; length--) {
    for (let start = 0; start + length <= words.length; start++) {
      if (!isKnown.slice(start, start + length).every(Boolean)) continue;
      const group = words.slice(start, start + length);
      const ids = idsOf(group.join(' '));
      const isNamed = length === 1 ? standsAlone(group[0] ?? '') : !group.every(isMuscle);
      if (isNamed && ids.length > 0) return ids.slice(0, MOST_MEANT);
    }
  }
  return [];
}

const standsAlone = (word: string): boolean =>
  word.length >= SHORTEST_NAME &&
  !NONE_ALONE.has(word) &&
  !NONE_ALONE.has(word.replace(/^ال/, '')) &&
  !isMuscle(word);

/** Every word of the catalog's names in one text: what isn't part of it names nothing, and needs no search. */
let allWords: string | undefined;

function wordsOfNames(): string {
  if (allWords === undefined) {
    const words = new Set<string>();
    exercisesNamed((text) => {
      for (const word of text.split(' ')) words.add(word);
      return false;
    }, EXERCISES);
    allWords = ` ${[...words].join(' ')}`;
  }
  return allWords;
}

const stemOfName = (word: string): string => word.replace(/^ال(?=..)/, '').replace(/(?<=[^s])(?:es|s)$/, '');

/** "rain" stands in "trainer", but names nothing. */
const beginsSomeWord = remembering((word) => {
  const stem = stemOfName(word);
  return BEFORE_WORDS.some((before) => wordsOfNames().includes(before + stem));
});
const BEFORE_WORDS = [' ', '-', ' ال', ' بال'];

const MOST_SEARCHED = 100;
/** So short a word counts whole: "app" is no "apple". */
const LONGEST_WHOLE = 3;

/** The exercises whose names hold these words, or longer ones that begin so. */
const idsOf = remembering((name: string): string[] => {
  const [first = NONE, ...others] = name.split(' ').map(exercisesWith);
  const candidates = [...first].filter((exercise) => others.every((found) => found.has(exercise)));
  if (candidates.length === 0) return [];
  return matchExercisesByName(name.replace(PLURAL_ENDING, ''), candidates, MOST_SEARCHED)
    .sort((a, b) => Number(Boolean(b.staple)) - Number(Boolean(a.staple)))
    .map(({ id }) => id);
});

const NONE: ReadonlySet<ExerciseRecord> = new Set();

/** By word, so that the groups of a long message's words don't each go through all names. */
const withWord = new Map<string, ReadonlySet<ExerciseRecord>>();

function exercisesWith(word: string): ReadonlySet<ExerciseRecord> {
  const found = withWord.get(word) ?? (beginsSomeWord(word) ? exercisesBegunBy(stemOfName(word)) : NONE);
  if (withWord.size >= MOST_REMEMBERED) withWord.clear();
  withWord.set(word, found);
  return found;
}

function exercisesBegunBy(stem: string): ReadonlySet<ExerciseRecord> {
  const end = stem.length > LONGEST_WHOLE ? '' : '(?:e?s)?(?!\\p{L})';
  const begun = new RegExp(`(?<!\\p{L})(?:[بل]?ال|[بل])?${stem}${end}`, 'u');
  return new Set(exercisesNamed((names) => names.includes(stem) && begun.test(names), EXERCISES));
}

/** "Push ups" finds the push-up, not just what was imported as "Push Ups". */
const PLURAL_ENDING = /(?<=[a-z][^s])(?<!\bab)s(?![a-z])/g;
