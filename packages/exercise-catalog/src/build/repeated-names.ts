import type { ExerciseRecord } from '../exercise';
import { distinct } from '../tables/authored';

/**
 * Marks each imported exercise that adds nothing for who searches: a better one is called as it is, in English or in
 * Arabic, or is done on both sides where it is one half. The better one is found by the names of both.
 */
export function markRepeatedNames(exercises: readonly ExerciseRecord[]): ExerciseRecord[] {
  const bestCalled = new Map<string, string>();
  const namesOfOthers = new Map<string, string[]>();
  const repeated = new Set<string>();
  for (const exercise of [
    ...exercises.filter(isReviewed),
    ...exercises.filter((each) => !isReviewed(each)),
  ]) {
    const { id, name } = exercise;
    const keys = [englishKey(name.en), arabicName(name.ar)];
    const best = isReviewed(exercise) ? undefined : keys.map((key) => bestCalled.get(key)).find(Boolean);
    for (const key of keys) if (!bestCalled.has(key)) bestCalled.set(key, best ?? id);
    if (best) namesOfOthers.set(best, [...(namesOfOthers.get(best) ?? []), arabicName(name.ar), name.en]);
    if (best || (!isReviewed(exercise) && ONE_HALF.test(name.en))) repeated.add(id);
  }
  return exercises.map((exercise) => {
    const others = namesOfOthers.get(exercise.id);
    if (repeated.has(exercise.id)) return { ...exercise, isRepeated: true };
    return others ? { ...exercise, aliases: distinct([...exercise.aliases, ...others]) } : exercise;
  });
}

const isReviewed = ({ reviewStatus }: ExerciseRecord) => reviewStatus !== 'sourceImported';

/** "Split squats left": the app's own exercises are done on both sides. */
const ONE_HALF = /^(?:left|right)\b|\b(?:left|right)(?: leg)?$/i;

/** Names differ neither by a plural nor by the number of a picture. */
const englishKey = (name: string) =>
  name
    .toLowerCase()
    .replace(/ v\. \d$/, '')
    .replace(/[^a-z0-9]+/g, ' ')
    .replace(/(?<=[^s ])s\b/g, '')
    .trim();

/** Without the number that keeps it apart from another one. */
const arabicName = (name: string) => name.replace(/ \([٠-٩]+\)$/, '');
