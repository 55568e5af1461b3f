/*
 * Shows the list components with sample content: a strip of chips, a loading state and the
 * exercise catalog as a long, searchable list. The search text is state in a hook that filters the
 * catalog and returns rows, search field and empty state as one set of props, which is spread onto
 * the page list. Typing in the field therefore comes round as new items for the same list.
 */
import { EXERCISES, type ExerciseRecord } from '@velmo/exercise-catalog';
import { useCallback, useMemo, useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Button } from '../controls/Button';
import { Chip } from '../controls/Chip';
import { ExerciseHeader } from '../exercise/ExerciseHeader';
import { PhoneFrame } from '../gallery/PhoneFrame';
import { Specimens } from '../gallery/Specimens';
import { useSample } from '../gallery/use-sample';
import { EmptyState } from '../guide/EmptyState';
import { Loading } from './Loading';
import { PageList } from './PageList';
import { SearchField } from './SearchField';
import { Strip } from './Strip';

export function ListGallery() {
  return (
    <>
      <Specimens name="Sideways">
        <Muscles />
      </Specimens>
      <Specimens name="On its way">
        <Loading hasPictures />
      </Specimens>
      <Specimens name="Long lists">
        <Exercises />
      </Specimens>
    </>
  );
}

function Exercises() {
  const sample = useSample();
  // The long list is mounted only once the button is pressed, and then stays.
  const [isShown, setIsShown] = useState(false);
  const exercises = useExercises();
  return (
    <View style={{ gap: 12 }}>
      <Button title={sample('Show all exercises', 'شوف كل التمارين')} onPress={() => setIsShown(true)} />
      {isShown && (
        <PhoneFrame height={800}>
          <PageList title={sample('Library', 'المكتبة')} {...exercises} />
        </PhoneFrame>
      )}
    </View>
  );
}

function Muscles() {
  const sample = useSample();
  // Place 4 is the fifth chip, so the strip has somewhere to scroll as soon as it is measured.
  const [chosen, setChosen] = useState(4);
  const muscles = [
    sample('Chest', 'صدر'),
    sample('Back', 'ضهر'),
    sample('Shoulders', 'كتف'),
    sample('Biceps', 'باي'),
    sample('Triceps', 'تراي'),
    sample('Legs', 'رجل'),
    sample('Glutes', 'مؤخرة'),
    sample('Core', 'بطن'),
  ];
  return (
    <Strip bleed={20} chosen={chosen} label={sample('Muscle', 'العضلة')}>
      {muscles.map((muscle, place) => (
        <Chip key={muscle} title={muscle} selected={place === chosen} onPress={() => setChosen(place)} />
      ))}
    </Strip>
  );
}

/** The whole catalog, which one can search. */
function useExercises() {
  const { name } = useDisplay();
  const sample = useSample();
  const [query, setQuery] = useState('');
  // `RowList` wants the very same array until something changes. An empty query hands over the
  // catalog itself, and a query without matches gives an empty array, which brings up `empty`.
  const items = useMemo(
    () => (query ? EXERCISES.filter((exercise) => name(exercise.name).includes(query)) : EXERCISES),
    [query, name],
  );
  // Kept the same while `name` is, since a new function makes the list draw all rows in sight
  // anew. Typing thus changes the items but not the function.
  const renderRow = useCallback(
    ({ id, name: pair }: ExerciseRecord) => (
      <ExerciseHeader exerciseId={id} title={name(pair)} subtitle={pair.en} />
    ),
    [name],
  );
  return {
    items,
    renderRow,
    // Besides naming rows, the ids of the first twelve items tell `RowList` whether a search has
    // brought up something new.
    keyOf: ({ id }: ExerciseRecord) => id,
    rowGap: 8,
    top: (
      <SearchField
        label={sample('Search the library', 'ابحث في المكتبة')}
        placeholder={sample('Search: bench, squat, row…', 'ابحث: بنش، سكوات، lat pulldown…')}
        value={query}
        onChange={setQuery}
      />
    ),
    empty: <EmptyState icon="search" title={sample('No results', 'مفيش نتايج')} />,
  };
}
