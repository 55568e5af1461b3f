import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { fraction } from '../fraction';
import { useTheme } from '../theme/use-theme';

export type ProgressBarProps = {
  /** From 0 to 1. */
  readonly value: number;
  readonly color?: string | undefined;
  readonly track?: string | undefined;
  readonly height?: number | undefined;
};

export function ProgressBar({ value, color, track, height = 8 }: ProgressBarProps) {
  const { rtl } = useDisplay();
  const { primary, surface2 } = useTheme();
  const percent = 100 * fraction(value);
  return (
    <View
      accessible
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(percent)}
      style={{
        flexDirection: rtl ? 'row-reverse' : 'row',
        overflow: 'hidden',
        height,
        borderRadius: height,
        backgroundColor: track ?? surface2,
      }}
    >
      <View style={{ width: `${percent}%`, borderRadius: height, backgroundColor: color ?? primary }} />
    </View>
  );
}
