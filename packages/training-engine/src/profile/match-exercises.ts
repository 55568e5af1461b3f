import { localeOrder } from '@velmo/contracts';
import { EXERCISES, type ExerciseRecord, exercisesWith, normalizeSearch } from '@velmo/exercise-catalog';

type FoldedNames = { readonly en: string; readonly ar: string; readonly all: string };

const SHORTEST_TEXT = 3;
const STOP_WORDS: readonly string[] = ['ال', 'و', 'of', 'the', 'a'];

/** The exercises that someone may mean by a name, those called exactly so first, then the best known. */
export function matchExercisesByName(
  text: string,
  catalog: readonly ExerciseRecord[] = EXERCISES,
  limit = 10,
): ExerciseRecord[] {
  const typed = normalizeSearch(text)
    .replace(/[^\p{L}\p{N}\s]/gu, ' ')
    .replace(/\s+/g, ' ')
    .trim();
  if (typed.length < SHORTEST_TEXT) return [];

  const typedWords = typed.split(' ');
  const words = typedWords.filter((word) => !STOP_WORDS.includes(word)).map(formsOf);
  // The search texts are ready; names are folded only for the few exercises that these leave.
  const sought = words.length > 0 ? words : typedWords.map((word) => [word]);
  const candidates = exercisesWith((searchText) => hasWords(searchText, sought), catalog);

  const isExact = (exercise: ExerciseRecord) => {
    const { en, ar } = foldedNames(exercise);
    return en === typed || ar === typed;
  };
  const similar = candidates.filter(
    (exercise) => words.length > 0 && !isExact(exercise) && hasWords(foldedNames(exercise).all, words),
  );
  return [...candidates.filter(isExact), ...similar.sort(bestKnownFirst)].slice(0, limit);
}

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

const obscurity = ({ reviewStatus, staple }: ExerciseRecord): number =>
  (reviewStatus === 'sourceImported' ? 2 : 0) + (staple ? 0 : 1);

const known = new WeakMap<ExerciseRecord, FoldedNames>();

function foldedNames(exercise: ExerciseRecord): FoldedNames {
  const folded = known.get(exercise) ?? foldNames(exercise);
  known.set(exercise, folded);
  return folded;
}

function foldNames({ name, aliases }: ExerciseRecord): FoldedNames {
  const [en, ar] = [normalizeSearch(name.en), normalizeSearch(name.ar)];
  return { en, ar, all: [en, ar, normalizeSearch(aliases.join(' '))].join(' ') };
}
