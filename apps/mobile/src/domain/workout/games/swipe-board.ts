import type { Direction, SwipeGame } from '../../../state/records/game-save';

/** Gives numbers from 0 up to but not including 1. */
export type Random = () => number;

const SHORTEST_SWIPE = 22;

/** Where a finished drag leads; nothing when it was hardly one. */
export function swipeDirection(dx: number, dy: number): Direction | undefined {
  if (Math.max(Math.abs(dx), Math.abs(dy)) < SHORTEST_SWIPE) return undefined;
  if (Math.abs(dx) > Math.abs(dy)) return dx > 0 ? 'right' : 'left';
  return dy > 0 ? 'down' : 'up';
}

/** The next cell in a direction, or -1 at the edge. */
export function neighbor(cell: number, direction: Direction, size: number): number {
  const column = cell % size;
  switch (direction) {
    case 'left':
      return column === 0 ? -1 : cell - 1;
    case 'right':
      return column === size - 1 ? -1 : cell + 1;
    case 'up':
      return cell < size ? -1 : cell - size;
    case 'down':
      return cell >= size * (size - 1) ? -1 : cell + size;
  }
}

export const pick = (random: Random, count: number): number =>
  Math.min(count - 1, Math.floor(random() * count));

export const withCells = (
  cells: readonly number[],
  changed: readonly number[],
  value: number,
): readonly number[] => cells.map((old, cell) => (changed.includes(cell) ? value : old));

/** The whole board, a quarter turn to the right. */
export function turned(game: SwipeGame): SwipeGame {
  const { size, cells, player, pieces, goals } = game;
  const turn = (cell: number) => (cell % size) * size + size - 1 - Math.floor(cell / size);
  const next = [...cells];
  cells.forEach((value, cell) => {
    next[turn(cell)] = value;
  });
  return {
    ...game,
    cells: next,
    player: player === -1 ? -1 : turn(player),
    pieces: pieces.map(turn),
    goals: goals.map(turn),
  };
}
