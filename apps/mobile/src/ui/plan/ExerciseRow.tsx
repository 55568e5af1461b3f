import { spokenLabel } from '@velmo/localisation';
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { exerciseTitle } from '../../domain/basics/exercise-names';
import { IconButton } from '../controls/IconButton';
import { Pressable } from '../controls/Pressable';
import { Row } from '../layout/Row';
import { ExerciseMedia } from '../media/ExerciseMedia';
import { openPath } from '../open-path';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';

export type ExerciseRowProps = {
  readonly exerciseId: string;
  /** The exercise's name unless it is given. */
  readonly title?: string | undefined;
  readonly subtitle?: string | undefined;
  /** The subtitle is a name, which no language translates. */
  readonly isSubtitleName?: boolean | undefined;
  /** Stands under the subtitle. */
  readonly tag?: ReactNode;
  /** Opens the exercise's page unless it is given. */
  readonly onPress?: (() => void) | undefined;
  readonly onMenu?: (() => void) | undefined;
  /** Something to see at the end of the row, which is pressed with it. */
  readonly trailing?: ReactNode;
  /** A button of its own beside the row. */
  readonly control?: ReactNode;
};

/** An exercise in any list: its picture, its name, and a line about it. */
export const ExerciseRow = memo(function ExerciseRow({
  exerciseId,
  title,
  subtitle,
  isSubtitleName = false,
  tag,
  onPress,
  onMenu,
  trailing,
  control,
}: ExerciseRowProps) {
  const { largeMode, name, text } = useDisplay();
  const { muted, surface } = useTheme();
  const shown = title ?? exerciseTitle(exerciseId, name);
  return (
    <Row style={{ gap: 6, padding: 10, borderRadius: 18, backgroundColor: surface }}>
      <Pressable
        role="button"
        aria-label={spokenLabel(shown, subtitle)}
        onPress={onPress ?? (() => openPath('/exercise/[id]', { id: exerciseId }))}
        style={({ pressed }) => ({ flex: 1, opacity: pressed ? 0.8 : 1 })}
      >
        <Row style={{ gap: 14 }}>
          <ExerciseMedia dimmed variant="thumb" exerciseId={exerciseId} />
          <View style={{ flex: 1, gap: 2 }}>
            <Label weight="medium" numberOfLines={largeMode ? undefined : 2}>
              {shown}
            </Label>
            {subtitle && (
              <Label subtle literal={isSubtitleName} size={14}>
                {subtitle}
              </Label>
            )}
            {tag}
          </View>
          {trailing}
        </Row>
      </Pressable>
      {control}
      {onMenu && (
        <IconButton
          name="ellipsis-horizontal"
          label={text('خيارات', 'Options')}
          color={muted}
          onPress={onMenu}
        />
      )}
    </Row>
  );
});
