import type { ExerciseDraft } from '../exercise';
import type { ExerciseNameRow, ExerciseNameRows } from './exercise-name-row';
import { freeName } from './number-duplicate-names';

/**
 * Joins names chosen by hand, by exercise id, with the names that the other exercises have. Two exercises of one name
 * stay apart by a number.
 */
export function exerciseNameRows(
  exercises: readonly Pick<ExerciseDraft, 'id' | 'name'>[],
  byHand: Readonly<Record<string, string>> = {},
): ExerciseNameRows {
  const chosen = exercises.map(({ id, name }) => ({ id, name, ...chosenName(byHand[id], name.ar) }));
  const names = new Set(chosen.map(({ ar }) => ar));
  const taken = new Set<string>();

  const rows = chosen.map(({ id, name, ar: wanted, method }): [string, ExerciseNameRow] => {
    const ar = taken.has(wanted) ? freeName(wanted, names) : wanted;
    names.add(ar);
    taken.add(ar);
    return [id, { source: { ar: name.ar, en: name.en }, ar, method, review: 'pending' }];
  });
  return Object.fromEntries(rows);
}

function chosenName(byHand: string | undefined, sourceName: string): Pick<ExerciseNameRow, 'ar' | 'method'> {
  const name = byHand ?? sourceName;
  if (LATIN.test(name)) return { ar: inArabicLetters(name), method: 'composed' };
  return { ar: name, method: byHand === undefined ? 'source' : 'authored' };
}

const LATIN = /[a-z]/i;

/** Leaves out English words in brackets and spells single letters: "جهاز V" is "جهاز في". */
function inArabicLetters(name: string): string {
  return name
    .replace(/ \([^)]*[a-z][^)]*\)/gi, '')
    .replace(/[a-z]+/gi, (letters) => Array.from(letters.toLowerCase(), letterName).join(' '));
}

const letterName = (letter: string): string => LETTER_NAMES[letter.charCodeAt(0) - 97] ?? '';

const LETTER_NAMES =
  'إيه بي سي دي إي إف جي إتش آي جيه كيه إل إم إن أو بي كيو آر إس تي يو ڤي دبليو إكس واي زد'.split(' ');
