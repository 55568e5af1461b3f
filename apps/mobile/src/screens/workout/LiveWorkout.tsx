/*
 * Opens a workout: it builds what the parts of the screen share and hands it down through two
 * contexts around WorkoutPage. The scroll, keypad, shown sets and past are made once and keep
 * their identity, while what changes during the visit sits in `visit` and is altered through
 * `change`. Typed entries live in a map of their own, which reaches the store after a short pause,
 * when the app stops being active, or when the screen closes.
 */
import type { WorkoutSession } from '@velmo/training-engine';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { onAppActivity } from '../../device/foreground';
import { useDisplay } from '../../display/display-context';
import { isLedByPain, waitsForCheckIn } from '../../domain/training/care/care-session-advice';
import { withTypedSets } from '../../domain/workout/entry/typed-sets';
import { WorkoutPast } from '../../domain/workout/live/workout-past';
import { useAppActions, useAppState } from '../../store/app-context';
import { isSaved } from '../../ui/plan/is-saved';
import { workoutActions } from './actions/workout-actions';
import { KeypadContext, KeypadHost } from './keypad-host';
import { LiveWorkoutContext, type LiveWorkoutValue, type TypedSets } from './live-workout';
import { ShownSets } from './shown-sets';
import { NEW_VISIT, type Visit } from './visit';
import { WorkoutPage } from './WorkoutPage';
import { WorkoutScroll } from './workout-scroll';

export type LiveWorkoutProps = {
  readonly session: WorkoutSession;
  /** Another value brings the next set into view. */
  readonly focusNext: string | undefined;
  /** What was said elsewhere, to be logged here. */
  readonly voice: string | undefined;
};

/** Holds what the parts of the workout's screen share for as long as it is open. */
export function LiveWorkout({ session, focusNext, voice }: LiveWorkoutProps) {
  const { locale, text } = useDisplay();
  const { current, update, logSet, leaveWorkout } = useAppActions();
  // All the work is in the cleanup, so it runs when the screen closes, and also when the session's
  // id changes, then with the id of the session being left.
  useEffect(() => () => void isSaved(leaveWorkout(session.id)), [leaveWorkout, session.id]);
  const [visit, setVisit] = useState<Visit>(NEW_VISIT);
  // Merges a part into the visit, so callers name just the fields they alter. The function form
  // gets the latest visit even when several changes are queued together. The empty dependency list
  // keeps its identity, so it never causes `actions` below to be rebuilt.
  const change = useCallback(
    (part: Partial<Visit> | ((visit: Visit) => Partial<Visit>)) =>
      setVisit((before) => ({ ...before, ...(typeof part === 'function' ? part(before) : part) })),
    [],
  );
  const [lastVoice, setLastVoice] = useState<string>();
  // Runs during rendering, so `lastVoice` must be set here: it makes the condition false on the
  // next pass and ends the loop. Blank speech is passed over, and the same words handed in again
  // change nothing. Of 230 letters the first 200 are kept.
  if (voice !== lastVoice && voice?.trim()) {
    setLastVoice(voice);
    change({ phrase: voice.trim().slice(0, LONGEST_PHRASE) });
  }

  const [scroll] = useState(() => new WorkoutScroll());
  const [keypad] = useState(() => new KeypadHost(scroll.showTypedRow));
  const typedSets = useTypedSets(session.id);
  const [shownSets] = useState(() => new ShownSets());
  // Takes the logged sets as they stand at the first render; later renders don't hand it newer
  // ones.
  const [past] = useState(() => new WorkoutPast(current().sets, session.id, new Date().toISOString()));
  const actions = useMemo(
    () => workoutActions({ current, update, logSet, text, locale, change }),
    [current, update, logSet, text, locale, change],
  );
  const isCare = useAppState(({ profile }) => isLedByPain(session.plan, profile));
  const isHeldUp = useAppState((state) => waitsForCheckIn(state, session));
  const shared = useMemo<LiveWorkoutValue>(
    () => ({ sessionId: session.id, actions, past, typedSets, shownSets, scroll, isCare, isHeldUp }),
    [session.id, actions, past, typedSets, shownSets, scroll, isCare, isHeldUp],
  );
  return (
    <LiveWorkoutContext value={shared}>
      <KeypadContext value={keypad}>
        <WorkoutPage session={session} visit={visit} change={change} focusNext={focusNext} />
      </KeypadContext>
    </LiveWorkoutContext>
  );
}

/** What was typed is there again after a look at another screen, and after the app has ended, however suddenly. */
function useTypedSets(sessionId: string): TypedSets {
  const { current, update } = useAppActions();
  const [typed] = useState(() => new Map(Object.entries(current().typedSets ?? {})));
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Called by the timer, on leaving the app and on closing, so it first drops a waiting timer that
  // would save the same map again.
  const save = useCallback(() => {
    clearTimeout(timer.current);
    void isSaved(update((state) => withTypedSets(state, sessionId, typed)));
  }, [update, sessionId, typed]);
  useEffect(() => {
    const end = onAppActivity((isActive) => {
      if (!isActive) save();
    });
    return () => {
      end();
      save();
    };
  }, [save]);
  return useMemo(
    () => ({
      of: (setId) => typed.get(setId),
      keep: (setId, entry) => {
        // An entry that is === to the kept one starts no save, and a missing one removes what was
        // kept. Each real change starts the wait again: changes at 0, 300 and 600 ms lead to one
        // save at 1100 ms.
        if (typed.get(setId) === entry) return;
        if (entry) typed.set(setId, entry);
        else typed.delete(setId);
        clearTimeout(timer.current);
        timer.current = setTimeout(save, TYPING_MS);
      },
    }),
    [typed, save],
  );
}

/** Between two digits nothing needs to be saved. */
const TYPING_MS = 500;
const LONGEST_PHRASE = 200;
