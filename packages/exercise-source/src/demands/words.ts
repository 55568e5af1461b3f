import type { ExerciseRecord } from '@velmo/exercise-catalog/making';

/** What the demands of an exercise are told from. */
export type Judged = Omit<ExerciseRecord, 'demands'>;

/** What an exercise is called, as words joined by "_". */
export const wordsOf = (exercise: Judged): string =>
  isNumbered(exercise) ? wordsOfName(exercise) : exercise.id;

/** How it is done, in English. */
export const textOf = ({ setup, steps, instructions }: Judged): string =>
  [setup?.en, ...(steps?.en ?? []), ...instructions.en].join(' ').replaceAll('’', "'");

/** Finds any of the fragments in an exercise's words; "<" and ">" stand for the start and the end of a word. */
export function wordPattern(fragments: string): RegExp {
  const each = fragments.trim().split(/\s+/);
  return new RegExp(each.map((part) => part.replace('<', '(?:^|_)').replace('>', '(?:_|$)')).join('|'));
}

/** One expression that finds what any of them does, in capitals or not. */
export const anyOf = (patterns: readonly RegExp[]): RegExp =>
  new RegExp(patterns.map(({ source }) => source).join('|'), 'i');

/** Imported exercises have a number for an id; their names say what the ids of the others do. */
const isNumbered = ({ id }: Judged): boolean => /^[a-z]+_\d+$/.test(id);

/** A single rope is a cable's handle here: one to skip with comes with "jump" or "skip". */
const wordsOfName = ({ name }: Judged): string =>
  name.en
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '_')
    .replace(/running/g, 'run')
    .replace(/rope(?!s)/g, '');
