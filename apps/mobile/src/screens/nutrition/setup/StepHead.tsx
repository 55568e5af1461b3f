/*
 * Heads a step with the progress bar, the question and the reason for it, both texts looked up by
 * the step's id. A flow of a single step gets no bar, and a step without a `why` no reason.
 */
import { View } from 'react-native';
import type { SetupStep } from '../../../domain/nutrition/setup/setup-form';
import { LadderStepBar } from '../../../ui/steps/LadderStepBar';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { ThinkingHead } from '../ThinkingHead';
import { useSetupSteps } from './use-setup-steps';

type StepHeadProps = {
  readonly step: SetupStep;
  /** Of the steps, the current one included. */
  readonly done: number;
  readonly total: number;
  readonly label: string;
};

/** How far the user is, what is asked now and why. */
export function StepHead({ step, done, total, label }: StepHeadProps) {
  const filled = useFilledText();
  // `done` counts from one but the bar is given a position from zero: step 3 is passed as 2.
  const { title, why } = useSetupSteps()[step];
  return (
    <View style={{ gap: 14 }}>
      {total > 1 && <LadderStepBar total={total} current={done - 1} label={label} />}
      <ThinkingHead
        icon="restaurant"
        title={title}
        sub={why && filled('ليه بنسأل؟ {reason}', 'Why do we ask? {reason}', { reason: why })}
      />
    </View>
  );
}
