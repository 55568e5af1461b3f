import type { CareArea, CareMode } from '@velmo/contracts';
import { useRef } from 'react';
import type { ScrollView } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { CARE_SETUP_STEPS, type CareSetupStep } from '../../../domain/training/care/care-setup';
import { Button } from '../../../ui/controls/Button';
import { goBack } from '../../../ui/open-path';
import { useBackButton } from '../../../ui/use-back-button';
import { CarePage } from '../CarePage';
import { PauseNotice } from '../PauseNotice';
import { AreasDock, AreasStep } from './AreasStep';
import { PlanStep } from './PlanStep';
import { SignsDock, SignsStep } from './SignsStep';
import { StepBar } from './StepBar';
import { useCareSetup } from './use-care-setup';

export type CareSetupProps = {
  /** As stored, also while it is switched off. */
  readonly existing: CareMode | undefined;
  readonly startAt: CareSetupStep;
  /** Only the questions about warning signs are asked: all else stays as it was chosen. */
  readonly isRescreen?: boolean | undefined;
  /** Told where it was opened from. */
  readonly hurting?: CareArea[];
  /** The user has chosen care and no other training. */
  readonly isAlone: boolean;
  /** It is saved. */
  readonly onDone: () => void;
  /** Absent where nothing lies behind the set-up. */
  readonly onCancel?: (() => void) | undefined;
};

/** Asks for warning signs first, then what care mode should look after and how. */
export function CareSetup({
  existing,
  startAt,
  isRescreen = false,
  hurting,
  isAlone,
  onDone,
  onCancel,
}: CareSetupProps) {
  const { text } = useDisplay();
  const scroller = useRef<ScrollView>(null);
  const setup = useCareSetup({ existing, startAt, isRescreen, hurting, onDone });
  const { goTo, step, wasStopped } = setup;

  const steps = CARE_SETUP_STEPS.filter((each) => each !== 'areas' || !isRescreen);
  const previous = steps[steps.indexOf(step) - 1];
  const leave = onCancel ?? (() => goBack('/training'));
  const goBackOne = () => (previous ? goTo(previous) : leave());
  useBackButton(previous !== undefined || onCancel !== undefined, goBackOne);
  return (
    <CarePage
      isSetup
      contentKey={step}
      scrollerRef={scroller}
      // Who comes with what hurts has just read it.
      subtitle={
        step === 'signs' && !setup.skipsAreas
          ? text(
              'تمارين هادية للمفاصل والضهر والقوام، ولكبار السن',
              'Gentle exercise for your joints, back and posture, and for older adults',
            )
          : undefined
      }
      onBack={goBackOne}
      dock={
        (step === 'signs' && <SignsDock setup={setup} scroller={scroller} />) ||
        (step === 'areas' && <AreasDock setup={setup} />)
      }
      foot={onCancel && <Button variant="ghost" title={text('إلغاء', 'Cancel')} onPress={onCancel} />}
    >
      <StepBar step={step} skipsAreas={setup.skipsAreas} />
      {step === 'signs' && (
        <>
          {wasStopped && !onCancel && <PauseNotice />}
          <SignsStep setup={setup} scroller={scroller} />
        </>
      )}
      {step === 'areas' && <AreasStep setup={setup} isFirst={!existing?.enabled} />}
      {step === 'plan' && (
        <PlanStep
          setup={setup}
          scroller={scroller}
          isAlone={isAlone}
          isFirst={!existing?.enabled}
          canLeaveOff={wasStopped && !onCancel}
        />
      )}
    </CarePage>
  );
}
