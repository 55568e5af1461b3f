/*
 * Lets the user narrow a board to one exercise, or go back to all training. The choice itself
 * belongs to the caller and arrives as `exerciseId`; only the typed query is kept here. The
 * deferred query goes through the catalogue search, and a tap on a result reports its id through
 * `onChange`, while both chips of the upper row report undefined.
 */
import { exerciseById, searchExercises } from '@velmo/exercise-catalog';
import { useDeferredValue, useMemo, useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Chip } from '../../ui/controls/Chip';
import { Row } from '../../ui/layout/Row';
import { SearchField } from '../../ui/list/SearchField';
import { Label } from '../../ui/text/Label';

const MOST_FOUND = 8;

type ExerciseChoiceProps = {
  /** Without one all training counts. */
  readonly exerciseId: string | undefined;
  readonly onChange: (exerciseId: string | undefined) => void;
};

/** Chooses what the days of the board are counted of. */
export function ExerciseChoice({ exerciseId, onChange }: ExerciseChoiceProps) {
  const { name, text } = useDisplay();
  const [query, setQuery] = useState('');
  // Trimmed, so blanks alone count as no query, and a blank typed at the end doesn't start another
  // search.
  const searched = useDeferredValue(query).trim();
  const matching = useMemo(() => (searched === '' ? [] : searchExercises(searched)), [searched]);
  // The chosen exercise is taken out before the cut, so it doesn't use up a place: of ten matches
  // that include it, nine remain and eight are shown. The query stays after a choice, so the other
  // matches do too.
  const found = matching.filter(({ id }) => id !== exerciseId).slice(0, MOST_FOUND);
  const chosen = exerciseId === undefined ? undefined : exerciseById(exerciseId);
  const find = text('دوّر على تمرين', 'Find an exercise');
  return (
    <View style={{ gap: 10 }}>
      <Label weight="semibold" role="heading">
        {text('كل التمارين أو تمرين واحد', 'All exercises or one')}
      </Label>
      <Row wrap>
        <Chip
          title={text('كل التمارين', 'All exercises')}
          selected={!chosen}
          onPress={() => onChange(undefined)}
        />
        {chosen && <Chip selected title={name(chosen.name)} onPress={() => onChange(undefined)} />}
      </Row>
      <SearchField label={find} placeholder={find} value={query} onChange={setQuery} />
      {found.length > 0 && (
        <Row wrap>
          {found.map((exercise) => (
            <Chip key={exercise.id} title={name(exercise.name)} onPress={() => onChange(exercise.id)} />
          ))}
        </Row>
      )}
      {chosen && (
        <Label subtle size={13}>
          {text(
            'هنا بنعدّ الأيام اللي لعبت فيها التمرين ده، مش أقصى وزن.',
            'This score counts the days you did this exercise, not how much you lifted.',
          )}
        </Label>
      )}
    </View>
  );
}
