import { exerciseById } from '@velmo/exercise-catalog';
import { type ReactNode, useEffect, useReducer, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Pressable } from '../../ui/controls/Pressable';
import { UndoBar } from '../../ui/controls/UndoBar';
import { endAfter } from '../../ui/for-a-while';
import { Label } from '../../ui/text/Label';
import { useFilledText } from '../../ui/text/use-filled-text';
import { accentInk } from '../../ui/theme/edges';
import { radius } from '../../ui/theme/sizes';
import { useTheme } from '../../ui/theme/use-theme';
import { useLiveWorkout, useWorkoutActions } from './live-workout';
import { SETTLED_MS } from './use-next-in-sight';
import type { Visit } from './visit';

type Told = Pick<Visit, 'message' | 'removed' | 'setsGone' | 'shortening'>;
const TOLD = ['message', 'removed', 'setsGone', 'shortening'] as const;

/** The app's answer to what the user just did; a tap takes it away. */
export function Message({ message }: Pick<Visit, 'message'>) {
  const { tell } = useWorkoutActions();
  return message !== '' && <MessageLine message={message} onPress={() => tell('')} />;
}

export function MessageLine({ message, onPress }: Pick<Visit, 'message'> & { readonly onPress: () => void }) {
  const theme = useTheme();
  return (
    <Pressable
      role="alert"
      aria-live="polite"
      onPress={onPress}
      style={({ pressed }) => [
        styles.message,
        { backgroundColor: theme.surface2, opacity: pressed ? 0.7 : 1 },
      ]}
    >
      <Label size={15} weight="medium" color={accentInk(theme)}>
        {message}
      </Label>
    </Pressable>
  );
}

/** The way back from sets and an exercise that were taken out. */
export function Undos({ removed, setsGone, shortening }: Omit<Told, 'message'>) {
  const { name, text } = useDisplay();
  const filled = useFilledText();
  const { undoRemove, undoShortening, undoSkip } = useWorkoutActions();
  const nameOf = (exerciseId: string) => {
    const exercise = exerciseById(exerciseId);
    return exercise ? name(exercise.name) : exerciseId;
  };
  return (
    <>
      {setsGone && (
        <UndoBar
          message={
            setsGone.how === 'skipped'
              ? text('المجموعة اتخطّت', 'Set skipped')
              : text('اتمسحت المجموعة', 'Set deleted')
          }
          action={text('رجّعها', 'Undo')}
          onUndo={() => undoSkip(setsGone)}
        />
      )}
      {shortening && (
        <UndoBar
          message={text('قصّرنا التمرين', 'Workout shortened')}
          action={text('رجّعه', 'Undo')}
          onUndo={() => undoShortening(shortening)}
        />
      )}
      {removed && (
        <UndoBar
          message={
            removed.replacedBy === undefined
              ? filled('شلنا {value1}', 'Removed {value1}', { value1: nameOf(removed.exerciseId) })
              : filled('{next} بدل {former}', '{next} instead of {former}', {
                  next: nameOf(removed.replacedBy),
                  former: nameOf(removed.exerciseId),
                })
          }
          action={text('رجّعه', 'Undo')}
          onUndo={() => undoRemove(removed)}
        />
      )}
    </>
  );
}

/** How long something new is shown over the page, for whoever is far down in it. */
export const PASSING_MS = 6000;
const MS_PER_LETTER = 60;
const readingMs = (message = ''): number => Math.max(PASSING_MS, message.length * MS_PER_LETTER);

/**
 * Messages and ways back stand at the top of the page, where they move no row under a thumb. Whoever has scrolled away
 * from there sees a new one for a moment over the page, which begins once no sheet covers it.
 */
export function PassingNotice(told: Told & { readonly isCovered: boolean }) {
  const { isCovered } = told;
  const { scroll } = useLiveWorkout();
  const [shown, setShown] = useState<Partial<Told>>();
  const [last, setLast] = useState(told);
  if (TOLD.some((key) => last[key] !== told[key])) {
    setLast(told);
    const isNew = (key: keyof Told) => told[key] !== last[key];
    // What came under a sheet hasn't been read by the time of the next answer.
    const isUnread = (key: keyof Told) => last.isCovered && told[key] === shown?.[key];
    const added: Partial<Told> = Object.fromEntries(
      TOLD.filter((key) => told[key] && (isNew(key) || isUnread(key))).map((key) => [key, told[key]]),
    );
    setShown(Object.keys(added).length > 0 ? added : undefined);
  }
  // After a set the page moves on to the next row by itself, and may take the answer out of sight.
  const [, lookAgain] = useReducer((looks: number) => looks + 1, 0);
  useEffect(() => {
    if (!shown || isCovered) return;
    const timer = setTimeout(lookAgain, SETTLED_MS);
    const stay = endAfter(readingMs(shown.message), () => setShown(undefined));
    return () => {
      clearTimeout(timer);
      stay();
    };
  }, [shown, isCovered]);

  if (!shown || isCovered) return null;
  // A message stands at the very top of the page, the ways back right above the exercises.
  const hidesMessage = scroll.offset >= MESSAGE_HEIGHT;
  const hidesUndos = scroll.offset >= scroll.cardsTop - MESSAGE_HEIGHT;
  return (
    <PassingBox>
      {hidesMessage && <Message message={shown.message ?? ''} />}
      {hidesUndos && (
        <Undos removed={shown.removed} setsGone={shown.setsGone} shortening={shown.shortening} />
      )}
    </PassingBox>
  );
}

/** Lies over the top of the page. */
export function PassingBox({ children }: { readonly children: ReactNode }) {
  const { scroll } = useLiveWorkout();
  useEffect(() => () => scroll.coverTop(0), [scroll]);
  return (
    <View onLayout={({ nativeEvent: { layout } }) => scroll.coverTop(layout.height)} style={styles.passing}>
      {children}
    </View>
  );
}

const MESSAGE_HEIGHT = 40;

const styles = StyleSheet.create({
  message: {
    justifyContent: 'center',
    minHeight: 48,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: radius.md,
  },
  passing: {
    position: 'absolute',
    top: 8,
    left: 12,
    right: 12,
    gap: 8,
    borderRadius: radius.md,
    boxShadow: '0 6px 20px rgba(0,0,0,0.35)',
  },
});
