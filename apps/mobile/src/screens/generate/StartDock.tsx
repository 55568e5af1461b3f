import type { LocalizedText } from '@velmo/contracts';
import type { SessionPlan } from '@velmo/training-engine';
import { useMemo, useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { activeWorkout } from '../../domain/basics/log/active-workout';
import { routineFromPlan } from '../../domain/training/routines/routine';
import { unsavedRoutineText, withSavedRoutine } from '../../domain/training/routines/routine-editing';
import { uuid } from '../../state/uuid';
import { useAppActions, useAppState } from '../../store/app-context';
import { Button } from '../../ui/controls/Button';
import { IconButton } from '../../ui/controls/IconButton';
import { Notice } from '../../ui/controls/Notice';
import { Row } from '../../ui/layout/Row';
import { openInPlace, openPath } from '../../ui/open-path';
import { useStartWorkout } from '../../ui/plan/use-start-workout';

/** Starts the workout as it stands, or keeps it. */
export function StartDock({ plan }: { readonly plan: SessionPlan }) {
  const { name, text } = useDisplay();
  const { current, update } = useAppActions();
  const isTraining = useAppState((state) => activeWorkout(state) !== undefined);
  const startWorkout = useStartWorkout({ inPlace: true });
  // Pressed again, the same workout opens the routine that it became.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each workout is a routine of its own
  const routineId = useMemo(uuid, [plan]);
  const [failure, setFailure] = useState<LocalizedText>();
  const keep = async () => {
    if (!current().routines?.some(({ id }) => id === routineId)) {
      const routine = routineFromPlan(plan, routineId, name(plan.title), new Date().toISOString());
      const fault = await update((state) => withSavedRoutine(state, routine)).then(
        () => undefined,
        unsavedRoutineText,
      );
      setFailure(fault);
      if (fault) return;
    }
    openPath('/routines', { id: routineId });
  };
  return (
    <View style={{ gap: 12 }}>
      {failure && <Notice tone="error" text={name(failure)} />}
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
    </View>
  );
}
