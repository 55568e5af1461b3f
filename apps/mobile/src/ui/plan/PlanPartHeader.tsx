import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { type PartPlace, partHeader, partNote } from '../../domain/training/session-plan/part-headers';
import { Pressable } from '../controls/Pressable';
import { Icon } from '../icon/Icon';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { useFilledText } from '../text/use-filled-text';
import { radius } from '../theme/sizes';
import { useTheme } from '../theme/use-theme';

export type PlanPartHeaderProps = PartPlace & {
  readonly minutes?: number | undefined;
  readonly optional?: boolean | undefined;
  /** Shown only where the part is optional. */
  readonly onSkip?: (() => void) | undefined;
  /** A line under the header, such as the format of the workout of the day. */
  readonly detail?: string | undefined;
};

/** Names the part of a plan that begins with a block; nothing where the block goes on with the part before. */
export function PlanPartHeader({ minutes, optional = false, onSkip, detail, ...place }: PlanPartHeaderProps) {
  const { name, text } = useDisplay();
  const filled = useFilledText();
  const { primary, surface2 } = useTheme();
  const part = partHeader(place);
  if (!part) return null;
  const title = name(part);
  const note = partNote(minutes, optional);
  const skip = text('تخطّى', 'Skip');
  return (
    <View style={{ gap: 2, paddingTop: 4 }}>
      <Row style={{ gap: 8 }}>
        <Icon name={part.glyph} size={16} color={primary} />
        <Label size={13} weight="semibold" color={primary} role="heading" style={{ flexShrink: 1 }}>
          {title}
        </Label>
        <View style={{ flex: 1 }}>
          {note && (
            <Label subtle size={12}>
              {name(note)}
            </Label>
          )}
        </View>
        {optional && onSkip && (
          <Pressable
            role="button"
            aria-label={filled('تخطّى {part}', 'Skip {part}', { part: title })}
            hitSlop={8}
            onPress={onSkip}
            style={({ pressed }) => ({
              paddingHorizontal: 10,
              paddingVertical: 4,
              borderRadius: radius.pill,
              backgroundColor: surface2,
              opacity: pressed ? 0.7 : 1,
            })}
          >
            <Label size={12} weight="medium">
              {skip}
            </Label>
          </Pressable>
        )}
      </Row>
      {detail && (
        <Label size={13} weight="medium">
          {detail}
        </Label>
      )}
    </View>
  );
}
