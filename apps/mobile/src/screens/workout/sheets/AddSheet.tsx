import { EXERCISES, type ExerciseRecord, searchExercises } from '@velmo/exercise-catalog';
import { isEquipmentEligible, type SessionPlan, takesExternalLoad } from '@velmo/training-engine';
import { useMemo, useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { type ExerciseFilters, filterExercises } from '../../../domain/training/exercises/exercise-filters';
import { trainedDoubles } from '../../../domain/training/exercises/trained-doubles';
import { harmlessFirst } from '../../../domain/training/plans/spared-day';
import { blockSummary } from '../../../domain/training/session-plan/block-summary';
import { blockForAddedExercise } from '../../../domain/workout/live/plan-edits';
import { useAppActions, useAppState } from '../../../store/app-context';
import { ExerciseFilterChips } from '../../../ui/exercise-filters/ExerciseFilterChips';
import { SearchField } from '../../../ui/list/SearchField';
import { ExerciseRow } from '../../../ui/plan/ExerciseRow';
import { Label } from '../../../ui/text/Label';
import { useLiveWorkout } from '../live-workout';

const MOST_RESULTS = 30;

export type AddSheetProps = {
  readonly plan: SessionPlan;
  /** They stay for the next exercise that is added. */
  readonly filters: ExerciseFilters;
  readonly onFilter: (filters: ExerciseFilters) => void;
};

/** Finds an exercise for the workout, with the load and reps that it would begin with. */
export function AddSheet({ plan, filters, onFilter }: AddSheetProps) {
  const { text } = useDisplay();
  const [query, setQuery] = useState('');
  const [now] = useState(() => new Date().toISOString());
  const { current } = useAppActions();
  const equipment = useAppState((state) => state.equipment);
  const found = useMemo(() => {
    const planned = new Set(plan.blocks.map(({ exerciseId }) => exerciseId));
    const matching = searchExercises(query, EXERCISES, trainedDoubles(current().sets));
    const all = filterExercises(matching, filters).filter(({ id }) => !planned.has(id));
    const others = harmlessFirst(all, query, current(), now);
    if (query.trim() !== '') return others.slice(0, MOST_RESULTS);
    // Who names nothing sees first what can be done here.
    const here = others.filter((exercise) => isEquipmentEligible(exercise, equipment));
    return [...new Set([...here.slice(0, MOST_RESULTS), ...others])].slice(0, MOST_RESULTS);
  }, [plan, query, filters, equipment, current, now]);
  return (
    <>
      <SearchField
        autoFocus
        label={text('دوّر على تمرين', 'Search exercises')}
        placeholder={text('دوّر على: بنش، سكوات…', 'Search: bench, squat…')}
        value={query}
        onChange={setQuery}
        testID="workout.add-search"
      />
      <ExerciseFilterChips value={filters} onChange={onFilter} />
      <View style={{ gap: 8 }}>
        {found.map((exercise) => (
          <Result key={exercise.id} exercise={exercise} now={now} />
        ))}
        {found.length === 0 && (
          <Label subtle>
            {text('مفيش تمارين بالبحث والفلاتر دي.', 'No exercises match your search and filters.')}
          </Label>
        )}
      </View>
    </>
  );
}

function Result({ exercise, now }: { readonly exercise: ExerciseRecord; readonly now: string }) {
  const { locale, name, text } = useDisplay();
  const { current } = useAppActions();
  const unit = useAppState((state) => state.unit);
  const { actions, scroll } = useLiveWorkout();
  const { block, suggestion } = useMemo(
    () => blockForAddedExercise(current(), exercise.id, now),
    [current, exercise, now],
  );
  const source = suggestion && takesExternalLoad(exercise) && name(suggestion.label);
  return (
    <ExerciseRow
      exerciseId={exercise.id}
      subtitle={[blockSummary(block, text, locale, unit), source].filter(Boolean).join(' • ')}
      onPress={async () => {
        await actions.addExercise(exercise.id);
        scroll.showCard(exercise.id);
      }}
    />
  );
}
