/*
 * Lays a note over a paused board: a fixed line about saved progress, and a second line that
 * depends on why the game stands still. OpenGame mounts it only while there is a reason, inside
 * the same View as the board, which it covers without taking up room.
 */
import { StyleSheet, View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import type { PauseReason } from '../../domain/workout/games/rest-clock';
import { Label } from '../../ui/text/Label';
import { OnHero } from '../../ui/theme/OnHero';
import { velmoThemes } from '../../ui/theme/palettes';

export type PausedNoteProps = {
  readonly reason: PauseReason;
  readonly isResting: boolean;
  /** What it lies over is longer than a screen. */
  readonly nearTop?: boolean | undefined;
};

/** Lies over the middle of the board, which stays where it is. */
export function PausedNote({ reason, isResting, nearTop = false }: PausedNoteProps) {
  const { text } = useDisplay();
  // The reason is looked at first. `isResting` counts only when it is neither 'rest-ended' nor
  // 'workout', so a manual pause during a rest mentions the countdown.
  const line =
    reason === 'rest-ended'
      ? text('ارجع اعمل مجموعتك وبعدها كمّل اللعبة.', 'Do your set, then continue your game.')
      : reason === 'workout'
        ? text(
            'كمّل تمرينك من صفحته عشان اللعبة تكمّل.',
            'To keep playing, resume your workout on the workout page.',
          )
        : isResting
          ? text(
              'اللعبة متوقفة، ومؤقت الراحة لسه شغّال.',
              'The game is paused. Your rest countdown keeps going.',
            )
          : text('كمّل وقت ما تحب.', "Resume whenever you're ready.");
  return (
    <View style={[styles.over, nearTop && styles.nearTop]}>
      <View accessible aria-live="polite" style={styles.note}>
        <OnHero>
          <Label center weight="semibold" size={15}>
            {text('اللعبة متوقفة • تقدّمك محفوظ', 'Paused · your progress is saved')}
          </Label>
          <Label center subtle size={13}>
            {line}
          </Label>
        </OnHero>
      </View>
    </View>
  );
}

/**
 * `over` lets touches through to what lies beneath. `nearTop` must come after it in the style
 * array, or its justifyContent would lose to 'center'.
 */
const styles = StyleSheet.create({
  over: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  nearTop: { justifyContent: 'flex-start', paddingTop: 160 },
  note: {
    gap: 2,
    maxWidth: 300,
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderRadius: 24,
    backgroundColor: velmoThemes.dark.line,
  },
});
