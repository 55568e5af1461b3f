import type { CareArea } from '@velmo/contracts';
import { CARE_PROGRAMS, type CareStage } from '@velmo/training-engine';
import { useLocaleText } from '../../../ui/guide/use-locale-text';
import { StageSteps } from '../../../ui/steps/StageSteps';

export type StageStepperProps = { readonly area: CareArea; readonly stage: CareStage };

/** Where an area stands. */
export function StageStepper({ area, stage }: StageStepperProps) {
  const shown = useLocaleText();
  const { stages } = CARE_PROGRAMS[area];
  return (
    <StageSteps
      titles={[stages[1], stages[2], stages[3]].map(({ title }) => shown(title))}
      index={stage - 1}
    />
  );
}
