import { arabicDigits } from '@velmo/contracts';
import type { ExerciseDraft } from '../exercise';

/** Numbers the imported exercises whose Arabic name an exercise before them, or an authored one, already has. */
export function numberDuplicateNames<Exercise extends Pick<ExerciseDraft, 'name' | 'reviewStatus'>>(
  exercises: readonly Exercise[],
): Exercise[] {
  const names = new Set(exercises.map(({ name }) => name.ar));
  const taken = new Set(exercises.filter((row) => !isImported(row)).map(({ name }) => name.ar));

  return exercises.map((exercise) => {
    if (!isImported(exercise)) return exercise;
    const ar = taken.has(exercise.name.ar) ? freeName(exercise.name.ar, names) : exercise.name.ar;
    names.add(ar);
    taken.add(ar);
    return ar === exercise.name.ar ? exercise : { ...exercise, name: { ...exercise.name, ar } };
  });
}

/** The name with the lowest number, from 2, that makes a new name. */
export function freeName(name: string, names: ReadonlySet<string>): string {
  let number = 2;
  while (names.has(numbered(name, number))) number += 1;
  return numbered(name, number);
}

const numbered = (name: string, number: number): string => `${name} (${arabicDigits(number)})`;

const isImported = ({ reviewStatus }: Pick<ExerciseDraft, 'reviewStatus'>): boolean =>
  reviewStatus === 'sourceImported';
