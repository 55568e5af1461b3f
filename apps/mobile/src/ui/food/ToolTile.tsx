/*
 * Draws a tool as a pressable tile with an icon disc, a title and a line below, centred. The disc
 * is hidden from screen readers, and the tile's label joins title and line instead. Large mode
 * trades tiles per row for room to read.
 */
import { spokenLabel } from '@velmo/localisation';
import { useDisplay } from '../../display/display-context';
import { Pressable } from '../controls/Pressable';
import type { IconName } from '../icon/mirrored-icon';
import { Label } from '../text/Label';
import { radius } from '../theme/sizes';
import { useTheme } from '../theme/use-theme';
import { IconCircle } from './IconCircle';

export type ToolTileProps = {
  readonly icon: IconName;
  readonly color: string;
  readonly title: string;
  readonly sub: string;
  /**
   * Called for a press anywhere on the tile, since the icon and the texts have no presses of their
   * own.
   */
  readonly onPress: () => void;
  readonly testID?: string | undefined;
};

/** One tool among others, three to a row. */
export function ToolTile({ icon, color, title, sub, onPress, testID }: ToolTileProps) {
  const { largeMode } = useDisplay();
  const { surface } = useTheme();
  // Large mode sets no limit on lines and widens the tile from 30% to 45%, so two fit side by side
  // instead of three.
  const lines = largeMode ? undefined : 3;
  return (
    <Pressable
      role="button"
      aria-label={spokenLabel(title, sub)}
      testID={testID}
      onPress={onPress}
      style={({ pressed }) => ({
        flexGrow: 1,
        alignItems: 'center',
        gap: 6,
        width: largeMode ? '45%' : '30%',
        minHeight: 120,
        paddingHorizontal: 4,
        paddingVertical: 12,
        borderRadius: radius.lg,
        backgroundColor: surface,
        opacity: pressed ? 0.75 : 1,
      })}
    >
      <IconCircle icon={icon} color={color} />
      <Label bold center size={14} numberOfLines={lines}>
        {title}
      </Label>
      <Label subtle center size={12} numberOfLines={lines}>
        {sub}
      </Label>
    </Pressable>
  );
}
