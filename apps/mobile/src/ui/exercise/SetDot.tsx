import { View } from 'react-native';
import { Label } from '../text/Label';
import { velmoThemes } from '../theme/palettes';
import { useTheme } from '../theme/use-theme';

export type SetDotProps = {
  readonly warmup: boolean;
  /** The set's number, or the sign of a warm-up. */
  readonly label: string;
};

/** The round badge before a logged set. */
export function SetDot({ warmup, label }: SetDotProps) {
  const theme = useTheme();
  const { accent, primary, soft, success, surface2 } = theme;
  const warmupInk = theme === velmoThemes.dark ? accent : success;
  return (
    <View
      style={{
        alignItems: 'center',
        justifyContent: 'center',
        width: 34,
        height: 34,
        borderRadius: 17,
        backgroundColor: warmup ? surface2 : soft,
      }}
    >
      <Label bold center size={14} color={warmup ? warmupInk : primary}>
        {label}
      </Label>
    </View>
  );
}
