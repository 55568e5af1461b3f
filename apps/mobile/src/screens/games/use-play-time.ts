import { useEffect, useEffectEvent, useRef } from 'react';
import { successFeedback } from '../../device/haptics';
import { gameOver } from '../../domain/workout/games/play';
import { restClock } from '../../domain/workout/games/rest-clock';
import { useAppActions } from '../../store/app-context';
import { track } from '../../ui/telemetry';
import type { Play } from './use-play';

/** Counts the seconds of play, and drives the clock of the sums. Nothing is drawn for it. */
export function usePlayTime({ open, active, isPaused, act }: Play): void {
  const { current } = useAppActions();
  const played = useRef({ seconds: 0, overrun: 0 });

  const second = useEffectEvent(() => {
    const save = open && current().gameSaves?.[open];
    if (!open || !save || gameOver(open, save)) return;
    played.current.seconds++;
    const { remaining } = restClock(active?.restEndsAt ?? null, active?.pausedAt ?? null, Date.now());
    if (active && remaining === 0) played.current.overrun++;
    if (open === 'math') act({ type: 'tick' });
  });
  useEffect(() => {
    if (!open || isPaused) return;
    const timer = setInterval(second, 1000);
    return () => clearInterval(timer);
  }, [open, isPaused]);

  useEffect(() => {
    if (!open) return;
    played.current = { seconds: 0, overrun: 0 };
    return () => {
      const { seconds, overrun } = played.current;
      track('game_closed', { game: open, seconds, overrun_seconds: overrun });
    };
  }, [open]);
}

/** Lets the user feel that the rest is over, once for each rest. */
export function useRestEnd({ open, active, phase }: Play): void {
  const { current } = useAppActions();
  const told = useRef<string>(undefined);
  const { restEndsAt, pausedAt } = active ?? {};
  const tell = useEffectEvent(() => {
    successFeedback();
    track('game_rest_ended', {
      game: open ?? 'library',
      auto_paused: current().restGamesAutoPause !== false,
    });
  });
  useEffect(() => {
    if (!restEndsAt || pausedAt || phase !== 'none' || told.current === restEndsAt) return;
    told.current = restEndsAt;
    tell();
  }, [restEndsAt, pausedAt, phase]);
}
