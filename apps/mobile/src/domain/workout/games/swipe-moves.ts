/*
 * Holds the rules of the swipe games as one function for each, which answers a swipe with the
 * fields it changes, or with undefined when the swipe can't be made. moveSwipe counts the swipe,
 * calls the function for the id and lays the changes over a copy of the game. Boards are flat
 * lists of cells, row by row, and aren't changed in place. Chance comes in as an argument, so a
 * fixed source repeats a game exactly.
 */
import { DIRECTIONS, type Direction, type SwipeGame, type SwipeId } from '../../../state/records/game-save';
import { neighbor, pick, type Random, withCells } from './swipe-board';

type Move = (game: SwipeGame, direction: Direction, random: Random) => Partial<SwipeGame> | undefined;

const GEM = 2;
const SHIELD_BONUS = 10;

const isOn = (cells: readonly number[], targets: readonly number[]): number =>
  cells.filter((cell) => targets.includes(cell)).length;

/** A cell and its four neighbours change between lit and dark. */
export function flipped(cells: readonly number[], cell: number, size: number): readonly number[] {
  // Neighbours beyond the edge are -1, which matches no index, so a corner changes just three
  // cells.
  const touched = [cell, ...DIRECTIONS.map((direction) => neighbor(cell, direction, size))];
  return cells.map((light, index) => (touched.includes(index) ? 1 - light : light));
}

/** Slides until something is in the way. */
function slide(game: SwipeGame, from: number, direction: Direction, others: readonly number[]): number {
  const { cells, size } = game;
  let cell = from;
  for (;;) {
    const next = neighbor(cell, direction, size);
    if (next === -1 || cells[next] === 1 || others.includes(next)) return cell;
    cell = next;
  }
}

const lanes: Move = ({ size, cells, player, moves, score }, direction, random) => {
  const isSideways = direction === 'left' || direction === 'right';
  const ship = isSideways ? neighbor(player, direction, size) : player;
  if (ship === -1) return undefined;
  const rock = pick(random, size);
  const top = Array(size).fill(0);
  top[rock] = 1;
  // `moves` already includes this swipe, so a second rock falls from the ninth on.
  if (moves > 8) top[(rock + 2) % size] = 1;
  // The star is placed last and may replace the second rock: with the first in lane 0, a pick of 1
  // puts it in lane 2. With more than three lanes it can't hit the first rock.
  top[(rock + 1 + pick(random, 3)) % size] = GEM;
  const next = [...top, ...cells.slice(0, -size)];
  // Ship and rows move in one step, so the ship's new lane is checked against the board that has
  // already come down.
  if (next[ship] === 1) return { cells: next, player: ship, status: 'lost' };
  const isGem = next[ship] === GEM;
  return {
    cells: isGem ? withCells(next, [ship], 0) : next,
    player: ship,
    score: score + (isGem ? 10 : 1),
  };
};

const snake: Move = ({ size, cells, player, pieces, score }, direction, random) => {
  const head = neighbor(player, direction, size);
  const isGem = cells[head] === GEM;
  // The tail moves out of the way, unless the snake grows.
  const body = isGem ? pieces : pieces.slice(0, -1);
  if (head === -1 || body.includes(head)) return { status: 'lost' };
  const grown = [head, ...body];
  if (!isGem) return { player: head, pieces: grown };
  const free = cells.map((_, cell) => cell).filter((cell) => !grown.includes(cell));
  const eaten = withCells(cells, [head], 0);
  // With no free cell left, pick gives -1 and there is no gem: the snake fills the board and has
  // won.
  const gem = free[pick(random, free.length)];
  return {
    player: head,
    pieces: grown,
    score: score + 10,
    ...(gem === undefined ? { cells: eaten, status: 'won' } : { cells: withCells(eaten, [gem], GEM) }),
  };
};

const ice: Move = (game, direction) => {
  const player = slide(game, game.player, direction, []);
  if (player === game.player) return undefined;
  // Only the cell where the slide stops counts; sliding across a goal doesn't win. The score never
  // falls below 10, which it reaches at 45 moves.
  return game.goals.includes(player)
    ? { player, status: 'won', score: Math.max(10, 100 - 2 * game.moves) }
    : { player };
};

const crates: Move = ({ size, cells, player, pieces, goals }, direction) => {
  const target = neighbor(player, direction, size);
  if (target === -1 || cells[target] === 1) return undefined;
  let pushed = pieces;
  if (pieces.includes(target)) {
    const beyond = neighbor(target, direction, size);
    // One crate moves at a time: a second one behind it blocks the push like a wall.
    if (beyond === -1 || cells[beyond] === 1 || pieces.includes(beyond)) return undefined;
    pushed = pieces.map((crate) => (crate === target ? beyond : crate));
  }
  // Counted afresh on each move, so pushing a crate off its goal takes the 25 points back.
  const docked = isOn(pushed, goals);
  return {
    player: target,
    pieces: pushed,
    score: 25 * docked,
    ...(docked === goals.length && { status: 'won' }),
  };
};

const lights: Move = ({ size, cells, player }, direction) => {
  const target = neighbor(player, direction, size);
  if (target === -1) return undefined;
  const next = flipped(cells, target, size);
  const dark = next.filter((light) => light === 0).length;
  return { player: target, cells: next, score: dark, ...(dark === next.length && { status: 'won' }) };
};

const gravity: Move = (game, direction) => {
  const { pieces, goals } = game;
  const isDownhill = direction === 'right' || direction === 'down';
  const next = [...pieces];
  // The piece furthest along goes first, so that those behind it can close up. In a row of five
  // with pieces at 0 and 1, a swipe to the right sends 1 to 4 and then 0 to 3; the other way
  // round, 0 would be stuck behind 1.
  const order = pieces
    .map((_, place) => place)
    .sort((a, b) => {
      const distance = (pieces[a] ?? 0) - (pieces[b] ?? 0);
      return isDownhill ? -distance : distance;
    });
  for (const place of order) {
    // Taken from `next`, so pieces that have already slid block at their new places.
    const others = next.filter((_, other) => other !== place);
    next[place] = slide(game, next[place] ?? 0, direction, others);
  }
  if (next.every((cell, place) => cell === pieces[place])) return undefined;
  const parked = isOn(next, goals);
  return { pieces: next, score: 25 * parked, ...(parked === goals.length && { status: 'won' }) };
};

const shield: Move = ({ cue, lives, score, streak }, direction, random) => {
  const next = { cue: DIRECTIONS[pick(random, 4)] ?? 'up' };
  // Compared with the cue that the player saw; the one drawn above is for the next swipe.
  if (direction === cue) {
    const blocks = streak + 1;
    // A block gives 5 and the length of the run, of which at most 10 count: 6, 7, 8 and so on up
    // to 15.
    return { ...next, streak: blocks, score: score + 5 + Math.min(blocks, SHIELD_BONUS) };
  }
  return { ...next, streak: 0, lives: lives - 1, ...(lives === 1 && { status: 'lost' }) };
};

const tower: Move = ({ size, cells, pieces, goals, score, streak }, direction, random) => {
  if (direction === 'up') return undefined;
  if (direction !== 'down') {
    const moved = pieces.map((cell) => neighbor(cell, direction, size));
    // One cell over the edge refuses the step for the whole floor.
    return moved.includes(-1) ? undefined : { pieces: moved };
  }
  const columns = goals.map((cell) => cell % size);
  // Pieces and goals lie in different rows, so only their columns are compared. What has no
  // support below is dropped, and the next floor is as narrow as what was kept.
  const kept = pieces.map((cell) => cell % size).filter((column) => columns.includes(column));
  if (kept.length === 0) return { status: 'lost' };
  // `goals` is the topmost floor so far; the new one lies a row above it and becomes the next
  // goal.
  const row = Math.floor((goals[0] ?? 0) / size) - 1;
  const floor = kept.map((column) => row * size + column);
  const built = {
    cells: withCells(cells, floor, 1),
    goals: floor,
    score: score + 5 * kept.length,
    streak: streak + 1,
  };
  if (row === 1) return { ...built, pieces: [], status: 'won' };
  // Leaves room for the whole floor: with 7 columns and 5 cells it begins at 0, 1 or 2.
  const first = pick(random, size + 1 - kept.length);
  return { ...built, pieces: kept.map((_, place) => first + place) };
};

const trail: Move = ({ size, cells, player, pieces, goals, score }, direction) => {
  // A cell is open when it is on the board, not yet walked on, and no star other than the next in
  // order.
  const isOpen = (cell: number, path: readonly number[], next: readonly number[]) =>
    cell !== -1 && !path.includes(cell) && (!next.includes(cell) || cell === next[0]);
  const target = neighbor(player, direction, size);
  if (!isOpen(target, pieces, goals)) return undefined;
  const path = [...pieces, target];
  const left = target === goals[0] ? goals.slice(1) : goals;
  const step = { player: target, pieces: path, goals: left, score: score + 5 };
  // Must come before the check for being stuck, since a full board has no open neighbour either
  // and would count as lost.
  if (path.length === cells.length) return { ...step, status: 'won' };
  const isStuck = !DIRECTIONS.some((way) => isOpen(neighbor(target, way, size), path, left));
  return isStuck ? { ...step, status: 'lost' } : step;
};

const MOVES: Readonly<Record<SwipeId, Move>> = {
  lanes,
  snake,
  ice,
  crates,
  lights,
  gravity,
  shield,
  tower,
  trail,
};

/** The game after a swipe; the very same one where the swipe does nothing. */
export function moveSwipe(
  id: SwipeId,
  game: SwipeGame,
  direction: Direction,
  random: Random = Math.random,
): SwipeGame {
  if (game.status !== 'playing') return game;
  const moved = { ...game, moves: game.moves + 1 };
  const changes = MOVES[id](moved, direction, random);
  // Without changes the untouched game goes back, and with it the old count of moves.
  return changes ? { ...moved, ...changes } : game;
}
