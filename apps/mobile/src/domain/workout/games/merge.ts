/*
 * Rules of a sliding number puzzle on a flat 4 by 4 board, where 0 is an empty cell. One routine
 * serves all four directions: lineOf lists a line's cells from the edge that the tiles move to,
 * slid packs and merges their values, and play writes them back in the same order. A new tile
 * comes only after a move that changed the board.
 */
import type { Direction } from '../../../state/records/game-save';
import type { GameRules } from './game-rules';
import { pick, type Random, withCells } from './swipe-board';

const SIDE = 4;
const LINES = [0, 1, 2, 3];

/** The cells of a line, those first towards which the tiles slide. */
function lineOf(direction: Direction, line: number): readonly number[] {
  const cells = LINES.map((place) =>
    direction === 'left' || direction === 'right' ? line * SIDE + place : place * SIDE + line,
  );
  return direction === 'left' || direction === 'up' ? cells : cells.reverse();
}

function spawned(board: readonly number[], random: Random): readonly number[] {
  const empty = board.map((_, cell) => cell).filter((cell) => board[cell] === 0);
  if (empty.length === 0) return board;
  const cell = empty[pick(random, empty.length)] ?? 0;
  return withCells(board, [cell], random() < 0.9 ? 2 : 4);
}

/** Tiles slide together; two equal ones become one of twice the value, once a move. */
function slid(tiles: readonly number[]): { readonly tiles: readonly number[]; readonly points: number } {
  const values = tiles.filter((value) => value > 0);
  const next: number[] = [];
  let points = 0;
  for (let place = 0; place < values.length; place++) {
    const value = values[place] ?? 0;
    // Compares the old values, not the merged ones, so a new tile can't merge again.
    if (value === values[place + 1]) {
      next.push(2 * value);
      points += 2 * value;
      // Skips the partner just used up: 2, 2, 2 becomes 4, 2.
      place++;
    } else next.push(value);
  }
  return { tiles: tiles.map((_, place) => next[place] ?? 0), points };
}

export const merge: GameRules = {
  start: ({ random }) => ({ board: spawned(spawned(Array(SIDE * SIDE).fill(0), random), random) }),

  play({ board, score }, action, random) {
    if (action.type !== 'move') return undefined;
    const next = [...board];
    let points = 0;
    for (const line of LINES) {
      const cells = lineOf(action.direction, line);
      const moved = slid(cells.map((cell) => board[cell] ?? 0));
      points += moved.points;
      cells.forEach((cell, place) => {
        next[cell] = moved.tiles[place] ?? 0;
      });
    }
    // Needs the old board intact, which is why the loop writes to a copy.
    if (next.every((value, cell) => value === board[cell])) return undefined;
    return { board: spawned(next, random), score: score + points };
  },

  // Looking right and down covers each pair once. The edge tests keep cell 3 from being compared
  // with cell 4, which is in the next row.
  isOver: ({ board }) =>
    board.every(
      (value, cell) =>
        value > 0 &&
        (cell % SIDE === SIDE - 1 || value !== board[cell + 1]) &&
        (cell >= SIDE * (SIDE - 1) || value !== board[cell + SIDE]),
    ),
};
