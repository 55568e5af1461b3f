/*
 * Draws a range as a band on a track, with a dot for the value.
 */
import { View } from 'react-native';
import { fraction } from '../../../ui/fraction';
import { useTheme } from '../../../ui/theme/use-theme';

export type RangeBarProps = { readonly low: number; readonly high: number; readonly value: number };

/** Between what and what a value lies, from left to right in every language. */
export function RangeBar({ low, high, value }: RangeBarProps) {
  const { primary, surface, surface2 } = useTheme();
  // The track ends 15% beyond the high end, so the band never fills it. With 400, 600 and 500 the
  // scale is 690: the band starts at 58%, is 29% wide, and the dot sits at 72%. The least scale of
  // 1 avoids dividing by zero when high is 0.
  const scale = Math.max(1, high * 1.15);
  const percent = (amount: number) => `${100 * fraction(amount / scale)}%` as const;
  // A very narrow range still gets a band of 2% of the track.
  return (
    <View style={{ direction: 'ltr', height: 12, borderRadius: 6, backgroundColor: surface2 }}>
      <View
        style={{
          position: 'absolute',
          left: percent(low),
          width: percent(Math.max(high - low, 0.02 * scale)),
          height: 12,
          borderRadius: 6,
          backgroundColor: primary,
          opacity: 0.45,
        }}
      />
      <View
        style={{
          position: 'absolute',
          top: -2,
          left: percent(value),
          width: 16,
          height: 16,
          marginLeft: -8,
          borderWidth: 2,
          borderColor: surface,
          borderRadius: 8,
          backgroundColor: primary,
        }}
      />
    </View>
  );
}
