import { useMemo } from 'react';
import { View } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';
import { useDisplay } from '../../../display/display-context';
import { velmoThemes } from '../../../ui/theme/palettes';
import { radius } from '../../../ui/theme/sizes';
import { useTheme } from '../../../ui/theme/use-theme';
import { qrPath } from './qr-path';

const SIZE = 220;

export type FriendQrProps = {
  readonly value: string;
  readonly label?: string | undefined;
  readonly size?: number | undefined;
};

/** A text as a code for another phone's camera: black on white in every theme, or readers fail. */
export function FriendQr({ value, label, size = SIZE }: FriendQrProps) {
  const { text } = useDisplay();
  const isDark = useTheme() === velmoThemes.dark;
  const { size: modules, path } = useMemo(() => qrPath(value), [value]);
  return (
    <View
      accessible
      role="img"
      aria-label={label ?? text('كود الصداقة', 'Friend QR code')}
      // In the dark a white square would outshine the page.
      style={{
        width: size,
        height: size,
        borderRadius: radius.md,
        overflow: 'hidden',
        opacity: isDark ? 0.88 : 1,
      }}
    >
      <Svg width={size} height={size} viewBox={`0 0 ${modules} ${modules}`}>
        <Rect width={modules} height={modules} fill="#fff" />
        <Path d={path} fill="#000" />
      </Svg>
    </View>
  );
}
