import type { PlanDecision } from '@velmo/training-engine';
import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { activeWorkout } from '../../../domain/basics/log/active-workout';
import { plannerInputForState } from '../../../domain/training/plans/planner-input';
import { adaptRoutine } from '../../../domain/training/routines/routine-plan';
import { planWithTrainingModes } from '../../../domain/training/session-plan/ramadan-plan';
import type { Routine } from '../../../state/records/routine';
import { useAppActions } from '../../../store/app-context';
import { Section } from '../../../ui/controls/Section';
import { openPath } from '../../../ui/open-path';
import { Sheet } from '../../../ui/page/Sheet';
import { Plan } from '../../../ui/plan/Plan';
import { useStartWorkout } from '../../../ui/plan/use-start-workout';
import { Label } from '../../../ui/text/Label';

export type RoutineReviewSheetProps = {
  readonly routine: Routine;
  readonly visible: boolean;
  readonly onClose: () => void;
};

/** A routine as it is today, ready to start. */
export function RoutineReviewSheet({ routine, visible, onClose }: RoutineReviewSheetProps) {
  const { text } = useDisplay();
  const { current } = useAppActions();
  const startWorkout = useStartWorkout();
  const todays = (): PlanDecision => {
    const [state, now] = [current(), new Date().toISOString()];
    const decision = adaptRoutine(routine, plannerInputForState(state, now));
    if (decision.kind !== 'workout') return decision;
    return { ...decision, plan: planWithTrainingModes(decision.plan, state, now) };
  };
  const [decision, setDecision] = useState<PlanDecision>();
  const [wasVisible, setWasVisible] = useState(false);
  if (visible !== wasVisible) {
    setWasVisible(visible);
    if (visible) setDecision(todays());
  }
  const start = async () => {
    if (activeWorkout(current())) {
      onClose();
      return openPath('/workout');
    }
    const latest = todays();
    setDecision(latest);
    if (latest.kind !== 'workout') return;
    await startWorkout(latest.plan);
    if (activeWorkout(current())) onClose();
  };
  return (
    <Sheet visible={visible} title={text('روتينك النهارده', 'Your routine for today')} onClose={onClose}>
      {decision?.kind === 'workout' && (
        <Section tone="raised" style={{ padding: 14 }}>
          <Label size={14}>
            {decision.plan.ramadanDemand === 'lighter'
              ? text(
                  'روتينك بمجموعات أقل عشان الصيام، وبأوزان آخر مرة.',
                  "Your routine with the weights from last time, and fewer sets because you're fasting.",
                )
              : text(
                  'ده روتينك زي ما حفظته، بأوزان آخر مرة.',
                  'This is your routine as you saved it, with the weights from last time.',
                )}
          </Label>
        </Section>
      )}
      {decision && <Plan decision={decision} onStart={start} />}
    </Sheet>
  );
}
