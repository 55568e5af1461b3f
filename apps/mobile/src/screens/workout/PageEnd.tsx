/*
 * Draws the buttons for the whole workout: add or shorten, pause or finish, and the note, with up
 * to two pieces of small print. It keeps no state of its own; flags from the parent choose what is
 * shown, and the effort scale comes from the store. Taps go to the shared workout actions, except
 * for finishing, which the parent handles.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { useAppState } from '../../store/app-context';
import { Button } from '../../ui/controls/Button';
import { Row } from '../../ui/layout/Row';
import { Label } from '../../ui/text/Label';
import { useWorkoutActions } from './live-workout';

export type PageEndProps = {
  /**
   * Swaps the icon, title and handler of a single button, which also loses its secondary look
   * while paused, so that resuming stands out beside finishing.
   */
  readonly isPaused: boolean;
  readonly hasExercises: boolean;
  /**
   * Changes the title alone: adding and editing a note open the same sheet.
   */
  readonly hasNote: boolean;
  /**
   * Disables shortening but not adding, so a workout with every set done can still grow.
   */
  readonly isAllDone: boolean;
  /** Some sets may be rated by the reps that were left. */
  readonly asksEffort: boolean;
  /** The sets are written down after the workout, which may have been on another day. */
  readonly isAfterwards: boolean;
  /**
   * Should keep its identity between renders. The other props are booleans, so this is the one
   * that can make `memo` draw again for nothing.
   */
  readonly onFinish: () => void;
};

/** What can be done with the workout as a whole. */
export const PageEnd = memo(function PageEnd({
  isPaused,
  hasExercises,
  hasNote,
  isAllDone,
  asksEffort,
  isAfterwards,
  onFinish,
}: PageEndProps) {
  const { text } = useDisplay();
  // Chooses the wording of the small print: 'rpe' puts the scale before the warning about pain,
  // any other value leaves the warning by itself. Neither appears without `asksEffort`.
  const isRpe = useAppState(({ workoutEffortScale }) => workoutEffortScale === 'rpe');
  const { openSheet, pause, resume } = useWorkoutActions();
  return (
    <View style={{ gap: 12, paddingTop: 4 }}>
      {/* An empty workout asks for its first exercise above. */}
      {hasExercises && (
        <Row style={PAIR}>
          <Button
            secondary
            icon="add"
            title={text('ضيف تمرين', 'Add exercise')}
            onPress={() => openSheet({ kind: 'add' })}
            style={HALF}
          />
          <Button
            secondary
            icon="timer-outline"
            title={text('وقتي ضيق', 'Short on time')}
            disabled={isAllDone}
            onPress={() => openSheet({ kind: 'shorten' })}
            style={HALF}
          />
        </Row>
      )}
      <Row style={PAIR}>
        <Button
          secondary={!isPaused}
          icon={isPaused ? 'play' : 'pause'}
          title={isPaused ? text('كمّل', 'Resume') : text('وقّف مؤقتاً', 'Pause')}
          onPress={isPaused ? resume : pause}
          style={HALF}
        />
        <Button
          secondary
          icon="flag"
          title={text('خلّص التمرين', 'Finish workout')}
          onPress={onFinish}
          style={HALF}
        />
      </Row>
      {isAfterwards && (
        <Label center subtle size={13}>
          {text(
            'بتسجّل تمرين خلّصته قبل كده؟ هيتسجّل بتاريخ النهارده.',
            "Logging a workout you did earlier? It will be saved with today's date.",
          )}
        </Label>
      )}
      <Button
        compact
        variant="ghost"
        title={
          hasNote
            ? text('عدّل ملاحظة التمرين', 'Edit workout note')
            : text('ملاحظة للتمرين ده', 'Add a workout note')
        }
        onPress={() => openSheet({ kind: 'sessionNote' })}
      />
      {asksEffort && (
        <Label center subtle size={12}>
          {isRpe
            ? text(
                'مقياس RPE = المجهود من ١٠ (١٠ = مش فاضل ولا عدّة، ٨ = فاضل عدّتين). لو الحركة بتوجعك، وقّفها، وما تزوّدش عن اللي تقدر تتحكم فيه.',
                'RPE = effort out of 10 (10 = no reps left, 8 = two left). Stop any movement that hurts, and never go beyond what you can control.',
              )
            : text(
                'لو الحركة بتوجعك، وقّفها. وما تزوّدش عن اللي تقدر تتحكم فيه.',
                'Stop any movement that hurts, and never go beyond what you can control.',
              )}
        </Label>
      )}
    </View>
  );
});

/**
 * Stretching gives both buttons of a pair the height of the taller one, for when one title wraps
 * and the other doesn't. With `flex: 1` on each they also share the width.
 */
const PAIR = { alignItems: 'stretch', gap: 8 } as const;
/** Its title has room for two words on a line. */
const HALF = { flex: 1, paddingHorizontal: 12 };
