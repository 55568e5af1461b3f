import { careScreeningResult } from '@velmo/training-engine';
import type { RefObject } from 'react';
import type { ScrollView } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { forbidsTraining, GENERAL_SIGNS, isAnswered } from '../../../domain/training/care/care-setup';
import { accountNeeded } from '../../../domain/training/plans/plan-needed';
import { useAppState } from '../../../store/app-context';
import { LitMascot } from '../../../ui/coach/LitMascot';
import { Section } from '../../../ui/controls/Section';
import { ToggleRow } from '../../../ui/controls/ToggleRow';
import { useKivoOn } from '../../../ui/guide/persona';
import { Row } from '../../../ui/layout/Row';
import { StepFooter } from '../../../ui/steps/StepFooter';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';
import { useReducedMotion } from '../../../ui/use-reduced-motion';
import { DisclaimerLine } from '../Disclaimer';
import { SignRows } from './SignRows';
import { StepHead } from './StepHead';
import type { CareSetupState } from './use-care-setup';
import { Verdict } from './Verdict';

export type SetupStepProps = {
  readonly setup: CareSetupState;
  readonly scroller: RefObject<ScrollView | null>;
};

/** Who must see a doctor first learns it here. */
export function SignsStep({ setup, scroller }: SetupStepProps) {
  const { text } = useDisplay();
  const { signs } = setup;
  return (
    <>
      {/* He doesn't smile beside a symptom. */}
      <Welcome hasCoach={!setup.wasStopped} />
      <StepHead
        title={text('قبل أي حاجة', 'Before anything else')}
        hint={text(
          'لو عندك حاجة من دول، لازم دكتور يشوفك قبل ما تبدأ.',
          'If you have any of these, a doctor needs to see you before you start.',
        )}
      />
      <SignRows setup={setup} of="general" signs={GENERAL_SIGNS} />
      <Verdict marked={signs.general} scroller={scroller} />
      {!setup.isRescreen && <Agreement setup={setup} />}
    </>
  );
}

/** It stays in sight, and leads to what is still to be answered below. */
export function SignsDock({
  setup: { isAgreed, leaveSigns, needsAccount, signs },
  scroller,
}: SetupStepProps) {
  const { name, text } = useDisplay();
  const reducedMotion = useReducedMotion();
  const account = useAppState(accountNeeded);
  const isStopped = forbidsTraining(careScreeningResult(signs.general));
  const isTold = isAnswered(signs, 'general');
  const missing = isTold
    ? text('علّم على «فاهم وموافق» الأول.', 'Tick “I understand and agree” first.')
    : text('علّم على اللي عندك، أو على «ولا حاجة من دول».', 'Tick what applies to you, or “None of these”.');
  const accountNote = needsAccount ? name(account.title) : undefined;
  const isReady = isTold && isAgreed;
  const showRest = () => scroller.current?.scrollToEnd({ animated: !reducedMotion });
  return (
    <StepFooter
      title={text('التالي', 'Next')}
      disabled={isStopped}
      note={isReady || isStopped ? accountNote : missing}
      onPress={isReady ? leaveSigns : showRest}
    />
  );
}

function Welcome({ hasCoach }: { readonly hasCoach: boolean }) {
  const { text } = useDisplay();
  const isKivoOn = useKivoOn();
  return (
    <Row>
      {isKivoOn && hasCoach && <LitMascot mood="idle" size={72} interactive={false} animated={false} />}
      <Label size={17} weight="medium" style={{ flex: 1 }}>
        {text('هنبدأ على الهادي. الأول كام سؤال.', "We'll go gently. A few questions first.")}
      </Label>
    </Row>
  );
}

function Agreement({ setup: { isAgreed, setIsAgreed } }: Pick<SetupStepProps, 'setup'>) {
  const { text } = useDisplay();
  const { primary } = useTheme();
  return (
    <Section>
      <Label size={15}>
        {text(
          'دي تمارين عامة خفيفة على مراحل (تهدئة، تحكّم، تقوية). بنسألك عن الألم قبل كل جلسة وبعدها. لو دكتور أو أخصائي علاج طبيعي ادّاك تمارين، اعملها هي الأول.',
          'These are general, gentle exercises in stages (calm, control, strength). We ask about pain before and after every session. If your doctor or physiotherapist gave you exercises, do those first.',
        )}
      </Label>
      <ToggleRow
        icon="document-text"
        color={primary}
        title={text(
          'فاهم وموافق: هتمرن على مسؤوليتي، وهوقّف التمرين لو الألم زاد',
          'I understand and agree: I train at my own risk, and stop if the pain gets worse',
        )}
        value={isAgreed}
        onValueChange={setIsAgreed}
      />
      <DisclaimerLine />
    </Section>
  );
}
