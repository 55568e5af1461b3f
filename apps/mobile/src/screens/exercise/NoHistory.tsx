import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { type Href, router } from 'expo-router';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { activeWorkout } from '../../domain/basics/log/active-workout';
import { withAddedExercise } from '../../domain/workout/live/change-exercise';
import { uuid } from '../../state/uuid';
import { useAppActions, useAppState } from '../../store/app-context';
import { Notice } from '../../ui/controls/Notice';
import { EmptyState } from '../../ui/guide/EmptyState';
import { isSaved } from '../../ui/plan/is-saved';
import { track } from '../../ui/telemetry';

/** Nothing is logged yet. During a workout the exercise can join it. */
export function NoHistory({ exercise: { id } }: { readonly exercise: ExerciseRecord }) {
  const { text } = useDisplay();
  const { update } = useAppActions();
  const [hasFailed, setFailed] = useState(false);
  const joinable = useAppState((state) => {
    const session = activeWorkout(state);
    return session?.plan.blocks.some(({ exerciseId }) => exerciseId === id) ? undefined : session?.id;
  });
  const add = async () => {
    const moment = { now: new Date().toISOString(), newId: uuid };
    setFailed(false);
    const change = update((state) =>
      // The workout may have ended since.
      activeWorkout(state)?.id === joinable ? withAddedExercise(state, id, moment) : state,
    );
    if (!(await isSaved(change))) return setFailed(true);
    track('exercise_added', { exercise: id });
    router.dismissTo('/workout' as Href);
  };
  return (
    <View style={{ gap: 12 }}>
      <EmptyState
        mood="idle"
        icon="stats-chart"
        body={text(
          'سجّل الحركة دي في تمرين، وأرقامك هتظهر هنا',
          'Log this exercise in a workout and your numbers will show here',
        )}
        primary={text('ضيفها لتمرين النهارده', "Add it to today's workout")}
        onPrimary={joinable === undefined ? undefined : add}
      />
      {hasFailed && (
        <Notice
          tone="error"
          text={text(
            'الحركة ما اتضافتش. جرّب تاني من صفحة التمرين.',
            "Couldn't add the exercise. Try again from the workout page.",
          )}
        />
      )}
    </View>
  );
}
