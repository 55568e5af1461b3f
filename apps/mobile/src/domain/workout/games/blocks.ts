/*
 * Rules of a block puzzle on an 8 by 8 board: place the three offered shapes, and full rows and
 * columns disappear. The board is a flat list in which a cell is row × 8 + column, 0 is free and 1
 * is filled. canPlace decides both whether a move counts and whether the game is over. Nothing is
 * kept between calls: play returns the fields that change, or undefined for a move that doesn't
 * count.
 */
import type { GameRules } from './game-rules';
import { pick, type Random } from './swipe-board';

const SIDE = 8;
const CELLS = Array.from({ length: SIDE * SIDE }, (_, cell) => cell);
const LINES = CELLS.slice(0, SIDE);
const SLOTS = 3;
/**
 * Not 0, since that is the index of the single-cell shape.
 */
const USED = -1;

/** Each as the cells that it covers on the board, from its upper left corner. */
const BLOCK_SHAPES: readonly (readonly number[])[] = [
  [0],
  [0, 1],
  [0, SIDE],
  [0, 1, SIDE],
  [0, 1, SIDE, SIDE + 1],
  [0, 1, 2],
  [0, SIDE, 2 * SIDE],
];

/**
 * An unknown index counts as a single cell, so callers have to rule out USED first.
 */
export const shapeCells = (shape: number): readonly number[] => BLOCK_SHAPES[shape] ?? [0];

/** Whether a shape fits with its upper left corner here. It never runs on in the next row. */
export const canPlace = (board: readonly number[], shape: number, cell: number): boolean =>
  shapeCells(shape).every((offset) => (cell % SIDE) + (offset % SIDE) < SIDE && board[cell + offset] === 0);

const drawn = (random: Random): number[] =>
  Array.from({ length: SLOTS }, () => pick(random, BLOCK_SHAPES.length));

export const blocks: GameRules = {
  start: ({ random }) => ({ board: CELLS.map(() => 0), choices: drawn(random) }),

  play({ board, choices, score }, action, random) {
    if (action.type !== 'cell') return undefined;
    const { index, value: slot = 0 } = action;
    // The action's value is a slot, not a shape. A slot that doesn't exist reads as USED and is
    // refused.
    const shape = choices[slot] ?? USED;
    if (shape === USED || index < 0 || !canPlace(board, shape, index)) return undefined;
    const covered = shapeCells(shape).map((offset) => index + offset);
    const filled = board.map((value, cell) => (covered.includes(cell) ? 1 : value));
    const isFull = (cells: readonly number[]) => cells.every((cell) => filled[cell] === 1);
    // Rows and columns are both judged before anything is cleared, so one block can complete one
    // of each. Their shared cell counts once: 8 + 8 - 1 = 15 cells, worth 150.
    const rows = LINES.filter((row) => isFull(LINES.map((column) => row * SIDE + column)));
    const columns = LINES.filter((column) => isFull(LINES.map((row) => row * SIDE + column)));
    const cleared = CELLS.filter(
      (cell) => rows.includes(Math.floor(cell / SIDE)) || columns.includes(cell % SIDE),
    );
    const left = choices.map((choice, place) => (place === slot ? USED : choice));
    return {
      board: filled.map((value, cell) => (cleared.includes(cell) ? 0 : value)),
      score: score + covered.length + 10 * cleared.length,
      choices: left.every((choice) => choice === USED) ? drawn(random) : left,
    };
  },

  // All slots USED would read as over, but play draws new shapes in the same step that uses up the
  // last one.
  isOver: ({ board, choices }) =>
    !choices.some((shape) => shape !== USED && CELLS.some((cell) => canPlace(board, shape, cell))),
};
