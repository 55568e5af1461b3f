import { memo, useLayoutEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useDisplay } from '../../display/display-context';
import type { MascotMood } from '../../domain/basics/mascot-moods';
import { Pressable } from '../controls/Pressable';
import { useInView } from '../use-in-view';
import { useReducedMotion } from '../use-reduced-motion';
import { createChannels, keepStill, startMoving } from './animation';
import { MascotFigure } from './MascotFigure';
import { canReact, useTapReaction } from './use-tap-reaction';

export type MascotProps = {
  readonly mood: MascotMood;
  /** His width. He is a quarter taller. */
  readonly size?: number | undefined;
  /** He answers taps. */
  readonly interactive?: boolean | undefined;
  readonly animated?: boolean | undefined;
  readonly style?: StyleProp<ViewStyle>;
};

/** Coach Kivo, from head to foot. He moves only where the user sees him and wants him to. */
export const Mascot = memo(function Mascot({
  mood,
  size = 120,
  interactive = true,
  animated = true,
  style,
}: MascotProps) {
  const { text } = useDisplay();
  const view = useRef<View>(null);
  const [shownMood, react] = useTapReaction(mood);
  const [channels] = useState(() => createChannels(shownMood));
  const reducedMotion = useReducedMotion();
  const isMoving = useInView(view, animated && !reducedMotion);

  // Before the new mood's face is painted: a still figure has its pose at once.
  useLayoutEffect(() => {
    if (isMoving) return startMoving(channels, shownMood);
    keepStill(channels, shownMood);
  }, [channels, shownMood, isMoving]);

  const isButton = interactive && canReact(mood);
  return (
    <View
      ref={view}
      testID={`kivo-${mood}`}
      collapsable={false}
      style={[
        // He keeps his watch on the same arm in every language.
        { alignItems: 'center', justifyContent: 'center', width: size, direction: 'ltr' },
        isButton && styles.touchable,
        !interactive && styles.untouchable,
        style,
      ]}
    >
      <View aria-hidden>
        <MascotFigure mood={shownMood} size={size} channels={channels} />
      </View>
      {isButton && (
        <Pressable
          everyTap
          role="button"
          aria-label={text('سلّم على كابتن كيفو', 'Say hi to Coach Kivo')}
          hitSlop={6}
          style={StyleSheet.absoluteFill}
          onPress={react}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  touchable: { minWidth: 48, minHeight: 48 },
  untouchable: { pointerEvents: 'none' },
});
