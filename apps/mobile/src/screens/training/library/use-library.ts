import { useDeferredValue, useMemo, useState } from 'react';
import { type ExerciseFilters, hasFilters } from '../../../domain/training/exercises/exercise-filters';
import { libraryExercises } from '../../../domain/training/exercises/library-exercises';
import { trainedDoubles } from '../../../domain/training/exercises/trained-doubles';
import { useAppState } from '../../../store/app-context';

const ROWS_AT_ONCE = 20;

/** Only exercises with pictures, those with Arabic texts of their own, those for which all is there. */
const AT_FIRST = { isPictured: true, isCore: true, isMine: false };
const ALL_OFF = { isPictured: false, isCore: false, isMine: false };

/** What is searched in the library, and what is found. Each change begins with the first rows again. */
export function useLibrary() {
  const availability = useAppState(({ equipment }) => equipment.availability);
  const trainedIds = useAppState(({ sets }) => trainedDoubles(sets));
  const [query, setQuery] = useState('');
  const [switches, setSwitches] = useState(AT_FIRST);
  const [filters, setFilters] = useState<ExerciseFilters>({});
  const [rowCount, setRowCount] = useState(ROWS_AT_ONCE);

  // The typed letter shows before the rows do.
  const searched = useDeferredValue(query);
  const { isPictured, isCore, isMine } = switches;
  const present = isMine ? availability : undefined;
  const found = useMemo(
    () =>
      libraryExercises({ query: searched, filters, isPictured, isCore, availability: present, trainedIds }),
    [searched, filters, isPictured, isCore, present, trainedIds],
  );
  const rows = useMemo(() => found.slice(0, rowCount), [found, rowCount]);

  const narrow = (next: ExerciseFilters) => {
    setFilters(next);
    setRowCount(ROWS_AT_ONCE);
  };
  return {
    query,
    search: (next: string) => {
      setQuery(next);
      setRowCount(ROWS_AT_ONCE);
    },
    switches,
    flip: (key: keyof typeof switches) => {
      setSwitches((now) => ({ ...now, [key]: !now[key] }));
      setRowCount(ROWS_AT_ONCE);
    },
    filters,
    narrow,
    isNarrowed: hasFilters(filters) || isPictured || isCore || isMine,
    clearAll: () => {
      narrow({});
      setSwitches(ALL_OFF);
    },
    found,
    rows,
    /** Nothing once all are shown. */
    showMore: found.length > rowCount ? () => setRowCount((count) => count + ROWS_AT_ONCE) : undefined,
  };
}
