import { View } from 'react-native';
import { Icon } from '../icon/Icon';
import { useTheme } from '../theme/use-theme';
import { currentGuide } from './guide';

/** The coach's face, or a sparkle for users who switched the persona off. */
export function KivoFace({ size = 38 }: { readonly size?: number | undefined }) {
  const { useKivoOn, MascotAvatar } = currentGuide();
  const { primary, soft } = useTheme();
  if (useKivoOn()) return <MascotAvatar size={size} />;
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
      <Icon name="sparkles" size={Math.round(size * 0.5)} color={primary} />
    </View>
  );
}
