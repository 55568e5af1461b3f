/*
 * Holds the two things that can lie at the foot of the workout page, and sees to it that they take
 * turns. An open keypad target hides the floating rest panel, and the pad then shows the remaining
 * rest in its own label. The rest dock reports the height it covers, both to the shared scroll
 * object and to the page. The check for an open target is exported, so others can ask the same
 * question.
 */
import type { SetEvent } from '@velmo/contracts';
import type { WorkoutSession } from '@velmo/training-engine';
import { memo, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDisplay } from '../../display/display-context';
import type { KeypadTarget } from '../../domain/workout/entry/keypad-target';
import { isPlanned } from '../../domain/workout/live/workout-edit';
import { useAppActions, useAppState } from '../../store/app-context';
import { useClockSeconds } from '../../ui/clock/clock-time';
import { durationClock } from '../../ui/dates';
import { BottomDock } from '../../ui/page/BottomDock';
import { isSaved } from '../../ui/plan/is-saved';
import { useTheme } from '../../ui/theme/use-theme';
import { useRestPhase } from '../../ui/workout/rest-phase';
import { SetKeypad } from '../../ui/workout/SetKeypad';
import { useTypedKeys } from '../../ui/workout/use-typed-keys';
import { useKeypad, useKeypadTarget } from './keypad-host';
import { useLiveWorkout } from './live-workout';
import { RestPanel } from './RestPanel';
import { Rising } from './Rising';

export type WorkoutDockProps = {
  readonly session: WorkoutSession;
  readonly liveSets: readonly SetEvent[];
  readonly next: SetEvent | undefined;
};

/** The set whose numbers are typed; undefined while the pad is closed, or has nothing to write into. */
export function useOpenTarget(liveSets: readonly SetEvent[]): KeypadTarget | undefined {
  const target = useKeypadTarget();
  // Only an explicit false turns the pad off; a state that never stored the choice has it on.
  const { hasKeypad, excluded } = useAppState(({ workoutKeypad, profile }) => ({
    hasKeypad: workoutKeypad !== false,
    excluded: profile.excludedExerciseIds,
  }));
  const set = target && liveSets.find(({ id }) => id === target.eventId);
  // A planned set may change under the open pad. Any other set must still have the revision the
  // pad was opened with: opened at 2 and since saved as 3, it no longer counts, and the pad
  // closes.
  const isInRow = set && (isPlanned(set) || set.revision === target.revision);
  const isOpen = hasKeypad && isInRow && !excluded.includes(set.exerciseId);
  return isOpen ? target : undefined;
}

/** The rest, floating over the page's end. While numbers are typed the pad shows it. */
export const RestDock = memo(function RestDock({
  session,
  liveSets,
  next,
  onRoom,
}: WorkoutDockProps & {
  /** Tells how much of the page it covers. */
  readonly onRoom: (height: number) => void;
}) {
  const { scroll } = useLiveWorkout();
  const phase = useRestPhase(session);
  const isTyping = useOpenTarget(liveSets) !== undefined;
  const isShown = phase !== 'none' && !isTyping;
  const [height, setHeight] = useState(0);
  // Falls to 0 as soon as the panel is to go, while Rising is still moving it out. With a height
  // of 210 the page gets 210 during the rest and 0 while numbers are typed.
  const room = isShown ? height : 0;
  // A layout effect, so the page learns of its room before the frame is painted and does not jump
  // a moment later.
  useLayoutEffect(() => {
    scroll.covered = room;
    onRoom(room);
  }, [scroll, room, onRoom]);
  const wasResting = useRef(false);
  useEffect(() => {
    // Typing hides the panel too, but is no end of the rest, so the ref keeps its old value. If
    // the rest runs out meanwhile, showName is called once the pad closes; if it still runs,
    // nothing scrolls.
    if (isTyping) return;
    if (wasResting.current && !isShown) scroll.showName();
    wasResting.current = isShown;
  }, [scroll, isShown, isTyping]);
  return (
    <BottomDock floats onHeight={setHeight}>
      <Rising shown={isShown}>
        <RestPanel session={session} liveSets={liveSets} next={next} phase={phase} />
      </Rising>
    </BottomDock>
  );
});

/** The number pad, below the page. */
export const KeypadDock = memo(function KeypadDock({ session, liveSets }: Omit<WorkoutDockProps, 'next'>) {
  const target = useOpenTarget(liveSets);
  // The hooks for keys and clock sit in OpenKeypad, so they run only while there is a target.
  return target ? <OpenKeypad session={session} target={target} /> : null;
});

function OpenKeypad({
  session: { pausedAt, restEndsAt },
  target,
}: {
  readonly session: WorkoutSession;
  readonly target: KeypadTarget;
}) {
  const { locale, text } = useDisplay();
  const { line, surface } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const { update } = useAppActions();
  const host = useKeypad();
  const { actions, isCare } = useLiveWorkout();
  // Typed keys take the same path as the keys of the pad.
  useTypedKeys(host.press);
  const rest = useClockSeconds({ endsAt: restEndsAt ?? 0, pausedAt });
  const what = pausedAt === null ? text('راحة', 'Rest') : text('متوقف مؤقتاً', 'Paused');
  const leaveToKeyboard = () => {
    host.leaveToKeyboard();
    // Stored in the state, so useOpenTarget yields undefined for later sets as well, until the
    // value changes again.
    isSaved(update((state) => ({ ...state, workoutKeypad: false })));
  };
  // The pad is closed first, so that the phrase field does not open while the pad still has its
  // target.
  const speak = () => {
    host.close();
    actions.openPhrase();
  };
  // At least 8 below the keys: an inset of 34 stays 34, and 0 becomes 8. At zero seconds the rest
  // label is null, and in care mode the pad gets no voice key.
  return (
    <View
      style={[
        styles.pad,
        { paddingBottom: Math.max(bottom, 8), borderColor: line, backgroundColor: surface },
      ]}
    >
      <SetKeypad
        title={target.title}
        sub={target.sub}
        field={target.field}
        step={target.step}
        decimals={target.decimals}
        previous={target.previous}
        last={target.last}
        restLabel={rest > 0 ? `${what} ${durationClock(rest, locale)}` : null}
        onKey={host.press}
        onCopyPrevious={host.copy}
        onNext={host.next}
        onClose={host.close}
        onSystemKeyboard={leaveToKeyboard}
        onVoice={isCare ? undefined : speak}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  pad: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 760,
    paddingHorizontal: 8,
    paddingTop: 10,
    borderTopWidth: 1,
    borderTopLeftRadius: 22,
    borderTopRightRadius: 22,
  },
});
