import { View } from 'react-native';
import { useTheme } from '../theme/use-theme';
import { Icon } from './Icon';
import type { IconName } from './mirrored-icon';

export type IconDiscProps = {
  readonly name: IconName;
  /** Of the disc. */
  readonly size: number;
  readonly iconSize?: number | undefined;
};

/** A glyph on a soft disc, where a picture or a face could be. */
export function IconDisc({ name, size, iconSize = Math.round(size * 0.5) }: IconDiscProps) {
  const { primary, soft } = useTheme();
  return (
    <View
      style={{
        alignItems: 'center',
        justifyContent: 'center',
        width: size,
        height: size,
        borderRadius: size / 2,
        backgroundColor: soft,
      }}
    >
      <Icon name={name} size={iconSize} color={primary} />
    </View>
  );
}
