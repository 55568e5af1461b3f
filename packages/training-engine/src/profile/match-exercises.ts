import { localeOrder } from '@velmo/contracts';
import { EXERCISES, type ExerciseRecord, exercisesNamed, normalizeSearch } from '@velmo/exercise-catalog';

const SHORTEST_TEXT = 3;
const STOP_WORDS: readonly string[] = ['ال', 'و', 'of', 'the', 'a'];

/** A reply of the coach names its exercises again at every change of the state. */
const known = new WeakMap<readonly ExerciseRecord[], Map<string, readonly ExerciseRecord[]>>();
const MOST_KNOWN = 50;

/** The exercises that someone may mean by a name, those called exactly so first, then the best known. */
export function matchExercisesByName(
  text: string,
  catalog: readonly ExerciseRecord[] = EXERCISES,
  limit = 10,
): ExerciseRecord[] {
  const answers = known.get(catalog) ?? new Map<string, readonly ExerciseRecord[]>();
  known.set(catalog, answers);
  const matches = answers.get(text) ?? findMatches(text, catalog);
  if (answers.size >= MOST_KNOWN) answers.clear();
  answers.set(text, matches);
  return matches.slice(0, limit);
}

function findMatches(text: string, catalog: readonly ExerciseRecord[]): readonly ExerciseRecord[] {
  const typed = normalizeSearch(text)
    .replace(/[^\p{L}\p{N}\s]/gu, ' ')
    .replace(/\s+/g, ' ')
    .trim();
  if (typed.length < SHORTEST_TEXT) return [];

  const typedWords = typed.split(' ');
  const words = typedWords.filter((word) => !STOP_WORDS.includes(word)).map(formsOf);
  const sought = words.length > 0 ? words : typedWords.map((word) => [word]);
  const found = exercisesNamed((names) => hasWords(names, sought), catalog);
  const called = found.filter(({ name }) =>
    [name.en, name.ar].some((each) => isCalled(each, typed, typedWords.length)),
  );
  // The name of a double is one of the exercise that lists show.
  const calledIds = new Set(called.map(({ id, doubleOf }) => doubleOf ?? id));
  const exact = found.filter(({ id }) => calledIds.has(id));
  const similar = words.length > 0 ? found.filter((exercise) => !exact.includes(exercise)) : [];
  return [...exact, ...similar.sort(bestKnownFirst)];
}

/** Folding is slow on phones, so names of another length aren't folded. */
const isCalled = (name: string, typed: string, wordCount: number): boolean =>
  name.split(' ').length === wordCount && normalizeSearch(name) === typed;

/** The word, and what it may be without its plural ending or its article. */
function formsOf(word: string): string[] {
  if (/^[a-z]+$/.test(word)) {
    if (word.length > 4 && /(?:[^s]|ss)es$/.test(word)) return [word, word.slice(0, -1), word.slice(0, -2)];
    if (word.length > 3 && word.endsWith('s')) return [word, word.slice(0, -1)];
  }
  return word.length > 4 && word.startsWith('ال') ? [word, word.slice(2)] : [word];
}

const hasWords = (text: string, words: readonly (readonly string[])[]): boolean =>
  words.every((forms) => forms.some((form) => text.includes(form)));

function bestKnownFirst(a: ExerciseRecord, b: ExerciseRecord): number {
  return obscurity(a) - obscurity(b) || a.name.en.length - b.name.en.length || localeOrder(a.id, b.id);
}

const obscurity = ({ doubleOf, reviewStatus, staple }: ExerciseRecord): number =>
  (doubleOf ? 4 : 0) + (reviewStatus === 'sourceImported' ? 2 : 0) + (staple ? 0 : 1);
