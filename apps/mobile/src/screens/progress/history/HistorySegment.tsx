import { useLocalSearchParams } from 'expo-router';
import { useDeferredValue, useMemo, useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { dayBegun } from '../../../domain/basics/log/day-begun';
import { EMPTY_STATES } from '../../../domain/guide/empty-states';
import { searchableHistory } from '../../../domain/progress/history/session-search';
import { type SessionSummary, sessionSummaries } from '../../../domain/progress/history/session-summaries';
import { useAppState } from '../../../store/app-context';
import { TextLink } from '../../../ui/controls/TextLink';
import { EmptyState } from '../../../ui/guide/EmptyState';
import { OneByOne } from '../../../ui/OneByOne';
import { linkTo } from '../../../ui/open-path';
import { Field } from '../../../ui/page/Field';
import { BroughtLog } from '../../../ui/workout/BroughtLog';
import { LateLogNote } from '../../../ui/workout/LateLogNote';
import { TrainingCalendar } from './TrainingCalendar';
import { WorkoutList } from './WorkoutList';

/** Everything that was trained, by month and by name. */
export function HistorySegment() {
  const { text } = useDisplay();
  const [search, setSearch] = useState('');
  const timezone = useAppState((state) => state.timezone);
  const summaries = useSummaries();
  // A letter is drawn at once: what it finds follows.
  const asked = useDeferredValue(search);
  const found = useFound(summaries, asked);
  const trained = useTrained(found);
  // Right after an import, this month may have none of its workouts.
  const { imported } = useLocalSearchParams<{ imported?: string }>();
  const isBrought = Number(imported) > 0;
  const latest = summaries[0]?.session;
  const importHistory = linkTo('/import-history');
  if (summaries.length === 0) {
    return (
      <>
        <TrainingCalendar history={summaries} />
        <EmptyState
          copy={EMPTY_STATES.history}
          icon="calendar"
          onPrimary={linkTo('/generate')}
          onSecondary={importHistory}
        />
      </>
    );
  }
  return (
    <>
      {isBrought && <BroughtLog workouts={Number(imported)} />}
      <TrainingCalendar
        key={imported}
        history={trained}
        {...(isBrought && latest && { firstDay: dayBegun(latest, timezone) })}
      />
      <LateLogNote />
      <Field
        inColumn
        role="searchbox"
        aria-label={text('دوّر في سجل التمارين', 'Search workout history')}
        placeholder={text('اسم حركة أو تمرين', 'Exercise or workout name')}
        value={search}
        onChangeText={setSearch}
      />
      <OneByOne>
        <WorkoutList all={summaries} found={found} search={asked} timezone={timezone} />
      </OneByOne>
      <TextLink
        icon="swap-vertical"
        title={text('استورد من Strong أو Hevy • صدّر CSV', 'Import from Strong or Hevy • export CSV')}
        onPress={importHistory}
      />
    </>
  );
}

function useSummaries(): readonly SessionSummary[] {
  const state = useAppState(({ id, sets, sessions, bodyweights }) => ({ id, sets, sessions, bodyweights }));
  return useMemo(() => sessionSummaries(state, new Date().toISOString()), [state]);
}

/** Without workouts whose sets have all been taken out of the log. Of one for time the result alone may be there. */
function useTrained(found: readonly SessionSummary[]): readonly SessionSummary[] {
  const scores = useAppState(({ profile }) => profile.crossfit?.scores);
  return useMemo(() => {
    const scored = new Set(scores?.map(({ planId }) => planId));
    return found.filter(({ exercises, session }) => exercises.length > 0 || scored.has(session.plan.id));
  }, [found, scores]);
}

/** The workouts whose title or exercises are called so. Their names are read once, not at each letter. */
function useFound(summaries: readonly SessionSummary[], search: string): readonly SessionSummary[] {
  const { name } = useDisplay();
  const isSearching = search.trim() !== '';
  const history = useMemo(
    () => (isSearching ? searchableHistory(summaries, name) : undefined),
    [summaries, name, isSearching],
  );
  return useMemo(() => history?.(search) ?? summaries, [history, summaries, search]);
}
