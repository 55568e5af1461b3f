import { spokenLabel } from '@velmo/localisation';
import { useEffect, useState } from 'react';
import { Animated, type LayoutChangeEvent, Platform, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDisplay } from '../../display/display-context';
import type { MascotMood } from '../../domain/basics/mascot-moods';
import { TOUR_COPY } from '../../domain/guide/tour-texts';
import { LitMascot } from '../coach/LitMascot';
import { useKivoOn } from '../guide/persona';
import { useLocaleText } from '../guide/use-locale-text';
import { type BubbleRoom, bubblePosition } from '../layout/bubble-position';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { useReducedMotion } from '../use-reduced-motion';
import { useSpokenFirst } from '../use-spoken-first';
import { BubbleButton } from './BubbleButton';
import { BubbleHeader } from './BubbleHeader';
import { useBubbleTheme } from './bubble-theme';
import { TourDots } from './TourDots';
import { useStepText } from './use-step-text';

export type TourBubbleProps = {
  /** Where the control lies that it stands beside. */
  readonly room: Pick<BubbleRoom, 'below' | 'holeTop' | 'holeBottom' | 'height'>;
  readonly step: number;
  readonly total: number;
  readonly text: string;
  /** Spoken name of the control. */
  readonly controlLabel?: string | undefined;
  readonly mood: MascotMood;
  readonly nextLabel: string;
  readonly isLast: boolean;
  readonly onNext: () => void;
  readonly onSkip: () => void;
  readonly onTry?: (() => void) | undefined;
  readonly onBack?: (() => void) | undefined;
};

/** What the coach says of a control, with the ways on. */
export function TourBubble({ room, mood, ...words }: TourBubbleProps) {
  const insets = useSafeAreaInsets();
  const isKivoOn = useKivoOn();
  const [bubbleHeight, setBubbleHeight] = useState(0);
  const opacity = useAppearing(bubbleHeight > 0);
  const measure = ({ nativeEvent }: LayoutChangeEvent) =>
    setBubbleHeight(Math.round(nativeEvent.layout.height));
  const top = bubblePosition({ ...room, bubbleHeight, safeTop: insets.top, safeBottom: insets.bottom });
  return (
    <Animated.View
      accessibilityViewIsModal
      onLayout={measure}
      style={[styles.place, { top, opacity: bubbleHeight > 0 ? opacity : 0 }]}
    >
      <Row style={{ alignItems: 'flex-end', gap: 4 }}>
        <Words {...words} />
        {isKivoOn && <LitMascot mood={mood} size={84} interactive={false} />}
      </Row>
    </Animated.View>
  );
}

function Words({
  step,
  total,
  text,
  controlLabel,
  nextLabel,
  isLast,
  onNext,
  onSkip,
  onTry,
  onBack,
}: Omit<TourBubbleProps, 'room' | 'mood'>) {
  const { bg, ink } = useBubbleTheme();
  const shown = useLocaleText();
  const spoken = useSpokenText(step, total, text, controlLabel);
  const words = useSpokenFirst();
  return (
    <View style={[styles.bubble, { backgroundColor: bg }]}>
      <View
        ref={words}
        accessible
        aria-live="polite"
        aria-label={spoken}
        testID="coach-mark.bubble"
        style={{ gap: 10 }}
      >
        <BubbleHeader step={step} total={total} />
        <Label color={ink}>{text}</Label>
      </View>

      <Row wrap>
        <BubbleButton
          title={nextLabel}
          icon={isLast ? undefined : 'chevron-forward'}
          testID="coach-mark.next"
          onPress={onNext}
        />
        {onTry && (
          <BubbleButton
            kind="outline"
            title={shown(TOUR_COPY.tryIt)}
            testID="coach-mark.try"
            onPress={onTry}
          />
        )}
        {onBack && (
          <BubbleButton
            kind="outline"
            title={shown(TOUR_COPY.back)}
            testID="coach-mark.back"
            onPress={onBack}
          />
        )}
        {!isLast && (
          <BubbleButton kind="text" title={shown(TOUR_COPY.skip)} testID="coach-mark.skip" onPress={onSkip} />
        )}
      </Row>

      <TourDots step={step} total={total} />
    </View>
  );
}

function useSpokenText(step: number, total: number, text: string, controlLabel?: string): string {
  const display = useDisplay();
  const stepText = useStepText();
  const { name } = TOUR_COPY;
  const said = text.trim();
  const sentence = /[.!?؟…]$/.test(said) ? said : `${said}.`;
  const control =
    controlLabel && ` ${display.text('الزرار المقصود', 'The highlighted button')}: ${controlLabel}`;
  return `${spokenLabel(display.text(name.ar, name.en), stepText(step, total))}: ${sentence}${control ?? ''}`;
}

/** Fades in once it has its place. */
function useAppearing(isPlaced: boolean): Animated.Value {
  const reducedMotion = useReducedMotion();
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!isPlaced) return;
    const fade = Animated.timing(opacity, {
      toValue: 1,
      duration: reducedMotion ? 0 : 180,
      useNativeDriver: Platform.OS !== 'web',
    });
    fade.start();
    return () => fade.stop();
  }, [opacity, isPlaced, reducedMotion]);
  return opacity;
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 16, right: 16 },
  bubble: { flex: 1, gap: 10, padding: 16, borderRadius: 24 },
});
