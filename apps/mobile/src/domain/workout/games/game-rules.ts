import type { Direction, GameSave } from '../../../state/records/game-save';
import type { Random } from './swipe-board';

export type GameAction =
  | { readonly type: 'move'; readonly direction: Direction }
  /** A second of play. */
  | { readonly type: 'tick' }
  | { readonly type: 'cell'; readonly index: number; readonly value?: number }
  | { readonly type: 'word'; readonly word: string }
  | { readonly type: 'answer'; readonly value: number };

export type NewGame = {
  readonly random: Random;
  /** The side of a sudoku. */
  readonly size: number;
  /** "2026-03-02", for the word of the day. */
  readonly day: string | undefined;
};

/** A game: how it begins, what an action does, and when it is over. */
export type GameRules = {
  readonly start: (options: NewGame) => Partial<GameSave>;
  /** Nothing where the action does nothing. */
  readonly play: (save: GameSave, action: GameAction, random: Random) => Partial<GameSave> | undefined;
  readonly isOver: (save: GameSave) => boolean;
};

/** A shuffled copy. */
export function shuffled<Item>(items: readonly Item[], random: Random): Item[] {
  const copy = [...items];
  for (let place = copy.length - 1; place > 0; place--) {
    const other = Math.floor(random() * (place + 1));
    [copy[place], copy[other]] = [copy[other] as Item, copy[place] as Item];
  }
  return copy;
}
