/*
 * Shows the offered replacements first and, after a press on the button, puts a search through the
 * other exercises in their place. Each search result works out its own swap for the block at
 * blockIndex, shows the dose to begin with, and hands over the changed plan when pressed. Nothing
 * is stored here: the parent decides what to do with that plan.
 */
import { type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import type { SessionPlan } from '@velmo/training-engine';
import { type ReactNode, useMemo, useState } from 'react';
import { useDisplay } from '../../display/display-context';
import type { ExerciseFilters } from '../../domain/training/exercises/exercise-filters';
import { swapForChosen } from '../../domain/training/plans/swaps';
import { blockSummary } from '../../domain/training/session-plan/block-summary';
import { blockToBegin } from '../../domain/workout/asked-dose';
import { useAppActions, useAppState } from '../../store/app-context';
import { Button } from '../controls/Button';
import { ExerciseRow } from '../plan/ExerciseRow';
import { ExerciseFinder } from './ExerciseFinder';

export type OtherExercisesProps = {
  readonly plan: SessionPlan;
  /** Of the exercise that makes room. */
  readonly blockIndex: number;
  /** Gets the plan with the new exercise in the old one's place. */
  readonly onChoose: (exerciseId: string, changed: SessionPlan) => void;
  /** Nothing but what is offered will do. */
  readonly isClosed?: boolean;
};

/** What is offered in the place of an exercise, and below it the way to any other one. */
export function OtherExercises({
  children,
  isClosed = false,
  ...choice
}: OtherExercisesProps & { readonly children: ReactNode }) {
  // The rest object also carries onChoose and goes on whole to each result.
  const { plan, blockIndex } = choice;
  const { text } = useDisplay();
  const [isOpen, setIsOpen] = useState(false);
  // Kept here and not in the finder, which gets them as props and reports each change.
  const [filters, setFilters] = useState<ExerciseFilters>({});
  // One time for all results, so that their memos hold between renders.
  const [now] = useState(() => new Date().toISOString());
  // Being closed wins over an opened search: if isClosed turns true later, the offers come back
  // without the button.
  if (!isOpen || isClosed) {
    return (
      <>
        {children}
        {!isClosed && (
          <Button
            secondary
            icon="search"
            title={text('دوّر على تمرين تاني', 'Search for another exercise')}
            onPress={() => setIsOpen(true)}
          />
        )}
      </>
    );
  }
  const like = exerciseById(plan.blocks[blockIndex]?.exerciseId ?? '');
  return (
    <ExerciseFinder
      plan={plan}
      like={like}
      filters={filters}
      onFilter={setFilters}
      rowOf={(exercise) => <Result {...{ ...choice, exercise, now }} />}
    />
  );
}

type ResultProps = OtherExercisesProps & { readonly exercise: ExerciseRecord; readonly now: string };

function Result({ plan, blockIndex, onChoose, exercise, now }: ResultProps) {
  const { locale, name, text } = useDisplay();
  const { current } = useAppActions();
  const unit = useAppState((state) => state.unit);
  // The swap is worked out for each row shown, so it is kept until the plan, place, exercise or
  // time changes.
  const swap = useMemo(
    () => swapForChosen(current(), { plan, blockIndex, exerciseId: exercise.id, now }),
    [current, plan, blockIndex, exercise, now],
  );
  // An exercise for which no swap comes back gets no row.
  if (!swap) return null;
  // Serves the subtitle alone; a press passes on swap.plan as it is.
  const asked = blockToBegin(swap.block, plan, current(), now);
  return (
    <ExerciseRow
      exerciseId={exercise.id}
      subtitle={[blockSummary(asked, text, locale, unit), swap.suggestion && name(swap.suggestion.label)]
        .filter(Boolean)
        .join(' • ')}
      onPress={() => onChoose(exercise.id, swap.plan)}
    />
  );
}
