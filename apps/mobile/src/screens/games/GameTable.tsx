import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, Platform, type StyleProp, View, type ViewStyle } from 'react-native';
import { OnHero } from '../../ui/theme/OnHero';
import { velmoThemes } from '../../ui/theme/palettes';
import { useReducedMotion } from '../../ui/use-reduced-motion';

const DIM = 0.4;
const FADE_MS = 300;

export type GameTableProps = {
  /** Nobody plays: what lies on the table fades, the table doesn't. */
  readonly isDim?: boolean | undefined;
  /** For how long it is to be seen before it fades. */
  readonly lingerMs?: number | undefined;
  readonly style?: StyleProp<ViewStyle>;
  /** Of what lies on it. */
  readonly content?: ViewStyle | undefined;
  readonly children: ReactNode;
};

/** The dark table on which all games lie, whatever the theme is. */
export const GameTable = ({ isDim = false, lingerMs = 0, content, style, children }: GameTableProps) => (
  <View style={[{ padding: 10, borderRadius: 20, backgroundColor: velmoThemes.dark.surface }, style]}>
    <OnHero>
      <Animated.View style={{ flexGrow: 1, opacity: useFading(isDim, lingerMs), ...content }}>
        {children}
      </Animated.View>
    </OnHero>
  </View>
);

function useFading(isDim: boolean, lingerMs: number): Animated.Value {
  const isStill = useReducedMotion();
  const [opacity] = useState(() => new Animated.Value(isDim ? DIM : 1));
  const wasDim = useRef(isDim);
  useEffect(() => {
    if (wasDim.current === isDim) return;
    wasDim.current = isDim;
    Animated.timing(opacity, {
      toValue: isDim ? DIM : 1,
      duration: isStill ? 0 : FADE_MS,
      delay: isDim && !isStill ? lingerMs : 0,
      useNativeDriver: Platform.OS !== 'web',
    }).start();
  }, [opacity, isDim, isStill, lingerMs]);
  return opacity;
}
