/*
 * Searches the exercise catalogue and adds the tapped result to the routine being edited. Typing
 * updates the field at once, while the search follows with a deferred copy of the query. Its
 * results are then stripped of what the routine already has and cut to a short list. At the block
 * limit a notice takes the place of both field and results.
 */
import { EXERCISES, searchExercises } from '@velmo/exercise-catalog';
import { useDeferredValue, useMemo, useState } from 'react';
import { useDisplay } from '../../../../display/display-context';
import { trainedDoubles } from '../../../../domain/training/exercises/trained-doubles';
import { harmlessFirst } from '../../../../domain/training/plans/spared-day';
import { MAX_BLOCKS } from '../../../../domain/training/routines/routine';
import { withExercise } from '../../../../domain/training/routines/routine-editing';
import { useAppActions } from '../../../../store/app-context';
import { SectionTitle } from '../../../../ui/controls/SectionTitle';
import { Icon } from '../../../../ui/icon/Icon';
import { SearchField } from '../../../../ui/list/SearchField';
import { ExerciseRow } from '../../../../ui/plan/ExerciseRow';
import { Label } from '../../../../ui/text/Label';
import type { RoutinePartProps } from './RoutineBasics';

const MOST_FOUND = 15;

/** Finds exercises that a routine doesn't have yet. */
export function AddExercise({ routine, onChange }: RoutinePartProps) {
  const { text } = useDisplay();
  const { current } = useAppActions();
  const [query, setQuery] = useState('');
  const searched = useDeferredValue(query);
  // `current()` reads the state without subscribing to it, so newly logged sets count from the
  // next search on. Adding an exercise changes only `routine`, so the search isn't run again for
  // it.
  const matching = useMemo(() => {
    const state = current();
    const all = searchExercises(searched, EXERCISES, trainedDoubles(state.sets));
    return harmlessFirst(all, searched, state, new Date().toISOString());
  }, [searched, current]);
  const chosen = new Set(routine.blocks.map(({ exerciseId }) => exerciseId));
  // Chosen exercises go before the cut, so they take no places: of 20 matches with 3 already
  // chosen, 15 of the other 17 are shown.
  const found = matching.filter(({ id }) => !chosen.has(id)).slice(0, MOST_FOUND);
  const placeholder = text('دوّر على تمرين', 'Search exercises');
  const add = (exerciseId: string) =>
    onChange((draft) => withExercise(draft, exerciseId, current().profile, new Date().toISOString()));
  return (
    <>
      <SectionTitle size={19} title={text('ضيف تمرين', 'Add an exercise')} />
      {routine.blocks.length >= MAX_BLOCKS ? (
        <Label subtle>{text('وصلت للحد: ١٢ تمرين.', "You've reached the 12-exercise limit.")}</Label>
      ) : (
        <>
          <SearchField label={placeholder} placeholder={placeholder} value={query} onChange={setQuery} />
          {found.map(({ id }) => (
            <ExerciseRow
              key={id}
              exerciseId={id}
              trailing={<Icon name="add-circle" size={24} />}
              onPress={() => add(id)}
            />
          ))}
        </>
      )}
    </>
  );
}
