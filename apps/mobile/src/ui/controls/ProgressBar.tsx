import { useContext } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { fraction } from '../fraction';
import { useTheme } from '../theme/use-theme';
import { useFilling } from '../use-filling';
import { OnRaisedContext } from './on-raised';

export type ProgressBarProps = {
  /** From 0 to 1. */
  readonly value: number;
  readonly color?: string | undefined;
  readonly track?: string | undefined;
  readonly height?: number | undefined;
};

export function ProgressBar({ value, color, track, height = 8 }: ProgressBarProps) {
  const { rtl } = useDisplay();
  const { primary, surface, surface2 } = useTheme();
  const isOnRaised = useContext(OnRaisedContext);
  const share = fraction(value);
  const filled = useFilling(share);
  return (
    <View
      accessible
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(100 * share)}
      style={{
        flexDirection: rtl ? 'row-reverse' : 'row',
        overflow: 'hidden',
        height,
        borderRadius: height,
        backgroundColor: track ?? (isOnRaised ? surface : surface2),
      }}
    >
      <View style={{ width: `${100 * filled}%`, borderRadius: height, backgroundColor: color ?? primary }} />
    </View>
  );
}
