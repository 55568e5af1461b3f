import type { CatalogTable, ExerciseRecord } from '@velmo/exercise-catalog/making';
import { indexWords, nameLine, nameText } from '@velmo/exercise-catalog/making';
import { knownWords } from './known-words';

/** The source text of a module that holds the finished catalog. */
export function catalogModule(exercises: readonly ExerciseRecord[]): string {
  return moduleOf({ CATALOG_TABLE: JSON.stringify(tableOf(exercises)) });
}

/** The source text of a module with what exercises are found by. */
export function searchModule(exercises: readonly ExerciseRecord[]): string {
  const { words, byWord } = indexWords(exercises);
  return moduleOf({
    NAME_TEXTS: exercises.map(nameText).join('\n'),
    WORDS: words,
    PLACES: [...byWord.values()].flat().join('\n'),
    ...knownWords(exercises),
  });
}

/** The source text of a module with the names by which other apps' exercises are known, one line an exercise. */
export function namesModule(exercises: readonly ExerciseRecord[]): string {
  const namesIn = (script: 'latin' | 'arabic') =>
    exercises.map((exercise) => nameLine(exercise, script)).join('\n');
  return moduleOf({ LATIN_NAMES: namesIn('latin'), ARABIC_NAMES: namesIn('arabic') });
}

function moduleOf(texts: Readonly<Record<string, string>>): string {
  const constants = Object.entries(texts).map(([name, text]) => {
    const literal = text.replaceAll('\\', '\\\\').replaceAll("'", "\\'").replaceAll('\n', '\\n');
    return `export const ${name} =\n  '${literal}';\n`;
  });
  return `// Made by scripts/generate.mjs. Do not edit.\n${constants.join('')}`;
}

function tableOf(exercises: readonly ExerciseRecord[]): CatalogTable {
  const fields = [...new Set(exercises.flatMap((exercise) => Object.keys(exercise)))];
  return { length: exercises.length, columns: fields.map((field) => columnOf(field, exercises)) };
}

function columnOf(field: string, exercises: readonly ExerciseRecord[]): CatalogTable['columns'][number] {
  const places = new Map<string, number>();
  const at = exercises.map((exercise) => {
    const value = JSON.stringify(exercise[field as keyof ExerciseRecord]);
    if (value === undefined) return -1;
    const place = places.get(value) ?? places.size;
    places.set(value, place);
    return place;
  });
  const values = [...places.keys()].map((value) => JSON.parse(value));
  return values.length === exercises.length ? { field, values } : { field, values, at };
}
