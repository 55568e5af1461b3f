import type { AppState } from '../../../state/app-state';
import { GAME_IDS, type GameId, type GameSave } from '../../../state/records/game-save';
import { gameOver, newGame } from './play';

type Saves = NonNullable<AppState['gameSaves']>;

const isGame = (id: string): id is GameId => GAME_IDS.some((known) => known === id);

/** Whether a game was the last one opened, and goes on where it was. */
export const isLatest = (saves: Saves | undefined, id: GameId): boolean =>
  saves?.[id] !== undefined && Object.keys(saves).at(-1) === id;

/** The saves with a game as the one opened last; the order of the keys tells. */
export function withOpened(state: AppState, id: GameId): AppState {
  const { [id]: save = newGame(id), ...others } = state.gameSaves ?? {};
  return isLatest(state.gameSaves, id) ? state : { ...state, gameSaves: { ...others, [id]: save } };
}

export const withSave = (state: AppState, id: GameId, save: GameSave): AppState => ({
  ...state,
  gameSaves: { ...state.gameSaves, [id]: save },
});

/** The game that was opened last among those that aren't over. */
export const gameToPickUp = (saves: Saves = {}): GameId | undefined =>
  Object.keys(saves)
    .filter(isGame)
    .findLast((id) => {
      const save = saves[id];
      return save !== undefined && !gameOver(id, save);
    });
