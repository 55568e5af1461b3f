import { withoutArabicMarks } from '@velmo/localisation';
import type { GameRules } from './game-rules';
import { pick } from './swipe-board';
import { WORDS } from './word-list';

const TRIES = 6;
/** The first try is worth the most. */
const BEST_SCORE = 7;

export type LetterMark = 'exact' | 'present' | 'absent';

/** As people type it: without signs, and with a bare alef. */
export const normalizeWord = (word: string): string => withoutArabicMarks(word.trim());

const KNOWN = new Set(WORDS.map(normalizeWord));

/** What each letter of a guess tells. A letter that the word has once is marked once. */
export function wordMarks(target: string, guess: string): LetterMark[] {
  const letters = [...normalizeWord(target)];
  const guessed = [...normalizeWord(guess)];
  const left = letters.filter((letter, place) => letter !== guessed[place]);
  return guessed.map((letter, place) => {
    if (letter === letters[place]) return 'exact';
    const found = left.indexOf(letter);
    if (found === -1) return 'absent';
    left.splice(found, 1);
    return 'present';
  });
}

/** The same word for everybody on a date. */
function wordOf(day: string): number {
  let hash = 0;
  for (const sign of day) hash = (Math.imul(hash, 31) + sign.charCodeAt(0)) >>> 0;
  return hash % WORDS.length;
}

export const words: GameRules = {
  start: ({ random, day }) => ({
    target: WORDS[day === undefined ? pick(random, WORDS.length) : wordOf(day)] ?? '',
  }),

  play({ target, guesses, score }, action) {
    if (action.type !== 'word') return undefined;
    const guess = normalizeWord(action.word);
    const hidden = normalizeWord(target);
    const isKnown = KNOWN.has(guess) || guess === hidden;
    if (!isKnown || guess.length !== hidden.length || guesses.includes(guess)) return undefined;
    return {
      guesses: [...guesses, guess],
      score: guess === hidden ? BEST_SCORE - guesses.length : score,
    };
  },

  isOver: ({ target, guesses }) => guesses.includes(normalizeWord(target)) || guesses.length >= TRIES,
};
