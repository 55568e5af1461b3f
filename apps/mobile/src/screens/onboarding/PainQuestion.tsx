import { useDisplay } from '../../display/display-context';
import { withPain } from '../../domain/guide/onboarding/pain';
import { saysPain } from '../../domain/training/care/told-pain';
import { useAppActions, useAppState } from '../../store/app-context';
import { OptionChip } from '../../ui/controls/OptionChip';
import { RadioGroup } from '../../ui/controls/RadioGroup';
import { Row } from '../../ui/layout/Row';
import { isSaved } from '../../ui/plan/is-saved';
import { Label } from '../../ui/text/Label';
import { PainPlaces } from './PainPlaces';

export type PainQuestionProps = {
  /** Until then neither answer is chosen: a "no" that stood there already would be passed over. */
  readonly isAnswered: boolean;
  readonly onNone: () => void;
  /** The coach has an answer to that, at the top of the page. */
  readonly onPain: () => void;
};

/** The answer is kept at once, so that no plan forgets it. */
export function PainQuestion({ isAnswered, onNone, onPain }: PainQuestionProps) {
  const { text } = useDisplay();
  const { update } = useAppActions();
  const hasPain = useAppState((state) => saysPain(state, new Date().toISOString()));
  const question = text('فيه ألم أو إصابة دلوقتي؟', 'Any pain or injury right now?');
  const answer = async (pain: boolean) => {
    const isKept = await isSaved(update((state) => withPain(state, pain, new Date().toISOString())));
    if (isKept) (pain ? onPain : onNone)();
  };
  return (
    <RadioGroup label={question}>
      <Label weight="semibold">{question}</Label>
      <Row style={{ gap: 10 }}>
        <OptionChip
          flex
          title={text('لأ', 'No')}
          selected={isAnswered && !hasPain}
          onPress={() => answer(false)}
        />
        <OptionChip flex title={text('أيوه', 'Yes')} selected={hasPain} onPress={() => answer(true)} />
      </Row>
      {hasPain && <PainPlaces />}
      <Label subtle size={13}>
        {text(
          'عندك مشكلة في القلب أو ضغط عالي، أو عملت عملية من قريب؟ اسأل دكتورك قبل أول تمرين.',
          'Do you have a heart condition or high blood pressure, or have you had an operation lately? If so, ask your doctor before your first workout.',
        )}
      </Label>
    </RadioGroup>
  );
}
