import { useDisplay } from '../../display/display-context';
import { Pressable } from '../controls/Pressable';
import { Icon } from '../icon/Icon';
import type { IconName } from '../icon/mirrored-icon';
import { Row } from '../layout/Row';
import { trackControl } from '../telemetry';
import { Label } from '../text/Label';
import type { ThemePalette } from '../theme/palettes';
import { radius } from '../theme/sizes';
import { useBubbleTheme } from './bubble-theme';

export type BubbleButtonProps = {
  readonly title: string;
  readonly onPress: () => void;
  readonly kind?: 'filled' | 'outline' | 'text' | undefined;
  /** Follows the title, and points where reading goes. */
  readonly icon?: IconName | undefined;
  readonly testID?: string | undefined;
  readonly flex?: boolean | undefined;
};

/** A button on a bubble of the tour. */
export function BubbleButton({
  title,
  onPress,
  kind = 'filled',
  icon,
  testID,
  flex = false,
}: BubbleButtonProps) {
  const { largeMode } = useDisplay();
  const theme = useBubbleTheme();
  const color = theme[INKS[kind]];
  const press = () => {
    trackControl(testID ?? 'bubble_button');
    return onPress();
  };
  return (
    <Pressable
      role="button"
      aria-label={title}
      testID={testID}
      onPress={press}
      style={({ pressed }) => ({
        justifyContent: 'center',
        minHeight: largeMode ? 56 : 48,
        paddingHorizontal: kind === 'text' ? 8 : 18,
        borderRadius: radius.pill,
        ...(kind === 'filled' && { backgroundColor: theme.primary }),
        ...(kind === 'outline' && { borderWidth: 1.5, borderColor: theme.ink }),
        ...(flex && { flex: 1 }),
        opacity: pressed ? 0.75 : 1,
      })}
    >
      <Row style={{ justifyContent: 'center', gap: 6 }}>
        <Label size={15} weight={kind === 'text' ? 'medium' : 'bold'} color={color}>
          {title}
        </Label>
        {icon && <Icon mirror name={icon} size={16} color={color} />}
      </Row>
    </Pressable>
  );
}

const INKS = { filled: 'onPrimary', outline: 'ink', text: 'muted' } as const satisfies Record<
  string,
  keyof ThemePalette
>;
