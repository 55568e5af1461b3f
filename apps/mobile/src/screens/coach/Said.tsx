/*
 * Draws the bubbles for both sides of the talk, the coach's with his face and the user's at the
 * far end. Both pass their view props to one animated wrapper, so onLayout measures the whole row
 * and not just the bubble.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Platform, type ViewProps } from 'react-native';
import { Bubble } from '../../ui/coach/Bubble';
import { Row } from '../../ui/layout/Row';
import { KivoFace } from '../../ui/menu/KivoFace';
import { Label } from '../../ui/text/Label';
import { useTheme } from '../../ui/theme/use-theme';
import { useReducedMotion } from '../../ui/use-reduced-motion';

type SaidProps = Pick<ViewProps, 'onLayout' | 'testID'> & { readonly children: ReactNode };

/** What the coach says, with his face beside it. */
export const CoachSays = ({ children, ...view }: SaidProps) => (
  <Rising {...view}>
    <Row style={{ alignItems: 'flex-start', gap: 6, maxWidth: '94%' }}>
      <KivoFace size={28} />
      <Bubble style={{ flexShrink: 1 }}>{children}</Bubble>
    </Row>
  </Rising>
);

type UserSaysProps = Pick<ViewProps, 'onLayout'> & { readonly children: string };

export function UserSays({ children, ...view }: UserSaysProps) {
  const { onPrimary } = useTheme();
  return (
    <Rising {...view}>
      <Row style={{ justifyContent: 'flex-end' }}>
        <Bubble isUser speaker="end" style={{ flexShrink: 1, maxWidth: '85%' }}>
          <Label literal color={onPrimary}>
            {children}
          </Label>
        </Bubble>
      </Row>
    </Rising>
  );
}

/**
 * The distance in layout units that a bubble starts below its place. At progress 0.5 it is still 6
 * units low and half transparent.
 */
const RISE = 12;

/** A new bubble comes up from the composer. */
function Rising({ children, ...view }: SaidProps) {
  const reducedMotion = useReducedMotion();
  // The value is made once, on mount, and kept for the life of the bubble; a later render does not
  // restart the movement. With reduced motion it begins at 1, so the animation runs from 1 to 1
  // and nothing moves.
  const [progress] = useState(() => new Animated.Value(reducedMotion ? 1 : 0));
  useEffect(() => {
    // Opacity and transform are both properties the native driver can animate. The web has no such
    // driver, so it is turned off there.
    Animated.timing(progress, { toValue: 1, duration: 180, useNativeDriver: Platform.OS !== 'web' }).start();
  }, [progress]);
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [RISE, 0] });
  return (
    <Animated.View {...view} style={{ opacity: progress, transform: [{ translateY }] }}>
      {children}
    </Animated.View>
  );
}
