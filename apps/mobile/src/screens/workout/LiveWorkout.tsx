import type { WorkoutSession } from '@velmo/training-engine';
import { useCallback, useEffect, useMemo, useState } from 'react';
import { onAppActivity } from '../../device/foreground';
import { useDisplay } from '../../display/display-context';
import { isLedByPain, waitsForCheckIn } from '../../domain/training/care/care-session-advice';
import { withTypedSets } from '../../domain/workout/entry/typed-sets';
import { WorkoutPast } from '../../domain/workout/live/workout-past';
import type { TypedSet } from '../../state/records/typed-set';
import { useAppActions, useAppState } from '../../store/app-context';
import { isSaved } from '../../ui/plan/is-saved';
import { workoutActions } from './actions/workout-actions';
import { KeypadContext, KeypadHost } from './keypad-host';
import { LiveWorkoutContext, type LiveWorkoutValue } from './live-workout';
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
  useEffect(() => () => void isSaved(leaveWorkout(session.id)), [leaveWorkout, session.id]);
  const [visit, setVisit] = useState<Visit>(NEW_VISIT);
  const change = useCallback(
    (part: Partial<Visit> | ((visit: Visit) => Partial<Visit>)) =>
      setVisit((before) => ({ ...before, ...(typeof part === 'function' ? part(before) : part) })),
    [],
  );
  const [lastVoice, setLastVoice] = useState<string>();
  if (voice !== lastVoice && voice?.trim()) {
    setLastVoice(voice);
    change({ phrase: voice.trim().slice(0, LONGEST_PHRASE) });
  }

  const [scroll] = useState(() => new WorkoutScroll());
  const [keypad] = useState(() => new KeypadHost(scroll.showTypedRow));
  const typedSets = useTypedSets(session.id);
  const [shownSets] = useState(() => new ShownSets());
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

/** What was typed is there again after a look at another screen, and after the phone has ended the app. */
function useTypedSets(sessionId: string): Map<string, TypedSet> {
  const { current, update } = useAppActions();
  const [typedSets] = useState(() => new Map(Object.entries(current().typedSets ?? {})));
  useEffect(() => {
    const save = () => void isSaved(update((state) => withTypedSets(state, sessionId, typedSets)));
    const end = onAppActivity((isActive) => {
      if (!isActive) save();
    });
    return () => {
      end();
      save();
    };
  }, [update, sessionId, typedSets]);
  return typedSets;
}

const LONGEST_PHRASE = 200;
