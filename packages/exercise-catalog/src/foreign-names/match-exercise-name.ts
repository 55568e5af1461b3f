import type { LoadSemantics } from '@velmo/contracts';
import { EXERCISES } from '../catalog';
import type { ExerciseRecord } from '../exercise';
import { normalizeSearch } from '../normalize-search';
import { APP_NAMES } from './app-names';
import { type ComparedName, comparedName, nameLine, type Script, scriptOf } from './exercise-names';
import { indexNames, type NameIndex } from './name-index';
import { ARABIC_NAMES, LATIN_NAMES } from './names.generated';
import { PLAIN_NAMES } from './plain-names';

/** Share of the words that two names must have in common to be compared at all. */
const LEAST_OVERLAP = 0.34;
const LEAST_SCORE = 0.55;

/**
 * The exercise that another app or a person means by a name; null when none is near enough. Of doubles it is the one that
 * searches show, except where the user has trained the other.
 */
export function matchExerciseName(
  name: string,
  exercises: readonly ExerciseRecord[] = EXERCISES,
  trainedIds: ReadonlySet<string> = NONE,
): ExerciseRecord | null {
  const called = exerciseCalled(name, exercises);
  const better = called && !trainedIds.has(called.id) && exercises.find(({ id }) => id === called.doubleOf);
  return better || called;
}

const NONE: ReadonlySet<string> = new Set();

function exerciseCalled(name: string, exercises: readonly ExerciseRecord[]): ExerciseRecord | null {
  const folded = normalizeSearch(name);
  const known = APP_NAMES.has(folded) ? APP_NAMES.get(folded) : PLAIN_NAMES.get(folded);
  if (known === null) return null;
  const own = known && exercises.find(({ id }) => id === known);
  if (own) return own;

  const wanted = comparedName(folded);
  const index = indexOf(exercises, scriptOf(folded));
  const alike = alikeNames(index, wanted.words);
  const score = scorer(folded, wanted, index);
  let best = -1;
  let bestScore = LEAST_SCORE;
  for (const [place, overlap] of alike) {
    const exercise = exercises[place];
    if (!exercise) continue;
    const points = overlap + score(exercise, place);
    if (points < bestScore || (points === bestScore && best >= 0 && place > best)) continue;
    best = place;
    bestScore = points;
  }
  return exercises[best] ?? null;
}

const indexes = new WeakMap<readonly ExerciseRecord[], Partial<Record<Script, NameIndex>>>();

function indexOf(exercises: readonly ExerciseRecord[], script: Script): NameIndex {
  const known = indexes.get(exercises);
  const index = known?.[script] ?? indexNames(nameLines(exercises, script));
  indexes.set(exercises, { ...known, [script]: index });
  return index;
}

/** The build writes those of the catalog. */
function nameLines(exercises: readonly ExerciseRecord[], script: Script): readonly string[] {
  if (exercises !== EXERCISES) return exercises.map((exercise) => nameLine(exercise, script));
  return (script === 'latin' ? LATIN_NAMES : ARABIC_NAMES).split('\n');
}

/** The places of the exercises with a name that shares enough words, each with the largest share. */
function alikeNames({ lengths, owners, byWord }: NameIndex, words: readonly string[]): Map<number, number> {
  const same = new Uint8Array(lengths.length);
  const shared = new Uint8Array(lengths.length);
  const found: number[] = [];
  const share = (place: number) => {
    if (shared[place] === 0) found.push(place);
    shared[place] = (shared[place] ?? 0) + 1;
  };
  for (const word of words) {
    const holders = byWord.get(word) ?? [];
    for (const place of holders) {
      same[place] = (same[place] ?? 0) + 1;
      share(place);
    }
    const singular = withoutPlural(word);
    if (singular === word) continue;
    const counted = new Set(holders);
    for (const place of byWord.get(singular) ?? []) {
      if (!counted.has(place)) share(place);
    }
  }
  const overlaps = new Map<number, number>();
  for (const place of found) {
    const owner = owners[place] ?? 0;
    const together = words.length + (lengths[place] ?? 0) - (same[place] ?? 0);
    const overlap = (shared[place] ?? 0) / together;
    if (overlap >= LEAST_OVERLAP && overlap > (overlaps.get(owner) ?? 0)) overlaps.set(owner, overlap);
  }
  return overlaps;
}

const withoutPlural = (word: string): string => word.replace(/s$/, '');

/** Words that make another exercise of the same lift. */
const MODIFIERS: ReadonlySet<string> = new Set(
  (
    'incline decline fly flye close wide reverse front rear single seated standing romanian sumo hack goblet ' +
    'bulgarian lying overhead lateral hammer preacher sissy nordic'
  ).split(' '),
);

/** What a name says of how the load is held; the first one counts. */
const EQUIPMENT_HINTS: readonly (readonly [RegExp, readonly LoadSemantics[]])[] = [
  [/barbell|smith/, ['barTotal']],
  [/dumbbell/, ['perDumbbell']],
  [/cable|machine/, ['machineStack', 'plateLoadedPerSide']],
  [/plate.?loaded|leg press|hack/, ['plateLoadedPerSide']],
  [/bodyweight|weighted/, ['bodyweightOnly', 'addedToBodyweight']],
  [/assisted/, ['assistance']],
  [/band/, ['band']],
];

const FROM_DATASETS = /^(wger|everkinetic|dataset)_/;

/** Gives what speaks for an exercise and against it, beside the words that it shares. */
function scorer(folded: string, { words, bare }: ComparedName, index: NameIndex) {
  const namesakes = new Set(index.byBareName.get(bare));
  const modified = words
    .map(withoutPlural)
    .filter((word) => MODIFIERS.has(word))
    .map((word) => ownersOf(index, word === 'flye' ? ['flye', 'flyes', 'fly', 'flys'] : [word, `${word}s`]));
  const fitting = EQUIPMENT_HINTS.find(([pattern]) => pattern.test(folded))?.[1];
  return ({ id, loadSemantics, staple, autoPlan }: ExerciseRecord, place: number): number => {
    let points = namesakes.has(place) ? 0.6 : 0;
    for (const owners of modified) points += owners.has(place) ? 0.25 : -0.25;
    if (fitting) points += fitting.includes(loadSemantics) ? 0.35 : -0.3;
    if (staple) points += 0.1;
    if (FROM_DATASETS.test(id)) points -= 0.15;
    if (autoPlan === false) points -= 0.05;
    return points;
  };
}

/** The places of the exercises that have a name with one of these words. */
const ownersOf = ({ owners, byWord }: NameIndex, words: readonly string[]): ReadonlySet<number> =>
  new Set(words.flatMap((word) => byWord.get(word) ?? []).flatMap((place) => owners[place] ?? []));
