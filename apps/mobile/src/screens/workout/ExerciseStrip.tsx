import type { SetEvent } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { number, spokenLabel } from '@velmo/localisation';
import type { ExerciseGroup, SessionPlan } from '@velmo/training-engine';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { isDone } from '../../domain/basics/log/workout-sets';
import { validExerciseGroups } from '../../domain/training/session-plan/exercise-groups';
import { isOptionalBlock } from '../../domain/training/session-plan/plan-parts';
import { Pressable } from '../../ui/controls/Pressable';
import { Icon } from '../../ui/icon/Icon';
import { Strip } from '../../ui/list/Strip';
import { ExerciseMedia } from '../../ui/media/ExerciseMedia';
import { Label } from '../../ui/text/Label';
import { useFilledText } from '../../ui/text/use-filled-text';
import { useTheme } from '../../ui/theme/use-theme';
import { useKeypad } from './keypad-host';
import { useLiveWorkout } from './live-workout';

export type ExerciseStripProps = {
  readonly plan: SessionPlan;
  readonly liveSets: readonly SetEvent[];
  readonly nextExerciseId: string | undefined;
};

/** As many pictures stand below the pieces of the progress row; more of them scroll. */
const MOST_IN_PLACE = 7;

/** The workout at a glance. A tap leads to an exercise's card. */
export function ExerciseStrip({ plan, liveSets, nextExerciseId }: ExerciseStripProps) {
  const { rtl, text } = useDisplay();
  const groups = new Map(
    validExerciseGroups(plan).flatMap(({ exerciseIds, kind }) =>
      exerciseIds.map((id) => [id, kind] as const),
    ),
  );
  let count = 0;
  const pictures = plan.blocks.map((block, place) => {
    const { exerciseId } = block;
    const own = liveSets.filter((set) => set.exerciseId === exerciseId && set.kind !== 'warmup');
    if (!isOptionalBlock(block)) count += 1;
    return (
      <StripPicture
        key={exerciseId}
        exerciseId={exerciseId}
        place={place}
        number={isOptionalBlock(block) ? undefined : count}
        isDone={own.length > 0 && own.every(isDone)}
        isCurrent={exerciseId === nextExerciseId}
        group={groups.get(exerciseId)}
      />
    );
  });
  if (pictures.length > MOST_IN_PLACE) {
    const current = plan.blocks.findIndex(({ exerciseId }) => exerciseId === nextExerciseId);
    return (
      <Strip gap={6} chosen={current < 0 ? undefined : current} label={text('التمارين', 'Exercises')}>
        {pictures}
      </Strip>
    );
  }
  return (
    <View style={{ flexDirection: rtl ? 'row-reverse' : 'row', gap: 4, paddingHorizontal: 4 }}>
      {pictures.map((picture) => (
        <View key={picture.key} style={{ flex: 1, alignItems: 'center' }}>
          {picture}
        </View>
      ))}
    </View>
  );
}

type StripPictureProps = {
  readonly exerciseId: string;
  readonly place: number;
  /** Counted without the optional parts. */
  readonly number: number | undefined;
  readonly isDone: boolean;
  readonly isCurrent: boolean;
  readonly group: ExerciseGroup['kind'] | undefined;
};

const StripPicture = memo(function StripPicture({
  exerciseId,
  place,
  number: count,
  isDone: isFinished,
  isCurrent,
  group,
}: StripPictureProps) {
  const { locale, name, rtl, text } = useDisplay();
  const filled = useFilledText();
  const { bg, primary, success, surface2 } = useTheme();
  const { scroll } = useLiveWorkout();
  const keypad = useKeypad();
  const exercise = exerciseById(exerciseId);
  const show = () => {
    // Its keys would go on writing into a set that is out of sight.
    keypad.close();
    scroll.showCard(exerciseId);
  };
  const title = exercise ? name(exercise.name) : exerciseId;
  const which =
    count === undefined
      ? title
      : filled('التمرين {count}: {title}', 'Exercise {count}: {title}', {
          count: number(count, locale),
          title,
        });
  const state = isFinished ? text('، اتعمل', ', done') : isCurrent ? text('، الحالي', ', current') : '';
  return (
    <Pressable
      role="button"
      aria-label={spokenLabel(which + state)}
      testID={`workout.strip.${place}`}
      hitSlop={{ top: 4, bottom: 6 }}
      onPress={show}
      style={({ pressed }) => [styles.target, pressed && { opacity: 0.6 }]}
    >
      <View style={[styles.ring, { borderColor: isCurrent && !isFinished ? primary : 'transparent' }]}>
        <View style={isFinished && { opacity: 0.45 }}>
          <ExerciseMedia dimmed variant="thumb" exerciseId={exerciseId} size={38} />
        </View>
      </View>
      {isFinished && (
        <View
          style={[
            styles.check,
            rtl ? { left: 0 } : { right: 0 },
            { backgroundColor: success, borderColor: bg },
          ]}
        >
          <Icon name="checkmark" size={10} color={bg} />
        </View>
      )}
      {group && (
        <View style={[styles.group, { backgroundColor: surface2 }]}>
          <Label bold size={10}>
            {group === 'superset' ? text('سوبرسِت', 'Pair') : text('دايرة', 'Circuit')}
          </Label>
        </View>
      )}
    </Pressable>
  );
});

const styles = StyleSheet.create({
  target: { alignItems: 'center', minWidth: 46, minHeight: 48 },
  ring: { padding: 2, borderWidth: 2.5, borderRadius: 15 },
  check: {
    position: 'absolute',
    top: 0,
    alignItems: 'center',
    justifyContent: 'center',
    width: 18,
    height: 18,
    borderWidth: 1.5,
    borderRadius: 9,
  },
  group: { position: 'absolute', bottom: 0, paddingHorizontal: 3, borderRadius: 6 },
});
