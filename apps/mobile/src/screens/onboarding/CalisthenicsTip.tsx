/*
 * Offers a change of training style to someone without equipment, on a card with one button. It
 * doesn't check the equipment or the present style itself; whoever renders it decides when it
 * fits.
 */
import { useDisplay } from '../../display/display-context';
import { withProfilePatch } from '../../domain/training/profile-patch';
import { trainingStylePatch } from '../../domain/training/style/style-cards';
import { useAppActions } from '../../store/app-context';
import { LitMascot } from '../../ui/coach/LitMascot';
import { Button } from '../../ui/controls/Button';
import { Section } from '../../ui/controls/Section';
import { useKivoOn } from '../../ui/guide/persona';
import { Row } from '../../ui/layout/Row';
import { isSaved } from '../../ui/plan/is-saved';
import { Label } from '../../ui/text/Label';

/** Who wants to lift but has nothing to lift is better off with another style. */
export function CalisthenicsTip() {
  const { text } = useDisplay();
  const { update } = useAppActions();
  // Without Kivo the text has the row to itself.
  const isKivoOn = useKivoOn();
  const takeUp = () => {
    const now = new Date().toISOString();
    // The patch is made from the profile that the updater receives, not from a rendered one, so it
    // fits the very state that it is merged into.
    isSaved(
      update((state) => withProfilePatch(state, trainingStylePatch(state.profile, 'calisthenics', now))),
    );
  };
  return (
    <Section>
      <Row>
        {isKivoOn && <LitMascot mood="idle" size={64} interactive={false} animated={false} />}
        <Label style={{ flex: 1 }}>
          {text(
            'من غير أجهزة؟ في الكالستنكس (تمارين بوزن جسمك) تقدّمك بيبان أكتر.',
            'No equipment? Calisthenics (bodyweight training) shows your progress more clearly.',
          )}
        </Label>
      </Row>
      <Button secondary title={text('جرّب الكالستنكس', 'Try calisthenics')} onPress={takeUp} />
    </Section>
  );
}
