import type { ExerciseRecord } from '../exercise';
import { distinct } from '../tables/authored';

/**
 * Marks each exercise that bears the very English name of a better one, which is found by the Arabic names of both.
 */
export function markRepeatedNames(exercises: readonly ExerciseRecord[]): ExerciseRecord[] {
  const named = new Map<string, ExerciseRecord[]>();
  for (const exercise of exercises)
    named.set(keyOf(exercise), [...(named.get(keyOf(exercise)) ?? []), exercise]);
  return exercises.map((exercise) => {
    const same = named.get(keyOf(exercise)) ?? [];
    const best = same.find(({ reviewStatus }) => reviewStatus !== 'sourceImported') ?? same[0];
    if (exercise !== best) return { ...exercise, isRepeated: true };
    if (same.length === 1) return exercise;
    const others = same
      .filter((other) => other !== best)
      .map(({ name }) => name.ar.replace(/ \([٠-٩]+\)$/, ''));
    return { ...exercise, aliases: distinct([...exercise.aliases, ...others]) };
  });
}

const keyOf = ({ name }: ExerciseRecord) =>
  name.en
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, ' ')
    .replace(/(?<=[^s ])s\b/g, '')
    .trim();
