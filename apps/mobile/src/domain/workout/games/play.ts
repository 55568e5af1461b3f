/*
 * Runs a game by its id: it looks up the rules, lays their start over an empty save, and merges
 * what an action changes into a copy of the save. Swipe games share one adapter, which keeps their
 * state under `swipe`; the others bring rules of their own. Rules answer an action with the
 * changed fields alone, or with undefined when nothing happens.
 */
import { type GameId, type GameSave, SWIPE_IDS, type SwipeId } from '../../../state/records/game-save';
import { blocks } from './blocks';
import type { GameAction, GameRules } from './game-rules';
import { math } from './math';
import { memory } from './memory';
import { merge } from './merge';
import { newSwipeGame } from './new-swipe-game';
import { sudoku } from './sudoku';
import type { Random } from './swipe-board';
import { moveSwipe } from './swipe-moves';
import { words } from './words';

export const isSwipeId = (id: GameId): id is SwipeId => SWIPE_IDS.some((one) => one === id);

const swipeRules = (id: SwipeId): GameRules => ({
  start: ({ random }) => ({ swipe: newSwipeGame(id, random) }),
  play({ swipe }, action, random) {
    if (action.type !== 'move' || !swipe) return undefined;
    const next = moveSwipe(id, swipe, action.direction, random);
    // moveSwipe gives back the same object for a swipe without effect, so identity is the test
    // here. Score and round are copied out, so that the save agrees with the swipe state inside
    // it.
    return next === swipe ? undefined : { swipe: next, score: next.score, round: next.moves };
  },
  isOver: ({ swipe }) => swipe !== undefined && swipe.status !== 'playing',
});

const OTHERS = { merge, sudoku, blocks, words, math, memory };

const rulesOf = (id: GameId): GameRules => (isSwipeId(id) ? swipeRules(id) : OTHERS[id]);

const EMPTY: GameSave = {
  board: [],
  fixed: [],
  solution: [],
  score: 0,
  round: 0,
  guesses: [],
  target: '',
  choices: [],
  answer: 0,
  elapsed: 0,
  size: 6,
};

/** A game at its beginning. `day` gives everybody the same word on a date. */
export const newGame = (id: GameId, random: Random = Math.random, size = 6, day?: string): GameSave => ({
  ...EMPTY,
  size,
  ...rulesOf(id).start({ random, size, day }),
});

export const gameOver = (id: GameId, save: GameSave): boolean => rulesOf(id).isOver(save);

/** The game after an action; the very same one where that does nothing. */
export function play(id: GameId, save: GameSave, action: GameAction, random: Random = Math.random): GameSave {
  if (gameOver(id, save)) return save;
  const changes = rulesOf(id).play(save, action, random);
  return changes ? { ...save, ...changes } : save;
}
