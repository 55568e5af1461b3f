/*
 * Lists exercises from the catalogue by typed text and filters, leaving out those already in the
 * plan. The query is kept here, while the filters belong to the parent and the parent also draws
 * each row. Search, filters and plan narrow the list first, then harmlessFirst orders it, and only
 * then is it cut to length, so the cut drops the end of the final order.
 */
import { EXERCISES, type ExerciseRecord, searchExercises } from '@velmo/exercise-catalog';
import { isEquipmentEligible, mainMuscle, type SessionPlan } from '@velmo/training-engine';
import { Fragment, type ReactNode, useMemo, useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { type ExerciseFilters, filterExercises } from '../../domain/training/exercises/exercise-filters';
import { trainedDoubles } from '../../domain/training/exercises/trained-doubles';
import { harmlessFirst } from '../../domain/training/plans/spared-day';
import { useAppActions, useAppState } from '../../store/app-context';
import { SearchField } from '../list/SearchField';
import { Label } from '../text/Label';
import { ExerciseFilterChips } from './ExerciseFilterChips';

const MOST_RESULTS = 30;

export type ExerciseFinderProps = {
  readonly plan: SessionPlan;
  /** Until something is typed, what trains the main muscle of this exercise comes first. */
  readonly like?: ExerciseRecord | undefined;
  readonly filters: ExerciseFilters;
  readonly onFilter: (filters: ExerciseFilters) => void;
  /**
   * The finder only adds the key around what this returns.
   */
  readonly rowOf: (exercise: ExerciseRecord) => ReactNode;
};

/** Finds an exercise that a workout doesn't have yet. */
export function ExerciseFinder({ plan, like, filters, onFilter, rowOf }: ExerciseFinderProps) {
  const { text } = useDisplay();
  const [query, setQuery] = useState('');
  // Taken once on mounting; a fresh time on each render would make the memo below run every time.
  const [now] = useState(() => new Date().toISOString());
  const { current } = useAppActions();
  const equipment = useAppState((state) => state.equipment);
  const found = useMemo(() => {
    const planned = new Set(plan.blocks.map(({ exerciseId }) => exerciseId));
    const matching = searchExercises(query, EXERCISES, trainedDoubles(current().sets));
    const all = filterExercises(matching, filters).filter(({ id }) => !planned.has(id));
    const others = harmlessFirst(all, query, current(), now);
    // Typed text searches beyond the equipment at hand, so the steps below are skipped.
    if (query.trim() !== '') return others.slice(0, MOST_RESULTS);
    // Who names nothing sees first what can be done here.
    const here = others.filter((exercise) => isEquipmentEligible(exercise, equipment));
    // Stays undefined without an exercise to compare, and then near is empty.
    const muscle = like && mainMuscle(like);
    const near = here.filter((exercise) => muscle !== undefined && mainMuscle(exercise) === muscle);
    // The Set keeps the first place of each exercise and drops repeats. With 3 near ones among 10
    // that can be done here, those 3 lead, the other 7 follow, and up to 20 of the rest fill the
    // list to 30.
    return [...new Set([...near, ...here.slice(0, MOST_RESULTS), ...others])].slice(0, MOST_RESULTS);
  }, [plan, like, query, filters, equipment, current, now]);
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
          <Fragment key={exercise.id}>{rowOf(exercise)}</Fragment>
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
