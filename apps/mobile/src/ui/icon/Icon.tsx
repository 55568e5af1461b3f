import Ionicons from '@expo/vector-icons/Ionicons';
import { memo } from 'react';
import { useDisplay } from '../../display/display-context';
import { useTheme } from '../theme/use-theme';
import { type IconName, mirroredIcon } from './mirrored-icon';

export type IconProps = {
  readonly name: IconName;
  readonly color?: string | undefined;
  readonly size?: number | undefined;
  /** Points the other way in a language that runs right to left. */
  readonly mirror?: boolean | undefined;
};

/** One glyph of the icon font. It says nothing to a screen reader: what it stands beside does. */
export const Icon = memo(function Icon({ name, color, size = 22, mirror = false }: IconProps) {
  const { rtl } = useDisplay();
  const { primary } = useTheme();
  return (
    <Ionicons
      name={mirror && rtl ? mirroredIcon(name) : name}
      color={color ?? primary}
      size={size}
      aria-hidden
      importantForAccessibility="no"
    />
  );
});
