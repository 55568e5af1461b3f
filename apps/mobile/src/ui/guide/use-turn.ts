import { usePathname } from 'expo-router';
import { useEffect, useSyncExternalStore } from 'react';
import { activeWorkout } from '../../domain/basics/log/active-workout';
import { comesUpNow, hasTimeForQuestions, type SelfOpening } from '../../domain/guide/comes-up';
import { useAppActions, useAppState, useAppStatus } from '../../store/app-context';

/** What wants to open since the app was started, and what has. */
type Start = {
  readonly wanting: Set<SelfOpening>;
  readonly listeners: Set<() => void>;
  /**
   * There was time for questions at the start, and no workout since: none comes up over a workout or its end.
   * Unknown until the saved data is there.
   */
  mayAsk: boolean | undefined;
  /** The user has been on another page: what they opened the app for is done once they are back. */
  wasAway: boolean;
  shown: SelfOpening | undefined;
};

const starts = new WeakMap<object, Start>();

/**
 * Whether a sheet that would open by itself may do so now: only at home, since elsewhere the user came for something, and
 * a question only once they are back there from that.
 */
export function useTurn(kind: SelfOpening, isWanted: boolean): boolean {
  const app = useAppActions();
  const isReady = useAppStatus(({ ready }) => ready);
  const start = startOf(app);
  const isTraining = useAppState((state) => activeWorkout(state) !== undefined);
  if (isReady) start.mayAsk ??= hasTimeForQuestions(app.current(), new Date().toISOString());
  if (isTraining) start.mayAsk = false;
  const isHome = usePathname() === '/';
  if (!isHome) start.wasAway = true;
  const isWelcome = isHome && isWanted;
  useEffect(() => {
    if (!isWelcome) return;
    start.wanting.add(kind);
    tell(start);
    return () => {
      start.wanting.delete(kind);
      tell(start);
    };
  }, [start, kind, isWelcome]);
  return useSyncExternalStore(
    (listener) => {
      start.listeners.add(listener);
      return () => start.listeners.delete(listener);
    },
    () => comesUpNow(start.wanting, start.shown, mayAskNow(start)) === kind,
  );
}

const mayAskNow = ({ mayAsk, wasAway }: Start): boolean => mayAsk === true && wasAway;

/** The store's actions last as long as the app runs. */
function startOf(app: ReturnType<typeof useAppActions>): Start {
  const known = starts.get(app);
  if (known) return known;
  const start: Start = {
    wanting: new Set(),
    listeners: new Set(),
    mayAsk: undefined,
    wasAway: false,
    shown: undefined,
  };
  starts.set(app, start);
  return start;
}

function tell(start: Start): void {
  start.shown ??= comesUpNow(start.wanting, undefined, mayAskNow(start));
  for (const listener of start.listeners) listener();
}
