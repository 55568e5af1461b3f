import type { ExerciseRecord } from '@velmo/exercise-catalog';

const words = new WeakMap<ExerciseRecord, string>();

/** What an exercise is called, as words joined by "_". */
export function wordsOf(exercise: ExerciseRecord): string {
  const known = words.get(exercise);
  if (known !== undefined) return known;
  const found = isNumbered(exercise) ? wordsOfName(exercise) : exercise.id;
  words.set(exercise, found);
  return found;
}

/** Plans ask about the same thousands of exercises again and again. */
export function judgedOnce(judge: (exercise: ExerciseRecord) => boolean | undefined) {
  const verdicts = new WeakMap<ExerciseRecord, boolean>();
  return (exercise: ExerciseRecord): boolean => {
    const known = verdicts.get(exercise);
    if (known !== undefined) return known;
    const verdict = judge(exercise) === true;
    verdicts.set(exercise, verdict);
    return verdict;
  };
}

/**
 * Finds any of the fragments in an exercise's id; "<" and ">" stand for the start and the end of a word. A plain
 * search, since long regular expressions are slow on a phone.
 */
export function idPattern(fragments: string) {
  const all = fragments.trim().split(/\s+/);
  const atBounds = all.filter((each) => /[<>]/.test(each)).map((each) => each.replace(/[<>]/g, '_'));
  const anywhere = all.filter((each) => !/[<>]/.test(each));
  return Object.freeze({
    test: (id: string): boolean =>
      anywhere.some((each) => id.includes(each)) || atBounds.some((each) => `_${id}_`.includes(each)),
  });
}

/** Imported exercises have a number for an id; their names say what the ids of the others do. */
const isNumbered = ({ id }: ExerciseRecord): boolean => /^[a-z]+_\d+$/.test(id);

/** A single rope is a cable's handle here: one to skip with comes with "jump" or "skip". */
const wordsOfName = ({ name }: ExerciseRecord): string =>
  name.en
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '_')
    .replace(/running/g, 'run')
    .replace(/rope(?!s)/g, '');
