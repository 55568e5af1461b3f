/*
 * Makes and plays sudoku boards with sides of 6 or 9, kept as flat lists row by row, with 0 for an
 * empty cell. A start builds a full solution and then empties cells in random order, as long as
 * the solver still finds exactly one way to fill the board. That makes a plain comparison with the
 * stored solution enough to tell that the game is over.
 */
import { type GameRules, shuffled } from './game-rules';
import { withCells } from './swipe-board';

const BOX_COLUMNS = 3;
const boxRows = (side: number): number => side / BOX_COLUMNS;
/** So many cells are left to the player. */
const emptied = (side: number): number => (side === 9 ? 40 : 19);

/** The cells that may not hold the same digit as this one, by board side. */
const peers = new Map<number, readonly (readonly number[])[]>();

function peersOf(side: number): readonly (readonly number[])[] {
  const known = peers.get(side);
  if (known) return known;
  const cells = Array.from({ length: side * side }, (_, cell) => cell);
  const groupsOf = (cell: number) => {
    const row = Math.floor(cell / side);
    const column = cell % side;
    // Row, column and box, compared by place in this list, so row 2 never matches column 2. With
    // side 6, cell 15 gives row 2, column 3 and box 1 * 6 + 1 = 7.
    return [row, column, Math.floor(row / boxRows(side)) * side + Math.floor(column / BOX_COLUMNS)];
  };
  const groups = cells.map(groupsOf);
  const made = cells.map((cell) =>
    cells.filter(
      (other) => other !== cell && groups[cell]?.some((group, kind) => group === groups[other]?.[kind]),
    ),
  );
  peers.set(side, made);
  return made;
}

/** How many ways there are to fill a board, counted no further than the limit. */
export function sudokuSolutions(board: readonly number[], side: number, limit = 2): number {
  const cells = [...board];
  const neighbours = peersOf(side);
  const candidatesOf = (cell: number): readonly number[] => {
    const taken = new Set(neighbours[cell]?.map((other) => cells[other]));
    return Array.from({ length: side }, (_, digit) => digit + 1).filter((digit) => !taken.has(digit));
  };
  let count = 0;
  const search = (): void => {
    let best = -1;
    let digits: readonly number[] = [];
    for (let cell = 0; cell < cells.length; cell++) {
      if (cells[cell] !== 0) continue;
      const candidates = candidatesOf(cell);
      if (candidates.length === 0) return;
      // The cell with the fewest candidates goes first, which keeps the search small.
      if (best === -1 || candidates.length < digits.length) [best, digits] = [cell, candidates];
    }
    if (best === -1) {
      count++;
      return;
    }
    for (const digit of digits) {
      if (count >= limit) break;
      cells[best] = digit;
      search();
    }
    // Empties the cell again, or the digits tried higher up would meet a leftover one.
    cells[best] = 0;
  };
  if (limit > 0) search();
  return count;
}

export const sudoku: GameRules = {
  start({ random, size }) {
    const side = size === 9 ? 9 : 6;
    const digits = shuffled(
      Array.from({ length: side }, (_, digit) => digit + 1),
      random,
    );
    const cells = Array.from({ length: side * side }, (_, cell) => cell);
    const solution = cells.map((cell) => {
      const row = Math.floor(cell / side);
      // Each row is the first one shifted. With side 6 the shifts are 0, 3, 1, 4, 2, 5: all
      // differ, so no column repeats a digit, and the two rows of a box lie three apart.
      return digits[(BOX_COLUMNS * row + Math.floor(row / boxRows(side)) + (cell % side)) % side] ?? 0;
    });
    let board: readonly number[] = solution;
    let left = emptied(side);
    for (const cell of shuffled(cells, random)) {
      if (left === 0) break;
      const without = withCells(board, [cell], 0);
      // A cell whose loss allows a second solution keeps its digit, so fewer cells than planned
      // may end up empty.
      if (sudokuSolutions(without, side) !== 1) continue;
      board = without;
      left--;
    }
    return { board, fixed: board, solution, size: side };
  },

  play({ board, fixed, size }, action) {
    if (action.type !== 'cell') return undefined;
    const { index, value = 0 } = action;
    const isDigit = Number.isInteger(value) && value >= 0 && value <= size;
    // 0 clears a cell. An index off the board finds undefined in `fixed` and is refused too.
    return isDigit && fixed[index] === 0 ? { board: withCells(board, [index], value) } : undefined;
  },

  isOver: ({ board, solution }) => board.every((digit, cell) => digit === solution[cell]),
};
