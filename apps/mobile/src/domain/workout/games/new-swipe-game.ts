/*
 * Makes the first state of a swipe game by laying its entry in BOARDS over START, so an entry
 * names just what differs. Boards are drawn as text, except where a list or a walk gives the
 * cells. Some games are then turned at random and shield gets a random cue. Other games receive
 * the arrays of BOARDS and START uncopied, so changing one in place would alter later games too.
 */
import { DIRECTIONS, type SwipeGame, type SwipeId } from '../../../state/records/game-save';
import { neighbor, pick, type Random, turned } from './swipe-board';
import { flipped } from './swipe-moves';

const CENTRE = 12;

const START: SwipeGame = {
  size: 5,
  cells: [],
  player: 22,
  pieces: [],
  goals: [],
  moves: 0,
  score: 0,
  status: 'playing',
  cue: 'up',
  lives: 3,
  streak: 0,
};

/** A board as one reads it: "#" a wall or a rock, "*" a gem, "." nothing. */
function board(rows: string): Pick<SwipeGame, 'size' | 'cells'> {
  // Any whitespace parts the rows, so indentation doesn't matter. The size is the number of rows,
  // so a drawing has to be square.
  const lines = rows.trim().split(/\s+/);
  // The place in '.#*' is the cell's value: 0, 1 or 2.
  return { size: lines.length, cells: [...lines.join('')].map((sign) => '.#*'.indexOf(sign)) };
}

/** By this walk the lights are made, so that another walk can put them out. */
const LIGHTS_WALK = [
  'left',
  'left',
  'up',
  'up',
  'right',
  'right',
  'down',
  'down',
  'left',
  'up',
  'right',
  'up',
  'right',
  'down',
  'down',
] as const;

/**
 * Moves first, then flips at the cell reached. The walk ends on cell 13, but the lights entry puts
 * the player back at CENTRE, where it began.
 */
function walkedLights(): readonly number[] {
  let cells: readonly number[] = Array(25).fill(0);
  let player = CENTRE;
  for (const step of LIGHTS_WALK) {
    player = neighbor(player, step, 5);
    cells = flipped(cells, player, 5);
  }
  return cells;
}

/**
 * Positions are row × size + column: tower's goals 43 to 47 are columns 1 to 5 of row 6, on its
 * "#" cells. An entry without a size keeps START's 5 and needs 25 cells.
 */
const BOARDS: Readonly<Record<SwipeId, Partial<SwipeGame>>> = {
  lanes: board(`
    ..#..
    #....
    ....*
    .....
    .....`),
  snake: {
    ...board(`
    ......
    ..*...
    ......
    ......
    ......
    ......`),
    player: 20,
    pieces: [20, 19, 18],
  },
  ice: {
    ...board(`
    .....
    .##..
    ...#.
    .#.#.
    .....`),
    player: 20,
    goals: [4],
  },
  crates: {
    ...board(`
    #####
    #...#
    #...#
    #...#
    #...#`),
    pieces: [11, 13],
    goals: [6, 8],
  },
  lights: { cells: walkedLights(), player: CENTRE },
  gravity: {
    ...board(`
    .....
    ###..
    ..#.#
    .#..#
    .....`),
    player: -1,
    pieces: [0, 24],
    goals: [20, 24],
  },
  shield: { cells: Array(25).fill(0), player: CENTRE },
  tower: {
    ...board(`
    .......
    .......
    .......
    .......
    .......
    .......
    .#####.`),
    player: -1,
    pieces: [1, 2, 3, 4, 5],
    goals: [43, 44, 45, 46, 47],
  },
  trail: {
    size: 4,
    cells: [1, 0, 0, 2, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 3],
    player: 12,
    pieces: [12],
    goals: [0, 3, 15],
  },
};

/** Played from any side, they are other puzzles to the eye. */
const TURNED: readonly SwipeId[] = ['ice', 'crates', 'lights', 'gravity', 'trail'];

export function newSwipeGame(id: SwipeId, random: Random = Math.random): SwipeGame {
  let game: SwipeGame = { ...START, ...BOARDS[id] };
  if (id === 'shield') return { ...game, cue: DIRECTIONS[pick(random, 4)] ?? 'up' };
  if (!TURNED.includes(id)) return game;
  // Zero to three turns, so the board may also stay as drawn.
  for (let turns = pick(random, 4); turns > 0; turns--) game = turned(game);
  return game;
}
