import type { CatalogTable } from '../catalog-table';
import type { ExerciseRecord } from '../exercise';
import { searchText } from '../search-text';

/** The source text of a module that holds the finished catalog. */
export function catalogModule(exercises: readonly ExerciseRecord[]): string {
  return moduleOf('CATALOG_TABLE', JSON.stringify(tableOf(exercises)));
}

/** The source text of a module with what each exercise is found by, one line an exercise. */
export function searchModule(exercises: readonly ExerciseRecord[]): string {
  return moduleOf('SEARCH_TEXTS', exercises.map(searchText).join('\n'));
}

function moduleOf(name: string, text: string): string {
  const literal = text.replaceAll('\\', '\\\\').replaceAll("'", "\\'").replaceAll('\n', '\\n');
  return `// Made by scripts/generate.mjs. Do not edit.\nexport const ${name} =\n  '${literal}';\n`;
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
