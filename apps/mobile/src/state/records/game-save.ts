/** The games played by swiping alone, in the order in which lists show them. */
export const SWIPE_IDS = Object.freeze([
  'lanes',
  'snake',
  'ice',
  'crates',
  'lights',
  'gravity',
  'shield',
  'tower',
  'trail',
] as const);
export type SwipeId = (typeof SWIPE_IDS)[number];

export const GAME_IDS = Object.freeze([
  'merge',
  ...SWIPE_IDS,
  'sudoku',
  'blocks',
  'words',
  'math',
  'memory',
] as const);
export type GameId = (typeof GAME_IDS)[number];

export const DIRECTIONS = Object.freeze(['up', 'right', 'down', 'left'] as const);
export type Direction = (typeof DIRECTIONS)[number];

/** The state of a swipe game. A cell is row × `size` + column; what cells and pieces mean, each game decides. */
export type SwipeGame = {
  readonly size: number;
  readonly cells: readonly number[];
  /** The player's cell; -1 in a game without one. */
  readonly player: number;
  readonly pieces: readonly number[];
  readonly goals: readonly number[];
  readonly moves: number;
  readonly score: number;
  readonly status: 'playing' | 'won' | 'lost';
  /** From where the next arrow comes. */
  readonly cue: Direction;
  readonly lives: number;
  readonly streak: number;
};

/** The state of one rest game. All share it; what a game doesn't use stays empty or 0. */
export type GameSave = {
  readonly board: readonly number[];
  /** The given digits of a sudoku; the matched cards of a memory game. */
  readonly fixed: readonly number[];
  readonly solution: readonly number[];
  readonly score: number;
  readonly round: number;
  readonly guesses: readonly string[];
  /** The hidden word, or the question. */
  readonly target: string;
  readonly choices: readonly number[];
  readonly answer: number;
  /** Seconds. */
  readonly elapsed: number;
  readonly size: number;
  readonly swipe?: SwipeGame;
};
