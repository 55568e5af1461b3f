/*
 * Shows at most one thing under the weights: word that the fitness check is done, an offer of that
 * check, or a link to care mode. Which one follows from the order of the returns, since each
 * relies on what the earlier ones have ruled out.
 */
import { useDisplay } from '../../display/display-context';
import { isPregnant } from '../../domain/person/body/pregnancy';
import { saysPain } from '../../domain/training/care/told-pain';
import { useAppState } from '../../store/app-context';
import { Button } from '../../ui/controls/Button';
import { Notice } from '../../ui/controls/Notice';
import { TextLink } from '../../ui/controls/TextLink';
import { linkTo } from '../../ui/open-path';

export type WithoutWeightsProps = {
  /** The fitness check has been done here. */
  readonly isChecked: boolean;
  readonly onFitnessCheck: () => void;
};

/** Another way to a start that fits. Nobody in pain or in a pregnancy is sent to a test. */
export function WithoutWeights({ isChecked, onFitnessCheck }: WithoutWeightsProps) {
  const { text } = useDisplay();
  const hasPain = useAppState((state) => saysPain(state, new Date().toISOString()));
  const mayNotTest = useAppState(isPregnant);
  const isNew = useAppState(({ profile }) => profile.experience === 'beginner');
  // Comes before the rules on pain and pregnancy, so a finished check is confirmed whatever else
  // holds.
  if (isChecked) {
    return (
      <Notice
        tone="success"
        text={text(
          'النتيجة اتحفظت، وأوزان البداية محسوبة منها.',
          'Saved. Your starting weights are based on this result.',
        )}
      />
    );
  }
  // Pregnancy hides the care link too, even with pain. Whoever gets past this line is a beginner,
  // in pain, or both, so without pain only beginners are left, and a beginner in pain gets the
  // link instead of the test.
  if (mayNotTest || !(isNew || hasPain)) return null;
  if (!hasPain) {
    return (
      <Button
        secondary
        title={text(
          'أول مرة حديد؟ اعمل اختبار لياقة سريع (٣ دقايق)',
          'New to weights? Do a quick fitness check instead (3 minutes)',
        )}
        onPress={onFitnessCheck}
      />
    );
  }
  return (
    <TextLink
      title={text(
        'عندك ألم؟ جرّب وضع العناية بدل الاختبار.',
        'In pain? Try Care mode instead of the fitness check.',
      )}
      onPress={linkTo('/care')}
    />
  );
}
