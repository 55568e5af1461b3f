import type { ExerciseRecord } from '@velmo/exercise-catalog/making';
import { distinct } from './distinct';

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
    const [english, arabic] = [englishKey(name.en), arabicName(name.ar)];
    const called = bestCalled.get(english) ?? bestCalled.get(arabic);
    const best = isReviewed(exercise) ? undefined : (GOES_LIKE[id] ?? called);
    if (best) {
      // A plural or another order of the words adds nothing to find it by.
      const names = bestCalled.has(english) ? [arabic] : [arabic, name.en];
      namesOfOthers.set(best, [...(namesOfOthers.get(best) ?? []), ...names]);
    }
    for (const key of [english, arabic]) if (!bestCalled.has(key)) bestCalled.set(key, best ?? id);
    if (best || (!isReviewed(exercise) && ONE_HALF.test(name.en))) repeated.add(id);
  }
  return exercises.map((exercise) => {
    const others = namesOfOthers.get(exercise.id);
    if (repeated.has(exercise.id)) return { ...exercise, isRepeated: true };
    return others ? { ...exercise, aliases: distinct([...exercise.aliases, ...others]) } : exercise;
  });
}

const isReviewed = ({ reviewStatus }: ExerciseRecord) => reviewStatus !== 'sourceImported';

/** Names that tell nobody what is different, behind them the exercise that goes as their steps do. */
const GOES_LIKE: Readonly<Record<string, string>> = {
  wger_993: 'jump_rope',
  wger_1483: 'db_curl',
  wger_1484: 'cable_fly',
  wger_1511: 'db_curl',
  wger_1512: 'db_curl',
  dataset_0150: 'lat_pulldown',
  dataset_0155: 'cable_fly',
  dataset_0197: 'lat_pulldown',
  dataset_1664: 'db_curl',
};

/** "Split squats left": the app's own exercises are done on both sides. */
const ONE_HALF = /^(?:left|right)\b|\b(?:left|right)(?: leg)?$/i;

/**
 * The words that tell an exercise from others, in one spelling and order: "Dumbbell side bend" is "Side Bends with
 * Dumbbell", while "elbow to knee" is no "knee to elbow".
 */
function englishKey(name: string): string {
  const words = name
    .toLowerCase()
    .replace(/ v\. \d$/, '')
    .replace(/\b(pull|push|sit|step|cross|chin|kick|muscle|roll)[ -]?(up|down|over|back|out)/g, '$1$2')
    .replace(/\bv[ -]bar\b/g, 'vbar')
    .split(/[^a-z0-9/]+/)
    .map((word) => word.replace(/(?<=[^s])s$/, ''))
    .map((word) => SPELLINGS[word] ?? word)
    .filter((word) => !FILLERS.has(word));
  return (words.includes('to') ? words : words.sort()).join(' ');
}

const FILLERS: ReadonlySet<string> = new Set([
  '',
  'a',
  'an',
  'and',
  'for',
  'in',
  'of',
  'on',
  'the',
  'using',
  'with',
]);
const SPELLINGS: Readonly<Record<string, string>> = {
  armed: 'arm',
  bicep: 'biceps',
  db: 'dumbbell',
  flye: 'fly',
  flyes: 'fly',
  laying: 'lying',
  legged: 'leg',
  lever: 'machine',
  single: 'one',
  sitting: 'seated',
  tricep: 'triceps',
};

/** Without the number that keeps it apart from another one. */
const arabicName = (name: string) => name.replace(/ \([٠-٩]+\)$/, '');
