import { EXERCISES } from './catalog';
import type { ExerciseRecord } from './exercise';
import { matchesOf } from './matches';
import { normalizeSearch } from './normalize-search';
import { searchedList } from './searched-list';
import { readingsOf, withoutWays } from './typed-words';

/**
 * The exercises of a list that a typed name may mean, in Arabic or English, by name, muscle or kit: those with every
 * word of it, else those with most. The nearest come first, the app's own before others, and then the list's order
 * counts. Of those with one and the same name, only the best.
 */
export function searchExercises(
  query: string,
  list: readonly ExerciseRecord[] = EXERCISES,
): readonly ExerciseRecord[] {
  const typed = normalizeSearch(query);
  const found = exercisesFor(typed, list);
  const plain = withoutWays(typed);
  if (!found[0]?.provenance.sourceId || plain === '' || plain === typed) return found;
  // The app's own seated row may be done with any grip, while an imported one is named for its grip.
  const general = exercisesFor(plain, list).filter(({ provenance }) => !provenance.sourceId);
  return [...new Set([...general.slice(0, MOST_GENERAL), ...found])];
}

const MOST_GENERAL = 3;

function exercisesFor(typed: string, list: readonly ExerciseRecord[]): readonly ExerciseRecord[] {
  const readings = readingsOf(typed);
  const { exercises, places, remoteness, index } = searchedList(list);
  if (readings.length === 0) return exercises;

  const { counts, distances } = matchesOf(index, readings);
  let most = 1;
  for (const place of places) most = Math.max(most, counts[place] ?? 0);
  const found: ExerciseRecord[][] = [];
  for (let at = 0; at < exercises.length; at++) {
    const place = places[at] ?? 0;
    const exercise = exercises[at];
    if (counts[place] !== most || !exercise) continue;
    const distance = distances[place] ?? 0;
    const behind = remoteness[at] ?? 0;
    const isMeant = distance < 2 && behind > CALLED_SO && isCalled(exercise, typed);
    const rank = distance + (isMeant ? CALLED_SO : behind);
    const same = found[rank];
    if (same) same.push(exercise);
    else found[rank] = [exercise];
  }
  return found.flat();
}

/** An imported exercise that is called just so comes before those of the app that have the words from elsewhere. */
const CALLED_SO = 3;

/** Folding is slow on phones, so names of another length aren't folded. */
const isCalled = ({ name }: ExerciseRecord, typed: string): boolean =>
  [name.en, name.ar].some(
    (each) => Math.abs(each.length - typed.length) < 3 && bare(normalizeSearch(each)) === bare(typed),
  );

/** "Push-ups" is "push up". */
const bare = (name: string) => name.replace(/[ -]|s(?![a-z])/g, '');
