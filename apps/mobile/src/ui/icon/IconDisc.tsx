import { View } from 'react-native';
import { useTheme } from '../theme/use-theme';
import { Icon } from './Icon';
import type { IconName } from './mirrored-icon';

export type IconDiscProps = {
  readonly name: IconName;
  /** Of the disc. */
  readonly size: number;
  readonly iconSize?: number | undefined;
  readonly color?: string | undefined;
  /** The colour behind the glyph. */
  readonly tone?: string | undefined;
};

/** A glyph on a disc, soft unless told otherwise, where a picture or a face could be. */
export function IconDisc({ name, size, iconSize = Math.round(size * 0.5), color, tone }: IconDiscProps) {
  const { primary, soft } = useTheme();
  return (
    <View
      style={{
        alignItems: 'center',
        justifyContent: 'center',
        width: size,
        height: size,
        borderRadius: size / 2,
        backgroundColor: tone ?? soft,
      }}
    >
      <Icon name={name} size={iconSize} color={color ?? primary} />
    </View>
  );
}
