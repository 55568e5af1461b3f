/*
 * Shows a card in a modal once the tour is finished, and leads from there into a first workout or
 * back to Home. The outer component holds just the modal and a scrolling backdrop, while the card
 * inside reads the store to choose its title, badge and buttons. Neither keeps state of its own:
 * the parent decides whether the modal is visible, and leaving goes through its onClose.
 */
import { Modal, ScrollView, StyleSheet, View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { activeWorkout } from '../../domain/basics/log/active-workout';
import { tourMascotMood } from '../../domain/basics/mascot-moods';
import { hasCompletedWorkout } from '../../domain/guide/first-steps';
import { hasBadgeOfSetup } from '../../domain/guide/tour-progress';
import { TOUR_COPY } from '../../domain/guide/tour-texts';
import { PLAN_NEEDED_TEXT } from '../../domain/training/plans/plan-needed';
import { useAppState } from '../../store/app-context';
import { LitMascot } from '../coach/LitMascot';
import { Button } from '../controls/Button';
import { useKivoOn } from '../guide/persona';
import { useLocaleText } from '../guide/use-locale-text';
import { Icon } from '../icon/Icon';
import { Row } from '../layout/Row';
import { useStartToday } from '../plan/use-start-today';
import { Label } from '../text/Label';
import { radius } from '../theme/sizes';
import { useTheme } from '../theme/use-theme';
import { useReducedMotion } from '../use-reduced-motion';

export type FinishCelebrationProps = {
  readonly visible: boolean;
  /**
   * Runs on the system's back request, on the closing buttons, and ahead of a workout start, so it
   * has to do whatever leaving the card needs.
   */
  readonly onClose: () => void;
};

/** The end of the tour: the first badge, and the way to the first workout. */
export function FinishCelebration({ visible, onClose }: FinishCelebrationProps) {
  // With reduced motion the modal appears at once instead of fading in.
  const reducedMotion = useReducedMotion();
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      visible={visible}
      animationType={reducedMotion ? 'none' : 'fade'}
      onRequestClose={onClose}
    >
      <ScrollView style={styles.backdrop} contentContainerStyle={styles.middle}>
        <Celebration onClose={onClose} />
      </ScrollView>
    </Modal>
  );
}

function Celebration({ onClose }: Pick<FinishCelebrationProps, 'onClose'>) {
  const { text } = useDisplay();
  const shown = useLocaleText();
  const { surface } = useTheme();
  const isKivoOn = useKivoOn();
  // Closing comes first because the provider's onClose navigates to Home. Run after goOn, it would
  // call the user away from whatever goOn had opened. While isWaiting holds, the start button
  // shows the trying text in place of its usual title.
  const { startToday, isWaiting } = useStartToday((goOn) => {
    onClose();
    return goOn();
  });
  // Both must be lacking for the card to offer a start. With a workout completed, or one still
  // running, a single button back to Home replaces the pair.
  const isFirstWorkout = useAppState((state) => !hasCompletedWorkout(state) && !activeWorkout(state));
  // The end of the setup has given it to most.
  const hadBadge = useAppState(hasBadgeOfSetup);
  // A badge from before makes the card shorter: the title changes to TOUR_COPY.finished, and the
  // badge and its note are left out.
  return (
    <View accessibilityViewIsModal testID="tour.finished" style={[styles.card, { backgroundColor: surface }]}>
      {isKivoOn && <LitMascot mood={tourMascotMood('finish')} size={136} interactive={false} />}
      {!hadBadge && <Badge />}
      <Label bold center size={20} role="heading" aria-live="polite">
        {shown(hadBadge ? TOUR_COPY.finished : TOUR_COPY.finishTitle)}
      </Label>
      {!hadBadge && (
        <Label center subtle size={14}>
          {shown(TOUR_COPY.finishNote)}
        </Label>
      )}
      <View style={styles.buttons}>
        {isFirstWorkout ? (
          <>
            <Button
              title={shown(isWaiting ? PLAN_NEEDED_TEXT.trying : TOUR_COPY.finishStart)}
              icon="play"
              testID="tour.finished.start"
              onPress={startToday}
            />
            <Button
              secondary
              title={shown(TOUR_COPY.offerLater)}
              testID="tour.finished.later"
              onPress={onClose}
            />
          </>
        ) : (
          <Button
            title={text('ارجع للرئيسية', 'Back to Home')}
            icon="home"
            testID="tour.finished.start"
            onPress={onClose}
          />
        )}
      </View>
    </View>
  );
}

function Badge() {
  const { accent, onAccent } = useTheme();
  const shown = useLocaleText();
  return (
    <Row style={[styles.badge, { backgroundColor: accent }]}>
      <Icon name="ribbon" size={18} color={onAccent} />
      <Label bold size={15} color={onAccent}>
        {shown(TOUR_COPY.firstStepBadge)}
      </Label>
    </Row>
  );
}

/**
 * The growing content fills the screen, so a short card sits in the middle, while one taller than
 * the screen can still be scrolled.
 */
const styles = StyleSheet.create({
  backdrop: { flex: 1, direction: 'ltr', backgroundColor: 'rgba(0,0,0,0.75)' },
  middle: { flexGrow: 1, justifyContent: 'center', padding: 20 },
  card: { alignItems: 'center', gap: 14, padding: 22, borderRadius: 28 },
  badge: { gap: 6, paddingVertical: 8, paddingHorizontal: 14, borderRadius: radius.pill },
  buttons: { alignSelf: 'stretch', gap: 14 },
});
