/*
 * Rules of a pairs game with 16 cards. The board holds the values, `fixed` marks matched cards
 * with 1, and `choices` lists the unmatched cards in view; the last two decide what a tap does.
 */
import { type GameRules, shuffled } from './game-rules';
import { withCells } from './swipe-board';

const PAIRS = [1, 2, 3, 4, 5, 6, 7, 8];

export const memory: GameRules = {
  start: ({ random }) => ({
    board: shuffled(
      PAIRS.flatMap((value) => [value, value]),
      random,
    ),
    fixed: Array(2 * PAIRS.length).fill(0),
  }),

  play({ board, fixed, choices, round, score }, action) {
    if (action.type !== 'cell') return undefined;
    const { index } = action;
    // An index off the board is refused too, as `fixed` has undefined there. So is either of two
    // differing cards still in view.
    if (fixed[index] !== 0 || choices.includes(index)) return undefined;
    // Two that differ stay in view until the next card.
    const [first] = choices.length === 2 ? [] : choices;
    if (first === undefined) return { choices: [index] };
    if (board[first] !== board[index]) return { choices: [first, index], round: round + 1 };
    return { choices: [], fixed: withCells(fixed, [first, index], 1), round: round + 1, score: score + 1 };
  },

  isOver: ({ fixed }) => fixed.every((isMatched) => isMatched === 1),
};
