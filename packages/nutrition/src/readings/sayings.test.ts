/*
 * Checks that a table of sayings gives the same plain words whichever way round its lines stand,
 * and that the list of everyday talk repeats nothing. Each case builds a fresh table of two
 * sayings, runs a sentence through `inPlainWords` and compares the text that comes out.
 */
import { expect, it } from 'vitest';
import { EVERYDAY_TALK } from './everyday-words';
import { textOf } from './joints';
import { inPlainWords, type Sayings, sayings } from './sayings';

/**
 * Splits at single spaces, so a comma needs a space on both sides to be a word. Each `place` has
 * to be distinct, since `inPlainWords` remembers by it where a saying already held.
 */
const plainly = (text: string, table: Sayings) =>
  textOf(
    inPlainWords(
      text.split(' ').map((word, place) => ({ text: word, place })),
      table,
    ),
  );

// "jam toast" takes two rounds: both sayings tell one word, so the one with fewer items holds
// first and gives "jam bread", which then becomes "bread with jam". In the last case `$3/$2` is 3
// / 4, with "four" read as a number.
it.each([
  [
    'what comes of one saying is read by another',
    'jam toast',
    'bread with jam',
    'jam (_) = $1 with jam',
    'toast = bread',
  ],
  [
    'the one that tells more words holds',
    'no toast left',
    'nothing',
    'no toast left = nothing',
    'no (_) = without $1',
  ],
  ['a saying holds wherever it stands', 'toast and toast', 'bread and bread', 'toast = bread', 'jam = honey'],
  [
    'a saying that comes back is read once',
    'sprouts',
    'brussels sprouts',
    'sprouts = brussels sprouts',
    'jam = honey',
  ],
  [
    'what is reckoned from two numbers',
    'pie in four , ate 3',
    'ate 0.75 pie',
    '(pie) in (#) , ate (#) = ate $3/$2 $1',
    'jam = honey',
  ],
])('%s, in either order', (_, said, meant, one, other) => {
  expect(plainly(said, sayings(`${one}\n${other}`))).toBe(meant);
  // Holds because overlaps are settled by words told, number of items, position in the sentence
  // and at last the line's own text, not by its row in the table.
  expect(plainly(said, sayings(`${other}\n${one}`))).toBe(meant);
});

it('has no word of everyday talk twice', () => {
  // `indexOf` finds the first place of a word, so just the later repeats are left, and a failure
  // names them.
  expect(EVERYDAY_TALK.filter((word, place) => EVERYDAY_TALK.indexOf(word) !== place)).toEqual([]);
});
