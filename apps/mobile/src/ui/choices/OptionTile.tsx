/*
 * Draws a titled group of pressable tiles that wrap from line to line. The group's row pulls
 * itself out by half of GAP and each tile pads itself by the same half, so the outer tiles line up
 * with the title. A tile sets its own share of the line, so the group needs to know nothing about
 * its children. Nothing here keeps state: a press goes to the caller's onPress.
 */
import { spokenLabel } from '@velmo/localisation';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Pressable } from '../controls/Pressable';
import { Icon } from '../icon/Icon';
import type { IconName } from '../icon/mirrored-icon';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';

/** Tiles under a name, three to a line. */
export function OptionGroup({ title, children }: { readonly title: string; readonly children: ReactNode }) {
  return (
    <View style={{ gap: 8 }}>
      <Label bold subtle size={13} role="heading">
        {title}
      </Label>
      {/* From left to right in every language, so that a tile keeps its place. */}
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', direction: 'ltr', margin: -GAP / 2 }}>
        {children}
      </View>
    </View>
  );
}

export type OptionTileProps = {
  readonly icon: IconName;
  readonly title: string;
  readonly onPress: () => void;
  /**
   * Changes colours only. The press is handed on as for any other tile, so a question beforehand
   * is up to the caller.
   */
  readonly danger?: boolean | undefined;
  readonly disabled?: boolean | undefined;
  readonly testID?: string | undefined;
};

/** One thing to do, among others in a sheet. */
export function OptionTile({
  icon,
  title,
  onPress,
  danger = false,
  disabled = false,
  testID,
}: OptionTileProps) {
  // Large mode puts two tiles on a line instead of three and lets the title run on; otherwise it
  // is cut after three lines.
  const { largeMode } = useDisplay();
  // The danger tint adds two hex digits of alpha to error, which therefore has to be written as
  // #RRGGBB.
  const { error, ink, muted, surface2 } = useTheme();
  return (
    <View style={{ width: largeMode ? '50%' : '33.333%', padding: GAP / 2 }}>
      <Pressable
        role="button"
        aria-label={spokenLabel(title)}
        disabled={disabled}
        testID={testID}
        onPress={onPress}
        style={({ pressed }) => ({
          flexGrow: 1,
          alignItems: 'center',
          justifyContent: 'center',
          gap: 6,
          minHeight: 84,
          paddingHorizontal: 6,
          paddingVertical: 10,
          borderRadius: 16,
          backgroundColor: danger ? `${error}1F` : surface2,
          opacity: disabled ? 0.4 : pressed ? 0.7 : 1,
        })}
      >
        <Icon name={icon} size={22} color={danger ? error : muted} />
        <Label
          center
          size={13}
          weight="medium"
          color={danger ? error : ink}
          numberOfLines={largeMode ? undefined : 3}
        >
          {title}
        </Label>
      </Pressable>
    </View>
  );
}

/**
 * Read only while drawing, so it may stand below its users. Each tile pads by 4, which leaves 8
 * between two neighbours.
 */
const GAP = 8;
