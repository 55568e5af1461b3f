import type { GameAction } from '../../../domain/workout/games/game-rules';
import type { GameSave } from '../../../state/records/game-save';

/** What every tap puzzle works on. */
export type PuzzleProps = {
  readonly save: GameSave;
  readonly isPaused: boolean;
  /** Only another round can begin. */
  readonly isOver: boolean;
  readonly act: (action: GameAction) => void;
  readonly startOver: (size?: number, day?: string) => void;
};
