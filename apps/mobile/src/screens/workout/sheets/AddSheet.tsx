/*
 * Lets the user search for an exercise and tap it to add it to the live workout. The props go
 * straight through to the finder, which calls back for the content of a row; the row works out the
 * block that the exercise would get and shows its summary. A tap adds the exercise first and
 * scrolls to its card after that.
 */
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { type SessionPlan, takesExternalLoad } from '@velmo/training-engine';
import { useMemo, useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import type { ExerciseFilters } from '../../../domain/training/exercises/exercise-filters';
import { blockForAddedExercise } from '../../../domain/training/plans/added-exercise';
import { blockSummary } from '../../../domain/training/session-plan/block-summary';
import { useAppActions, useAppState } from '../../../store/app-context';
import { ExerciseFinder } from '../../../ui/exercise-filters/ExerciseFinder';
import { ExerciseRow } from '../../../ui/plan/ExerciseRow';
import { useLiveWorkout } from '../live-workout';

export type AddSheetProps = {
  readonly plan: SessionPlan;
  /** They stay for the next exercise that is added. */
  readonly filters: ExerciseFilters;
  readonly onFilter: (filters: ExerciseFilters) => void;
};

/** Finds an exercise for the workout, with the load and reps that it would begin with. */
export function AddSheet(props: AddSheetProps) {
  // Taken once, when the sheet mounts: the rows share one moment, and a re-render doesn't undo the
  // memo in Result with a new string.
  const [now] = useState(() => new Date().toISOString());
  return <ExerciseFinder {...props} rowOf={(exercise) => <Result exercise={exercise} now={now} />} />;
}

function Result({ exercise, now }: { readonly exercise: ExerciseRecord; readonly now: string }) {
  const { locale, name, text } = useDisplay();
  const { current } = useAppActions();
  const unit = useAppState((state) => state.unit);
  const { actions, scroll } = useLiveWorkout();
  // The memo depends on the exercise, the time and the current function, so a change of unit
  // redraws the subtitle without working out the block again.
  const { block, suggestion } = useMemo(
    () => blockForAddedExercise(current(), exercise.id, now),
    [current, exercise, now],
  );
  // Without a suggestion or an external load this is falsy, and filter(Boolean) below drops it, so
  // no stray bullet is left in the subtitle.
  const source = suggestion && takesExternalLoad(exercise) && name(suggestion.label);
  return (
    <ExerciseRow
      exerciseId={exercise.id}
      subtitle={[blockSummary(block, text, locale, unit), source].filter(Boolean).join(' • ')}
      onPress={async () => {
        // Awaited before the scroll, which needs the card of the exercise that is being added.
        await actions.addExercise(exercise.id);
        scroll.showCard(exercise.id);
      }}
    />
  );
}
