/*
 * Draws a pill-shaped button with an icon and a short title, in the colours of the current theme.
 * The title is both shown and spoken, and a press goes straight to `onPress`.
 */
import { spokenLabel } from '@velmo/localisation';
import { Pressable } from '../controls/Pressable';
import { Icon } from '../icon/Icon';
import type { IconName } from '../icon/mirrored-icon';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { radius } from '../theme/sizes';
import { useTheme } from '../theme/use-theme';

export type SmallActionProps = {
  readonly icon: IconName;
  readonly title: string;
  readonly onPress: () => void;
  readonly testID?: string | undefined;
};

/** A small outlined button. */
export function SmallAction({ icon, title, onPress, testID }: SmallActionProps) {
  const { ink, line, surface2 } = useTheme();
  // The slop adds 4 points on each side, so a button 40 high answers to touches over 48. The
  // height is a minimum and the title may shrink in width, so a long or enlarged title wraps and
  // the pill grows with it.
  return (
    <Pressable
      role="button"
      aria-label={spokenLabel(title)}
      hitSlop={4}
      testID={testID}
      onPress={onPress}
      style={({ pressed }) => ({
        justifyContent: 'center',
        minHeight: 40,
        paddingHorizontal: 12,
        borderWidth: 1,
        borderColor: line,
        borderRadius: radius.pill,
        backgroundColor: surface2,
        opacity: pressed ? 0.7 : 1,
      })}
    >
      <Row style={{ gap: 6 }}>
        <Icon name={icon} size={15} color={ink} />
        <Label size={13} weight="semibold" style={{ flexShrink: 1 }}>
          {title}
        </Label>
      </Row>
    </Pressable>
  );
}
