/*
 * Leads the user through the highlights of a workout in a card that fills the screen, one
 * highlight per step. The current place is the one piece of state that moves: the main button
 * raises it until the last item and then calls onDone, and Skip calls the same onDone earlier.
 * Each step mounts a new FadeIn, which starts the fade again and may give a haptic signal. While
 * the highlights are not there yet, RevealOpening fills the same card with the title of the saved
 * workout.
 */
import type { LocalizedText } from '@velmo/contracts';
import { number, spokenLabel } from '@velmo/localisation';
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Platform, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { successFeedback } from '../../device/haptics';
import { useDisplay } from '../../display/display-context';
import type { RevealItem } from '../../domain/workout/result/reveal-items';
import { useAppState } from '../../store/app-context';
import { LitMascot } from '../../ui/coach/LitMascot';
import { Button } from '../../ui/controls/Button';
import { HeroCard } from '../../ui/controls/HeroCard';
import { Pill } from '../../ui/controls/Pill';
import { Pressable } from '../../ui/controls/Pressable';
import { useKivoOn } from '../../ui/guide/persona';
import { Icon } from '../../ui/icon/Icon';
import { Row } from '../../ui/layout/Row';
import { trackControl } from '../../ui/telemetry';
import { Label } from '../../ui/text/Label';
import { useTheme } from '../../ui/theme/use-theme';
import { useReducedMotion } from '../../ui/use-reduced-motion';
import { RevealedItem } from './RevealedItem';

export type ResultRevealProps = {
  /** At least one. */
  readonly items: readonly RevealItem[];
  /**
   * Called by Skip and by the button on the last highlight alike, so the caller can't tell whether
   * all of them were seen.
   */
  readonly onDone: () => void;
};

/** The highlights of a workout, one at a time. */
export function ResultReveal({ items, onDone }: ResultRevealProps) {
  const { locale, text } = useDisplay();
  // Moves forward only, and isn't set back when items change, so the list should stay the same
  // while this is mounted.
  const [index, setIndex] = useState(0);
  const item = items[index];
  // With three items, index 0 gives 0 >= 2, which is false, and index 2 gives true. An empty list
  // gives 0 >= -1, so the button still reads Done and leads out.
  const isLast = index >= items.length - 1;
  // Counted from one for the reader: index 0 of three items reads "1 of 3".
  const place = number(index + 1, locale);
  const total = number(items.length, locale);
  // A single highlight shows no pill, no Skip and no dots, since there is nothing to count or to
  // pass over.
  return (
    <RevealCard>
      <Row style={{ justifyContent: 'space-between' }}>
        <View>
          {items.length > 1 && (
            <Pill icon="sparkles" title={text(`${place} من ${total}`, `${place} of ${total}`)} />
          )}
        </View>
        {!isLast && <Skip onPress={onDone} />}
      </Row>
      <ScrollView contentContainerStyle={styles.middle}>
        <Kivo />
        {item && (
          <FadeIn key={index} buzzes={item.kind === 'tier' || item.kind === 'record'}>
            <RevealedItem item={item} />
          </FadeIn>
        )}
      </ScrollView>
      {items.length > 1 && <Dots count={items.length} index={index} />}
      <Button
        testID="reveal.next"
        title={isLast ? text('تمام', 'Done') : text('التالي', 'Next')}
        {...(!isLast && { icon: 'arrow-forward', iconAfter: true, mirrorIcon: true })}
        onPress={isLast ? onDone : () => setIndex(index + 1)}
      />
    </RevealCard>
  );
}

/** Stands there while the highlights are being found. */
export const RevealOpening = (workout: { readonly title: LocalizedText }) => (
  <RevealCard>
    <SavedWorkout {...workout} />
  </RevealCard>
);

/**
 * Needs the title alone, because the result may still be on its way when this is shown.
 */
function SavedWorkout({ title }: { readonly title: LocalizedText }) {
  const { text, name } = useDisplay();
  const { success } = useTheme();
  return (
    <View style={styles.middle}>
      <Icon name="checkmark-circle" size={56} color={success} />
      <Label bold center size={26}>
        {name(title)}
      </Label>
      <Label center subtle>
        {text('اتحفظ', 'Saved')}
      </Label>
    </View>
  );
}

/**
 * Shared by the waiting view and the highlights, so the frame looks the same when one takes the
 * place of the other.
 */
function RevealCard({ children }: { readonly children: ReactNode }) {
  const { bg } = useTheme();
  return (
    <SafeAreaView style={[styles.screen, { backgroundColor: bg }]}>
      <HeroCard style={styles.card}>{children}</HeroCard>
    </SafeAreaView>
  );
}

function Skip({ onPress }: { readonly onPress: () => void }) {
  const { text } = useDisplay();
  const { primary } = useTheme();
  // One text for the eye and for the screen reader, the latter passed through spokenLabel.
  const title = text('تخطّى', 'Skip');
  return (
    <Pressable
      role="button"
      aria-label={spokenLabel(title)}
      testID="reveal.skip"
      onPress={() => {
        // Recorded before onPress, which may take this control off the screen.
        trackControl('reveal_skip');
        onPress();
      }}
      style={({ pressed }) => [styles.skip, pressed && { opacity: 0.7 }]}
    >
      <Label bold color={primary}>
        {title}
      </Label>
    </Pressable>
  );
}

function Kivo() {
  const isOn = useKivoOn();
  // On a low screen the news goes before the one who brings it.
  const isLow = useWindowDimensions().height < 720;
  // Comes after both hooks, so that they run in the same order whether the mascot is on or off.
  if (!isOn) return null;
  // A window 700 high gets the mascot at 100, one of 720 or more gets it at 150.
  return <LitMascot mood="cheer" size={isLow ? 100 : 150} interactive={false} />;
}

/** Each highlight appears by itself, and can be felt where it is one of strength. */
function FadeIn({ buzzes, children }: { readonly buzzes: boolean; readonly children: ReactNode }) {
  const isReduced = useReducedMotion();
  // Needs the setting to be exactly true, so one that was never set gives no signal, and reduced
  // motion silences it too. The hook stands first in the chain on purpose: behind buzzes it would
  // be skipped on some renders and break the order of hooks.
  const isFelt = useAppState(({ workoutHaptics }) => workoutHaptics === true) && buzzes && !isReduced;
  // Made once per mount. The parent keys this component by index; without that key the value would
  // already be at 1 for the second highlight, which would then appear without a fade.
  const [opacity] = useState(() => new Animated.Value(isReduced ? 1 : 0));
  // With reduced motion the value starts at 1 and the duration is 0, so nothing is seen to move.
  // The web has no native driver, so there the animation runs in JavaScript.
  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: 1,
      duration: isReduced ? 0 : 260,
      useNativeDriver: Platform.OS !== 'web',
    });
    fade.start();
    // Stops a fade that is still running when the user goes on before it ends.
    return () => fade.stop();
  }, [opacity, isReduced]);
  // Kept apart from the fade, so that a fade started again by a change of isReduced doesn't by
  // itself bring a second signal.
  useEffect(() => {
    if (isFelt) successFeedback();
  }, [isFelt]);
  return (
    <Animated.View aria-live="polite" style={[styles.item, { opacity }]}>
      {children}
    </Animated.View>
  );
}

/**
 * Index 1 of three gives widths of 8, 24 and 8. The dots are hidden from screen readers, as the
 * pill above already tells the place in words.
 */
function Dots({ count, index }: { readonly count: number; readonly index: number }) {
  const { line, primary } = useTheme();
  return (
    <Row aria-hidden importantForAccessibility="no-hide-descendants" style={styles.dots}>
      {Array.from({ length: count }, (_, dot) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
          key={dot}
          style={{
            width: dot === index ? 24 : 8,
            height: 8,
            borderRadius: 4,
            backgroundColor: dot === index ? primary : line,
          }}
        />
      ))}
    </Row>
  );
}

/**
 * The middle grows with flexGrow, so short content is centred while long content can become taller
 * than the screen and scroll. The minimum size of skip keeps a short word easy to hit.
 */
const styles = StyleSheet.create({
  // Left to right in every language: rows mirror themselves.
  screen: { flex: 1, direction: 'ltr', padding: 12 },
  card: { flex: 1, gap: 14 },
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 18 },
  item: { alignItems: 'center', alignSelf: 'stretch', gap: 8 },
  skip: { alignItems: 'center', justifyContent: 'center', minWidth: 48, minHeight: 48 },
  dots: { justifyContent: 'center', gap: 6 },
});
