import type { SessionPlan } from '@velmo/training-engine';
import { useDisplay } from '../../display/display-context';
import { activeWorkout } from '../../domain/basics/log/active-workout';
import { routineFromPlan, withRoutine } from '../../domain/training/routines/routine';
import { uuid } from '../../state/uuid';
import { useAppActions, useAppState } from '../../store/app-context';
import { Button } from '../../ui/controls/Button';
import { IconButton } from '../../ui/controls/IconButton';
import { Row } from '../../ui/layout/Row';
import { openInPlace, openPath } from '../../ui/open-path';
import { isSaved } from '../../ui/plan/is-saved';
import { useStartWorkout } from '../../ui/plan/use-start-workout';

/** Starts the workout as it stands, or keeps it. */
export function StartDock({ plan }: { readonly plan: SessionPlan }) {
  const { name, text } = useDisplay();
  const { update } = useAppActions();
  const isTraining = useAppState((state) => activeWorkout(state) !== undefined);
  const startWorkout = useStartWorkout({ inPlace: true });
  const keep = async () => {
    const routine = routineFromPlan(plan, uuid(), name(plan.title), new Date().toISOString());
    const isDone = await isSaved(update((state) => withRoutine(state, routine)));
    if (isDone) openPath('/routines', { id: routine.id });
  };
  return (
    <Row>
      <IconButton
        filled
        name="bookmark-outline"
        label={text('احفظه في روتيناتك', 'Save as routine')}
        onPress={keep}
      />
      <Button
        icon="play"
        title={isTraining ? text('كمّل تمرينك', 'Resume workout') : text('ابدأ التمرين', 'Start workout')}
        style={{ flex: 1 }}
        onPress={() => (isTraining ? openInPlace('/workout') : startWorkout(plan))}
      />
    </Row>
  );
}
