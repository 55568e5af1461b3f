import { useEffect, useRef, useState } from 'react';
import { isAppActive, onAppActivity } from '../../device/foreground';
import { activeWorkout } from '../../domain/basics/log/active-workout';
import type { GameAction } from '../../domain/workout/games/game-rules';
import { isLatest, withOpened, withSave } from '../../domain/workout/games/game-saves';
import { newGame, play } from '../../domain/workout/games/play';
import { gamePauseReason, type PauseReason, type PlayMoment } from '../../domain/workout/games/rest-clock';
import type { AppState } from '../../state/app-state';
import type { GameId } from '../../state/records/game-save';
import { useAppActions, useAppState } from '../../store/app-context';
import { isSaved } from '../../ui/plan/is-saved';
import { track } from '../../ui/telemetry';
import { useScreenFocus } from '../../ui/use-screen-focus';
import { useRestPhase } from '../../ui/workout/rest-phase';

type Flags = Pick<PlayMoment, 'manual' | 'foreground' | 'focused'>;

const NO_REST = { restEndsAt: null, pausedAt: null };

/** Why nobody may play at this moment. */
function pauseReason(state: AppState, flags: Flags): PauseReason | null {
  const active = activeWorkout(state);
  const { restEndsAt, pausedAt } = active ?? NO_REST;
  return gamePauseReason({
    ...flags,
    active: active !== undefined,
    endsAt: restEndsAt,
    pausedAt,
    autoPause: state.restGamesAutoPause !== false,
    now: Date.now(),
  });
}

export type Play = ReturnType<typeof usePlay>;

/** Which game is open, and whether it may go on. */
export function usePlay() {
  const { current, update } = useAppActions();
  const [open, setOpen] = useState<GameId>();
  const [flags, setFlags] = useState<Flags>({ manual: false, foreground: isAppActive(), focused: true });
  // Changes that wait in the queue read these, not what was drawn when they were made.
  const latest = useRef(flags);
  const setFlag = (changes: Partial<Flags>) => {
    latest.current = { ...latest.current, ...changes };
    setFlags(latest.current);
  };

  const setActivity = useRef(setFlag);
  useEffect(
    () =>
      onAppActivity((foreground) =>
        setActivity.current({ foreground, ...(!foreground && { manual: true }) }),
      ),
    [],
  );
  const isFocused = useScreenFocus();
  useEffect(() => {
    setActivity.current({ focused: isFocused, ...(!isFocused && { manual: true }) });
  }, [isFocused]);

  const active = useAppState(activeWorkout);
  const phase = useRestPhase(active ?? NO_REST);
  useAppState((state) => state.restGamesAutoPause);
  const reason = pauseReason(current(), flags);

  return {
    open,
    active,
    phase,
    reason,
    isPaused: reason !== null,
    pause: () => setFlag({ manual: true }),
    resume: () => setFlag({ manual: false }),

    openGame: async (id: GameId) => {
      if (!isLatest(current().gameSaves, id)) {
        // The store tells of a failure, and the library stays.
        if (!(await isSaved(update((state) => withOpened(state, id))))) return;
      }
      setFlag({ manual: false });
      setOpen(id);
      track('game_opened', { game: id, during_rest: phase !== 'none' });
    },

    toLibrary: () => {
      setFlag({ manual: true });
      setOpen(undefined);
    },

    act: (action: GameAction) => {
      if (!open || reason !== null) return;
      const change = (state: AppState): AppState => {
        const save = state.gameSaves?.[open];
        if (!save || pauseReason(state, latest.current)) return state;
        const next = play(open, save, action);
        return next === save ? state : withSave(state, open, next);
      };
      isSaved(update(change));
    },

    /** Begins a new round. `day` asks for the word of that date. */
    startOver: (size = 6, day?: string) => {
      if (!open || reason !== null) return;
      isSaved(update((state) => withSave(state, open, newGame(open, Math.random, size, day))));
    },
  };
}
