import { spokenLabel } from '@velmo/localisation';
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Pressable } from '../controls/Pressable';
import { Row } from '../layout/Row';
import { ExerciseMedia } from '../media/ExerciseMedia';
import { MEDIA_THUMB } from '../media/media-tile';
import { openPath } from '../open-path';
import { Label } from '../text/Label';

export type ExerciseHeaderProps = {
  readonly exerciseId: string;
  readonly title: string;
  readonly subtitle?: string | undefined;
  /** Stands after what opens the exercise. */
  readonly trailing?: ReactNode;
};

/** An exercise's picture and name. A tap opens its page. */
export const ExerciseHeader = memo(function ExerciseHeader({
  exerciseId,
  title,
  subtitle,
  trailing,
}: ExerciseHeaderProps) {
  const { largeMode } = useDisplay();
  const head = (
    <Pressable
      role="button"
      aria-label={spokenLabel(title, subtitle)}
      onPress={() => openPath('/exercise/[id]', { id: exerciseId })}
      style={({ pressed }) => [trailing !== undefined && { flex: 1 }, pressed && { opacity: 0.8 }]}
    >
      <Row>
        <ExerciseMedia dimmed variant="thumb" exerciseId={exerciseId} size={MEDIA_THUMB.row} />
        <View style={{ flex: 1, gap: 2 }}>
          <Label weight="semibold" numberOfLines={largeMode ? undefined : 2}>
            {title}
          </Label>
          {subtitle && (
            <Label subtle size={13} numberOfLines={largeMode ? undefined : trailing === undefined ? 1 : 2}>
              {subtitle}
            </Label>
          )}
        </View>
      </Row>
    </Pressable>
  );
  // Lists have thousands of these: a row around nothing else would cost them.
  if (trailing === undefined) return head;
  return (
    <Row style={{ gap: 4 }}>
      {head}
      {trailing}
    </Row>
  );
});
