import { EXERCISES } from './catalog';
import type { ExerciseRecord } from './exercise';
import { matchesOf } from './matches';
import { normalizeSearch } from './normalize-search';
import { IMPORTED, type SearchedList, searchedList } from './searched-list';
import { type Reading, readingsOf, tellingWords, withoutWays } from './typed-words';

/**
 * The exercises of a list that a typed name may mean, in Arabic or English, by name, muscle or kit: those with every
 * word of it, else those with most. The nearest come first, the app's own before others, and then the list's order
 * counts. Of those with one and the same name, only the best, and those that the user has trained.
 */
export function searchExercises(
  query: string,
  list: readonly ExerciseRecord[] = EXERCISES,
  trainedIds: ReadonlySet<string> = NONE,
): readonly ExerciseRecord[] {
  const typed = normalizeSearch(query);
  const found = exercisesFor(typed, list, trainedIds);
  if (!found[0]?.provenance.sourceId) return found;
  const plain = withoutWays(typed);
  if (plain === '' || plain === typed) return found;
  // The app's own seated row may be done with any grip, while an imported one is named for its grip.
  const general = exercisesFor(plain, list, trainedIds).filter(({ provenance }) => !provenance.sourceId);
  return [...new Set([...general.slice(0, MOST_GENERAL), ...found])];
}

const MOST_GENERAL = 3;
const NONE: ReadonlySet<string> = new Set();

function exercisesFor(
  typed: string,
  list: readonly ExerciseRecord[],
  trainedIds: ReadonlySet<string>,
): readonly ExerciseRecord[] {
  const searched = searchedList(list, trainedIds);
  const { exercises, places, remoteness } = searched;
  if (typed === '') return exercises;

  const telling = tellingWords(typed).join(' ');
  const names = telling === typed ? [typed] : [typed, telling];
  const asTyped = matchesIn(searched, readingsOf(typed));
  const { counts, distances, most } = asTyped.hasAll
    ? asTyped
    : matchesIn(searched, readingsOf(typed, false));
  const found: ExerciseRecord[][] = [];
  for (let at = 0; at < exercises.length; at++) {
    const place = places[at] ?? 0;
    const exercise = exercises[at];
    if (counts[place] !== most || !exercise) continue;
    const distance = distances[place] ?? 0;
    const behind = remoteness[at] ?? 0;
    const isMeant = distance < 2 && names.some((name) => isCalled(exercise, name));
    const isImported = behind >= IMPORTED;
    const rank = isMeant && !isImported ? 0 : 1 + distance + behind - (isMeant ? IMPORTED - CALLED_SO : 0);
    const same = found[rank];
    if (same) same.push(exercise);
    else found[rank] = [exercise];
  }
  return found.flat();
}

function matchesIn({ places, index }: SearchedList, readings: readonly Reading[]) {
  const matches = matchesOf(index, readings);
  let most = 1;
  for (const place of places) most = Math.max(most, matches.counts[place] ?? 0);
  return { ...matches, most, hasAll: most === readings[0]?.length };
}

/**
 * The app's own exercise that is called just so comes first. An imported one comes before those of the app that have the
 * words from elsewhere.
 */
const CALLED_SO = 1;

function isCalled({ name, aliases, provenance }: ExerciseRecord, typed: string): boolean {
  const own = /[a-z]/.test(typed) ? name.en : name.ar;
  // What an imported exercise is found by besides its name is often no name.
  const names = provenance.sourceId ? [own] : [own, ...aliases];
  // Folding is slow on phones, so names of another length aren't folded.
  return names.some(
    (each) => Math.abs(each.length - typed.length) < 3 && bare(normalizeSearch(each)) === bare(typed),
  );
}

/** "Push-ups" is "push up", and «الضغط» is «ضغط». */
const bare = (name: string) => name.replace(/^ال|[ -]|s(?![a-z])/g, '');
